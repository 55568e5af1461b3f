import { latinDigits } from '@velmo/contracts';

const PLAIN_NUMBER = /^(?:\d+(?:\.\d*)?|\.\d+)$/;

/** A typed amount in Latin or Arabic digits; null for all that isn't a plain number of at least 0. */
export function parseLocalizedNumber(text: string): number | null {
  const latin = latinDigits(text.trim()).replaceAll('٫', '.').replaceAll('٬', '');
  if (!PLAIN_NUMBER.test(latin)) return null;
  const value = Number(latin);
  return Number.isFinite(value) ? value : null;
}
