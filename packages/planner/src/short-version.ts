import { resolveTrainingMix } from '@velmo/training-engine';
import type { PlannedWorkout } from './planned-workout';
import type { Today } from './today';

/** Nobody shortens less than this. */
const SHORTEST_TO_SHORTEN_MINUTES = 30;
const SHORTEST_MINUTES = 15;
const LONGEST_WARMUP_MINUTES = 3;

/** The day's workout in half its time, in whole steps of five minutes; undefined where it is short as it is. */
export function shortVersion(
  today: Today,
  workoutOf: (today: Today) => PlannedWorkout | null,
): Pick<PlannedWorkout, 'plan' | 'reasons'> | undefined {
  const { profile, now } = today;
  if (profile.durationMinutes < SHORTEST_TO_SHORTEN_MINUTES) return undefined;
  const durationMinutes = Math.max(SHORTEST_MINUTES, Math.round(profile.durationMinutes / 10) * 5);
  const mix = resolveTrainingMix(profile, now);
  const workout = workoutOf({
    ...today,
    profile: {
      ...profile,
      durationMinutes,
      // All but a few minutes of warming up gives way to the workout itself.
      trainingMix: {
        ...mix,
        warmupMinutes: Math.min(LONGEST_WARMUP_MINUTES, mix.warmupMinutes),
        cooldownMinutes: 0,
        mobilityBlockMinutes: 0,
        mobilitySessionsPerWeek: 0,
        functionalBlockMinutes: 0,
        extrasInsideDuration: true,
      },
    },
  });
  return workout ? { plan: workout.plan, reasons: workout.reasons } : undefined;
}
