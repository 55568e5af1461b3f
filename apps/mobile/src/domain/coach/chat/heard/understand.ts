import { onceEach, remembered } from '@velmo/contracts';
import { PAIN_WORDS } from '../pain-words';
import { wantsAnswer } from '../questions';
import type { Found, Message } from '../reading';
import { resultOf } from '../result-of';
import { isOfBothDays, sessionDayIn } from '../session-day';
import { isOfOthersOrPast } from '../telling';
import { minutesIn } from '../time-words';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { asksWhatToCook, ONLY_TELLS } from '../wishes/meaning';
import { namesNothing } from './account';
import { isAlike } from './alike';
import { asidesIn } from './asides';
import { ASKS, asksForNothing, saysOnlyWhen } from './asks';
import { detailsOf } from './details';
import {
  FARTHEST_ASKED,
  FEWEST_ASKED,
  LEAD_ALONE,
  LEAD_OF_UNLIKELY,
  LEAST_ANSWER,
  LEAST_ANSWERS,
  LEAST_BESIDE,
  LEAST_IDLE,
  LEAST_LEAD,
  LEAST_OF_FEW,
  LEAST_RIVAL,
  LEAST_SAID,
  LEAST_SENT,
  LEAST_TOGETHER,
  LEAST_UNASKED,
  LEAST_UNNAMED,
  MOST_RIVALS,
  MOST_TOGETHER,
  MUCH_PLAINER,
  NEAR_QUESTION,
  PLAINLY_SAID,
  PLAINLY_TOLD,
  SURER_THAN_TODAY,
  WORTH_OF_SUBJECT,
} from './how-sure';
import { changesAnything, isAmong, isSame } from './is-same';

import { asksOneThing, belongsToWish } from './one-question';
import { laterIn, type Part, partsOf, piecesIn, pointsBack } from './parts';
import { areOfOneKind, asDone, changesForGood, tellsOfWorkout, together } from './together';
import { AT_HOME_THEN } from './told-and-asked';
import { type Done, KEPT } from './wish';
import {
  doneWith,
  isAnswer,
  type Option,
  offersIn,
  onceMoved,
  partOf,
  type Wished,
  wishedAs,
  wishesIn,
} from './wished';
import { subjectOf, wishWith } from './wishes';

/** What the examples make of a message. */
export type Understood = {
  /** What it asks for, where nobody has to be asked. */
  readonly found?: Found | undefined;
  /** The wishes that it was found by. */
  readonly ids?: readonly string[];
  /** What else is near, where it asks for one thing. */
  readonly rivals?: readonly Option[];
  /** What it may mean instead, the likeliest first. */
  readonly options: readonly Option[];
  /** The same with answers to what may have been asked, for when he has to ask anyway. */
  readonly offers?: (() => readonly Option[]) | undefined;
  /** Each of them is wished for, and they can't hold together. */
  readonly areAtOdds?: boolean;
};

/** A part of a message that asks for one thing, and what that may be, the likeliest first. */
type Asked = { readonly part: Message; readonly wished: readonly Wished[] };

/** What is wished for now is done; what is for later he wants to hear then. */
export const understand = remembered((message: Message): Understood => {
  const now = ofNow(message);
  const understood = understoodAtOnce(now);
  const { found } = understood;
  const isOfOneOfBoth = found !== undefined && isOfBothDays(now.text) && isForOneWorkout(found);
  return (now === message && !isOfOneOfBoth) || !found
    ? understood
    : { ...understood, found: together([asDone(found), TOLD_THEN], now) };
});

/** Free days can be several. */
const isForOneWorkout = ({ hints, isAboutSession }: Found): boolean =>
  isAboutSession && (hints.restDays ?? []).length === 0;

/** "Half an hour today, an hour tomorrow": only the half hour. */
export function ofNow(message: Message): Message {
  const later = laterIn(message.text);
  if (later.length === 0) return message;
  const parts = partsOf(message.text).filter(({ text }) => !later.includes(text));
  return partOf(message, parts.map(({ text }) => text).join(', '));
}
const TOLD_THEN: Done = {
  kind: 'explain',
  lines: [
    {
      ar: 'بظبط كل تمرين في يومه. لو عايز تغيّر حاجة في تمرين تاني، قولهالي يومها.',
      en: 'I adjust each workout on the day itself. To change a later workout, tell me on that day.',
    },
  ],
};

/** All that is asked for is done together where each part is sure; else he asks about the first that isn't. */
function understoodAtOnce(message: Message): Understood {
  const asked = askedParts(message);
  const [alone, ...more] = asked;
  const both = alone && more.length === 0 ? bothOf(alone.wished, message) : undefined;
  if (both?.each.every(({ score, isDoubtful }) => score >= LEAST_UNNAMED && !isDoubtful)) {
    const found = allDone(both.each, message);
    if (found) return { found, ids: both.each.map(({ id }) => id), options: [] };
  }
  const sure = asked.map(surelyWished);
  const unsure = sure.indexOf(undefined);
  if (unsure >= 0)
    return {
      options: optionsFor(asked, unsure, message),
      offers: () => optionsFor(withAnswers(asked, unsure, message), unsure, message),
    };
  const all = withoutDoubtsBesideAnswer(sure.filter((one) => one !== undefined));
  const found = allDone(all, message);
  if (found) return { found, ids: all.map(({ id }) => id), rivals: rivalsOf(asked, message), options: [] };
  // "Remind me to drink, and turn all reminders off": of what can't hold together he has to know which.
  return {
    areAtOdds: true,
    options: all.map((one, place) => ({ ...one, id: idOf(all.map((_, at) => at === place && one)) })),
  };
}

/** "Is this workout enough, or do I need cardio?" is answered, and gets no question back about which exercise bores them. */
function withoutDoubtsBesideAnswer(all: readonly Wished[]): readonly Wished[] {
  if (!all.some(({ done }) => isAnswer(done))) return all;
  return all.filter(({ done, score }) => done.kind !== 'clarify' || score >= PLAINLY_SAID);
}

const withAnswers = (asked: readonly Asked[], unsure: number, message: Message): readonly Asked[] =>
  asked.map(({ part, wished }, place) => {
    if (place !== unsure) return { part, wished };
    // What the other parts are about counts for these wishes.
    return {
      part,
      wished: offersIn(part, message).map((one) => wished.find(({ id }) => id === one.id) ?? one),
    };
  });

/** What may be meant by one part, with what the others ask for. */
function optionsFor(asked: readonly Asked[], unsure: number, message: Message): readonly Option[] {
  const { part, wished = [] } = asked[unsure] ?? {};
  const nearest = rankedWishes(part?.text ?? '')[0]?.score ?? 0;
  const isAsked = part !== undefined && wantsAnswer(part.text);
  const options = wished.flatMap((one, place): readonly Option[] => {
    // One button alone leaves no choice.
    const least = place < FEWEST_ASKED ? Math.min(nearest, LEAST_OF_FEW + FARTHEST_ASKED) : nearest;
    const isFar = one.score < least - FARTHEST_ASKED || (isAsked && one.score < LEAST_ANSWERS);
    if (isFar || (one.done === KEPT && one.id !== 'talk:keep')) return [];
    const each = asked.map(({ wished: [first] }, place) =>
      place === unsure ? one : first && !first.isDoubtful && first,
    );
    const known = each.filter((other) => other !== undefined && other !== false);
    const found = allDone(known, message);
    return found ? [{ id: idOf(each), result: resultOf(found, message), each: known }] : [];
  });
  const both = asked.length === 1 ? bothOf(wished, message) : undefined;
  return both ? [both, ...options] : options;
}

/** "Can we skip legs today and do arms for half an hour": two wishes in one breath. */
function bothOf(
  wished: readonly Wished[],
  message: Message,
): (Omit<Option, 'each'> & { readonly each: readonly Wished[] }) | undefined {
  const likely = wished
    .slice(0, MOST_TOGETHER)
    .filter(({ score, result }) => score >= LEAST_TOGETHER && changesAnything(result));
  // "A half marathon in November, I run 5k in 34 minutes": an answer that is far plainer is what was asked for.
  const [plainest] = wished;
  if (
    plainest &&
    isAnswer(plainest.done) &&
    likely.every(({ score }) => score < plainest.score - NEAR_QUESTION)
  )
    return undefined;
  const pairs = likely.flatMap((one, place) => likely.slice(place + 1).map((other) => [one, other] as const));
  for (const each of pairs) {
    const [one, other] = each;
    const found = isAlike(one.id, other.id) ? undefined : allDone(each, message);
    const isEachSaid = saysRather(one, other, message.text) && saysRather(other, one, message.text);
    if (found && isEachSaid) return { id: idOf(each), result: resultOf(found, message), each };
  }
  return undefined;
}

/** Whether a piece of a text speaks of one wish rather than of the other. */
const saysRather = (one: Wished, other: Wished, text: string): boolean =>
  piecesIn(text).some((piece) => {
    if (pointsBack(piece.text)) return false;
    const near = rankedWishes(piece.text).find(({ wish }) => wish === one.id || wish === other.id);
    return near?.wish === one.id && near.score >= LEAST_TOGETHER;
  });

/** Tells by their places which part of a message each wish belongs to. */
const idOf = (each: readonly (Wished | false | undefined)[]): string =>
  each.map((one) => (one ? one.id : '')).join(AND);
/** Between the wishes of several parts. */
const AND = '+';

/** A page or a number, which few are told unasked. */
const OF_THE_APP = /^(?:place|number):/;

function surelyWished({ part, wished }: Asked): Wished | undefined {
  const [first] = wished;
  if (!first || first.isDoubtful) return undefined;
  const isPast = !wantsAnswer(part.text) && isOfOthersOrPast(part.text);
  // "Running a 10k on Saturday" asks for nothing, neither a page nor another goal.
  const isUnasked = asksForNothing(part.text);
  const least = OF_THE_APP.test(first.id) ? LEAST_SENT : LEAST_UNASKED;
  if (isUnasked && isAnswer(first.done) && first.score < least) return undefined;
  const isGuessed = first.score < LEAST_UNNAMED && wishWith(first.id)?.isTold !== true;
  const isChange = changesForGood(first.done) || tellsOfWorkout(first.done);
  if (isGuessed && (isChange ? namesNothing(part) : isUnasked || (isPast && first.done.place)))
    return undefined;
  const kind =
    isAnswer(first.done) && wantsAnswer(part.text)
      ? 'answer'
      : changesForGood(first.done) || first.done.kind === 'clarify'
        ? 'forGood'
        : 'today';
  // "You're worse than my mother-in-law" changes nothing.
  const isIdle =
    isUnasked &&
    changesForGood(first.done) &&
    wishWith(first.id)?.isTold !== true &&
    detailsOf(part).change === undefined;
  if (isIdle && first.score < LEAST_IDLE && namesNothing(part)) return undefined;
  // What rests on no name or number, and is hardly like the examples or not asked for, has to be farther ahead.
  const isUnlikely = (first.score < 0 || isUnasked) && changesAnything(first.result) && namesNothing(part);
  const leastLead = Math.max(LEAST_LEAD[kind], isUnlikely ? LEAD_OF_UNLIKELY : 0);
  return leadIn({ part, wished }) < leastLead ? undefined : first;
}

/**
 * What else may be meant where what is done isn't sure, the likeliest first: the other readings of its least sure part, with
 * the rest, and the rest alone.
 */
function rivalsOf(asked: readonly Asked[], message: Message): readonly Option[] {
  const leads = asked.map(leadIn);
  const unsure = leads.indexOf(Math.min(...leads));
  const { part, wished: [first, ...others] = [] } = asked[unsure] ?? {};
  const isAsked = wantsAnswer(message.text) || first?.id.startsWith('talk:ask:') === true;
  const [alone, least] = isAsked ? [NEAR_QUESTION, LEAST_ANSWER] : [LEAD_ALONE, LEAST_RIVAL];
  if (!part || !first || (leads[unsure] ?? 0) >= alone) return [];
  /** One answer beside another, and beside a change what changes something too. */
  const mayBeMeant = ({ id, done, result }: Wished) =>
    isAsked
      ? asked.length === 1 && isAnswer(first.done) && isAnswer(done)
      : (changesAnything(result) && (changesAnything(first.result) || wishWith(id)?.isTold !== true)) ||
        String(result.place).startsWith(MAKES_WORKOUT);
  const near = others.filter(
    (one) =>
      one.score >= Math.max(least, first.score - alone) &&
      one.done !== KEPT &&
      // Whoever only dislikes milk has no intolerance.
      one.id !== 'nodairy' &&
      !one.done.tellsOfMood &&
      mayBeMeant(one) &&
      !(first.result.place !== undefined && first.result.place === one.result.place) &&
      !isAmong(one.result, first.result) &&
      !isAmong(first.result, one.result),
  );
  const withRest = (one: Wished | false): readonly Option[] => {
    const each = asked.map(({ wished }, place) => (place === unsure ? one : (wished[0] ?? false)));
    const known = each.filter((other) => other !== false);
    const found = known.length > 0 ? allDone(known, message) : undefined;
    return found ? [{ id: idOf(each), result: resultOf(found, message), each: known }] : [];
  };
  return [...(asked.length > 1 ? withRest(false) : []), ...near.flatMap(withRest)].slice(0, MOST_RIVALS);
}

/** There a workout is made with the kit, or for the muscles, that are named. */
export const MAKES_WORKOUT = '/generate';

/** "Turn off all notifications but keep the water ones." */
const KEEPS_WATER =
  /(?<!\p{L})(?:keep|leave|سيب|خلي|اترك)(?!\p{L})[^،,.]*(?:water|drink|(?<!\p{L})(?:ال)?(?:ميه|مويه|ماء|ماي)(?!\p{L}))/u;

const IS_OF_PAIN = /^talk:ask:(?:ifhurts|sore|joints|seedoctor)$/;
/** How far the likeliest wish is ahead of all that is neither alike nor comes to the same, talk too. */
function leadIn({ part, wished: [first, ...others] }: Asked): number {
  if (!first) return -1;
  const talk = rankedWishes(part.text)
    // Who feels great today is glad, and has energy.
    .filter(({ wish }) => !wishWith(wish) && !(first.done.tellsOfMood && wish === 'talk:chat:glad'))
    // "My knee hurt after the workout, what do I do?" tells of a pain, and asks about it.
    // "Do I straighten my elbows?" tells of none.
    .filter(
      ({ wish }) => !wish.startsWith('pain:') || (PAIN_WORDS.test(part.text) && !IS_OF_PAIN.test(first.id)),
    )
    // One question may well be like another.
    .map(({ wish, score }) => ({
      score: wish === 'talk:question' && isAnswer(first.done) ? score - NEAR_QUESTION : score,
    }));
  const rivals = others.filter(
    // Who is tired and wants a free day gives the reason.
    ({ id, result, done }) =>
      !done.tellsOfMood &&
      !(id === 'nowaterreminder' && KEEPS_WATER.test(part.text)) &&
      !isAlike(first.id, id) &&
      !isSame(result, first.result) &&
      // "Should I take vitamins?" is answered, and led to their page as well.
      !(id.startsWith('place:') && isAnswer(first.done) && result.place === first.result.place),
  );
  // Who tells how they are asks for no advice about it.
  const isTold = wishWith(first.id)?.isTold === true && !wantsAnswer(part.text);
  const near = rivals.map(({ done, score }) => (isTold && isAnswer(done) ? score - NEAR_QUESTION : score));
  const nearness = [...talk.map(({ score }) => score), ...near];
  // "Make it 20 minutes" may be for today alone.
  const ofToday = others.filter(({ done }) => done.hints !== undefined && !done.tellsOfMood);
  const narrower = changesForGood(first.done) ? ofToday.map(({ score }) => score + SURER_THAN_TODAY) : [];
  return first.score - Math.max(LEAST_SAID, ...nearness, ...narrower);
}

/** What is asked for in a rush without a warm-up is for today. */
const askedParts = onceEach((message: Message): readonly Asked[] =>
  IS_HURRIED.test(message.text) ? partsAsked(message).map(withWarmupNextTime) : partsAsked(message),
);
const IS_HURRIED =
  /(?<!\p{L})(?:in a (?:rush|hurry)|running late|i'?m late|late for|(?:no|not enough) time|مستعجله?|متاخره?|(?:مفيش|معنديش|ماليش|ما (?:عندي|في)) وقت)(?!\p{L})/u;
function withWarmupNextTime({ part, wished }: Asked): Asked {
  return {
    part,
    wished: wished.map((one) =>
      one.id === 'nowarmup' ? { ...one, done: { ...one.done, isForOneDay: true } } : one,
    ),
  };
}

/** The parts that ask for something; of one alone the whole message may say it more plainly. */
const partsAsked = (message: Message): readonly Asked[] => {
  if (asksOneThing(message.text)) return [{ part: message, wished: wishesIn(message) }];
  const atHome = AT_HOME_THEN.test(message.text)
    ? wishedAs({ wish: 'nokit', score: 1 }, message, message)
    : undefined;
  if (atHome) return [{ part: message, wished: [atHome] }];
  const all = partsOf(message.text);
  const ofDay = all.filter(({ text }) => sessionDayIn(text) !== null && minutesIn(text) !== undefined);
  const about = onceMoved(message);
  const isCooking = asksWhatToCook(message.text);
  const asides = asidesIn(message.text);
  const parts = all.flatMap(({ text }, _, { length }) => {
    const [learned] = rankedWishes(text);
    // "Up 2 kilos in a day!! ده": what is left of a question asks for nothing.
    const isLeftOver = !/\p{L}{3}|\p{N}/u.test(text);
    if (length > 1 && (isLeftOver || tellsWhichExercise(text, all) || asides.includes(text))) return [];
    if (length === 1 || !learned || saysOnlyWhen(text) || ONLY_TELLS.test(learned.wish)) return [];
    // "Eggs, tuna and potatoes, what's for dinner?": a food alone is only at hand.
    if (isCooking && !text.includes(' ')) return [];
    // "25 minutes today, and 40 from now on": of two lengths, one is of that day.
    const isUsual = ofDay.length === 1 && ofDay[0]?.text !== text && minutesIn(text) !== undefined;
    const part = partOf(isUsual ? { ...message, day: null } : about, text);
    const wished = wishesIn(part, message);
    // "I've only half an hour" asks for it without a word of asking.
    const isPlain = learned.score >= 0 && wishWith(learned.wish)?.isTold !== true;
    // "A wedding in 8 weeks, I need bigger arms": beside what is asked for, the reason sounds like a wish.
    const isReason = length > 1 && learned.score < LEAST_BESIDE && wishWith(learned.wish)?.isTold !== true;
    const isAsking =
      isPlain ||
      ASKS.test(text) ||
      wantsAnswer(text) ||
      (!isReason && surelyWished({ part, wished }) !== undefined);
    // "Without taking out the bread" wishes for nothing, and so for none of the next wishes.
    const isLost =
      (wished[0]?.score ?? -1) < LEAST_SAID ||
      wished.some(({ id, done }) => isAlike(id, learned.wish) && done === KEPT);
    return isAsking && !isLost ? [{ part, wished }] : [];
  });
  const asked = ofOneWish(withoutAsides(withoutTimeOff(ofOneSubject(parts))), message.text);
  if (asked.length > 1) return asked;
  const whole = { part: message, wished: wishesIn(message) };
  const plainer = isUnasked(whole) ? surePieces(message) : [];
  if (plainer.length > 0) return plainer;
  const [only] = asked;
  const [own, heard] = [only?.wished[0]?.id, whole.wished[0]?.id];
  const isOfWhole = own && heard && (isAlike(own, heard) || isExplainedBy([own], heard));
  return [only && (isOfWhole || leadIn(only) > leadIn(whole) + MUCH_PLAINER) ? only : whole];
};

/** What stands beside the one wish of a message is no other. */
const ofOneWish = (asked: readonly Asked[], text: string): readonly Asked[] =>
  asked.filter(({ part, wished: [own] }) => own !== undefined && !belongsToWish(part.text, text, own));

/** "Another row without cables" tells how it is done; the gym may have them. */
export const tellsWhichExercise = (text: string, all: readonly Part[]): boolean =>
  WITHOUT.test(text) && all.some((other) => /^(?:swap|exercisefor)$/.test(likeliestWish(other.text).wish));
const WITHOUT = /^(?:without|with no|بدون|من غير|بلا|دون)(?!\p{L})/u;

/** "I want to slim down but don't want to run" asks no question, whatever it sounds like as a whole. */
const isUnasked = ({ part: { text }, wished: [first] }: Asked): boolean =>
  first?.id.startsWith('talk:ask:') === true && first.score < 0 && !wantsAnswer(text) && ASKS.test(text);
const surePieces = (message: Message): readonly Asked[] => {
  const pieces = piecesIn(message.text);
  if (pieces.length < 2) return [];
  return pieces
    .map(({ text }) => partOf(message, text))
    .map((part) => ({ part, wished: wishesIn(part, message) }))
    .filter((asked) => ASKS.test(asked.part.text) && surelyWished(asked)?.done.kind !== 'explain')
    .filter((asked) => surelyWished(asked) !== undefined);
};

/** "No oats, give me something else": whoever speaks of foods has said nothing of their weight. */
const IS_AIM = /^(?:lose|gain|maintain)$/;
/** "Remind me to drink, but shut up about my workouts": what one part is about, the others are more likely about too. */
const ofOneSubject = (parts: readonly Asked[]): readonly Asked[] =>
  parts.map((asked, place) => {
    // "I want to lose weight, and no cardio."
    if (ASKS.test(asked.part.text) && surelyWished(asked)) return asked;
    const [first] = asked.wished;
    // "I feel beat up, need a lighter week": who tells how they are asks for nothing by that.
    const onlyTells = first && wishWith(first.id)?.isTold === true && !ASKS.test(asked.part.text);
    const about = parts.flatMap((other, at) => {
      const sure = at === place ? undefined : surelyWished(other);
      return (sure && subjectOf(sure.id)) ?? [];
    });
    const wished = asked.wished
      .map((one) => {
        const subject = subjectOf(one.id);
        const isNear = subject !== undefined && about.includes(subject) && !IS_AIM.test(one.id);
        return isNear && (!onlyTells || wishWith(one.id)?.isTold)
          ? { ...one, score: one.score + WORTH_OF_SUBJECT }
          : one;
      })
      .sort((one, other) => other.score - one.score);
    return { ...asked, wished };
  });

/** "Away for a week, the hotel has dumbbells": whoever tells what there is trains there, and their gym stays as it is. */
const withoutTimeOff = (all: readonly Asked[]): readonly Asked[] => {
  const isElsewhere =
    all.some(({ wished: [first] }) => String(first?.done.place).startsWith('/generate')) ||
    // "Not going to the gym today, but I have dumbbells at home."
    (all.some(({ part, wished: [first] }) => first?.id === 'dayoff' && OF_GYM.test(part.text)) &&
      all.some(({ part, wished: [first] }) => first?.id === 'havekit' && AT_HOME.test(part.text)));
  const parts = isElsewhere ? all.map(asOnlyKit) : all;
  const ids = parts.flatMap(({ wished: [first] }) => first?.id ?? []);
  return parts.filter(({ wished: [first] }) => !first || !isExplainedBy(ids, first.id));
};

const OF_GYM = /(?<!\p{L})(?:gym|(?:ال)?(?:جيم|نادي))(?!\p{L})/u;
const AT_HOME = /(?<!\p{L})(?:at home|(?:في |ب|ف)(?:ال)?(?:بيت|منزل|دار))(?!\p{L})/u;

/** "At home this week, and I have dumbbells" trains with those. */
function asOnlyKit({ part, wished }: Asked): Asked {
  const [first, ...others] = wished;
  const done = first?.id === 'havekit' ? doneWith('onlykit', part, part) : undefined;
  return first && done ? { part, wished: [{ ...first, id: 'onlykit', done }, ...others] } : { part, wished };
}

/** Whether a wish is only how another one came about. */
export function isExplainedBy(ids: readonly string[], id: string): boolean {
  if (ids.some((other) => OF_KIT.test(other))) return BESIDE_KIT.test(id);
  if (ids.includes('athome')) return BESIDE_HOME.test(id);
  // "Add cardio, I'm out of breath on the stairs."
  if (ids.includes('morecardio') && id === 'endurance') return true;
  // "Swap dinner, I don't feel like fish."
  if (ids.includes('mealswap') && id === 'avoidfood') return true;
  // "No time today, make it tomorrow."
  // "Swap leg day and push day": nothing is pushed to later.
  if (ids.includes('place:routines') && id === 'movetomorrow') return true;
  if (ids.includes('movetomorrow') && /^(?:hurry|tired|sleepless)$/.test(id)) return true;
  // "Exams this week, make everything lighter."
  if (ids.includes('lighterweek') && /^(?:allhard|hard|tired|lightload)$/.test(id)) return true;
  // "My legs are still sore, no legs today."
  if (ids.includes('nomuscletoday') && /^sore(?!\w)/.test(id)) return true;
  // "Enough cutting, I want to gain": the aim that is wished for ends the other.
  if (IS_AIM.test(id) && ids.some((other) => other !== id && IS_AIM.test(other))) return true;
  // "Nothing hurts any more, so bring the deadlift back."
  if (ids.includes('bringback') && id === 'well') return true;
  if (ids.includes('nowarmup') && id === 'hurry') return true;
  // "Slower reps, I feel like I'm rushing" has all the time.
  if (ids.includes('tempo') && id === 'hurry') return true;
  // "Cooking takes too long, I want something quick."
  if (ids.includes('quickfood') && id === 'hurry') return true;
  // "90 seconds of rest, I get bored."
  if (ids.some((other) => OF_PACE.test(other)) && (id === 'bored' || id === 'variety')) return true;
  return ids.includes('missing') && WHAT_IS_THERE.test(id);
}
const OF_PACE = /^(?:restlength|length|minutes|sets)$/;
const OF_KIT = /^(?:nokit|onlykit)$/;
const BESIDE_KIT = /^(?:dayoff|havekit|missing|athome)$/;
/** "I train at home now and have a barbell": the place is made with what is there. */
const BESIDE_HOME = /^(?:dayoff|havekit|freeweights)$/;
/** "No barbell here, only machines." */
const WHAT_IS_THERE = /^(?:machines|freeweights|havekit)$/;

/** "I want to gain, but no belly", "why only 60 kg? I did 65": what nobody asked needs no answer beside what was asked. */
const withoutAsides = (parts: readonly Asked[]): readonly Asked[] => {
  const isAsked = parts.some(({ part }) => wantsAnswer(part.text));
  const isAside = ({ part: { text }, wished: [first] }: Asked) =>
    first !== undefined &&
    isAnswer(first.done) &&
    !wantsAnswer(text) &&
    !ASKS.test(text) &&
    // "I weigh 82 now and want to lose" is for two places.
    !(!isAsked && (first.done.place || !first.id.startsWith('talk:')) && first.score >= PLAINLY_TOLD);
  // "No time in the mornings, make breakfast quick."
  const isOfFood = parts.some(({ wished: [first] }) => first && subjectOf(first.id) === 'food');
  // "Got work to do, so keep it short" says one thing twice: the shorter of both holds, unless minutes are named.
  const minutesOf = ({ wished: [first] }: Asked) => first?.done.hints?.todayDurationMinutes ?? Infinity;
  const fewest = Math.min(...parts.map(minutesOf));
  const shortest =
    parts.find(({ part }) => minutesIn(part.text) !== undefined) ??
    parts.findLast((each) => minutesOf(each) === fewest);
  const isReason = (asked: Asked) => {
    const { part, wished } = asked;
    const id = wished[0]?.id;
    // "Can it be 40 minutes? My break is an hour."
    if (id === 'minutes' && part.day === null && !ASKS.test(part.text))
      return parts.some(({ wished: [other] }) => other?.id === 'length');
    if (!(id === 'hurry' || id === 'long' || id === 'moretime') || minutesIn(part.text) !== undefined)
      return false;
    if (id === 'hurry' && isOfFood && part.day === null) return true;
    // "I've got 20 minutes today, can you make it shorter?"
    const isOfNamed = shortest !== undefined && minutesIn(shortest.part.text) !== undefined;
    const isToday =
      id !== 'long' || minutesOf(asked) < Infinity || (isOfNamed && !OF_ALL_WORKOUTS.test(part.text));
    return isToday && shortest !== undefined && shortest !== asked && minutesOf(shortest) < Infinity;
  };
  const asked = parts.filter((each) => !isAside(each) && !isReason(each));
  return asked.length > 0 ? asked : parts;
};

const OF_ALL_WORKOUTS = /workouts|sessions|always|every|(?<!\p{L})(?:كل|دايما|علي طول)(?!\p{L})|تمارين/u;

/** A shorter or a free day leaves alone how long and how often one trains. */
const leavesAlone = (ofDay: Done, { patch, asks }: Done): boolean =>
  ofDay.hints !== undefined && !changesForGood(ofDay) && patch !== undefined && asks === undefined;

/** "I'm tired today, ease off a bit" says one thing twice. */
const areOfOneMood = (one: Done, other: Done): boolean =>
  one.hints?.todayEnergy !== undefined &&
  one.hints.todayEnergy === other.hints?.todayEnergy &&
  !changesForGood(one) &&
  !changesForGood(other);

const areAtOdds = (one: Done, other: Done): boolean =>
  !areOfOneMood(one, other) &&
  areOfOneKind(one, other) &&
  !leavesAlone(one, other) &&
  !leavesAlone(other, one);

/** Two answers to one matter are no two wishes. */
function allDone(wished: readonly Pick<Wished, 'done'>[], message: Message): Found | undefined {
  const all = wished.map(({ done }) => done);
  // Where each of two things is found can be told at once.
  const changes = all.map(({ place: _, ...change }) => change);
  const isClash = changes.some((one, place) =>
    changes.slice(place + 1).some((other) => areAtOdds(one, other)),
  );
  return isClash ? undefined : together(all, message);
}

/** What comes of the wish that the user has picked, or of several: what he was shown. */
export function pickedTogether(ids: string, whole: Message): Found | undefined {
  const message = ofNow(whole);
  const asked = askedParts(message);
  const picked = ids.split(AND);
  const done = picked.flatMap((id, place) => {
    const { part, wished } = (asked.length === picked.length ? asked[place] : undefined) ?? {
      part: message,
      wished: [],
    };
    const made = wished.find((one) => one.id === id)?.done ?? doneWith(id, part, message);
    return made ? [{ done: made }] : [];
  });
  return done.length > 0 ? allDone(done, message) : undefined;
}
