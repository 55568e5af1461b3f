/*
 * Picks the check-in to show and the baseline for the next photos, both from the stored records.
 * It takes the selection and the shots from `usePhysiqueCheck`, and keeps no state of its own.
 */
import { useMemo } from 'react';
import { baselineFor, type PhysiqueBaseline } from '../../domain/progress/physique/physique-baseline';
import { assessedChecks, PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import type { PhysiqueCheckRecord } from '../../state/records/physique';
import { useAppState } from '../../store/app-context';
import { useHour } from '../../ui/use-hour';
import type { PhysiqueCheckWork } from './use-physique-check';

export type ShownCheck = {
  /** Oldest first. */
  readonly checks: readonly PhysiqueCheckRecord[];
  /** The one that was chosen, or the newest. */
  readonly shown: PhysiqueCheckRecord | undefined;
  /** What new photos are compared with. */
  readonly baseline: PhysiqueBaseline | null;
};

export function useShownCheck({
  selectedId,
  shots,
}: Pick<PhysiqueCheckWork, 'selectedId' | 'shots'>): ShownCheck {
  const { stored, photos } = useAppState(({ physiqueChecks, progressPhotos }) => ({
    stored: physiqueChecks,
    photos: progressPhotos,
  }));
  // A coarse clock: the baseline isn't worked out anew with every passing moment.
  const now = useHour();
  const checks = useMemo(() => assessedChecks(stored), [stored]);
  const baseline = useMemo(() => {
    const taken = PHYSIQUE_POSES.filter((pose) => shots[pose]);
    // Before the first photo all poses count. With only one taken, the baseline is sought for that
    // pose alone.
    return baselineFor(stored, photos ?? [], taken.length > 0 ? taken : PHYSIQUE_POSES, now);
  }, [stored, photos, shots, now]);
  // An id that is no longer in the list also leads to the newest. With no check-ins at all,
  // `shown` is undefined.
  return { checks, shown: checks.find(({ id }) => id === selectedId) ?? checks.at(-1), baseline };
}
