const PLAIN_NUMBER = /^(?:\d+(?:\.\d*)?|\.\d+)$/;

/** A typed amount in Latin or Arabic digits; null for all that isn't a plain number of at least 0. */
export function parseLocalizedNumber(text: string): number | null {
  const latin = text
    .trim()
    .replace(/[٠-٩۰-۹]/g, latinDigit)
    .replaceAll('٫', '.')
    .replaceAll('٬', '');
  if (!PLAIN_NUMBER.test(latin)) return null;
  const value = Number(latin);
  return Number.isFinite(value) ? value : null;
}

/** The code of each digit of both systems ends with its value. */
const latinDigit = (digit: string) => String(digit.charCodeAt(0) & 0xf);
