/** One sign for each consonant, however it is written: "btewga3ny" and «بتوجعني» are both "btg3n". */
export const SIGNS: ReadonlyMap<string, string> = new Map(
  (
    'بb پb تt طt ثs سs صs جg چg ح7 خ5 دd ضd ذz زz ظz رr ش4 ع3 غ8 فf ق2 كk لl مm نn هh ء2 ئ2 ؤ2 ' +
    'bb tt ss zz rr ff kk ll mm nn hh pb vf q2 jg gg dd ck 22 33 44 55 66 77 88 99'
  )
    .split(' ')
    .map((pair) => [pair.charAt(0), pair.charAt(1)]),
);
export const SPELLED: Readonly<Record<string, string>> = {
  ...{ sh: '4', ch: '4', kh: '5', gh: '8', th: 's', dh: 'z', x: 'ks', "3'": '8', "7'": '5', 6: 't', 9: 's' },
};
export const VOWELS: Readonly<Record<string, string>> = {
  ...{ ا: 'a', و: 'u', ي: 'i', a: 'a', e: 'e', i: 'i', y: 'i', o: 'u', u: 'u', w: 'u' },
};

/** How a word sounds: its consonants, which both scripts write, and the vowels before, between and after them. */
export type Sound = { readonly consonants: string; readonly vowels: readonly string[] };

export function soundOf(word: string): Sound {
  let consonants = '';
  const vowels = [''];
  const letters = word
    .replace(/ee/g, 'i')
    .replace(/[sckgtd]h|x|[37]'|[69]/g, (spelled) => SPELLED[spelled] ?? spelled);
  const last = letters.length - 1;
  for (let place = 0; place <= last; place += 1) {
    const letter = letters.charAt(place);
    // "عايزه" ends in a vowel.
    const vowel = VOWELS[letter] ?? (place === last && place > 0 && /[هh]/.test(letter) ? 'a' : undefined);
    const consonant = SIGNS.get(letter);
    const before = vowels.length - 1;
    if (vowel !== undefined) vowels[before] += vowel;
    else if (consonant !== undefined && (vowels[before] !== '' || !consonants.endsWith(consonant))) {
      consonants += consonant;
      vowels.push('');
    }
  }
  return { consonants, vowels };
}

/** Digits stand for letters, or its small words do. */
export const ARABIC_IN_LATIN =
  /[a-z][23578][a-z]|(?<![\p{L}\d'])(?:[2357](?!(?:[ap]m|kgs?|km|mins?|reps?|sets?|nd|rd|th|lbs?|days?|hrs?|ish|secs?|cm|ml|weeks?)(?![a-z]))[a-z]{2,}|(?:el|ana|msh|mesh|mn|fel|awy|elly|ya|tamam|sho?u?kran|baddi|badde|biddi|bala|abgha|abghy|shloon|mafi|bokra|mafeesh|nefsy|zaw{1,2}[ei]d(?:l[iy])?|sheel(?:l[iy])?)(?![\p{L}\d']))/u;
