import type { WorkoutSession } from '@velmo/training-engine';
import { useLocalSearchParams } from 'expo-router';
import { useCallback, useState } from 'react';
import { type RevealItem, revealItems } from '../../domain/workout/result/reveal-items';
import { sessionTrouble, withResultsRevealed } from '../../domain/workout/result/session-rating';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { useAppActions, useAppState } from '../../store/app-context';
import { NoRecap } from './NoRecap';
import { RecapPage } from './RecapPage';
import { ResultReveal, RevealOpening } from './ResultReveal';
import { useHealthExport } from './use-health-export';
import { useWorkoutResult } from './use-workout-result';

/** What a finished workout came to. */
export function WorkoutReview() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  return <WorkoutRecap key={id} sessionId={id} />;
}

export function WorkoutRecap({ sessionId }: { readonly sessionId: string }) {
  const session = useAppState(
    useCallback(
      ({ sessions }) => sessions.find(({ id, status }) => id === sessionId && status === 'completed'),
      [sessionId],
    ),
  );
  const result = useWorkoutResult(sessionId);
  if (!session || result === null) return <NoRecap />;
  return <FoundRecap session={session} result={result} />;
}

type FoundRecapProps = {
  readonly session: WorkoutSession;
  /** Absent for a moment. */
  readonly result: WorkoutResult | undefined;
};

/**
 * The first time the highlights come one by one, before the page with everything. After a workout that hurt, the page comes
 * at once: it begins with the pain.
 */
function FoundRecap({ session, result }: FoundRecapProps) {
  const { id } = session;
  const { current, update } = useAppActions();
  useHealthExport(id);
  const trouble = useAppState(useCallback((state) => sessionTrouble(state, id), [id]));
  // Once they are gone, a set that is corrected later doesn't bring them back.
  const [highlights, setHighlights] = useState<readonly RevealItem[] | undefined>(() =>
    trouble || current().resultsRevealed?.includes(id) ? [] : undefined,
  );
  if (!highlights) {
    if (result) setHighlights(revealItems(result));
    return <RevealOpening title={session.plan.title} />;
  }
  if (highlights.length === 0) return <RecapPage session={session} result={result} trouble={trouble} />;
  const finish = () => {
    setHighlights([]);
    // The store tells of a failure; then they come once more the next time.
    update((state) => withResultsRevealed(state, id)).catch(() => undefined);
  };
  return <ResultReveal items={highlights} onDone={finish} />;
}
