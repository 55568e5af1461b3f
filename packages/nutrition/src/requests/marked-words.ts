import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';

/** The folded words of a text, with the punctuation that folding takes away. */
export type MarkedWords = {
  readonly words: readonly string[];
  /** The mark before each word, or nothing. */
  readonly marks: readonly string[];
};

const MARK = /([,،؛;:.!?؟\n](?!\d))/;

export function markedWords(text: string): MarkedWords {
  const words: string[] = [];
  const marks: string[] = [];
  let mark = '';
  for (const piece of text.split(MARK)) {
    const folded = normalizeKeepingDecimals(piece);
    if (MARK.test(piece)) mark = piece;
    if (!folded) continue;
    for (const word of folded.split(' ')) {
      words.push(word);
      marks.push(mark);
      mark = '';
    }
  }
  return { words, marks };
}
