import { round2 } from '@velmo/contracts';
import { entryText, parseNumeric } from '@velmo/localisation';
import type { KeypadRules } from './keypad-rules';

/** A press on the number pad that changes the text of a field. */
export type KeypadKey =
  | { readonly type: 'digit'; readonly digit: number }
  | { readonly type: 'decimal' }
  | { readonly type: 'backspace' }
  | { readonly type: 'step'; readonly direction: 1 | -1 };

/** How near to a step a value must lie to stand on it. */
const STEP_TOLERANCE = 0.000001;

/**
 * The text of a field after a press; the very same one when the field can't take the key. In a `fresh` field what is
 * typed replaces the value, while a step still goes on from it.
 */
export function applyKeypadKey(text: string, key: KeypadKey, rules: KeypadRules, fresh = false): string {
  if (key.type === 'step') return stepKeypadValue(text, key.direction, rules);
  const base = fresh ? '' : normalizeKeypadValue(text);
  switch (key.type) {
    case 'backspace':
      return base.slice(0, -1);
    case 'decimal':
      return rules.decimals === 0 || base.includes('.') ? text : `${base || '0'}.`;
    case 'digit':
      return withDigit(base, key.digit, rules) ?? text;
  }
}

/**
 * The next of the loads that are there; beyond them, and elsewhere, the next value on the field's steps. One that lies between
 * two of them goes to the nearer end of its way.
 */
export function stepKeypadValue(
  text: string,
  direction: 1 | -1,
  { min, max, step, loads = [] }: KeypadRules,
): string {
  const typed = Number(normalizeKeypadValue(text));
  const load =
    direction > 0
      ? loads.find((each) => each > typed + STEP_TOLERANCE)
      : loads.findLast((each) => each < typed - STEP_TOLERANCE);
  if (load !== undefined) return formatKeypadNumber(load);
  const size = step > 0 ? step : 1;
  const steps = (Number.isFinite(typed) ? typed : 0) / size;
  const nearest = Math.round(steps);
  const next =
    Math.abs(steps - nearest) < STEP_TOLERANCE
      ? nearest + direction
      : direction > 0
        ? Math.ceil(steps)
        : Math.floor(steps);
  return formatKeypadNumber(Math.min(max, Math.max(min, next * size)));
}

/** A field's text in Latin digits with a point, whatever it was typed in. */
export const normalizeKeypadValue = (text: string): string => entryText(text.trim()).replaceAll(',', '.');

export const formatKeypadNumber = (value: number): string => String(round2(value));

/** The number in a field when it is saved, or null. Who deletes decimals leaves their point behind. */
export const typedNumber = (text: string, min: number, max: number): number | null =>
  parseNumeric(text.trim().replace(/[.,٫]$/, ''), min, max);

function withDigit(base: string, digit: number, { decimals, max }: KeypadRules): string | null {
  if (!Number.isInteger(digit) || digit < 0 || digit > 9) return null;
  const [, fraction] = base.split('.');
  if (fraction !== undefined && fraction.length >= decimals) return null;
  const typed = base === '0' ? String(digit) : base + digit;
  return Number(typed) > max ? null : typed;
}
