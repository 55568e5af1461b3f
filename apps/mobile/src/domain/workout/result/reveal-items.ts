import type { StrengthRecord } from '@velmo/training-engine';
import type { StrengthPosition } from '../../progress/strength/strength-position';
import type { WorkoutResult } from './workout-result';

/** One thing to be glad about after a workout. */
export type RevealItem =
  | {
      readonly kind: 'tier';
      readonly exerciseId: string;
      readonly before: StrengthPosition | null;
      readonly after: StrengthPosition;
    }
  | (StrengthRecord & { readonly kind: 'record' })
  | { readonly kind: 'level'; readonly level: number }
  | { readonly kind: 'gems'; readonly gems: number };

/** Who has just begun sets one with almost every exercise; the rest stand in the summary. */
const MOST_RECORDS = 2;

/** The highlights in the order in which they are uncovered. A new tier speaks for the record behind it. */
export function revealItems(result: WorkoutResult): readonly RevealItem[] {
  const { tiers, records, previousLevel, level, gems, gemSources } = result;
  const hasTier = new Set(tiers.map(({ exerciseId }) => exerciseId));
  const found = [
    ...tiers.map(({ exerciseId, before, after }) => ({ kind: 'tier', exerciseId, before, after }) as const),
    ...records
      .filter(({ exerciseId }) => !hasTier.has(exerciseId))
      .slice(0, MOST_RECORDS)
      .map((record) => ({ kind: 'record', ...record }) as const),
    ...(level > previousLevel ? [{ kind: 'level', level } as const] : []),
  ];
  // The gems that each workout brings stand in the summary, and are no news.
  return gemSources.badges.length > 0 ? [...found, { kind: 'gems', gems }] : found;
}
