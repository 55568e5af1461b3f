import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { bareOf, textOf, type Word } from './joints';
import { isAmountWord, isCountOrMeasure, phraseWords } from './phrase-words';
import { isOfAmounts, isOfOthers } from './told-of-food';

const UNUSED: ReadonlySet<string> = new Set(['idle', 'aside', 'unknown']);

/** The places of those that are left over in a phrase, and of amounts in one that no food was read from. */
export function unusedIn(words: readonly Word[], isRead: boolean, pantry: Pantry): readonly number[] {
  const kinds = new Map(phraseWords(textOf(words), pantry).map(({ text, kind }) => [text, kind]));
  const isOfFood = isRead || [...kinds.values()].some((kind) => kind === 'food');
  // Who shared it is told by the share.
  const isShared = words.some(({ share }) => share !== undefined);
  const kindOf = (word: Word | undefined) => kinds.get(word?.text ?? '') ?? '';
  const countedFrom = (start: number) =>
    words.slice(start).find(({ text }) => !isCountOrMeasure(text) && text !== 'of');
  const unused = words.filter((word) => UNUSED.has(kindOf(word)));
  // "My brother" may have cooked it; who knows what he did to it in a word that nobody knows.
  const isStrange = unused.some(({ text }) => !EVERYDAY_WORDS.has(text) && !isOfOthers(text));
  return words
    .filter((word, place) =>
      unused.includes(word)
        ? (isOfAmounts(word) && !isShared) || (isStrange && isOfOthers(word.text))
        : !isOfFood && isAmountWord(bareOf(word.text)) && kindOf(countedFrom(place + 1)) !== 'unknown',
    )
    .map(({ place }) => place);
}
