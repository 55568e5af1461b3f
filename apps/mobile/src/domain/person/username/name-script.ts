import { withoutArabicMarks } from '@velmo/localisation';
import { COMMON_FIRST_NAMES, FIRST_NAMES_ABROAD } from './common-first-names';

/** The Latin letters to begin a username with, and where they come from: "neutral" is when there are none. */
export type UsernameBase = {
  readonly base: string;
  readonly source: 'latin' | 'dictionary' | 'rules' | 'neutral';
};

/** The script in which a name is written. */
export function nameScript(name: string): 'arabic' | 'latin' | 'other' {
  if (ARABIC.test(name)) return 'arabic';
  return LATIN_NAME.test(name.trim()) ? 'latin' : 'other';
}

/** What usernames may be made of for somebody with this first name, as it is spelled in the country. */
export function usernameBase(firstName: string, country = 'EG'): UsernameBase {
  const name = firstName.trim();
  switch (nameScript(name)) {
    case 'latin':
      return baseFrom(latinBase(name), 'latin');
    case 'arabic': {
      const [word = ''] = normalizeArabicName(name).split(' ');
      const abroad = SPELLED_AS_IN_EGYPT.has(country) ? undefined : Number(!MAGHREB.has(country));
      const local = abroad !== undefined && Object.hasOwn(FIRST_NAMES_ABROAD, word);
      if (local) return baseFrom(FIRST_NAMES_ABROAD[word]?.[abroad], 'dictionary');
      if (Object.hasOwn(COMMON_FIRST_NAMES, word)) return baseFrom(COMMON_FIRST_NAMES[word], 'dictionary');
      const latin = transliterateArabic(word.replace(NOT_ARABIC, ''));
      return baseFrom(abroad === undefined ? latin : latin.replace(/g(?!h)/g, 'j'), 'rules');
    }
    default:
      return NEUTRAL;
  }
}

/** One spelling for the many in which an Arabic name is written. */
export const normalizeArabicName = (name: string): string =>
  withoutArabicMarks(name.trim())
    .replace(/ى/g, 'ي')
    .replace(/ة(?=\s|$)/g, 'ه')
    .replace(/^عبد\s+ال/, 'عبدال')
    .replace(/\s+/g, ' ');

/** One Arabic word in Latin letters, as Egyptians say it. The vowels that Arabic doesn't write are guessed. */
export function transliterateArabic(word: string): string {
  const letters = [...word];
  const sounds = letters.map((letter, at) => soundOf(letter, at, letters.length - 1)).filter(Boolean);
  const [first, second] = sounds;
  if (first && second && !isVowel(first) && !isVowel(second)) sounds.splice(1, 0, 'a');

  let latin = '';
  let consonants = 0;
  for (const sound of sounds) {
    if (isVowel(sound)) {
      consonants = 0;
    } else if (consonants >= 2) {
      latin += 'a';
      consonants = 1;
    } else {
      consonants += 1;
    }
    latin += sound;
  }
  return latin.replace(/a{3,}/g, 'aa');
}

const SPELLED_AS_IN_EGYPT: ReadonlySet<string> = new Set(['EG', 'SD']);
const MAGHREB: ReadonlySet<string> = new Set(['MA', 'DZ', 'TN', 'MR', 'EH']);

const ARABIC = /[\u0600-\u06FF]/;
const NOT_ARABIC = /[^\u0600-\u06FF]/g;
/** Some phones write a curly apostrophe. */
const LATIN_NAME = /^[A-Za-z '’-]+$/;
const SHORTEST_BASE = 3;
const NEUTRAL: UsernameBase = Object.freeze({ base: '', source: 'neutral' });

/** Letters that sound the same wherever they stand. Hamza isn't heard. */
export const ARABIC_LATIN_LETTERS: Readonly<Record<string, string>> = Object.freeze({
  ا: 'a',
  ب: 'b',
  ت: 't',
  ث: 's',
  ج: 'g',
  ح: 'h',
  خ: 'kh',
  د: 'd',
  ذ: 'z',
  ر: 'r',
  ز: 'z',
  س: 's',
  ش: 'sh',
  ص: 's',
  ض: 'd',
  ط: 't',
  ظ: 'z',
  ع: 'a',
  غ: 'gh',
  ف: 'f',
  ق: 'k',
  ك: 'k',
  ل: 'l',
  م: 'm',
  ن: 'n',
  ه: 'h',
  ة: 'a',
  ء: '',
  ئ: '',
  ؤ: '',
});

function soundOf(letter: string, at: number, last: number): string {
  if (letter === 'و') return at === 0 ? 'w' : 'o';
  if (letter === 'ي') return at === 0 ? 'y' : 'i';
  if (letter === 'ه' && at === last && at > 0) return 'a';
  return ARABIC_LATIN_LETTERS[letter] ?? '';
}

const isVowel = (sound: string): boolean => /^[aeiou]/.test(sound);

const latinBase = (name: string): string =>
  name
    .toLowerCase()
    .replace(/\s+/g, '_')
    .replace(/[^a-z0-9_]/g, '');

const baseFrom = (base = '', source: UsernameBase['source']): UsernameBase =>
  base.length >= SHORTEST_BASE ? { base, source } : NEUTRAL;
