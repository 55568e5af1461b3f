import type { LocalizedText } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import type { AppLink } from '../../../basics/navigation/paths';
import { filledText } from '../../lines/filled-text';
import { NOT_ONCE } from '../actions/notice-requests';
import { clauseSpans } from '../clauses';
import { exercisesNamedIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import type { CoachLocalResult } from '../local-result';
import { IN_ORDER, placeWith } from '../readers/app-places';
import { type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { sessionDayIn } from '../session-day';
import { DAYS_APART } from '../time-words';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { saidBy, WEEKDAYS } from './account';
import { askedIn, ONLY_ALLOWED } from './asked';
import { ASKS, asksForNothing } from './asks';
import { changesAnything, isAmong } from './is-same';
import { placeOf } from './joined-wishes';
import { isNarrow, type Limit, limitsIn } from './limits';
import { tellsOfOccasion } from './occasions';
import { asTyped, type Part, partsOf, piecesIn } from './parts';
import { kindsOfCardio } from './subjects/goals';
import { understand } from './understand';
import { ON_ITS_OWN_DAY, whenMeant, wishesForOneWorkout } from './when-meant';
import { COUNTS_SETS, isOfOne, partOf } from './wished';
import { subjectOf } from './wishes';

type Subject = NonNullable<ReturnType<typeof subjectOf>>;
/** What a wish is narrowed to; "part" is a single exercise or muscle, and "once" a single day. */
type Narrowed = Omit<Limit, 'kind'> & { readonly kind: Limit['kind'] | 'part' | 'once' };

/** What he says instead of offering a change, and where it can be done as it was wished for. */
type Unkept = {
  readonly line: LocalizedText;
  readonly place?: AppLink;
  /** The user may want it all the same. */
  readonly isOffered: boolean;
  /** As typed: the part of the message that it is said in, where the change comes of the others. */
  readonly beside?: string;
};

/**
 * Whether a change would do more than was wished for: "less bread, but only at dinner", "2 sets of squats". Every change is
 * looked at, however it was understood.
 */
export function unkept(result: CoachLocalResult, typed: string, message: Message): Unkept | undefined {
  const { text } = message;
  // "I don't mind fish, but no shrimp" narrows nothing.
  const limits = limitsIn(text).filter(({ kind }) => kind !== 'but' || !ONLY_ALLOWED.test(text));
  const isOfToday = tellsOfToday(result);
  if (isOfToday && limits.some((limit) => isOfCase(limit, text))) return ON_ITS_DAY;
  const isOfOtherDays = ({ text: said }: Part) => {
    const when = whenMeant(partOf(message, said));
    return (when === 'onSomeDays' || (isOfToday && when === 'later')) && wishesForOneWorkout(said);
  };
  // "No legs on Thursday" leaves today's workout alone, and "lighter at weekends" makes no week lighter.
  if ((isOfToday || result.engine) && partsOf(text).some(isOfOtherDays)) return ON_ITS_DAY;
  if (!lasts(result)) return undefined;
  const subject = subjectChanged(result);
  const lost = [...limits, ...partsMeant(message)].find(
    (limit) => isOf(subject, limit, text) && !isHeld(limit, ofItsPart(limit, result, message) ?? result),
  );
  const isForOnce =
    subject !== 'training' && (result.end === 1 || result.begins === 1 || isWantedOnce(text, subject));
  const kind = isForOnce ? 'once' : lost?.kind;
  if (kind === undefined) return undefined;
  if (kind === 'case' && subject === 'training') return ON_ITS_DAY;
  const beside = lost && !isForOnce ? partBeside(lost, result, message) : undefined;
  if (beside) return { line: NOT_SO, isOffered: true, beside: asTyped(typed, [beside]).join(' ') };
  const line = LINES[subject][kind];
  const place = subject === 'notices' ? undefined : placeWith(PLACES[subject]);
  if (line && place)
    return { line: filledText(line, { path: place.path }), place: place.href, isOffered: true };
  const said = asTyped(typed, placeOf(lost?.text ?? '', message)).join(' ');
  return { line: line ?? filledText(NOT_SO, { limit: { ar: said, en: said } }), isOffered: true };
}

const partWith = ({ start: at }: Narrowed, { text }: Message): Part | undefined =>
  partsOf(text).find(({ start, end }) => start <= at && at < end);

/** "No eggs at breakfast, and 4 meals a day": the number of meals is another wish, and keeps no eggs at lunch. */
function ofItsPart(
  limit: Narrowed,
  result: CoachLocalResult,
  message: Message,
): CoachLocalResult | undefined {
  const part = limit.kind === 'meal' ? partWith(limit, message) : undefined;
  if (!part || part.text === message.text) return undefined;
  const asked = askedIn(partOf(message, part.text));
  const { found } = understand(asked);
  const own = found && resultOf(found, asked);
  return own && changesAnything(own) && isAmong(own, result) ? own : undefined;
}

/** "3 meals a day, and dinner before 7": the meals are as wished for, and only the hour is left. */
function partBeside(lost: Narrowed, result: CoachLocalResult, message: Message): Part | undefined {
  const parts = partsOf(message.text);
  const part = partWith(lost, message);
  if (!part || parts.length < 2 || part.start === 0 || ALLOWS.test(part.text)) return undefined;
  const asked = askedIn(partOf(message, part.text));
  const { found, options } = understand(asked);
  const own = [...(found ? [resultOf(found, asked)] : []), ...options.map((option) => option.result)];
  return own.some((each) => changesAnything(each) && isAmong(each, result)) ? undefined : part;
}

/** "No eggs in the morning, fine at lunch." */
const ALLOWS = /(?<!\p{L})(?:fine|ok|okay|allowed|عادي|تمام|ماشي|اوكي)(?!\p{L})/u;

const lasts = ({ proposal, settings, actions, swap, end, begins, plan }: CoachLocalResult): boolean => {
  const { add = [], endIds = [] } = proposal?.patch.programAdjustments ?? {};
  const isEnd = add.length === 0 && endIds.length > 0;
  const isForSomeTime = end !== undefined && end !== 1 && begins !== 1;
  return (
    !isEnd && !isForSomeTime && !plan && Boolean(proposal ?? settings ?? swap ?? actions?.actions.length)
  );
};

export const subjectChanged = ({ actions, proposal }: CoachLocalResult): Subject => {
  const kinds = proposal ? [] : (actions?.actions ?? []).map(({ kind }) => kind);
  return kinds.some((kind) => /^nutrition/.test(kind))
    ? 'food'
    : kinds.includes('notifications')
      ? 'notices'
      : 'training';
};

/** "My match is on Friday" limits nothing, and "no time in the mornings" no meals. */
function isOf(subject: Subject, { kind, text, start }: Narrowed, whole: string): boolean {
  if (kind === 'part') return subject === 'training';
  // "Fridays without meat."
  const before = piecesIn(whole.slice(0, start)).at(-1) ?? piecesIn(whole.slice(start + text.length))[0];
  // "Running a 10k on Saturday, so no legs this week."
  if (clauseSpans(whole).some((clause) => isWithin(start, clause) && tellsOfOccasion(clause.text)))
    return false;
  // "Half an hour in the evening" tells when they train.
  const isTold = kind === 'hour' && subject !== 'food' && !isNarrow(text);
  if (isTold || !before) return false;
  const isNamed = subject === 'training' && usualExercisesIn(before.text).length > 0;
  // "Dinner" by itself may be asked about as well as wished for.
  const wished = rankedWishes(before.text).find(({ wish }) => !wish.startsWith('talk:ask:'));
  return isNamed || subjectOf(wished?.wish ?? '') === subject;
}

const isWithin = (place: number, clause: { readonly start: number; readonly end: number }): boolean =>
  clause.start <= place && place < clause.end;

/** "No bread today", but neither "I ate too much today, no more bread" nor "no legs today, and no bread". */
const isWishOf = (subject: Subject, text: string): boolean => {
  const { wish, score } = likeliestWish(text);
  return score >= PLAINLY && (wish === 'whattoeat' ? 'food' : subjectOf(wish)) === subject;
};
const PLAINLY = 0.2;
const isWantedOnce = (text: string, subject: Subject): boolean =>
  piecesIn(text).some(
    (piece) =>
      sessionDayIn(piece.text) !== null &&
      // "Something light for dinner tonight."
      (ASKS.test(piece.text) || isWishOf(subject, piece.text)) &&
      (subjectOf(likeliestWish(piece.text).wish) ?? subject) === subject,
  );

/** "Take it easy when I'm on nights." */
const isOfCase = ({ kind, start }: Limit, whole: string): boolean =>
  kind === 'case' && wishesForOneWorkout(piecesIn(whole.slice(0, start)).at(-1)?.text ?? '');
const tellsOfToday = ({ hints }: CoachLocalResult): boolean =>
  hints.sessionDay !== 'tomorrow' &&
  ((hints.todaySoreness ?? []).length > 0 || hints.todayEnergy !== null || hints.crowdedGym === true);

/** The exercise or the muscle that a part of a message names, where what it wishes for holds for all of them. */
const partsMeant = ({ text, profile, context }: Message): readonly Narrowed[] =>
  partsOf(text).flatMap((part, place, { [place - 1]: before, [place + 1]: next }) =>
    isOfOne(likeliestWish(part.text).wish, messageOf(part.text, profile, context)) ||
    (COUNTS_SETS.test(part.text) && usualExercisesIn(part.text).length > 0) ||
    (next !== undefined && ONLY_ON.test(next.text) && usualExercisesIn(next.text).length > 0) ||
    // "Less weight on the bench, and more reps", "split squats nearly killed me, fewer sets": of these too.
    (before !== undefined &&
      (likeliestWish(before.text).wish === 'loadof' || asksForNothing(before.text)) &&
      OF_SETS.test(part.text) &&
      usualExercisesIn(before.text).length === 1 &&
      usualExercisesIn(part.text).length === 0)
      ? [{ kind: 'part' as const, text: part.text, start: part.start }]
      : [],
  );

/** "Rest longer, but only on squats." */
const ONLY_ON =
  /^(?:(?:but|بس|لكن) )?(?:(?:only|just) (?:on|for|in|with|at)|(?:بس|فقط) (?:في|ف|مع|علي|لل?)) ?/u;

const OF_SETS = /(?<!\p{L})(?:reps?|sets?|rest)(?!\p{L})|عدات|تكرار|مجموعات/u;

/** By what a change says, in small letters: that it holds for days, hours or so often, or for some lifts alone. */
const HOLDS: Readonly<Partial<Record<Narrowed['kind'], RegExp>>> = {
  days: WEEKDAYS,
  hour: /"(?:remindertime|quietstart|quietend)"/,
  often: /perweek"|perday"|"snacks":[1-9]|"everyweeks"|"weekdays":\[|once a day/,
  meal: /"mealsperday"|"snacks":[1-9]/,
};

const SNACKS = /snack|سناك/;
const REST_DAY = /rest day|يوم (?:ال)?راحه/;
function isHeld({ kind, text }: Narrowed, result: CoachLocalResult): boolean {
  const said = normalizeSearch(saidBy(result));
  // "3 meals, but no snacks."
  if (SNACKS.test(text) && said.includes('"snacks":')) return true;
  // "One more rest day" tells how many there are.
  if (REST_DAY.test(text) && /"daysperweek":\d/.test(said)) return true;
  if (DAYS_APART.test(text)) return WEEKDAYS.test(said);
  if (kind === 'but') {
    const named = exercisesNamedIn(text).flat();
    return named.length === 0 ? kindsOfCardio(text) === 0 : named.some((id) => said.includes(id));
  }
  if (kind === 'lifts') {
    const formula = Object.keys(result.proposal?.patch.trainingFormula ?? {});
    return formula.length === 0 || formula.some((field) => /^(?:compound|isolation|main)/.test(field));
  }
  // "Abs three times a week": what is trained first comes more often.
  const isMoreOften = kind === 'often' && !isNarrow(text) && said.includes('"focusmuscle"');
  return isMoreOften || HOLDS[kind]?.test(said) === true;
}

const ALL_MEALS: LocalizedText = {
  ar: 'ده بيمشي على كل وجباتك، مش على وجبة واحدة. لو عايز تغيّر وجبة واحدة، بدّلها من هنا: {path}.',
  en: 'This changes all your meals, not just one. To swap a single meal, go here: {path}.',
};
const MEALS_ALL_DAYS: LocalizedText = {
  ar: 'نظام أكلك واحد لكل أيام الأسبوع. لو عايز تغيّر أكلة في يوم معيّن، بدّلها في اليوم نفسه هنا: {path}.',
  en: 'Your way of eating is the same for the whole week. To change a meal on one day only, swap it on that day here: {path}.',
};
const ONE_BY_ONE: LocalizedText = {
  ar: 'ده مش بيتغيّر غير لكل التمارين مع بعض. عشان تختار تمارين يوم معيّن، ومجموعات وعدّات كل تمرين، اعمل روتين ليك هنا: {path}.',
  en: "That can only be changed for all exercises together. To choose a day's exercises, with the sets and reps of each, make a routine of your own here: {path}.",
};
const ON_ITS_DAY: Unkept = {
  line: ON_ITS_OWN_DAY,
  isOffered: false,
};
const NOT_SO: LocalizedText = {
  ar: 'مش هقدر ألتزم بـ«{limit}».',
  en: "I can't keep to “{limit}”.",
};

const PLACES = { food: 'foodPlan', training: 'routines' } as const;
const LINES: Readonly<Record<Subject, Readonly<Partial<Record<Narrowed['kind'], LocalizedText>>>>> = {
  food: { once: MEALS_ALL_DAYS, days: MEALS_ALL_DAYS, meal: ALL_MEALS, hour: ALL_MEALS },
  training: { days: IN_ORDER, apart: ONE_BY_ONE, lifts: ONE_BY_ONE, part: ONE_BY_ONE },
  notices: { once: NOT_ONCE },
};
