import { latinDigits } from '@velmo/contracts';
import { normalizeFoodSearch } from './normalize-food-search';

const FRACTIONS: ReadonlyMap<string, number> = new Map([
  ['½', 0.5],
  ['1/2', 0.5],
  ['¼', 0.25],
  ['1/4', 0.25],
  ['¾', 0.75],
  ['3/4', 0.75],
  ['⅓', 0.33],
  ['1/3', 0.33],
  ['⅔', 0.67],
  ['2/3', 0.67],
]);
const FRACTION = /(?:(\d+) ?)?(?<!\/)([½¼¾⅓⅔]|(?<!\d)(?:1\/[234]|2\/3|3\/4))(?![\d/])/g;
const DECIMAL = /(\d+[.٫]\d+)/;

/** Folds a text as `normalizeFoodSearch` does, but leaves decimal numbers whole: "٢٫٥ كيلو" becomes "2.5 كيلو". */
export function normalizeKeepingDecimals(text: string): string {
  return latinDigits(text)
    .replace(FRACTION, (_, whole = '0', sign: string) => ` ${Number(whole) + (FRACTIONS.get(sign) ?? 0)} `)
    .split(DECIMAL)
    .map((piece) => (DECIMAL.test(piece) ? piece.replace('٫', '.') : normalizeFoodSearch(piece)))
    .filter(Boolean)
    .join(' ');
}
