import type { UsdaFood } from './tables';

/** What Americans make of pork unless they say otherwise. */
const USUALLY_PORK =
  /\b(?:sausages?|frankfurters?|wieners?|hot ?dogs?|bologna|salami|mortadella|pepperoni|luncheon|lunch ?meat|cold cuts?|bacon|chitterlings|head cheese|souse|scrapple|spam|liverwurst)\b/i;
/** Minced meat is often half pork, and these soups are cooked with ham. */
const OFTEN_WITH_PORK =
  /\b(?:meatballs?|with meat|meat[- ](?:filled|sauce)|salisbury steak|split pea soup|clam chowder, new england)\b/i;
const OTHER_MEAT = /\b(?:beef|veal|chicken|turkey|poultry|lamb|meatless|vegetarian|soy|plant-based|tofu)\b/i;
const BUNS = /\b(?:hamburger|burger)s? (?:or|and) hot ?dogs?(?: buns?| rolls?)?\b|\bhot ?dog buns?\b/gi;

/** Whether a food is, or has in it, a sausage, a cold cut or minced meat whose animal nobody names. */
export function mayBePork({ name, more = '' }: Pick<UsdaFood, 'name' | 'more'>): boolean {
  const text = `${name} | ${more}`.replace(BUNS, ' ');
  return (USUALLY_PORK.test(text) || OFTEN_WITH_PORK.test(text)) && !OTHER_MEAT.test(text);
}
