import { dayOrUtcDay, shiftDate, type TrainingMix, weekdayOf } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import {
  changedTrainingMix,
  type DailyNudge,
  isPlanned,
  isTrainingStopped,
  isWalkPossible,
  type NudgeRecord,
  pickDailyNudge,
  planTrainingWeek,
  resolveTrainingMix,
  type WeeklyHealthProgress,
  type WeekPlanDay,
  weeklyHealthProgress,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';

const MAX_NUDGES = 14;

/** 0 is Sunday. Where the zone isn't known, the day is that of UTC. */
export function localWeekday(instant: string, timezone: string): number {
  return weekdayOf(dayOrUtcDay(instant, timezone));
}

/** What each weekday is for, Sunday first. */
export const weekPlan = ({ profile }: Pick<AppState, 'profile'>, now?: string): WeekPlanDay[] =>
  planTrainingWeek(profile, now);

/** The first day from this one on with a workout of the user's, or a run of their program. */
export function nextDueDay({ profile }: Pick<AppState, 'profile'>, from: string): string | undefined {
  const week = weekPlan({ profile }, `${from}T12:00:00Z`);
  const hasRun = (day: string) => week[weekdayOf(day)]?.run !== undefined && !profile.restDays?.includes(day);
  return [0, 1, 2, 3, 4, 5, 6]
    .map((days) => shiftDate(from, days))
    .find((day) => isPlanned(day, profile) || hasRun(day));
}

/** What the user has done, and by which settings it counts. */
type TrainedState = Pick<AppState, 'profile' | 'timezone' | 'sets' | 'sessions'>;

export const healthProgress = (state: TrainedState, now: string): WeeklyHealthProgress =>
  weeklyHealthProgress({
    profile: { ...state.profile, timezone: state.timezone },
    events: state.sets,
    sessions: state.sessions,
    now,
  });

type NudgeLog = { readonly nudgeLog?: AppState['nudgeLog'] | undefined };

/** The one thing to suggest today, if any. */
export function currentNudge(
  state: TrainedState & NudgeLog & { readonly careCheckIns?: AppState['careCheckIns'] | undefined },
  now: string,
): DailyNudge | null {
  if (isTrainingStopped(state)) return null;
  const today = weekPlan(state, now)[localWeekday(now, state.timezone)];
  const nudge = pickDailyNudge({
    mix: resolveTrainingMix(state.profile, now),
    // A long log takes its time, so it is read only if there may be a nudge at all.
    get progress() {
      return healthProgress(state, now);
    },
    today: localDay(now, state.timezone),
    todayKind: today?.kind ?? 'rest',
    history: state.nudgeLog ?? [],
    active: activeWorkout(state) !== undefined,
  });
  return nudge?.kind === 'post_lift_walk' && !isWalkPossible(state.profile, now) ? null : nudge;
}

/** Whether something was suggested today already. */
export const wasNudgedToday = (
  { nudgeLog = [], timezone }: NudgeLog & Pick<AppState, 'timezone'>,
  now: string,
): boolean => {
  const today = localDay(now, timezone);
  return nudgeLog.some(({ day }) => day === today);
};

/** Keeps what was suggested today, and what the user made of it. */
export function withNudgeRecord(
  state: AppState,
  now: string,
  kind: NudgeRecord['kind'],
  outcome?: NudgeRecord['outcome'],
): AppState {
  const { nudgeLog = [], timezone } = state;
  const day = localDay(now, timezone);
  const known = nudgeLog.find((record) => record.day === day);
  if (known?.kind === kind && known.outcome === outcome) return state;
  const others = nudgeLog.filter((record) => record.day !== day);
  const record = { day, kind, ...(outcome && { outcome }) };
  return { ...state, nudgeLog: [...others, record].slice(-MAX_NUDGES) };
}

export function withTrainingMix(state: AppState, change: Partial<TrainingMix>, now?: string): AppState {
  const { profile } = state;
  return { ...state, profile: { ...profile, trainingMix: changedTrainingMix(profile, change, now) } };
}

/** Whether the user wants nothing beside the lifting, which its warm-up sets are a part of. */
export const isJustLifting = (mix: TrainingMix, finisherMinutes: number): boolean =>
  [
    finisherMinutes,
    mix.warmupMinutes,
    mix.cooldownMinutes,
    mix.mobilityBlockMinutes,
    mix.cardioDaysPerWeek,
    mix.mobilitySessionsPerWeek,
    mix.stretchSessionsPerWeek,
    mix.functionalBlockMinutes,
    mix.functionalSessionsPerWeek,
  ].every((amount) => amount === 0);
