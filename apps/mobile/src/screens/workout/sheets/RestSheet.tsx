/*
 * Sets an exercise's rest from a row of common times or from a number typed in seconds. Both ways
 * end in the same step, which closes the sheet and stores the rest; typed text has to pass a check
 * first, and a failed check keeps the sheet open with an error.
 */
import { parseNumeric } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { durationClock } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { useWorkoutActions } from '../live-workout';
import type { ExerciseSheetProps } from './MenuSheet';

/**
 * In seconds. A chip is marked only when the present rest equals it exactly, so a rest of 75 marks
 * none.
 */
const CHOICES = [60, 90, 120, 180, 300] as const;
/**
 * The error text below spells this limit out in both languages, so they have to change together.
 */
const LONGEST_SECONDS = 3600;

/** The rest between the sets of an exercise. */
export function RestSheet({ block }: Pick<ExerciseSheetProps, 'block'>) {
  const { locale, text } = useDisplay();
  const { closeSheet, setRest } = useWorkoutActions();
  const [typed, setTyped] = useState(String(block.restSeconds));
  const [isWrong, setIsWrong] = useState(false);
  const choose = (seconds: number) => {
    closeSheet();
    setRest(block.exerciseId, seconds);
  };
  const save = () => {
    // Null means that the text isn't a number within the limits. 0 passes, while 90.5 is in range
    // but refused, as rest is kept in whole seconds.
    const seconds = parseNumeric(typed, 0, LONGEST_SECONDS);
    if (seconds !== null && Number.isInteger(seconds)) choose(seconds);
    else setIsWrong(true);
  };
  return (
    <>
      <Row wrap>
        {CHOICES.map((seconds) => (
          <Chip
            key={seconds}
            title={durationClock(seconds, locale)}
            selected={seconds === block.restSeconds}
            onPress={() => choose(seconds)}
          />
        ))}
      </Row>
      <Field
        label={text('مدة تانية بالثواني', 'A different rest time, in seconds')}
        inputMode="numeric"
        value={typed}
        error={isWrong ? text('اكتب الثواني من ٠ لـ٣٬٦٠٠.', 'Enter 0 to 3,600 seconds.') : undefined}
        onChangeText={(next) => {
          // Typing takes the error away at once; the text isn't checked again until the next save.
          setTyped(next);
          setIsWrong(false);
        }}
        onSubmitEditing={save}
        inColumn
      />
      <Button title={text('احفظ', 'Save')} onPress={save} />
    </>
  );
}
