/*
 * Describes a change to the training around lifting: warm-up, cardio, mobility, stretching and
 * functional work. A table holds, for each numeric field, how to word an amount and, for most, how
 * to word 0. `describeMix` walks that table in order and skips the fields that the change leaves
 * out. The cardio style is a choice and not a number, so it has its own texts and only a marker in
 * the table.
 */
import type { CoachSettingsChange, LocalizedText } from '@velmo/contracts';
import { arabicNumber, countedText } from '@velmo/training-engine';

type MixChange = NonNullable<CoachSettingsChange['trainingMix']>;
/**
 * The names of the fields that hold numbers. Others map to `never`, which disappears from the
 * union when the mapped type is indexed, so `cardioStyle` can't be used as a `field`. `-?` keeps
 * undefined from slipping into the result through the optional keys.
 */
type NumberField = {
  [Key in keyof MixChange]-?: NonNullable<MixChange[Key]> extends number ? Key : never;
}[keyof MixChange];

type Line = {
  readonly field: NumberField;
  readonly some: (value: number) => LocalizedText;
  /** What 0 means, where it is no amount. */
  readonly none?: LocalizedText;
};

/** The lines of the extras around lifting, in the order in which they are read. */
export function describeMix(change: MixChange): LocalizedText[] {
  const { cardioStyle } = change;
  // Each entry returns a list of one line or none, and `flatMap` joins them, so no filtering is
  // needed afterwards.
  return LINES.flatMap((line) => {
    // The marker keeps the style's place between the cardio days and the session length.
    if (line === 'cardioStyle') return cardioStyle ? [CARDIO_STYLE[cardioStyle]] : [];
    const { [line.field]: value } = change;
    // Only a missing field is skipped. 0 has to go on, as it turns something off.
    if (value === undefined) return [];
    // A `warmupMinutes` of 0 reads "Warm-up before training: off", and 10 reads "Warm-up before
    // training: 10 min". Without a `none` text, 0 would be worded as an amount.
    return [value === 0 && line.none ? line.none : line.some(value)];
  });
}

const CARDIO_STYLE: Readonly<Record<NonNullable<MixChange['cardioStyle']>, LocalizedText>> = {
  intervals: { ar: 'نوع الكارديو: فترات (إنترفال)', en: 'Cardio style: intervals' },
  zone2: {
    ar: 'نوع الكارديو: هادي (تقدر تتكلم وانت بتعمله)',
    en: 'Cardio style: steady (you can still talk)',
  },
};

/**
 * Gives the Arabic text only; the English lines write "min" after the number themselves.
 */
const minutes = (count: number): string => countedText(count, 'minutes').ar;

/**
 * The order of this list is the order of the lines. A numeric field that isn't listed here would
 * get no line when it changes.
 */
const LINES: readonly (Line | 'cardioStyle')[] = [
  {
    field: 'warmupMinutes',
    some: (n) => ({ ar: `تسخين قبل التمرين: ${arabicNumber(n)} د`, en: `Warm-up before training: ${n} min` }),
    none: { ar: 'تسخين قبل التمرين: مقفول', en: 'Warm-up before training: off' },
  },
  {
    field: 'cooldownMinutes',
    some: (n) => ({ ar: `تهدئة وإطالة في الآخر: ${arabicNumber(n)} د`, en: `Cool-down stretches: ${n} min` }),
    none: { ar: 'تهدئة وإطالة في الآخر: مقفولة', en: 'Cool-down stretches: off' },
  },
  {
    field: 'cardioDaysPerWeek',
    some: (n) => ({ ar: `أيام الكارديو: ${arabicNumber(n)} في الأسبوع`, en: `Cardio days: ${n} a week` }),
    none: { ar: 'من غير أيام كارديو', en: 'Cardio days: none' },
  },
  'cardioStyle',
  {
    field: 'cardioSessionMinutes',
    // The one numeric entry without a text for 0.
    some: (n) => ({ ar: `مدة جلسة الكارديو: ${minutes(n)}`, en: `Cardio session: ${n} min` }),
  },
  {
    field: 'weeklyCardioMinutes',
    some: (n) => ({ ar: `هدف الكارديو: ${minutes(n)} في الأسبوع`, en: `Cardio target: ${n} min a week` }),
    none: {
      ar: 'من غير هدف كارديو أسبوعي (ولا تذكير بيه)',
      en: 'No weekly cardio target (and no reminders for it)',
    },
  },
  {
    field: 'mobilityBlockMinutes',
    some: (n) => ({
      ar: `مرونة في آخر التمرين: ${arabicNumber(n)} د`,
      en: `Mobility after training: ${n} min`,
    }),
    none: { ar: 'مرونة في آخر التمرين: مقفولة', en: 'Mobility after training: off' },
  },
  {
    field: 'mobilitySessionsPerWeek',
    some: (n) => ({ ar: `أيام مرونة: ${arabicNumber(n)} في الأسبوع`, en: `Mobility days: ${n} a week` }),
    none: { ar: 'من غير أيام مرونة', en: 'Mobility days: none' },
  },
  {
    field: 'stretchSessionsPerWeek',
    some: (n) => ({ ar: `أيام إطالة: ${arabicNumber(n)} في الأسبوع`, en: `Stretching days: ${n} a week` }),
    none: { ar: 'من غير أيام إطالة', en: 'Stretching days: none' },
  },
  {
    field: 'functionalBlockMinutes',
    some: (n) => ({
      ar: `دايرة فانكشنال بعد التمرين: ${arabicNumber(n)} د`,
      en: `Functional circuit after training: ${n} min`,
    }),
    none: { ar: 'من غير دايرة فانكشنال بعد التمرين', en: 'Functional circuit after training: off' },
  },
  {
    field: 'functionalSessionsPerWeek',
    some: (n) => ({ ar: `أيام فانكشنال: ${arabicNumber(n)} في الأسبوع`, en: `Functional days: ${n} a week` }),
    none: { ar: 'من غير أيام فانكشنال', en: 'Functional days: none' },
  },
];
