export const clamp = (value: number, low: number, high: number): number =>
  Math.min(high, Math.max(low, value));

/** To one decimal; halves go up, below zero too. */
export const round1 = (value: number): number => Math.round(value * 10) / 10;

/** To two decimals; halves go up, below zero too. */
export const round2 = (value: number): number => Math.round(value * 100) / 100;

export const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

/** NaN for an empty list. */
export const mean = (values: readonly number[]): number => sum(values) / values.length;

/** NaN for an empty list. */
export function median(values: readonly number[]): number {
  // These sort as numbers by themselves, which spares a phone the many calls of a rule.
  const sorted = new Float64Array(values).sort();
  const middle = Math.floor(sorted.length / 2);
  const upper = sorted[middle] ?? Number.NaN;
  return sorted.length % 2 === 1 ? upper : ((sorted[middle - 1] ?? Number.NaN) + upper) / 2;
}

/** A value in Arabic-Indic digits; a decimal point stays as it is. */
export const arabicDigits = (value: number | string): string =>
  String(value).replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'.charAt(Number(digit)));

/** Text with the digits of Arabic and Persian keyboards as 0 to 9. The code of each ends with its value. */
export const latinDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf));

/** A whole number with its thousands apart: "2,200" and, with Arabic digits, "٢٬٢٠٠". */
export const wholeNumber = (value: number): string =>
  String(Math.round(value)).replace(/\B(?=(?:\d{3})+$)/g, ',');
export const arabicWholeNumber = (value: number): string =>
  arabicDigits(wholeNumber(value).replaceAll(',', '٬'));

/** Whether all numbers in a record are finite: JSON would turn the others into null, without a word. */
export function hasOnlyFiniteNumbers(value: unknown): boolean {
  if (typeof value === 'number') return Number.isFinite(value);
  return typeof value !== 'object' || value === null || Object.values(value).every(hasOnlyFiniteNumbers);
}
