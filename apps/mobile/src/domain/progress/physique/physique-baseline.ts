import { MS_PER_DAY, type PhysiquePose } from '@velmo/contracts';
import type { PhysiqueCheckRecord, ProgressPhoto } from '../../../state/records/physique';
import { assessedChecks } from './physique-checks';

/** An earlier check-in to compare new photos with. */
export type PhysiqueBaseline = {
  readonly check: PhysiqueCheckRecord;
  readonly photos: Readonly<Partial<Record<PhysiquePose, ProgressPhoto>>>;
  readonly days: number;
};

/** The newest check-in of an earlier day that still has a photo of one of the poses. */
export function baselineFor(
  checks: readonly PhysiqueCheckRecord[] | undefined,
  photos: readonly ProgressPhoto[],
  poses: readonly PhysiquePose[],
  now: string,
): PhysiqueBaseline | null {
  const kept = new Map(photos.map((photo) => [photo.id, photo]));
  for (const check of assessedChecks(checks).reverse()) {
    const found = poses.flatMap((pose) => {
      const photo = kept.get(check.photoIds[pose] ?? '');
      return photo ? [[pose, photo] as const] : [];
    });
    const days = Math.round((Date.parse(now) - Date.parse(check.date)) / MS_PER_DAY);
    if (found.length > 0 && days >= 1) return { check, photos: Object.fromEntries(found), days };
  }
  return null;
}

const MOST_SENT_DAYS = 730;

/** What the server compares with too. It takes no older photos: those are compared on the phone alone. */
export const sentBaseline = (baseline: PhysiqueBaseline | null): PhysiqueBaseline | null =>
  baseline && baseline.days <= MOST_SENT_DAYS ? baseline : null;
