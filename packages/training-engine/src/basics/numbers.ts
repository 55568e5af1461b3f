import { arabicDigits } from '@velmo/contracts';

export { arabicDigits, clamp, mean, median, round1, round2 } from '@velmo/contracts';

export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;
export const WEEK_MS = 7 * DAY_MS;

export const roundTo5 = (value: number): number => Math.round(value / 5) * 5;

/** Whether a value is a number, and neither infinite nor NaN. */
export const finite = (value: unknown): value is number => Number.isFinite(value);

/** A value in Arabic-Indic digits, with "٫" before its decimals. */
export const arNum = (value: number | string): string => arabicDigits(value).replace('.', '٫');
