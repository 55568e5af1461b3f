import { mayBeUnwell } from '../danger/likeliest-danger';
import type { CoachLocalResult } from '../local-result';
import type { Message } from '../reading';
import { resultOf } from '../result-of';
import { todayHints } from '../today-hints';
import { isDeniedWish } from '../wishes/denied-wish';
import { rankedWishes } from '../wishes/likeliest-wish';
import { isAlike } from './choose';
import { leftOver, partOf, picked } from './hear';
import { partsOf } from './parts';
import { together } from './together';
import type { Done } from './wish';
import { wishWith } from './wishes';

/** A wish that a message may speak of, with what would come of it. */
export type Option = { readonly id: string; readonly result: CoachLocalResult };

/** How plainly a text has to speak for its likeliest wish, and how far the next one has to be behind. */
type Limits = { readonly score: number; readonly lead: number };
const OF_A_CHANGE: Limits = { score: -0.5, lead: 0.1 };
/** Above it each wish of a message counts as heard. */
const HEARD_SCORE = -0.35;
/** An answer that changes nothing does no harm. */
const OF_AN_ANSWER: Limits = { score: -0.6, lead: 0.1 };
/** A reason is easily taken for one more wish. */
const OF_A_PART: Limits = { score: 0, lead: 0.4 };
const OF_WHAT_IS_TOLD: Limits = { score: 0.1, lead: 0.4 };

const ASKS_WHY = /(?<!\p{L})(?:why|how come|ليه|ليش|لماذا|لم|علاش)(?!\p{L})/u;

/**
 * Whether something may be offered at once: it has to be just what the likeliest wish of the message asks for, or all of
 * its wishes, each of them clear. What was found in any other way may be a word taken for a wish.
 */
export function isTrusted(message: Message, offered: CoachLocalResult): boolean {
  if (changesAnything(offered) && ASKS_WHY.test(message.text)) return false;
  const sole = likeliest(message, changesAnything(offered) ? OF_A_CHANGE : OF_AN_ANSWER);
  if (sole.result && isSame(sole.result, offered)) return sole.isClear;
  if (offered.kind === 'clarify') return false;
  const isOffered = (made: readonly (Done | undefined)[]) => {
    const result = resultFor(made, message);
    return result !== undefined && isSame(result, offered);
  };
  const plain = rankedWishes(message.text).filter(({ score }) => score >= HEARD_SCORE);
  if (plain.length > 1 && isOffered(plain.map(({ wish }) => picked(wish, message)))) return true;
  const parts = partsOf(message.text, (text) => leftOver(text, message), isAlike).map(({ text }) =>
    likeliest(partOf(message, text), isOnlyTold(text) ? OF_WHAT_IS_TOLD : OF_A_PART, message),
  );
  return parts.every(({ done, isClear }) => isClear || !done) && isOffered(parts.map(({ done }) => done));
}

const isOnlyTold = (text: string): boolean => wishWith(rankedWishes(text)[0]?.wish ?? '')?.isTold === true;

/** As plain as the examples, with no other wish near it: what else was heard of the message are its reasons. */
const PLAIN: Limits = { score: 0.5, lead: 1 };

/** The wish that a message speaks of so plainly that it needs no question, unless another change was heard. */
export function plainWish(message: Message, offered: CoachLocalResult): string | undefined {
  const [first] = rankedWishes(message.text);
  if (!first || isDeniedWish(first.wish, message.text) || mayBeUnwell(message.text)) return undefined;
  const { result, isClear } = likeliest(message, PLAIN);
  if (!result || !isClear) return undefined;
  const changesNoMore = !changesAnything(offered) || isSame(withoutPlace(result), withoutPlace(offered));
  return changesNoMore ? first.wish : undefined;
}

const withoutPlace = ({ place: _, ...result }: CoachLocalResult): CoachLocalResult => result;

function likeliest(message: Message, { score, lead }: Limits, whole = message) {
  const [first, ...others] = rankedWishes(message.text);
  const done = first && picked(first.wish, message, whole);
  const result = resultFor([done], message);
  // Two names for one change are no rivals.
  const rival = others.find(({ wish }) => {
    if (first && isAlike(first.wish, wish)) return false;
    const other = resultFor([picked(wish, message, whole)], message);
    return !result || !other || !isSame(result, other);
  });
  const isClear = first !== undefined && first.score >= score && first.score - (rival?.score ?? -1) >= lead;
  return { done, result, isClear };
}

const LEAST_OFFERED = -0.95;

/** What may be meant, the likeliest first: by the whole message, and by each of its parts. */
export function optionsFor(message: Message): readonly Option[] {
  const parts = partsOf(message.text, (text) => leftOver(text, message), isAlike);
  const ofParts = parts.length > 1 ? parts.flatMap(({ text }) => rankedWishes(text).slice(0, 2)) : [];
  const ids = [...rankedWishes(message.text), ...ofParts]
    .filter(({ wish, score }) => score >= LEAST_OFFERED && !isDeniedWish(wish, message.text))
    .sort((a, b) => b.score - a.score)
    .map(({ wish }) => wish);
  return [...new Set(ids)].flatMap((id) => {
    const result = resultFor([picked(id, message)], message);
    return result ? [{ id, result }] : [];
  });
}

/** Whether it is worth asking what was meant. */
export function soundsLikeWish(folded: string): boolean {
  const [first] = rankedWishes(folded);
  const wished = rankedWishes(folded).find(({ wish }) => wishWith(wish) && wish !== 'talk:keep');
  return (
    first !== undefined &&
    wished !== undefined &&
    wished.score >= LEAST_ASKED &&
    first.score - wished.score < CLEAR_TALK
  );
}
const LEAST_ASKED = -0.85;
const CLEAR_TALK = 0.25;

function resultFor(made: readonly (Done | undefined)[], message: Message): CoachLocalResult | undefined {
  const done = made.flatMap((each) => each ?? []);
  return done.length > 0 ? resultOf(together(done, message), message) : undefined;
}

/** Whether two results change the same, or say the same where nothing changes. */
export const isSame = (one: CoachLocalResult, other: CoachLocalResult): boolean =>
  changesOf(one) === changesOf(other) && (changesAnything(one) || saidIn(one) === saidIn(other));

const saidIn = ({ explanation, clarification }: CoachLocalResult): string =>
  `${explanation.en} ${clarification?.en}`;

/** Whether there is something to agree to. */
export const changesAnything = ({
  proposal,
  hints,
  settings,
  actions,
  engine,
  swap,
}: CoachLocalResult): boolean =>
  Boolean(proposal ?? settings ?? actions ?? engine ?? swap ?? todayHints(hints)) ||
  hints.unavailableEquipmentIds.length > 0;

const changesOf = ({ proposal, hints, settings, actions, engine, swap, place }: CoachLocalResult): string =>
  JSON.stringify(
    [
      [proposal?.patch, proposal?.scope, todayHints(hints), hints.unavailableEquipmentIds],
      [settings?.change, actions?.actions, engine?.action, swap?.exerciseId, place],
    ],
    (key, value) => (key === 'id' ? undefined : value),
  );
