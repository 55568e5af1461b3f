/*
 * Turns the meals of a period into a short list of tips, the most pressing first.
 * foodImprovementTips reads the meals once and packs what it finds, with the input and the texts,
 * into one Situation. The tip makers each take that Situation and return a list, which is empty
 * when they have nothing to say. The lists are joined, sorted by priority and cut to the limit.
 * The fibre tip has to be made before the eat-more tips, which leave out what it covers.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isDrink } from '../foods/food-kinds';
import type { MicronutrientAssessment } from '../intakes/assess-micronutrients';
import { knownIntake, knowsFoods } from '../intakes/known-intake';
import { nutrientBoosters } from '../intakes/nutrient-boosters';
import { qualityAdjustedProtein } from '../intakes/protein-quality';
import { fiberTargetG } from '../intakes/reference-intakes';
import type { MealComponent } from '../meals/meal-component';
import type { MealEntry } from '../meals/meal-entry';
import {
  type DietQualitySummary,
  dietQualitySummary,
  type EatLess,
  type EatMoreCode,
} from '../planning/diet-quality';
import { healthierAlternatives } from '../planning/healthier-alternatives';
import { lacksProtein, type SizedBody } from '../targets/enough-protein';
import { cheapFoods, differentKinds } from './cheap-foods';
import { type EatenPeriod, readPeriod } from './eaten-period';
import { tipTexts } from './tip-texts';

export type FoodTipKind =
  | 'sugary_drinks'
  | 'protein_short'
  | 'swap_low_grade'
  | 'sodium'
  | 'vegetables'
  | 'nutrient_gap'
  | 'fiber'
  | 'fruit'
  | 'protein_quality'
  | 'legumes'
  | 'whole_grains'
  | 'fish';

/**
 * The id equals the kind, except for swaps (`swap:` and the food) and nutrient gaps (`gap:` and
 * the nutrient), since one list can hold two of those.
 */
export type FoodTip = {
  readonly id: string;
  readonly kind: FoodTipKind;
  /** The lowest comes first. */
  readonly priority: number;
  /** The food to swap. */
  readonly fromFoodId?: string;
  /** The nutrient that is low. */
  readonly nutrient?: string;
  /**
   * Empty for sugary drinks, sodium and protein quality. The fibre and protein tips are given even
   * if no allowed food fits, so theirs may be empty too.
   */
  readonly suggestFoodIds: readonly string[];
  readonly title: LocalizedText;
  readonly body: LocalizedText;
};

export type FoodTipsInput = {
  readonly meals: readonly MealEntry[];
  /** Those with food logged. */
  readonly days: number;
  /**
   * An id without a record gets no swap tip.
   */
  readonly food: (id: string) => FoodRecord | undefined;
  /** What may be suggested. */
  readonly allowed: readonly FoodRecord[];
  /**
   * Without it there are no nutrient gap tips and no sodium tip.
   */
  readonly adequacy?: readonly MicronutrientAssessment[] | undefined;
  /** A day. */
  readonly proteinTargetG?: number | undefined;
  /** Tells how much protein is enough. */
  readonly body?: SizedBody | undefined;
  readonly country?: string | undefined;
  /**
   * Limits swaps and the foods for a nutrient gap. The other suggestions go through cheapFoods,
   * which isn't given it.
   */
  readonly maxCostTier?: number | undefined;
  /**
   * Without it the nutrient's code stands for its name in both languages.
   */
  readonly nutrientName?: ((nutrient: string) => LocalizedText) | undefined;
  /** The Arabic of the tips is to be read in Standard Arabic. */
  readonly isStandardArabic?: boolean | undefined;
  /**
   * 5 if left out.
   */
  readonly limit?: number | undefined;
};

/** `days` is at least 1 here. */
type Situation = FoodTipsInput & {
  /**
   * Its sums are for the whole period, so the tip makers divide them by `days`.
   */
  readonly period: EatenPeriod;
  readonly quality: DietQualitySummary;
  readonly drinkSugarKcalPerDay: number;
  readonly say: ReturnType<typeof tipTexts>;
};

/** With less logged there is nothing to say. */
const MIN_KCAL = 300;
/**
 * Kilocalories a day. From here on the sugary drinks tip appears and drinks get no swap tip, so
 * one constant has to serve both checks.
 */
const SUGARY_DRINKS_KCAL = 80;
const MAX_SWAPS = 2;
/** A food eaten once must bring so much of the energy to be worth a swap. */
const NOTABLE_SHARE = 0.08;
/**
 * Stands in for a food without a cost tier: a limit of 2 shuts such a food out, a limit of 3 lets
 * it through.
 */
const USUAL_COST_TIER = 3;
/**
 * For one logged component, not for a day.
 */
const SALTY_MG = 400;

/** A few concrete steps to eat better, from what was eaten, with foods that the user can find and pay. */
export function foodImprovementTips(input: FoodTipsInput): FoodTip[] {
  // Keeps the daily means from dividing by zero.
  const days = Math.max(1, input.days);
  const period = readPeriod(input.meals, input.food);
  // Compared with the energy of the whole period, not of a day.
  if (period.energyKcal < MIN_KCAL) return [];
  const situation: Situation = {
    ...input,
    days,
    period,
    quality: dietQualitySummary(period.foods, days),
    drinkSugarKcalPerDay: period.drinkSugarKcal / days,
    say: tipTexts(input.isStandardArabic),
  };
  const fiber = fiberTip(situation);
  // Sorting keeps the order of equal priorities, so the two nutrient gaps, both 18, stay lowest
  // first. With the default limit, sugary drinks (5), low protein (9), two swaps (10 and 11) and
  // sodium (12) fill the list, and vegetables (15) drop out.
  return [
    ...swapTips(situation),
    ...sugaryDrinksTip(situation),
    ...fiber,
    ...eatMoreTips(situation, fiber.length > 0),
    ...nutrientGapTips(situation),
    ...sodiumTip(situation),
    ...proteinTips(situation),
  ]
    .sort((one, other) => one.priority - other.priority)
    .slice(0, input.limit ?? 5);
}

/**
 * Goes through eatLess in the order it comes. An entry that yields no tip takes no place, so the
 * tips made get 10 and 11. A third swap would get 12 and tie with sodium.
 */
function swapTips(situation: Situation): FoodTip[] {
  const tips: FoodTip[] = [];
  for (const entry of situation.quality.eatLess) {
    if (tips.length === MAX_SWAPS) break;
    const tip = swapTip(situation, entry, 10 + tips.length);
    if (tip) tips.push(tip);
  }
  return tips;
}

function swapTip(situation: Situation, entry: EatLess, priority: number): FoodTip | undefined {
  const { period, days, drinkSugarKcalPerDay } = situation;
  const food = situation.food(entry.foodId);
  const uses = period.uses.get(entry.foodId) ?? 0;
  // Two uses are enough at any energy. A food eaten once in a period of 14,000 kcal needs 1,120
  // kcal, as both figures are for the period.
  if (!food || (uses < 2 && entry.kcal < NOTABLE_SHARE * period.energyKcal)) return undefined;
  // Holds for all drinks, as the sugary drinks tip is certain to be there at this level.
  if (isDrink(food) && drinkSugarKcalPerDay >= SUGARY_DRINKS_KCAL) return undefined;
  const better = betterFoods(situation, food);
  if (better.length === 0) return undefined;
  return {
    id: `swap:${food.id}`,
    kind: 'swap_low_grade',
    priority,
    fromFoodId: food.id,
    suggestFoodIds: idsOf(better),
    ...situation.say.swap({ food, uses, kcal: entry.kcal / days, grade: entry.grade, better }),
  };
}

function betterFoods({ allowed, country, maxCostTier }: Situation, food: FoodRecord): FoodRecord[] {
  const exclude = ({ meta }: FoodRecord) =>
    maxCostTier !== undefined && (meta?.costTier ?? USUAL_COST_TIER) > maxCostTier;
  // Six candidates give differentKinds some choice for the two that are named.
  const found = healthierAlternatives(food, allowed, { exclude, limit: 6, country });
  return differentKinds(
    found.map((alternative) => alternative.food),
    2,
  );
}

/**
 * Suggests no foods: the text names up to two of the drinks that were had.
 */
function sugaryDrinksTip({ drinkSugarKcalPerDay, period, say }: Situation): FoodTip[] {
  if (drinkSugarKcalPerDay < SUGARY_DRINKS_KCAL) return [];
  const texts = say.sugaryDrinks({
    kcal: drinkSugarKcalPerDay,
    drinks: period.sugaryDrinks.slice(0, 2),
  });
  return [tip('sugary_drinks', 5, [], texts)];
}

function fiberTip({ period, days, allowed, country, say }: Situation): FoodTip[] {
  const fiberG = knownIntake(period.components, 'fiberG');
  // An unknown intake gives no tip, instead of passing for an average of 0 g.
  if (fiberG === null) return [];
  const average = fiberG / days;
  // The target follows the energy of an average day, so someone who eats less is held to their own
  // figure.
  const target = fiberTargetG(period.energyKcal / days);
  // With a target of 30 g, the tip starts below 21 g.
  if (average >= 0.7 * target) return [];
  // A food without a fibre value counts as 0 g and is left out.
  const foods = cheapFoods(allowed, country, ({ meta, dietaryTags, nutrientsPer100g }) => {
    const isSource = meta?.group === 'legumes' || dietaryTags.includes('whole_grain');
    return isSource && (nutrientsPer100g.fiberG ?? 0) >= 4;
  });
  return [tip('fiber', 20, foods, say.fiber({ average, target, foods }))];
}

type EatMoreRow = {
  readonly kind: FoodTipKind;
  readonly priority: number;
  readonly fits: (food: FoodRecord) => boolean;
};

/**
 * Being a Record over EatMoreCode, it fails to compile when a new code has no row. The priorities
 * rank these tips among those of the other makers.
 */
const EAT_MORE: Readonly<Record<EatMoreCode, EatMoreRow>> = {
  VEGETABLES: {
    kind: 'vegetables',
    priority: 15,
    // A food without `meta` doesn't fit.
    fits: ({ meta }) => meta?.group === 'vegetables' || (meta?.roles.includes('salad') ?? false),
  },
  FRUIT: { kind: 'fruit', priority: 25, fits: ({ meta }) => meta?.group === 'fruits' },
  LEGUMES: { kind: 'legumes', priority: 30, fits: ({ meta }) => meta?.group === 'legumes' },
  WHOLE_GRAINS: {
    kind: 'whole_grains',
    priority: 35,
    fits: ({ dietaryTags }) => dietaryTags.includes('whole_grain'),
  },
  FISH: { kind: 'fish', priority: 40, fits: ({ meta }) => meta?.group === 'fish_seafood' },
};

/** Legumes and whole grains are what the fibre tip speaks of already. */
function eatMoreTips({ period, quality, allowed, country, say }: Situation, hasFiberTip: boolean): FoodTip[] {
  const known = period.foods.map(({ component }) => component);
  // This advice rests on which foods were eaten, so it is dropped when knowsFoods finds too little
  // known among all that was logged.
  if (!knowsFoods(known, period.components)) return [];
  const mayName = (id: string) => allowed.some((food) => food.id === id);
  // The advice text names foods itself and can't be trimmed, so one named food outside `allowed`
  // drops the whole advice. Advice that names none passes.
  return quality.eatMore
    .filter(({ code }) => !(hasFiberTip && (code === 'LEGUMES' || code === 'WHOLE_GRAINS')))
    .filter(({ namedFoodIds }) => namedFoodIds.every(mayName))
    .flatMap(({ code, ar, en }) => {
      const { kind, priority, fits } = EAT_MORE[code];
      // The text ends in examples, so without a fitting food there is no tip.
      const foods = cheapFoods(allowed, country, fits);
      return foods.length > 0 ? [tip(kind, priority, foods, say.eatMore({ advice: { ar, en }, foods }))] : [];
    });
}

/**
 * Takes the two nutrients furthest below target among those with coverage of 0.7 or more. The cut
 * to two comes before the search for foods, so a nutrient without any isn't replaced by the third.
 * Sorting works on the filtered copy and leaves the caller's list as it was.
 */
function nutrientGapTips({ adequacy = [], allowed, country, maxCostTier, ...rest }: Situation): FoodTip[] {
  const { say, nutrientName = (nutrient) => ({ ar: nutrient, en: nutrient }) } = rest;
  return adequacy
    .filter(
      ({ nutrient, coverage, status }) =>
        nutrient !== 'omega3Ala' && coverage >= 0.7 && status === 'possibly_low',
    )
    .sort((one, other) => one.percentOfTarget - other.percentOfTarget)
    .slice(0, 2)
    .flatMap(({ nutrient, percentOfTarget }) => {
      const foods = nutrientBoosters(nutrient, allowed, { country, maxCostTier, limit: 3 });
      if (foods.length === 0) return [];
      const texts = say.nutrientGap({
        nutrient: nutrientName(nutrient),
        percent: percentOfTarget,
        foods,
      });
      return [{ ...tip('nutrient_gap', 18, foods, texts), id: `gap:${nutrient}`, nutrient }];
    });
}

/**
 * Whether sodium is high is decided by the assessment. The components only serve to name the
 * foods.
 */
function sodiumTip({ adequacy = [], period, say }: Situation): FoodTip[] {
  const row = adequacy.find(({ nutrient, status }) => nutrient === 'sodiumMg' && status === 'high_sodium');
  if (!row) return [];
  const sodiumOf = ({ nutrientSnapshot }: MealComponent) => nutrientSnapshot.sodiumMg ?? 0;
  const salty = period.components.filter((component) => sodiumOf(component) >= SALTY_MG);
  // Keyed by food, so that a food logged several times isn't named twice. If no component reaches
  // SALTY_MG the list is empty and the text leaves that sentence out.
  const saltiest = [...new Map(salty.map((component) => [component.foodId, component])).values()]
    .sort((one, other) => sodiumOf(other) - sodiumOf(one))
    .slice(0, 2);
  const texts = say.sodium({ average: row.meanTotal, target: row.target, foods: saltiest });
  return [tip('sodium', 12, [], texts)];
}

/**
 * The amount and the quality of protein are judged apart, so both tips can come from one period.
 */
function proteinTips(situation: Situation): FoodTip[] {
  const { period, days, proteinTargetG, body, allowed, country, say } = situation;
  const { totalG, adjustedG, unknownG } = qualityAdjustedProtein(period.components);
  // Protein of unknown quality is left out of both sides of the comparison below.
  const ratedG = totalG - unknownG;
  const eatenG = knownIntake(period.components, 'proteinG');
  const average = (eatenG ?? 0) / days;
  const tips: FoodTip[] = [];
  // Without the null check an unknown intake would pass for 0 g and look like a shortage. A target
  // of 0 gives no tip either.
  if (proteinTargetG && eatenG !== null && lacksProtein(average, proteinTargetG, body)) {
    const foods = cheapFoods(allowed, country, isProteinSource);
    const texts = say.proteinShort({ average, target: proteinTargetG, foods });
    tips.push(tip('protein_short', 9, foods, texts));
  }
  // Over 7 days this needs 140 g of rated protein, of which less than 105 g counts after
  // adjustment. The first condition also keeps the division below from a zero.
  if (ratedG >= 20 * days && adjustedG < 0.75 * ratedG) {
    // The text may propose bread, egg and yogurt only if all three are allowed.
    const eatsAll = ['bread-baladi', 'egg-hard-boiled', 'yogurt-full-cream'].every((id) =>
      allowed.some((food) => food.id === id),
    );
    const texts = say.proteinQuality({ percent: (adjustedG / ratedG) * 100, eatsAll });
    tips.push(tip('protein_quality', 28, [], texts));
  }
  return tips;
}

function isProteinSource({ nutrientsPer100g, meta }: FoodRecord): boolean {
  const energyKcal = nutrientsPer100g.energyKcal ?? 0;
  const proteinG = nutrientsPer100g.proteinG ?? 0;
  const isSideDish = ['vegetables', 'spices_herbs', 'condiments'].includes(meta?.group ?? '');
  // Protein has to give a quarter of the energy, at 4 kcal a gram: 20 g in 200 kcal is 0.4 and
  // passes, 8 g in 160 kcal is 0.2 and doesn't. The check for energy above 0 comes first to guard
  // the division.
  return energyKcal > 0 && proteinG >= 8 && (proteinG * 4) / energyKcal >= 0.25 && !isSideDish;
}

const tip = (
  kind: FoodTipKind,
  priority: number,
  foods: readonly FoodRecord[],
  texts: Pick<FoodTip, 'title' | 'body'>,
): FoodTip => ({ id: kind, kind, priority, suggestFoodIds: idsOf(foods), ...texts });

const idsOf = (foods: readonly FoodRecord[]): string[] => foods.map(({ id }) => id);
