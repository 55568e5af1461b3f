import { MS_PER_DAY } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  isBigLift,
  loadsRegion,
  mainMuscle,
  performedSets,
  SHORTEST_INJURY_DAYS,
  setsSince,
} from '@velmo/training-engine';
import type { Today } from '../today';

/** After so many days the first session back starts lighter. */
export const BREAK_DAYS = 21;

/** A set is worth so much of one to a muscle that it really trains. */
const LEAST_CREDIT = 0.5;

/**
 * The longest time since a moment for which nothing kept the strength for an exercise. Small ones take turns: nobody gets
 * weaker while others train the same muscle. A big lift has to be done itself.
 */
export function longestRestDays(
  exercise: ExerciseRecord,
  sinceMs: number,
  { request, now }: Pick<Today, 'request' | 'now'>,
): number {
  const muscle = mainMuscle(exercise);
  const trains = (id: string): boolean =>
    exerciseById(id)?.muscles.some(
      ({ muscleId, setCredit }) => muscleId === muscle && setCredit >= LEAST_CREDIT,
    ) ?? false;
  const others = isBigLift(exercise) ? [] : setsSince(performedSets(request.events, now), sinceMs);
  let [lastMs, longestMs] = [sinceMs, 0];
  for (const { completion, exerciseId, kind, occurredAtUtc } of others) {
    if (completion !== 'completed' || kind !== 'working' || !trains(exerciseId)) continue;
    const atMs = Date.parse(occurredAtUtc);
    longestMs = Math.max(longestMs, atMs - lastMs);
    lastMs = atMs;
  }
  return Math.max(longestMs, Date.parse(now) - lastMs) / MS_PER_DAY;
}

/** Whether an injury that the exercise would have strained has ended since a moment. */
export const hasHealedSince = (
  sinceMs: number,
  exercise: ExerciseRecord,
  { request, now }: Pick<Today, 'request' | 'now'>,
): boolean =>
  (request.profile.programAdjustments ?? []).some(
    ({ kind, regions, startsAtUtc, endsAtUtc }) =>
      kind === 'injury' &&
      endsAtUtc !== null &&
      Date.parse(endsAtUtc) - Date.parse(startsAtUtc) >= SHORTEST_INJURY_DAYS * MS_PER_DAY &&
      Date.parse(endsAtUtc) > sinceMs &&
      Date.parse(endsAtUtc) <= Date.parse(now) &&
      regions.some((region) => loadsRegion(exercise, region)),
  );
