import type { DeloadAssessment } from '@velmo/training-engine';
import { useCallback, useState } from 'react';
import { dueLighterWeek } from '../../domain/progress/readiness/tiredness';
import { useAppActions, useAppState } from '../../store/app-context';
import { useWhileShown } from '../../store/visibility';

/** Reading weeks of sets costs the first draw nothing. */
const WAIT_MS = 400;

/** The lighter week that the log asks for now. */
export function useDueLighterWeek(): DeloadAssessment | undefined {
  const { current } = useAppActions();
  const [due, setDue] = useState<DeloadAssessment>();
  const reasons = useAppState(
    ({ sets, sessions, profile, feedback, careCheckIns, recommendationsDismissed }) => ({
      sets,
      sessions,
      profile,
      feedback,
      careCheckIns,
      recommendationsDismissed,
    }),
  );
  useWhileShown(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each of the reasons may end it, or bring it
    useCallback(() => {
      const timer = setTimeout(() => setDue(dueLighterWeek(current(), new Date().toISOString())), WAIT_MS);
      return () => clearTimeout(timer);
    }, [reasons, current]),
  );
  return due;
}
