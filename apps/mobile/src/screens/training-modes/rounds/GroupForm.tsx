/*
 * Lets the user pick exercises of one workout, tie them into a superset or circuit, and split or
 * restore groups. The choice, the typed rests and the last outcome are local state; the groups
 * themselves live in the session's plan in the store. Creating, splitting and restoring all go
 * through changePlan, and local state moves on after the save has succeeded. The plan comes back
 * through the session prop, from which ExerciseGroups draws the current groups.
 */
import { number } from '@velmo/localisation';
import type { ExerciseGroup, SessionPlan, WorkoutSession } from '@velmo/training-engine';
import { useLocalSearchParams } from 'expo-router';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { withExerciseGroup, withGroupDuration } from '../../../domain/training/session-plan/exercise-groups';
import { changeSession } from '../../../domain/workout/change-session';
import { GROUP_SIZES, type GroupKind, groupableExercises, newGroup } from '../../../domain/workout/new-group';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { UndoBar } from '../../../ui/controls/UndoBar';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { ResumeButton } from '../../../ui/page/ResumeButton';
import { isSaved } from '../../../ui/plan/is-saved';
import { ExerciseGroups } from './ExerciseGroups';

/**
 * Result of the last attempt to create a group. A failed save is neither of the two and leaves the
 * value as it was.
 */
type Outcome = 'made' | 'refused';

/** The choice of a new group, and the groups that the workout has. */
export function GroupForm({ session }: { readonly session: WorkoutSession }) {
  const { locale, name, text } = useDisplay();
  const { update } = useAppActions();
  const log = useAppState((state) => state.sets);
  // Depends on the log too, so an exercise can leave the offer as sets are logged.
  const offered = useMemo(() => groupableExercises(session, log), [session, log]);
  const [kind, setKind] = useState<GroupKind>('superset');
  // The exercise whose menu led here is the first of the group.
  const { exercise = '' } = useLocalSearchParams<{ exercise?: string }>();
  // Filtering the offer, rather than taking the route's id as it is, gives one exercise or none:
  // an id that can't be grouped starts an empty choice. This runs on the first render alone, so
  // later log changes don't reset the choice.
  const [chosen, setChosen] = useState<readonly string[]>(() => offered.filter((id) => id === exercise));
  // Both rests stay as typed text; newGroup gets the strings and decides whether they make a
  // group.
  const [transition, setTransition] = useState('15');
  const [roundRest, setRoundRest] = useState('90');
  const [outcome, setOutcome] = useState<Outcome>();
  const [undone, setUndone] = useState<ExerciseGroup>();
  const toggle = (exerciseId: string) => {
    // The order of presses is the order in the group, so a new exercise goes to the end and
    // removing one moves the later ones up. With two chosen for a superset, a third press does
    // nothing until one is taken out.
    if (chosen.includes(exerciseId)) setChosen(chosen.filter((other) => other !== exerciseId));
    else if (chosen.length < GROUP_SIZES[kind]) setChosen([...chosen, exerciseId]);
  };
  // Works on the plan found in the state at update time, not on the session prop, so a change made
  // in between is kept. Resolves to whether the save succeeded, which callers check before they
  // touch local state.
  const changePlan = (next: (plan: SessionPlan) => SessionPlan) =>
    isSaved(
      update((state) => ({
        ...state,
        sessions: changeSession(state.sessions, session.id, (running) => ({
          ...running,
          plan: next(running.plan),
        })),
      })),
    );
  const createGroup = async () => {
    const group = newGroup(uuid(), kind, chosen, transition, roundRest);
    // Nothing has been written at this point, and the choice and rests stay, so the user can
    // correct one field and try again.
    if (!group) return setOutcome('refused');
    if (!(await changePlan((plan) => withExerciseGroup(plan, group)))) return;
    setChosen([]);
    setOutcome('made');
    // A new group ends the offer to restore the one split before it.
    setUndone(undefined);
  };
  const ungroup = async (group: ExerciseGroup) => {
    // Takes away the success notice before the save, so it doesn't stand beside a group being
    // split.
    setOutcome(undefined);
    // Removes by id, since the plan may hold other groups with the same exercises. The result goes
    // through withGroupDuration, as the plan's groups have changed.
    const isDone = await changePlan((plan) =>
      withGroupDuration({
        ...plan,
        exerciseGroups: (plan.exerciseGroups ?? []).filter(({ id }) => id !== group.id),
      }),
    );
    if (isDone) setUndone(group);
  };
  const regroup = async (group: ExerciseGroup) => {
    // Puts back the same group object, with its id, order and rests. If the save fails, the undo
    // bar stays for another try.
    if (await changePlan((plan) => withExerciseGroup(plan, group))) setUndone(undefined);
  };
  return (
    <>
      <Section>
        <Row wrap>
          <Chip
            title={text('سوبرسِت • تمرينين', 'Superset · 2 exercises')}
            selected={kind === 'superset'}
            onPress={() => {
              // A circuit can hold more exercises than a superset, so the choice is emptied here.
              // The other way round it can stay, because two exercises fit a circuit too.
              setKind('superset');
              setChosen([]);
            }}
          />
          <Chip
            title={text('دايرة • ٢–٦ تمارين', 'Circuit · 2–6 exercises')}
            selected={kind === 'circuit'}
            onPress={() => setKind('circuit')}
          />
        </Row>
        <GroupLabel>{text('التمارين بالترتيب', 'Exercises, in order')}</GroupLabel>
        <Row wrap>
          {offered.map((exerciseId) => {
            // indexOf gives -1 for an exercise not chosen, so its place is 0 and it has no number;
            // the first chosen gets 1.
            const place = chosen.indexOf(exerciseId) + 1;
            const title = exerciseTitle(exerciseId, name);
            return (
              <Chip
                key={exerciseId}
                title={place > 0 ? `${number(place, locale)}. ${title}` : title}
                selected={place > 0}
                onPress={() => toggle(exerciseId)}
              />
            );
          })}
        </Row>
        <Row style={{ alignItems: 'flex-end' }}>
          <Field
            keyboardType="number-pad"
            label={text('الثواني بين التمارين', 'Seconds between exercises')}
            value={transition}
            onChangeText={setTransition}
          />
          <Field
            keyboardType="number-pad"
            label={text('ثواني الراحة بعد الجولة', 'Seconds of rest after a round')}
            value={roundRest}
            onChangeText={setRoundRest}
          />
        </Row>
        {outcome === 'refused' && (
          <Notice
            tone="error"
            text={text(
              'السوبرسِت تمرينين، والدايرة من ٢ لـ٦. الراحة بين التمارين لحد ١٢٠ ثانية، وبين الجولات لحد ٦٠٠.',
              'A superset needs 2 exercises, a circuit 2 to 6. Rest can be up to 120 seconds between exercises, and up to 600 between rounds.',
            )}
          />
        )}
        <Button
          title={text('طبّق على التمرين ده', 'Apply to this workout')}
          disabled={chosen.length < 2}
          onPress={createGroup}
        />
      </Section>
      {outcome === 'made' && (
        <>
          <Notice
            tone="success"
            text={text(
              'التمارين اتربطت ببعض. صفحة التمرين بتوريك الحركة الجاية والراحة بين الجولات.',
              'Your exercises are grouped. The workout page shows the next one and your rest time between rounds.',
            )}
          />
          <ResumeButton />
        </>
      )}
      {undone && (
        <UndoBar
          message={
            undone.kind === 'superset'
              ? text('السوبرسِت اتفك', 'Superset split up')
              : text('الدايرة اتفكت', 'Circuit split up')
          }
          onUndo={() => regroup(undone)}
        />
      )}
      <ExerciseGroups plan={session.plan} onUngroup={ungroup} />
    </>
  );
}
