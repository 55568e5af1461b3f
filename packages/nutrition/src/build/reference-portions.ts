import type { PortionRow } from '../foods/food-documents';
import type { UsdaFood } from './tables';

/**
 * American portions that an Arab kitchen knows too, as patterns of the source's text with what to call them. Pounds,
 * ounces, inches and what butchers count in stay out. The first pattern that fits names the portion.
 */
const PORTIONS: readonly (readonly [RegExp, string, string])[] = [
  [/^1 cup\b/, '1 cup', 'كوباية'],
  [/^0\.5 cup\b/, 'half a cup', 'نص كوباية'],
  [/^1 (?:tbsp|tablespoon)\b/i, '1 tablespoon', 'معلقة أكل'],
  [/^2 tbsp\b/i, '2 tablespoons', 'معلقتين أكل'],
  [/^1 (?:tsp|teaspoon)\b/i, '1 teaspoon', 'معلقة صغيرة'],
  [/^1 small\b/, '1 small', 'واحدة صغيرة'],
  [/^1 medium\b/, '1 medium', 'واحدة وسط'],
  [/^1 large\b/, '1 large', 'واحدة كبيرة'],
  [/^1 (?:fruit|pepper|onion|tomato|potato|root|ear|pod|plum|whole)\b/, '1 piece', 'واحدة'],
  [/^1 egg\b/, '1 egg', 'بيضة'],
  [/^1 half\b/, '1 half', 'نص واحدة'],
  [/^1 leaf\b/, '1 leaf', 'ورقة'],
  [/^1 (?:stalk|spear)\b/, '1 stalk', 'عود'],
  [/^1 slice\b/, '1 slice', 'شريحة'],
  [/^1 fillet\b/, '1 fillet', 'فيليه'],
  [/^1 (?:steak|cutlet)\b/, '1 steak', 'ستيك'],
  [/^1 chop\b/, '1 chop', 'ريشة'],
  [/^1 patty\b/, '1 patty', 'قرص'],
  [/^1 thigh\b/, '1 thigh', 'ورك'],
  [/^1 drumstick\b/, '1 drumstick', 'دبوس'],
  [/^1 wing\b/, '1 wing', 'جناح'],
  [/^0\.5 breast\b/, 'half a breast', 'نص صدر'],
  [/^1 (?:link|frankfurter)\b/, '1 sausage', 'صباع سجق'],
  [/^1 (?:sandwich|each taco|item)\b/, '1 piece', 'واحدة'],
  [/^1 (?:cookie|cracker|wafer|biscuit)\b/, '1 biscuit', 'بسكوتة'],
  [/^1 (?:cake|muffin|doughnut|pastry|pancake|bagel|tortilla|croissant|roll|toast)\b/, '1 piece', 'واحدة'],
  [/^1 (?:bar|stick)\b/, '1 bar', 'صباع'],
  [/^1 piece\b/, '1 piece', 'حتة'],
  [/^1 (?:packet|bag|box)\b/, '1 packet', 'كيس'],
  [/^1 container\b/, '1 pot', 'علبة'],
  [/^1 can\b/, '1 can', 'علبة'],
  [/^1 (?:NLEA )?serving\b/, '1 serving', 'حصة'],
  [/^3 oz\b/, '1 serving', 'حصة'],
];
/** Weighed from a raw piece or with its bone: the grams aren't those that the name makes one think of. */
const MISLEADING = /yield|refuse|with ice|cubic|unprepared|undiluted|raw meat/i;
const MOST_PORTIONS = 4;
const HEAVIEST_G = 400;

/** A food's household portions; none for what only goes into other food. */
export function referencePortions({ name, p = [] }: UsdaFood): PortionRow[] {
  if (/\bingredient\b.*\)/i.test(name)) return [];
  const portions = new Map<string, PortionRow>();
  for (const [text, grams] of p) {
    const portion = PORTIONS.find(([pattern]) => pattern.test(text));
    if (!portion || MISLEADING.test(text) || grams > HEAVIEST_G || grams <= 0) continue;
    const [, en, ar] = portion;
    if (!portions.has(en)) portions.set(en, [`p${portions.size}`, en, ar, grams]);
  }
  return [...portions.values()].slice(0, MOST_PORTIONS);
}
