import type { ExerciseRecord } from '../exercise';
import { searchText } from '../search-text';
import { soundOf } from '../sound-of';

/** The words of the app's own exercises, which a typed one may stand for, each between spaces. */
export function knownWords(exercises: readonly ExerciseRecord[]): {
  OWN_WORDS: string;
  WORDS_BY_SOUND: string;
} {
  const own = exercises.filter(({ provenance }) => !provenance.sourceId);
  const words = [...new Set(own.flatMap((exercise) => searchText(exercise).split(/[^\p{L}]+/u)))].filter(
    (word) => word.length > 1,
  );
  const bySound = new Map<string, string[]>();
  for (const word of words) bySound.set(soundOf(word), [...(bySound.get(soundOf(word)) ?? []), word]);
  return {
    OWN_WORDS: ` ${words.join(' ')} `,
    WORDS_BY_SOUND: [...bySound].map(([sound, alike]) => `${sound} ${alike.join(' ')}`).join('\n'),
  };
}
