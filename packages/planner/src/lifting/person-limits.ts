import { onceEach } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { olderAdult, TRUNK_MUSCLES, worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { FEWEST_SETS } from './dose';
import { isPillar } from './pillars';
import type { PlannedLift } from './planned-lift';
import { isShortSession, isVeryShortSession } from './short-sessions';
import { unprovenIds } from './too-heavy';
import { hardlyGoes, isTrial } from './trial';

/**
 * More exercises than have time for three sets with their rests make a session long and shallow. A second hour is there for
 * more sets.
 */
const SETS_WORTH_SETTING_UP = 3;
const SECONDS_OF_SET = 30;
const SHORTEST_REST_SECONDS = 120;
const MINUTES_PER_LATE_EXERCISE = 25;
const FEWEST_EXERCISES = 5;
const usualExercises = (minutes: number, restSeconds: number): number => {
  const late = Math.max(0, minutes - 60);
  const minutesPerExercise =
    (SETS_WORTH_SETTING_UP * (SECONDS_OF_SET + Math.max(SHORTEST_REST_SECONDS, restSeconds))) / 60;
  return Math.ceil((minutes - late) / minutesPerExercise + late / MINUTES_PER_LATE_EXERCISE);
};
const MOST_SETS_OF_EXERCISE = 4;
/** A fourth set makes nobody's trunk firmer; a second hour is there for one more of what is small. */
const MOST_SETS_FOR_TRUNK = 3;
/** A back is tired for days by more from the floor. */
const MOST_SETS_OF_DEADLIFT = 3;
/** Where it puts a sore area to work, and for who does less of everything. */
export const MOST_SETS_OF_FEW = 3;
/** Of the time, where sets are left out for a reason: more exercises don't make up for them. */
export const LIGHT_SHARE = 0.75;

/** With fewer exercises than these a session is none. */
export const fewestExercisesOf = ({ profile }: Today): number =>
  isShortSession(profile.durationMinutes) ? 3 : 4;

/** How many exercises a session holds at the most. */
export function mostExercisesOf(today: Today, { fewerSets, formula }: Demand): number {
  const share = fewerSets > 0 ? LIGHT_SHARE : 1;
  return Math.min(
    isForFewer(today) ? MOST_EXERCISES_OF_NEW : formula.maxExercisesPerSession,
    Math.max(
      FEWEST_EXERCISES,
      usualExercises(today.profile.durationMinutes * share, formula.compoundRestSeconds),
    ),
  );
}

/** How many sets of an exercise are planned at first. In the shortest sessions a second exercise is worth more than a third set. */
export const mostFirstSets = (exercise: ExerciseRecord, today: Today, demand: Demand): number =>
  isVeryShortSession(today.profile.durationMinutes) ||
  unprovenIds(today.request).has(exercise.id) ||
  hardlyGoes(exercise, today, demand)
    ? FEWEST_SETS
    : Number.POSITIVE_INFINITY;

export const hasSecondHour = ({ profile }: Today): boolean => profile.durationMinutes > 60;

/** How many sets it may get where there is time for more. */
export function mostSetsOf({ exercise, dose, need }: PlannedLift, today: Today, demand: Demand): number {
  if (isTrial(exercise, today, demand)) return dose.sets;
  if (isForFewer(today) || worksSoreArea(exercise, today)) return MOST_SETS_OF_FEW;
  if (exercise.progressionFamily === 'deadlift') return MOST_SETS_OF_DEADLIFT;
  const isInSecondHour = hasSecondHour(today) && !isPillar(need.muscleId);
  const usual = TRUNK_MUSCLES.includes(need.muscleId) ? MOST_SETS_FOR_TRUNK : MOST_SETS_OF_EXERCISE;
  return usual + Number(isInSecondHour);
}

/** The first sessions of a beginner are for learning, whatever time they have: sore for a week, nobody comes back. */
const isNewToTraining = onceEach(
  ({ profile, log }: Today): boolean =>
    profile.experience === 'beginner' &&
    new Set(log.filter(({ kind }) => kind === 'working').map(({ sessionId }) => sessionId)).size <
      FIRST_SESSIONS,
);
const FIRST_SESSIONS = 6;
const MOST_EXERCISES_OF_NEW = 6;

/** Nor does anybody recover from ever more work at seventy as at thirty: a walk does more with the time that is left. */
export const isForFewer = (today: Today): boolean =>
  isNewToTraining(today) || olderAdult(today.profile, today.now);
