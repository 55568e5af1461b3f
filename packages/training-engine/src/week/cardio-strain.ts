/*
 * Works out how much recent running, riding, rowing and similar cardio still weighs on the legs,
 * and carries that into the soreness of a check-in. Outings of the last 36 hours are graded one by
 * one, and the worst grade decides the level, the muscles and the message. The second step takes
 * that level and those muscles and lifts their soreness to a minimum.
 */
import type { LocalizedText, MuscleId, PlanBundleFeedback, SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { HOUR_MS } from '../basics/numbers';
import { type CardioOutingStats, cardioOutings, RUN_EXERCISES } from './cardio-outings';

/** What hard or long cardio of the last day and a half leaves in the legs. */
export type CardioStrain = {
  readonly level: 'none' | 'moderate' | 'high';
  readonly muscles: readonly MuscleId[];
  readonly outings: readonly CardioOutingStats[];
  readonly message: LocalizedText | null;
};

type StrainInput = {
  readonly events: readonly SetEvent[];
  readonly userId: string;
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[];
};

/**
 * An outing exactly this old still counts; one of 37 hours does not.
 */
export const CARDIO_STRAIN_HOURS = 36;

const STRAINING_EXERCISES: readonly string[] = [
  ...RUN_EXERCISES,
  'stair_climber_cardio',
  'jump_rope',
  'cycling',
  'air_bike_cardio',
  'rowing_cardio',
];
/** Runs and rides tell no muscles of their own. */
export const CARDIO_MUSCLES: readonly MuscleId[] = ['quadriceps', 'hamstrings', 'glutes', 'calves'];
/**
 * 45 minutes, asked of runs alone: an hour's ride at RPE 5 with moderate effort leaves no strain.
 */
const LONG_RUN_SECONDS = 2700;

const MESSAGES: Readonly<Record<CardioStrain['level'], LocalizedText | null>> = {
  none: null,
  moderate: {
    ar: 'رجليك لسه تعبانة من كارديو امبارح، فوقّف قبل المعتاد بعدّة واحدة في تمارين الرجلين التقيلة.',
    en: "Your legs are still tired from yesterday's cardio, so on heavy leg exercises you stop each set one rep earlier.",
  },
  high: {
    ar: 'آخر كارديو كان جامد، فخفّفنا تمرين الرجل النهارده شوية عشان تستفيد من الاتنين.',
    en: "You did hard cardio recently, so today's leg work is a little lighter. That way you get the most out of both.",
  },
};

export function recentCardioStrain({ events, userId, now, catalog }: StrainInput): CardioStrain {
  const sinceMs = Date.parse(now) - CARDIO_STRAIN_HOURS * HOUR_MS;
  const outings = cardioOutings({ events, userId, now, days: 2, catalog }).filter(
    ({ at, exerciseId }) => Date.parse(at) >= sinceMs && STRAINING_EXERCISES.includes(exerciseId),
  );
  const levels = outings.map(strainOf);
  // The list is in order of rank, so one high outing outweighs several moderate ones. Without
  // outings nothing is found and the level is `none`.
  const level = (['high', 'moderate'] as const).find((some) => levels.includes(some)) ?? 'none';
  return { level, muscles: level === 'none' ? [] : CARDIO_MUSCLES, outings, message: MESSAGES[level] };
}

/** The check-in with strained legs counted as sore, never less than the user said. */
export function withCardioStrain<Feedback extends Pick<PlanBundleFeedback, 'soreness'>>(
  feedback: Feedback,
  strain: Pick<CardioStrain, 'level' | 'muscles'>,
): Feedback {
  if (strain.level === 'none') return feedback;
  const least = strain.level === 'high' ? 2 : 1;
  const soreness = { ...feedback.soreness };
  // A muscle without an entry counts as 0. Under high strain, calves at 3 stay at 3 while
  // quadriceps at 1 go up to 2.
  for (const muscle of strain.muscles) if ((soreness[muscle] ?? 0) < least) soreness[muscle] = least;
  return { ...feedback, soreness };
}

/**
 * Grades one outing. A missing RPE counts as 0, which leaves `effort` to tell whether it was hard.
 * A run of 3000 seconds is moderate at RPE 5 and high at RPE 8; RPE 9 is high at any length.
 */
function strainOf(outing: CardioOutingStats): CardioStrain['level'] {
  const rpe = outing.rpe ?? 0;
  const wasHard = outing.effort === 'hard' || rpe >= 8;
  const isLongRun = RUN_EXERCISES.includes(outing.exerciseId) && outing.totalSeconds >= LONG_RUN_SECONDS;
  const hadHardRounds = outing.rounds >= 4 && outing.effort === 'hard';
  if (hadHardRounds || (isLongRun && wasHard) || rpe >= 9) return 'high';
  return isLongRun || wasHard ? 'moderate' : 'none';
}
