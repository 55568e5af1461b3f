/*
 * Lets the user pick a session length and store it, either for today or as the default. The choice
 * lives in local state until one of the two buttons passes it to save, and the buttons differ only
 * in the domain function they hand over. Closing the sheet otherwise writes nothing.
 */
import { number } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withHeld } from '../../../domain/basics/with-held';
import { DURATION_PRESETS } from '../../../domain/training/plans/planner-input';
import { withTodaysLength, withUsualLength } from '../../../domain/training/plans/session-length';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { OptionChip } from '../../../ui/controls/OptionChip';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';

export type DurationSheetProps = {
  readonly visible: boolean;
  /** The length that holds today. */
  readonly minutes: number;
  readonly onClose: () => void;
};

/** How much time there is today, or how long the lifting lasts from now on. */
export function DurationSheet({ visible, minutes, onClose }: DurationSheetProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  // The initial value counts on the first mount only. The sheet can stay mounted while hidden, so
  // later lengths come in through the reset below.
  const [picked, setPicked] = useState(minutes);
  const [wasVisible, setWasVisible] = useState(visible);
  // Runs during render, so the sheet doesn't first appear with an old choice. Recording the new
  // visibility makes the condition false on the next pass, which prevents a loop. With 60 in
  // force, picking 45 and closing without saving leaves 45 in state; opening again sets it back to
  // 60.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setPicked(minutes);
  }
  const title = text('مدة التمرين', 'Duration');
  // Takes the function that writes the length, so both must have the same signature. The sheet
  // closes without waiting for the result, so a failed save doesn't bring it back.
  const save = (withLength: typeof withTodaysLength) => {
    onClose();
    // The store tells of a failure.
    isSaved(update((state) => withLength(state, picked, new Date().toISOString())));
  };
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Label subtle size={14}>
        {text(
          'لو اخترتها للنهارده بس، المدة فيها التسخين والإطالة. لو خلّيتها الافتراضية، بيتضافوا عليها.',
          "If you choose it for today only, this time includes warm-up and stretching. If you make it your default, they're added on top.",
        )}
      </Label>
      <RadioGroup label={title}>
        <Row wrap>
          {withHeld(DURATION_PRESETS, minutes).map((preset) => (
            <OptionChip
              key={preset}
              title={text(`${number(preset, locale)} د`, `${preset} min`)}
              selected={preset === picked}
              onPress={() => setPicked(preset)}
            />
          ))}
        </Row>
      </RadioGroup>
      <Button title={text('للنهارده بس', 'Today only')} onPress={() => save(withTodaysLength)} />
      <Button
        secondary
        title={text('خلّيها الافتراضية', 'Make it my default')}
        onPress={() => save(withUsualLength)}
      />
    </Sheet>
  );
}
