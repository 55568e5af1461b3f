import { dayOrUtcDay, MS_PER_DAY, shiftDate, weekdayOf } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { freshFeedback } from '../../person/health/check-in';
import { wearableReadiness } from '../../person/health/wearable-readiness';
import { isEasyPlan, trainedDays } from '../../training/week/today';
import { weekPlan } from '../../training/week/training-week';

// Whether the user is tired today, by their days, nights and muscles; `tiredness.ts` tells of weeks.

const MANY_DAYS = 6;
const LONG_STREAK = 5;
const SHORT_NIGHTS = 2;
const VERY_SORE = 3;

/** On how many of the last seven days somebody has trained, and on how many in a row where those are many. */
type TrainingDays = { readonly ofLastWeek: number; readonly inARow: number | undefined };

/** Undefined for who has rested enough, or does so today. Nobody is sent to rest from what their own plan asks for. */
export function manyTrainingDays(state: AppState, now: string): TrainingDays | undefined {
  const today = dayOrUtcDay(now, state.timezone);
  const hard = state.sessions.filter(({ plan }) => !isEasyPlan(plan));
  const trained = trainedDays({ ...state, sessions: hard }, now);
  const ofWeek = [0, 1, 2, 3, 4, 5, 6]
    .map((days) => shiftDate(today, -days))
    .filter((day) => trained.has(day));
  const plan = weekPlan(state, now);
  const isOff = (day: string) => plan[weekdayOf(day)]?.kind === 'rest';
  if (!ofWeek.some(isOff) || (isOff(today) && !trained.has(today))) return undefined;
  let streak = 0;
  const last = trained.has(today) ? 0 : 1;
  while (trained.has(shiftDate(today, -last - streak))) streak++;
  if (ofWeek.length < MANY_DAYS && streak < LONG_STREAK) return undefined;
  return { ofLastWeek: ofWeek.length, inARow: streak >= LONG_STREAK ? streak : undefined };
}

/** Short nights in a row; none where only the resting pulse is raised. */
export type BadNights = { readonly nights: number; readonly isFromWatch: boolean };

export function badNights(state: AppState, now: string): BadNights | undefined {
  const told = freshFeedback(state, now)?.poorSleepNights ?? 0;
  if (told >= SHORT_NIGHTS) return { nights: told, isFromWatch: false };
  const { wearableReadiness: isAllowed, healthImports = [], sleepReportedAtUtc, timezone } = state;
  // The watch tells only where it may, and where the user hasn't answered for themselves.
  const hasAnswered = sleepReportedAtUtc && Date.parse(now) - Date.parse(sleepReportedAtUtc) <= MS_PER_DAY;
  if (isAllowed !== true || healthImports.length === 0 || hasAnswered) return undefined;
  const { poorNights, restingHrRaised } = wearableReadiness(healthImports, timezone, now);
  if (poorNights >= SHORT_NIGHTS) return { nights: poorNights, isFromWatch: true };
  return restingHrRaised ? { nights: 0, isFromWatch: true } : undefined;
}

export const verySoreMuscles = (state: AppState, now: string): readonly string[] =>
  Object.entries(freshFeedback(state, now)?.soreness ?? {})
    .filter(([, level]) => level >= VERY_SORE)
    .map(([muscleId]) => muscleId)
    .sort();
