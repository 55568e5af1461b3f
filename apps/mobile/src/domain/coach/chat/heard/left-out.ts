import { musclesIn } from '../body-words';
import { usualExercisesIn } from '../exercise-nicknames';
import { wantsAnswer } from '../questions';
import { type Found, type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { SPLIT_WORDS } from '../style-words';
import { rankedWishes } from '../wishes/likeliest-wish';
import { unusedBy, usesNothingOf } from './account';
import { isAlike } from './alike';
import { ASKS } from './asks';
import { changesAnything, holds } from './is-same';
import { muscleWaysIn } from './muscle-ways';
import { BEGINS_ASKING, type Part, partAt, partsOf, piecesIn, pointsBack } from './parts';
import { areOfOneKind } from './together';
import { partOf, wishedAs, wishesIn } from './wished';
import { wishWith } from './wishes';

const isWishOfChange = (id: string): boolean => {
  const named = wishWith(id);
  return named !== undefined && named.isTold !== true;
};

/** The parts of a message that ask for something of which an offer has used nothing that they name. */
export function ignoredIn(message: Message, found: Found): readonly Part[] {
  const parts = partsOf(message.text);
  const result = parts.length > 1 ? resultOf(found, message) : undefined;
  // An answer to a question leaves nothing open.
  if (!result || (!changesAnything(result) && wantsAnswer(message.text))) return [];
  return parts.filter((part) => {
    const [first] = rankedWishes(part.text);
    if (!first || !isWishOfChange(first.wish)) return false;
    const isPlain = first.score >= PLAINLY_LEFT;
    const own = partOf(message, part.text);
    if (!isPlain && !ASKS.test(part.text)) return false;
    if (!isPlain && first.score < ASKED_PART) return usesNothingOf(result, own);
    const made = wishedAs(first, own, message);
    const isMade =
      made &&
      (holds(result, made.result) ||
        result.explanation.en.includes(made.result.explanation.en) ||
        areOfOneKind(made.done, found));
    // "I'm in a hurry, I have half an hour" is one wish in two ways.
    const isSaidOtherwise = wishesIn(own, message).some(({ done }) => areOfOneKind(done, found));
    const isLost = isPlain && (made === undefined ? !isSaidOtherwise : changesAnything(made.result));
    return !isMade && (isLost || usesNothingOf(result, own));
  });
}

/** "More abs, and make it awesome": what plainly asks for something, and is nothing like what was heard. */
export const unheardIn = ({ text }: Message, ids: readonly string[]): readonly Part[] =>
  wantsAnswer(text)
    ? []
    : piecesIn(text).filter(({ text: piece }) => {
        const isHeard = rankedWishes(piece).some(
          ({ wish, score }) => score >= LEAST_LIKE && ids.some((id) => isAlike(id, wish)),
        );
        const isAsking = BEGINS_ASKING.test(piece) && piece.split(' ').length > 2;
        return isAsking && !isHeard && !pointsBack(piece);
      });
const LEAST_LIKE = -0.9;

/** "Bigger arms and a smaller belly", "20 minutes for my abs": the muscles that are asked for and of which an offer says nothing. */
export function musclesLeftOut(message: Message, asked: Message, found: Found): readonly Part[] {
  const { text, profile, context } = message;
  // "Shoulder press" names an exercise.
  const isNamed =
    asked.muscles.length > 0 && usualExercisesIn(asked.text).length === 0 && !SPLIT_WORDS.test(asked.text);
  // "الضهر" is noon to who speaks of food; a page is for all that was named, and what is ended has names of its own.
  const isOfFood = found.actions?.actions.some(({ kind }) => kind === 'nutrition');
  const isEnd = (found.patch.programAdjustments?.endIds ?? []).length > 0;
  if (isOfFood || isEnd || found.place) return [];
  const result = isNamed && !wantsAnswer(text) ? resultOf(found, message) : undefined;
  if (!result || !changesAnything(result) || unusedBy(result, asked) === 0) return [];
  const { kept } = muscleWaysIn(asked.text);
  return [...text.matchAll(/[\p{L}']+/gu)].flatMap(({ 0: word, index }) => {
    const isAsked = musclesIn(word).some(
      (muscle) => asked.muscles.includes(muscle) && !kept.includes(muscle),
    );
    const isLost = isAsked && usesNothingOf(result, messageOf(word, profile, context));
    return isLost ? [partAt(text, index, index + word.length)] : [];
  });
}

const ASKED_PART = -0.5;
const PLAINLY_LEFT = 0.15;
