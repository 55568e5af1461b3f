import type { AppState } from '../../../state/app-state';
import type { WeightGoal } from '../../../state/records/bodyweight';
import { goalPaceKg, isOverdue } from '../../person/body/weight-goal';
import { weightTrend } from '../../person/body/weight-log';
import { type Explained, targetWhy } from './target-why';

/** Who gets there less than a tenth later is on time. */
const ON_TIME = 1.1;

/**
 * Kilograms that the food's target takes off in a week, where the date of the weight goal needs more: no target goes below what
 * a body needs. Null where both agree, and where the scale shows that the weight comes down in time all the same.
 */
export function slowerFoodPaceKg(
  state: Explained & Pick<AppState, 'weightGoal'>,
  day: string,
  now: string,
): number | null {
  const { weightGoal: goal } = state;
  if (!goal || goal.targetKg > goal.startKg || isOverdue(goal, now)) return null;
  const lostKg = -(weightTrend(state.bodyweights, now) ?? 0);
  if (lostKg * ON_TIME >= goalPaceKg(goal)) return null;
  const why = targetWhy(state, day, now);
  const isSlower =
    why.kind === 'smart' && why.goal === 'lose' && why.rateKgPerWeek * ON_TIME < goalPaceKg(goal);
  return isSlower ? why.rateKgPerWeek : null;
}

/** Kilograms a week that the food's target puts on, less than 0 where it takes them off; 0 where it says nothing of it. */
export function foodChangeKg(state: Explained, day: string, now: string): number {
  const why = targetWhy(state, day, now);
  if (why.kind !== 'smart' || why.goal === 'maintain' || why.rateKgPerWeek < LEAST_KG) return 0;
  return why.goal === 'lose' ? -why.rateKgPerWeek : why.rateKgPerWeek;
}

/** Kilograms a week on the way to a goal: what the food is reckoned for, and where it says nothing of it what the date asks for. */
export function paceToGoalKg(state: Explained, goal: WeightGoal, day: string, now: string): number {
  const foodKg = foodChangeKg(state, day, now);
  if (foodKg * (goal.targetKg - goal.startKg) <= 0) return goalPaceKg(goal);
  // Who loses more than the food's target takes off is on time by the scale.
  const isAhead = foodKg < 0 && goalPaceKg(goal) > -foodKg * ON_TIME;
  return isAhead ? goalPaceKg(goal) : Math.abs(foodKg);
}

/** Whether a goal can be reached by its date, as far as the food's target tells. */
export const isGoalDateKept = (
  state: Explained & Pick<AppState, 'weightGoal'>,
  day: string,
  now: string,
): boolean =>
  slowerFoodPaceKg(state, day, now) === null &&
  (!state.weightGoal ||
    paceToGoalKg(state, state.weightGoal, day, now) * ON_TIME >= goalPaceKg(state.weightGoal));

/** How many weeks a weight is away at the food's pace. */
export const weeksAtPace = (fromKg: number, targetKg: number, kgAWeek: number): number =>
  Math.max(1, Math.ceil(Math.abs(fromKg - targetKg) / Math.max(LEAST_KG, kgAWeek)));

const LEAST_KG = 0.05;
