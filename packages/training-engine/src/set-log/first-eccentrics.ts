import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { DAY_MS } from '../basics/numbers';

/** How much more a set tires while lowering under load is new to the muscles. */
export const FIRST_ECCENTRIC_FATIGUE = 1.3;

const WINDOW_MS = 14 * DAY_MS;

/** Whether a set falls in the first two weeks on a lowering-only step. */
export function firstEccentricWindow(
  exercise: Pick<ExerciseRecord, 'calisthenics'>,
  setAtUtc: string,
  firstSetAtUtc: string | undefined,
): boolean {
  if (exercise.calisthenics?.type !== 'eccentric' || firstSetAtUtc === undefined) return false;
  const sinceFirstMs = Date.parse(setAtUtc) - Date.parse(firstSetAtUtc);
  return sinceFirstMs >= 0 && sinceFirstMs < WINDOW_MS;
}
