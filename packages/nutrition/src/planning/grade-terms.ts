import { clamp, round1 } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isDrink } from '../foods/food-kinds';
import { mainIngredientOf } from '../foods/plate-traits';
import { dietaryReferenceIntakes } from '../intakes/reference-intakes';
import type { ReferenceNutrient } from '../intakes/reference-table';
import { isMilkLike, isPlainJuice } from './grade-words';

export type GradeReason = {
  readonly code: string;
  /** "-" counts against the food, "+" for it. */
  readonly effect: '-' | '+';
  readonly points: number;
  readonly ar: string;
  readonly en: string;
};

type Term = Omit<GradeReason, 'points'> & { readonly pointsOf: (food: GradedFood) => number };

/** A food with what the terms ask of it; a value is per 100 g, and undefined where it isn't known. */
export type GradedFood = {
  readonly food: FoodRecord;
  readonly group: string;
  readonly isDrink: boolean;
  readonly energyKcal: number;
  /** Estimated for sweets and drinks that tell none. */
  readonly sugarG: number | undefined;
  readonly satFatG: number | undefined;
  readonly has: (...tags: readonly string[]) => boolean;
};

const PRODUCE_GROUPS: readonly string[] = ['vegetables', 'fruits', 'legumes', 'nuts_seeds', 'salad'];

/** Below it a term neither counts nor shows. */
const MIN_POINTS = 0.5;
/** Vegetables have so little energy that anything would be dense in vitamins by it. */
const MIN_DENSITY_KCAL = 25;

const DENSITY_NUTRIENTS = [
  'vitAUg',
  'vitCMg',
  'vitDUg',
  'folateUg',
  'vitB12Ug',
  'calciumMg',
  'ironMg',
  'magnesiumMg',
  'potassiumMg',
  'zincMg',
] as const satisfies readonly ReferenceNutrient[];

/** How much of the carbohydrates of sweet foods is sugar: what three in four of those with measured sugar stay below. */
const SUGAR_SHARES: ReadonlyMap<string, number> = new Map([
  ['drinks', 0.97],
  ['drink', 0.97],
  ['sweets', 0.93],
  ['dessert', 0.74],
]);

const REFERENCES = dietaryReferenceIntakes({ age: 35, sex: 'female' });

const HIGH_SAT_FAT = {
  code: 'HIGH_SAT_FAT',
  effect: '-',
  ar: 'دهون مشبعة كتير',
  en: 'High in saturated fat',
} as const;

/** In the order that decides between equal points. */
const TERMS: readonly Term[] = [
  {
    code: 'ENERGY_DENSE',
    effect: '-',
    ar: 'سعرات عالية في كمية صغيرة',
    en: 'Lots of calories in a small amount',
    pointsOf: ({ isDrink, energyKcal }) => clamp(isDrink ? energyKcal / 8 : (energyKcal - 100) / 45, 0, 10),
  },
  {
    code: 'HIGH_SUGAR',
    effect: '-',
    ar: 'سكر كتير',
    en: 'High in sugar',
    pointsOf: sugarPoints,
  },
  {
    ...HIGH_SAT_FAT,
    pointsOf: ({ satFatG = 0 }) => clamp((satFatG - 1) / 1.2, 0, 10),
  },
  {
    code: 'HIGH_SODIUM',
    effect: '-',
    ar: 'ملح كتير',
    en: 'High in salt',
    pointsOf: ({ food }) => clamp(((food.nutrientsPer100g.sodiumMg ?? 0) - 120) / 90, 0, 10),
  },
  {
    code: 'TRANS_FAT',
    effect: '-',
    ar: 'فيه دهون متحولة',
    en: 'Contains trans fat',
    // Milk and meat have a little of their own, always far less than saturated fat.
    pointsOf: ({ food, satFatG }) => {
      const transFatG = food.micros?.transFatG ?? 0;
      return transFatG >= 0.5 && (satFatG === undefined || 6 * transFatG > satFatG) ? 4 : 0;
    },
  },
  {
    code: 'FRIED',
    effect: '-',
    ar: 'مقلي',
    en: 'Fried',
    pointsOf: ({ has }) => (has('fried') ? 3 : 0),
  },
  {
    code: 'PROCESSED',
    effect: '-',
    ar: 'مصنّع',
    en: 'Processed',
    pointsOf: ({ has }) => (has('processed', 'high_sodium') ? 2 : 0),
  },
  {
    code: 'FAST_FOOD',
    effect: '-',
    ar: 'أكل سريع',
    en: 'Fast food',
    pointsOf: ({ group }) => (group === 'fast_food' ? 3 : 0),
  },
  {
    code: 'SUGARY_DRINK',
    effect: '-',
    ar: 'مشروب سكري',
    en: 'Sugary drink',
    pointsOf: ({ food, group, isDrink, sugarG = 0 }) => {
      const isSugary = isDrink && sugarG >= 5 && !PRODUCE_GROUPS.includes(group);
      return isSugary && !isPlainJuice(food) && !isMilkLike(food) ? 4 : 0;
    },
  },
  {
    code: 'ALCOHOL',
    effect: '-',
    ar: 'فيه كحول',
    en: 'Contains alcohol',
    pointsOf: ({ food, has }) => ((food.micros?.alcoholG ?? 0) > 0.5 || has('contains_alcohol') ? 6 : 0),
  },
  {
    code: 'VITAMIN_A',
    effect: '-',
    ar: 'فيتامين أ كتير أوي: مرة في الأسبوع بالكتير، ومش للحامل',
    en: 'Very high in vitamin A: once a week at most, and not during pregnancy',
    pointsOf: ({ food }) => (mainIngredientOf(food) === 'liver' ? 6 : 0),
  },
  {
    code: 'FIBER',
    effect: '+',
    ar: 'كمية ألياف كويسة',
    en: 'A good amount of fibre',
    pointsOf: ({ food }) => clamp((food.nutrientsPer100g.fiberG ?? 0) / 0.9, 0, 5),
  },
  {
    code: 'PROTEIN',
    effect: '+',
    ar: 'كمية بروتين كويسة',
    en: 'A good amount of protein',
    pointsOf: proteinPoints,
  },
  {
    code: 'PRODUCE',
    effect: '+',
    ar: 'خضار أو فاكهة أو بقوليات',
    en: 'Vegetables, fruit or legumes',
    pointsOf: (graded) => (isProduce(graded) ? 4 : 0),
  },
  {
    code: 'WHOLE_GRAIN',
    effect: '+',
    ar: 'حبوب كاملة',
    en: 'Whole grain',
    pointsOf: ({ has }) => (has('whole_grain', 'high_fiber') ? 2 : 0),
  },
  {
    code: 'MICRONUTRIENTS',
    effect: '+',
    ar: 'فيتامينات ومعادن كتير',
    en: 'Rich in vitamins and minerals',
    pointsOf: ({ food, energyKcal }) => Math.min(4, denseNutrients(food, energyKcal)),
  },
  {
    code: 'OMEGA3',
    effect: '+',
    ar: 'أوميجا ٣',
    en: 'Omega-3',
    pointsOf: ({ food, has }) => ((food.micros?.epaDhaG ?? 0) >= 0.2 || has('omega3') ? 2 : 0),
  },
];

/** All that counts for and against a food. Thousands are graded at once, so only what counts is built. */
export const gradeReasons = (graded: GradedFood): GradeReason[] =>
  TERMS.flatMap(({ pointsOf, code, effect, ar, en }) => {
    const points = round1(pointsOf(graded));
    return points >= MIN_POINTS ? [{ code, effect, points, ar, en }] : [];
  });

/** An oil is all energy, so only its fat is judged. */
export function gradeOil({ food, satFatG }: GradedFood): {
  readonly score: number;
  readonly reasons: readonly GradeReason[];
} {
  const fatG = food.nutrientsPer100g.fatG ?? 0;
  const saturatedShare = satFatG !== undefined && fatG > 0 ? satFatG / fatG : 0.5;
  if (saturatedShare > 0.2) {
    return { score: saturatedShare <= 0.35 ? 12 : 20, reasons: [{ ...HIGH_SAT_FAT, points: 10 }] };
  }
  const goodFat: GradeReason = {
    code: 'GOOD_FAT_QUALITY',
    effect: '+',
    points: 0,
    ar: 'أغلب دهونه غير مشبعة (بس كُل منه بحساب)',
    en: 'Mostly unsaturated fat (measure how much you use)',
  };
  return { score: 6, reasons: [goodFat] };
}

export const gradedFood = (food: FoodRecord, energyKcal: number): GradedFood => ({
  food,
  group: food.meta?.group ?? '',
  isDrink: isDrink(food) || (food.meta?.roles.includes('drink') ?? false),
  energyKcal,
  sugarG: food.micros?.sugarG ?? likelySugarG(food),
  satFatG: food.micros?.satFatG,
  has: (...tags) => tags.some((tag) => food.dietaryTags.includes(tag)),
});

/** A sweet whose sugar nobody measured isn't one without sugar. */
function likelySugarG({ meta, nutrientsPer100g: { carbG } }: FoodRecord): number | undefined {
  const share = SUGAR_SHARES.get(meta?.group ?? '');
  return share === undefined || carbG === null ? undefined : carbG * share;
}

/** The sugar of fruit and plain milk is their own, and counts half. */
function sugarPoints({ group, isDrink, has, sugarG = 0 }: GradedFood): number {
  const points = clamp(isDrink ? sugarG / 0.8 : (sugarG - 4) / 3.5, 0, 10);
  const isOwnSugar =
    group === 'fruits' || group === 'dried_fruit' || (group === 'dairy' && !has('processed'));
  return isOwnSugar ? points / 2 : points;
}

/**
 * Per 100 g, bread and sauce thin out the salt and fat of what is in a sandwich. So that chicken or fish by itself doesn't
 * stand below them, its further protein counts too.
 */
function proteinPoints(graded: GradedFood): number {
  const { food } = graded;
  return clamp(((food.nutrientsPer100g.proteinG ?? 0) - 2) / 2.5, 0, isPlainWhiteMeat(graded) ? 8 : 5);
}

const isPlainWhiteMeat = ({ food, group, has }: GradedFood): boolean =>
  ['poultry', 'fish'].includes(mainIngredientOf(food) ?? '') &&
  !['fast_food', 'sandwich'].includes(group) &&
  !has('fried', 'processed', 'high_sodium');

function isProduce({ food, group, has }: GradedFood): boolean {
  const isPlant =
    PRODUCE_GROUPS.includes(group) ||
    ['veg', 'fruit', 'salad'].some((role) => food.meta?.roles.includes(role));
  return isPlant && !has('fried') && !/potato|chips|fries/i.test(food.names.en);
}

/** How many nutrients have a tenth of a day's need in 100 kcal. */
function denseNutrients({ micros }: FoodRecord, energyKcal: number): number {
  return DENSITY_NUTRIENTS.filter((nutrient) => {
    const per100g = micros?.[nutrient];
    const { rda, ai } = REFERENCES.get(nutrient) ?? {};
    const need = rda ?? ai ?? Number.POSITIVE_INFINITY;
    return per100g !== undefined && (per100g * 100) / Math.max(energyKcal, MIN_DENSITY_KCAL) >= need / 10;
  }).length;
}
