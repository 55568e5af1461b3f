import type { FoodRecord } from '../foods/food';
import type { HandMeasureId } from './portion-guide';

type MeasuredFood = Pick<FoodRecord, 'names' | 'aliases' | 'meta'>;
type PortionKind = keyof typeof HAND_PORTION_GRAMS;

/** A woman's hand holds so much of a man's. */
const FEMALE_SHARE = 0.85;

/** The grams of each measure that suits a kind of food, in the order in which they are offered. */
const HAND_PORTION_GRAMS = {
  protein: { palm: 100, fist: 140, cupped_hand: 60 },
  cheese: { two_fingers: 30, palm: 60, thumb: 20 },
  grain: { fist: 160, cupped_hand: 80 },
  pasta: { fist: 140, cupped_hand: 70 },
  legume: { fist: 170, cupped_hand: 85 },
  veg: { fist: 120, cupped_hand: 60 },
  leafy: { fist: 40, cupped_hand: 20 },
  fruit: { fist: 150, cupped_hand: 75 },
  cereal: { fist: 35, cupped_hand: 20 },
  nuts: { cupped_hand: 30, thumb: 10, fist: 120 },
  fat: { thumb: 14, thumb_tip: 4.5 },
  nut_butter: { thumb: 16, thumb_tip: 5 },
  sweetener: { thumb: 20, thumb_tip: 7 },
  stew: { fist: 230, cupped_hand: 115 },
  /** Breads, sandwiches and other things that are counted. */
  piece: {},
  other: { fist: 150, cupped_hand: 75, palm: 100, thumb: 15, thumb_tip: 5 },
} satisfies Record<string, Partial<Record<HandMeasureId, number>>>;

const KIND_OF_DISH: Readonly<Record<string, PortionKind>> = {
  bread: 'piece',
  sandwich: 'piece',
  pastry: 'piece',
  dessert: 'piece',
  snack: 'piece',
  drink: 'piece',
  fast_food: 'piece',
  sauce_dip: 'fat',
};

const KIND_OF_GROUP: Readonly<Record<string, PortionKind>> = {
  cheese: 'cheese',
  meat: 'protein',
  poultry: 'protein',
  fish_seafood: 'protein',
  nuts_seeds: 'nuts',
  dried_fruit: 'nuts',
  breakfast_cereals: 'cereal',
  pasta_noodles: 'pasta',
  pasta_noodle: 'pasta',
  grains: 'grain',
  rice_grain: 'grain',
  legumes: 'legume',
  fruits: 'fruit',
};

/** Asked only when no leafy name was found. */
const KIND_OF_PLANT_GROUP: Readonly<Record<string, PortionKind>> = {
  vegetables: 'veg',
  salad: 'veg',
  side: 'veg',
  stew: 'stew',
  soup: 'stew',
  main: 'stew',
};

const PROTEIN_ICONS = ['chicken', 'meat', 'fish'];
const NUT_BUTTERS = /peanut butter|tahini|tahina|nut butter|halawa|halva/;
const FATS = /\boil\b|ghee|butter|samna/;
const SWEETENERS = /honey|sugar|syrup|molasses|jam/;
const LEAVES = /lettuce|spinach|arugula|rocca|leaves|salad greens|parsley|herb/;

/** The measures that suit a food; none for one that is counted. */
export const handMeasuresFor = (food: MeasuredFood): HandMeasureId[] =>
  Object.keys(HAND_PORTION_GRAMS[kindOf(food)]) as HandMeasureId[];

/** About how much so many hands of a food weigh; null when the measure doesn't suit it. */
export function handPortionGrams(
  food: MeasuredFood,
  measure: HandMeasureId,
  count: number,
  sex = 'male',
): { readonly grams: number; readonly range: readonly [number, number] } | null {
  const gramsOf: Partial<Record<HandMeasureId, number>> = HAND_PORTION_GRAMS[kindOf(food)];
  const each = gramsOf[measure];
  if (each === undefined || !Number.isFinite(count) || count <= 0) return null;
  const grams = Math.round(each * count * (sex === 'female' ? FEMALE_SHARE : 1));
  return { grams, range: [Math.round(grams * 0.75), Math.round(grams * 1.25)] };
}

function kindOf({ names, aliases, meta }: MeasuredFood): PortionKind {
  const group = meta?.group ?? '';
  if (meta?.kind === 'dish') return KIND_OF_DISH[group] ?? 'stew';
  const text = [names.en, ...aliases].join(' ').toLowerCase();
  if (NUT_BUTTERS.test(text)) return 'nut_butter';
  if (group === 'oils_fats' || FATS.test(text)) return 'fat';
  if (SWEETENERS.test(text)) return 'sweetener';
  if (group !== 'cheese' && PROTEIN_ICONS.includes(meta?.icon ?? '')) return 'protein';
  return KIND_OF_GROUP[group] ?? (LEAVES.test(text) ? 'leafy' : (KIND_OF_PLANT_GROUP[group] ?? 'other'));
}
