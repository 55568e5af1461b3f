import type { MuscleId } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { parseNumeric } from '@velmo/localisation';
import { hoursIn, type SpokenHour } from '../actions/clock-words';
import { FOODS } from '../actions/food-words';
import { ANY_WEEKDAY, daysIn } from '../actions/weekday-requests';
import { musclesIn } from '../body-words';
import { equipmentIn } from '../equipment-names';
import { exercisesIn, nicknameIn, USUAL } from '../exercise-names';
import { isWellKnown, likeliestFirst } from '../likeliest-exercise';
import { countOf, DIGITS } from '../number-words';
import { anyOf, everywhere } from '../phrases';
import type { Message } from '../reading';
import { tellsOfOneSession } from '../session-words';
import { minutesIn, parseWeeks } from '../time-words';
import { foodsIn } from './foods';
import { withNamesInArabic } from './latin-names';

/** What a part of a message names beside its wish. A wish sees only what it uses: all else is left open. */
export type Details = {
  readonly minutes: number | undefined;
  /** How often a week; of "not 4 but 3" both. */
  readonly days: readonly number[];
  readonly weeks: number | undefined;
  /** 0 is Sunday. */
  readonly weekdays: readonly number[];
  readonly hours: readonly SpokenHour[];
  /** A number of anything else. */
  readonly amount: number | undefined;
  readonly muscles: readonly MuscleId[];
  /** The likeliest first. */
  readonly exercises: readonly string[];
  readonly kit: readonly string[];
  readonly foods: readonly string[];
  readonly change: 'more' | 'less' | undefined;
  /** What alone it speaks of. */
  readonly subject: 'food' | 'training' | undefined;
  /** The message speaks of the days of a week. */
  readonly isOfWeeks: boolean;
  /** Nothing else is said. */
  readonly isAll: boolean;
  /** All of the message is about one workout. */
  readonly isOfToday: boolean;
  readonly when: 'today' | 'tomorrow' | 'thisWeek' | 'always' | undefined;
};
export type Detail = keyof Details;

const NUMBER = `(?<![\\p{L}\\p{N}])(?:${DIGITS.source})`;
const OF_TIME = new RegExp(
  `${NUMBER} *-?(?:min\\w*|m(?!\\p{L})|h(?:ou)?rs?|hours?|دقيق\\p{L}*|دقايق|د(?!\\p{L})|ساع\\p{L}*)`,
  'u',
);
const OF_WEEKS = new RegExp(`${NUMBER} *-?(?:weeks?|wks?|months?|اسابيع|اسبوع|شهور|اشهر|شهر)`, 'u');
const OF_DAYS = new RegExp(
  `(${NUMBER}) *-?(?:days?|times|x(?!\\p{L})|workouts|sessions|ايام|ايامي|يوم|مرات|تمارين|تمرينات|حصص)`,
  'u',
);
/** "5 instead of 4", "not 4": what is given up. */
const GIVEN_UP =
  /(?:inste?a?d of|rather than|not|from|بدل(?: ال| من)?|بدال|badal|bdal|مش|مو|من) ?(?:ال)?(?:\p{N}+)(?! ?(?:or|او|ولا))/u;
const OF_CLOCK = new RegExp(
  `(?<!\\p{L})(?:at|after|before|until|till|by|الساعه|ساعه|بعد|قبل|لحد) ${NUMBER}(?! *(?:days?|weeks?|times|ايام|اسابيع|مرات))|${NUMBER} ?(?:[ap]m|o'clock|الصبح|العصر|المغرب|بالليل|مساء|صباحا)(?!\\p{L})`,
  'u',
);
const TWO_DAYS = /(?<!\p{L})(?:يومين|مرتين|twice)(?!\p{L})/u;

/** "No more than 30 minutes" and "in 40 minutes" add nothing. */
const MORE = anyOf(
  /(?<!\p{L})(?:(?<!(?:no|not|any) )more(?! than)|extra|additional|another|longer|add|increase|bump|raise)(?!\p{L})/u,
  /زود|زياده|اضاف|ضيف|(?<!\p{L})كمان(?! ?(?:\p{N}|ربع|نص|تلت|ساع|شوي))/u,
  /(?<!\p{L})(?:(?<!(?:مش|لا|مو) )اك[تث]ر(?! من)|اطول|زود|طول|كتر)(?!\p{L})/u,
);
const LESS = anyOf(
  /(?<!\p{L})(?:less|fewer|shorter|reduce|cut|lower|down|drop)(?!\p{L})/u,
  /قلل|خفف|نقص|(?<!\p{L})شيل(?= يوم)|تقليل|(?<!\p{L})(?:اقل|اقصر|نزل|قصر)(?!\p{L})/u,
  // "Not so many of them", "enough legs".
  /(?:not|n'?t) (?:[^,.]+ )?(?:so|too|that) (?:much|many)(?!\p{L})|too many|enough (?:with )?(?:the )?(?:legs?|chest|back|arms?|shoulders?|abs|glutes?)(?!\p{L})/u,
  /(?<!\p{L})(?:لا ت|ما ت|بلاش|مش عا[يو]ز|ما ?ا?بي|ما ابغي|ما بدي)[^،,.]* (?:كثير|كتير|واجد|وايد)(?!\p{L})/u,
  /(?<!\p{L})و?كفايه (?:تمارين )?(?:ال)?(?:رجل|ارجل|صدر|ضهر|ظهر|بطن|كتف|كتاف|اكتاف|دراع|ذراع|موخره)/u,
);
/** A muscle that is to grow gets more. */
const GROWS = /(?<!\p{L})(?:bigger|grow)(?!\p{L})|[بيت]كبر|تكبير|(?<!\p{L})[اك]?كبر(?!\p{L})/u;
/** "Give me my Thursday back". */
export const HAS_BACK = anyOf(
  /(?<!\p{L})(?:bring|give|put|add|get|want|have) .*(?<!\p{L})back(?!\p{L})/u,
  /(?<!\p{L})(?:رد|رجع|ارجع|رجعوا|رجعي)(?:لي| لي|ه|ها)?(?!\p{L})/u,
);

/** "After lunch" is a time of the day. */
const OF_FOOD = anyOf(
  FOODS,
  /(?<!\p{L})(?:meals?|foods?|eat(?:ing)?|ate|cook(?:ing|ed)?|kitchen|recipes?|(?<!(?:after|before|since|until) (?:my )?)(?:breakfast|lunch|dinner|supper)|snacks?|groceries|grocery|budget|diet|vegan|vegetarian)(?!\p{L})/u,
  /(?<!\p{L})(?:و|ب|ل|ال|لل|بال)?(?:وجب(?:ه|ات|تين)\p{L}*|[اتنيب]?(?:اكل|اكلي|اكلات|اكله|كل)|طعام\p{L}*|[اتنيب]?طبخ|مطبخ|سحور|سناك\p{L}*|ميزاني\p{L}*|نباتي\p{L}*|(?<!(?:بعد|قبل) (?:ال)?)(?:فطار|فطور|غدا|غداء|عشا|عشاء)\p{L}*)(?!\p{L})/u,
);
const OF_TRAINING =
  /(?<!\p{L})(?:train\p{L}*|work ?outs?|exercis\p{L}*|gym|lift\p{L}*|sets?|reps?|days a week|split|muscles?)(?!\p{L})|تمري?ن|تمارين|تدري?ب|حصه|حصص|جيم|النادي|عضل|مجموعات|عدات/u;

const subjectsOf = (text: string): readonly ('food' | 'training')[] => [
  ...(OF_FOOD.test(text) ? (['food'] as const) : []),
  ...(OF_TRAINING.test(text) ? (['training'] as const) : []),
];

const ALWAYS = anyOf(
  /from now on|always|(?<!\p{L})(?:every|all|each|workouts|sessions|in general|permanently|for good)(?!\p{L})/u,
  /علي طول|دايما|ورايح|من (?:النهارده|اليوم|بكره|دلوقتي|الان)|كل (?:ال)?(?:تمرين|تمارين|مره|حصه)|(?:تمارين|تماريني|التمارين)(?!\p{L})|عموما/u,
);
const FROM_NOW = anyOf(
  /(?:from|starting|as of) (?:now|today|tomorrow|monday|next)/,
  /(?<!\p{L})من (?:ال)?(?:نهارده|يوم|بكره|دلوقتي|ان|الحين|حين|غد)(?!\p{L})|ورايح|علي طول/u,
);
const THIS_WEEK = anyOf(
  /(?:this|next) week/,
  /(?:ال|هال|هذا ال)اسبوع (?:ده|دا|هذا|الجاي|القادم)|هالاسبوع|هذا الاسبوع/,
);

/** Each is looked for only when somebody asks. */
export function detailsOf({ text: typed, day, context }: Message, whole = { text: typed }): Details {
  const text = withNamesInArabic(typed);
  const rest = [OF_TIME, OF_WEEKS, OF_CLOCK].reduce(
    (left, phrase) => left.replace(everywhere(phrase), ' '),
    text,
  );
  return {
    get minutes() {
      return minutesIn(text);
    },
    get days() {
      const wanted = rest.replace(everywhere(GIVEN_UP), ' ');
      const counts = numbersIn(wanted).flatMap((number) => countOf(number, 7) ?? []);
      return counts.length > 0 ? counts : TWO_DAYS.test(wanted) ? [2] : [];
    },
    get weeks() {
      return parseWeeks(text);
    },
    get weekdays() {
      return ANY_WEEKDAY.test(text) ? daysIn(text) : [];
    },
    get hours() {
      return hoursIn(text);
    },
    get amount() {
      const [number, ...others] = numbersIn(rest.replace(everywhere(OF_DAYS), ' '));
      return number === undefined || others.length > 0 ? undefined : (parseNumeric(number) ?? undefined);
    },
    get muscles() {
      return musclesIn(text);
    },
    get exercises() {
      // "The deadlift kills my back, what is there instead?"
      const places = POINTS_BACK.test(text) ? [whole.text, text] : [text, whole.text];
      const named = places.map((each) => exercisesNamedIn(each, context));
      return named.find(({ length }) => length > 0) ?? [];
    },
    get kit() {
      const named = equipmentIn(text);
      return named.length > 0 ? named : kitOf(exercisesNamedIn(text, context)[0]);
    },
    get foods() {
      return foodsIn(text);
    },
    get subject() {
      const own = subjectsOf(text);
      const [subject, other] = own.length > 0 ? own : subjectsOf(whole.text);
      return other ? undefined : subject;
    },
    get change() {
      return saysBothWays(text) ? undefined : MORE.test(text) ? 'more' : LESS.test(text) ? 'less' : undefined;
    },
    isAll: typed === whole.text,
    get isOfToday() {
      return tellsOfOneSession(whole.text);
    },
    get isOfWeeks() {
      return OF_DAYS.test(whole.text) || ANY_WEEKDAY.test(whole.text);
    },
    get when() {
      if (FROM_NOW.test(text)) return 'always';
      if (THIS_WEEK.test(text)) return 'thisWeek';
      if (day !== null) return day;
      return ALWAYS.test(text) ? 'always' : undefined;
    },
  };
}

/** "More chest and fewer legs". */
export const saysBothWays = (text: string): boolean =>
  LESS.test(text) && (MORE.test(text) || GROWS.test(text));

const MOST_LISTED = 3;

/** All that are well known: two words name more than one, and many a word stands in the name of a rare exercise. */
function exercisesNamedIn(text: string, context: Message['context']): readonly string[] {
  const words = text.match(/[\p{L}\p{N}]+/gu) ?? [];
  const listed: (readonly string[])[] = [];
  for (let place = 0; place < words.length && listed.length < MOST_LISTED; place += 1) {
    const pair = `${words[place]} ${words[place + 1]}`;
    const ids = place + 1 < words.length && !NO_NAME.test(pair) ? usualNamed(pair, context) : [];
    const named = ids.length > 0 ? ids : usualNamed(words[place] ?? '', context);
    if (ids.length > 0) place += 1;
    if (named.length > 0 && !listed.flat().includes(named[0] ?? '')) listed.push(named);
  }
  return listed.flat();
}

const usualNamed = (name: string, context: Message['context']): readonly string[] =>
  NO_NAME.test(name)
    ? []
    : ([name, nicknameIn(name)]
        .map((each = '') => likeliestFirst(exercisesIn(each), context))
        .find(([id = '']) => USUAL.has(id) || isWellKnown(id, context)) ?? []);

/** They begin like names. */
const NO_NAME = /(?<!\p{L})(?:should|be|drop|take|out|it|start|in|to|the|and|can|my|is)(?!\p{L})/u;
const POINTS_BACK =
  /(?<!\p{L})(?:it|them|those|that|this|similar)(?!\p{L})|(?:شيل|بدال|مكان|بدل|رجع|غير|بلاش|الغي|ضيف)(?:ه|ها|هم|هولي|هالي)(?!\p{L})/u;

const EACH_NUMBER = new RegExp(`${NUMBER}(?![\\p{L}\\p{N}])`, 'gu');

/** In digits, or else as words. */
function numbersIn(text: string): readonly string[] {
  const digits = text.match(EACH_NUMBER);
  if (digits) return digits;
  return text
    .split(/[^\p{L}]+/u)
    .map((word) => word.replace(/^(?:لل|ال|[لب](?=ثلاث|تلات|اربع|خمس|ست|يوم))/, ''))
    .filter((word) => (countOf(word, 100) ?? 0) > 1);
}

/** "جهاز المشي" is called by what one does on it. */
const kitOf = (exerciseId: string | undefined): readonly string[] =>
  (exerciseById(exerciseId ?? '')?.equipmentAlternatives[0] ?? []).filter((id) => !USUAL_KIT.has(id));
const USUAL_KIT: ReadonlySet<string> = new Set([
  'bodyweight',
  'bench',
  'plates',
  'wall',
  'barbell',
  'dumbbells',
]);
