/*
 * Shows the download card as a suggestion and records the moment, so that it doesn't come back at
 * a later start. The phase goes from waiting to shown to closed and never back; a saved moment
 * makes it begin as closed.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { mediaPrefs } from '../../domain/training/media/download-policy';
import {
  connectionSnapshot,
  hasPrefetched,
  mediaConfigured,
  subscribeConnection,
  subscribePrefetch,
  weekDownloadSummary,
} from '../../domain/training/media/media-store';
import { isUnmetered } from '../../domain/training/media/network-rules';
import { useAppActions } from '../../store/app-context';
import { useWeekSpecs } from './use-week-specs';
import { WeekMediaDownload } from './WeekMediaDownload';

/** Offers the week's clips on the home screen, once for good: when those that come by themselves have, and some lack. */
export function WeekMediaSuggestion() {
  const { current, update } = useAppActions();
  const [phase, setPhase] = useState<'waiting' | 'shown' | 'closed'>(() =>
    mediaPrefs(current()).weekSuggestedAt ? 'closed' : 'waiting',
  );
  const isDue = useIsDue(phase === 'waiting');

  useEffect(() => {
    if (!isDue) return;
    // Leaving the waiting phase makes isDue false again. The effect then runs once more and
    // returns at once, and the card stays because it depends on the phase.
    setPhase('shown');
    const weekSuggestedAt = new Date().toISOString();
    update((state) => ({ ...state, mediaDownloads: { ...mediaPrefs(state), weekSuggestedAt } })).catch(
      () => undefined,
    );
  }, [isDue, update]);

  if (phase !== 'shown') return null;
  return <WeekMediaDownload variant="suggestion" onDone={() => setPhase('closed')} />;
}

function useIsDue(isWaiting: boolean): boolean {
  const connection = useSyncExternalStore(subscribeConnection, connectionSnapshot);
  const specs = useWeekSpecs();
  const isSettled = useSyncExternalStore(subscribePrefetch, () => hasPrefetched(specs));
  // The summary is worked out last, after the cheap conditions. Waiting for the prefetch keeps
  // clips that are about to arrive by themselves from being offered.
  if (!isWaiting || !isSettled || !mediaConfigured() || !isUnmetered(connection)) return false;
  return weekDownloadSummary(specs).jobs.length > 0;
}
