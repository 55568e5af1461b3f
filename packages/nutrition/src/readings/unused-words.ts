import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { textOf, type Word } from './joints';
import { isCountOrMeasure, phraseWords } from './phrase-words';
import { isForOthers, isOfOthers, tellsHowMuch } from './told-of-food';

/**
 * Words that tell how much of a food somebody had, or who else had some, are gone once a rule has made use of them. Where
 * one of them is left over, the amount that was read may be wrong in whatever way, and the user is asked to check it.
 */
const isOfAmounts = ({ text }: { readonly text: string }): boolean => tellsHowMuch(text) || isForOthers(text);

const UNUSED: ReadonlySet<string> = new Set(['idle', 'aside', 'unknown']);

/** The places of those that are left over in a phrase, and of amounts in one that no food was read from. */
export function unusedIn(words: readonly Word[], isRead: boolean, pantry: Pantry): readonly number[] {
  const kinds = new Map(phraseWords(textOf(words), pantry).map(({ text, kind }) => [text, kind]));
  const isOfFood = isRead || [...kinds.values()].some((kind) => kind === 'food' || kind === 'detail');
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
        : !isOfFood && isCountOrMeasure(word.text) && kindOf(countedFrom(place + 1)) !== 'unknown',
    )
    .map(({ place }) => place);
}

/** The places of those that were lost when others said the same in plainer words. */
export const lostBetween = (words: readonly Word[], plainer: readonly Word[]): readonly number[] =>
  words === plainer
    ? []
    : words
        .filter(isOfAmounts)
        .filter(
          ({ place }) => !plainer.some((word) => word.place <= place && place <= (word.until ?? word.place)),
        )
        .map(({ place }) => place);
