import { clamp } from '@velmo/contracts';
import type { NutritionTargets } from '../targets/nutrition-targets';
import { DayBalance, type DayPart } from './day-balance';
import type { SizedItem } from './sized-item';

/** The amounts of a day's food. */
export type DayFit = {
  /** Shares of what the items begin with, in the order of the meals and of their items. */
  readonly shares: readonly number[];
  /** How far the day is from its targets, and its amounts from those that people usually eat. */
  readonly loss: number;
};

type MovablePart = { readonly part: DayPart; before: number; slope: number };

const MOST_STEPS = 110;
const FIRST_STEP = 0.15;
const LONGEST_STEP = 0.5;
const SHORTEST_STEP = 0.0001;
const NUDGE = 0.001;
/** Less doesn't change what whole steps come to. */
const TINY_GAIN = 1e-5;

const MOST_PASSES = 40;
const LEAST_GAIN = 1e-9;

/** Sizes all the food of a day, so that the day meets its targets and each meal its share of the energy. */
export function fitDay(
  meals: readonly (readonly SizedItem[])[],
  targets: NutritionTargets,
  mealShares: readonly number[],
): DayFit {
  const day = new DayBalance(meals, targets, mealShares);
  const movable = day.parts.filter(({ item }) => !item.fixed);
  descend(day, movable);
  for (const part of movable) part.share = wholeSteps(part);
  const loss = polish(day, movable);
  return { shares: day.parts.map(({ share }) => share), loss };
}

/** Follows the slope down, with longer steps while they help and shorter ones when they don't. */
function descend(day: DayBalance, parts: readonly DayPart[]): void {
  const movable = parts.map((part): MovablePart => ({ part, before: part.share, slope: 0 }));
  let loss = day.balance();
  let length = measureSlope(day, movable, loss);
  let step = FIRST_STEP;
  for (let steps = 0; steps < MOST_STEPS && step >= SHORTEST_STEP; steps++) {
    for (const each of movable) {
      const { item, share } = each.part;
      each.before = share;
      each.part.share = clamp(share - (step * each.slope) / length, item.min, item.max);
    }
    const next = day.balance();
    const gain = loss - next;
    if (gain > 0) {
      loss = next;
      if (gain < TINY_GAIN) return;
      step = Math.min(LONGEST_STEP, step * 1.15);
      length = measureSlope(day, movable, loss);
    } else {
      for (const each of movable) each.part.share = each.before;
      step /= 2;
    }
  }
}

/** How the loss grows with each item's share; returns the length of the whole slope. */
function measureSlope(day: DayBalance, movable: readonly MovablePart[], loss: number): number {
  let square = 0;
  for (const each of movable) {
    each.slope = (day.lossWith(each.part, each.part.share + NUDGE) - loss) / NUDGE;
    square += each.slope * each.slope;
  }
  return Math.sqrt(square) || 1;
}

/** The nearest amount that somebody would weigh out or count. */
function wholeSteps({ item, share }: DayPart): number {
  const { baseG, stepG, min, max } = item;
  const grams = Math.max(stepG, Math.round((share * baseG) / stepG) * stepG);
  return Math.min(max, Math.max(min * 0.999, grams / baseG));
}

/** Moves one item after another by single steps, until none gets the day closer; returns the loss that is left. */
function polish(day: DayBalance, movable: readonly DayPart[]): number {
  let loss = day.balance();
  let hasMoved = true;
  for (let passes = 0; passes < MOST_PASSES && hasMoved; passes++) {
    hasMoved = false;
    for (const part of movable) {
      for (const direction of [1, -1]) {
        const share = part.share + (direction * part.item.stepG) / part.item.baseG;
        if (!isPossible(part.item, share) || day.lossWith(part, share) + LEAST_GAIN >= loss) continue;
        part.share = share;
        loss = day.balance();
        hasMoved = true;
      }
    }
  }
  return loss;
}

const isPossible = ({ min, max, baseG, stepG }: SizedItem, share: number): boolean =>
  share >= min * 0.999 && share <= max * 1.001 && share * baseG >= 0.99 * stepG;
