/*
 * Offers buttons that load the store in bulk: logged sets, years of history, food, a finished
 * setup and a ready-made workout. Each goes through the app's store actions, so the counts at the
 * top reflect what the store holds. The two workout builders below turn the current state into a
 * plan, starting from `emptyPlan` and adding one block at a time.
 */
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { blockForAddedExercise } from '../../domain/training/plans/added-exercise';
import { withExerciseGroup } from '../../domain/training/session-plan/exercise-groups';
import { emptyPlan, withAddedBlock } from '../../domain/workout/live/plan-edits';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { Button } from '../../ui/controls/Button';
import { Specimens } from '../../ui/gallery/Specimens';
import { useSample } from '../../ui/gallery/use-sample';
import { Label } from '../../ui/text/Label';
import { withSampleFood, withWeekOfFood } from './sample-food';
import { withYears } from './sample-years';

/** Logs real sets as fast as the store takes them, to see what is left when the app is closed meanwhile. */
export function StoreGallery() {
  const { current, logSet, startWorkout, update } = useAppActions();
  const sample = useSample();
  // Counts `logSet` calls whose promise has resolved, whereas `logged` counts completed sets in
  // the state. A difference between the two shows sets that are in the state but not yet
  // confirmed. This count starts again at 0 on each mount.
  const [confirmed, setConfirmed] = useState(0);
  const [isSetUp, setIsSetUp] = useState(false);
  const logged = useAppState(
    ({ sets }) => sets.filter(({ completion }) => completion === 'completed').length,
  );
  const counts = `${logged} logged, ${confirmed} confirmed`;
  const days = usePlanBundles().bundles.flatMap(({ bundle }) => bundle.days);
  const planned = `${days.length} planned days`;

  const log = async () => {
    // The workout must have started before its planned sets are read from `current()` on the next
    // line.
    await startWorkout(longWorkout(current()));
    // The list is taken once, before the loop, so completing sets doesn't disturb the iteration.
    // Each set is awaited before the next, which keeps the writes in order, and a rejected one
    // ends the run.
    for (const set of current().sets.filter(({ completion }) => completion === 'planned')) {
      const now = new Date().toISOString();
      // Each change to a set carries the next revision, so a set at revision 1 is logged as 2.
      const revision = set.revision + 1;
      await logSet({ ...set, revision, completion: 'completed', occurredAtUtc: now, recordedAtUtc: now }, 60);
      setConfirmed((count) => count + 1);
    }
  };
  // The message waits for the update to resolve, so it doesn't appear if saving is rejected.
  const setUp = async () => {
    await update((state) => ({
      ...state,
      onboardingDone: true,
      identity: SAMPLE_PERSON,
      // A browser can then ask for either.
      theme: 'system',
    }));
    setIsSetUp(true);
  };
  return (
    <Specimens name="Store">
      <Label>{counts}</Label>
      <Label>{planned}</Label>
      <Button title={sample('Log sets', 'سجّل مجموعات')} onPress={log} />
      <Button
        secondary
        title={sample('Add a year', 'ضيف سنة')}
        onPress={() => update((state) => withYears(state, 1))}
      />
      <Button
        secondary
        title={sample('Add five years', 'ضيف خمس سنين')}
        onPress={() => update((state) => withYears(state, 5))}
      />
      <Button
        secondary
        title={sample('Eat for two days', 'كُل يومين')}
        onPress={() => update(withSampleFood)}
      />
      <Button
        secondary
        title={sample('Eat for a week', 'كُل أسبوع')}
        onPress={() => update((state) => withWeekOfFood(withSampleFood(state)))}
      />
      <Button secondary title={sample('Set up', 'خلّص الإعداد')} onPress={setUp} />
      <Button
        secondary
        title={sample('Start a workout', 'ابدأ تمرين')}
        onPress={() => startWorkout(sampleWorkout(current()))}
      />
      <Button
        secondary
        title={sample('Large text', 'خط كبير')}
        onPress={() => update((state) => ({ ...state, largeMode: !state.largeMode }))}
      />
      {isSetUp && <Label>{sample('The setup is saved', 'الإعداد اتحفظ')}</Label>}
    </Specimens>
  );
}

const SAMPLE_PERSON = { firstName: 'كريم' };

/**
 * Asks for 30 sets of each of 4 exercises, 120 in all, to keep `log` busy for a while. `sets`
 * comes after the spread so that it replaces the block's own number.
 */
function longWorkout(state: AppState) {
  const now = new Date().toISOString();
  const withSets = (exerciseId: string) => ({
    ...blockForAddedExercise(state, exerciseId, now).block,
    sets: 30,
  });
  return ['barbell_bench', 'barbell_squat', 'pullup', 'ab_wheel_rollout']
    .map(withSets)
    .reduce(withAddedBlock, emptyPlan(state, now, { ar: 'تجربة', en: 'Trial' }));
}

/** With a warm-up, a superset and a walk at the end. */
function sampleWorkout(state: AppState): SessionPlan {
  const now = new Date().toISOString();
  const blockOf = (exerciseId: string): PlanBlock => blockForAddedExercise(state, exerciseId, now).block;
  // The warm-up climbs from 20 kg for 10 reps to 40 kg for 6, below the suggested 60 kg.
  const bench = {
    ...blockOf('barbell_bench'),
    suggestedLoadKg: 60,
    warmupSets: [
      { loadKg: 20, reps: 10 },
      { loadKg: 40, reps: 6 },
    ],
  };
  // The walk is a single set measured by time: 600 seconds, or 10 minutes.
  const walk: PlanBlock = {
    ...blockOf('treadmill_walk'),
    sets: 1,
    role: 'finisher',
    intensity: 'zone2',
    durationSeconds: 600,
  };
  const lifts = ['barbell_row', 'db_lateral_raise', 'triceps_pushdown', 'pullup'].map(blockOf);
  // Blocks are added in array order, so the bench press comes first and the walk last.
  const plan = [bench, ...lifts, walk].reduce(
    withAddedBlock,
    emptyPlan(state, now, { ar: 'تمرين الدفع', en: 'Push day' }),
  );
  // The group refers to exercises by id, so it is made after their blocks are in the plan. The two
  // are neighbours in `lifts`, with 15 seconds between them and 90 after each round.
  return withExerciseGroup(plan, {
    id: 'pair',
    kind: 'superset',
    exerciseIds: ['db_lateral_raise', 'triceps_pushdown'],
    transitionSeconds: 15,
    roundRestSeconds: 90,
  });
}
