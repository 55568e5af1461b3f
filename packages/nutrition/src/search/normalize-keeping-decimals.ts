/*
 * Turns fractions into decimals first, then folds only what stands between decimal numbers, since
 * folding would make a space of the point.
 */
import { latinDigits } from '@velmo/contracts';
import { normalizeFoodSearch } from './normalize-food-search';

const SIGNS: Readonly<Record<string, string>> = {
  '½': '1/2',
  '¼': '1/4',
  '¾': '3/4',
  '⅓': '1/3',
  '⅔': '2/3',
};
const FRACTION =
  /(?:(\d+) ?)?(?<!\/)([½¼¾⅓⅔]|(?<!\d)(?:1\/[2-8]|2\/[35]|3\/[458]|4\/5|5\/[68]|7\/8))(?![\d/])/g;
const withFraction = (_: string, whole = '0', sign: string): string => {
  const [part, of] = (SIGNS[sign] ?? sign).split('/').map(Number) as [number, number];
  // "1 ½" gives 1 + 1 / 2 = 1.5, and "⅔" without a whole number 0.67. The spaces keep it apart
  // from a unit written right behind it.
  return ` ${Math.round(100 * (Number(whole) + part / of)) / 100} `;
};
/**
 * The group makes `split` keep the numbers as pieces of their own.
 */
const DECIMAL = /(\d+[.٫]\d+)/;

/** Folds a text as `normalizeFoodSearch` does, but leaves decimal numbers whole: "٢٫٥ كيلو" becomes "2.5 كيلو". */
export function normalizeKeepingDecimals(text: string): string {
  return latinDigits(text)
    .replace(FRACTION, withFraction)
    .split(DECIMAL)
    .map((piece) => (DECIMAL.test(piece) ? piece.replace('٫', '.') : normalizeFoodSearch(piece)))
    .filter(Boolean)
    .join(' ');
}
