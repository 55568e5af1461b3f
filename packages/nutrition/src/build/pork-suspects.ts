import type { UsdaFood } from './tables';

/** What Americans make of pork unless they say otherwise. */
const USUALLY_PORK =
  /\b(?:sausages?|frankfurters?|wieners?|hot ?dogs?|bologna|salami|mortadella|pepperoni|luncheon|lunch ?meat|cold cuts?|bacon|chitterlings|head cheese|souse|scrapple|spam|liverwurst)\b/i;
const OTHER_MEAT = /\b(?:beef|veal|chicken|turkey|poultry|lamb|meatless|vegetarian|soy|plant-based|tofu)\b/i;
const BUNS = /\b(?:hamburger|burger)s? (?:or|and) hot ?dogs?(?: buns?| rolls?)?\b|\bhot ?dog buns?\b/gi;

/** Whether a food is a sausage or cold cut, or has one in it, whose meat nobody names. */
export function mayBePork({ name, more = '' }: Pick<UsdaFood, 'name' | 'more'>): boolean {
  const text = `${name} | ${more}`.replace(BUNS, ' ');
  return USUALLY_PORK.test(text) && !OTHER_MEAT.test(text);
}
