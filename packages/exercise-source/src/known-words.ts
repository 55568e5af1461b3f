import type { ExerciseRecord } from '@velmo/exercise-catalog/making';
import { indexWords, normalizeSearch, soundOf } from '@velmo/exercise-catalog/making';
import { SAME_WORDS, WAYS } from './same-words';

/** What a typed word may stand for: the words of the app's own exercises, and others for the same. */
export function knownWords(exercises: readonly ExerciseRecord[]) {
  const own = exercises.filter(({ provenance }) => !provenance.sourceId);
  const meanings = [...SAME_WORDS, ...WAYS].map(normalizeSearch);
  const words = [...new Set([indexWords(own).words, ...meanings].join(' ').split(/[^\p{L}]+/u))].filter(
    (word) => word.length > 1,
  );
  const bySound = words.map((word) => [soundOf(word), [word]] as const);
  const byMeaning = meanings.flatMap((line) =>
    line.split(' ').map((word) => [word, line.split(' ')] as const),
  );
  return {
    /** Each between blanks. */
    KNOWN_WORDS: ` ${words.join(' ')} `,
    WAYS: ` ${normalizeSearch(WAYS.join(' '))} `,
    SAME_WORDS: linesOf(byMeaning),
    WORDS_BY_SOUND: linesOf(bySound),
  };
}

/** A line for each key, with all that belongs to it, each with a line's end before it and behind it. */
function linesOf(entries: readonly (readonly [key: string, words: readonly string[]])[]): string {
  const byKey = new Map<string, Set<string>>();
  for (const [key, words] of entries) byKey.set(key, new Set([...(byKey.get(key) ?? []), ...words]));
  return `\n${[...byKey].map(([key, words]) => [key, ...words].join(' ')).join('\n')}\n`;
}
