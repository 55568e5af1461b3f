import type { TrainingProfile } from '@velmo/contracts';
import { distanceToNearest, WEEKDAYS } from '../basics/weekdays';
import { DEFAULT_WEEKLY_TARGETS } from './weekly-targets';

/** The weekdays of 1 to 7 workouts a week; 0 is Sunday. */
const USUAL_WEEKDAYS: readonly (readonly number[])[] = [
  [0],
  [0, 3],
  [0, 2, 4],
  [0, 2, 4, 6],
  [0, 1, 2, 4, 5],
  [0, 1, 2, 3, 4, 5],
  [0, 1, 2, 3, 4, 5, 6],
];
const USUAL_DAYS_PER_WEEK = 3;

/** The training settings of a user who hasn't chosen any. */
export function createDefaultProfile(id = 'local'): TrainingProfile {
  return {
    id,
    preferenceVersion: 1,
    adult: true,
    goal: 'hypertrophy',
    experience: 'beginner',
    split: 'auto',
    daysPerWeek: USUAL_DAYS_PER_WEEK,
    durationMinutes: 45,
    timezone: 'Africa/Cairo',
    equipmentProfileId: 'gym',
    musclePriority: {},
    weeklyTargets: { ...DEFAULT_WEEKLY_TARGETS },
    excludedExerciseIds: [],
    restrictedPatterns: [],
    restrictedMuscles: [],
    favoriteExerciseIds: [],
    preferUnilateral: false,
    scheduledWeekdays: scheduleWeekdays(USUAL_DAYS_PER_WEEK),
    minimumRestHours: 24,
    approvedSpecialPopulation: false,
  };
}

/** The usual weekdays for a number of workouts a week. */
export function scheduleWeekdays(days: number): number[] {
  return [...(USUAL_WEEKDAYS[workoutsPerWeek(days) - 1] ?? [])];
}

/** Weekdays for a new number of workouts a week, with as many of the current ones as fit. */
export function rescheduleWeekdays(current: readonly number[] | undefined, days: number): number[] {
  const count = workoutsPerWeek(days);
  const kept = WEEKDAYS.filter((day) => current?.includes(day));
  if (kept.length === 0) return scheduleWeekdays(count);
  if (kept.length >= count) return thinEvenly(kept, count);

  const chosen = [...kept];
  while (chosen.length < count) chosen.push(loneliestDay(chosen));
  return chosen.sort((a, b) => a - b);
}

const workoutsPerWeek = (days: number): number =>
  Math.min(7, Math.max(1, Math.round(days) || USUAL_DAYS_PER_WEEK));

function thinEvenly(days: readonly number[], count: number): number[] {
  const places = WEEKDAYS.slice(0, count).map((place) => Math.floor((place * days.length) / count));
  return days.filter((_, place) => places.includes(place));
}

/** The free day farthest from every chosen one; of equals, the first of the week. */
function loneliestDay(chosen: readonly number[]): number {
  return WEEKDAYS.filter((day) => !chosen.includes(day)).reduce((best, day) =>
    distanceToNearest(day, chosen) > distanceToNearest(best, chosen) ? day : best,
  );
}
