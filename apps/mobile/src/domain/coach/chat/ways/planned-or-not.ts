/*
 * Answers whether something is planned on a day, but only when the message asks nothing else. The
 * text has to look like a question, name a single day, and hold no words beyond the day, the
 * exercise or muscle, and common filler. What was named then goes with the day to
 * context.whetherPlanned, whose answer is wrapped as an explanation. Any failed step gives
 * undefined.
 */
import { WEEKDAY_TERMS } from '../actions/weekday-requests';
import { MUSCLE_TERMS, musclesIn } from '../body-words';
import { exercisesIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import type { PlannedDay } from '../figures/asked-figure';
import { anyOf, without } from '../phrases';
import { explained } from '../readers/questions';
import { readWith } from '../reading';
import type { Way } from './way';

/** "Is today legs?", "do I have squats tomorrow", "التمرين الجاي فيه بنش": yes or no, and what is planned. */
export const plannedOrNot: Way = ({ message }) => {
  const { text, context } = message;
  const day = ASKS_IF.test(text) ? dayIn(text) : undefined;
  if (day === undefined || !saysNothingElse(text)) return undefined;
  // Exercises come before muscles, and cardio is considered only when neither was named.
  const exercises = usualExercisesIn(text).length > 0 ? exercisesIn(text) : [];
  const wanted = exercises.length > 0 ? exercises : musclesIn(text);
  const isOfCardio = wanted.length === 0 && CARDIO.test(text);
  const told = context.whetherPlanned?.(isOfCardio ? 'cardio' : wanted, day);
  return told && { found: readWith([() => explained(told)], message) };
};

/**
 * This is loose on purpose of the later check: "what is today?" passes by its question mark, but
 * "what" is then left over and stops it.
 */
const ASKS_IF = anyOf(
  /^(?:so |and |but |hey )?(?:is|are|do i|does|am i|will i|any)(?!\p{L})/u,
  /(?<!\p{L})(?:هل|فيه?|فيها|ولا لا)(?!\p{L})|[؟?]|^(?:هو|هي|عندي|عليا|علي|معايا|ورايا)(?!\p{L})/u,
);

const TODAY = /(?<!\p{L})(?:today|tonight|النهارده|اليوم|الليله)(?!\p{L})/u;
const TOMORROW = /(?<!\p{L})(?:tomorrow|tmrw|بكره|بكرا|باكر|باجر|غدا|الغد)(?!\p{L})/u;
const NEXT =
  /(?<!\p{L})(?:next|this (?:workout|session|one)|(?:ال)?(?:جاي|جايه|قادم|قادمه)|(?:تمرين|التمرين|تمرينه|التمرينه|الحصه) (?:ده|دي|هذا|هذه))(?!\p{L})/u;
const THIS_WEEK = /(?<!\p{L})(?:this week|(?:ال|هال)اسبوع)(?!\p{L})/u;

/**
 * A weekday is given as its place in WEEKDAY_TERMS, so 0 is a real day and must be tested against
 * undefined, not for truthiness. Two different days give undefined. NEXT counts only when no day
 * is named, so "next" beside a weekday yields that weekday.
 */
function dayIn(text: string): PlannedDay | undefined {
  const weekdays = WEEKDAY_TERMS.flatMap((names, weekday) => (names.test(text) ? weekday : []));
  const named = [
    ...weekdays,
    ...(TODAY.test(text) ? (['today'] as const) : []),
    ...(TOMORROW.test(text) ? (['tomorrow'] as const) : []),
    ...(THIS_WEEK.test(text) ? (['week'] as const) : []),
  ];
  const [day, ...others] = named;
  if (others.length > 0) return undefined;
  return day ?? (NEXT.test(text) ? 'next' : undefined);
}

const CARDIO = /(?<!\p{L})(?:cardio|(?:ال)?كارديو)(?!\p{L})/u;

/** Whoever only asks what is planned says no more than this beside it. */
const BESIDE = anyOf(
  ...[
    TODAY,
    TOMORROW,
    NEXT,
    THIS_WEEK,
    CARDIO,
    ...WEEKDAY_TERMS,
    ...MUSCLE_TERMS.map(({ phrase }) => phrase),
  ],
  /(?<!\p{L})(?:so|and|but|hey|is|are|do|does|am|will|i|it|there|any|have|has|be|doing|training|train|hit|hitting|working|work|out|workouts?|sessions?|exercises?|lifting|gym|a|an|the|my|for|on|in|at|to|of|one|this|s|day|body|upper|lower|again|or|not|no)(?!\p{L})/u,
  /(?<!\p{L})(?:هل|هو|هي|في|فيه|فيها|انا|عندي|عليا|علي|معايا|ورايا|لدي|يوم|لا|ولا|لسه|ده|دي|هذا|هذه|و|ال?جزء|لل?جزء|جسم|الجسم|علوي|العلوي|سفلي|السفلي|(?:ال|ل|لل|ب)?(?:تمرين|تمارين|تمريني|تمرينه|حصه|جيم))(?!\p{L})/u,
);

function saysNothingElse(text: string): boolean {
  const words = text.match(/[\p{L}\p{N}]+/gu) ?? [];
  const named = usualExercisesIn(text);
  // Start and end are word positions, with end left out. In "do i have squats tomorrow", squats at
  // 3 to 4 is dropped and "do i have tomorrow" remains.
  const rest = words.filter((_, place) => !named.some(({ start, end }) => start <= place && place < end));
  // One letter or digit left after the filler is removed means that something more was said, such
  // as a number of sets.
  return !/[\p{L}\p{N}]/u.test(without(rest.join(' '), BESIDE));
}
