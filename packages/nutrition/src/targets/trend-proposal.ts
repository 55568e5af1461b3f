import { clamp, MS_PER_DAY, median, type NutritionGoal } from '@velmo/contracts';
import { isPositive } from './body-rules';
import { dailyKcalOf, maxGoalRateKgPerWeek, nutritionPolicy, paceOf } from './policy';

export type TrendInput = {
  readonly now: string;
  /** The energy target of these weeks. */
  readonly targetKcal: number;
  readonly goal: NutritionGoal;
  readonly weights: readonly WeighIn[];
  readonly intake: readonly IntakeDay[];
  /** No step is taken without enough complete days. */
  readonly needsFoodLog?: boolean;
  readonly paused: boolean;
  /** A clinical context that needs a professional. */
  readonly specialContext: boolean;
  /** When the targets last changed by a proposal. */
  readonly lastAdjustmentAt?: string | undefined;
};

export type WeighIn = { readonly occurredAt: string; readonly weightKg: number };
export type IntakeDay = {
  readonly localDay: string;
  readonly energyKcal: number;
  readonly complete: boolean;
};

export type TrendProposal = {
  readonly status: 'proposal' | 'insufficient_data' | 'paused';
  readonly reasons: readonly string[];
  /** The step that the energy target should take. */
  readonly deltaKcal: number;
  readonly weightTrendKgPerWeek: number | null;
  readonly requiresConfirmation: true;
};

export const TREND_WINDOW_DAYS = 21;
const REVIEW_DAYS = 7;
const MAX_TARGET_DISTANCE = 0.15;
const MAX_MEDIAN_DISTANCE = 0.08;
/** Weigh-ins closer than this say more about water than about the trend. */
const MIN_PAIR_DAYS = 3;
/** Weekly shares of the body weight. */
const TOO_RAPID = 0.01;
const NO_CHANGE = 0.001;
const MAINTAIN_BAND = 0.003;
/** The scale alone makes a steady gain look so much faster. */
const GAIN_MARGIN = 1.2;
const MOST_STEPS_UP = 3;

type DatedWeight = { readonly ms: number; readonly kg: number };

/** What three weeks of weigh-ins and complete food days say about the energy target: one step, or why none. */
export function proposeNutritionTrend(input: TrendInput): TrendProposal {
  const nowMs = Date.parse(input.now);
  if (Number.isNaN(nowMs) || !isPositive(input.targetKcal))
    return refuse('insufficient_data', 'invalid_inputs');
  if (input.paused || input.specialContext) return refuse('paused', 'adaptation_paused_or_review_required');
  // A time that can't be read compares as false.
  if (nowMs - Date.parse(input.lastAdjustmentAt ?? '') < REVIEW_DAYS * MS_PER_DAY) {
    return refuse('paused', 'wait_for_weekly_review');
  }

  const isInWindow = (ms: number) => ms >= nowMs - TREND_WINDOW_DAYS * MS_PER_DAY && ms <= nowMs;
  const weights = dailyWeights(input.weights, isInWindow);
  const intakeKcal = dailyIntake(input.intake, isInWindow);
  const needsMore = refuse('insufficient_data', 'need_six_weigh_ins_and_ten_complete_intake_days');
  if (weights.length < nutritionPolicy.minWeighIns) return needsMore;
  const trend = weeklyTrend(weights);
  const medianKg = median(weights.map(({ kg }) => kg));
  const isLogged = intakeKcal.length >= nutritionPolicy.minCompleteDays;
  // Who needs more food for their goal doesn't wait for the food log.
  const needsFood = stepFor(input.goal, { trend, gain: trend }, medianKg) > 0;
  if (!isLogged && (input.needsFoodLog || !needsFood)) return needsMore;
  if (spanDays(weights) < nutritionPolicy.minTrendDays - 1) {
    return refuse('insufficient_data', 'need_two_weeks_of_observations');
  }
  const meanKcal = intakeKcal.reduce((sum, kcal) => sum + kcal, 0) / intakeKcal.length;
  if (isLogged && Math.abs(meanKcal - input.targetKcal) / input.targetKcal > MAX_TARGET_DISTANCE) {
    return refuse('insufficient_data', 'target_adherence_unclear');
  }
  if (weights.some(({ kg }) => Math.abs(kg - medianKg) > medianKg * MAX_MEDIAN_DISTANCE)) {
    return refuse('insufficient_data', 'large_weight_change_review_raw_data_and_confounders');
  }
  return proposalFor(input.goal, trend, medianKg, isLogged ? meanKcal - input.targetKcal : undefined);
}

function proposalFor(
  goal: NutritionGoal,
  trend: number,
  medianKg: number,
  /** What was eaten beyond the target, where that is known. */
  overTargetKcal: number | undefined,
): TrendProposal {
  const isRapid = Math.abs(trend) > medianKg * TOO_RAPID;
  // Who loses too fast needs more food, not a pause.
  const isUnwantedLoss = trend < 0 && goal !== 'lose';
  if (isRapid && trend > 0) {
    return {
      ...refuse('paused', 'rapid_weight_change_requires_context_review'),
      weightTrendKgPerWeek: trend,
    };
  }
  // A target that was lowered meanwhile ends a part of the gain by itself.
  const gain = trend - paceOf(Math.max(0, overTargetKcal ?? 0));
  const step = isRapid ? 1 : stepFor(goal, { trend, gain }, medianKg);
  const deltaKcal =
    step *
    (step > 0 && isUnwantedLoss && overTargetKcal !== undefined
      ? missingKcal(trend, overTargetKcal)
      : nutritionPolicy.trendChangeKcal);
  return {
    status: 'proposal',
    reasons: [findingOf(deltaKcal, isRapid && isUnwantedLoss), 'accept_before_changing_targets'],
    deltaKcal,
    weightTrendKgPerWeek: trend,
    requiresConfirmation: true,
  };
}

function findingOf(deltaKcal: number, isAlarming: boolean): string {
  if (deltaKcal === 0) return 'no_change_needed';
  return isAlarming
    ? 'unwanted_rapid_loss_eat_more_and_see_a_doctor'
    : 'small_weekly_change_proposed_check_sleep_illness_fasting_and_water_changes';
}

/**
 * What the target lacks by a loss: what was eaten, and what the body gave besides. One week adds no more than three
 * steps of it. The weeks that are looked at may have been eaten by a lower target.
 */
function missingKcal(trend: number, overTargetKcal: number): number {
  const { trendChangeKcal } = nutritionPolicy;
  return (
    clamp(Math.round((overTargetKcal + dailyKcalOf(-trend)) / trendChangeKcal), 1, MOST_STEPS_UP) *
    trendChangeKcal
  );
}

/** -1 for less energy, 1 for more. */
function stepFor(
  goal: NutritionGoal,
  { trend, gain }: { readonly trend: number; readonly gain: number },
  medianKg: number,
): -1 | 0 | 1 {
  switch (goal) {
    case 'lose':
      return trend > -NO_CHANGE * medianKg ? -1 : 0;
    case 'gain':
      if (trend < NO_CHANGE * medianKg) return 1;
      return gain > GAIN_MARGIN * maxGoalRateKgPerWeek('gain', medianKg) ? -1 : 0;
    case 'maintain':
      if (gain > MAINTAIN_BAND * medianKg) return -1;
      return trend < -MAINTAIN_BAND * medianKg ? 1 : 0;
  }
}

/** One weight a date, its latest, in the order of time. */
function dailyWeights(weights: readonly WeighIn[], isInWindow: (ms: number) => boolean): DatedWeight[] {
  const inOrder = weights
    .map(({ occurredAt, weightKg }) => ({
      date: occurredAt.slice(0, 10),
      ms: Date.parse(occurredAt),
      weightKg,
    }))
    .filter(({ ms, weightKg }) => isPositive(weightKg) && isInWindow(ms))
    .sort((one, other) => one.ms - other.ms);
  const byDate = new Map(inOrder.map(({ date, ms, weightKg }) => [date, { ms, kg: weightKg }]));
  return [...byDate.values()];
}

function dailyIntake(intake: readonly IntakeDay[], isInWindow: (ms: number) => boolean): number[] {
  const counted = intake.filter(
    ({ complete, energyKcal, localDay }) =>
      complete &&
      Number.isFinite(energyKcal) &&
      energyKcal >= 0 &&
      isInWindow(Date.parse(`${localDay}T00:00:00Z`)),
  );
  return [...new Map(counted.map(({ localDay, energyKcal }) => [localDay, energyKcal])).values()];
}

function spanDays(weights: readonly DatedWeight[]): number {
  const [first, last] = [weights[0], weights.at(-1)];
  return first && last ? daysFrom(first, last) : 0;
}

const daysFrom = (from: DatedWeight, to: DatedWeight): number => (to.ms - from.ms) / MS_PER_DAY;

/** Kilograms a week: the median slope of all pairs, which a few odd weigh-ins hardly move (Theil–Sen). */
function weeklyTrend(weights: readonly DatedWeight[]): number {
  const slopes = weights.flatMap((from, index) =>
    weights
      .slice(index + 1)
      .filter((to) => daysFrom(from, to) >= MIN_PAIR_DAYS)
      .map((to) => ((to.kg - from.kg) / daysFrom(from, to)) * 7),
  );
  return median(slopes);
}

const refuse = (status: 'insufficient_data' | 'paused', reason: string): TrendProposal => ({
  status,
  reasons: [reason],
  deltaKcal: 0,
  weightTrendKgPerWeek: null,
  requiresConfirmation: true,
});
