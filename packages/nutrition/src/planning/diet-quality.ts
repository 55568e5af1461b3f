import { type LocalizedText, round2 } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { type MainIngredient, mainIngredientOf } from '../foods/plate-traits';
import { type GradeLetter, gradeFood, gradeRank } from './food-grade';

export type EatenFood = { readonly food: FoodRecord; readonly grams: number };

export type DietQualitySummary = {
  /** Of the graded energy. */
  readonly energyShare: Readonly<Record<GradeLetter, number>>;
  /** Weighted by energy, 0 for all A; null when no energy has a grade. */
  readonly averageRank: number | null;
  readonly eatLess: readonly EatLess[];
  readonly eatMore: readonly EatMore[];
};

export type EatLess = {
  readonly foodId: string;
  readonly name: LocalizedText;
  readonly kcal: number;
  readonly grade: 'D' | 'E';
};

export type EatMoreCode = 'VEGETABLES' | 'FRUIT' | 'LEGUMES' | 'WHOLE_GRAINS' | 'FISH';
export type EatMore = LocalizedText & {
  readonly code: EatMoreCode;
  /** The foods that the text names, or one that stands for them: who can't eat them isn't given the advice. */
  readonly namedFoodIds: readonly string[];
};

type FoodKind = EatMore & {
  readonly includes: (food: FoodRecord) => boolean;
  /** The grams a day below which there is too little; 0 asks for any at all. */
  readonly gramsPerDay: number;
  /** A shorter time tells nothing. */
  readonly minDays: number;
};

const MAX_EAT_LESS = 3;

const isIn =
  (...groups: readonly string[]) =>
  ({ meta }: FoodRecord) =>
    groups.includes(meta?.group ?? '');
const plays = (food: FoodRecord, ...roles: readonly string[]) =>
  roles.some((role) => food.meta?.roles.includes(role));

/** Koshary is a meal of legumes, and a fish sandwich one of fish. */
const isMostly = (food: FoodRecord, ...ingredients: readonly MainIngredient[]) =>
  ingredients.some((ingredient) => mainIngredientOf(food) === ingredient);

const FOOD_KINDS: readonly FoodKind[] = [
  {
    code: 'VEGETABLES',
    ar: 'خضار أكتر (طبق سلطة أو خضار مطبوخ مع كل وجبة)',
    en: 'More vegetables (a salad or cooked vegetables with each meal)',
    namedFoodIds: ['cucumber'],
    includes: (food) => isIn('vegetables', 'salad')(food) || plays(food, 'veg', 'salad'),
    gramsPerDay: 240,
    minDays: 1,
  },
  {
    code: 'FRUIT',
    ar: 'فاكهة أكتر (حصتين في اليوم)',
    en: 'More fruit (2 portions a day)',
    namedFoodIds: ['apple'],
    includes: (food) => isIn('fruits')(food) || plays(food, 'fruit'),
    gramsPerDay: 160,
    minDays: 1,
  },
  {
    code: 'LEGUMES',
    ar: 'بقوليات (فول، عدس، حمص): رخيصة وفيها ألياف وبروتين',
    en: 'Legumes (fava beans, lentils, chickpeas): cheap fibre and protein',
    namedFoodIds: ['fava-stewed', 'lentils-boiled', 'chickpeas-boiled'],
    includes: (food) => isIn('legumes')(food) || isMostly(food, 'fava', 'lentil', 'chickpea', 'bean'),
    gramsPerDay: 0,
    minDays: 1,
  },
  {
    code: 'WHOLE_GRAINS',
    ar: 'حبوب كاملة (عيش بلدي سن، شوفان، برغل)',
    en: 'Whole grains (whole-wheat baladi bread, oats, bulgur)',
    namedFoodIds: ['bread-baladi', 'oats'],
    includes: ({ dietaryTags }) => dietaryTags.includes('whole_grain'),
    gramsPerDay: 0,
    minDays: 1,
  },
  {
    code: 'FISH',
    ar: 'سمك مرة أو مرتين في الأسبوع',
    en: 'Fish once or twice a week',
    namedFoodIds: ['tuna-canned-water'],
    includes: (food) => isIn('fish_seafood')(food) || isMostly(food, 'fish'),
    gramsPerDay: 0,
    minDays: 7,
  },
];

/** How good the eaten or planned foods of some days are together, and what would better them. */
export function dietQualitySummary(items: readonly EatenFood[], days = 1): DietQualitySummary {
  const energy: Record<GradeLetter, number> = { A: 0, B: 0, C: 0, D: 0, E: 0 };
  const eatLess = new Map<string, EatLess>();
  for (const { food, grams } of items) {
    const kcal = ((food.nutrientsPer100g.energyKcal ?? 0) * grams) / 100;
    const { grade } = gradeFood(food);
    if (grade === null || kcal <= 0) continue;
    energy[grade] += kcal;
    if (grade !== 'D' && grade !== 'E') continue;
    const known = eatLess.get(food.id) ?? {
      foodId: food.id,
      name: { ar: food.names.ar, en: food.names.en },
      kcal: 0,
      grade,
    };
    eatLess.set(food.id, { ...known, kcal: known.kcal + kcal });
  }
  return {
    ...sharesOf(energy),
    eatLess: [...eatLess.values()]
      .sort((one, other) => other.kcal - one.kcal)
      .slice(0, MAX_EAT_LESS)
      .map((entry) => ({ ...entry, kcal: Math.round(entry.kcal) })),
    eatMore: lackingKinds(items, Math.max(1, days)),
  };
}

function sharesOf(
  energy: Readonly<Record<GradeLetter, number>>,
): Pick<DietQualitySummary, 'energyShare' | 'averageRank'> {
  const entries = Object.entries(energy) as [GradeLetter, number][];
  const totalKcal = entries.reduce((sum, [, kcal]) => sum + kcal, 0);
  if (totalKcal === 0) return { energyShare: energy, averageRank: null };
  const ranked = entries.reduce((sum, [grade, kcal]) => sum + kcal * gradeRank(grade), 0);
  const shares = entries.map(([grade, kcal]) => [grade, round2(kcal / totalKcal)]);
  return { energyShare: Object.fromEntries(shares), averageRank: round2(ranked / totalKcal) };
}

/** A food of the user's own has no group: it may be of any kind, such as their salad or their fish. */
function lackingKinds(items: readonly EatenFood[], days: number): EatMore[] {
  return FOOD_KINDS.filter(({ includes, gramsPerDay, minDays }) => {
    const mayBe = (food: FoodRecord) => food.meta === undefined || includes(food);
    const grams = items.reduce((sum, item) => sum + (mayBe(item.food) ? item.grams : 0), 0);
    return days >= minDays && (gramsPerDay > 0 ? grams / days < gramsPerDay : grams === 0);
  }).map(({ code, ar, en, namedFoodIds }) => ({ code, ar, en, namedFoodIds }));
}
