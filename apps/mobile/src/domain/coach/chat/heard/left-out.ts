import { musclesIn } from '../body-words';
import { isFiller } from '../clauses';
import { usualExercisesIn } from '../exercise-nicknames';
import { foldMessage } from '../fold-message';
import type { CoachLocalResult } from '../local-result';
import { wantsAnswer } from '../questions';
import { type Found, type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { SPLIT_WORDS } from '../style-words';
import { parseWeeks, withoutFrequency } from '../time-words';
import { rankedWishes } from '../wishes/likeliest-wish';
import { uncounted, unusedBy, usesNothingOf } from './account';
import { isAlike } from './alike';
import { leftOpen } from './asked';
import { ASKS } from './asks';
import { changesAnything, holds } from './is-same';
import { muscleWaysIn } from './muscle-ways';
import { asTyped, BEGINS_ASKING, type Part, partAt, partsOf, piecesIn, pointsBack } from './parts';
import { areOfOneKind } from './together';
import { onceMoved, partOf, wishedAs, wishesIn } from './wished';
import { wishWith } from './wishes';

/** What an offer leaves out of a message, as typed: parts, muscles and numbers. */
export function openBeside(
  typed: string,
  message: Message,
  asked: Message,
  found: Found,
  ids: readonly string[],
): readonly string[] {
  const made = ignoredIn(message, found);
  const result = resultOf(found, asked);
  const unheard = changesAnything(result)
    ? unheardIn(message, ids).filter(
        ({ text }) =>
          !made.some((part) => part.text.includes(text) || text.includes(part.text)) &&
          !isSettled(partOf(message, text), result),
      )
    : [];
  const ignored = [...made, ...unheard];
  const named = musclesLeftOut(message, asked, found).filter(
    ({ text }) => !ignored.some((part) => part.text.includes(text)),
  );
  const left = [...leftOpen(message.text), ...ignored, ...countedIn(message, asked, found, ignored)];
  return [...asTyped(typed, left).filter((part) => !saysLittle(foldMessage(part))), ...asTyped(typed, named)];
}

/** Whether what a part wishes is done with the rest, or is so already. */
function isSettled(part: Message, done: CoachLocalResult): boolean {
  const [first] = wishesIn(part);
  return first !== undefined && (holds(done, first.result) || !changesAnything(first.result));
}

/** "More glutes, three times a week": the number that an offer leaves out. */
const countedIn = (
  message: Message,
  asked: Message,
  found: Found,
  ignored: readonly Part[],
): readonly Part[] =>
  uncounted(() => resultOf(found, asked), asked).flatMap(([said]) => {
    const start = message.text.indexOf(said);
    const isToldAlready = ignored.some(({ text }) => text.includes(said));
    return start < 0 || isToldAlready ? [] : [partAt(message.text, start, start + said.length)];
  });

const MOST_WORDS_OF_A_SPAN = 4;

/** Too little to be named as left open. */
export function saysLittle(clause: string): boolean {
  const words = clause.split(/\s+/).length;
  return (
    words < 2 ||
    isFiller(clause) ||
    (words <= MOST_WORDS_OF_A_SPAN && parseWeeks(withoutFrequency(clause)) !== undefined)
  );
}

const isWishOfChange = (id: string): boolean => {
  const named = wishWith(id);
  return named !== undefined && named.isTold !== true;
};

/** The parts of a message that ask for something of which an offer has used nothing that they name. */
function ignoredIn(message: Message, found: Found): readonly Part[] {
  const parts = partsOf(message.text);
  const result = parts.length > 1 ? resultOf(found, message) : undefined;
  // An answer to a question leaves nothing open.
  if (!result || (!changesAnything(result) && wantsAnswer(message.text))) return [];
  const about = onceMoved(message);
  return parts.filter((part) => {
    const [first] = rankedWishes(part.text);
    if (!first || !isWishOfChange(first.wish)) return false;
    const isPlain = first.score >= PLAINLY_LEFT;
    const own = partOf(about, part.text);
    if (!isPlain && !ASKS.test(part.text)) return false;
    if (!isPlain && first.score < ASKED_PART) return usesNothingOf(result, own);
    const made = wishedAs(first, own, message);
    const isMade =
      made &&
      (holds(result, made.result) ||
        result.explanation.en.includes(made.result.explanation.en.replace(/\.$/, '')) ||
        (made.done.clarification && made.done.clarification.en === found.clarification?.en) ||
        areOfOneKind(made.done, found));
    // "I'm in a hurry, I have half an hour" is one wish in two ways.
    const isSaidOtherwise = wishesIn(own, message).some(({ done }) => areOfOneKind(done, found));
    const isLost = isPlain && (made === undefined ? !isSaidOtherwise : changesAnything(made.result));
    return !isMade && (isLost || usesNothingOf(result, own));
  });
}

/** "More abs, and make it awesome": what plainly asks for something, and is nothing like what was heard. */
const unheardIn = ({ text }: Message, ids: readonly string[]): readonly Part[] =>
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
function musclesLeftOut(message: Message, asked: Message, found: Found): readonly Part[] {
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
