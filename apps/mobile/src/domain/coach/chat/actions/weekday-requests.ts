import type { Directions } from '../heard/directions';
import { anyOf, everywhere, wordOf } from '../phrases';
import type { Reading } from './reading';

export const WEEKDAYS: readonly number[] = [0, 1, 2, 3, 4, 5, 6];

/** "The three sets" and "the four days" sound like Tuesday and Wednesday. */
const NOT_COUNTED = '(?!\\p{L})(?! (?:ايام|تمارين|مرات|مجموعات|عدات|اسابيع|شهور|دول|سيت))';
const BARE_DAYS = '(?:حد|احد|ا[تث]نين|تلات|ثلاثاء?|اربع(?:اء?)?|خميس|جمعه|سبت)';
/** Without its article a day is known by the word "day" or by a day beside it: "سبت واتنين واربع". "يوم واحد" is any one. */
const arabicDay = (names: string) =>
  [
    `(?<!\\p{L})[وف]?(?:[بل]?ال|لل)(?:${names})${NOT_COUNTED}`,
    `(?:${names})${NOT_COUNTED}(?<=(?<!\\p{L})و?(?:يوم|كل(?= (?:خميس|جمعه|سب[تث]))|بلاش|بدون|من غير|مش|مو|مب|ولا|بدل|بدال|خليه?ا?|خله|خلها|[ول]?${BARE_DAYS}[،,]?) و?(?:${names}))(?<!يوم واحد)`,
    `(?:${names})(?=[،,]? و?${BARE_DAYS}${NOT_COUNTED})(?<=(?<!\\p{L})[ول]?(?:${names}))`,
  ].join('|');
const englishDay = (names: string) => `(?<![a-z])(?:${names})(?:'?s)?(?![a-z])`;

/** By number, Sunday first. */
export const WEEKDAY_TERMS: readonly RegExp[] = [
  [englishDay('(?<!the )sun|sunday'), arabicDay('حد|احد')],
  [englishDay('mon(?:d[ae]y)?'), arabicDay('اتنين|اثنين|(?<=ال)تنين')],
  [englishDay('tue(?:s|sday|day)?|t[ue]{1,3}sday'), arabicDay('تلات|ثلاث|ثلاثاء?|تلاتاء?')],
  [englishDay('wed(?:nesday|nsday|ensday|nesady)?|wen[ds]{1,2}day'), arabicDay('اربع|اربعاء?')],
  [englishDay('thu(?:rs|rsday|rday)?'), arabicDay('خميس')],
  [englishDay('fri(?:day)?|firday|fryday'), arabicDay('جمعه')],
  [englishDay('(?<!(?<![a-z])(?:i|he|we) )sat|sat[ue]r?day'), arabicDay('سب[تث]')],
].map((names) => new RegExp(names.join('|'), 'u'));
export const ANY_WEEKDAY = anyOf(...WEEKDAY_TERMS);

/** They take one day, and come again next year at the earliest. */
export const ONE_TIME_EVENTS = anyOf(
  /flight|exam(?!ple)|(?:a|the) (?:match|game|race)(?!\p{L})/u,
  /wedding|party|funeral|appointment|interview|birthday|dentist/,
  wordOf(
    'فرح',
    'عرس',
    'زواج',
    'زفاف',
    'ملكه',
    'عزومه',
    'عزاء',
    'حفله',
    'خطوبه',
    'فرحي',
    'عيد ميلاد',
    'مقابله',
    'سفر',
    'امتحان',
    'ماتش',
    'مباراه',
    'سباق',
  ),
  /(?:ميعاد|موعد) (?:مع )?(?:ال)?(?:دكتور|طبيب)/,
);
const MOVE_WORDS = anyOf(
  /(?<![a-z])(?:move|shift|swap|change|switch)|instead of|rather than/,
  /خلي (?:تمرين|يوم)|(?<!\p{L})(?:[اتن]غير(?:لي)?|غير(?:لي)?(?= (?:يوم|ايام|ميعاد|مواعيد|تمرين)))(?!\p{L})/u,
  wordOf('انقل', 'نقل', 'بدل', 'ابدل', 'بدال', 'استبدال', /ا?ستبدل/, 'تبديل', 'تغيير'),
);
const BESIDE_DAYS =
  /(?<!\p{L})(?:on|every|each|only|just|got|free|available|and|or|the|و|يوم|ايام|كل|بس|او)(?!\p{L})|[^\p{L}\p{N}]/gu;

/** Friday and Saturday, as in Egypt. */
export const USUAL_WEEKEND: readonly number[] = [5, 6];

/** "Mon to Thu" and "من الاحد للخميس" mean the days between as well. */
export function daysIn(clause: string): number[] {
  if (!ANY_WEEKDAY.test(clause)) return [];
  const named = WEEKDAYS.filter((day) => WEEKDAY_TERMS[day]?.test(clause));
  const two = twoDaysIn(clause);
  if (!two || MOVE_WORDS.test(clause)) return named;
  const { first, last } = two;
  const between = two.between.trim();
  if (!(THROUGH.test(between) || (between === '' && last[0].startsWith('لل')))) return named;
  const from = dayOf(first[0]);
  const count = (dayOf(last[0]) - from + WEEKDAYS.length) % WEEKDAYS.length;
  return WEEKDAYS.filter((day) => (day - from + WEEKDAYS.length) % WEEKDAYS.length <= count);
}

/** So many days as they were, as far as they may stay. */
export function weekOf(
  count: number,
  { wanted, unwanted }: Directions<number>,
  scheduled: readonly number[],
): Reading {
  const kept = [...new Set([...scheduled, ...wanted])].filter((day) => !unwanted.includes(day));
  const start = kept.length > count ? (wanted.length > 0 ? wanted : kept.slice(0, 1)) : kept;
  return trainingOn([...refilled(start, count, unwanted)].sort());
}

/** The two days that a clause names, where it names no others, and what stands between them. */
function twoDaysIn(clause: string) {
  const [first, last, ...others] = clause.matchAll(everywhere(ANY_WEEKDAY));
  if (!first || !last || others.length > 0) return undefined;
  return { first, last, between: clause.slice(first.index + first[0].length, last.index) };
}

/** "I work nights Sunday to Wednesday, so train me on Friday": days of work are no wish. */
export const withoutWorkDays = (text: string): string =>
  trainsOnTheOthers(text) ? text : text.replace(WORK_DAYS, ' ');

/** "Football is Monday and Wednesday, so gym on the other days": the days that are named are taken. */
export const trainsOnTheOthers = (text: string): boolean => ON_THE_OTHERS.test(text);
const ON_THE_OTHERS = anyOf(
  /(?:gym|train(?:ing)?|work ?outs?|lift(?:ing)?|me|it) (?:on |to |for )?(?:the |any |all )?other days?(?! (?:off|free|are|is|i'?m|rest))/,
  /(?:تمري?ن|تمرن|تدرب|جيم|العب)\p{L}* (?:في |ف )?(?:باقي (?:ال)?ايام|(?:ال)?ايام (?:ال)?(?:تانيه|ثانيه|اخري|باقيه))(?!\p{L})/u,
  /(?<!(?<!\p{L})و?(?:مفيش|مافيش|مافي|مش|مو|مب|ما|لا|ولا) (?:\S+ )?)غير(?:هم|هما|هن)(?!\p{L})/u,
);
const WORK_DAYS = new RegExp(
  `(?<!\\p{L})(?:(?:i|i'm|im|i am) work(?:ing)?(?! ?out)|(?:my )?(?:night |day )?shifts?|nights|on call|و?(?:بشتغل|اشتغل|اعمل|شغلي|دوامي|مداوم|اداوم|بداوم|ورديت\\p{L}*|نوبت\\p{L}*|نبطشي\\p{L}*|مناوب\\p{L}*|شيفت\\p{L}*))(?!\\p{L})(?: (?!train|put|gym)[\\p{L}']+){0,3}? ?(?:${ANY_WEEKDAY.source})(?:[ ,،]*(?:and|to|till|until|through|thru|و|ل|الي|لحد|-)?[ ,،]*(?:${ANY_WEEKDAY.source}))*`,
  'gu',
);

const dayOf = (name: string): number => WEEKDAY_TERMS.findIndex((phrase) => phrase.test(name));
const THROUGH = /^(?:to|thru|through|-|–|الي|ل)$/;

/** "Can't make it Thursday" is about the next one alone. */
export const isOneAbsence = (clause: string): boolean =>
  ANY_WEEKDAY.test(clause) &&
  /(?<!\p{L})(?:عندي|لدي|ورايا|i have|i'?ve got|got) (?:\S+ ){1,6}(?:this|next) week(?!\p{L})|(?<!\p{L})(?:عندي|لدي|ورايا) (?:\S+ ){1,6}?(?:هال|هذا )?(?:ال)?اسبوع (?:ده|دا|(?:ال)?جاي|القادم)|(?:can'?t|cannot|won'?t|not|unable to) make (?:it|(?:mon|tues|wednes|thurs|fri|satur|sun)day(?!s))|(?<!\p{L})(?:مش|مو) [هح]ا?(?:تمرن|لعب|نزل|روح)(?!\p{L})/u.test(
    clause,
  ) &&
  !/every|always|days(?!\p{L})|(?<!\p{L})(?:كل|تاني|ابدا|دايما|ايام)(?!\p{L})|بعد كده|من هنا/u.test(clause);

/** Such a clause belongs to the sentence that the one beside it began: "Monday, Wednesday and Friday". */
export function namesOnlyWeekdays(clause: string): boolean {
  if (!ANY_WEEKDAY.test(clause)) return false;
  return clause.replace(everywhere(ANY_WEEKDAY), '').replace(BESIDE_DAYS, '') === '';
}

export const trainingOn = (weekdays: readonly number[]): Reading => ({
  actions: [{ kind: 'schedule', daysPerWeek: null, weekdays: [...weekdays], durationMinutes: null }],
});

/** A single day that goes, or one to rest on, is made up for on the free day that lies farthest from the others. */
export function without(named: readonly number[], scheduled: readonly number[], isForRest: boolean): Reading {
  const kept = scheduled.filter((day) => !named.includes(day));
  if (kept.length === 0) return { reply: ONLY_DAY };
  if (kept.length === scheduled.length) return { reply: REST_DAY };
  return trainingOn(named.length === 1 || isForRest ? refilled(kept, scheduled.length, named) : kept);
}

function refilled(kept: readonly number[], count: number, taken: readonly number[]): readonly number[] {
  const free = WEEKDAYS.filter((day) => !kept.includes(day) && !taken.includes(day));
  if (kept.length >= count || free.length === 0) return kept;
  const distances = free.map((day) => Math.min(...kept.map((other) => daysApart(day, other))));
  const farthest = free[distances.indexOf(Math.max(...distances))] ?? 0;
  return refilled([...kept, farthest], count, taken);
}

const daysApart = (a: number, b: number): number => Math.min(Math.abs(a - b), 7 - Math.abs(a - b));

const REST_DAY = { ar: 'اليوم ده أصلاً راحة في خطتك.', en: 'That day is already a rest day in your plan.' };
const ONLY_DAY = {
  ar: 'ده يوم التمرين الوحيد عندك؛ قولّي يوم تاني يناسبك.',
  en: "That's your only training day; tell me another day that works.",
};
