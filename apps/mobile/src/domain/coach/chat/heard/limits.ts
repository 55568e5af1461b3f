import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { anyOf, everywhere } from '../phrases';
import { remembering } from '../remembering';
import { leavesAlone } from './left-alone';

/** For what of a wish alone it is meant: "only on Mondays", "في العشا بس", "for isolation". */
export type Limit = {
  readonly kind: 'days' | 'apart' | 'meal' | 'hour' | 'lifts' | 'often' | 'case' | 'but';
  readonly text: string;
  readonly start: number;
};

const DAY = `(?:${ANY_WEEKDAY.source})s?`;
/** The first that fits counts. */
const KINDS: Readonly<Record<Exclude<Limit['kind'], 'often' | 'case' | 'but'>, string>> = {
  apart:
    'another day|(?:a )?(?:different|separate) days?|same day|يوم (?:غير|تاني|ثاني|مختلف|منفصل|لوحده)|نفس اليوم|يومين (?:مختلفين|منفصلين)',
  days: `${DAY}(?:(?: ?,| and| or|، ?| و| او)? ?(?:on |يوم )?${DAY})*|weekends?|weekdays?|weeknights?|workdays?|(?!other )(?:\\p{L}+ )?days(?! (?:a|per) )(?: (?:(?:when|that) )?i (?:train|lift|work(?: out)?|rest|fast|do \\p{L}+)(?!\\p{L}))?|(?:leg|chest|back|arm|push|pull|rest|training|gym) day|(?:ال)?(?:ويك ?اند|ويكند)|(?:وسط|نص) (?:ال)?اسبوع|(?:يوم|ايام) (?:ال)?(?:راحه|تمرين|رجل|صدر|ضهر|ظهر|كتف|دراع|شغل|دوام|عطله|اجازه)`,
  meal: 'breakfasts?|lunch(?:es)?|dinners?|suppers?|iftar|suhoor|snacks?|(?:ال)?(?:ا?فطار|فطور|غدا|غداء|عشا|عشاء|سحور|سناك)ي?',
  hour: 'mornings?|evenings?|nights?|afternoons?|(?:ال)?(?:صبح|صباح|عصر|مغرب|مساء?|ليل)|بليل|بالليل',
  lifts:
    '(?:isolation|compounds?|(?:big|small|heavy|main) (?:lifts|exercises|ones|moves|stuff|sets))(?: (?:lifts|exercises|moves))?|(?:ال)?(?:تمارين |حركات )?(?:ال)?(?:عزل|معزوله|مركبه|تقيله|ثقيله)',
};
const NAMED = Object.entries(KINDS).map(([kind, words]) => `(?<${kind}>${words})`);

const ONLY = 'only|just|except|apart from|other than|but not|not|بس|فقط|غير|الا|(?:ما ?)?عدا|سوي|باستثناء|مش';
/** "From Sunday" is when it begins. */
const AT = `(?:on|at|in|for|with|during)(?: (?:my|the))?|every|في|ف|علي|ع|من(?! (?:يوم )?(?:${ANY_WEEKDAY.source}))|كل|(?<!من )(?:يوم|ايام)(?= (?!راحه|شغل|تمرين))`;
const LIMIT = new RegExp(
  `(?<!\\p{L})(?:(?:but|بس|لكن) )?(?:(?:(?:${ONLY}) )+(?:(?:${AT}) )*|(?:(?:${AT}) )+|(?<!\\p{N} )(?=(?:يوم|ايام) )|(?=(?:ال)?صبح(?!\\p{L}))|(?<=^ *)(?=${DAY} (?:no|without|من غير|بدون|بلاش|بلا|ابي|عايز) )|(?:لل|بال))(?:${NAMED.join('|')})(?: (?:only|alone|بس|فقط))?(?!\\p{L})`,
  'u',
);

/** "Once a week", "every other day", "مش كل يوم". */
const TIMES = 'once|twice|(?:\\p{N}+|one|two|three|four) ?(?:x|times?)';
const OFTEN = new RegExp(
  `(?<!\\p{L})(?:(?:but|only|just|max|بس|لكن|فقط) )*(?:(?:${TIMES}) (?:(?:a|per|each|every|in the) )?(?:week|month)|every (?:other|second|\\p{N}+|two|three|few) (?:days?|weeks?|hours?)|(?:not|مش|مو|ليس) (?:every ?(?:day|time|meal)|(?:في |ف )?كل (?:يوم|مره|وجبه))|(?:مره(?: واحده)?|مرتين|\\p{N}+ مرات|(?:ثلاث|تلات|اربع) مرات) (?:(?:بس|فقط) )?(?:في |ف |ب|كل |بال)?(?:ال)?(?:اسبوع|شهر)|كل (?:يومين|ساعتين|اسبوعين|\\p{N}+ (?:ايام|ساعات|اسابيع)|كام يوم)|(?:يوم|اسبوع|مره) (?:اه|ايوه) ?و ?(?:(?:يوم|اسبوع|مره) )?لا)(?: (?:only|max|بس|فقط|بالكتير))?(?!\\p{L})`,
  'u',
);
/** "Only when I'm tired", "لما أتأخر في الشغل". */
const CASE =
  /(?<!\p{L})(?:(?:but|بس|لكن) )?(?:(?:only|just|بس|فقط) (?:when(?:ever)?|if|in case|on days (?:when|that)|لما|لو|اذا|عندما|وقت ما)|(?:when(?:ever)?|if|on days (?:when|that)) (?:i'?m|i am|i feel|i get|i come|i work|i have (?:to|an?|no)|there'?s|the gym is)|(?:لما|عندما|وقت ما|(?:في )?(?:ال)?ايام اللي) (?:[اب]?شتغل|عندي|بداوم|ا?داوم|ا?كون|ابقي|بكون|ببقي|احس|ا?تاخر|يكون|تكون|ا?رجع)) [^،,.;!؟?\n]+/u;

/** "No snacks after 8." */
const AFTER_HOUR =
  /(?<!\p{L})(?:(?:but|only|بس|لكن|فقط) )?(?:(?:after|past|before) \p{N}{1,2}(?: ?(?:pm|p\.m\.|am|at night|in the evening|o'?clock))?|(?:بعد|قبل) (?:ال)?(?:ساعه )?\p{N}{1,2}(?: (?:بالليل|بليل|مساء?|المغرب|الصبح))?)(?!\p{L}|\p{N}| ?(?:weeks?|days?|months?|min\p{L}*|hours?|kg|kilos?|sets?|reps?|اسابيع|ايام|شهور|دقي?ق\p{L}*|ساعات|كيلو|مجموعات|عدات))/u;
/** "But not running", "بس من غير بنش". */
const BUT =
  /(?<!\p{L})(?:but|بس|لكن|انما) (?:not|no|without|مش|مو|مب|من غير|بدون|بلا|بلاش|ليس) [^،,.;!؟?\n]{2,30}/u;

/** "But without going hungry", "but not too much" is what everybody wants. */
const IS_HARDSHIP =
  /(?<!\p{L})(?:(?:being |going |feeling |getting )?(?:hungry|starv(?:ing|ed)|tired|bored|crazy|overboard)|overdo\p{L}*|too (?:much|hard|fast)$|(?:ال)?مبالغ\p{L}*|(?:ما |ان )?[اتن]?(?:جوع|تعب|حرم|زهق|حس)\p{L}*)(?!\p{L})/u;

/** "Drop the deadlifts from leg day": out of the workout in which they stand, which is no limit. */
export const OF_ITS_WORKOUT = anyOf(
  /(?<!\p{L})(?:from|out of|off) (?:my |the |our )?(?:legs?|chest|back|arms?|shoulders?|push|pull|upper|lower|glutes?|abs|core)(?: body)? (?:days?|workouts?|sessions?|routine)(?!\p{L})/u,
  /(?<!\p{L})من (?:ال)?(?:يوم|ايام|تمرين|تمارين) (?:ال)?(?:رجل|رجول|ارجل|صدر|ضهر|ظهر|كتف|كتاف|اكتاف|دراع|ذراع|ايد|باي|تراي|دفع|سحب|بوش|بول|بطن|push|pull|leg)(?!\p{L})/u,
);

/** Most texts hold nothing of the kind, and the whole phrase takes long to look for. */
const MAY_LIMIT =
  /day|week|night|morning|evening|afternoon|lunch|dinner|supper|breakfast|iftar|suhoor|snack|isolat|compound|lifts|exercises|ones|moves|stuff|(?<![a-z])(?:mon|tue|wed|thu|fri|sat|sun)|يوم|ايام|اسبوع|ويك|حد|نين|تلات|ثلاث|اربع|خميس|جمع|سب[تث]|فطار|فطور|غدا|عشا|سحور|سناك|صب[اح]|عصر|مغرب|مسا|ليل|عزل|معزول|مركب|قيل/;

const VERDICT =
  '(?:(?:breakfast|lunch|dinner|mornings?) (?:(?:is|are) )?(?:fine|ok|okay|allowed|no|not)|(?:ال)?(?:فطار|فطور|صبح|غدا|عشا)ء? (?:اوكي|ماشي|عادي|تمام|مسموح|لا))(?!\\p{L})';
/** "Not all of it: breakfast is fine, dinner isn't." */
export const BY_MEAL = new RegExp(
  `(?<!\\p{L})(?:(?:but|بس|لكن) )?(?:not all(?: of (?:it|them))?|(?:مش|مو|مب) كله?[ام]?)[\\s،,:]+(?:(?:i mean|يعني) )?${VERDICT}(?:(?:[\\s،,]+| and | but )(?:و|بس )?${VERDICT})*`,
  'u',
);

const OTHERS = [
  ['meal', BY_MEAL],
  ['often', OFTEN],
  ['case', CASE],
  ['hour', AFTER_HOUR],
  ['but', BUT],
] as const;

export const limitsIn = remembering((text): readonly Limit[] => {
  const named = MAY_LIMIT.test(text) ? [...text.matchAll(everywhere(LIMIT))] : [];
  const found = named.flatMap(({ 0: said, index, groups = {} }): readonly Limit[] => {
    const kind = (Object.keys(KINDS) as (keyof typeof KINDS)[]).find((each) => groups[each] !== undefined);
    return kind && !OF_ITS_WORKOUT.test(said) ? [{ kind, text: said, start: index }] : [];
  });
  const others = OTHERS.flatMap(([kind, phrase]): readonly Limit[] => {
    const match = phrase.exec(text);
    // "But not a longer workout" limits nothing that he would do.
    const isLimited =
      match &&
      !(kind === 'but' && (leavesAlone(match[0]) || IS_HARDSHIP.test(match[0]) || BY_MEAL.test(match[0])));
    return isLimited ? [{ kind, text: match[0], start: match.index }] : [];
  });
  // "Only when I work on Mondays" is one.
  const isWithin = (one: Limit, other: Limit) =>
    one !== other &&
    other.start <= one.start &&
    one.start + one.text.length <= other.start + other.text.length;
  const all = [...found, ...others];
  return all
    .filter((limit) => !all.some((other) => isWithin(limit, other)))
    .sort((one, other) => one.start - other.start);
});

/** Nothing else is said: it belongs to the wish before it, and is none itself. */
export function isLimit(text: string): boolean {
  const [limit] = limitsIn(text);
  if (limit?.text !== text) return false;
  // "Three times a week" tells how often they train, "but only once a week" how often what was wished for.
  if (limit.kind === 'often') return isNarrow(text);
  // "Sunday and Tuesday only": whoever names several days tells when they train.
  return EXCEPTS.test(text) || !SEVERAL_DAYS.test(text);
}
/** It is meant for nothing else. */
export const isNarrow = (text: string): boolean => NARROW.test(text);
const NARROW =
  /(?<!\p{L})(?:only|just|alone|max|not|but|except|بس|فقط|مش|ليس|لكن|غير|الا|(?:ما ?)?عدا|بالكتير)(?!\p{L})/u;
const EXCEPTS = /^(?:except|apart from|other than|غير|الا|(?:ما ?)?عدا|سوي|باستثناء)(?!\p{L})/u;
const SEVERAL_DAYS = new RegExp(`(?:${ANY_WEEKDAY.source}).*(?:${ANY_WEEKDAY.source})`, 'u');
