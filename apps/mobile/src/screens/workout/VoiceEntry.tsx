import { useEffect, useEffectEvent, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { endAfter } from '../../ui/for-a-while';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { useOnce } from '../../ui/use-once';
import { useKeypad } from './keypad-host';
import { useWorkoutActions } from './live-workout';

/** All below moves up as the field closes; a tap that took the focus has ended by then. */
const TAP_MS = 500;

/** Logs the next set from a phrase. The phone's own keyboard takes it down by ear. */
export function VoiceEntry({ phrase }: { readonly phrase: string }) {
  const { text } = useDisplay();
  const { closePhrase, forgetPhraseWarning, logVoiceSet } = useWorkoutActions();
  const [typed, setTyped] = useState(phrase);
  const keypad = useKeypad();
  // The phone's own keyboard comes up in its place.
  const closePad = useEffectEvent(() => keypad.close());
  useEffect(() => closePad(), []);
  const isBlank = typed.trim() === '';
  const [isLeft, setIsLeft] = useState(false);
  useEffect(
    () => (isLeft && isBlank ? endAfter(TAP_MS, closePhrase) : undefined),
    [isLeft, isBlank, closePhrase],
  );
  // The keyboard's own key asks nobody whether it was pressed twice.
  const [log] = useOnce(async () => {
    if (!isBlank) await logVoiceSet(typed);
  });
  return (
    <Row style={{ alignItems: 'center', gap: 8 }}>
      <Field
        autoFocus
        aria-label={text('سجّل المجموعة بالكلام', 'Log the set by voice')}
        placeholder={text('قول: «١٠ عدّات بوزن ٣٠»', 'Say: “10 reps at 30”')}
        value={typed}
        maxLength={200}
        returnKeyType="send"
        submitBehavior="submit"
        testID="workout.phrase"
        onChangeText={(next) => {
          setTyped(next);
          forgetPhraseWarning();
        }}
        onSubmitEditing={log}
        onFocus={() => setIsLeft(false)}
        onBlur={() => setIsLeft(true)}
      />
      <Button compact icon="mic" title={text('سجّل', 'Log')} disabled={isBlank} onPress={log} />
    </Row>
  );
}
