import { longsForFood } from '../figures/food-facts';
import type { CoachLocalResult } from '../local-result';
import { wantsAnswer } from '../questions';
import { readFoodFits } from '../readers/diary';
import { erases, erasesUnasked } from '../readers/erasing';
import { readMakeUp } from '../readers/today';
import type { Found, Message } from '../reading';
import { isUnderstood, resultOf } from '../result-of';
import { AWAY_WORDS } from '../session-words';
import { ASKS_WHY, isOfOthersOrPast } from '../telling';
import { likeliestWish, rankedWishes, type Scored } from '../wishes/likeliest-wish';
import { ONLY_TELLS } from '../wishes/meaning';
import { usesNothingOf } from './account';
import { asidesIn, isOfAddedDay } from './asides';
import { askedIn, saidIn } from './asked';
import { ASKS, saysOnlyWhen } from './asks';
import { daysNamedIn } from './day-ways';
import { subjectsOf } from './details';
import {
  LEAST_BESIDE,
  LEAST_PART_ANSWERED,
  LEAST_PART_ASKED,
  LEAST_PART_DONE,
  LEAST_PART_HEARD,
  LEAST_PART_TOLD,
  LEAST_SECOND_QUESTION,
  PLAIN_BY_ITSELF,
} from './how-sure';
import { changesAnything, isAmong } from './is-same';
import { placeOf } from './joined-wishes';
import { asksOneThing, belongsToWish, saysNoMore } from './one-question';
import { BEGINS_ASKING, laterIn, type Part, partsOf, pointsBack, SAYS_HOW } from './parts';
import { areOfOneKind, asDone, together } from './together';
import { isExplainedBy, tellsWhichExercise, understand } from './understand';
import { KEPT } from './wish';
import { ASKS_FOR_MEAL, onceMoved, partOf } from './wished';
import { subjectOf, wishWith } from './wishes';

type Heard = {
  readonly found: Found;
  readonly ids: readonly string[];
  /** What he has to ask about. */
  readonly open: readonly Part[];
};

/** What is done so far, and the wishes that it was found by. */
type Done = { readonly found: Found; readonly ids: readonly string[] };

/** Each part of a message that asks for something is done with the rest, or left open. */
export function withEveryPart(
  message: Message,
  found: Found,
  ids: readonly string[],
  leastFirst = LEAST_PART_DONE,
): Heard {
  const parts = partsOf(saidIn(message.text));
  if (parts.length < 2 || parts.length > MOST_PARTS || asksOneThing(message.text))
    return { found, ids, open: [] };
  const about = onceMoved(message);
  const later = laterIn(saidIn(message.text));
  const asides = asidesIn(saidIn(message.text));
  let done: Done = { found, ids };
  const open: Part[] = [];
  for (const [place, { text }] of parts.entries()) {
    if (isOfAddedDay(parts[place - 1]?.text, text)) open.push(...placeOf(text, message));
    if (
      later.includes(text) ||
      asides.includes(text) ||
      saysOnlyWhen(text) ||
      (SAYS_HOW.test(text) && onlyTells(parts[place - 1]?.text)) ||
      // "A light dinner without rice."
      (SAYS_HOW.test(text) && ASKS_FOR_MEAL.test(parts[place - 1]?.text ?? ''))
    )
      continue;
    if (tellsWhichExercise(text, parts)) continue;
    if (saysNoMore(text, message.text)) continue;
    if (found.readers.includes(readMakeUp) && saysOnlyDay(text, found)) continue;
    if (found.readers.includes(readFoodFits) && longsForFood(text)) continue;
    // "Does it work without the internet?" asks one thing.
    const goesOn = [text, parts[place + 1]?.text ?? ''].some((part) => SAYS_HOW.test(part));
    const isQuestion = found.kind === 'explain' || !isUnderstood(found, message);
    if (goesOn && isQuestion && wantsAnswer(message.text)) continue;
    const end = endOf(partOf(about, text), message, done, leastFirst);
    if (end === 'open') open.push(...placeOf(text, message));
    // "What do superset and RPE mean?", "I can't get onto the floor, may I train on the bed?" ask for no change beside that.
    else if (
      end !== 'done' &&
      belongsToWish(text, message.text) &&
      changesAnything(resultOf(end.found, message))
    ) {
      if (ASKS.test(text)) open.push(...placeOf(text, message));
    } else if (end !== 'done') done = end;
  }
  return { ...done, open };
}

/** "I want to do it today" speaks of nothing by itself; "do it today, but for 20 minutes" says more. */
const saysOnlyDay = (text: string, { remaining }: Found): boolean =>
  !remaining.includes(text) && daysNamedIn(text.replace(PLEASE, '').split(' ').at(-1) ?? '').length > 0;
const PLEASE = / (?:please|pls|من فضلك|لو سمحتي?)$/u;

/** Who writes a whole list waits too long for each of its parts to be read once more. */
const MOST_PARTS = 6;

/** "Some people lose weight without cardio." */
const onlyTells = (text: string | undefined): boolean =>
  text !== undefined && !ASKS.test(text) && wishWith(likeliestWish(text).wish) === undefined;

/** How a part ends: nothing is left to do for it, it is done with the rest, or he has to ask. */
function endOf(
  part: Message,
  message: Message,
  { found, ids }: Done,
  leastFirst: number,
): 'done' | 'open' | Done {
  const [first] = rankedWishes(part.text);
  const isAsking = ASKS.test(part.text) || wantsAnswer(part.text);
  const isWish = first !== undefined && wishWith(first.wish) !== undefined;
  // "I'm tired, write me a poem", but not "the match gave me a headache".
  if (first?.wish === 'talk:cannot' && first.score >= LEAST_PART_ANSWERED && !isOfOthersOrPast(part.text))
    return 'open';
  if (!first || (!isWish && !isAsking) || isStory(part.text)) return 'done';
  const onlyTells = first.score < LEAST_BESIDE && wishWith(first.wish)?.isTold !== true;
  if (!isAsking && (first.score < LEAST_PART_TOLD || onlyTells)) return 'done';
  if (pointsBack(part.text) && first.score < PLAIN_BY_ITSELF) return 'done';
  if (goesOnAsking(part.text, first, found, message)) return 'done';
  // "I feel beat up, need a lighter week."
  if (!isAsking && found.engine?.action.kind === 'deloadStart' && TELLS_OF_WEAR.test(first.wish))
    return 'done';
  // "Only dumbbells, and a bar" tells what there is in two parts.
  if (isExplainedBy(ids, first.wish)) return 'done';
  // "Away until Saturday, and I've only dumbbells" trains there.
  if (isExplainedBy(ids, 'dayoff') && AWAY_WORDS.test(part.text)) return 'done';
  const asked = askedIn(part);
  const { found: alone, options, ids: own = [] } = understand(asked);
  const result = resultOf(found, message);
  if (!alone) {
    const isDone = options.some((option) => isAmong(option.result, result));
    // "Just back from work" is a reason, where it asks for nothing by itself.
    const isReason = !isAsking && wishWith(first.wish)?.isTold === true;
    // "No rice, and something my grandchildren like too": who asks for more hears that nothing came of it.
    const isLost = isOrder(part.text, first, ids) && !(wantsAnswer(part.text) && !changesAnything(result));
    const isNothing = options.length === 0 && !isLost;
    return isDone || isReason || isNothing ? 'done' : 'open';
  }
  const isGuess = (id: string) => erasesUnasked(id, message.text) || (erases(id) && !isAsking);
  if (own.some((id) => isExplainedBy(ids, id) || isGuess(id))) return 'done';
  const made = resultOf(alone, asked);
  if (made.explanation.en === STAYS || isAmong(made, result)) return 'done';
  if (!isAsking && isOnlyTold(alone, made, first, result)) return 'done';
  const isAnswer = !changesAnything(made);
  // "My knee clicks on the stairs. Is this workout good for it?"
  if (isAnswer && !isAsking && wishWith(first.wish)?.isTold === true) return 'done';
  if (!isAnswer && areOfOneKind(asDone(found), asDone(alone)))
    return usesNothingOf(result, asked) ? 'open' : 'done';
  // What is sure by itself is the least that can be done where nothing else was understood.
  const isFirst = !isUnderstood(found, message) && !alone.tellsOfMood && !SAYS_HOW.test(part.text);
  const leastDone = isFirst ? leastFirst : LEAST_PART_DONE;
  if (first.score < (isAnswer && isAsking ? LEAST_PART_ANSWERED : leastDone)) return 'open';
  // Beside another wish he did the least of what may be meant.
  if (alone.choices && own.every((id) => ids.includes(id))) return 'done';
  // What he asks already is asked for the whole.
  if (alone.clarification && alone.clarification.en === found.clarification?.en) return 'done';
  if (alone.kind === 'clarify' || (alone.place && found.place)) return 'open';
  // Whoever is full of energy and says what to do with it gives no reason.
  const isReady = alone.hints.todayEnergy === 'high' && first.score >= PLAIN_BY_ITSELF;
  const more = ASKS.test(part.text) || isReady ? { ...asDone(alone), tellsOfMood: false } : asDone(alone);
  return { found: together([asDone(found), more], message), ids: [...ids, ...own] };
}

/** Said as an order, or a question about something else: no reason for what stands beside it. */
function isOrder(text: string, { score }: Scored, ids: readonly string[]): boolean {
  if (text.split(' ').length < LEAST_WORDS_OF_ORDER) return false;
  if (wantsAnswer(text)) {
    const [subject, other] = subjectsOf(text);
    return (
      subject !== undefined && !other && ids.every((id) => subjectOf(id) !== subject) && !ASKS_WHY.test(text)
    );
  }
  return BEGINS_ASKING.test(text) || (ASKS.test(text) && score >= LEAST_PART_ASKED);
}
const LEAST_WORDS_OF_ORDER = 3;

/** "I never get sore, does that mean it isn't working?" asks one thing. */
const goesOnAsking = (text: string, first: Scored, found: Found, message: Message): boolean =>
  found.kind === 'explain' &&
  first.score < LEAST_SECOND_QUESTION &&
  !BEGINS_ASKING.test(text) &&
  likeliestWish(message.text).wish.startsWith('talk:ask:') &&
  likeliestWish(message.text).score >= LEAST_SECOND_QUESTION;

/** "The train was late again" shares a word with wishes, and is like none of them. */
function isStory(text: string): boolean {
  const [first, ...others] = rankedWishes(text);
  const nearest = others.find(({ wish }) => wishWith(wish) !== undefined);
  return (
    first !== undefined &&
    ONLY_TELLS.test(first.wish) &&
    !wantsAnswer(text) &&
    (nearest === undefined || nearest.score < LEAST_PART_TOLD)
  );
}

/** What only tells needs no question back, and what nobody asked no answer beside what was asked. */
function isOnlyTold(alone: Found, made: CoachLocalResult, { wish, score }: Scored, whole: CoachLocalResult) {
  const isReason = IS_TOLD.test(wish) && whole.kind === 'explain';
  return alone.kind === 'clarify' || (!changesAnything(made) && (score < LEAST_PART_HEARD || isReason));
}

/** He heard that all is to stay, which needs no word beside a change. */
const STAYS = KEPT.lines?.[0]?.en;
const TELLS_OF_WEAR = /^(?:tired|sleepless|sore|allhard)(?!\w)/;
const IS_TOLD = /^(?:number:|atgym$)/;
