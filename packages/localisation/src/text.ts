import type { AppLocale } from '@velmo/contracts';
import { withHelpOf } from './ambulance';
import { toWesternDigits } from './digits';
import { type ExerciseNaming, exerciseNaming } from './exercise-names';
import { neutralArabic } from './formal-arabic';
import { formatLocale } from './formats';
import { withGymNames } from './gym-names';
import { regionalGymText } from './gym-words';
import { packVersion } from './language-pack';
import { arabicFallbackTag, languageParts } from './language-tag';
import { catalogText } from './languages';
import { withMonthsOf } from './months';
import { textSettings } from './text-settings';

/** The text to show for a pair of Egyptian Arabic and English. */
export function localized(
  ar: string,
  en: string,
  locale: AppLocale,
  languageTag = formatLocale(locale),
  terminologyCountry = textSettings().terminologyCountry,
  activeCountry = textSettings().activeCountry,
): string {
  const page = pageFor(locale, languageTag, terminologyCountry, activeCountry);
  for (let known = page.texts.get(en); known; known = known.next) {
    if (known.ar === ar) return known.shown;
  }

  const chosen = endedOnce(withHelpOf(activeCountry, chooseText(ar, en, page)));
  const shown = locale === 'ar' ? withMonthsOf(activeCountry, chosen) : chosen;
  remember(page, ar, en, shown);
  return shown;
}

/** A sentence that ends with the title of a page, such as "What can I cook?", has no full stop after it. */
const endedOnce = (text: string): string =>
  text.includes('?.') || text.includes('؟.') ? text.replace(/([?؟])\.(?=\s|$)/g, '$1') : text;

/** A "·" between two words is hard to see in Arabic: it becomes a "•". */
export function arabicSeparators(text: string): string {
  return text.includes('·') ? text.replace(/(^|\s)·(?=\s|$)/g, '$1•') : text;
}

/** Separators as a voice reads them: "A · B" is "A، B". */
export function spokenArabicSeparators(text: string): string {
  return text.replace(/\s*[·•](?=\s|$)/g, '،');
}

/**
 * An accessibility label in the form in which it is spoken, with the digits of the screen. Several parts are joined by the
 * comma of the language in use, without those that are missing.
 */
export function spokenLabel<Label extends string | undefined>(label: Label): Label | string;
export function spokenLabel(...parts: readonly (string | false | undefined)[]): string;
export function spokenLabel(...parts: readonly (string | false | undefined)[]) {
  const { locale, languageTag, westernDigits } = textSettings();
  const isArabic = locale !== 'en' && arabicFallbackTag(languageTag) !== undefined;
  const label = parts.length > 1 ? parts.filter(Boolean).join(isArabic ? '، ' : ', ') : parts[0];
  if (!label || !isArabic) return label;
  return spokenArabicSeparators(westernDigits ? toWesternDigits(label) : label);
}

/** The texts that were shown under one set of settings. */
type Page = {
  readonly locale: AppLocale;
  readonly languageTag: string;
  readonly terminologyCountry: string;
  readonly activeCountry: string | undefined;
  readonly westernDigits: boolean;
  readonly packVersion: number;
  readonly naming: ExerciseNaming;
  /** By English text. A few of them stand for several Arabic ones. */
  readonly texts: Map<string, ShownText>;
};

type ShownText = { readonly ar: string; readonly shown: string; readonly next: ShownText | undefined };

const MAX_TEXTS = 12_000;

/** The newest settings first. */
let pages: Page[] = [];
let textCount = 0;

function pageFor(
  locale: AppLocale,
  languageTag: string,
  terminologyCountry: string,
  activeCountry: string | undefined,
): Page {
  const { westernDigits } = textSettings();
  const version = packVersion();
  const naming = exerciseNaming();
  for (const page of pages) {
    if (
      page.languageTag === languageTag &&
      page.locale === locale &&
      page.packVersion === version &&
      page.naming === naming &&
      page.westernDigits === westernDigits &&
      page.terminologyCountry === terminologyCountry &&
      page.activeCountry === activeCountry
    ) {
      return page;
    }
  }
  return {
    locale,
    languageTag,
    terminologyCountry,
    activeCountry,
    westernDigits,
    packVersion: version,
    naming,
    texts: new Map(),
  };
}

function remember(page: Page, ar: string, en: string, shown: string): void {
  if (textCount >= MAX_TEXTS) {
    for (const { texts } of pages) texts.clear();
    pages = [];
    textCount = 0;
  }
  if (!pages.includes(page)) pages = [page, ...pages];
  page.texts.set(en, { ar, shown, next: page.texts.get(en) });
  textCount += 1;
}

function chooseText(ar: string, en: string, settings: Page): string {
  const { locale, languageTag, activeCountry, westernDigits } = settings;
  if (locale === 'en') {
    return catalogText(en, languageTag) ?? regionalGymText(en, languageTag, activeCountry) ?? en;
  }
  const { exerciseNameCountry, exerciseNameForSource, exerciseNamesWithin } = settings.naming;
  const tag = arabicFallbackTag(languageTag) ?? languageTag;
  const country = exerciseNameCountry(tag, settings.terminologyCountry, activeCountry);
  const arabic =
    exerciseNameForSource(ar, en, country) ??
    regionalGymText(en, languageTag, activeCountry) ??
    withNames(ar, exerciseNamesWithin(ar, en, country), (unnamed) =>
      locale === 'ar' ? withGymNames(neutralArabic(unnamed, en), en, languageParts(tag).region) : unnamed,
    );
  const separated = arabicSeparators(arabic);
  return westernDigits ? toWesternDigits(separated) : separated;
}

/** Writes a text round the names in it, which are not to be taken for words of the sentence. */
function withNames(
  ar: string,
  names: ReturnType<ExerciseNaming['exerciseNamesWithin']>,
  write: (unnamed: string) => string,
): string {
  if (names.length === 0) return write(ar);
  let unnamed = '';
  let done = 0;
  names.forEach(({ start, end }, place) => {
    unnamed += ar.slice(done, start) + String.fromCharCode(FIRST_GAP + place);
    done = end;
  });
  return write(unnamed + ar.slice(done)).replace(
    GAP,
    (gap) => names[gap.charCodeAt(0) - FIRST_GAP]?.name ?? gap,
  );
}
/** Characters that no text has. */
const FIRST_GAP = 0xe000;
const GAP = /[\ue000-\uf8ff]/g;
