import type { CoachActionKind } from '@velmo/contracts';
import { musclesIn } from '../body-words';
import { isFiller } from '../clauses';
import { usualExercisesIn } from '../exercise-nicknames';
import { foldMessage } from '../fold-message';
import { wantsAnswer } from '../questions';
import { type Found, type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { SPLIT_WORDS } from '../style-words';
import { parseWeeks, withoutFrequency } from '../time-words';
import { uncounted, unusedBy, usesNothingOf } from './account';
import { changesAnything } from './is-same';
import { muscleWaysIn } from './muscle-ways';
import { asTyped, type Part, partAt } from './parts';

/** What an offer has no use for, as typed: numbers and muscles that a message names. */
export const namedInVain = (
  typed: string,
  message: Message,
  asked: Message,
  found: Found,
): readonly string[] => [
  ...asTyped(typed, countedIn(message, asked, found)).filter((part) => !saysLittle(foldMessage(part))),
  ...asTyped(typed, musclesLeftOut(message, asked, found)),
];

/** "More glutes, three times a week": the number that an offer leaves out. */
const countedIn = (message: Message, asked: Message, found: Found): readonly Part[] =>
  uncounted(() => resultOf(found, asked), asked).flatMap(([said]) => {
    const start = message.text.indexOf(said);
    return start < 0 ? [] : [partAt(message.text, start, start + said.length)];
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

/** "Bigger arms and a smaller belly", "20 minutes for my abs": the muscles that are asked for and of which an offer says nothing. */
function musclesLeftOut(message: Message, asked: Message, found: Found): readonly Part[] {
  const { text, profile, context } = message;
  // "Shoulder press" names an exercise.
  const isNamed =
    asked.muscles.length > 0 && usualExercisesIn(asked.text).length === 0 && !SPLIT_WORDS.test(asked.text);
  // "الضهر" is noon to who speaks of food; a page is for all that was named, and what is ended has names of its own.
  const isOf = (asked: CoachActionKind) => found.actions?.actions.some(({ kind }) => kind === asked);
  const isOfFood = isOf('nutrition');
  const isEnd =
    (found.patch.programAdjustments?.endIds ?? []).length > 0 || found.engine?.action.kind === 'end';
  // "The leg press" is no leg, and "the barbell is back" no back.
  const isOfKit = isOf('equipment') || found.hints.unavailableEquipmentIds.length > 0;
  if (isOfFood || isEnd || isOfKit || found.place) return [];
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
