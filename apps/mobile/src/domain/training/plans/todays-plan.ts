import {
  instantInDays,
  planBundleUnusableReason,
  remembered,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
} from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { planDays } from '@velmo/planner';
import {
  isLightPlan,
  isPlanned,
  isTrainingStopped,
  type PlanBundle,
  type PlanBundleDay,
  type PlanDecision,
  type PlannerInput,
  type SessionPlan,
  validatePreferencePatch,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { isRestAsked, isRestForPain, isRestWished } from '../../person/health/check-in';
import { isInStrongPain } from '../../person/health/strong-pain';
import { SAFETY_STOP } from '../care/safety-stop';
import { withProposedMix } from '../mix/proposed-mix';
import { finishedOn, isWorkoutLeft, sleepsUntil } from '../week/today';
import { weekPlan } from '../week/training-week';
import { TRAINED_TODAY, todaysBundleDay } from './bundle-days';
import { isOptional } from './optional-session';
import { ownDay, ownDayOf, ownToday } from './own-day';
import { getPlanBundleCache, type PlanBundleCache, planVariant } from './plan-cache';
import { planNeeded } from './plan-needed';
import { isOlderThanSettings, planSettingsKey } from './plan-settings';
import { type DayWish, requestNow } from './request-now';
import { wishesAt } from './session-override';
import { shortenedDay } from './shortened-day';
import { sparedDay } from './spared-day';
import { hasUnplacedPain, PAIN_REST_CODE, STRONG_PAIN_CODE, UNPLACED_PAIN_CODE } from './unplaced-pain';

export type PlanWish = DayWish & {
  readonly cache?: PlanBundleCache;
  /** When it is asked, for a day that is still ahead. */
  readonly askedAt?: string;
};

const LOOK_AHEAD_DAYS = [1, 2, 3, 4, 5, 6];

const takesNext = ({ force = false, options, generation = 0 }: PlanWish): boolean =>
  force && planVariant(false, options, generation) === '';

/** What the plan says for today. Who trains on a rest day, and wishes for nothing else, gets the next planned workout. */
export function planForState(state: AppState, now: string, wish: PlanWish = {}): PlanDecision {
  if (isTrainingStopped(state)) return SAFETY_STOP;
  const { options, force = false, generation = 0, cache = getPlanBundleCache(), askedAt } = wish;
  if (!force && isInStrongPain(state, now)) return REST_IN_STRONG_PAIN;
  if (!state.cloudOwnerId) return ownDecision(state, now, wish);
  const variant = planVariant(force, options, generation);
  const pick = todaysBundleDay(state, now, variant, cache, askedAt);
  if (pick) {
    if (force) return pick.decision;
    const isRegular = variant === '';
    const isNow = isRegular && (askedAt === undefined || askedAt === now);
    if (isNow && pick.decision.kind === 'workout' && sleepsUntil(state, now)) return TRAINED_TODAY;
    const late = isNow ? workoutLeftOut(state, now, pick.decision, cache) : undefined;
    return restingAsWished(state, now, late ?? pick.decision);
  }
  const ahead = takesNext(wish) ? nextWorkout(state, now, cache) : undefined;
  return ahead ?? planNeeded(variant !== '');
}

/** Who has no account gets each day's plan from their phone, and none of a day that is still ahead. */
function ownDecision(state: AppState, now: string, wish: PlanWish): PlanDecision {
  const { force = false, askedAt = now, options, generation } = wish;
  const date = localDay(now, state.timezone);
  if (localDay(askedAt, state.timezone) < date) return isOffInWeek(state, date) ? DAY_OFF : planNeeded();
  const isRegular = planVariant(force, options, generation) === '';
  const { decision } = sparedDay(state, isRegular ? ownToday(state, now) : ownDay(state, now, wish), now);
  if (force) return decision;
  if (isRegular && decision.kind === 'workout' && sleepsUntil(state, now)) return TRAINED_TODAY;
  return restingAsWished(state, now, decision);
}

function isOffInWeek({ profile }: AppState, date: string): boolean {
  const isFree = weekPlan({ profile }, `${date}T12:00:00Z`)[weekdayOf(date)]?.kind === 'rest';
  return profile.restDays?.includes(date) || (isFree && !isPlanned(date, profile));
}

/**
 * The training that was left out, where the day has none of its own: in the night that of the evening, on a day that was
 * added for it the next one, since its plan may need a network, and for who hasn't trained at all yet the first one.
 * Nobody rests from nothing.
 */
function workoutLeftOut(
  state: AppState,
  now: string,
  ofDay: PlanDecision,
  cache: PlanBundleCache,
): PlanDecision | undefined {
  const isFree =
    ofDay.kind === 'rest' || (ofDay.kind === 'workout' && isOptional(ofDay.plan, state.profile, now));
  if (!isFree || isRestAsked(state, now)) return undefined;
  if (!isWorkoutLeft(state, now)) return undefined;
  const next = nextWorkout(state, now, cache);
  return next?.kind === 'workout' && !isOptional(next.plan, state.profile, now) ? next : undefined;
}

/** A day that was asked off was planned like any other, until a new plan comes. */
function restingAsWished(state: AppState, now: string, decision: PlanDecision): PlanDecision {
  if (decision.kind === 'rest') {
    return isRestWished(state, now) && isRestForPain(state, now) ? restingForPain(decision) : decision;
  }
  if (decision.kind !== 'workout' || !isRestWished(state, now)) return restingInPain(state, now, decision);
  if (!isRestForPain(state, now)) return DAY_OFF;
  // Care is what a sore joint needs.
  return decision.plan.focus === 'care' ? decision : DAY_OFF_FOR_PAIN;
}

/** A plan that was asked for since knows only that rest is wanted. */
const restingForPain = remembered(
  (decision: RestDecision): PlanDecision =>
    decision.reasons.some(({ code }) => code === REST_CODE)
      ? { ...decision, reasons: [{ code: PAIN_REST_CODE }] }
      : decision,
);

type RestDecision = Extract<PlanDecision, { readonly kind: 'rest' }>;
const REST_CODE = 'REST_REQUESTED_OR_RECOMMENDED';

const restBecause = (code: string): PlanDecision =>
  Object.freeze({ kind: 'rest', options: [], reasons: [{ code }], reconsiderAfter: null });
const DAY_OFF = restBecause(REST_CODE);
const DAY_OFF_FOR_PAIN = restBecause(PAIN_REST_CODE);
const REST_IN_STRONG_PAIN = restBecause(STRONG_PAIN_CODE);

/**
 * Later days of a week are planned as if nothing hurt then. The plan of the day itself, which may still be on its way,
 * is a rest until somebody says what hurts.
 */
const restingInPain = (state: AppState, now: string, decision: PlanDecision): PlanDecision =>
  decision.kind === 'workout' && hasUnplacedPain(state, now) ? REST_IN_PAIN : decision;

const REST_IN_PAIN = restBecause(UNPLACED_PAIN_CODE);

/** No workout waits today, and none is going on: whoever trains does it of their own accord. */
export function restsToday(state: AppState, now: string): boolean {
  if (activeWorkout(state)) return false;
  // What else a plan may hold for after today's workout is for who feels like it.
  const done = finishedOn(state, localDay(now, state.timezone));
  return (
    done.some(({ plan }) => !isOptional(plan, state.profile, now)) || planForState(state, now).kind === 'rest'
  );
}

/** The regular decision for the time of a planner's input. Notices ask after each set, and a phone can't plan days all the while. */
export const planForInput = (state: AppState, { now }: Pick<PlannerInput, 'now'>): PlanDecision =>
  !state.cloudOwnerId && !isTrainingStopped(state) && activeWorkout(state)
    ? planNeeded()
    : planForState(state, now);

/** Names today's plan for a wish, and the settings that it is older than. Undefined while it is up to date. */
export function outdatedPlan(state: AppState, now: string, variant = ''): string | undefined {
  const bundle = todaysBundleDay(state, now, variant)?.bundle;
  if (!bundle || !isOlderThanSettings(bundle, state, getPlanBundleCache(), now)) return undefined;
  return `${bundle.bundleId}:${planSettingsKey(state)}`;
}

/**
 * Names today's plan as long as a newer one has to come: it is older than the settings, of an earlier week, or from before the
 * last workout, after which the app was closed at once, or before one that was missed.
 */
export function planToRenew(state: AppState, now: string, variant = ''): string | undefined {
  const outdated = outdatedPlan(state, now, variant);
  const pick = todaysBundleDay(state, now, variant);
  if (!pick && variant === TRAINS_ANYWAY) return nextToRenew(state, now);
  if (outdated || !pick) return outdated;
  const { bundle, day, source, decision } = pick;
  const isOfBefore =
    source === 'bundle-repeat' ||
    (decision.kind === 'workout' &&
      (hasTrainedSince(state, decision.plan.createdAtUtc, now) || hasMissedSince(state, decision.plan, now)));
  return isOfBefore ? `${bundle.bundleId}:${day.date}` : undefined;
}

const TRAINS_ANYWAY = planVariant(true);

/** The next planned workout is brought forward as it is, but for what was changed since, and for more time than it takes. */
function nextToRenew(state: AppState, now: string): string | undefined {
  const next = nextWorkout(state, now, getPlanBundleCache());
  if (next?.kind !== 'workout') return undefined;
  const minutes = wishesAt(state, now)?.durationMinutes ?? 0;
  const isLonger = minutes > next.plan.durationMinutes;
  return outdatedPlan(state, now) ?? (isLonger ? `${next.plan.id}:${minutes}` : undefined);
}

export const hasTrainedSince = ({ sessions }: AppState, since: string, now: string): boolean =>
  sessions.some(({ finishedAt }) => finishedAt !== null && finishedAt > since && finishedAt <= now);

/** Whether a day was planned since then, and went by without a workout. */
export const hasMissedSince = (
  { sessions, sets, profile, timezone }: AppState,
  { createdAtUtc }: SessionPlan,
  now: string,
): boolean =>
  missedBetween(sessions, sets, profile, timezone, localDay(createdAtUtc, timezone), localDay(now, timezone));

/** Screens ask it at every change. */
const missedBetween = remembered(
  (
    sessions: AppState['sessions'],
    sets: AppState['sets'],
    profile: AppState['profile'],
    timezone: string,
    from: string,
    today: string,
  ): boolean => {
    for (let day = from; day < today; day = shiftDate(day, 1)) {
      if (!isPlanned(day, profile)) continue;
      if (finishedOn({ sessions, sets, profile, timezone }, day).length === 0) return true;
    }
    return false;
  },
);

/**
 * The day from which a plan counts that comes while nothing but time has changed. Today's workout has been seen, and somebody may
 * have packed their bag for it: it stays, unless there is a new reason for another one.
 */
export function countsFrom(incoming: PlanBundle, state: AppState, now: string): string | undefined {
  const today = localDay(now, state.timezone);
  const seen = todaysBundleDay(state, now)?.decision;
  const next = incoming.days.find(({ date }) => date === today)?.decision;
  if (seen?.kind !== 'workout' || next?.kind !== 'workout' || planToRenew(state, now)) return undefined;
  const isAlike =
    next.plan.focus === seen.plan.focus &&
    next.reasons.every(({ code }) => seen.reasons.some((reason) => reason.code === code));
  // A set may have been put right since.
  const { asOf } = seen.plan.versions;
  return isAlike && state.sets.every(({ recordedAtUtc }) => recordedAtUtc <= asOf)
    ? shiftDate(today, 1)
    : undefined;
}

/** Whether the user has changed or told something that today's plan is made from since it came. */
export const isPlanOutdated = (state: AppState, now: string): boolean =>
  outdatedPlan(state, now) !== undefined;

/** Names the bundle behind today's decision, be it only for the workout that comes next. */
export function planSourceTag(state: AppState, now: string, wish: PlanWish = {}): string {
  if (!state.cloudOwnerId) return 'phone';
  const tagOf = (variant: string) => todaysBundleDay(state, now, variant, wish.cache)?.bundle.bundleId;
  const own = tagOf(planVariant(wish.force ?? false, wish.options, wish.generation));
  return own ?? (takesNext(wish) ? `next:${tagOf('') ?? 'none'}` : 'none');
}

/** A shorter version of the day's session, as the server sent it. */
export const shortVersionFor = (state: AppState, now: string): PlanBundleDay['short'] | null =>
  todaysBundleDay(state, now)?.day.short ?? null;

/** The benchmark workouts that fit today. */
export const crossfitBenchmarksToday = (state: AppState, now: string): ReadonlySet<string> =>
  new Set((state.cloudOwnerId ? todaysBundleDay(state, now)?.day : wholeDay(state, now))?.crossfitBenchmarks);

const wholeDay = (state: AppState, now: string): PlanBundleDay | undefined => {
  if (isTrainingStopped(state)) return undefined;
  const request = requestNow(state, now);
  return planDays({ ...request, options: { ...request.options, todayOnly: true } })[0];
};

/** The planned day that a plan came from, or the one most like it, for the alternatives of its exercises. */
export function bundleDayFor(state: AppState, plan: SessionPlan, now: string): PlanBundleDay | null {
  const userId = state.cloudOwnerId;
  if (isTrainingStopped(state)) return null;
  if (!userId) return ownDayOf(plan, state, now);
  const today = localDay(now, state.timezone);
  const near = [today, shiftDate(today, -7)];
  const likeness = (day: PlanBundleDay): number => {
    if (day.decision.kind === 'workout' && day.decision.plan.id === plan.id) return Number.POSITIVE_INFINITY;
    const known = new Set(exercisesOf(day));
    const shared = plan.blocks.filter(({ exerciseId }) => known.has(exerciseId)).length;
    return shared > 0 && near.includes(day.date) ? shared + 0.5 : shared;
  };
  const [likest] = [...getPlanBundleCache().bundles]
    .reverse()
    .filter(({ bundle }) => planBundleUnusableReason(bundle, { userId, now }) === null)
    .flatMap(({ bundle }) => bundle.days)
    .map((day) => ({ day, points: likeness(day) }))
    .sort((one, other) => other.points - one.points);
  return likest && likest.points > 0 ? likest.day : null;
}

/** Changes how long sessions usually are. */
export function defaultDurationChange(
  { profile }: Pick<AppState, 'profile'>,
  minutes: number,
):
  | { readonly ok: true; readonly profile: TrainingProfile }
  | { readonly ok: false; readonly issues: readonly string[] } {
  if (!Number.isInteger(minutes) || minutes < 10 || minutes > 180) {
    return { ok: false, issues: ['DURATION_RANGE'] };
  }
  const proposal = {
    schemaVersion: 1,
    basePreferenceVersion: profile.preferenceVersion,
    userId: profile.id,
    scope: 'preferences',
    patch: { durationMinutes: minutes },
  };
  const change = validatePreferencePatch({ proposal, profile });
  if (!change.ok) return change;
  const { durationMinutes } = change.profile;
  return { ...change, profile: { ...change.profile, ...withProposedMix(profile, { durationMinutes }) } };
}

function exercisesOf({ decision, alternatives }: PlanBundleDay): string[] {
  if (decision.kind !== 'workout') return [];
  return [...decision.plan.blocks, ...alternatives.flat()].map(({ exerciseId }) => exerciseId);
}

/** The first lifting of the coming days, else the first workout, in the time there is today and without what would do harm. */
function nextWorkout(state: AppState, now: string, cache: PlanBundleCache): PlanDecision | undefined {
  // In the night after a workout that of the new day is still ahead.
  const daysAhead = sleepsUntil(state, now) ? [0, ...LOOK_AHEAD_DAYS] : LOOK_AHEAD_DAYS;
  const workouts = daysAhead
    .map((days) => instantInDays(now, days, state.timezone))
    .flatMap((then) => {
      // It takes the place of today's, so that nothing is done before it.
      const pick = todaysBundleDay(state, then, '', cache);
      const decision =
        pick?.decision.kind === 'workout'
          ? sparedDay(state, shortenedDay(state, pick.day, now), now).decision
          : undefined;
      return decision?.kind === 'workout' ? [decision] : [];
    });
  return workouts.find(({ plan }) => !isLightPlan(plan)) ?? workouts[0];
}
