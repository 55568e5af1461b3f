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
  | (StrengthRecord & { readonly kind: 'record' });

/** Who has just begun sets a record with almost every exercise. All stand in the summary, as do gems and the level. */
const MOST_SHOWN = 2;

/** The highlights in the order in which they are uncovered. A new tier speaks for the record behind it. */
export function revealItems({ tiers, records }: WorkoutResult): readonly RevealItem[] {
  const hasTier = new Set(tiers.map(({ exerciseId }) => exerciseId));
  return [
    ...tiers.map(({ exerciseId, before, after }) => ({ kind: 'tier', exerciseId, before, after }) as const),
    ...records
      // A rep more with the same load comes with almost every workout, and is told in the summary alone.
      .filter(({ exerciseId, beforeReps }) => !hasTier.has(exerciseId) && beforeReps === undefined)
      .map((record) => ({ kind: 'record', ...record }) as const),
  ].slice(0, MOST_SHOWN);
}
