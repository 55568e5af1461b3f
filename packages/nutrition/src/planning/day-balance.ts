import type { NutritionTargets } from '../targets/nutrition-targets';
import type { SizedItem } from './sized-item';

type MealEnergy = { readonly targetKcal: number; kcal: number; itemCount: number };

/** An item with what it holds at its first amount, and the share of it that is taken. */
export type DayPart = {
  readonly item: SizedItem;
  readonly meal: MealEnergy;
  readonly kcal: number;
  readonly proteinG: number;
  readonly carbG: number;
  readonly fatG: number;
  share: number;
  /** How unusual the share is. */
  strain: number;
};

/** Protein may be this much above its target. */
const MUCH_PROTEIN = 1.25;
const SMALLEST_SHARE = 0.05;

/**
 * Tells how far a day's food is from what it should be. It keeps the day's sums, since the search for better amounts
 * asks for thousands of changes of a single item.
 */
export class DayBalance {
  readonly parts: readonly DayPart[];
  readonly #meals: readonly MealEnergy[];
  readonly #targetKcal: number;
  readonly #targetProteinG: number;
  readonly #targetCarbG: number;
  readonly #targetFatG: number;
  #kcal = 0;
  #proteinG = 0;
  #carbG = 0;
  #fatG = 0;
  #mealLoss = 0;
  #strain = 0;

  constructor(
    meals: readonly (readonly SizedItem[])[],
    { energyKcal, proteinG, carbG, fatG }: NutritionTargets,
    mealShares: readonly number[],
  ) {
    this.#targetKcal = Math.max(1, energyKcal);
    this.#targetProteinG = Math.max(1, proteinG);
    this.#targetCarbG = Math.max(1, carbG);
    this.#targetFatG = Math.max(1, fatG);
    this.#meals = meals.map((items, index) => ({
      targetKcal: Math.max(1, (mealShares[index] ?? 0) * this.#targetKcal),
      kcal: 0,
      itemCount: items.length,
    }));
    this.parts = this.#meals.flatMap((meal, index) => (meals[index] ?? []).map((item) => partOf(item, meal)));
  }

  /** Adds the day up anew, and tells its loss. */
  balance(): number {
    let kcal = 0;
    let proteinG = 0;
    let carbG = 0;
    let fatG = 0;
    let strain = 0;
    let mealLoss = 0;
    for (const meal of this.#meals) meal.kcal = 0;
    for (const part of this.parts) {
      const { share, meal } = part;
      const partKcal = part.kcal * share;
      part.strain = strainOf(share);
      kcal += partKcal;
      proteinG += part.proteinG * share;
      carbG += part.carbG * share;
      fatG += part.fatG * share;
      strain += part.strain;
      meal.kcal += partKcal;
    }
    for (const meal of this.#meals) {
      if (meal.itemCount > 0) mealLoss += mealLossOf(meal, meal.kcal);
    }
    this.#kcal = kcal;
    this.#proteinG = proteinG;
    this.#carbG = carbG;
    this.#fatG = fatG;
    this.#strain = strain;
    this.#mealLoss = mealLoss;
    return this.#lossOf(kcal, proteinG, carbG, fatG, strain, mealLoss);
  }

  /** The loss that the day would have with another share of one item. */
  lossWith(part: DayPart, share: number): number {
    const { meal } = part;
    const more = share - part.share;
    const kcal = part.kcal * more;
    return this.#lossOf(
      this.#kcal + kcal,
      this.#proteinG + part.proteinG * more,
      this.#carbG + part.carbG * more,
      this.#fatG + part.fatG * more,
      this.#strain - part.strain + strainOf(share),
      this.#mealLoss - mealLossOf(meal, meal.kcal) + mealLossOf(meal, meal.kcal + kcal),
    );
  }

  #lossOf(
    kcal: number,
    proteinG: number,
    carbG: number,
    fatG: number,
    strain: number,
    mealLoss: number,
  ): number {
    const energy = kcal / this.#targetKcal - 1;
    const protein = proteinG / this.#targetProteinG;
    const carb = carbG / this.#targetCarbG - 1;
    const fat = fatG / this.#targetFatG - 1;
    const lack = protein < 1 ? 1 - protein : 0;
    const surplus = protein > MUCH_PROTEIN ? protein - MUCH_PROTEIN : 0;
    return (
      14 * energy * energy +
      16 * lack * lack +
      1.5 * surplus * surplus +
      3 * fat * fat +
      2 * carb * carb +
      0.25 * strain +
      1.5 * mealLoss
    );
  }
}

function partOf(item: SizedItem, meal: MealEnergy): DayPart {
  const { energyKcal, proteinG, carbG, fatG } = item.food.nutrientsPer100g;
  const amount = (per100g: number | null) => ((per100g ?? 0) * item.baseG) / 100;
  return {
    item,
    meal,
    kcal: amount(energyKcal),
    proteinG: amount(proteinG),
    carbG: amount(carbG),
    fatG: amount(fatG),
    share: 1,
    strain: 0,
  };
}

function mealLossOf({ targetKcal }: MealEnergy, kcal: number): number {
  const off = kcal / targetKcal - 1;
  return off * off;
}

/** Amounts that people don't usually eat, be they large or small. */
function strainOf(share: number): number {
  const log = Math.log(Math.max(share, SMALLEST_SHARE));
  return log * log;
}
