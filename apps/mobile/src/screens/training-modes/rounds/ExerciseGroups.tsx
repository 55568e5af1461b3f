/*
 * Lists the exercise groups of a plan, each as one line of names with a button to split it. The
 * groups go through validExerciseGroups first, so the list follows that result and not
 * plan.exerciseGroups directly. It holds no state and changes nothing: the whole group is handed
 * to onUngroup, which lets the caller both remove it and keep it for an undo.
 */
import type { ExerciseGroup, SessionPlan } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { validExerciseGroups } from '../../../domain/training/session-plan/exercise-groups';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

export type ExerciseGroupsProps = {
  readonly plan: SessionPlan;
  readonly onUngroup: (group: ExerciseGroup) => void;
};

/** What is tied together in the workout now. */
export function ExerciseGroups({ plan, onUngroup }: ExerciseGroupsProps) {
  const { name, text } = useDisplay();
  return validExerciseGroups(plan).map((group) => {
    const { id, kind, exerciseIds } = group;
    const title = kind === 'superset' ? text('سوبرسِت', 'Superset') : text('دايرة', 'Circuit');
    const members = exerciseIds.map((exerciseId) => exerciseTitle(exerciseId, name));
    // The arrow points the way the language is read, and the names keep the order of exerciseIds.
    const line = `${title}: ${members.join(text(' ← ', ' → '))}`;
    return (
      <Section key={id}>
        <Row>
          <Label style={{ flex: 1 }}>{line}</Label>
          <Button compact secondary title={text('فك الربط', 'Split up')} onPress={() => onUngroup(group)} />
        </Row>
      </Section>
    );
  });
}
