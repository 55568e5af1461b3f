import type { UsdaFood } from './tables';

/**
 * The share of its protein that a body takes up, by what the food is. Means measured in people, from "Energy and protein
 * requirements" (FAO/WHO/UNU, WHO Technical Report Series 724, 1985).
 */
const SHARES: readonly (readonly [RegExp, number])[] = [
  [/^eggs?\b/i, 0.97],
  [/^(?:milk|cheese|yogurt|cream|whey)\b/i, 0.95],
  [/\bpeanuts?\b/i, 0.94],
  [/^(?:soy|tofu|soybeans?)\b/i, 0.86],
  [/\b(?:whole[- ]wheat|whole[- ]grain|bulgur|oats?|oatmeal)\b/i, 0.86],
  [/^rice\b/i, 0.88],
  [/^(?:corn|cornmeal|hominy)\b/i, 0.85],
  [/^peas\b/i, 0.88],
];
const GROUP_SHARES: Readonly<Record<string, number>> = {
  'Dairy and Egg Products': 0.95,
  'Poultry Products': 0.94,
  'Beef Products': 0.94,
  'Lamb, Veal, and Game Products': 0.94,
  'Finfish and Shellfish Products': 0.94,
  'Sausages and Luncheon Meats': 0.94,
  'Legumes and Legume Products': 0.78,
  'Cereal Grains and Pasta': 0.96,
  'Baked Products': 0.96,
  'Breakfast Cereals': 0.77,
};
/** The report has no single vegetables, fruit or nuts; a diet of rice and beans comes to this. */
const OTHER_PLANTS_SHARE = 0.78;

export function digestibleShare({ name, group }: UsdaFood): number {
  const named = SHARES.find(([pattern]) => pattern.test(name));
  return named?.[1] ?? GROUP_SHARES[group] ?? OTHER_PLANTS_SHARE;
}
