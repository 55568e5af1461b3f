import { FREE_WEIGHT_STEP_KG } from '../../load/load-steps';
import type { WarmupSet } from '../../load/warmup-sets';
import { roundNearestKg } from './bar-steps';

const USUAL_BAR_KG = 20;

type Ramp = readonly (readonly [fraction: number, reps: number])[];

const MEET_RAMP: Ramp = [
  [0.4, 5],
  [0.55, 3],
  [0.7, 2],
  [0.8, 1],
  [0.87, 1],
];
const TEST_DAY_RAMP: Ramp = [
  [0.5, 5],
  [0.6, 5],
  [0.7, 3],
  [0.8, 2],
  [0.91, 1],
  [0.96, 1],
];

/** The sets before the opener: the empty bar, then ever heavier ones toward the reference load. */
export function meetWarmups(
  referenceKg: number,
  openerKg: number,
  {
    barKg = USUAL_BAR_KG,
    step = FREE_WEIGHT_STEP_KG,
  }: { readonly barKg?: number | undefined; readonly step?: number | undefined } = {},
): WarmupSet[] {
  const sets: WarmupSet[] = [{ loadKg: barKg, reps: 5 }];
  let heaviestKg = barKg;
  for (const set of rampTo(referenceKg, MEET_RAMP, step)) {
    if (set.loadKg <= heaviestKg || set.loadKg >= openerKg) continue;
    sets.push(set);
    heaviestKg = set.loadKg;
  }
  return sets;
}

/** The sets that lead to the target of a max test. */
export const testDayRamp = (targetKg: number, step: number = FREE_WEIGHT_STEP_KG): WarmupSet[] =>
  rampTo(targetKg, TEST_DAY_RAMP, step);

const rampTo = (targetKg: number, ramp: Ramp, step: number): WarmupSet[] =>
  ramp.map(([fraction, reps]) => ({ loadKg: roundNearestKg(targetKg * fraction, step), reps }));
