import { type LoadSemantics, round2 } from '@velmo/contracts';
import type { LoadUnit } from './load-units';

/** A number of a set: "reps" also stands for seconds, "rir" for the effort on either scale. */
export type KeypadField = 'load' | 'reps' | 'rir';

export type KeypadRules = {
  /** How many may be typed. */
  readonly decimals: 0 | 1 | 2;
  readonly min: number;
  readonly max: number;
  readonly step: number;
  /** The loads that are there, lightest first, where the user has told them: a press goes from one to the next. */
  readonly loads?: readonly number[];
};

export type KeypadOptions = {
  readonly semantics: LoadSemantics;
  readonly unit: LoadUnit;
  /** The step in which the exercise is loaded at this place, if the user told it. */
  readonly gymIncrementKg?: number | null | undefined;
  readonly loads?: readonly number[] | undefined;
  /** The exercise is done for seconds. */
  readonly timed: boolean;
  /** Effort is told as RPE, not as reps in reserve. */
  readonly rpe: boolean;
};

const LOAD_STEP_TABLE: Readonly<Partial<Record<LoadSemantics, Readonly<Record<LoadUnit, number>>>>> = {
  perDumbbell: { kg: 1, lb: 2.5 },
  machineStack: { kg: 1, lb: 2.5 },
};
const USUAL_LOAD_STEP: Readonly<Record<LoadUnit, number>> = { kg: 2.5, lb: 5 };

export function keypadRules(field: KeypadField, options: KeypadOptions): KeypadRules {
  const { semantics, unit, gymIncrementKg, loads = [], timed, rpe } = options;
  switch (field) {
    case 'load':
      return {
        ...{ decimals: 2, min: 0, max: 2000, step: keypadLoadStep(semantics, unit, gymIncrementKg) },
        ...(loads.length > 0 && { loads }),
      };
    case 'reps':
      return { decimals: 0, min: 0, ...(timed ? { max: 86_400, step: 5 } : { max: 1000, step: 1 }) };
    case 'rir':
      return rpe ? { decimals: 1, min: 1, max: 10, step: 0.5 } : { decimals: 0, min: 0, max: 10, step: 1 };
  }
}

/** By how much the load goes up or down at a press. */
export function keypadLoadStep(
  semantics: LoadSemantics,
  unit: LoadUnit,
  gymIncrementKg?: number | null,
): number {
  const isKnown = Number.isFinite(gymIncrementKg) && (gymIncrementKg ?? 0) > 0;
  if (unit === 'kg' && isKnown) return round2(gymIncrementKg ?? 0);
  return (LOAD_STEP_TABLE[semantics] ?? USUAL_LOAD_STEP)[unit];
}

/** The field after one in a row's order; null after the last. */
export function nextKeypadField(order: readonly KeypadField[], field: KeypadField): KeypadField | null {
  const place = order.indexOf(field);
  return place < 0 ? null : (order[place + 1] ?? null);
}
