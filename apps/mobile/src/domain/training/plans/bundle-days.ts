import { planBundleUnusableReason, remembered, shiftDate, weekdayOf } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { readySessionsNow } from '@velmo/planner';
import {
  type BlockAlternative,
  daysToMeet,
  isLightPlan,
  isPlanned,
  isTrainingStopped,
  type PlanBundle,
  type PlanBundleDay,
  type PlanDecision,
  type ReadySession,
  type SessionPlan,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isRestAsked } from '../../person/health/check-in';
import { isForHalf, isForWholeBody } from '../session-plan/parts-of-body';
import { finishedOn } from '../week/today';
import { isCareStop } from './pause-texts';
import { getPlanBundleCache, isForPlace, type PlanBundleCache, type StoredPlanBundle } from './plan-cache';
import { isOlderThanSettings } from './plan-settings';
import { REPEATED_CODE } from './repeated-workout';
import { requestNow } from './request-now';
import { shortenedDay } from './shortened-day';
import { sparedDay } from './spared-day';

export type BundlePick = {
  /** The day's own, or what the app puts in its place. */
  readonly decision: PlanDecision;
  readonly day: PlanBundleDay;
  readonly bundle: PlanBundle;
  /** "bundle-repeat": a day of an earlier week stands in. */
  readonly source: 'bundle' | 'bundle-repeat';
};

export type SessionRequest = Omit<ReadySession, 'plan'>;

/** After this long the user has changed more than the place. */
const RECENT_DAYS = 28;

/** The planned day for a date. The bundle that came last has the first word, a recent one for the place where the user trains before it. */
export function pickBundleDay({
  cache,
  userId,
  now,
  date,
  variant,
  place,
}: {
  readonly cache: PlanBundleCache;
  readonly userId: string | null;
  readonly now: string;
  readonly date: string;
  readonly variant: string;
  readonly place?: string;
}): BundlePick | null {
  if (!userId) return null;
  const newestFirst = [...cache.bundles].reverse();
  const isHere = (stored: StoredPlanBundle) =>
    isForPlace(stored, place) && stored.bundle.days.some((day) => day.date > shiftDate(date, -RECENT_DAYS));
  for (const stored of [...newestFirst.filter(isHere), ...newestFirst.filter((each) => !isHere(each))]) {
    const { bundle, from = '' } = stored;
    if (
      date < from ||
      stored.variant !== variant ||
      planBundleUnusableReason(bundle, { userId, now }) !== null
    )
      continue;
    // What was planned while a warning sign stood: it has been answered since, or nobody would ask for a plan.
    const days = bundle.days.filter(({ decision }) => !isCareStop(decision));
    const day = days.find((each) => each.date === date);
    if (day) return { decision: day.decision, day, bundle, source: 'bundle' };
    const isSameOfWeek = (each: PlanBundleDay) =>
      each.date < date && weekdayOf(each.date) === weekdayOf(date);
    const repeated = bundle.scope === 'week' ? days.find(isSameOfWeek) : undefined;
    if (repeated) return { decision: repeated.decision, day: repeated, bundle, source: 'bundle-repeat' };
  }
  return null;
}

/** When the last complete workout of a local day ended, or null when there was none. */
export function lastFinishedToday(state: AppState, day: string): number | null {
  const ends = finishedOn(state, day).map(endMsOf);
  return ends.length > 0 ? Math.max(...ends) : null;
}

const endMsOf = ({ finishedAt }: WorkoutSession): number => Date.parse(finishedAt ?? '');

const TRAINED_TODAY_CODE = 'TRAINED_TODAY';

/** Who has trained since the plan was made rests for the remainder of the day. */
export const TRAINED_TODAY: PlanDecision = Object.freeze({
  kind: 'rest',
  options: [],
  reasons: [{ code: TRAINED_TODAY_CODE }],
  reconsiderAfter: null,
});

/**
 * The planned day of today, which whatever is planned for it is taken from. Of a later day it tells what comes if the user
 * trains as planned from `askedAt` on.
 */
export function todaysBundleDay(
  state: AppState,
  now: string,
  variant = '',
  cache: PlanBundleCache = getPlanBundleCache(),
  askedAt = now,
): BundlePick | null {
  if (isTrainingStopped(state)) return null;
  const date = localDay(now, state.timezone);
  const found = pickBundleDay({
    ...{ cache, userId: state.cloudOwnerId, now, date, variant },
    place: state.equipment.id,
  });
  if (!found) return null;
  const { bundle, source } = found;
  const isRepeated = source === 'bundle-repeat';
  const isOld = isOlderThanSettings(bundle, state, cache, now);
  const stored = isRepeated ? withWorkoutOfFirstDay(found.day, bundle.days, state) : found.day;
  const isOfOtherWeek = isOld || (isRepeated && hasOneOffDay(bundle, state));
  const isOfOldWeek = isOfOtherWeek && variant === '';
  // Who lifted on a free day doesn't do so each week.
  const isRepeatedFree = stored !== found.day && variant === '' && state.profile.scheduledWeekdays.length > 0;
  const mayBeFree = isOfOldWeek || isRepeatedFree;
  const planned = mayBeFree && isFreeNow(stored, date, state) ? withRest(stored) : stored;
  const isAdded = isOfOldWeek && isAddedSince(stored, now, state);
  const isMovable = isAdded || (isForLifting(planned) && !isOfItsDate(planned, state));
  const due = isMovable ? workoutDue(bundle, state, date, askedAt, isOfOtherWeek) : undefined;
  const own = due ? withWorkoutOf(planned, due) : planned;
  const told = isRepeated ? toldAsRepeated(own) : own;
  const day = sparedDay(state, shortenedDay(state, told, now, isOld), now, isOld, bundle.days);
  return { ...found, day, decision: isDone(planned, state, date) ? TRAINED_TODAY : day.decision };
}

/** Whether a day was added or taken off for the week of the plan alone, so that the next week goes by the usual days. */
function hasOneOffDay({ days }: PlanBundle, { profile }: AppState): boolean {
  const { makeUpDays = [], restDays = [] } = profile;
  return days.some(({ date }) => makeUpDays.includes(date) || restDays.includes(date));
}

/** Whether a day of lifting is one of rest since the user trains on other weekdays. */
function isFreeNow(day: PlanBundleDay, date: string, state: AppState): boolean {
  const { scheduledWeekdays, makeUpDays = [] } = state.profile;
  const isMeant = scheduledWeekdays.includes(weekdayOf(date)) || makeUpDays.includes(date);
  return !isMeant && isForLifting(day) && !isBeforeMeet(date, state);
}

/** Whether a day of rest is one for training since the user trains on other weekdays, or makes up for another day on it. */
function isAddedSince(day: PlanBundleDay, now: string, state: AppState): boolean {
  const date = localDay(now, state.timezone);
  return (
    (day.decision.kind === 'rest' || wasBetweenWorkouts(day, state)) &&
    isPlanned(date, state.profile) &&
    !isRestAsked(state, now) &&
    lastFinishedToday(state, date) === null
  );
}

/** Its light exercise was for a day between two workouts, by other preferences than now. */
const wasBetweenWorkouts = (day: PlanBundleDay, { profile }: AppState): boolean =>
  plansOf([day]).some((plan) => isLightPlan(plan) && plan.versions.preference !== profile.preferenceVersion);

const withRest = remembered(
  ({ short: _longer, ...day }: PlanBundleDay): PlanBundleDay => ({
    ...day,
    decision: FREE_DAY,
    alternatives: [],
  }),
);

const FREE_DAY: PlanDecision = Object.freeze({
  kind: 'rest',
  options: [],
  reasons: [{ code: 'REST_REQUESTED_OR_RECOMMENDED' }],
  reconsiderAfter: null,
});

/** A plan that came after the workout of its first day has only rest left for that day: what was done then comes again. */
function withWorkoutOfFirstDay(
  day: PlanBundleDay,
  week: readonly PlanBundleDay[],
  state: AppState,
): PlanBundleDay {
  const { decision, date } = day;
  if (decision.kind !== 'rest' || !decision.reasons.some(({ code }) => code === TRAINED_TODAY_CODE))
    return day;
  const done = finishedOn(state, date).map(({ plan }) => plan);
  const last = done.find((plan) => !isLightPlan(plan)) ?? done[0];
  if (!last || !wasShortened(last, state)) return withPlan(day, last, week);
  // Who was in a hurry on that day isn't so each week.
  const whole = plansOf(week).filter((plan) => !isLightPlan(plan) && !wasShortened(plan, state));
  return withPlan(day, whole.find(({ focus }) => focus === last.focus) ?? whole[0] ?? last, week);
}

/** A workout that takes so much less than the user's time was cut on the day itself. */
const SHARE_OF_WHOLE = 0.7;
const wasShortened = (plan: SessionPlan, { profile }: AppState): boolean =>
  !isLightPlan(plan) && plan.estimatedSeconds < SHARE_OF_WHOLE * profile.durationMinutes * 60;

const withPlan = remembered(
  (day: PlanBundleDay, plan: SessionPlan | undefined, week: readonly PlanBundleDay[]): PlanBundleDay => {
    if (!plan) return day;
    // The other days of the week tell what may stand in for its exercises.
    const alternatives = plan.blocks.map(
      ({ exerciseId }) =>
        week
          .map((other) => other.alternatives[blocksOf(other).indexOf(exerciseId)] ?? [])
          .find(({ length }) => length > 0) ?? [],
    );
    return {
      ...day,
      alternatives,
      decision: { kind: 'workout', plan, reasons: [], versions: plan.versions },
    };
  },
);

const blocksOf = (day: PlanBundleDay): readonly string[] =>
  plansOf([day]).flatMap(({ blocks }) => blocks.map(({ exerciseId }) => exerciseId));

const withWorkoutOf = remembered(
  (
    { short: _own, ...day }: PlanBundleDay,
    { decision, alternatives, short }: PlanBundleDay,
  ): PlanBundleDay => ({
    ...day,
    decision,
    alternatives,
    ...(short && { short }),
  }),
);

const toldAsRepeated = remembered((day: PlanBundleDay): PlanBundleDay => {
  const { decision } = day;
  if (decision.kind !== 'workout') return day;
  return { ...day, decision: { ...decision, reasons: [{ code: REPEATED_CODE }, ...decision.reasons] } };
});

/**
 * A stored week tells on which days there is lifting. Which of its workouts comes next follows from the log, as in each new
 * plan: the one after what was lifted last, so that nobody skips what they missed.
 */
function workoutDue(
  { days }: PlanBundle,
  state: AppState,
  date: string,
  askedAt: string,
  isOfOtherWeek: boolean,
): PlanBundleDay | undefined {
  const [first, ...later] = days;
  const again = first && withWorkoutOfFirstDay(first, days, state);
  const isDoneFirst = again !== first;
  const week = (again && isDoneFirst ? [...later, again] : days).filter(isForLifting);
  const madeAt = plansOf(week)[0]?.createdAtUtc ?? '';
  // A plan may come in the middle of a workout, and knows of it once a set of that was logged.
  const done = state.sessions.filter(
    ({ status, startedAt, finishedAt, plan }) =>
      status === 'completed' && ((!isDoneFirst && finishedAt) || startedAt) > madeAt && !isLightPlan(plan),
  );
  const focuses = plansOf(week).map(({ focus }) => focus);
  let next = 0;
  for (const { plan } of done) {
    const ahead = focuses.findIndex((_, place) => focuses[(next + place) % week.length] === plan.focus);
    next += ahead + 1;
  }
  const today = localDay(askedAt, state.timezone);
  const isTrained = finishedOn(state, today).some(({ plan }) => !isLightPlan(plan));
  const weekdays = isOfOtherWeek ? state.profile.scheduledWeekdays : week.map((day) => weekdayOf(day.date));
  for (let day = shiftDate(today, Number(isTrained)); day < date; day = shiftDate(day, 1)) {
    next += Number(isPlanned(day, state.profile, weekdays));
  }
  const due = week[next % week.length];
  // A half of the body that was missed beside a day for all of it isn't owed: the next workout has both.
  const isOwed =
    !plansOf(due ? [due] : []).some(isForHalf) || plansOf(week).filter(isForWholeBody).length < 2;
  const own = week.find((day) => day.date === date);
  return own && !isOwed && plansOf([own]).some(isForWholeBody) ? own : due;
}

const MEET_WEEK_DAYS = 7;

/** The workout of the day in CrossFit, and the last lifts before a meet. */
function isOfItsDate(day: PlanBundleDay, state: AppState): boolean {
  return isBeforeMeet(day.date, state) || plansOf([day]).some(({ focus }) => focus === 'crossfit');
}

function isBeforeMeet(date: string, { profile }: AppState): boolean {
  const daysAway = daysToMeet(date, profile) ?? Number.POSITIVE_INFINITY;
  return daysAway >= 0 && daysAway <= MEET_WEEK_DAYS;
}

const plansOf = (days: readonly PlanBundleDay[]): readonly SessionPlan[] =>
  days.flatMap(({ decision }) => (decision.kind === 'workout' ? [decision.plan] : []));

const isForLifting = (day: PlanBundleDay): boolean => plansOf([day]).some((plan) => !isLightPlan(plan));

/**
 * Any workout that ended after the plan was asked for is the day's, but for a light session in the place of lifting. So is one
 * from this plan or a later one that seems to have ended before: the clock was ahead, and was put right on the way.
 */
function isDone(day: PlanBundleDay, state: AppState, date: string): boolean {
  const [planned] = plansOf([day]);
  if (!planned) return false;
  const askedMs = Date.parse(planned.versions.asOf);
  return finishedOn(state, date).some(
    (done) =>
      (endMsOf(done) > askedMs || Date.parse(done.plan.versions.asOf) >= askedMs) &&
      (isLightPlan(planned) || !isLightPlan(done.plan)),
  );
}

/** The ready-made session that answers a request, or comes nearest to it. */
export function bundleSession(
  day: Pick<PlanBundleDay, 'sessions'> | null | undefined,
  request: SessionRequest,
): { readonly plan: SessionPlan; readonly match: 'exact' | 'nearest' } | undefined {
  const wantsRecovery = request.recovering ?? false;
  const distance = ({ minutes, recovering = false }: ReadySession) =>
    2 * Math.abs(minutes - request.minutes) + (recovering === wantsRecovery ? 0 : 1);
  const candidates = (day?.sessions ?? []).filter(
    ({ kind, style }) => kind === request.kind && style === request.style,
  );
  const [nearest] = [...candidates].sort((one, other) => distance(one) - distance(other));
  return nearest && { plan: nearest.plan, match: distance(nearest) === 0 ? 'exact' : 'nearest' };
}

/** What may stand in for a block of a plan, also once it has been swapped. */
export function alternativesFor(
  day: PlanBundleDay | null,
  plan: SessionPlan,
  index: number,
): readonly BlockAlternative[] {
  const exerciseId = plan.blocks[index]?.exerciseId;
  if (exerciseId === undefined || day?.decision.kind !== 'workout') return [];
  const planned = day.decision.plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
  if (planned >= 0) return day.alternatives[planned] ?? [];
  const isThis = (alternative: BlockAlternative) => alternative.exerciseId === exerciseId;
  const list = day.alternatives.find((alternatives) => alternatives.some(isThis)) ?? [];
  return list.filter((alternative) => !isThis(alternative));
}

/** Sessions beside the plan come ready from the server too. Who has no account needs none for them: the phone makes the same. */
export function readySession(state: AppState, now: string, request: SessionRequest): SessionPlan | null {
  const day = state.cloudOwnerId ? todaysBundleDay(state, now)?.day : ownSessions(state, now, request.kind);
  return bundleSession(day, request)?.plan ?? null;
}

const ownSessions = remembered((state: AppState, now: string, kind: SessionRequest['kind']) =>
  isTrainingStopped(state) ? null : { sessions: readySessionsNow(requestNow(state, now), kind) },
);

/** Whether they are missing because the phone has no plan of today, rather than because nothing fits. */
export const readySessionsNeedConnection = (state: AppState, now: string): boolean =>
  state.cloudOwnerId !== null && !todaysBundleDay(state, now)?.day.sessions;
