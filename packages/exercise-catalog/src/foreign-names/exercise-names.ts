import type { ExerciseRecord } from '../exercise';
import { normalizeSearch } from '../normalize-search';

export type Script = 'latin' | 'arabic';

/** A name of an exercise as others are compared with it. */
export type ComparedName = {
  readonly words: readonly string[];
  /** Folded, and without what stands in brackets. */
  readonly bare: string;
};

const NO_WORDS: ReadonlySet<string> = new Set(['', 'the', 'and', 'with', 'of']);

export const scriptOf = (folded: string): Script => (/[\u0600-\u06ff]/.test(folded) ? 'arabic' : 'latin');

export const comparedName = (folded: string): ComparedName => ({
  words: [...new Set(folded.split(/[\s()[\]\-_/,.]+/))].filter((word) => !NO_WORDS.has(word)),
  bare: folded.replace(/\([^)]*\)/g, '').trim(),
});

/**
 * The names of an exercise in one script, on a line: its words, and the bare name where it differs. This is quick to
 * read, while folding all names would hold up a phone for a second.
 */
export const nameLine = (
  { name, aliases }: Pick<ExerciseRecord, 'name' | 'aliases'>,
  script: Script,
): string =>
  [...new Set([name.en, ...aliases].map(normalizeSearch))]
    .filter((folded) => folded !== '' && scriptOf(folded) === script)
    .map((folded) => {
      const { words, bare } = comparedName(folded);
      const written = words.join(' ');
      return written === bare ? written : `${written}=${bare}`;
    })
    .join('\t');

export function readNameLine(line: string): ComparedName[] {
  if (line === '') return [];
  return line.split('\t').map((name) => {
    const [words = '', bare = words] = name.split('=');
    return { words: words.split(' '), bare };
  });
}
