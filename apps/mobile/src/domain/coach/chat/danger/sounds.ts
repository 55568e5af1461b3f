import { remembering } from '../remembering';

/** One sign for each consonant, however it is written: "btewga3ny" and «بتوجعني» are both "btg3n". */
const SIGNS: Readonly<Record<string, string>> = {
  ...{
    ب: 'b',
    پ: 'b',
    ت: 't',
    ط: 't',
    ث: 's',
    س: 's',
    ص: 's',
    ج: 'g',
    چ: 'g',
    ح: '7',
    خ: '5',
    د: 'd',
    ض: 'd',
  },
  ...{
    ذ: 'z',
    ز: 'z',
    ظ: 'z',
    ر: 'r',
    ش: '4',
    ع: '3',
    غ: '8',
    ف: 'f',
    ق: '2',
    ك: 'k',
    ل: 'l',
    م: 'm',
    ن: 'n',
  },
  ...{ ه: 'h', ء: '2', ئ: '2', ؤ: '2', p: 'b', v: 'f', q: '2', j: 'g', c: 'k', x: 'ks' },
  ...{ ا: '', و: '', ي: '', a: '', e: '', i: '', o: '', u: '', w: '', y: '', "'": '' },
};
const TWO_LETTERS: Readonly<Record<string, string>> = {
  sh: '4',
  ch: '4',
  kh: '5',
  gh: '8',
  th: 's',
  dh: 'z',
};

const soundOf = remembering((word: string): string =>
  word
    .replace(/[sckgtd]h/g, (two) => TWO_LETTERS[two] ?? two)
    .replace(/./gu, (letter) => SIGNS[letter] ?? letter)
    .replace(/h$/, '')
    .replace(/(.)\1+/g, '$1'),
);

const WORDS = /[\p{L}\p{N}']+/gu;

/** A folded message with the sound of its words behind it, so that what was learned in one script is known in the other. */
export const withSounds = (folded: string): string =>
  `${folded} ${(folded.match(WORDS) ?? []).map((word) => `_${soundOf(word)}`).join(' ')}`;
