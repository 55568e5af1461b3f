import type { NutritionTargets } from '../targets/nutrition-targets';
import { balance, type DayBalance, type DayPart, dayBalance, lossWith, measureSlopes } from './day-balance';
import type { SizedItem } from './sized-item';

/** The amounts of a day's food. */
export type DayFit = {
  /** Multiples of what the items begin with, in the order of the meals and of their items. */
  readonly x: readonly number[];
  /** How far the day is from its targets, and its amounts from those that people usually eat. */
  readonly loss: number;
  /** Energy in kcal, and grams of protein, carbohydrate, fat and fibre. */
  readonly totals: {
    readonly e: number;
    readonly p: number;
    readonly c: number;
    readonly f: number;
    readonly fib: number;
  };
};

const MOST_STEPS = 110;
const FIRST_STEP = 0.15;
const LONGEST_STEP = 0.5;
const SHORTEST_STEP = 0.0001;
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
  const day = dayBalance(meals, targets, mealShares);
  const movable = day.parts.filter(({ item }) => !item.fixed);
  descend(day, movable);
  for (const part of movable) part.x = inWholeSteps(part);
  const loss = polish(day, movable);
  const fib = day.parts.reduce((sum, { fiberG, x }) => sum + fiberG * x, 0);
  return {
    x: day.parts.map(({ x }) => x),
    loss,
    totals: { e: day.kcal, p: day.proteinG, c: day.carbG, f: day.fatG, fib },
  };
}

/** Follows the slope down, with longer steps while they help and shorter ones when they don't. */
function descend(day: DayBalance, movable: readonly DayPart[]): void {
  const slopes = movable.map(() => 0);
  const before = movable.map(({ x }) => x);
  let loss = balance(day);
  let length = measureSlopes(day, movable, slopes);
  let step = FIRST_STEP;
  for (let steps = 0; steps < MOST_STEPS && step >= SHORTEST_STEP; steps++) {
    const stride = step / length;
    for (let index = 0; index < movable.length; index++) {
      const part = movable[index] as DayPart;
      const { min, max } = part.item;
      const x = (before[index] as number) - stride * (slopes[index] as number);
      part.x = Math.min(max, Math.max(min, x));
    }
    const next = balance(day);
    const gain = loss - next;
    if (gain > 0) {
      loss = next;
      if (gain < TINY_GAIN) return;
      for (let index = 0; index < movable.length; index++) before[index] = (movable[index] as DayPart).x;
      step = Math.min(LONGEST_STEP, step * 1.15);
      length = measureSlopes(day, movable, slopes);
    } else {
      step /= 2;
    }
  }
  movable.forEach((part, index) => {
    part.x = before[index] ?? part.x;
  });
}

/** The nearest amount that somebody would weigh out or count. */
function inWholeSteps({ item, x }: DayPart): number {
  const { baseG, stepG, min, max } = item;
  const grams = Math.max(stepG, Math.round((x * baseG) / stepG) * stepG);
  return Math.min(max, Math.max(min * 0.999, grams / baseG));
}

/** Moves one item after another by single steps, until none gets the day closer; returns the loss that is left. */
function polish(day: DayBalance, movable: readonly DayPart[]): number {
  let loss = balance(day);
  let hasMoved = true;
  for (let passes = 0; passes < MOST_PASSES && hasMoved; passes++) {
    hasMoved = false;
    for (const part of movable) {
      for (const next of [stepUp, stepDown]) {
        const x = next(part);
        if (!isPossible(part.item, x) || lossWith(day, part, x) + LEAST_GAIN >= loss) continue;
        part.x = x;
        loss = balance(day);
        hasMoved = true;
      }
    }
  }
  return loss;
}

/** An amount that a bound holds between two steps goes back to a whole one. */
const TOLERANCE = 0.01;
const stepUp = ({ item: { baseG, stepG }, x }: DayPart): number =>
  ((Math.floor((x * baseG) / stepG + TOLERANCE) + 1) * stepG) / baseG;
const stepDown = ({ item: { baseG, stepG }, x }: DayPart): number =>
  ((Math.ceil((x * baseG) / stepG - TOLERANCE) - 1) * stepG) / baseG;

const isPossible = ({ min, max, baseG, stepG }: SizedItem, x: number): boolean =>
  x >= min * 0.999 && x <= max * 1.001 && x * baseG >= 0.99 * stepG;
