import { MAX_ADJUSTMENT_WEEKS } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import { AND_NOT } from './denials';
import { countOf, DIGITS } from './number-words';
import { anyOf, without, wordOf } from './phrases';

const NUMBER = DIGITS.source;
const LONGEST_WEEKS = 52;

const ONE = `${NUMBER}|an?|one`;
const WEEKS = new RegExp(`(?<![\\p{L}\\p{N}])(${ONE})\\s*-?\\s*(?:weeks?|wks?|اسابيع|اسبوع)`, 'u');
const MONTHS = new RegExp(`(?<![\\p{L}\\p{N}])(${ONE})\\s*-?\\s*(?:months?|شهور|اشهر|شهر)`, 'u');
const ONE_WEEK = anyOf(wordOf('اسبوع', 'اسبوعا', 'week'), /الاسبوع (?:ده|الجاي)/);
const ONE_MONTH = wordOf('شهر', 'شهرا', 'month');

/** For good. Beside a wish nobody speaks of his life by it: "no burpees as long as I live". */
export const FOR_LIFE =
  /(?<!\p{L})(?:(?:as|so) long as i (?:live|breathe)|(?:till?|until) (?:i die|the day i die|my dying day)|(?:for|in) (?:the rest of )?my (?:whole |entire )?life|طول (?:ما (?:انا )?(?:عايشه?|حيه?)|عمري|حياتي)|(?:لحد|لغايه|الي ان|حتي|لين) (?:ما )?[ا]?موت|ما (?:حييت|دمت حيا?ه?)|مدي الحياه)(?!\p{L})/u;

/** "3 weeks", "a few days", "شهرين". */
const SOME_TIME = String.raw`(?:(?:\p{N}+|an?|one|two|three|a few|a couple of|كام|كم) )?(?:days|weeks?|months?|years?|يومين|ايام|اسبوع(?:ين)?|اسابيع|شهر(?:ين)?|شهور|اشهر|سن(?:ه|تين|ين|وات))`;

/** "Tried it my way for 2 months": so long it was, and nothing is wished for so long. */
export const TIME_GONE = new RegExp(
  String.raw`(?<=(?<!\p{L})(?:tried|followed|stuck to|did|(?:جرب|التزم|مشي|عمل|سوي)ت)(?: [^\s،,.;!؟?]+){0,3}) (?:(?:for|about|almost|nearly|لمده|حوالي|تقريبا) )*${SOME_TIME}(?!\p{L}| ago)`,
  'gu',
);

/** "My shoulder has hurt since last week": nothing is wished for so long. */
export const SINCE_THEN = new RegExp(
  String.raw`(?<!\p{L})(?:since last (?:week|month|year)|(?:من|منذ) ال(?:اسبوع|شهر|سنه) (?:اللي (?:فات|راح)ت?|الماضيه?|الفايته?)|(?:since|(?:for|over) the (?:last|past)|من|منذ|بقال\p{L}{1,2}|صارل?\p{L}{1,2}) (?:about |حوالي )?${SOME_TIME})(?!\p{L})`,
  'gu',
);

/** For how many weeks something is to last, from 1 to 12. */
export function parseWeeks(typed: string): number | undefined {
  const weeks = weeksNamed(typed);
  return weeks && Math.min(MAX_ADJUSTMENT_WEEKS, weeks);
}

/** "In 6 months": however long that is. */
export function weeksNamed(typed: string): number | undefined {
  const text = typed.replace(TIME_GONE, '').replace(SINCE_THEN, '');
  if (text.includes('اسبوعين')) return 2;
  if (text.includes('شهرين')) return 8;
  const weeks = countOf(WEEKS.exec(text)?.[1] ?? '', LONGEST_WEEKS);
  if (weeks) return weeks;
  const months = countOf(MONTHS.exec(text)?.[1] ?? '', LONGEST_WEEKS);
  if (months) return 4 * months;
  if (ONE_WEEK.test(text)) return 1;
  return ONE_MONTH.test(text) ? 4 : undefined;
}

const UNIT = '(?:days?|times?|sessions?|workouts?|x|ايام|مرات|مره|تمارين)';
const JOINER = '(?:/|a|per|each|every|this|next|in the|in a|في|ف|كل)';
const FREQUENCY = new RegExp(
  `(?<![\\p{L}\\p{N}])[لب]?(${NUMBER}|one|once|twice|يومين|يوم)\\s*(?:${UNIT}\\s*(?:بس|only)?\\s*${JOINER}?|${JOINER})\\s*(?:week(?!s)|wk(?![a-z0-9_])|ب?الاسبوع|اسبوع(?!ين))(?:\\s*(?:ده|دا|بس|only))?`,
  'u',
);
const TWICE = /مرتين\s*(?:بس\s*)?(?:في|ف|كل)?\s*(?:الاسبوع|اسبوع)/u;
const ONCE = /(?<!\p{L})مره (?:واحده )?(?:بس )?(?:في |ف |كل |ب)(?:ال)?اسبوع/u;
const THIS_WEEK = /this week|الاسبوع (?:ده|دا)|هذا الاسبوع/;
const ONLY_THIS_WEEK = /this week|الاسبوع (?:ده|دا|بس)|هذا الاسبوع/;

export type TrainingFrequency = { readonly days: number; readonly thisWeekOnly: boolean };

export const EVERY_OTHER_DAY =
  /every (?:other|second|two|2) days?|day on(?:,| and)? (?:one )?day off|يوم (?:اي|ايه|اه|ايوه|نعم) (?:و ?)?يوم لا|يوم و ?(?:يوم|لا)|يوما? بعد يوم|يوم تمرين و ?يوم راحه|كل يومين/;
const OTHER_DAYS = 3;

/** "3 days a week", "٤ أيام في الأسبوع ده", "every other day". */
export function trainingFrequencyIn(text: string): TrainingFrequency | undefined {
  if (EVERY_OTHER_DAY.test(text)) return { days: OTHER_DAYS, thisWeekOnly: THIS_WEEK.test(text) };
  const found = FREQUENCY.exec(text);
  const phrase = found?.[0] ?? TWICE.exec(text)?.[0];
  if (phrase === undefined) return undefined;
  const days = found ? countOf(found[1] ?? '', 7) : 2;
  if (!days || days > 7) return undefined;
  return { days, thisWeekOnly: ONLY_THIS_WEEK.test(phrase) || THIS_WEEK.test(text) };
}

/** Without it, the week of "3 days a week" can't be taken for a duration. */
export const withoutFrequency = (text: string): string =>
  [FREQUENCY, TWICE, ONCE, ONE_MORE, RATE].reduce(without, text);
/** "One more day a week." */
const ONE_MORE = /(?<!\p{L})(?:days?|times?|sessions?|workouts?) (?:a|per|each|every) week(?!s)/u;
/** "50 dollars a week." */
const RATE = new RegExp(
  `(?:${NUMBER}) ?(?:dollars?|bucks|pounds?|egp|le|euros?|kgs?|kilos?|جنيه|ريال|درهم|دينار|دولار|كيلو) (?:a|per|each|every|في|ف|كل) ?(?:ال)?(?:week|month|اسبوع|شهر)`,
  'u',
);

/** Days that don't follow each other. */
export const DAYS_APART = anyOf(
  /(?:not|non|never|no|without)[ -](?:[\p{L}\p{N}]+ ){0,4}(?:consecutive|back.to.back|in a row|next to each other|one after (?:the other|another))|(?:a )?(?:rest |free )?day (?:off )?(?:in )?between (?:each|them|workouts|sessions|every)/u,
  /(?:غير|مش|مو|مب|لا|بدون|ليست|ما|بلاش|من غير) (?:\S+ ){0,3}(?:متتالي\p{L}*|تتوالي|تتالي|تتابع|متتابع\p{L}*|متواصل\p{L}*|ورا (?:بعض|بعضها?|بعضيهم)|ورا? ?بعض|متلاصق\p{L}*)|(?:بين كل|بينهم|بينها) (?:\S+ ){0,2}(?:يوم )?راحه/u,
);

const SHORTEST_MINUTES = 10;
const LONGEST_MINUTES = 180;

const MINUTES = new RegExp(
  `(${NUMBER})\\s*-?\\s*(?:دقيق|دقايق|د(?!\\p{L})|min(?:ute)?s?(?!\\p{L})|m(?!\\p{L}))`,
  'u',
);

/** Hours and their parts. The longer phrase comes first: "ساعة ونص" holds "ساعة". "الساعة" is a clock. */
const SPELLED_MINUTES: readonly (readonly [number, RegExp])[] = [
  [15, anyOf(/quarter of an hour/, /(?<!ساع\p{L}* و ?|ساعه الا |ت)ربع ساعه|خمس عشره دقيق/u)],
  [20, /(?<!ساع\p{L}* و ?|ساعه الا )(?:تلت|ثلث) ساعه/u],
  [
    45,
    anyOf(
      /three quarters of an hour/,
      /(?:تلات|تلاته|ثلاثه?|3) ارباع (?:ال)?ساعه/,
      /ساعه (?:الا|غير) ربع/,
      /(?:نص|نصف) ساعه و ?ربع/,
      /(?:تلات|ثلاث|تلت)ه? (?:ت?رباع|تربع|ارباع) (?:ال)?ساعه/,
      /hour (?:minus|less|but|except) (?:a )?quarter/,
    ),
  ],
  [40, /ساعه (?:الا|غير) (?:تلت|ثلث)/],
  [30, anyOf(/half (?:an |a )?hour/, /(?:نص|نصف) ساعه/)],
  [90, anyOf(/hour and a half|(?:1[.,]5|one and a half) h(?:ou)?rs?/, /(?<!ال)ساعه (?:و ?نص|و ?نصف)/)],
  [75, anyOf(/hour and a quarter/, /(?<!ال)ساعه و ?ربع/)],
  [80, /(?<!ال)ساعه و ?(?:تلت|ثلث)/u],
  [120, anyOf(/(?<!\p{L})2 h(?:ou)?rs?/u, /(?<!\p{L})ساعتين/u)],
  [
    60,
    anyOf(
      /(?<!in |every |per |after |within |\p{L})(?:an|one|1) ?h(?:ou)?r(?! ago|s)|(?<!half[- ]|half[- ]an[- ])hour[- ]long/u,
      /(?<!كل |بعد |كمان |(?<!(?:اقل|اكتر|اكثر|ازيد) )من |\p{L}|(?:[2-9٢-٩]|[0-9٠-٩]{2}) ?)ساعه(?! [0-9٠-٩۰-۹])/u,
    ),
  ],
];

/** "An hour and 20 minutes". */
const HOUR_AND = /(?:(?:an|one|1) ?h(?:ou)?r?|(?<!ال)ساعه)(?: and| و)? ?$/;

/** "An hour and ten": what stands after an hour, with nothing else that it counts. */
const HOUR_AND_SOME = new RegExp(
  `(?:(?<!\\p{L})(?:an|one|1) ?h(?:ou)?r (?:and )?|(?<!ال)(?<!\\p{L})ساعه و ?)(${NUMBER}|\\p{L}+(?:[ -]five)?)(?= *(?:$|[^\\p{L}\\p{N} ]|each|please|per|a |every|from|today|max|بس|كل|لكل|من))`,
  'u',
);

/** Hours of sleep, and how often something is to come, are no workout. */
const OTHER_TIMES = anyOf(
  // "Quiz in 40 min": until then. "No strength for 50 minutes, give me 15."
  /(?<!\p{L})(?:quiz|exam|meeting|class|lecture|call|train|bus|flight|shift|interview|match|game|guests?|امتحان|كويز|محاضره|ميتنج|اجتماع|ماتش|ميعاد|موعد) (?:starts? )?(?:in|بعد|كمان|خلال) [\p{L}\p{N}]+(?: (?:min(?:ute)?s?|hours?|دقيقه|دقايق|ساعه))?(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:مفيش|معنديش|ماليش|مليش|ما (?:عندي|فيني|لي)|مش فاضيه?|no (?:time|energy|strength)) (?:(?:حيل|وقت|طاقه|نفس|خلق) )?(?:ل|for )(?: ?ال)?\p{N}+ ?(?:دقيقه|دقايق|min(?:ute)?s?)(?!\p{L})/u,
  /(?:نمت|نايم|slept|sleep|تاجيل|ا?[اء]?جل|postpone|delay|push) [^،,.\n]*|(?:كام|كم) ساعه/,
  /(?:كل|every|each) (?!(?:ال)?(?:تمرين|تمارين|يوم|ايام|حصه|حصص|جلسه|جلسات|مره|مرات|منها|منهم|منهما)|workout|session|day|time|واحد|one)(?:[\p{L}\p{N}]+ ?){1,2}/u,
);

/** "50 minutes are too long, make it 40". */
const NO_LONGER = new RegExp(
  `(?:${NUMBER})( ?(?:دقيقه|min(?:ute)?s?) )(?:[^،.\\n0-9٠-٩]*)(?:خليه?ا?|نخليه?ا?|make (?:it|them)) (${NUMBER})(?! ?\\p{L})`,
  'u',
);

/** "An hour and a half is too long, make it an hour". */
const TOO_LONG =
  /too (?:long|much|short)|كتير|كثير|طويل|قليل|قصير|(?:can'?t|cannot) (?:do|manage|last|finish)|(?:مش|ما|لا) (?:ب?قدر|قادره?|[هب]قدر|اقدر)/;
const MADE =
  /(?:make (?:it|them|(?:my |the |all )*(?:workouts?|sessions?|training))|(?<!\p{L})(?:خليه?ا?|خله?|خلها|نخليه?ا?|اجعله?ا?)(?: (?:ال)?تمري?ن\p{L}*)?) (.+)$/u;

/** How long a workout is to last, from 10 to 180 minutes. */
export function minutesIn(typed: string): number | undefined {
  const text = typed
    .replace(TO_AN_HOUR, '')
    .replace(HOUR_LESS, (_, less: string) => `${/عشر|10/.test(less) ? 50 : 55} دقيقه`);
  const kept = without(text, INSTEAD);
  const wanted = HOW_LONG_IT_TAKES.test(text) ? minutesBeside(kept) : minutesWanted(kept);
  return (kept === text ? undefined : wanted) ?? minutesWanted(text);
}
/** "It took 90 minutes, I want 60": beside how long it took a number is enough. */
const minutesBeside = (rest: string): number | undefined =>
  minutesWanted(rest) ?? bareMinutes(/\p{N}+(?= *[?؟.!]*$)/u.exec(rest)?.[0] ?? '');
/** "ساعه الا عشر دقايق" */
const HOUR_LESS = /(?<!\p{L})ساعه ال[اي] (عشره?|10|خمسه?|5)(?: (?:دقايق|دقائق|دقيقه))?(?!\p{L})/gu;
/** "لساعه" */
const TO_AN_HOUR = /(?<!\p{L})ل(?=(?:نص |نصف |تلت |ربع )?ساعه)/u;
/** "It takes two hours": how long it is, and not how long it shall be. */
const TAKES =
  '(?<!\\p{L})(?<!that |which |should |اللي )(?:takes|lasts|took|lasted|(?<=(?:workouts|sessions|they|these) )take|is taking|has been taking|ب[يت](?:اخد|اخذ|قعد|ستغرق|طول)|(?<=(?:ال)?تمري?ن\\p{L}* )(?:ا?خد|ا?خذ|قعد|استغرق|طول)ت?) (?:me |about |مني |معايا |حوالي )*(?:(?:an?|one|two|three|\\p{N}+) ?(?:hours?|hrs?|min\\p{L}*)(?: and a half)?|ساعتين|ساعه(?: و ?(?:نص|ربع))?|\\p{N}+ ?(?:ساع\\p{L}*|دقي?ق\\p{L}*|دقايق))(?!\\p{L})';
const HOW_LONG_IT_TAKES = new RegExp(TAKES, 'u');

/** "It takes 90 minutes", and nothing of how long it shall be. */
export const onlyTellsLength = (text: string): boolean =>
  HOW_LONG_IT_TAKES.test(text) && minutesBeside(without(text, HOW_LONG_IT_TAKES)) === undefined;
/** "It takes two hours, make it one." */
export const tellsLengthToo = (text: string): boolean =>
  HOW_LONG_IT_TAKES.test(text) && !onlyTellsLength(text);

/** "An hour instead of an hour and a half". */
const INSTEAD = new RegExp(
  `${TAKES}|(?<!\\p{L})(?:${AND_NOT}|inste?a?d of|rather than|down from|بدل|بدال|بدلا من|عوضا عن) (?:ال)?(?:an? |the )?(?:\\p{N}+ ?|half (?:an )?|نص |نصف )?(?:hours?|hrs?|min\\p{L}*|ساع\\p{L}*|دقي?ق\\p{L}*|دقايق)(?: (?:and a |و ?)(?:half|quarter|نص|نصف|ربع|تلت|ثلث))?(?: ال[ا] (?:ربع|تلت))?`,
  'u',
);

/** "I can't do an hour, make it 45." */
const bareMinutes = (text: string): number | undefined =>
  /^\p{N}+$/u.test(text.trim())
    ? (parseNumeric(text.trim(), SHORTEST_MINUTES, LONGEST_MINUTES) ?? undefined)
    : undefined;

function minutesWanted(text: string): number | undefined {
  const wished = MADE.exec(text)?.[1];
  const made = wished && TOO_LONG.test(text) ? (minutesWanted(wished) ?? bareMinutes(wished)) : undefined;
  if (made !== undefined) return made;
  const told = without(text, OTHER_TIMES).replace(NO_LONGER, '$2$1');
  const found = MINUTES.exec(told);
  if (found?.[1] !== undefined) {
    const hour = HOUR_AND.test(told.slice(0, found.index)) ? 60 : 0;
    const minutes = parseNumeric(found[1], hour > 0 ? 1 : SHORTEST_MINUTES, LONGEST_MINUTES - hour);
    return minutes ? hour + minutes : undefined;
  }
  const some = countOf(HOUR_AND_SOME.exec(told)?.[1] ?? '', 59);
  if (some !== undefined && some >= 5) return 60 + some;
  return SPELLED_MINUTES.find(([, phrase]) => phrase.test(told))?.[0];
}
