/*
 * Finds which split of the week's muscles a message names, and holds the texts that say what
 * changes on confirming. One table of patterns serves twice: to recognise a split, and, behind
 * words such as "from" or "instead of", to recognise the one being left.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { PreferencePatch } from '@velmo/training-engine';
import { anyOf, without, wordOf } from './phrases';

/** How people call the ways to part a week's muscles. */
const SPLITS: readonly (readonly [NonNullable<PreferencePatch['split']>, RegExp])[] = [
  [
    'ppl',
    anyOf(wordOf('ppl'), /push.? ?pull.? ?legs?/, /بوش و?بول و?لي?ج|دفع و ?(?:ال)?سحب و ?(?:ال)?ا?رجل/),
  ],
  ['upper_lower', anyOf(/upper.?(?:and )?lower/, /علوي.*سفلي|ابر ?و?لو?ور(?!\p{L})/u)],
  ['full_body', anyOf(/full.?body/, /جسم كامل|الجسم (?:كله|كامل)|كامل الجسم|فو?ل ?ب[او]?دي/)],
  ['chest_back_arms', anyOf(/chest & back, shoulders & arms, legs/, /صدر وضهر، كتف ودراع، رجل/)],
];

/** Of "from PPL to full body" the first is given up. */
const GIVEN_UP = new RegExp(
  `(?<!\\p{L})(?:from|instead of|rather than|(?<!why )not|من|بدل|مش|مش عا[يو]زه?)(?: (?:a|the|my))? (?:ال)?(?:${SPLITS.map(([, { source }]) => source).join('|')})`,
  'u',
);

export function splitIn(text: string) {
  // Were the abandoned split still there, "from push pull legs to full body" would give "ppl",
  // which stands before "full_body" in the table.
  const wanted = without(text, GIVEN_UP);
  // With several splits left, table order decides, not their order in the text; with none, the
  // result is undefined.
  return SPLITS.find(([, words]) => words.test(wanted))?.[0];
}

export const FULL_BODY_ONCE: LocalizedText = {
  ar: 'تمرينك الجاي هيبقى للجسم كله بعد ما توافق، وباقي خطتك زي ما هي.',
  en: 'Your next workout will train your whole body once you confirm. The rest of your plan stays the same.',
};
export const NEW_SPLIT: LocalizedText = {
  ar: 'تقسيمة تمرينك هتتغيّر بعد ما توافق، وباقي الخطة هيمشي عليها.',
  en: 'Your split will change once you confirm, and the rest of the plan will follow it.',
};
