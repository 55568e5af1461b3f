export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;
export const WEEK_MS = 7 * DAY_MS;

export const clamp = (value: number, low: number, high: number): number =>
  Math.min(high, Math.max(low, value));

/** Whether a value is a number, and neither infinite nor NaN. */
export const finite = (value: unknown): value is number => Number.isFinite(value);

/** To one decimal; halves go up, below zero too. */
export const round1 = (value: number): number => Math.round(value * 10) / 10;

/** To two decimals; halves go up, below zero too. */
export const round2 = (value: number): number => Math.round(value * 100) / 100;

/** NaN for an empty list. */
export const mean = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/** NaN for an empty list. */
export function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = Math.floor(sorted.length / 2);
  const upper = sorted[middle] ?? Number.NaN;
  return sorted.length % 2 === 1 ? upper : ((sorted[middle - 1] ?? Number.NaN) + upper) / 2;
}

/** A value in Arabic-Indic digits, with "٫" before its decimals. */
export const arNum = (value: number | string): string => arabicDigits(value).replace('.', '٫');

/** A value in Arabic-Indic digits; a decimal point stays as it is. */
export const arabicDigits = (value: number | string): string =>
  String(value).replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'.charAt(Number(digit)));
