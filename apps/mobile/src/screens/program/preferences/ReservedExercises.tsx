/*
 * Shows locked and left-out exercises as chips, and a tap on one releases it from its list.
 * `chips` draws both groups, and `release` sends the tap through `changes.record`. A group without
 * exercises is left out with its heading, and the hint about tapping goes when both are empty. The
 * last hint stays in any case, since it tells how exercises get here in the first place.
 */
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useDisplay } from '../../../display/display-context';
import { releaseExercise } from '../../../domain/training/program/release-exercise';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { ProgramSectionProps } from '../program-section';

export type ReservedExercisesProps = Pick<ProgramSectionProps, 'changes'> & {
  readonly locked: readonly ExerciseRecord[];
  /**
   * The note about pain is nested in this group, so it needs at least one blocked exercise to
   * appear.
   */
  readonly blocked: readonly ExerciseRecord[];
  /** Those of the blocked ones that hurt lately. */
  readonly painful: readonly ExerciseRecord[];
};

/** The exercises that the planner always keeps, and those that it never plans. */
export function ReservedExercises({ changes, locked, blocked, painful }: ReservedExercisesProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  // `list` says which of the two lists the exercise leaves. It is needed beside the id, because
  // the id alone doesn't tell whether the tap was on a lock or on a ban.
  const release = (list: 'locked' | 'excluded', exerciseId: string) =>
    changes.record((latest) => {
      // Works on the latest profile, so two quick taps on different chips don't bring each other's
      // exercise back. Just the two lists are handed on, both of them whichever was tapped, and no
      // other field of the result is recorded.
      const { lockedExerciseIds, excludedExerciseIds } = releaseExercise(latest, list, exerciseId);
      return { lockedExerciseIds, excludedExerciseIds };
    });
  // The lists differ in icon and in look: locked chips are drawn as selected, left-out ones
  // aren't.
  const chips = (exercises: readonly ExerciseRecord[], list: 'locked' | 'excluded') => (
    <Row wrap>
      {exercises.map((exercise) => (
        <Chip
          key={exercise.id}
          icon={list === 'locked' ? 'lock-closed' : 'ban'}
          title={name(exercise.name)}
          selected={list === 'locked'}
          onPress={() => release(list, exercise.id)}
        />
      ))}
    </Row>
  );
  return (
    <>
      {locked.length > 0 && (
        <>
          <Label size={14}>{text('تمارين مثبّتة (بتفضل دايماً)', 'Locked exercises (always kept)')}</Label>
          {chips(locked, 'locked')}
        </>
      )}
      {blocked.length > 0 && (
        <>
          <Label size={14}>{text('تمارين مستبعدة (مش هتيجي تاني)', 'Left out (never in your plan)')}</Label>
          {chips(blocked, 'excluded')}
          {painful.length > 0 && (
            <Label subtle size={13}>
              {filled(
                'تمارين وجعتك الفترة دي: {names}. هتفضل برا خطتك أسبوع على الأقل، ومعاها أي تمرين شبهها بيحمّل على جسمك قدها أو أكتر.',
                'These have hurt you lately: {names}. We leave them out of your plan for at least a week, along with similar exercises that strain you as much or more.',
                { names: painful.map((exercise) => name(exercise.name)).join(text('، ', ', ')) },
              )}
            </Label>
          )}
        </>
      )}
      {locked.length + blocked.length > 0 && (
        <Label subtle size={13}>
          {text(
            'دوس على أي تمرين عشان تلغي تثبيته أو استبعاده.',
            'Tap a locked exercise to unlock it. Tap one you left out, and it can come back into your plan.',
          )}
        </Label>
      )}
      <Label subtle size={13}>
        {text(
          'عاجبك تمرين؟ ثبّته من صفحته عشان يفضل في خطتك دايماً، واستبعد اللي مش عاجبك.',
          "Open an exercise you love and lock it, so it always stays in your plan. Leave out the ones you don't like.",
        )}
      </Label>
    </>
  );
}
