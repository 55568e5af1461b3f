/*
 * Estimates how far logged energy may be off, for one portion and for an average day. A portion's
 * own range of grams comes first, which `withPortionRange` stores and `componentEnergyRange`
 * reads; without one, the way it was measured gives a fixed share. `energyRangeForMeals` adds up
 * these ranges, spreads them over the days and picks the portions that blur the result most.
 */
import { round2 } from '@velmo/contracts';
import { MANUAL_GRAMS_VERSION, type MealComponent } from '../meals/meal-component';
import type { MealEntry } from '../meals/meal-entry';
import { QUICK_ADD_VERSION } from '../meals/quick-add';

/** Of the rules in this room. */
export const INSIGHTS_VERSION = 'food-insights-v1';

/** How exactly a portion was measured. */
export type PortionConfidence = 'weighed' | 'measured' | 'estimated' | 'rough';

/** How far the energy may lie from the logged one, as a share of it. */
export const PORTION_UNCERTAINTY: Readonly<Record<PortionConfidence, number>> = Object.freeze({
  weighed: 0.03,
  measured: 0.1,
  estimated: 0.2,
  rough: 0.3,
});

/**
 * `low` is at most `kcal`, and `high` at least.
 */
export type EnergyRange = {
  readonly kcal: number;
  readonly low: number;
  readonly high: number;
  readonly confidence: PortionConfidence;
};

/** The energy of an average day, and between what it lies. */
export type DailyEnergyRange = {
  readonly kcal: number;
  readonly low: number;
  readonly high: number;
  /** Of the energy, that of estimated portions. */
  readonly uncertainShare: number;
  readonly confidence: 'high' | 'medium' | 'low';
  /** The portions whose weighing would help most. */
  readonly widest: readonly WidePortion[];
};

export type WidePortion = {
  readonly mealId: string;
  /** The component's place in its meal. */
  readonly index: number;
  readonly names: MealComponent['names'];
  readonly kcal: number;
  readonly halfWidth: number;
  readonly confidence: PortionConfidence;
};

const MIN_WIDE_KCAL = 15;
const MAX_WIDEST = 3;
const MAX_GRAMS = 10_000;

export function componentEnergyRange(component: MealComponent): EnergyRange {
  const kcal = Math.max(0, component.nutrientSnapshot.energyKcal ?? 0);
  const { estimateRangeG, resolvedEdibleGrams: grams } = component.quantity;
  // Without grams there is nothing to scale by, and the division would fail. With 200 kcal in 100
  // g and a range of 80 to 150 g, the energy lies between 160 and 300 kcal; half of that width is
  // 0.35 of 200, which is "rough".
  if (estimateRangeG && grams > 0) {
    // Taking in the logged grams keeps the logged energy inside, even if the stored range lies
    // beside it.
    const low = (kcal * Math.min(estimateRangeG[0], grams)) / grams;
    const high = (kcal * Math.max(estimateRangeG[1], grams)) / grams;
    return { kcal, low, high, confidence: confidenceOfWidth(relativeHalfWidth(kcal, low, high)) };
  }
  // An "estimated" portion of 200 kcal lies between 160 and 240.
  const confidence = confidenceOfMeasure(component);
  const width = kcal * PORTION_UNCERTAINTY[confidence];
  return { kcal, low: kcal - width, high: kcal + width, confidence };
}

/** The component with the grams between which it lies, in any order; a photo's estimate is marked as one. */
export function withPortionRange(
  component: MealComponent,
  [one, other]: readonly [number, number],
  { photo = false }: { readonly photo?: boolean } = {},
): MealComponent {
  const grams = component.quantity.resolvedEdibleGrams;
  // The logged grams widen the range where they lie outside it: 50 and 80 around a logged 100 g
  // become 50 to 100.
  const low = Math.max(0, Math.min(one, other, grams));
  const high = Math.min(MAX_GRAMS, Math.max(one, other, grams));
  return {
    ...component,
    quantity: { ...component.quantity, estimateRangeG: [low, high] },
    ...(photo && { estimateBasis: 'photo_assisted' }),
  };
}

/** What the meals of some days hold a day. */
export function energyRangeForMeals(meals: readonly MealEntry[], days = 1): DailyEnergyRange {
  // The index is taken before the meals are mixed and filtered, so that it still finds the
  // component in its meal.
  const portions = meals.flatMap(({ id, components }) =>
    components.map((component, index) => ({
      mealId: id,
      index,
      names: component.names,
      ...componentEnergyRange(component),
    })),
  );
  const sum = (amountOf: (portion: EnergyRange) => number) =>
    portions.reduce((total, portion) => total + amountOf(portion), 0);
  const kcal = sum((portion) => portion.kcal);
  // Lows and highs are added straight, as if all portions erred in the same direction; errors
  // don't cancel out.
  const low = sum((portion) => portion.low);
  const high = sum((portion) => portion.high);
  const uncertainKcal = sum((portion) => (isUncertain(portion) ? portion.kcal : 0));
  // Rounds only after summing, and counts fewer than one day as one.
  const perDay = (value: number) => Math.round(value / Math.max(1, days));
  return {
    kcal: perDay(kcal),
    low: perDay(low),
    high: perDay(high),
    uncertainShare: kcal > 0 ? round2(uncertainKcal / kcal) : 0,
    confidence: dayConfidence(relativeHalfWidth(kcal, low, high)),
    widest: widestOf(portions),
  };
}

/**
 * These figures are for the whole portion, not per day. The limit is applied before rounding, so a
 * half-width of 14.6 kcal drops out although it would round to 15.
 */
function widestOf(portions: readonly (EnergyRange & Omit<WidePortion, 'halfWidth'>)[]): WidePortion[] {
  return portions
    .map(({ low, high, ...portion }) => ({ ...portion, halfWidth: (high - low) / 2 }))
    .filter(({ halfWidth }) => halfWidth >= MIN_WIDE_KCAL)
    .map((portion) => ({
      ...portion,
      kcal: Math.round(portion.kcal),
      halfWidth: Math.round(portion.halfWidth),
    }))
    .sort((one, other) => other.halfWidth - one.halfWidth)
    .slice(0, MAX_WIDEST);
}

/**
 * Zero without energy, which avoids dividing by zero and gives an empty day the confidence "high".
 */
const relativeHalfWidth = (kcal: number, low: number, high: number): number =>
  kcal > 0 ? (high - low) / (2 * kcal) : 0;

/**
 * A range of grams never makes a portion "weighed", however narrow it is. The limits themselves
 * belong to the better level: 0.12 is still "measured".
 */
function confidenceOfWidth(width: number): PortionConfidence {
  if (width > 0.25) return 'rough';
  return width > 0.12 ? 'estimated' : 'measured';
}

function confidenceOfMeasure({ quantity, estimateBasis }: MealComponent): PortionConfidence {
  const { conversionVersion, unit } = quantity;
  // Comes before the basis, so grams entered by hand are "measured" even on a component marked as
  // a photo's estimate.
  if (conversionVersion === MANUAL_GRAMS_VERSION || conversionVersion === QUICK_ADD_VERSION)
    return 'measured';
  if (estimateBasis === 'photo_assisted') return 'rough';
  // A label counts as "weighed" only by the serving; in grams it falls through to "measured".
  if (estimateBasis === 'label' && unit === 'serving') return 'weighed';
  return unit === 'g' || unit === 'ml' ? 'measured' : 'estimated';
}

/**
 * A day of 2,000 kcal between 1,700 and 2,300 has a width of 0.15 and is "medium".
 */
function dayConfidence(width: number): DailyEnergyRange['confidence'] {
  if (width <= 0.08) return 'high';
  return width <= 0.16 ? 'medium' : 'low';
}

const isUncertain = ({ confidence }: EnergyRange) => confidence === 'rough' || confidence === 'estimated';
