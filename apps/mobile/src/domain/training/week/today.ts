import { dayOrUtcDay, MS_PER_DAY, MS_PER_HOUR, remembered, shiftDate } from '@velmo/contracts';
import {
  dayReader,
  isLightPlan,
  isPlanned,
  type SessionPlan,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isDone } from '../../basics/log/workout-sets';
import { isOptional } from '../plans/optional-session';
import { daysTaken } from './sessions-by-day';

/** How the user's training stands today. */
export type TrainingToday = {
  readonly today: string;
  /** A workout of today is complete. */
  readonly doneToday: boolean;
  /** Whole days since the latest complete workout began. */
  readonly daysSinceLast?: number;
};

export function trainingToday(state: Trained, now: string): TrainingToday {
  const today = dayOrUtcDay(now, state.timezone);
  const last = lastComplete(state);
  if (!last) return { today, doneToday: false };
  return {
    today,
    doneToday: hasJustEnded(last, now) || finishedOn(state, today).length > 0,
    daysSinceLast: Math.floor((Date.parse(now) - Date.parse(last.startedAt)) / MS_PER_DAY),
  };
}

function lastComplete({ sessions }: Pick<Trained, 'sessions'>): WorkoutSession | undefined {
  let last: WorkoutSession | undefined;
  for (const session of sessions) {
    if (session.status === 'completed' && session.startedAt > (last?.startedAt ?? '')) last = session;
  }
  return last;
}

const hasJustEnded = ({ finishedAt }: WorkoutSession, now: string): boolean =>
  finishedAt !== null && Math.abs(Date.parse(now) - Date.parse(finishedAt)) < NIGHT_MS;

/** Whoever trains past midnight is done, and hears nothing of the new day's workout before they have slept. */
const NIGHT_MS = 3 * MS_PER_HOUR;

/** When the workout of a day that has just begun may be spoken of, after one that went on into it; else undefined. */
export function sleepsUntil(state: Trained, now: string): string | undefined {
  const last = lastComplete(state);
  if (!last?.finishedAt || isLightPlan(last.plan) || !hasJustEnded(last, now)) return undefined;
  const today = dayOrUtcDay(now, state.timezone);
  const isOfToday = finishedOn(state, today).some(({ id }) => id === last.id);
  return isOfToday ? undefined : new Date(Date.parse(last.finishedAt) + NIGHT_MS).toISOString();
}

type Trained = Pick<AppState, 'sessions' | 'sets' | 'timezone' | 'profile'>;

/** The complete workouts of a day. */
export const finishedOn = (state: Trained, day: string): readonly WorkoutSession[] =>
  finishedAround(state, day).taken.flatMap((each) => (each.day === day ? [each.session] : []));

/** Whether a workout waits on a day that has none of its own. */
export const isWorkoutLeft = (state: Trained & Pick<AppState, 'tourProgress'>, now: string): boolean =>
  isEveningLeft(state, now) || isMakeUpLeft(state, now) || isFirstLeft(state, now);

/** Whether it is night, and the workout that was planned for the evening can still be done. */
export function isEveningLeft(state: Trained, now: string): boolean {
  const today = dayOrUtcDay(now, state.timezone);
  return finishedAround(state, today).dayOf(Date.parse(now)) < today;
}

/** Whether today was added to make up for a missed workout, and nothing but optional sessions were done yet. */
export function isMakeUpLeft(state: Trained, now: string): boolean {
  const today = dayOrUtcDay(now, state.timezone);
  const isAdded = state.profile.makeUpDays?.includes(today) ?? false;
  return isAdded && finishedOn(state, today).every(({ plan }) => isOptional(plan, state.profile, now));
}

/** Whether the first workout of all was planned for one of the days since the setup, and waits. */
export function isFirstLeft(
  { sessions, timezone, profile, tourProgress }: Trained & Pick<AppState, 'tourProgress'>,
  now: string,
): boolean {
  const setupAt = tourProgress?.setupDoneAtUtc;
  if (sessions.length > 0 || !setupAt) return false;
  const today = dayOrUtcDay(now, timezone);
  const setupDay = dayOrUtcDay(setupAt, timezone);
  return [1, 2, 3, 4, 5, 6, 7]
    .map((days) => shiftDate(today, -days))
    .some((day) => day >= setupDay && isPlanned(day, profile));
}

/**
 * A long history lies far off, and naming the day of each of its workouts would take a phone long. Those of a week tell
 * whose workout each night's was.
 */
function finishedAround({ sessions, sets, timezone, profile }: Trained, day: string) {
  const [from, to] = [shiftDate(day, -8), shiftDate(day, 2)];
  const firstSets = firstSetsSince(sets, from);
  const around = sessions.filter(
    ({ startedAt, finishedAt }) => finishedAt !== null && startedAt >= from && startedAt < to,
  );
  return daysTaken(around, timezone, profile, ({ id, startedAt }) => firstSets.get(id) ?? startedAt);
}

/** When the first set of each of the last workouts was done: by it the days are told wherever only the sets are known. */
const firstSetsSince = remembered((sets: AppState['sets'], from: string): ReadonlyMap<string, string> => {
  const first = new Map<string, string>();
  const before = sets.findLastIndex(({ occurredAtUtc }) => occurredAtUtc < from);
  for (const set of sets.slice(before + 1)) {
    if (isDone(set) && !first.has(set.sessionId)) first.set(set.sessionId, set.occurredAtUtc);
  }
  return first;
});

/** The days on which a workout began that is over. */
export function trainedDays(
  { sessions, timezone: zoneNow }: Pick<AppState, 'sessions' | 'timezone'>,
  now: string,
): ReadonlySet<string> {
  return new Set(
    sessions.flatMap(({ status, startedAt, finishedAt, timezone = zoneNow }) =>
      status === 'completed' && finishedAt && Date.parse(finishedAt) <= Date.parse(now)
        ? [dayReader(timezone)(Date.parse(startedAt))]
        : [],
    ),
  );
}

/** Whether a workout tires nobody, as mobility and an easy walk don't. */
export const isEasyPlan = ({ focus, blocks }: Pick<SessionPlan, 'focus' | 'blocks'>): boolean =>
  EASY_FOCUSES.includes(focus) ||
  (focus === 'cardio' && blocks.every(({ intensity }) => intensity === 'easy'));

const EASY_FOCUSES: readonly string[] = ['mobility', 'stretch', 'care'];
