/** Reads the values of a reply, in which any field may be missing or of any type. */
import { cutText, isRecord } from '@velmo/contracts';

export type ReplyRecord = Readonly<Record<string, unknown>>;

export const recordIn = (value: unknown): ReplyRecord | undefined => (isRecord(value) ? value : undefined);

export function textsIn(value: unknown): string[] {
  return Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];
}

/** One line of text, or null for none. */
export function cleanText(value: unknown, maxLength = 200): string | null {
  const text = Array.isArray(value) ? textsIn(value).join(', ') : value;
  if (typeof text !== 'string') return null;
  return cutText(text.trim().replace(/\s+/g, ' '), maxLength) || null;
}

/** A number from 0 to a cap, or null for anything else. */
export function amountIn(value: unknown, cap: number): number | null {
  const isNumberText = typeof value === 'string' && /^\s*\d+(?:[.,]\d+)?\s*$/.test(value);
  const amount = isNumberText ? Number(value.replace(',', '.')) : value;
  return typeof amount === 'number' && amount >= 0 && amount <= cap ? amount : null;
}
