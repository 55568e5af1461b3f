import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { CUP, HANDFUL, SPOON } from './measures';
import type { NamedPortion, SizedAmount } from './named-portions';

const CUP_ML = 240;
const SMALL_CUP_ML = 90;
const BITE_GRAMS = 20;
const LADLE_GRAMS = 110;
/** Of mashed potatoes or rice */
const SCOOP_GRAMS = 70;
const BITES: ReadonlySet<string | undefined> = new Set(['لقمه', 'مكعب']);
export const LARGE_SPOON_ML = 15;
export const SMALL_SPOON_ML = 5;
/** Of what is cooked */
const HEAPED_SPOON_GRAMS = 25;
const POURED: ReadonlySet<string> = new Set(['drink', 'soup', 'sauce_dip']);
/** Pieces leave room between them. */
const LOOSE: ReadonlySet<string> = new Set([
  'fruits',
  'dried_fruit',
  'vegetables',
  'rice_grain',
  'pasta_noodle',
  'meat',
  'poultry',
  'fish_seafood',
  'cheese',
  'nuts_seeds',
  'salad',
  'side',
  'main',
  'snacks',
  'legumes',
  'breakfast_cereals',
]);
const FILLED_SHARE = 0.65;
/** Their sauce fills it. */
const COOKED_DISH = /^(?:rice_grain|pasta_noodle|main|side)$/;
const FILLED_BY_A_DISH = 0.85;
const HANDFUL_GRAMS = 40;
const HANDFUL_OF_A_CUP = 0.5;

/** What one eats little of at once comes in jars and packets that hold much more. */
const PACKED: ReadonlyMap<string | undefined, number> = new Map([
  ['علبه', 250],
  ['برطمان', 350],
  ['كيس', 70],
]);
/** A tin of it is two plates. */
const SOUP_TIN = 400;
const PUNNET = 200;
const SOLD_PACKED: ReadonlySet<string> = new Set([
  'sweets',
  'condiments',
  'snacks',
  'nuts_seeds',
  'oils_fats',
]);

/** What a cup, a spoon or a handful of anything weighs. */
export function usualGrams(
  { measure, quantity }: SizedAmount,
  food: FoodRecord,
  portions: readonly NamedPortion[],
): number | undefined {
  const { densityGPerMl = 1, meta } = food;
  const usual = defaultServingGrams(food);
  const portionIn = (wanted: string) =>
    portions.find((portion) => portion.measure === wanted && !portion.size)?.one;
  // An espresso fills no more than its own cup, and a protein powder none.
  const isOfOwnCup = meta?.group === 'drinks' ? usual < SMALL_CUP_ML : meta?.group === 'protein_products';
  if (measure === CUP && isOfOwnCup && !food.densityGPerMl) return usual;
  if (measure === CUP) {
    const handful = portionIn(HANDFUL);
    if (handful) return handful / HANDFUL_OF_A_CUP;
    const isCooked = meta?.kind === 'dish' && COOKED_DISH.test(meta.group);
    const loose = isCooked ? FILLED_BY_A_DISH : FILLED_SHARE;
    return CUP_ML * densityGPerMl * (LOOSE.has(meta?.group ?? '') ? loose : 1);
  }
  if (measure === 'فنجان') return Math.min(SMALL_CUP_ML * densityGPerMl, usual);
  if (BITES.has(measure)) return BITE_GRAMS;
  if (measure === 'كبشه') return LADLE_GRAMS;
  if (measure === 'سكوب' && meta?.kind === 'dish') return SCOOP_GRAMS;
  const cup = portionIn(CUP);
  if (measure === HANDFUL) return cup ? cup * HANDFUL_OF_A_CUP : HANDFUL_GRAMS;
  if (measure === 'علبه' && meta?.group === 'soup') return SOUP_TIN;
  const isGrown = meta?.group === 'fruits' || meta?.group === 'vegetables';
  if (isGrown && (measure === 'كيس' || (measure === 'علبه' && meta.group === 'fruits'))) return PUNNET;
  const packed = PACKED.get(measure);
  // Half a box of cheese is half of what was bought.
  const isPartOfBox = quantity < 1 && meta?.group === 'cheese';
  if (packed && (isPartOfBox || measure === 'برطمان' || SOLD_PACKED.has(meta?.group ?? ''))) return packed;
  if (measure !== SPOON) return undefined;
  const isHeaped = meta?.kind === 'dish' && !POURED.has(meta.group);
  if (isHeaped) return HEAPED_SPOON_GRAMS;
  // Cereals and nuts fill it as they do a cup.
  const isLight = cup && LOOSE.has(meta?.group ?? '') && food.state !== 'cooked';
  return LARGE_SPOON_ML * (isLight ? cup / CUP_ML : densityGPerMl);
}
