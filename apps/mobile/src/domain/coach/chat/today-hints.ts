import {
  type CoachSessionHints,
  type MuscleId,
  type PainRegion,
  shiftDate,
  type TrainingStyle,
} from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { patternsOutToday } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { feedbackInForce, withAnswer, withDaysOff } from '../../person/health/check-in';
import { withMakeUpDay } from '../../training/week/make-up-day';
import { type Wish, withWishForToday } from '../../training/wish-for-today';

/** What is to be different in one workout, today's or tomorrow's. */
export type TodayHints = {
  readonly durationMinutes: number | null;
  readonly energy: CoachSessionHints['todayEnergy'];
  readonly soreness: readonly { readonly muscleId: MuscleId; readonly level: number }[];
  readonly sleep: NonNullable<CoachSessionHints['todaySleep']> | null;
  readonly crowded: boolean;
  readonly makeUpDay: string | null;
  /** Those without training. */
  readonly restDays: readonly string[];
  /** Movements to leave out. */
  readonly painPatterns: readonly string[];
  readonly painRegions: readonly PainRegion[];
  readonly tomorrow: boolean;
  readonly style: TrainingStyle | null;
};

/** Nothing where a workout would stay as it is. How the user feels says nothing about tomorrow. */
export function todayHints(hints: CoachSessionHints): TodayHints | null {
  const tomorrow = hints.sessionDay === 'tomorrow';
  const { painRegions, painPattern, todaySoreness = [], restDays = [] } = hints;
  const patterns: readonly string[] = [
    ...painRegions.flatMap(patternsOutToday),
    ...(painPattern ? [painPattern] : []),
  ];
  const lasting = {
    durationMinutes: hints.todayDurationMinutes,
    crowded: hints.crowdedGym === true,
    makeUpDay: hints.makeUpDay ?? null,
    restDays,
    style: hints.todayStyle ?? null,
  };
  const ofToday = {
    energy: hints.todayEnergy,
    soreness: todaySoreness,
    sleep: hints.todaySleep ?? null,
    painPatterns: [...new Set(patterns)],
    painRegions,
  };
  const hasLasting =
    lasting.durationMinutes !== null ||
    lasting.crowded ||
    lasting.makeUpDay !== null ||
    restDays.length > 0 ||
    lasting.style !== null;
  const hasToday =
    ofToday.energy !== null ||
    ofToday.soreness.length > 0 ||
    ofToday.sleep !== null ||
    ofToday.painPatterns.length > 0;
  if (!hasLasting && (tomorrow || !hasToday)) return null;
  return { ...lasting, ...(tomorrow ? NOTHING_FELT : ofToday), tomorrow };
}

const NOTHING_FELT = { energy: null, soreness: [], sleep: null, painPatterns: [], painRegions: [] };

export const tomorrowDay = (timezone: string, nowMs = Date.now()): string =>
  shiftDate(localDay(nowMs, timezone), 1);

/** The state with one workout changed. What was changed for that day before stays, as far as nothing replaces it. */
export function withTodayHints(before: AppState, hints: TodayHints, now: string): AppState {
  const rested = withDaysOff(before, hints.restDays, now);
  const { timezone } = rested;
  const today = localDay(now, timezone);
  const { energy, sleep, soreness, makeUpDay, style } = hints;
  const isAhead = makeUpDay !== null && makeUpDay >= today;
  const state = isAhead
    ? { ...rested, profile: withMakeUpDay(rested.profile, makeUpDay, today, isMove(hints)) }
    : rested;
  if (hints.tomorrow) {
    const day = tomorrowDay(timezone, Date.parse(now));
    const { upcomingSessionOverride: stored } = state;
    const known = stored?.localDay === day ? stored : undefined;
    return { ...state, upcomingSessionOverride: { ...known, ...wishOf(hints), localDay: day } };
  }
  const answer = {
    ...(energy && { energy }),
    ...(sleep && { sleep }),
    ...(soreness.length > 0 && { soreness: soreLevels(state, soreness, now) }),
  };
  const answered = Object.keys(answer).length > 0 ? withAnswer(state, answer, now) : state;
  const { nextWorkoutPreview: _, ...unplanned } = answered;
  // A workout of another style has to be planned anew.
  const told = style ? unplanned : answered;
  const wish = wishOf(hints);
  return Object.keys(wish).length > 0 ? withWishForToday(told, wish, now) : told;
}

/** A workout goes from one day to another, rather than being made up for or left out. */
export const isMove = ({ restDays, makeUpDay }: TodayHints): boolean =>
  restDays.length === 1 && makeUpDay !== null;

const wishOf = ({ durationMinutes, crowded, painPatterns, painRegions, style }: TodayHints): Wish => ({
  ...(durationMinutes !== null && { durationMinutes }),
  ...(crowded && { crowdedGym: true }),
  ...(style && { style }),
  ...(painPatterns.length > 0 && { painPatterns }),
  ...(painRegions.length > 0 && { painRegions }),
});

/** A muscle never gets less sore by being told of again. */
function soreLevels(state: AppState, soreness: TodayHints['soreness'], now: string) {
  const known = feedbackInForce(state, now).soreness;
  const levels = soreness.map(({ muscleId, level }) => [muscleId, Math.max(level, known[muscleId] ?? 0)]);
  return Object.fromEntries(levels);
}
