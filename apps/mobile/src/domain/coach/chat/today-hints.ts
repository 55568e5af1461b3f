import {
  type CoachSessionHints,
  MS_PER_DAY,
  type MuscleId,
  type PainRegion,
  type TrainingStyle,
} from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { PAIN_REGION_PATTERNS } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SessionOverride } from '../../../state/records/session-override';
import { feedbackInForce, withAnswer, withDaysOff } from '../../person/health/check-in';
import { withMakeUpDay } from '../../training/week/make-up-day';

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
    ...painRegions.flatMap((region) => PAIN_REGION_PATTERNS[region]),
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
  localDay(new Date(nowMs + MS_PER_DAY).toISOString(), timezone);

/** The state with one workout changed. What was changed for that day before stays, as far as nothing replaces it. */
export function withTodayHints(before: AppState, hints: TodayHints, now: string): AppState {
  const rested = withDaysOff(before, hints.restDays, now);
  const { timezone } = rested;
  const today = localDay(now, timezone);
  const { energy, sleep, soreness, makeUpDay, style } = hints;
  const isAhead = makeUpDay !== null && makeUpDay >= today;
  const state = isAhead ? { ...rested, profile: withMakeUpDay(rested.profile, makeUpDay, today) } : rested;
  if (hints.tomorrow) {
    const day = tomorrowDay(timezone, Date.parse(now));
    const upcomingSessionOverride = overrideWith(state.upcomingSessionOverride, day, hints);
    return { ...state, upcomingSessionOverride };
  }
  const answer = {
    ...(energy && { energy }),
    ...(sleep && { sleep }),
    ...(soreness.length > 0 && { soreness: soreLevels(state, soreness, now) }),
  };
  const answered = Object.keys(answer).length > 0 ? withAnswer(state, answer, now) : state;
  const { nextWorkoutPreview: _, ...unplanned } = answered;
  const override = overrideWith(state.nextSessionOverride, today, hints);
  return {
    // A workout of another style has to be planned anew.
    ...(style ? unplanned : answered),
    ...(Object.keys(override).length > 1 && { nextSessionOverride: override }),
  };
}

function overrideWith(
  before: SessionOverride | undefined,
  localDay: string,
  { durationMinutes, crowded, painPatterns, painRegions, style }: TodayHints,
): SessionOverride {
  const known = before?.localDay === localDay ? before : { localDay };
  return {
    ...known,
    ...(durationMinutes !== null && { durationMinutes }),
    ...(crowded && { crowdedGym: true }),
    ...(style && { style }),
    ...(painPatterns.length > 0 && {
      painPatterns: [...new Set([...(known.painPatterns ?? []), ...painPatterns])],
    }),
    ...(painRegions.length > 0 && {
      painRegions: [...new Set([...(known.painRegions ?? []), ...painRegions])],
    }),
  };
}

/** A muscle never gets less sore by being told of again. */
function soreLevels(state: AppState, soreness: TodayHints['soreness'], now: string) {
  const known = feedbackInForce(state, now).soreness;
  const levels = soreness.map(({ muscleId, level }) => [muscleId, Math.max(level, known[muscleId] ?? 0)]);
  return Object.fromEntries(levels);
}
