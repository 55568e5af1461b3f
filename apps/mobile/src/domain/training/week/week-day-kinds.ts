/*
 * Holds the words, icons and colours by which the week shows its days, and puts a day's purpose
 * and the reasons for easier cardio into both languages. The tables are fixed; the two functions
 * only read the planned days and choose from the texts here.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { WeekPlanDay } from '@velmo/training-engine';

/**
 * A kind is itself a text in both languages, so it can serve directly as the first word of a day's
 * purpose.
 */
type DayKind = LocalizedText & {
  readonly glyph: 'barbell' | 'bed' | 'bicycle' | 'body' | 'fitness' | 'leaf' | 'medkit';
  /** A colour of the palette, or one of its own. */
  readonly color: 'primary' | 'muted' | `#${string}`;
};

/** What a weekday may be for, as the week shows it. */
export const WEEK_DAY_KINDS: Readonly<Record<WeekPlanDay['kind'], DayKind>> = Object.freeze({
  lift: { ar: 'تمرين', en: 'Workout', glyph: 'barbell', color: 'primary' },
  care: { ar: 'عناية', en: 'Care', glyph: 'medkit', color: '#2DD4BF' },
  cardio: { ar: 'كارديو', en: 'Cardio', glyph: 'bicycle', color: '#FF7A1A' },
  functional: { ar: 'فانكشنال', en: 'Functional', glyph: 'fitness', color: '#FBBF24' },
  mobility: { ar: 'مرونة', en: 'Mobility', glyph: 'body', color: '#34D399' },
  stretch: { ar: 'إطالة', en: 'Stretch', glyph: 'leaf', color: '#A3E635' },
  rest: { ar: 'راحة', en: 'Rest', glyph: 'bed', color: 'muted' },
});

/** Sunday first. */
export const WEEKDAY_LETTERS: readonly LocalizedText[] = Object.freeze([
  { ar: 'ح', en: 'S' },
  { ar: 'ن', en: 'M' },
  { ar: 'ث', en: 'T' },
  { ar: 'ر', en: 'W' },
  { ar: 'خ', en: 'T' },
  { ar: 'ج', en: 'F' },
  { ar: 'س', en: 'S' },
]);

const CARDIO_STYLES = {
  intervals: { ar: 'كارديو فترات', en: 'intervals' },
  zone2: { ar: 'هادي', en: '(steady)' },
} as const;

/** What a day is for, in words: "Cardio (steady) + mobility". */
export function dayPurpose({ kind, cardioStyle, withMobility }: WeekPlanDay): LocalizedText {
  // Only the two texts are read from the kind below, so its icon and colour don't reach the
  // result.
  const words: LocalizedText[] = [WEEK_DAY_KINDS[kind]];
  if (cardioStyle) words.push(CARDIO_STYLES[cardioStyle]);
  // The plus sign is part of the text, because the words are joined by spaces alone.
  if (withMobility) words.push({ ar: '+ مرونة', en: '+ mobility' });
  return { ar: words.map(({ ar }) => ar).join(' '), en: words.map(({ en }) => en).join(' ') };
}

/** Why some cardio days are easier than the user asked for. */
export function weekNotes(week: readonly WeekPlanDay[]): LocalizedText[] {
  // However many days are concerned, each reason is told once, in this order. A week without
  // easier days gives an empty list.
  return [
    ...(week.some(({ downgraded }) => downgraded) ? [BEFORE_LIFTING] : []),
    ...(week.some(({ capped }) => capped) ? [ENOUGH_INTERVALS] : []),
  ];
}

/**
 * Shown when at least one day of the week is marked as downgraded.
 */
const BEFORE_LIFTING: LocalizedText = {
  ar: 'كارديو الفترات بقى كارديو هادي في اليوم اللي قبل التمرين، عشان رجليك تكون مرتاحة.',
  en: 'On the day before a workout you now do steady cardio instead of intervals, so that your legs stay fresh.',
};

/**
 * The limits of two days, one day and age 60 are plain words in both texts. They aren't read from
 * the training engine, so a change of its limits must be made here too.
 */
const ENOUGH_INTERVALS: LocalizedText = {
  ar: 'كفاية يومين كارديو فترات بمجهود عالي في الأسبوع (يوم واحد للمبتدئين ومن سن ٦٠)، والباقي كارديو هادي.',
  en: 'Two hard interval days a week are enough (one for beginners and from age 60); the rest is steady cardio.',
};
