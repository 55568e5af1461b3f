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

/**
 * The highlights in the order in which they are uncovered. A new tier speaks for the record behind it. Gems come with every
 * workout and stand in the recap: alone they are none.
 */
export function revealItems(result: WorkoutResult): readonly RevealItem[] {
  const { tiers, records, previousLevel, level, gems } = result;
  const hasTier = new Set(tiers.map(({ exerciseId }) => exerciseId));
  const highlights: readonly RevealItem[] = [
    ...tiers.map(({ exerciseId, before, after }) => ({ kind: 'tier', exerciseId, before, after }) as const),
    ...records
      .filter(({ exerciseId }) => !hasTier.has(exerciseId))
      .map((record) => ({ kind: 'record', ...record }) as const),
    ...(level > previousLevel ? [{ kind: 'level', level } as const] : []),
  ];
  return highlights.length > 0 && gems > 0 ? [...highlights, { kind: 'gems', gems }] : highlights;
}
