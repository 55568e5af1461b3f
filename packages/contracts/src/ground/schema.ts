import * as z from 'zod/mini';

// The phone's engine can't generate code at run time.
z.config({ jitless: true });

/** Refuses a record with a key that it doesn't declare. The usual form. */
export const closedRecord = z.strictObject;

/** Keeps undeclared keys, unchanged. */
export const openRecord = z.looseObject;

/** Drops undeclared keys. */
export const lenientRecord = z.object;

/** A text of `min` to `max` UTF-16 code units. */
export const text = (min: number, max: number) => z.string().check(unitsIn(min, max));

/** As `text`, without the white space at both ends, which doesn't count. */
export const trimmedText = (min: number, max: number) => z.string().check(z.trim(), unitsIn(min, max));

/**
 * A name that others read. Over several lines, or turned round, it could pass for words of the app, and piled accents
 * would cover these; one that nobody sees is none.
 */
export const shownName = (min: number, max: number) =>
  z.string().check(
    z.overwrite((name) => {
      const shown = name.replace(UNSEEN, '').replace(PILED, '$1').replace(/\s+/g, ' ').trim();
      return SEEN.test(shown) ? shown : '';
    }),
    unitsIn(min, max),
  );

/** Characters that only turn the text around them, or do nothing. Those that join letters or emoji aren't among them. */
const UNSEEN = /(?!\s)[\p{Cc}\u00ad\u115f\u1160\u200b\u202a-\u202e\u2060-\u2069\u2800\u3164\uffa0]/gu;
/** Not all that's left is marks, or what joins others. */
const SEEN = /[^\s\p{M}\p{Cf}]/u;
/** More marks on one letter than any language writes. */
const PILED = /(\p{M}{4})\p{M}+/gu;

// The library's own length checks count an emoji as one.
const unitsIn = (min: number, max: number) =>
  z.refine<string>(({ length }) => length >= min && length <= max);

/** A number from `min` to `max`, both included; fractions are welcome. */
export const numberIn = (min: number, max: number) => z.number().check(z.gte(min), z.lte(max));

/** A whole number from `min` to `max`, both included. */
export const integerIn = (min: number, max: number) => z.int().check(z.gte(min), z.lte(max));

export const positiveNumber = () => z.number().check(z.gt(0));

/** A list of `min` to `max` elements. */
export const listOf = <T extends z.core.$ZodType>(element: T, min: number, max: number) =>
  z.array(element).check(z.minLength(min), z.maxLength(max));

/** An instant with "Z" or a numeric offset, such as "2026-03-01T18:30:00.000Z". */
export const dateTime = () => z.iso.datetime({ offset: true });

/** An instant that must be written in UTC, with "Z". */
export const utcDateTime = () => z.iso.datetime();

/** "2026-03-01", checked by its form alone. */
export const localDay = () => z.string().check(z.regex(/^\d{4}-\d{2}-\d{2}$/));

/** "18:30", on the 24-hour clock. */
export const clockTime = () => z.string().check(z.regex(/^([01]\d|2[0-3]):[0-5]\d$/));

/** Two upper-case letters, such as "EG". */
export const countryCode = () => z.string().check(z.regex(/^[A-Z]{2}$/));

/** A text in Egyptian Arabic and English; the English text is also the key of language packs. */
export type LocalizedText = { readonly ar: string; readonly en: string };

/** Gives the text that the user reads of the two, as the app's settings have it. */
export type ChooseText = (ar: string, en: string) => string;

/** A text pair, each text of `min` to `max` code units. */
export const localizedText = (min: number, max: number) =>
  closedRecord({ ar: text(min, max), en: text(min, max) });

/** Whether no two items share a key. */
export function allUnique<T>(items: readonly T[], keyOf: (item: T) => unknown = (item) => item): boolean {
  return new Set(items.map(keyOf)).size === items.length;
}

export const uuidSchema = z.uuid();
