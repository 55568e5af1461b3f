import { wantsAnswer } from '../questions';
import type { Found, Message } from '../reading';
import { resultOf } from '../result-of';
import { usesAllFoodsOf } from './account';
import { isAlike } from './alike';
import { asidesIn } from './asides';
import { askedIn, saidIn } from './asked';
import { ASKS, saysOnlyWhen } from './asks';
import {
  FARTHEST_MEANT,
  LEAST_JOINED,
  LEAST_JOINED_TOLD,
  LEAST_OF_WHOLE,
  NEAREST_OF_WHOLE,
} from './how-sure';
import { changesAnything, isAmong } from './is-same';
import { asksOneThing } from './one-question';
import { isUnfinished, laterIn, type Part, partAt, partsOf, piecesIn, pointsBack, SAYS_HOW } from './parts';
import { isExplainedBy } from './understand';
import { KEPT } from './wish';
import { onceMoved, partOf, type Wished, wishesIn } from './wished';

const MOST_PIECES = 6;
/** Of what a piece may wish, only the likeliest two count. */
const MOST_MEANT = 2;

/**
 * What was taken for one wish with its neighbour, though it wishes for something else of which nothing came: "stretch at the
 * end, and shorten the warm-up". He asks about it, since it may as well be a reason.
 */
export function joinedIn(message: Message, found: Found, ids: readonly string[]): readonly Part[] {
  const said = saidIn(message.text);
  const pieces = piecesIn(said);
  if (ids.length === 0 || pieces.length < 2 || pieces.length > MOST_PIECES || asksOneThing(message.text))
    return [];
  const [parts, later] = [partsOf(said).map(({ text }) => text), laterIn(said)];
  const asides = asidesIn(said);
  const about = onceMoved(message);
  const result = resultOf(found, message);
  const changes = changesAnything(result);
  const ofWhole = wishesIn(askedIn(message))
    .slice(0, NEAREST_OF_WHOLE)
    .flatMap(({ id, score }) => (score >= LEAST_OF_WHOLE ? id : []));
  const isLost = (text: string): boolean => {
    // "Can I just walk, without exercises?" asks one thing.
    if (!changes && SAYS_HOW.test(text)) return false;
    // "It says 10 reps, but I only manage 7": what is told belongs to the question.
    if (!changes && ids[0]?.startsWith('talk:ask:') && !ASKS.test(text) && !wantsAnswer(text)) return false;
    if (changes && usesAllFoodsOf(result, partOf(about, text))) return false;
    const wished = wishesIn(askedIn(partOf(about, text)), message).slice(0, MOST_MEANT);
    const isDone = ({ id, result: own }: Wished) =>
      ids.some((other) => isAlike(other, id) || areOfOneMatter(other, id)) ||
      isExplainedBy(ids, id) ||
      isAmong(own, result);
    if (wished.some(isDone)) return false;
    const isQuestion = wantsAnswer(text);
    const isAsked = !parts.includes(text) && text.includes(' ') && (isQuestion || ASKS.test(text));
    return wished.some(({ id, score, done, result: own }, place) => {
      const isMeant = score >= (wished[0]?.score ?? 0) - FARTHEST_MEANT;
      // "A month in and I see no difference, is that normal?" asks for no larger text.
      const isWish = isQuestion
        ? changes || (ASKS.test(text) && changesAnything(own))
        : !done.place && changesAnything(own);
      if (!isMeant || !isWish || done === KEPT || done.tellsOfMood) return false;
      return (
        (isAsked && place === 0 && score >= LEAST_JOINED) ||
        (score >= LEAST_JOINED_TOLD && ofWhole.includes(id))
      );
    });
  };
  return pieces
    .filter(
      ({ text }) =>
        !later.includes(text) &&
        !asides.includes(text) &&
        !saysOnlyWhen(text) &&
        !pointsBack(text) &&
        !isUnfinished(text) &&
        isLost(text),
    )
    .flatMap(({ text }) => placeOf(text, message));
}

/** "I can't do an hour, make it half", "my legs are dead, so arms today": of two such, one is the reason of the other. */
const ONE_MATTER: readonly RegExp[] = [
  /^(?:minutes|hurry|moretime|length|long|longer)$/,
  /^(?:sore(?::.*)?|muscletoday|nomuscletoday)$/,
];
const areOfOneMatter = (one: string, other: string): boolean =>
  ONE_MATTER.some((matter) => matter.test(one) && matter.test(other));

/** Where a part of what was said stands in the message. */
export function placeOf(text: string, message: Message): readonly Part[] {
  const start = message.text.indexOf(text);
  if (start < 0) return [];
  const next = message.text.slice(start + text.length).search(/[\p{L}\p{N}]/u);
  return [partAt(message.text, start, next < 0 ? message.text.length : start + text.length + next)];
}
