/** A word of a name, and where it stands. */
export type NameWord = {
  readonly text: string;
  /** The part of the name, counted from its head: "rice with chicken" has two. */
  readonly part: number;
  /** A comma or bracket stands before it, so that no phrase reaches across. */
  readonly isCutOff: boolean;
};

const WORD = /[\p{L}\p{N}_]+/gu;
const SEPARATOR = /[,،؛;:()[\]]/;
const JOINING = {
  en: new Set(['with', 'without', 'in', 'de', 'del', 'al', 'alla', 'la', 'con', 'on', 'over']),
  ar: new Set(['مع', 'في']),
} as const;

/** The words of a name, without apostrophes. */
export function nameWords(name: string, language: 'en' | 'ar'): NameWord[] {
  const plain = name.replace(/['’]/g, '');
  const words: NameWord[] = [];
  let part = 0;
  let end = 0;
  for (const { 0: text, index } of plain.matchAll(WORD)) {
    const isCutOff = SEPARATOR.test(plain.slice(end, index));
    const previous = words.at(-1)?.text;
    const isJoined = words.length > 1 && previous !== undefined && JOINING[language].has(previous);
    if (isCutOff || isJoined) part += 1;
    words.push({ text, part, isCutOff });
    end = index + text.length;
  }
  return words;
}
