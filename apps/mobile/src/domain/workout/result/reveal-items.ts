import type { SetEvent } from '@velmo/contracts';
import { loadToKg, showsStrength } from '@velmo/training-engine';
import type { StrengthPosition } from '../../progress/strength-position';
import { recordKg } from './personal-records';
import type { WorkoutResult } from './workout-result';

type LiftedSet = { readonly kg: number; readonly reps: number };

/** One thing to be glad about after a workout. */
export type RevealItem =
  | {
      readonly kind: 'tier';
      readonly exerciseId: string;
      readonly before: StrengthPosition | null;
      readonly after: StrengthPosition;
    }
  | {
      readonly kind: 'record';
      readonly exerciseId: string;
      readonly previousKg: number;
      readonly currentKg: number;
      /** Absent where no single set stands behind the record. */
      readonly set?: LiftedSet;
    }
  | { readonly kind: 'level'; readonly level: number }
  | { readonly kind: 'gems'; readonly gems: number };

/** How far a set may be from the record that it made. */
const RECORD_TOLERANCE_KG = 0.05;

/** The highlights in the order in which they are uncovered. A new tier speaks for the record behind it. */
export function revealItems(result: WorkoutResult): readonly RevealItem[] {
  const { tiers, records, previousLevel, level, gems } = result;
  const hasTier = new Set(tiers.map(({ exerciseId }) => exerciseId));
  return [
    ...tiers.map(({ exerciseId, before, after }) => ({ kind: 'tier', exerciseId, before, after }) as const),
    ...records
      .filter(({ exerciseId }) => !hasTier.has(exerciseId))
      .map((record) => {
        const set = recordSet(result, record.exerciseId, record.currentKg);
        return { kind: 'record', ...record, ...(set && { set }) } as const;
      }),
    ...(level > previousLevel ? [{ kind: 'level', level } as const] : []),
    ...(gems > 0 ? [{ kind: 'gems', gems } as const] : []),
  ];
}

/** The set that made a record. With one side at a time there is often none, since the weaker side counts. */
export function recordSet(
  { sets }: Pick<WorkoutResult, 'sets'>,
  exerciseId: string,
  currentKg: number,
): LiftedSet | undefined {
  let best: SetEvent | undefined;
  for (const set of sets) {
    if (set.exerciseId !== exerciseId || !showsStrength(set)) continue;
    if (recordKg(set) > (best ? recordKg(best) : 0)) best = set;
  }
  const kg = best && loadToKg(best.load);
  if (!best?.reps || !kg || Math.abs(recordKg(best) - currentKg) >= RECORD_TOLERANCE_KG) return undefined;
  return { kg, reps: best.reps };
}
