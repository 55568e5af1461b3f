import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { ReasonToken } from '../basics/reason-token';

type Change = 'heavier' | 'same' | 'lighter';

/** What some reasons say of a load beside the last one. */
const CHANGE_TOLD: ReadonlyMap<string, Change> = new Map([
  ['UNDULATION_HEAVY_DAY', 'heavier'],
  ['LOAD_STEP_FROM_ESTIMATED_MAX', 'heavier'],
  ['LOAD_STEP_AFTER_EXTRA_REPS', 'heavier'],
  ['LOAD_HELD_FOR_REP_PROGRESSION', 'same'],
  ['REPS_EXTENDED_SMALL_STEPS', 'same'],
  ['TRY_HARDER_VARIATION', 'same'],
  ['UNDULATION_VOLUME_DAY', 'lighter'],
  ['LOAD_REDUCED_AFTER_BREAK', 'lighter'],
  ['REPEATED_MISSED_REPS_LIGHTER_LOAD', 'lighter'],
  ['LITTLE_RESERVE_LIGHTER_LOAD', 'lighter'],
]);

/** Pounds that were kept as kilograms miss them by less. */
const SAME_KG = 0.3;

/** Whether a reason tells where a load comes from. */
export const isLoadReason = (code: string): boolean =>
  code.startsWith('LOAD_') ||
  code === 'FIRST_TIME_CALIBRATION_SET' ||
  (CHANGE_TOLD.has(code) && !code.startsWith('UNDULATION_'));

/**
 * The reasons of an exercise that its load doesn't deny beside the last one, whatever that one was for: who lifted 60 kg the
 * last time sees no 60 kg that are said to be more.
 */
export function reasonsThatHold(
  reasons: readonly ReasonToken[],
  { loadSemantics }: Pick<ExerciseRecord, 'loadSemantics'>,
  kg: number | null,
  lastKg: number | undefined,
): readonly ReasonToken[] {
  if (kg === null || !lastKg) return reasons;
  // Less help is more work.
  const more = loadSemantics === 'assistance' ? lastKg - kg : kg - lastKg;
  const change: Change = Math.abs(more) < SAME_KG ? 'same' : more > 0 ? 'heavier' : 'lighter';
  const holding = reasons.filter(({ code }) => (CHANGE_TOLD.get(code) ?? change) === change);
  if (holding.length === reasons.length) return reasons;
  const code = change === 'same' ? 'LOAD_HELD_FOR_REP_PROGRESSION' : 'LOAD_FROM_OWN_HISTORY';
  return holding.some((reason) => isLoadReason(reason.code)) ? holding : [...holding, { code }];
}
