import type { ExerciseRecord } from '../exercise';
import { normalizeSearch } from '../normalize-search';
import { SAME_WORDS, WAYS } from '../same-words';
import { soundOf } from '../sound-of';
import { indexWords } from '../word-index';

/** What a typed word may stand for: the words of the app's own exercises, and others for the same. */
export function knownWords(exercises: readonly ExerciseRecord[]) {
  const own = exercises.filter(({ provenance }) => !provenance.sourceId);
  const meanings = [...SAME_WORDS, ...WAYS].map(normalizeSearch);
  const words = [...new Set([indexWords(own).words, ...meanings].join(' ').split(/[^\p{L}]+/u))].filter(
    (word) => word.length > 1,
  );
  const bySound = new Map<string, string[]>();
  for (const word of words) bySound.set(soundOf(word), [...(bySound.get(soundOf(word)) ?? []), word]);
  return {
    /** Each between blanks. */
    KNOWN_WORDS: ` ${words.join(' ')} `,
    SAME_WORDS: meanings.join('\n'),
    WAYS: ` ${normalizeSearch(WAYS.join(' '))} `,
    WORDS_BY_SOUND: [...bySound].map(([sound, alike]) => `${sound} ${alike.join(' ')}`).join('\n'),
  };
}
