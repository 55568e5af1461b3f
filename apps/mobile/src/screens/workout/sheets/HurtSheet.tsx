/*
 * Asks whether an exercise that is finished for today hurt. Yes hands its id to leaveOutExercise,
 * one of the live workout's actions, while No closes the sheet and does nothing else.
 */
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Label } from '../../../ui/text/Label';
import { useWorkoutActions } from '../live-workout';

/** Nobody swaps what is done for today, but what hurts has to stay out of the next plans. */
export function HurtSheet({ exercise }: { readonly exercise: ExerciseRecord }) {
  const { name, text } = useDisplay();
  // closeSheet is wired to the No button alone: what follows a Yes, closing included, is left to
  // leaveOutExercise.
  const { closeSheet, leaveOutExercise } = useWorkoutActions();
  return (
    <>
      <Label bold>{name(exercise.name)}</Label>
      <Label>
        {text(
          'خلّصت التمرين ده النهارده. لو كان بيوجعك، مش هنحطّه في خططك الجاية.',
          "You've finished this exercise for today. If it hurt, we'll keep it out of your next workouts.",
        )}
      </Label>
      <Button
        icon="hand-left"
        title={text('أيوه، شيله من خططي', 'Yes, leave it out')}
        onPress={() => leaveOutExercise(exercise.id)}
      />
      <Button secondary title={text('لأ، بس مش مريح', 'No, just uncomfortable')} onPress={closeSheet} />
    </>
  );
}
