/*
 * Times `localized` in two situations: pairs that it already remembers, and an English sentence
 * that it has never met. Each case has a yardstick that goes through the same texts by plain
 * means, a property lookup or one regular expression. Only the first pass of the first case has to
 * choose its texts; later ones find them in memory.
 */
import type { AppLocale } from '@velmo/contracts';
import { ARABIC_GYM_PACKS } from './gym-words';
import { localized } from './text';

/** 10,000 labels as four users see them: Egyptian, Standard Arabic, Kuwaiti and English. */
const readers: readonly (readonly [AppLocale, string])[] = [
  ['ar-EG', 'ar-EG'],
  ['ar', 'ar'],
  ['ar', 'ar-KW'],
  ['en', 'en-GB'],
];
const gymWords = Object.entries(ARABIC_GYM_PACKS.KW ?? {}).map(([en, ar]) => ({ en, ar }));
/**
 * Fills the gym words up to 2,500 labels, so four readers draw 10,000 texts, fewer than the 12,000
 * at which `localized` forgets all.
 */
const sentences = Array.from({ length: 2500 - gymWords.length }, (_, index) => ({
  en: `Add ${index} kilos today, your favorite lift got easy`,
  ar: `زوّد ${index} كيلو النهارده عشان ده بقى سهل · مش تقيل`,
}));
const labels = [...gymWords, ...sentences];
const shownTexts = Object.fromEntries(labels.map(({ ar, en }) => [en, ar]));

/** Each time another one, as nothing has shown it before. */
let count = 0;
function newText(): string {
  count += 1;
  return `Add ${count} kilos today, your last set got easy`;
}

export default [
  {
    name: 'drawing 10,000 known texts',
    run: () => {
      let length = 0;
      for (const [locale, languageTag] of readers) {
        for (const { ar, en } of labels) length += localized(ar, en, locale, languageTag, 'auto').length;
      }
      return length;
    },
    yardstick: () => {
      let length = 0;
      for (const _reader of readers) {
        for (const { en } of labels) length += shownTexts[en]?.length ?? 0;
      }
      return length;
    },
    limit: 10,
  },
  {
    name: 'drawing a new English text',
    run: () => localized('', newText(), 'en', 'en-GB'),
    /** The words, as a pattern finds them. */
    yardstick: () => newText().match(/[\p{L}\p{N}_]+/gu),
    limit: 7,
  },
];
