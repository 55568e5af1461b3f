import { useState } from 'react';
import { blockForAddedExercise, emptyPlan, withAddedBlock } from '../../domain/session-plan/plan-edits';
import type { AppState } from '../../state/app-state';
import { sampleMeal, sampleSession, sampleSet } from '../../state/samples';
import { useAppActions, useAppState } from '../../store/app-context';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { Button } from '../../ui/controls/Button';
import { Specimens } from '../../ui/gallery/Specimens';
import { useSample } from '../../ui/gallery/use-sample';
import { Label } from '../../ui/text/Label';

/** Logs real sets as fast as the store takes them, to see what is left when the app is closed meanwhile. */
export function StoreGallery() {
  const { current, logSet, startWorkout, update } = useAppActions();
  const sample = useSample();
  const [confirmed, setConfirmed] = useState(0);
  const [isSetUp, setIsSetUp] = useState(false);
  const logged = useAppState(
    ({ sets }) => sets.filter(({ completion }) => completion === 'completed').length,
  );
  const counts = `${logged} logged, ${confirmed} confirmed`;
  const days = usePlanBundles().bundles.flatMap(({ bundle }) => bundle.days);
  const planned = `${days.length} planned days`;

  const log = async () => {
    await startWorkout(longWorkout(current()));
    for (const set of current().sets.filter(({ completion }) => completion === 'planned')) {
      const now = new Date().toISOString();
      const revision = set.revision + 1;
      await logSet({ ...set, revision, completion: 'completed', occurredAtUtc: now, recordedAtUtc: now }, 60);
      setConfirmed((count) => count + 1);
    }
  };
  const setUp = async () => {
    await update((state) => ({ ...state, onboardingDone: true, identity: SAMPLE_PERSON }));
    setIsSetUp(true);
  };
  return (
    <Specimens name="Store">
      <Label>{counts}</Label>
      <Label>{planned}</Label>
      <Button title={sample('Log sets', 'سجّل مجموعات')} onPress={log} />
      <Button secondary title={sample('Add a year', 'ضيف سنة')} onPress={() => update(withAYear)} />
      <Button secondary title={sample('Set up', 'خلّص الإعداد')} onPress={setUp} />
      {isSetUp && <Label>{sample('The setup is saved', 'الإعداد اتحفظ')}</Label>}
    </Specimens>
  );
}

const SAMPLE_PERSON = { firstName: 'كريم' };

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

/** Trains four times a week and logs four meals a day. */
function withAYear(state: AppState): AppState {
  const numbers = (count: number) => Array.from({ length: count }, (_, number) => number);
  return {
    ...state,
    sessions: [...state.sessions, ...numbers(208).map((number) => sampleSession(number))],
    sets: [
      ...state.sets,
      ...numbers(5200).map((number) => sampleSet(number, Math.floor(number / 25), { userId: state.id })),
    ],
    meals: [...state.meals, ...numbers(1460).map((number) => sampleMeal(number))],
  };
}
