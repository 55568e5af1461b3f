import type { NutritionTargets } from '../targets/nutrition-targets';
import type { SizedItem } from './sized-item';

/** An item with what it holds at its first amount, and the multiple of it that is taken. */
export type DayPart = {
  readonly item: SizedItem;
  readonly meal: MealEnergy;
  readonly kcal: number;
  readonly proteinG: number;
  readonly carbG: number;
  readonly fatG: number;
  readonly fiberG: number;
  x: number;
  /** How far the amount is from the usual one, 0 for none. */
  log: number;
};

type MealEnergy = { readonly targetKcal: number; kcal: number };

/**
 * The food of a day, with its sums: the search for better amounts asks for thousands of changes of a single item, and
 * a phone counts every one of them out. So these are plain records, and nothing is made anew in between.
 */
export type DayBalance = {
  readonly parts: readonly DayPart[];
  /** Without those that hold nothing. */
  readonly meals: readonly MealEnergy[];
  readonly targets: NutritionTargets;
  kcal: number;
  proteinG: number;
  carbG: number;
  fatG: number;
  /** The sum of the squares of all `log`. */
  strain: number;
  mealLoss: number;
};

/** Protein may be this much above its target. */
const MUCH_PROTEIN = 1.25;
const SMALLEST_MULTIPLE = 0.05;

const WEIGHTS = Object.freeze({
  energy: 14,
  lackOfProtein: 16,
  muchProtein: 1.5,
  fat: 3,
  carb: 2,
  strain: 0.25,
  meal: 1.5,
});

export function dayBalance(
  meals: readonly (readonly SizedItem[])[],
  { energyKcal, proteinG, carbG, fatG }: NutritionTargets,
  mealShares: readonly number[],
): DayBalance {
  const targets = {
    energyKcal: Math.max(1, energyKcal),
    proteinG: Math.max(1, proteinG),
    carbG: Math.max(1, carbG),
    fatG: Math.max(1, fatG),
  };
  const energies = meals.map((_, index) => ({
    targetKcal: Math.max(1, (mealShares[index] ?? 0) * targets.energyKcal),
    kcal: 0,
  }));
  return {
    parts: energies.flatMap((meal, index) => (meals[index] ?? []).map((item) => partOf(item, meal))),
    meals: energies.filter((_, index) => meals[index]?.length),
    targets,
    kcal: 0,
    proteinG: 0,
    carbG: 0,
    fatG: 0,
    strain: 0,
    mealLoss: 0,
  };
}

function partOf(item: SizedItem, meal: MealEnergy): DayPart {
  const { energyKcal, proteinG, carbG, fatG, fiberG } = item.food.nutrientsPer100g;
  const amount = (per100g: number | null) => ((per100g ?? 0) * item.baseG) / 100;
  return {
    item,
    meal,
    kcal: amount(energyKcal),
    proteinG: amount(proteinG),
    carbG: amount(carbG),
    fatG: amount(fatG),
    fiberG: amount(fiberG),
    x: 1,
    log: 0,
  };
}

/** How far an amount is from the usual one. */
const strainOf = ({ item: { usual = 1 } }: DayPart, x: number): number =>
  x === usual ? 0 : Math.log(Math.max(x, SMALLEST_MULTIPLE) / usual);

/** Adds the day up anew, and tells how far it is from what it should be. */
export function balance(day: DayBalance): number {
  let kcal = 0;
  let proteinG = 0;
  let carbG = 0;
  let fatG = 0;
  let strain = 0;
  let mealLoss = 0;
  for (const meal of day.meals) meal.kcal = 0;
  for (const part of day.parts) {
    const { x, meal } = part;
    const partKcal = part.kcal * x;
    const log = strainOf(part, x);
    part.log = log;
    kcal += partKcal;
    proteinG += part.proteinG * x;
    carbG += part.carbG * x;
    fatG += part.fatG * x;
    strain += log * log;
    meal.kcal += partKcal;
  }
  for (const { kcal, targetKcal } of day.meals) {
    const off = kcal / targetKcal - 1;
    mealLoss += off * off;
  }
  day.kcal = kcal;
  day.proteinG = proteinG;
  day.carbG = carbG;
  day.fatG = fatG;
  day.strain = strain;
  day.mealLoss = mealLoss;
  return lossOf(day.targets, kcal, proteinG, carbG, fatG, strain, mealLoss);
}

/** The loss that the day would have with another multiple of one item. */
export function lossWith(day: DayBalance, part: DayPart, x: number): number {
  const { meal } = part;
  const more = x - part.x;
  const kcal = part.kcal * more;
  const log = strainOf(part, x);
  const wasOff = meal.kcal / meal.targetKcal - 1;
  const isOff = (meal.kcal + kcal) / meal.targetKcal - 1;
  return lossOf(
    day.targets,
    day.kcal + kcal,
    day.proteinG + part.proteinG * more,
    day.carbG + part.carbG * more,
    day.fatG + part.fatG * more,
    day.strain - part.log * part.log + log * log,
    day.mealLoss - wasOff * wasOff + isOff * isOff,
  );
}

function lossOf(
  targets: NutritionTargets,
  kcal: number,
  proteinG: number,
  carbG: number,
  fatG: number,
  strain: number,
  mealLoss: number,
): number {
  const energy = kcal / targets.energyKcal - 1;
  const protein = proteinG / targets.proteinG;
  const carb = carbG / targets.carbG - 1;
  const fat = fatG / targets.fatG - 1;
  const lack = protein < 1 ? 1 - protein : 0;
  const surplus = protein > MUCH_PROTEIN ? protein - MUCH_PROTEIN : 0;
  return (
    WEIGHTS.energy * energy * energy +
    WEIGHTS.lackOfProtein * lack * lack +
    WEIGHTS.muchProtein * surplus * surplus +
    WEIGHTS.fat * fat * fat +
    WEIGHTS.carb * carb * carb +
    WEIGHTS.strain * strain +
    WEIGHTS.meal * mealLoss
  );
}

/** Tells how fast the loss grows with the multiple of each part, as the day was last added up; returns the whole slope. */
export function measureSlopes(day: DayBalance, parts: readonly DayPart[], slopes: number[]): number {
  const { targets } = day;
  const protein = day.proteinG / targets.proteinG;
  const lack = protein < 1 ? 1 - protein : 0;
  const surplus = protein > MUCH_PROTEIN ? protein - MUCH_PROTEIN : 0;
  const perKcal = (2 * WEIGHTS.energy * (day.kcal / targets.energyKcal - 1)) / targets.energyKcal;
  const perProteinG = (2 * (WEIGHTS.muchProtein * surplus - WEIGHTS.lackOfProtein * lack)) / targets.proteinG;
  const perCarbG = (2 * WEIGHTS.carb * (day.carbG / targets.carbG - 1)) / targets.carbG;
  const perFatG = (2 * WEIGHTS.fat * (day.fatG / targets.fatG - 1)) / targets.fatG;
  let square = 0;
  for (let index = 0; index < parts.length; index++) {
    const part = parts[index] as DayPart;
    const { meal, x } = part;
    const perMealKcal = (2 * WEIGHTS.meal * (meal.kcal / meal.targetKcal - 1)) / meal.targetKcal;
    const slope =
      part.kcal * (perKcal + perMealKcal) +
      part.proteinG * perProteinG +
      part.carbG * perCarbG +
      part.fatG * perFatG +
      (x > SMALLEST_MULTIPLE ? (2 * WEIGHTS.strain * part.log) / x : 0);
    slopes[index] = slope;
    square += slope * slope;
  }
  return Math.sqrt(square) || 1;
}
