/**
 * How a folded word sounds, roughly, in one spelling for both scripts: "press", "بريس" and "برس" are one, and so are
 * "سحب" and "sa7b". Long words are told by their consonants, short ones by their vowels too.
 */
export function soundOf(word: string): string {
  const bare = word.replace(/^2(?=[aeiou])/, '').replace(/^[aeiouاويع3]+/, '');
  const first = bare === word ? '' : 'a';
  const rest = bare.replace(/(..)[eه]$/, '$1').replace(LETTERS, (letters) => SOUND_OF.get(letters) ?? '');
  const consonants = first + once(rest.replace(/[iu]/g, ''));
  return consonants.length > 2 ? consonants : first + once(rest);
}

const once = (sounds: string) => sounds.replace(/(.)\1+/g, '$1');

/** Letters that are written for each sound. Others, the vowel "a" among them, aren't heard. */
const WRITTEN: Readonly<Record<string, string>> = {
  b: 'b p ب',
  t: 't th ت ث ط',
  g: 'g gh j q 2 8 ج غ ق',
  h: 'h 7 ح ه',
  x: 'kh 5 خ',
  d: 'd د ذ ض ظ',
  r: 'r ر',
  s: 's z س ز ص',
  si: 'ce ci cy',
  $: 'ch sh tch تش ش',
  $n: 'tion sion ssion ssian',
  '3': '3 ع',
  f: 'f ph v ف',
  k: 'k c ck ك',
  ks: 'x',
  l: 'l ل',
  m: 'm م',
  n: 'n ن',
  i: 'e i y ي',
  u: 'o u w و',
};

const SOUND_OF = new Map(
  Object.entries(WRITTEN).flatMap(([sound, letters]) => letters.split(' ').map((letter) => [letter, sound])),
);

/** The longest group of letters counts. */
const LETTERS = new RegExp(`${[...SOUND_OF.keys()].sort((a, b) => b.length - a.length).join('|')}|.`, 'gu');
