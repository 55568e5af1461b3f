import { isFiller } from '../clauses';
import { mayBeUnwell } from '../danger/likeliest-danger';
import { type Found, type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { isDeniedWish } from '../wishes/denied-wish';
import { likeliestWish } from '../wishes/likeliest-wish';
import { type Choice, chosenFor } from './choose';
import { detailsOf } from './details';
import { clauseParts, type Part, partsOf, talkBeside } from './parts';
import { areOfOneKind, asDone, changesForGood, together } from './together';
import { type Done, KEPT, question, type Wish, whichOf } from './wish';
import { subjectOf, wishWith } from './wishes';

/** What came of a message, and the parts of it that nothing came of. */
export type Heard = { readonly found: Found; readonly open: readonly Part[] };

/** What the tables make of a message. */
type Read = (message: Message) => Found;

/** As a whole such a message is like no example. */
const LIKE_NOTHING = -0.3;
const JUST_NO = /^(?:nah|no|nope|no thanks|no thank you|لا|لا شكرا|كلا)$/;
const CARE = /^(?:emergency|doctor|pain:.*)$/;

/**
 * Each part of a message is a wish that the examples know, with what it names. Undefined when none of them is one that
 * is done here: then the tables read the message.
 */
export function hear(message: Message, read: Read): Heard | undefined {
  const heard = hearIn(partsOf(message.text), message, read);
  if (heard || likeliestWish(message.text).score > LIKE_NOTHING) return heard;
  const ofClauses = hearIn(clauseParts(message.text), message, read);
  return ofClauses?.found.kind === 'clarify' ? undefined : ofClauses;
}

function hearIn(parts: readonly Part[], message: Message, read: Read): Heard | undefined {
  const each = parts.map(
    (part, place): Answer =>
      // "A lighter week? Nah."
      JUST_NO.test(parts[place + 1]?.text ?? '') && part.text.includes(' ')
        ? { done: KEPT, isOwn: true }
        : answerTo(part, parts.length > 1, message, read),
  );
  // "Make it heavier, it's easy": two answers to one matter are no two wishes.
  const whole = areAtOdds(each, message.day !== null)
    ? answerTo(asOne(message.text), false, message, read)
    : undefined;
  const answers: readonly Answer[] = whole?.done ? [whole, ...each.slice(1).map(() => ({}))] : each;
  // What may be a pain beside a wish is read with all care.
  if (answers.some(({ isCare }) => isCare) || !answers.some(({ isOwn }) => isOwn)) return undefined;
  const done = answers.flatMap(({ done: made }) => made ?? []).filter((each) => each !== KEPT);
  const unheard = parts.filter(({ text }, place) => !JUST_NO.test(text) && answers[place]?.isOpen);
  const open = unheard.length > 0 ? unheard : talkBeside(message.text);
  return { found: together(done.length > 0 ? done : [KEPT], message), open };
}

const asOne = (text: string): Part => ({
  text,
  isClause: true,
  firstWord: 0,
  words: text.split(/\s+/).length,
});

const areAtOdds = (answers: readonly Answer[], isOfADay: boolean): boolean =>
  answers.some(({ done: one }, place) =>
    answers
      .slice(place + 1)
      .some(
        ({ done: other }) =>
          one &&
          other &&
          areOfOneKind(one, other) &&
          (!isOfADay || changesForGood(one) === changesForGood(other)),
      ),
  );

/** What comes of a wish that the user has picked himself. */
export const picked = (id: string, message: Message, whole = message): Done | undefined =>
  wishWith(id)?.does(detailsOf(message, whole), message, id);

type Answer = {
  readonly done?: Done | undefined;
  readonly isOwn?: boolean;
  readonly isOpen?: boolean;
  readonly isCare?: boolean;
};

function answerTo({ text, isClause }: Part, isOneOfMany: boolean, whole: Message, read: Read): Answer {
  const message = isOneOfMany ? partOf(whole, text) : whole;
  const choice = choiceFor(message, whole);
  const isTalk = choice?.isClear && choice.id.startsWith('talk:') && !choice.wish;
  if (choice?.isClear && CARE.test(choice.id)) return { isCare: true };
  if (isTalk) return { isOpen: isClause && !isFiller(text) };

  // "No quick meals, I'm on holiday" gives a reason.
  const isOfMeals = isOneOfMany && saysNoSubject(message) && detailsOf(whole).subject === 'food';
  if (isOfMeals && choice && subjectOf(choice.id) === 'training') return {};
  const done = choice && doneFor(choice, message, whole);
  if (done === KEPT) {
    // "No heavy days" changes the formula.
    const turnedOff = read(message);
    if (turnedOff.patch.trainingFormula) return { done: asDone(turnedOff), isOwn: true };
  }
  const isOfApp = choice && ['food', 'notices'].includes(subjectOf(choice.id) ?? '');
  if (done && (done.kind !== 'clarify' || isOfApp)) return { done, isOwn: true };
  // He isn't sure, or misses something: the tables may know.
  const found = isFiller(text) ? undefined : read(message);
  const isKnown = found && !['clarify', 'unknown'].includes(resultOf(found, message).kind);
  const known = isKnown ? asDone(found) : undefined;
  const meant = choice && !choice.isClear ? betweenTwo(choice, message, whole, known) : undefined;
  if (meant) return { done: meant, isOwn: true };
  if (known && isOneOfMany) return { done: known };
  if (known) return {};
  if (done) return { done, isOwn: true };
  const isWish = isClause || (choice !== undefined && !choice.id.startsWith('talk:'));
  return { isOpen: isOneOfMany && isWish && !isFiller(text) && text.includes(' ') };
}

const saysNoSubject = (message: Message): boolean => detailsOf(message).subject === undefined;

const MOST_TRIED = 3;

/** The likeliest wish of which something comes. */
function choiceFor(message: Message, whole: Message): Choice | undefined {
  const tried: string[] = [];
  const first = chosenFor(message, whole);
  // What is only told is no other wish either.
  if (!/\p{L}/u.test(message.wishes)) return first;
  for (let choice = first; choice && tried.length < MOST_TRIED; choice = chosenFor(message, whole, tried)) {
    const { id, wish, isClear } = choice;
    const isOther = !wish || !isClear || isDeniedWish(id, message.text) || doneOf(wish, message, id, whole);
    if (isOther) return tried.length === 0 || (wish && isClear && choice.isSure) ? choice : first;
    tried.push(id);
  }
  return first;
}

function doneFor({ id, wish, isClear, isSure }: Choice, message: Message, whole: Message): Done | undefined {
  if (!wish || !isClear) return undefined;
  if (isDeniedWish(id, message.text)) return wish.turnedDown?.(message, id) ?? KEPT;
  const done = doneOf(wish, message, id, whole);
  return done && (isSure || done.kind === 'explain') && (isSure || !done.place) ? done : undefined;
}

/** Of two wishes the one that the tables hear as well, else the question which one it is. */
function betweenTwo(
  { id, wish, other, isTorn }: Choice,
  message: Message,
  whole: Message,
  known: Done | undefined,
): Done | undefined {
  // "No" beside a wish speaks against it, whatever else was heard.
  if ([id, other?.id].includes('talk:keep') && SAYS_NO.test(message.text)) return KEPT;
  const one = wish && doneOf(wish, message, id, whole);
  const two = other && doneOf(other.wish, message, other.id, whole);
  // Two names for one change are no question.
  if (one && (JSON.stringify(one) === JSON.stringify(two) || (one.place && one.place === two?.place)))
    return one;
  if (known) {
    const agreeing = [one, two].filter((done) => done && areOfOneKind(done, known));
    return agreeing.length === 1 || !isTorn ? agreeing[0] : undefined;
  }
  const areDone = [one, two].every((done) => done && done.kind !== 'clarify');
  return areDone && wish && other && wish !== other.wish ? whichOf([{ id, wish }, other]) : undefined;
}

const SAYS_NO =
  /(?<!\p{L})(?:no|not|n't|dont|don't|never|without|مش|لا|ما|مو|بلاش|لست|لن|من غير|م\p{L}{2,}ش)(?!\p{L})/u;

/** A part of a message is about the day that another part names. */
export const partOf = ({ profile, context, day }: Message, text: string): Message => {
  const part = messageOf(text, profile, context);
  return { ...part, day: part.day ?? day };
};

function doneOf(wish: Wish, message: Message, id: string, whole: Message): Done | undefined {
  // What somebody else does, and what was, changes nothing.
  if (!wish.isTold && ![message, whole].every(({ wishes }) => /\p{L}/u.test(wishes))) return undefined;
  const details = detailsOf(message, whole);
  const done = wish.does(details, message, id);
  if (!done) return undefined;
  // A number alone answers a question, and asks for no page.
  if (done.place && !/\p{L}/u.test(message.text)) return undefined;
  // Who lost weight "and doesn't know why" needs no page of the app.
  const isOfFood = subjectOf(id) === 'food';
  const isAllergy = id === 'place:allergies' && done.asks?.nutrition !== undefined;
  if (done !== KEPT && !isAllergy && (done.kind === 'explain' || isOfFood) && mayBeUnwell(whole.text))
    return undefined;
  const isForNow = details.when === 'today' || details.when === 'tomorrow' || details.when === 'thisWeek';
  const isLasting = changesForGood(done) && !wish.isTold;
  // One word is too little for more than today.
  if (isLasting && !message.text.includes(' ')) return undefined;
  return isForNow && isLasting && !wish.uses.includes('when') ? ONLY_NOW : done;
}

const ONLY_NOW = question('ده للنهارده بس ولا على طول؟', 'Only for now, or from now on?');

/** The parts of a message as they were typed. */
export function asTyped(typed: string, parts: readonly Part[]): string[] {
  const words = typed.trim().split(/\s+/);
  return parts.map(({ firstWord, words: count }) =>
    words
      .slice(firstWord, firstWord + count)
      .join(' ')
      .replace(/^[،,.;!؟?]+|[،,.;!؟?]+$/g, ''),
  );
}
