import {
  canonicalJson,
  groupBy,
  localDay,
  MS_PER_DAY,
  type NutritionGoal,
  shiftDate,
} from '@velmo/contracts';
import {
  type IntakeDay,
  type NutritionAdjustment,
  type NutritionReviewState,
  type NutritionTargets,
  proposeNutritionTrend,
  summarizeMeals,
  TREND_WINDOW_DAYS,
  type TrendProposal,
  type WeighIn,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { isUnderweight } from '../../person/body/weight-goal';
import { dayWeighed } from '../../person/body/weight-log';
import { activeRamadanSchedule } from '../../person/health/ramadan';
import { lowestReviewedKcal } from '../targets/lowest-reviewed-kcal';
import { roomToLoseNow } from '../targets/room-to-lose';
import { knownLimitKcal, withSafeLimit } from '../targets/safe-limit';
import type { SmartTargetsState } from '../targets/smart-targets';
import { awaitsTargets } from '../targets/special-care';
import { emptyNutritionReview, trendAllowed, withReviewBounds } from '../targets/trend-consent';
import { trendOffsetKcal } from '../targets/trend-offset';
import { completeNutritionDays } from './food-days';
import { textFingerprint } from './text-fingerprint';

/** This week's suggestion for the targets. It changes nothing until the user accepts it. */
export type NutritionProposal = TrendProposal & {
  /** Of all that it was made from. */
  readonly evidenceFingerprint: string;
  readonly before: NutritionTargets;
  readonly after: NutritionTargets;
  /** When the next one is due. */
  readonly reviewAtUtc: string;
};

type Reviewed = SmartTargetsState &
  Pick<
    AppState,
    'nutritionReview' | 'nutritionEnabled' | 'meals' | 'targets' | 'ramadan' | 'pregnancy' | 'bodyFacts'
  >;

/** Why there is no review for whom a professional has to set the targets. */
export const TARGETS_AWAITED = 'professional_sets_the_targets';
/** What who weighs too little hears instead of praise for a steady weight. */
export const WEIGHS_TOO_LITTLE = 'weight_low_for_height';

const REVIEW_DAYS = 7;
const MAX_GAP_DAYS = 7;
/** Between weigh-ins so close a great difference is water, or another scale. */
const CLOSE_DAYS = 3;
const MAX_CLOSE_CHANGE = 0.04;
const MAX_ADJUSTMENTS = 200;
/** More than this the first estimate hardly lacks. Who needs still more may not eat by the target at all. */
const MOST_UNLOGGED_KCAL = 500;

export function nutritionReviewProposal(state: Reviewed, now: string): NutritionProposal {
  const { settings, adjustments } = state.nutritionReview ?? emptyNutritionReview();
  const today = localDay(now, state.timezone);
  // What lies further back has no say in the trend.
  const firstDay = shiftDate(today, -TREND_WINDOW_DAYS - 1);
  const intake = intakeBetween(state, firstDay, today);
  const weights = dailyWeighIns(state, firstDay, now);
  const fastingSchedule = activeRamadanSchedule(state.ramadan, now, state.timezone) !== null;
  const pausedByUser = isPaused(state, settings, now);
  const isForOthers = awaitsTargets(state, now);
  const last = adjustments.at(-1);
  const goal = state.nutritionBody?.goal ?? settings.goal;
  const isLow = isUnderweight(state);
  const isLight = isLow || roomToLoseNow(state, now) < 1;
  const trend = proposeNutritionTrend({
    now,
    targetKcal: state.targets.energyKcal,
    goal: isLight && goal === 'lose' ? 'maintain' : goal,
    weights,
    intake,
    needsFoodLog: trendOffsetKcal(state) >= MOST_UNLOGGED_KCAL,
    paused: fastingSchedule || pausedByUser,
    specialContext: settings.specialContext || isForOthers,
    lastAdjustmentAt: last?.acceptedAtUtc,
  });
  const { targets } = state;
  const outcome = withinBounds(
    withoutGaps(isLight ? keepingWeight(trend, goal, trendOffsetKcal(state), isLow) : trend, weights, now),
    state,
    lowestNow(state, now),
  );
  const evidence = { targets, settings, fastingSchedule, intake, weights, last: last?.id };
  return {
    ...outcome,
    ...(fastingSchedule && !pausedByUser && !settings.specialContext && { reasons: ['paused_in_ramadan'] }),
    ...(isForOthers && { reasons: [TARGETS_AWAITED] }),
    evidenceFingerprint: textFingerprint(canonicalJson(evidence)),
    before: { ...targets },
    after: changedBy(targets, outcome.deltaKcal),
    reviewAtUtc: weekAfter(now),
  };
}

/** Changes the targets as proposed. Throws when the evidence is no longer what the user saw. */
export function acceptNutritionProposal(
  state: AppState,
  proposal: NutritionProposal,
  id: string,
  acceptedAtUtc: string,
): AppState {
  const current = nutritionReviewProposal(state, acceptedAtUtc);
  const isSame =
    current.status === 'proposal' &&
    current.deltaKcal !== 0 &&
    current.evidenceFingerprint === proposal.evidenceFingerprint &&
    areSameTargets(current.after, proposal.after);
  if (!isSame) throw new Error('Proposal changed; review the current evidence');
  const { before, after, evidenceFingerprint, weightTrendKgPerWeek: trendKgPerWeek } = current;
  const adjustment: NutritionAdjustment = {
    id,
    acceptedAtUtc,
    reviewAtUtc: weekAfter(acceptedAtUtc),
    before,
    after,
    evidenceFingerprint,
    trendKgPerWeek,
  };
  return withAdjustments({ ...withBoundsOfToday(state, after, acceptedAtUtc), targets: after }, (all) =>
    [...all, adjustment].slice(-MAX_ADJUSTMENTS),
  );
}

/** Gives the targets back as they were. Throws when they have changed since. */
export function undoNutritionProposal(state: AppState, id: string, undoneAtUtc: string): AppState {
  const last = state.nutritionReview?.adjustments.at(-1);
  if (last?.id !== id || last.undoneAtUtc || !areSameTargets(state.targets, last.after)) {
    throw new Error('Targets changed after this adjustment; review them manually');
  }
  return withAdjustments({ ...state, targets: last.before }, (all) => [
    ...all.slice(0, -1),
    { ...last, undoneAtUtc },
  ]);
}

/** Puts new numbers in the targets' place. The last accepted step stands on them now, and can still be taken back. */
export function withRenewedTargets(state: AppState, targets: NutritionTargets): AppState {
  const last = state.nutritionReview?.adjustments.at(-1);
  const renewed = { ...state, targets };
  if (!last || last.undoneAtUtc || !areSameTargets(state.targets, last.after)) return renewed;
  const before = changedBy(targets, last.before.energyKcal - last.after.energyKcal);
  return withAdjustments(renewed, (all) => [...all.slice(0, -1), { ...last, before, after: targets }]);
}

function withAdjustments(
  state: AppState,
  change: (adjustments: readonly NutritionAdjustment[]) => NutritionAdjustment[],
): AppState {
  const review = state.nutritionReview ?? emptyNutritionReview();
  return { ...state, nutritionReview: { ...review, adjustments: change(review.adjustments) } };
}

/**
 * Who has no weight left to lose is never told to eat less than before the reviews, and hears why where they want to.
 * What these gave too much they take back, but from nobody who weighs too little.
 */
function keepingWeight(
  trend: TrendProposal,
  goal: NutritionGoal,
  givenKcal: number,
  isLow: boolean,
): TrendProposal {
  const { status, deltaKcal } = trend;
  if (status !== 'proposal') return trend;
  const isMore = deltaKcal > 0;
  const takesBack = goal !== 'gain' && givenKcal + deltaKcal >= 0;
  if (isMore ? goal !== 'lose' : !isLow && (deltaKcal === 0 || takesBack)) return trend;
  const keeps = isMore ? 'least_healthy_weight_reached_keep_it' : 'no_change_needed';
  return {
    ...trend,
    deltaKcal: Math.max(0, deltaKcal),
    reasons: [isLow && goal !== 'gain' ? WEIGHS_TOO_LITTLE : keeps, 'accept_before_changing_targets'],
  };
}

const isPaused = (state: Reviewed, settings: NutritionReviewState['settings'], now: string): boolean =>
  settings.pause ||
  settings.fasting ||
  !state.profile.adult ||
  !state.nutritionEnabled ||
  !trendAllowed(state, now);

function intakeBetween(state: Reviewed, firstDay: string, today: string): IntakeDay[] {
  // Years of meals are walked through once, not for each day.
  const meals = state.meals.filter(({ localDay: day }) => day >= firstDay && day < today);
  const mealsOf = groupBy(meals, ({ localDay: day }) => day);
  return completeNutritionDays({ ...state, meals }, firstDay).flatMap((day) => {
    const { energyKcal } = summarizeMeals(mealsOf.get(day) ?? []).nutrients;
    return energyKcal === null ? [] : [{ localDay: day, energyKcal, complete: true }];
  });
}

/** The last weight of each day. */
function dailyWeighIns({ bodyweights, timezone }: Reviewed, firstDay: string, now: string): WeighIn[] {
  const nowMs = Date.parse(now);
  const firstMs = Date.parse(firstDay);
  const today = localDay(now, timezone);
  const read = bodyweights
    .map((entry) => ({
      ...entry,
      ms: Date.parse(entry.date.length === 10 ? noonOf(entry.date) : entry.date),
    }))
    // A date that can't be read is neither before nor after.
    .filter(({ ms, kg }) => ms >= firstMs && ms <= nowMs && kg >= 30 && kg <= 250)
    .sort((one, other) => one.ms - other.ms)
    .map((entry) => [dayWeighed(entry, timezone), entry.kg] as const)
    .filter(([day]) => day <= today);
  return [...new Map(read)].map(([day, weightKg]) => ({ occurredAt: noonOf(day), weightKg }));
}

/** A trend over a hole, or over a leap, is none. */
function withoutGaps(trend: TrendProposal, weights: readonly WeighIn[], now: string): TrendProposal {
  if (trend.status !== 'proposal') return trend;
  const nowMs = Date.parse(now);
  const recent = weights
    .map(({ occurredAt, weightKg }) => ({ day: Date.parse(occurredAt) / MS_PER_DAY, weightKg }))
    .filter(({ day }) => day >= nowMs / MS_PER_DAY - TREND_WINDOW_DAYS);
  const steps = recent.slice(1).map((to, index) => {
    const from = recent[index] ?? to;
    return {
      days: to.day - from.day,
      change: Math.abs(to.weightKg - from.weightKg) / from.weightKg,
    };
  });
  if (steps.some(({ days, change }) => days <= CLOSE_DAYS && change > MAX_CLOSE_CHANGE)) {
    return refused(trend, 'paused', 'large_weight_change_review_raw_data_and_confounders');
  }
  const sinceLast = nowMs / MS_PER_DAY - (recent.at(-1)?.day ?? 0);
  if (sinceLast > MAX_GAP_DAYS || steps.some(({ days }) => days > MAX_GAP_DAYS)) {
    return refused(trend, 'insufficient_data', 'weight_observation_gap');
  }
  return trend;
}

/** Another body has other bounds than the one that the reviews began with. */
function lowestNow(state: Reviewed, now: string): number {
  const known = knownLimitKcal(state);
  const limited = known === undefined ? state : withSafeLimit(state, now);
  const begunWith = limited === state ? state.nutritionReview?.settings.minEnergyKcal : undefined;
  return begunWith ?? lowestReviewedKcal(limited, state.targets.energyKcal, now);
}

/** Who agrees to new numbers gets the limit of today's body with them, as long as they stay above it. */
function withBoundsOfToday(state: AppState, after: NutritionTargets, now: string): AppState {
  const limited = withSafeLimit(state, now);
  const leastKcal = Math.min(state.targets.energyKcal, after.energyKcal);
  if (limited === state || (knownLimitKcal(limited) ?? 0) > leastKcal) return state;
  return knownLimitKcal(state) === undefined ? limited : withReviewBounds(limited, now);
}

function withinBounds(trend: TrendProposal, { targets }: Reviewed, lowestKcal: number): TrendProposal {
  const after = changedBy(targets, trend.deltaKcal);
  // A target that stays, or rises, needs no lower bound: rounding alone may have put it below.
  const isWithin = trend.deltaKcal >= 0 || (after.energyKcal >= lowestKcal && after.carbG >= 0);
  return trend.status !== 'proposal' || isWithin
    ? trend
    : refused(trend, 'paused', 'target_boundary_requires_review');
}

const refused = (
  trend: TrendProposal,
  status: 'paused' | 'insufficient_data',
  reason: string,
): TrendProposal => ({ ...trend, status, reasons: [reason], deltaKcal: 0 });

/** Carbohydrate carries the change. */
const changedBy = (targets: NutritionTargets, deltaKcal: number): NutritionTargets => ({
  ...targets,
  energyKcal: targets.energyKcal + deltaKcal,
  carbG: targets.carbG + deltaKcal / 4,
});

const areSameTargets = (one: NutritionTargets, other: NutritionTargets): boolean =>
  one.energyKcal === other.energyKcal &&
  one.proteinG === other.proteinG &&
  one.fatG === other.fatG &&
  one.carbG === other.carbG;

const noonOf = (day: string) => `${day}T12:00:00Z`;
const weekAfter = (instant: string) => new Date(Date.parse(instant) + REVIEW_DAYS * MS_PER_DAY).toISOString();
