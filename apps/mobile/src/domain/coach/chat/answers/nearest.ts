import type { LocalizedText } from '@velmo/contracts';
import { filledText } from '../../lines/filled-text';
import { foldMessage } from '../fold-message';
import { wishAndPart } from '../heard/wish';
import type { MeantWish } from '../local-result';
import { isOpen } from '../review';
import { rankedWishes } from '../wishes/likeliest-wish';
import { type Asking, type CoachAnswer, OR_THESE, paragraphs, type Question } from './coach-answer';

/** Where the likeliest of what he would ask about is an answer, it is given at once: nothing has to be agreed to. */
export function nearestOf(
  choices: readonly MeantWish[],
  question: Question,
  answerAlone: Asking['answerAlone'],
): CoachAnswer | undefined {
  const [first] = choices;
  if (!first || question.meant !== undefined || !isNearEnough(choices, question.message)) return undefined;
  const said = answerAlone({ ...question, meant: first.id });
  const isAnswer =
    said?.tone === 'ok' && !isOpen(said.review) && !said.review.swap && said.review.choices.length === 0;
  if (isAnswer) return onlyNearest(said, first, choices, question.message);
  // "My legs are dead from yesterday, do I train or rest?": a lighter workout is the answer.
  const isOfSoreness = choices.length === 1 && OF_SORENESS.test(first.id) && said?.tone === 'ok';
  return isOfSoreness ? said : undefined;
}
const OF_SORENESS = /^sore(?!\w)/;

/** Of those that were ahead by so much, three in four were right. */
function isNearEnough(choices: readonly MeantWish[], message: string): boolean {
  const ranked = rankedWishes(foldMessage(message));
  const [id = '', ...others] = choices.map((choice) => wishAndPart(choice.id).wish);
  const scoreOf = (wished: string) => ranked.find(({ wish }) => wish === wished)?.score;
  const score = scoreOf(id);
  // A question with one button is no question.
  if (others.length === 0)
    return !id.startsWith('number') && (score ?? 0) >= (LEADS_ELSEWHERE.test(id) ? LEAST_LED : LEAST_ALONE);
  const lead = (score ?? -1) - Math.max(...others.map((other) => scoreOf(other) ?? -1));
  return ANSWERS.test(id) && (score ?? -1) >= LEAST_GIVEN && lead >= LEAD_OF_GIVEN;
}
const ANSWERS = /^(?:talk:ask|place):[\w]+$/;
const LEAST_GIVEN = -0.62;
const LEAST_ALONE = -0.7;
/** Who asked about something else finds nothing on a page. */
const LEADS_ELSEWHERE = /^place:/;
const LEAST_LED = -0.45;
const LEAD_OF_GIVEN = 0.1;

/** An answer that may well be beside the question: named by what it is about, with what else may have been asked. */
export function onlyNearest(
  { reply, tone, review }: CoachAnswer,
  heard: MeantWish,
  all: readonly MeantWish[],
  message: string,
): CoachAnswer {
  const choices = all.filter((choice) => choice !== heard);
  const asks = choices.length > 0 && review.choices.length === 0;
  return {
    tone,
    reply: paragraphs(
      filledText(NEAREST, { name: heard.name }),
      asks ? withoutPointer(reply) : reply,
      asks ? OR_THESE : undefined,
    ),
    // What the answer itself asks about keeps its buttons.
    review: { ...review, choices: asks ? choices : review.choices, unhandled: [message] },
  };
}

/** "Today's food is here:" would point at the question that follows it; the button says itself where it leads. */
export const withoutPointer = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: ar.replace(POINTER, ''),
  en: en.replace(POINTER, ''),
});
const POINTER = /(?:(?<=[.!?؟]) |^)[^.!?؟\n]*(?::|(?:هنا|here): [^.!?؟\n]*[←→][^.!\n]*\.?)$/u;

const NEAREST: LocalizedText = {
  ar: 'مش متأكد إني فهمتك. أقرب حاجة عندي: {name}.',
  en: "I'm not sure I got that. The closest I know is this: {name}.",
};
