import { isExtraBlock, resolveTrainingMix } from '@velmo/training-engine';
import { mixInLittleTime } from './lifting/short-sessions';
import type { PlannedWorkout } from './planned-workout';
import type { Today } from './today';

/** Nobody shortens less than this. */
const SHORTEST_TO_SHORTEN_MINUTES = 30;
const SHORTEST_MINUTES = 15;

type ShortWorkout = Pick<PlannedWorkout, 'plan' | 'reasons'>;

/**
 * The day's workout in half its time, in whole steps of five minutes; undefined where it is short as it is. Whoever is in a
 * hurry does what the day has, and first of all the lift that it begins with.
 */
export function shortVersion(
  today: Today,
  whole: PlannedWorkout,
  workoutOf: (today: Today) => PlannedWorkout | null,
): ShortWorkout | undefined {
  const ids = whole.plan.blocks.filter((block) => !isExtraBlock(block)).map(({ exerciseId }) => exerciseId);
  const hasFirst = (short: ShortWorkout | undefined) =>
    short?.plan.blocks.some(({ exerciseId }) => exerciseId === ids[0]) ?? false;
  for (const count of [ids.length, ...FIRST_LIFTS]) {
    const firstIds = ids.slice(0, count);
    const lifts = today.lifts.filter(({ id }) => firstIds.includes(id));
    const ofFirst = inHalfTheTime({ ...today, lifts }, workoutOf);
    if (hasFirst(ofFirst)) return ofFirst;
  }
  return inHalfTheTime(today, workoutOf);
}

/** Where others of the first lifts would take the place of the very first, only one of them stays beside it. */
const FIRST_LIFTS = [3, 2];

function inHalfTheTime(
  today: Today,
  workoutOf: (today: Today) => PlannedWorkout | null,
): ShortWorkout | undefined {
  const { profile, now } = today;
  if (profile.durationMinutes < SHORTEST_TO_SHORTEN_MINUTES) return undefined;
  const durationMinutes = Math.max(SHORTEST_MINUTES, Math.round(profile.durationMinutes / 10) * 5);
  const mix = resolveTrainingMix(profile, now);
  const workout = workoutOf({
    ...today,
    profile: {
      ...profile,
      durationMinutes,
      trainingMix: { ...mixInLittleTime(mix), mobilitySessionsPerWeek: 0 },
    },
  });
  return workout ? { plan: workout.plan, reasons: workout.reasons } : undefined;
}
