import type { AppLocale, LocalizedText } from '@velmo/contracts';
import {
  catalogText,
  countMessage,
  formatLocale,
  intlLanguageTag,
  languageParts,
  localized,
  number,
} from '@velmo/localisation';
import { say } from '../../device/speech';

/** A text with the language in which a voice reads it. */
export type SpokenCue = { readonly text: string; readonly language: string };

export type NextSet = {
  readonly name: LocalizedText;
  readonly reps?: number | null | undefined;
  /** Of a set that is done for a time. */
  readonly seconds?: number | null | undefined;
  /** In `unit`. */
  readonly load?: number | null | undefined;
  readonly unit: 'kg' | 'lb';
  readonly side?: 'left' | 'right' | undefined;
};

/** Says something in the user's language, instead of whatever is being said. False when no voice could. */
export async function speakCue(
  cue: LocalizedText,
  locale: AppLocale,
  languageTag = formatLocale(locale),
): Promise<boolean> {
  const { text, language } = speechCue(cue, locale, languageTag);
  try {
    return await say(text, language, locale === 'en' ? 1 : 0.95);
  } catch {
    // The screen shows the same: a phone without a voice misses nothing.
    return false;
  }
}

export function speechCue(
  { ar, en }: LocalizedText,
  locale: AppLocale,
  languageTag = formatLocale(locale),
): SpokenCue {
  const text = localized(ar, en, locale, languageTag);
  // A language without its own words for the cue shows the English ones. What others wrote is in the user's language.
  const isEnglish = locale === 'en' && ar !== en && catalogText(en, languageTag) === undefined;
  const language = isEnglish && languageParts(languageTag).language !== 'en' ? 'en' : languageTag;
  return { text, language: intlLanguageTag(language) };
}

/** "Next: Squat, 8 reps at 60 kilos." */
export function nextSetCue(
  { name, reps, seconds, load, unit, side }: NextSet,
  locale: AppLocale = 'ar-EG',
  languageTag = formatLocale(locale),
): LocalizedText {
  const sides = side && SIDES[side];
  const loads = load ? LOADS[unit] : undefined;
  const arabicName = localized(name.ar, name.en, locale, languageTag);
  const arabicLoad = loads ? ` بوزن ${number(load ?? 0, 'ar-EG', 2)} ${loads.ar}` : '';
  const englishLoad = loads ? ` at ${load} ${loads.en}` : '';
  return {
    ar: `الجاي: ${arabicName}${sides?.ar ?? ''}، ${arabicAmount(reps, seconds)}${arabicLoad}.`,
    en: `Next: ${name.en}${sides?.en ?? ''}, ${englishAmount(reps, seconds)}${englishLoad}.`,
  };
}

type Amount = number | null | undefined;

function arabicAmount(reps: Amount, seconds: Amount): string {
  if (seconds) return countMessage('seconds', seconds, 'ar-EG');
  return typeof reps === 'number' ? countMessage('reps', reps, 'ar-EG') : 'عدّات';
}

function englishAmount(reps: Amount, seconds: Amount): string {
  // Written counts shorten seconds to "s", which a voice would spell.
  if (seconds) return seconds === 1 ? '1 second' : `${seconds} seconds`;
  return typeof reps === 'number' ? countMessage('reps', reps, 'en') : 'reps';
}

const SIDES = {
  left: { ar: '، الناحية الشمال', en: ', left side' },
  right: { ar: '، الناحية اليمين', en: ', right side' },
} as const;

const LOADS = {
  kg: { ar: 'كيلو', en: 'kilos' },
  lb: { ar: 'رطل', en: 'pounds' },
} as const;
