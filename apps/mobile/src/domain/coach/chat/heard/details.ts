import { type MuscleId, onceEach } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { parseNumeric } from '@velmo/localisation';
import { hoursIn, type SpokenHour } from '../actions/clock-words';
import { FOODS } from '../actions/food-words';
import { ANY_WEEKDAY, daysIn, USUAL_WEEKEND, withoutWorkDays } from '../actions/weekday-requests';
import { WEEKENDS } from '../actions/wished-week';
import { musclesMeantIn } from '../body-words';
import { AND_NOT } from '../denials';
import { equipmentIn } from '../equipment-names';
import { exercisesIn, exercisesNamedIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { calledSo, isWellKnown } from '../likeliest-exercise';
import { lookedForOnce } from '../looked-for-once';
import { countOf, DIGITS } from '../number-words';
import { anyOf, everywhere } from '../phrases';
import type { Message } from '../reading';
import { remembering } from '../remembering';
import { hasOwnTime, NOT_OUT, sessionDayIn } from '../session-day';
import { tellsOfOneSession } from '../session-words';
import { DAYS_APART, minutesIn, parseWeeks, trainingFrequencyIn, withoutFrequency } from '../time-words';
import { foodsIn } from './foods';

/** What a part of a message names beside its wish. A wish sees only what it uses: all else is left open. */
export type Details = {
  readonly minutes: number | undefined;
  /** How often a week; of "not 4 but 3" both. */
  readonly days: readonly number[];
  readonly weeks: number | undefined;
  /** 0 is Sunday. */
  readonly weekdays: readonly number[];
  readonly hours: readonly SpokenHour[];
  /** A number of anything else: of "7 guests on Friday", not of "30 minutes". */
  readonly amount: number | undefined;
  /** All that are wanted, also of minutes and days: of "not 4 but 3" the second. */
  readonly numbers: readonly number[];
  readonly muscles: readonly MuscleId[];
  /** Each with all that are called so, the likeliest first. */
  readonly exercises: readonly (readonly string[])[];
  readonly kit: readonly string[];
  readonly foods: readonly string[];
  readonly change: 'more' | 'less' | undefined;
  /** What alone it speaks of. */
  readonly subject: 'food' | 'training' | undefined;
  /** The message speaks of the days of a week. */
  readonly isOfWeeks: boolean;
  /** Nothing else is said. */
  readonly isAll: boolean;
  /** A free day is to lie between any two. */
  readonly areApart: boolean;
  /** All of the message is about one workout. */
  readonly isOfToday: boolean;
  readonly when: 'today' | 'tomorrow' | 'thisWeek' | 'always' | undefined;
};
export type Detail = keyof Details;

export const isNamed = (detail: unknown): boolean =>
  Array.isArray(detail) ? detail.length > 0 : detail !== undefined;

/** "And" and "to" are joined to a number: "30 دقيقة و5 أيام", "لـ5 أيام". */
const NUMBER = `(?<=(?<![\\p{L}\\p{N}])[ول]?)(?:${DIGITS.source})`;
const OF_TIME = new RegExp(
  `${NUMBER} *-?(?:min\\w*|m(?!\\p{L})|h(?:ou)?rs?|hours?|دقيق\\p{L}*|دقايق|د(?!\\p{L})|ساع\\p{L}*)`,
  'u',
);
const OF_WEEKS = new RegExp(`${NUMBER} *-?(?:weeks?|wks?|months?|اسابيع|اسبوع|شهور|اشهر|شهر)`, 'u');
export const OF_WEIGHT = new RegExp(
  `${NUMBER} *-?(?:kgs?|kilos?|lbs?|pounds?|كيلو\\p{L}*|كجم|رطل|باوند)(?!\\p{L})`,
  'u',
);
const OF_DAYS = new RegExp(
  `(${NUMBER}) *-?(?:days?|times|x(?!\\p{L})|workouts|sessions|ايام|ايامي|يوم|مرات|تمارين|تمرينات|حصص)(?!\\p{L})`,
  'u',
);
/** "5 instead of 4", "not 4": what is given up. */
const GIVEN_UP = new RegExp(
  `(?:${AND_NOT}|inste?a?d of|rather than|from|i'?m (?:on|at|doing)|currently(?: on| at| doing)?|then|after that|حاليا|ماشيه? علي|و?بعدين|و?بعدها|ثم|بدل(?: ال| من)?|بدال|badal|bdal|(?<!(?:اكتر|اكثر|اقل|ازيد) )من) ?(?:ال)?(?:\\p{N}+|(?:two|three|four|five|six|seven|اتنين|اثنين|يومين|مرتين|تلاته?|ثلاثه?|اربعه?|خمسه?|سته|سبعه)(?!\\p{L}))(?! ?(?:or|او|ولا))`,
  'u',
);
/** "I have 3 kids and want to train twice a week". */
const OWNED = new RegExp(
  `(?<!\\p{L})(?:have|got|with|عندي|لدي|معايا) (?:${NUMBER}|two|three|four|five|اتنين|اثنين|تلات|ثلاث|اربع|خمس) (?!(?:free |training )?(?:days?|times|sessions?|workouts?|ايام|يوم|مرات|تمارين|حصص|في|ف|a|per|بس|فقط|or|او|and)(?!\\p{L}))\\p{L}{3,}|(?<!\\p{L})(?:عيالي|ولادي|اولادي|بناتي|اطفالي) (?:${NUMBER}|تلاته|ثلاثه|اربعه|خمسه)(?!\\p{L})`,
  'u',
);
/** "I used to train 6 days, now 3 are enough". */
const USED_TO =
  /(?<!\p{L})(?:i used to|i was|كنت|كنا)(?!\p{L})[^،,.;!؟?\n]*(?=[،,.;!؟?\n]| (?:but|now|بس|لكن|دلوقتي|الحين|الان))/u;
/** "Back to 4 days, after I had cut it to 3". */
const BEFORE_THAT =
  /(?<!\p{L})(?:بعد ما (?:كنت|كانت?|كانوا|خلي\p{L}+|نزل\p{L}+|قلل\p{L}+)|after (?:i(?:'d| had| was| made| cut| went| changed)|having|being|cutting|going))(?!\p{L})[^،,.;!؟?\n]*/u;
/** "4 days a week is too much, 2 is fine". */
export const TOO_MANY = new RegExp(
  `(${NUMBER}|(?<!\\p{L})(?:تلات|ثلاث|اربع|خمس|ست|سبع|three|four|five|six|seven)ه?(?!\\p{L}))(?: [\\p{L}']+){0,5} (?:too (?:much|many)|كتيره?|كثيره?|واجد|وايد)(?!\\p{L})`,
  'u',
);
/** "3 days are too few, add one": how many there are. */
export const TOO_FEW = new RegExp(
  `(${NUMBER}|(?<!\\p{L})(?:يومين|(?:تلات|ثلاث|اربع|خمس|three|four|five)ه?)(?!\\p{L}))(?: (?!${NUMBER})[\\p{L}']+){0,5} (?:too few|(?:not|isn'?t|aren'?t) (?:\\p{L}+ )?enough|(?:مش|مو|ما|لا) (?:ب?[يت])?(?:كفايه|كافيه?|كفي|كفوا)|قليلين|قليله?|شويه عليا)(?!\\p{L})`,
  'u',
);
/** "I can't manage 5 days." */
const CANNOT = new RegExp(
  `(?<!\\p{L})(?:(?:can'?t|cannot|couldn'?t) (?:do|manage|handle|keep up(?: with)?|make)|(?:مش|مو|ما|لا|م(?:ا)?بقتش|مبقيتش|مابقيتش) (?:عاد )?(?:قادره?|[هب]?قدر|اقدر|عارفه?|ملاحقه?|بلحق)(?: (?:علي|اكمل|اتمرن|التزم|ب))?) ?(?:${NUMBER})`,
  'u',
);
/** A third of an hour is written like a three. */
const A_THIRD = /(?:تلت|ثلث) (?=(?:ال)?ساعه)/u;
/** "With two leg days": not all days are so. */
const OF_ONE_KIND = new RegExp(
  `(?:${NUMBER}|two|three|one) (?:legs?|chest|back|arms?|push|pull|upper|lower|shoulders?|cardio) days?|(?:يومين|(?:${NUMBER}) (?:ايام|يوم)) (?:ال)?(?:رجل|ارجل|صدر|ضهر|ظهر|كتف|دراع|كارديو)(?!\\p{L})`,
  'u',
);
/** "Add a fourth day." */
export const NTH_DAY =
  /(?<!(?:every|the|كل) )(?:(third|3rd)|(fourth|4th)|(fifth|5th)|(sixth|6th)) (?:training |workout |gym )?day(?!\p{L})|(?:يوم|يوما|تمرين) (?:(تالت|ثالثا?)|(رابعا?)|(خامسا?)|(سادسا?))(?!\p{L})/u;
const OF_CLOCK = new RegExp(
  `(?<!\\p{L})(?:mornings?|evenings?|nights?|الصبح|بالليل|العصر) (?:from |من )?${NUMBER}(?: ?(?:to|till?|-|ل|الي) ?${NUMBER})?|(?<!\\p{L})(?:at|after|before|until|till|by|الساعه|ساعه|بعد|قبل|لحد) ${NUMBER}(?! *(?:days?|weeks?|times|ايام|اسابيع|مرات))|${NUMBER} ?(?:[ap]m|o'clock|الصبح|العصر|المغرب|بالليل|مساء|صباحا)(?!\\p{L})`,
  'u',
);
const TWO_DAYS = /(?<!\p{L})(?:يومين|مرتين|تمرينين|تمرينتين|حصتين|twice)(?!\p{L})/u;

/** "No more than 30 minutes" and "in 40 minutes" add nothing. */
const MORE = anyOf(
  /(?<!\p{L})(?:(?<!(?:no|not|any) )more(?! than)|extra|additional|another|longer|add|increase|bump|raise)(?!\p{L})/u,
  /(?<!(?<!\p{L})و?(?:م|[مل]ا |الا )[تي])(?:زود|زيد)|زياده|اضاف|اضف|ضيف|(?<!\p{L})زد(?!\p{L})|(?<!\p{L})كمان(?! ?(?:\p{N}|ربع|نص|تلت|ساع|شوي))/u,
  /(?<!\p{L})(?:(?<!(?:مش|لا|مو) )اك[تث]ر(?! من)|اطول|زود|(?:طول|كتر|كثر)(?:لي|لنا|ها|ه|هم)?)(?!\p{L})/u,
);
const LESS = anyOf(
  /(?<!\p{L})(?:less|fewer|shorter|reduce|cut|lower(?! body)|down|drop)(?!\p{L})/u,
  /قلل|خفف|نقص|(?<!\p{L})شيل(?= يوم)|تقليل|(?<!\p{L})(?:اقل|اقصر|(?:كتيره?|كثيره?|واجد|وايد) علي(?:ا|نا)?(?! ال)|(?:نزل|قصر)(?:لي|لنا|ها|ه|هم)?)(?!\p{L})/u,
  // "Not so many of them", "enough legs".
  /(?:not|n'?t) (?:[^,.]+ )?(?:so|too|that) (?:much|many)(?!\p{L})|too many|enough (?:with )?(?:the )?(?:legs?|chest|back|arms?|shoulders?|abs|glutes?)(?!\p{L})/u,
  /(?<!\p{L})(?:لا ت|ما ت|بلاش|مش عا[يو]ز|ما ?ا?بي|ما ابغي|ما بدي)[^،,.]* (?:كثير|كتير|واجد|وايد)(?!\p{L})/u,
  /(?<!\p{L})و?كفايه (?:تمارين )?(?:ال)?(?:رجل|ارجل|صدر|ضهر|ظهر|بطن|كتف|كتاف|اكتاف|دراع|ذراع|موخره)/u,
);
/** A muscle that is to grow gets more. */
const GROWS = /(?<!\p{L})(?:bigger|grow)(?!\p{L})|[بيت]كبر|تكبير|(?<!\p{L})[اك]?كبر(?!\p{L})/u;

/** "After lunch" is a time of the day. */
const OF_FOOD = anyOf(
  FOODS,
  /(?<!\p{L})(?:meals?|foods?|eat(?:ing)?|ate|(?<!(?:i'?m|am|so|totally) )cook(?:ing|ed)?|kitchen|recipes?|(?<!(?:after|before|since|until) (?:my )?)(?:breakfast|lunch|dinner|supper)|snacks?|groceries|grocery|budget|diet|vegan|vegetarian)(?!\p{L})/u,
  /(?<!\p{L})(?:و|ب|ل|ال|لل|بال)?(?:وجب(?:ه|ات|تين)\p{L}*|[اتنيب]?(?:اكل|اكلي|اكلات|اكله)|[اتنيب]كل|طعام\p{L}*|[اتنيب]?طبخ|[هحب]?[اتني]?(?:فطر|تغدي|تعشي)|مطبخ|سحور|سناك\p{L}*|ميزاني\p{L}*|نباتي\p{L}*|(?<!(?:بعد|قبل) (?:ال)?)(?:فطار|فطور|غداء|غدايا|عشاء|عشا(?!ن))\p{L}*|الغدا)(?!\p{L})/u,
);
const OF_TRAINING =
  /(?<!\p{L})(?:train\p{L}*|work ?outs?|exercis\p{L}*|gym|lift\p{L}*|sets?|reps?|days a week|split|muscles?)(?!\p{L})|تمري?ن|تمارين|تدري?ب|حصه|حصص|جيم|النادي|عضل|مجموعات|عدات/u;

export const subjectsOf = (text: string): readonly ('food' | 'training')[] => [
  ...(OF_FOOD.test(text) ? (['food'] as const) : []),
  ...(OF_TRAINING.test(text) ? (['training'] as const) : []),
];

/** "No gym till Monday", "Sunday to Wednesday, the rest off". */
export const ENDS_OR_RESTS = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:until|till?|لحد|لين|لغايه|حتي|(?:starting|as of)(?: from)?|ابتداء من|بدءا من) (?:يوم )?(?:${ANY_WEEKDAY.source})`,
  ),
  // "Monday to Thursday" has no end.
  new RegExp(
    `(?:from|(?<!\\p{L})من) (?:يوم )?(?:${ANY_WEEKDAY.source})(?! *(?:to|thru|through|-|ل|الي|and|و))`,
    'u',
  ),
  /(?:the rest|other days|باقي (?:ال)?(?:ايام|اسبوع)|و?الباقي)(?: is| are|,)? ?(?:off|rest|free|راحه|اجازه|شغل|دوام)/,
);

const ALWAYS = anyOf(
  /(?<!\p{L})a (?:go|time|pop|session|workout)(?!\p{L})/u,
  /from now on|always|كل يوم|يوميا|(?<!\p{L})(?:every|all|each|workouts|sessions|in general|permanently|for good)(?!\p{L})/u,
  `${NOT_OUT}من (?:النهارده|اليوم|بكره|دلوقتي|الان)`,
  /علي طول|دايما|ورايح|كل (?:ال)?(?:تمرين|تمارين|مره|حصه|جلسه)|(?:تمارين|تماريني|التمارين)(?!\p{L})|عموما/u,
);
const FROM_NOW = anyOf(
  /(?:from|starting|as of) (?:now|today|tomorrow|monday|next)/,
  `${NOT_OUT}(?<!\\p{L})من (?:ال)?(?:نهارده|يوم|بكره|دلوقتي|ان|الحين|حين|غد|اسبوع)(?!\\p{L})`,
  /ورايح|علي طول/,
);
const THIS_WEEK = anyOf(
  /(?:this|next) week|week (?:ده|دا)/,
  new RegExp(
    `this (?:coming )?(?:${ANY_WEEKDAY.source})|(?:${ANY_WEEKDAY.source}) (?:ده|دا|هذا|هاد|دي|(?:اللي )?(?:ال)?(?:جاي|قادم))(?!\\p{L})`,
  ),
  /(?:ال|هال|هذا ال)اسبوع (?:ده|دا|هذا|الجاي|القادم)|هالاسبوع|هذا الاسبوع|هالويك ?اند|(?:ال)?ويك ?اند (?:ده|دا|هذا|الجاي)/,
);

/** Many wishes ask for the same details of a message. */
export const detailsOf = (message: Message, whole: Pick<Message, 'text'> = message): Details =>
  detailsBeside(message)(whole.text);

const detailsBeside = onceEach(({ text, context }: Message) =>
  remembering((whole) => lookedForOnce(detailsIn(text, context, whole))),
);

function detailsIn(text: string, context: Message['context'], whole: string): Details {
  const rest = [OF_TIME, OF_WEEKS, OF_CLOCK].reduce(
    (left, phrase) => left.replace(everywhere(phrase), ' '),
    text,
  );
  return {
    get minutes() {
      return minutesIn(text);
    },
    get days() {
      const wanted = [
        DAYS_APART,
        CANNOT,
        BEFORE_THAT,
        USED_TO,
        TOO_MANY,
        TOO_FEW,
        GIVEN_UP,
        OF_ONE_KIND,
        OF_WEIGHT,
        OWNED,
      ].reduce((left, phrase) => left.replace(everywhere(phrase), ' '), rest);
      const [to] = TO_NUMBER.exec(wanted)?.slice(1) ?? [];
      const counts = (to ? [to] : numbersIn(wanted)).flatMap((number) => countOf(number, 7) ?? []);
      const [, ...places] = NTH_DAY.exec(text) ?? [];
      const nth = places.findIndex((place) => place !== undefined);
      const told =
        nth >= 0
          ? (nth % 4) + 3
          : (trainingFrequencyIn(text)?.days ?? (TWO_DAYS.test(wanted) ? 2 : undefined));
      const isGivenUp = counts.length === 0 && TOO_MANY.test(rest);
      return counts.length > 0 || told === undefined || isGivenUp ? counts : [told];
    },
    get weeks() {
      // "3 days a week" tells how often.
      return parseWeeks(withoutFrequency(text));
    },
    get weekdays() {
      const wished = withoutWorkDays(text).replace(ENDS_OR_RESTS, ' ');
      return ANY_WEEKDAY.test(wished)
        ? daysIn(wished)
        : WEEKENDS.test(wished)
          ? (context.weekend ?? USUAL_WEEKEND)
          : [];
    },
    get hours() {
      return hoursIn(text);
    },
    get amount() {
      const [number, ...others] = numbersIn(rest.replace(everywhere(OF_DAYS), ' '));
      if (number === undefined || others.length > 0) return undefined;
      // "No longer than forty."
      const inWords = countOf(number, 100);
      return parseNumeric(number) ?? (inWords !== undefined && inWords >= 15 ? inWords : undefined);
    },
    get numbers() {
      const wanted = [CANNOT, TOO_MANY, GIVEN_UP, A_THIRD].reduce(
        (left, phrase) => left.replace(everywhere(phrase), ' '),
        text,
      );
      return numbersIn(wanted).flatMap((number) => parseNumeric(number) ?? countOf(number, 100) ?? []);
    },
    get muscles() {
      return musclesMeantIn(text);
    },
    get exercises() {
      // "The deadlift kills my back, what is there instead?"
      const [pronoun] = POINTS_BACK.exec(text) ?? [];
      const isNamed = pronoun !== undefined && exercisesOf(text.split(pronoun)[0] ?? '', context).length > 0;
      const places = pronoun === undefined || isNamed ? [text, whole] : [whole, text];
      const named = places.map((each) => exercisesOf(each, context));
      return named.find(({ length }) => length > 0) ?? [];
    },
    get kit() {
      const named = equipmentIn(text);
      return named.length > 0 ? named : kitOf(exercisesIn(text)[0]);
    },
    get foods() {
      return foodsIn(text);
    },
    get subject() {
      const own = subjectsOf(text);
      const [subject, other] = own.length > 0 ? own : subjectsOf(whole);
      return other ? undefined : subject;
    },
    get change() {
      return saysBothWays(text) ? undefined : MORE.test(text) ? 'more' : LESS.test(text) ? 'less' : undefined;
    },
    isAll: text === whole,
    get areApart() {
      return DAYS_APART.test(whole);
    },
    get isOfToday() {
      return tellsOfOneSession(hasOwnTime(text) ? text : whole);
    },
    get isOfWeeks() {
      return OF_DAYS.test(whole) || ANY_WEEKDAY.test(whole);
    },
    get when() {
      if (FROM_NOW.test(text)) return 'always';
      if (THIS_WEEK.test(text)) return 'thisWeek';
      const own = sessionDayIn(text);
      if (own !== null) return own;
      if (ALWAYS.test(text)) return 'always';
      // "From next week on, I want to train 3 days."
      return THIS_WEEK.test(whole) && !FROM_NOW.test(whole) ? 'thisWeek' : undefined;
    },
  };
}

/** "More chest and fewer legs". */
const saysBothWays = (text: string): boolean => LESS.test(text) && (MORE.test(text) || GROWS.test(text));

/**
 * Of those called so the one of today's workout or else of the last days; what is rare is more likely a word of the
 * sentence. "Squats instead of front squats" names two.
 */
export const exercisesOf = (text: string, context: Message['context']): Details['exercises'] =>
  exercisesNamedIn(text)
    .map((ids, _, all) => ids.filter((id) => id === ids[0] || all.every(([other]) => id !== other)))
    .map((ids) => calledSo(ids, context))
    .filter(([id = '']) => usualExercisesIn(text).length > 0 || isWellKnown(id, context));

const POINTS_BACK =
  /(?<!\p{L})(?:it|them|those|that|this|similar)(?!\p{L})|(?:شيل|بدال|مكان|بدل|رجع|غير|بلاش|الغي|ضيف)(?:ه|ها|هم|هولي|هالي)(?!\p{L})/u;

/** "160g" is a number too. */
const EACH_NUMBER = new RegExp(
  `${NUMBER}(?!\\p{N}|(?!(?:g|gr|gm|grams?|kgs?|lbs?|k?cals?|ml)(?!\\p{L}))\\p{L})`,
  'gu',
);

/** "I trained 5 days, make it three". */
const TO_NUMBER =
  /(?:(?<!\p{L})(?:to|it|them|only|ل|الي|لحد) |(?<!\p{L})ل)(two|three|four|five|six|اتنين|اثنين|تلاته?|ثلاثه?|اربعه?|خمسه?|سته)(?!\p{L})/u;

/** In digits, or else as words. */
function numbersIn(text: string): readonly string[] {
  const digits = text.match(EACH_NUMBER);
  if (digits) return [...digits, ...(TO_NUMBER.exec(text)?.slice(1) ?? [])];
  return text
    .split(/[^\p{L}]+/u)
    .map((word) => word.replace(/^(?:لل|ال|[لبفو](?=ثلاث|تلات|اربع|خمس|ست|يوم))/, ''))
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
