import type { CoachAction } from '@velmo/contracts';
import { mayBeUnwell } from '../danger/likeliest-danger';
import type { CoachLocalResult } from '../local-result';
import type { Found, Message } from '../reading';
import { resultOf } from '../result-of';
import { todayHints } from '../today-hints';
import { isDeniedWish } from '../wishes/denied-wish';
import { rankedWishes } from '../wishes/likeliest-wish';
import { isAlike } from './choose';
import { partOf, picked } from './hear';
import { partsOf } from './parts';
import { areOfOneKind, together } from './together';
import { type Done, KEPT } from './wish';
import { wishWith } from './wishes';

/** A wish that a message may speak of, with what would come of it; of several wishes each by itself. */
export type Option = {
  readonly id: string;
  readonly result: CoachLocalResult;
  readonly each?: readonly Option[];
};

/** How plainly a text has to speak for its likeliest wish, and how far the next one has to be behind. */
type Limits = { readonly score: number; readonly lead: number };
const OF_A_CHANGE: Limits = { score: -0.5, lead: 0.1 };
/** Above it each wish of a message counts as heard. */
const HEARD_SCORE = -0.35;
/** An answer that changes nothing does no harm. */
const OF_AN_ANSWER: Limits = { score: -0.6, lead: 0.1 };
/** A reason is easily taken for one more wish. */
const OF_A_PART: Limits = { score: -0.4, lead: 0.1 };
const LIKE_A_WISH = -0.5;

const ASKS_WHY = /(?<!\p{L})(?:why|how come|ليه|ليش|لماذا|لم|علاش)(?!\p{L})/u;

/**
 * Whether something may be offered at once: it has to be just what the likeliest wish of the message asks for, or all of
 * its wishes, each of them clear. What was found in any other way may be a word taken for a wish.
 */
export function isTrusted(message: Message, offered: CoachLocalResult): boolean {
  if (changesAnything(offered) && ASKS_WHY.test(message.text)) return false;
  const wished = wishesOf(message);
  if (wished.length > 1) {
    const result = resultFor(
      wished.map(({ done }) => done),
      message,
    );
    if (wished.every(({ isClear }) => isClear)) return result !== undefined && isSame(result, offered);
    // Found in two ways, it is meant.
    return optionsTogether(message).some((option) => isSame(option.result, offered));
  }
  const sole = likeliest(message, changesAnything(offered) ? OF_A_CHANGE : OF_AN_ANSWER);
  if (sole.result && isSame(sole.result, offered)) return sole.isClear;
  if (offered.kind === 'clarify') return false;
  const plain = rankedWishes(message.text).filter(({ score }) => score >= HEARD_SCORE);
  const all =
    plain.length > 1
      ? resultFor(
          plain.map(({ wish }) => picked(wish, message)),
          message,
        )
      : undefined;
  return all !== undefined && isSame(all, offered);
}

/** The wishes of a message's parts, each with what would come of it. */
type Wished = { readonly part: Message; readonly id: string; readonly done: Done; readonly isClear: boolean };

function wishesOf(message: Message): readonly Wished[] {
  const parts = partsIn(message);
  return (parts.length > 1 ? parts : []).flatMap((part) => {
    const { id, done, isClear, score } = likeliest(part, OF_A_PART, message);
    const isWish = done && done !== KEPT && (isClear || score >= LIKE_A_WISH);
    return isWish ? [{ part, id, done, isClear }] : [];
  });
}

/** What comes of all wishes of a message where each of them is clear; undefined when there is only one. */
export function clearWishes(message: Message): Found | undefined {
  const wished = ASKS_WHY.test(message.text) ? [] : wishesOf(message);
  return wished.length > 1 && wished.every(({ isClear }) => isClear) ? allDone(wished, message) : undefined;
}

/** Two answers to one matter are no two wishes. */
function allDone(wished: readonly Pick<Wished, 'done'>[], message: Message): Found | undefined {
  const all = wished.map(({ done }) => done);
  // Where each of two things is found can be told at once.
  const changes = all.map(({ place: _, ...change }) => change);
  const areAtOdds = changes.some((one, place) =>
    changes.slice(place + 1).some((other) => areOfOneKind(one, other)),
  );
  return areAtOdds ? undefined : together(all, message);
}

/** As plain as the examples, with no other wish near it: what else was heard of the message are its reasons. */
const PLAIN: Limits = { score: 0.5, lead: 1 };

/** Where nothing else was heard, the likeliest wish is meant. */
const OF_ALL_HEARD: Limits = { score: -0.6, lead: 0.15 };
const isHeard = ({ kind }: CoachLocalResult): boolean => kind !== 'unknown' && kind !== 'clarify';

/** The wish that a message speaks of so plainly that it needs no question, unless another change was heard. */
export function plainWish(message: Message, offered: CoachLocalResult): string | undefined {
  const [first] = rankedWishes(message.text);
  if (!first || isDeniedWish(first.wish, message.text) || mayBeUnwell(message.text)) return undefined;
  const { result, isClear } = likeliest(message, isHeard(offered) ? PLAIN : OF_ALL_HEARD);
  if (!result || !isClear) return undefined;
  // What nothing came of may be told or turned down.
  if (offered.kind === 'unknown' && changesAnything(result) && !likeliest(message, PLAIN).isClear)
    return undefined;
  const changesNoMore = !changesAnything(offered) || isSame(withoutPlace(result), withoutPlace(offered));
  return changesNoMore ? first.wish : undefined;
}

const withoutPlace = ({ place: _, ...result }: CoachLocalResult): CoachLocalResult => result;

const partsIn = (message: Message): readonly Message[] => {
  const parts = partsOf(message.text);
  return parts.length > 1 ? parts.map(({ text }) => partOf(message, text)) : [message];
};

function likeliest(message: Message, { score, lead }: Limits, whole = message) {
  const [first, ...others] = rankedWishes(message.text);
  const made = first && picked(first.wish, message, whole);
  // What this part leaves open another may say.
  const ofAll = made?.kind === 'clarify' && whole !== message ? picked(first?.wish ?? '', whole) : undefined;
  const done = ofAll && ofAll.kind !== 'clarify' ? ofAll : made;
  const result = resultFor([done], message);
  // Two names for one change are no rivals.
  const hasRival = others.some((other) => {
    if (!first || first.score - other.score >= lead || isAlike(first.wish, other.wish)) return false;
    const next = resultFor([picked(other.wish, message, whole)], message);
    return !result || !next || !isSame(result, next);
  });
  const isClear = first !== undefined && first.score >= score && !hasRival;
  return { id: first?.wish ?? '', done, result, isClear, score: first?.score ?? -1 };
}

const LEAST_OFFERED = -0.95;

/** What may be meant, the likeliest first: all wishes of the message together, then each alone. */
export function optionsFor(message: Message): readonly Option[] {
  const parts = partsIn(message);
  const alone = (parts.length > 1 ? [message, ...parts] : [message]).flatMap((part) =>
    optionsOf(part, message),
  );
  const each = alone.filter(({ id }, place) => alone.findIndex((other) => other.id === id) === place);
  return [...optionsTogether(message), ...each.sort((a, b) => b.score - a.score)];
}

function optionsOf(part: Message, whole: Message): readonly (Option & { readonly score: number })[] {
  return rankedWishes(part.text)
    .filter(({ wish, score }) => score >= LEAST_OFFERED && !isDeniedWish(wish, part.text))
    .flatMap(({ wish: id, score }) => {
      const result = resultFor([picked(id, part, whole)], part);
      return result ? [{ id, result, score }] : [];
    });
}

/** What is clear stays in each of them; what isn't changes from one to the next. */
function optionsTogether(message: Message): readonly Option[] {
  const wished = wishesOf(message);
  const unclear = wished.findIndex(({ isClear }) => !isClear);
  if (wished.length < 2 || unclear < 0) return [];
  const ways = wished.map(({ part, id }, place) =>
    optionsOf(part, message).filter((option) => place === unclear || option.id === id),
  );
  return (ways[unclear] ?? []).flatMap((one) => {
    const each = ways.flatMap((options, place) => (place === unclear ? one : (options[0] ?? [])));
    const id = each.map((option) => option.id).join(AND);
    const found = pickedTogether(id, message);
    return found ? [{ id, result: resultOf(found, message), each }] : [];
  });
}

const AND = '+';

/** What comes of the wish that the user has picked, or of several. */
export function pickedTogether(ids: string, message: Message): Found | undefined {
  const [first = '', ...others] = ids.split(AND);
  const wished = others.length > 0 ? wishesOf(message) : [];
  const all =
    others.length > 0
      ? [first, ...others].map((id, place) => picked(id, wished[place]?.part ?? message, message))
      : [picked(first, message)];
  const done = all.flatMap((each) => (each ? [{ done: each }] : []));
  return done.length > 0 ? allDone(done, message) : undefined;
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
const LEAST_ASKED = -0.62;
const CLEAR_TALK = 0.15;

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

/** In any order, and whether one action makes them or several. */
const singlyChanged = (actions: readonly CoachAction[]): readonly string[] =>
  actions
    .flatMap((action): readonly object[] =>
      action.kind === 'nutrition' ? action.changes.filter(({ field }) => field !== 'regenerate') : [action],
    )
    .map((change) => JSON.stringify(change))
    .sort();

const changesOf = ({ proposal, hints, settings, actions, engine, swap, place }: CoachLocalResult): string =>
  JSON.stringify(
    [
      [proposal?.patch, proposal?.scope, todayHints(hints), hints.unavailableEquipmentIds],
      [settings?.change, singlyChanged(actions?.actions ?? []), engine?.action, swap?.exerciseId, place],
    ],
    (key, value) => (key === 'id' ? undefined : value),
  );
