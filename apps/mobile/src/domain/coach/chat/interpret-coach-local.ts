import type { TrainingProfile } from '@velmo/contracts';
import { dislikedIn, statedAllergies } from '@velmo/nutrition';
import { asksIfSafe, asksWhatNow } from './asked-of-pain';
import { clauseSpans, leftOver } from './clauses';
import { tellsOfIllness } from './danger/illness';
import { tellsOfWound } from './danger/wounds';
import { usualExercisesIn } from './exercise-nicknames';
import { foldMessage } from './fold-message';
import { readApart } from './heard/apart';
import { asidesIn } from './heard/asides';
import { askedIn, saidIn } from './heard/asked';
import { ASKS, asksAnything } from './heard/asks';
import { optionsBeside, pickedBeside } from './heard/beside';
import { withEveryPart } from './heard/every-part';
import { LEAST_UNNAMED } from './heard/how-sure';
import { changesAnything, isAmong } from './heard/is-same';
import { joinedIn } from './heard/joined-wishes';
import { tellsOfBusyTime } from './heard/lent-time';
import { tellsOfOccasion } from './heard/occasions';
import { saysNoMore } from './heard/one-question';
import { doneForOwnWords } from './heard/own-words';
import { asTyped, BEGINS_ASKING, bare, keepsOthers, refersBack, SAYS_HOW } from './heard/parts';
import { allergiesTold, lacksFood } from './heard/refused-foods';
import { comesOfMost, isOfAnother } from './heard/seen-twice';
import { type Sureness, surenessOf } from './heard/sureness';
import { areOfOneKind, asDone, together } from './heard/together';
import { MAKES_WORKOUT, pickedTogether, understand } from './heard/understand';
import { KEPT } from './heard/wish';
import { type Option, partOf } from './heard/wished';
import type { CoachLocalContext, CoachLocalResult } from './local-result';
import { lookedForOnce } from './looked-for-once';
import { readAgainToday } from './readers/again-today';
import { isEmergency } from './readers/emergency';
import { FAVISM } from './readers/harmful-food';
import { withoutDietIllness } from './readers/living-with';
import { forTheirAge } from './readers/minors';
import { isOfNextSteps } from './readers/usual-pains';
import { type Found, type Message, messageOf, nothingFound, readWith } from './reading';
import { isUnderstood, onlyLeavesOut, resultOf } from './result-of';
import { dangersIn, isOfDanger, painWithWishes } from './ways/dangers';
import { everydayWorry } from './ways/everyday-worries';
import { formAsked } from './ways/form-asked';
import { guidedTo, mealEaten, pageNamed, pageRatherNamed } from './ways/pages';
import { plannedOrNot } from './ways/planned-or-not';
import type { Asking, Read, Way } from './ways/way';
import { termsExplained, wishesHeard } from './ways/wishes-heard';
import { changesByTables, isKnownWordForWord, unusedByTables, wordByWord } from './ways/word-by-word';
import { likeliestWish } from './wishes/likeliest-wish';

/** In this order: the first way that knows a message answers it. The last one always does. */
const WAYS: readonly Way[] = [
  painWithWishes,
  termsExplained,
  formAsked,
  everydayWorry,
  plannedOrNot,
  pageRatherNamed,
  mealEaten,
  wishesHeard,
  pageNamed,
  wordByWord,
];
/** For what the tables know word for word. */
const PLAIN_WAYS: readonly Way[] = [painWithWishes, wordByWord];

/** What a typed message asks of the coach, read on the phone. Nothing changes before the user agrees. */
export function interpretCoachLocal(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext = {},
): CoachLocalResult {
  const { message, found } = readingOf(typed, profile, context);
  return resultOf(found, message);
}

/** The parts of a message that nothing came of: for a pain only the other wishes, for an emergency none. */
export function unhandledParts(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext = {},
): string[] {
  const { found, message, open = [], isWordByWord } = readingOf(typed, profile, context);
  const left = isWordByWord && isUnderstood(found, message) ? unusedByTables(typed, found, message) : open;
  return left.filter((part) => !isDoneWith(found, part, message));
}

/** Several readers may have known a part, of which only one told that it used it. */
function isDoneWith(found: Found, typed: string, message: Message): boolean {
  const folded = foldMessage(typed);
  // "No chest pain or anything" asks for nothing.
  if (PAINLESS.test(folded) || ASKS_HOW_ALONE.test(folded)) return true;
  if (saysNoMore(folded, message.text)) return true;
  // "It's a stress fracture" tells of the danger that was answered.
  const isAnswered =
    tellsOfWound(folded) ||
    tellsOfIllness(folded) ||
    asksWhatNow(folded) ||
    asksIfSafe(folded) ||
    isOfNextSteps(folded, message.text);
  if ((found.safetyFlags.length > 0 && isAnswered) || tellsOfOccasion(folded)) return true;
  const result = resultOf(found, message);
  // "Big deadline this week": so long it holds.
  if (result.end !== undefined && tellsOfBusyTime(folded) && !ASKS.test(folded)) return true;
  const part = askedIn(partOf(message, folded));
  const { found: alone, options } = understand(part);
  if (result.kind === 'explain') {
    const isWish = alone !== undefined && changesAnything(resultOf(alone, part));
    if (belongsToQuestion(folded, message.text, isWish)) return true;
  }
  // "Take out squats and put leg press in their place" is one change.
  if (alone && leavesOutSwapped(resultOf(alone, part), result)) return true;
  // "The bench is taken, give me something else."
  if (result.swap && likeliestWish(folded).wish === 'swap' && usualExercisesIn(folded).length === 0)
    return true;
  if (keepsOthers(folded) && !stopsAllNotices(result)) return true;
  return alone
    ? isAmong(resultOf(alone, part), result)
    : options.some((option) => changesAnything(option.result) && isAmong(option.result, result));
}

/** "I have 320 kcal left, what's for lunch?": what is told beside a question, or asked of its answer, waits for nothing. */
function belongsToQuestion(part: string, whole: string, isWish: boolean): boolean {
  // An order is no part of it, whatever it speaks of.
  if (BEGINS_ASKING.test(part) && !ONLY_WANTS.test(part) && !SAYS_HOW.test(part)) return false;
  if (refersBack(part)) return true;
  if (asksAnything(part)) return false;
  // "I want to put it in my bio, since when do I train?"
  return !ASKS.test(part) || (!isWish && asksAnything(whole));
}

const ONLY_WANTS = /^(?:i|can|could|عا[يو]زه?|محتاجه?|ا?ب[يغ]ي|بدي|ودي|نفسي|اريد|اود|ممكن)(?!\p{L})/u;

/** "I want a 100 kg bench, what should I do?" asks for nothing more. */
const ASKS_HOW_ALONE =
  /^(?:(?:so|then|and|طيب|طب|يعني|و) ?)*(?:what (?:should|can|do|shall|could) i do|how|any (?:tips|advice|ideas?)|(?:ا?عمل|ا?سوي|ندير) (?:ايه|ايش|وش|شو)|(?:ايش|وش|شو) (?:ا?سوي|ا?عمل)|ازاي|كيف)[\s?؟.!]*$/u;

const PAINLESS = /^(?:no|without|مفيش|معنديش|ما عندي|من غير|بدون) (?:\p{L}+ )?(?:pain|وجع|الم)(?!\p{L})/u;

const stopsAllNotices = ({ actions }: CoachLocalResult): boolean =>
  actions?.actions.some((action) => action.kind === 'notifications' && action.enabled === false) === true;

const leavesOutSwapped = ({ proposal }: CoachLocalResult, { swap }: CoachLocalResult): boolean =>
  swap !== undefined &&
  (proposal?.patch.programAdjustments?.add ?? []).some(
    ({ kind, exerciseIds }) => kind === 'avoidExercise' && exerciseIds.includes(swap.exerciseId),
  );

/** What a message may mean where nobody can be sure of it, the likeliest first. */
export const optionsOf = (
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
): readonly Option[] => readingOf(typed, profile, context).options ?? [];

/** What may be meant by the parts of a message on which nothing acted. */
export const optionsLeft = (parts: readonly string[], message: Message): readonly Option[] =>
  parts.flatMap((part) => optionsBeside(foldMessage(part), message));

/** What may have been meant instead of what was done. */
export const rivalsIn = (
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
): readonly Option[] => readingOf(typed, profile, context).rivals ?? [];

/** How sure he can be of what he makes of a message, and the one question that he heard in it. */
export function howSurely(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
): { readonly is: Sureness; readonly heard?: string | undefined } {
  const {
    isGuess,
    isPicked,
    isSure,
    found,
    ids = [],
    open = [],
    message,
  } = readingOf(typed, profile, context);
  if (isPicked || isSure) return { is: 'sure' };
  if (isGuess) return { is: 'guess' };
  const result = resultOf(found, message);
  const opensWorkout = String(found.place).startsWith(MAKES_WORKOUT);
  const isAnswer = !changesAnything(result) && !opensWorkout;
  const isKept = found.lines.some((line) => KEPT.lines?.includes(line));
  if (isKept || (isAnswer && ids.length > 1)) return { is: 'sure' };
  const isOffer = !isAnswer && !opensWorkout && found.safetyFlags.length === 0;
  if (isOffer && !isSeenTwice(result, ids, message, open)) return { is: 'guess' };
  return { is: surenessOf(ids, askedIn(message).text, isAnswer), heard: isAnswer ? ids[0] : undefined };
}

/** Found in two ways, a change is meant: by the tables too, or in most of the message whatever else it says. */
function isSeenTwice(
  change: CoachLocalResult,
  heard: readonly string[],
  message: Message,
  open: readonly string[],
): boolean {
  // Of what he says that he hasn't done the change needs to know nothing.
  const text = (heard.length > 0 ? open : []).reduce(
    (rest, part) => rest.replace(foldMessage(part), ' '),
    message.text,
  );
  const acted = partOf(message, text.replace(/\s+/g, ' ').trim());
  if (isOfAnother(change, acted)) return false;
  const asked = askedIn(acted);
  return comesOfMost(change, heard, asked) || changesByTables(change, asked);
}

type Reading = Read & {
  readonly typed: string;
  readonly message: Message;
  /** By one of his buttons, or in its words. */
  readonly isPicked: boolean;
};

/** The chat asks for the parts that nothing came of right after the result. */
const lastReadings = new WeakMap<CoachLocalContext, Reading>();

function readingOf(typed: string, profile: TrainingProfile, context: CoachLocalContext): Reading {
  const last = lastReadings.get(context);
  const isSame = last?.typed === typed && last.message.profile === profile;
  if (isSame && context.now !== undefined) return last;
  const message = messageOf(typed, profile, context);
  const chosen = pickedIn(message, typed) ?? ownWordsIn(message);
  const read = chosen ? { found: chosen } : readAll(message, typed);
  const isPicked = chosen !== undefined;
  const reading = { ...read, typed, message, isPicked, found: forTheirAge(read.found, message) };
  lastReadings.set(context, reading);
  return reading;
}

function ownWordsIn(message: Message): Found | undefined {
  const done = doneForOwnWords(message);
  return done && together(done, message);
}

/** What comes of a wish that the user has picked, with what had been understood beside it and waits for his yes. */
function pickedIn(message: Message, typed: string): Found | undefined {
  const { meant, isAgreed } = message.context;
  if (meant === undefined) return undefined;
  const beside = pickedBeside(meant, message);
  if (!beside) return pickedTogether(meant, askedIn(message)) ?? guidedTo(meant, message);
  if (isAgreed) return together([beside], message);
  const before = asDone(readAll(message, typed).found);
  // Whoever is in pain has read what to mind, and asks for this by himself.
  return together([{ ...before, kind: null, safetyFlags: [] }, beside], message);
}

function readAll(message: Message, typed: string): Read {
  const isDanger = dangersIn(message).readers.length > 0;
  if (isDanger) return readIllness(message) ?? readWhole(message, typed);
  const again = readWith([readAgainToday], message);
  if (again.readers.length > 0) return { found: again };
  const shopping = lacksFood(message.text) ? pickedTogether('shopping', message) : undefined;
  if (shopping) return { found: shopping };
  return readAllergies(message, typed) ?? readWishes(message, typed);
}

function readWishes(message: Message, typed: string): Read {
  const read = readApart(message, (part) => readWhole(part, part.text)) ?? readWhole(message, typed);
  return withJoined(read, message, typed);
}

/**
 * "I'm pregnant and allergic to eggs": beside an illness nothing is changed but what is left out of the meals, which is
 * always safe.
 */
function readIllness(message: Message): Read | undefined {
  const { text } = message;
  // High blood pressure alone asks for less salt, and leaves out no food.
  const isOfFood = statedAllergies(text).named !== '' || dislikedIn(withoutDietIllness(text)).length > 0;
  const told = isOfFood && !isEmergency(text) ? allergiesTold(message) : undefined;
  const kept = told && together([told.done], message);
  if (!kept?.actions || !onlyLeavesOut(kept)) return undefined;
  // "High blood pressure and no fish" can't be told apart.
  // What favism leaves out is told by its name alone.
  const ill = [told?.rest ?? '', statedAllergies(text).beside, ...(FAVISM.test(text) ? [text] : [])]
    .map((rest) => partOf(message, saidOfOthers(rest)))
    .find((part) => dangersIn(part).readers.length > 0);
  const read = ill && readWhole(ill, ill.text);
  if (!read || read.found.safetyFlags.includes('eating_disorder')) return undefined;
  const lines = [...read.found.lines, ...kept.lines];
  return { ...read, found: { ...read.found, actions: kept.actions, lines } };
}

/** "Leave those out too" speaks of the foods that were named. */
const saidOfOthers = (text: string): string =>
  bare(leftOver(text, clauseSpans(text), (clause) => refersBack(clause.text)).replace(LEADS_ON, ''));
const LEADS_ON = / (?:and|but|so|because|و|بس|لكن|عشان|لان)[\s،,.]*$/u;

/** What somebody is allergic to goes first, and only what is said beside it is read for wishes. */
function readAllergies(message: Message, typed: string): Read | undefined {
  const told = allergiesTold(message);
  if (!told) return undefined;
  const alone = { found: together([told.done], message), ids: [] };
  const rest = saidOfOthers(told.rest);
  // "Money is tight, so no fish."
  if (!/\p{L}{2}/u.test(rest) || asidesIn(saidIn(message.text)).includes(rest)) return alone;
  const written = saidOfOthers(statedAllergies(typed).beside);
  const restTyped = foldMessage(written) === rest ? written : rest;
  const part = partOf(message, rest);
  const read = readWishes(part, restTyped);
  const result = resultOf(read.found, part);
  const asks = ASKS.test(rest) || asksAnything(rest) || /[?؟] *$/.test(message.text);
  if (isAmong(result, resultOf(alone.found, message)) || !(asks || changesAnything(result))) return alone;
  const more = asDone(read.found);
  const isGuess = read.isGuess || surenessOf(read.ids ?? [], rest, !changesAnything(result)) === 'guess';
  const isOpen = result.kind === 'unknown' || isGuess || (read.options ?? []).length > 0;
  if (isOpen || areOfOneKind(told.done, more)) return { ...alone, open: [restTyped] };
  return {
    found: together([more, told.done], message),
    open: read.open ?? [],
    isSure: !changesAnything(result),
  };
}

/** Nothing that was asked for beside a wish is lost without a word. */
function withJoined(read: Read, message: Message, typed: string): Read {
  const { found, options = [], open = [], ids = [], areAtOdds, isWhole } = read;
  if (isWhole || options.length > 0 || areAtOdds || !isUnderstood(found, message)) return read;
  const more = asTyped(typed, joinedIn(message, found, ids)).filter((part) => !isNamed(part, open));
  return more.length > 0 ? { ...read, open: [...open, ...more], isWordByWord: false } : read;
}

const isNamed = (part: string, others: readonly string[]): boolean =>
  others.some((other) => other.includes(part) || part.includes(other));

/** By the first way that knows it, and then part by part, so that nothing that was said is lost. */
function readWhole(message: Message, typed: string): Read {
  const isPlain = isKnownWordForWord(message);
  const asking: Asking = lookedForOnce({
    typed,
    message,
    get asked() {
      return isPlain ? message : askedIn(message);
    },
    get heard() {
      return isPlain ? undefined : understand(this.asked);
    },
  });
  for (const way of isPlain ? PLAIN_WAYS : WAYS) {
    const read = way(asking);
    if (read) return read.isWhole ? read : withRest(read, asking);
  }
  return { found: nothingFound(message) };
}

/** What is sure is done, whatever he has to ask about the rest. */
function withRest(read: Read, { message, typed }: Asking): Read {
  const { found, options = [], open = [], ids = [], areAtOdds } = read;
  // Of two wishes one may be like no example: the other is done all the same.
  const isOpen = options.length > 0 || !isUnderstood(found, message);
  const isDanger = found.safetyFlags.length > 0 || found.kind === 'safety' || found.readers.some(isOfDanger);
  if (isDanger || areAtOdds) return read;
  const every = withEveryPart(
    message,
    isOpen ? nothingFound(message) : found,
    isOpen ? [] : ids,
    isOpen && options.length === 0 ? LEAST_UNNAMED : undefined,
  );
  const isMore = isOpen ? isUnderstood(every.found, message) : every.found !== found || every.open.length > 0;
  if (!isMore) return read;
  const more = asTyped(typed, every.open).filter((part) => !isNamed(part, open));
  const { found: done, ids: heard } = every;
  return { ...read, found: done, ids: heard, open: [...open, ...more], options: [], isWordByWord: false };
}
