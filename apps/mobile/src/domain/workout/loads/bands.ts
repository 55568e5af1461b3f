import type { LocalizedText, SetEvent } from '@velmo/contracts';
import { isDone } from '../../basics/log/workout-sets';

/** A resistance band, told by its colour. */
export type BandLevel = {
  readonly id: string;
  /** From 1 for the lightest to 5. */
  readonly rank: number;
  readonly color: string;
  readonly label: LocalizedText;
};

export const BAND_LEVELS: readonly BandLevel[] = Object.freeze([
  { id: 'band_xlight', rank: 1, color: '#F5D547', label: { ar: 'خفيف جداً', en: 'Extra light' } },
  { id: 'band_light', rank: 2, color: '#E5484D', label: { ar: 'خفيف', en: 'Light' } },
  { id: 'band_medium', rank: 3, color: '#30A46C', label: { ar: 'متوسط', en: 'Medium' } },
  { id: 'band_heavy', rank: 4, color: '#3E63DD', label: { ar: 'تقيل', en: 'Heavy' } },
  { id: 'band_xheavy', rank: 5, color: '#1C1C1C', label: { ar: 'تقيل جداً', en: 'Extra heavy' } },
]);

export const bandLevel = (id: string | null | undefined): BandLevel | undefined =>
  BAND_LEVELS.find((level) => level.id === id);

/** The band that an exercise was last done with, on that side; null when none is known. */
export function lastBandFor(
  events: readonly SetEvent[],
  exerciseId: string,
  side: SetEvent['side'],
): string | null {
  let last: SetEvent | undefined;
  for (const set of events) {
    if (set.exerciseId !== exerciseId || !isDone(set) || !bandLevel(set.load.bandId)) continue;
    if (side !== 'bilateral' && set.side !== side) continue;
    if (!last || set.occurredAtUtc > last.occurredAtUtc) last = set;
  }
  return last?.load.bandId ?? null;
}

/** What another band makes of an exercise. Where the band helps, a stronger one makes it easier. */
export function bandChange(
  beforeId: string | null | undefined,
  afterId: string | null | undefined,
  assisted: boolean,
): 'same' | 'harder' | 'easier' | undefined {
  const before = bandLevel(beforeId);
  const after = bandLevel(afterId);
  if (!before || !after) return undefined;
  if (before.rank === after.rank) return 'same';
  return after.rank > before.rank === assisted ? 'easier' : 'harder';
}

export const isBandAssisted = (exerciseId: string): boolean => exerciseId.includes('assisted');
