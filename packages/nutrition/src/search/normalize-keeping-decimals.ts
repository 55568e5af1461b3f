import { normalizeFoodSearch } from './normalize-food-search';

const EASTERN_DIGITS = /[\u0660-\u0669\u06f0-\u06f9]/g;
const DECIMAL = /(\d+[.٫]\d+)/;

/** Folds a text as `normalizeFoodSearch` does, but leaves decimal numbers whole: "٢٫٥ كيلو" becomes "2.5 كيلو". */
export function normalizeKeepingDecimals(text: string): string {
  return text
    .replace(EASTERN_DIGITS, (digit) => String(digit.charCodeAt(0) & 0xf))
    .split(DECIMAL)
    .map((piece) => (DECIMAL.test(piece) ? piece.replace('٫', '.') : normalizeFoodSearch(piece)))
    .filter(Boolean)
    .join(' ');
}
