import { useCallback, useState } from 'react';
import type { CoachLink } from '../../domain/cloud/trainer/coach-access';
import { createSummaryAutoSync, createSummaryFeed } from '../../domain/cloud/trainer/summary-feed';
import type { AppState } from '../../state/app-state';
import { attempt } from '../attempt';
import { coachSummaries } from '../cloud';
import { useStateEffect } from './use-state-effect';

/** The user's trainers see how the weeks go, whatever screen is open. */
export function useCoachSummaryAutoSync(): void {
  const [follow] = useState(() => createSummaryAutoSync(coachSummaries));
  const run = useCallback((state: AppState) => void attempt('coach_summary', () => follow(state)), [follow]);
  useStateEffect(run);
}

/** The same for the trainers that a screen shows, also one who was let in a moment ago. */
export function useCoachSummarySync(links: readonly CoachLink[]): void {
  const [feed] = useState(() => createSummaryFeed(coachSummaries.syncCoachSummaries));
  const run = useCallback(
    (state: AppState) => void attempt('coach_summary', () => feed(state, links)),
    [feed, links],
  );
  useStateEffect(run);
}
