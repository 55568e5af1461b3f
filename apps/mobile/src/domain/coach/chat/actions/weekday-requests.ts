import { says } from '../denials';
import { type Directions, directions } from '../heard/directions';
import { anyOf, everywhere, wordOf } from '../phrases';
import { NOTIFICATION_WORDS } from './notice-words';
import type { ClauseReader, Reading } from './reading';
import { DAY_WORDS, OFF_WORDS } from './request-words';

const MOST_TRAINING_DAYS = 6;
const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6];

/** "The three sets" and "the four days" sound like Tuesday and Wednesday. */
const NOT_COUNTED = '(?!\\p{L})(?! (?:ايام|تمارين|مرات|مجموعات|عدات|اسابيع|شهور|دول|سيت))';
const BARE_DAYS = '(?:حد|احد|ا[تث]نين|تلات|ثلاثاء?|اربع(?:اء?)?|خميس|جمعه|سبت)';
/** Without its article a day is known by the word "day" or by a day beside it: "سبت واتنين واربع". */
const arabicDay = (names: string) =>
  [
    `(?<!\\p{L})[وف]?(?:[بل]?ال|لل)(?:${names})${NOT_COUNTED}`,
    `(?:${names})${NOT_COUNTED}(?<=(?<!\\p{L})(?:يوم|بلاش|بدون|من غير|خليه?ا?|خله|خلها|[ول]?${BARE_DAYS}[،,]?) و?(?:${names}))`,
    `(?:${names})(?=[،,]? و?${BARE_DAYS}${NOT_COUNTED})(?<=(?<!\\p{L})[ول]?(?:${names}))`,
  ].join('|');
const englishDay = (names: string) => `(?<![a-z])(?:${names})(?:'?s)?(?![a-z])`;

/** By number, Sunday first. */
export const WEEKDAY_TERMS: readonly RegExp[] = [
  [englishDay('(?<!the )sun|sunday'), arabicDay('حد|احد')],
  [englishDay('mon(?:day)?'), arabicDay('اتنين|اثنين|(?<=ال)تنين')],
  [englishDay('tue(?:s|sday|day)?'), arabicDay('تلات|ثلاث|ثلاثاء?|تلاتاء?')],
  [englishDay('wed(?:nesday|nsday|ensday)?|wensday'), arabicDay('اربع|اربعاء?')],
  [englishDay('thu(?:rs|rsday|rday)?'), arabicDay('خميس')],
  [englishDay('fri(?:day)?'), arabicDay('جمعه')],
  [englishDay('(?<!(?<![a-z])(?:i|he|we) )sat|sat[ue]rday'), arabicDay('سب[تث]')],
].map((names) => new RegExp(names.join('|'), 'u'));
export const ANY_WEEKDAY = anyOf(...WEEKDAY_TERMS);

/** "خلّي الجمعة راحة". */
const REST = anyOf(/rest(?: day)?(?!\p{L})|days? off/u, wordOf('راحه', 'اجازه'));

export const SCHEDULE_WORDS = anyOf(
  /train|work ?out|gym|lift|(?<![a-z])days?(?![a-z])|schedule|(?:i'?m|am) (?:only )?free/,
  /تمرن|تمرين|تدرب|تدريب|جيم|ايام|يوم|مواعيد|خليها|فاضيه?|جدول/,
  REST,
);

export const CANNOT_TRAIN_PHRASES = anyOf(
  /(?:can'?t|cannot) (?:train|go|make it|do|work ?out|come)/,
  /(?:can'?t|cannot) on/,
  /off on|(?:^| )not on|no gym on|busy on|busy every|(?:no|don'?t have) time/,
  /مش (?:فاضيه?|هقدر|بقدر|هعرف|قادر|هينفع|بينفع|نافع|مناسب)|ما? ?ب?ا?قدرش|مينفعش|(?:مب|مو|ما) (?:ب?قدر|اقدر|فيني|يناسبني)|لا (?:يناسبني|يمكنني)|معرفش اتمرن|لا استطيع|مشغوله?|(?:معنديش|مفيش|مافيش|ما عندي|ليس لدي) وقت/,
  wordOf('اجازه'),
  /(?:don'?t|doesn'?t|won'?t|not) (?:really )?work(?:ing)? for me/,
  /any day (?:except|but)|اي يوم (?:الا|غير|ماعدا|ما عدا)/,
);
/** All days but those that are named. */
const EVERY_DAY_EXCEPT =
  /(?:every ?day|daily|all days) (?:except|but|other than)|كل (?:يوم|ال?ايام) (?:الا|غير|ماعدا|ما عدا)|يومي(?:ا|ه) (?:الا|غير|ما ?عدا)/;

/** "I can't, except on Friday" names the days that are left. */
const EXCEPT = wordOf('except', 'other than', 'غير', 'الا');
const ANY_DAY = /^(?:any|اي)/;
const ONE_WEEK_ONLY = /this week|(?:ال)?اسبوع (?:ده|دا)/;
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
/** What was, and what else fills a week. */
const OTHER_MATTERS = anyOf(
  /trained|worked out|went|missed|skipped|did |was |last |yesterday/,
  /اتمرنت|روحت|فاتني|فوت|كنت|عملت|لعبت|اللي فات/,
  // For some days only.
  /(?<!\p{L})(?:till|til|until|travel(?:l?ing)?|away|trip)(?!\p{L})/u,
  wordOf(/مسافره?/, /(?:[هح]ا?|سا)سافر/, 'لحد', 'لغايه', 'حتي'),
  /cardio|mobility|stretch|yoga|football|soccer|swim|padel|tennis|(?<![a-z])(?:run|running|class|exams?|photos?)(?![a-z])/,
  /(?:^| )i work (?!out)|have work/,
  // Whether two days may follow each other.
  /back to back|in a row|ورا بعض|متتالي/,
  /كارديو|مرونه|اطاله|كوره|سباحه|جري|محاضر|امتحان|صور/,
  ONE_TIME_EVENTS,
  wordOf(/(?<!(?:ايام|يوم) (?:ال)?)شغلي?/),
  /(?<!\p{L})fast(?:ing)?(?!\p{L})|صايم|صوم|صيام/u,
);
/** Whatever else is told is the reason. */
const ONLY_THEN = anyOf(
  /can only (?:train|work ?out|go|make it|lift)|only (?:train|free|available)/,
  /(?:[اهب]قدر|ينفع|استطيع) (?:ان )?(?:اتمرن|اتدرب|اروح|انزل|اجي|التمرن|التدرب) .*(?:بس|فقط)(?!\p{L})/u,
);
export const MOVE_WORDS = anyOf(
  /(?<![a-z])(?:move|shift|swap|change|switch)|instead of|rather than/,
  /خلي (?:تمرين|يوم)|(?<!\p{L})(?:[اتن]غير(?:لي)?|غير(?:لي)?(?= (?:يوم|ايام|ميعاد|مواعيد|تمرين)))(?!\p{L})/u,
  wordOf('انقل', 'نقل', 'بدل', 'ابدل', 'بدال', 'استبدال', /ا?ستبدل/, 'تبديل', 'تغيير'),
);
/** What all training days are called: they move together. */
const ALL_DAYS = /workouts|training|sessions|days|schedule|ايام|تماريني|التمارين|جدول/;
const FROM_DAY = anyOf(/(?<!\p{L})from(?! now)|instead|rather/u, wordOf('بدل', 'بدال', 'من', 'مكان'));
const BESIDE_DAYS =
  /(?<!\p{L})(?:on|every|each|only|just|got|free|available|and|or|the|و|يوم|ايام|كل|بس|او)(?!\p{L})|[^\p{L}\p{N}]/gu;

/** Friday and Saturday, as in Egypt. */
export const USUAL_WEEKEND: readonly number[] = [5, 6];
const ONLY_WEEKENDS = anyOf(
  /(?:only|just) (?:\p{L}+ ){0,4}(?:on |at )?(?:the )?weekends?(?!\p{L})|weekends? only/u,
  /(?:الويك ?اند|عطله (?:نهايه )?(?:ال)?اسبوع|نهايه (?:ال)?اسبوع|ايام (?:ال)?اجازه) (?:بس|فقط)|(?:بس|فقط) (?:في |ف )?(?:ال)?(?:ويك ?اند|نهايه (?:ال)?اسبوع)/,
);

export const weekdayRequest: ClauseReader = (clause, { profile, weekend = USUAL_WEEKEND }) => {
  const { scheduledWeekdays: scheduled } = profile;
  if (ONLY_WEEKENDS.test(clause) && !ONE_WEEK_ONLY.test(clause)) return trainingOn(weekend);
  if (!ANY_WEEKDAY.test(clause)) return undefined;
  const named = daysIn(clause);
  const cannot = CANNOT_TRAIN_PHRASES.exec(clause);
  const isOnTraining =
    cannot !== null ||
    SCHEDULE_WORDS.test(clause) ||
    namesOnlyWeekdays(clause) ||
    isExchange(clause) ||
    (named.length === 2 && MOVE_WORDS.test(clause));
  if (!isOnTraining) return undefined;
  if (ONE_WEEK_ONLY.test(clause) || DAY_WORDS.test(clause)) return undefined;
  if (NOTIFICATION_WORDS.test(clause)) return undefined;
  if (OTHER_MATTERS.test(clause) && !ONLY_THEN.test(clause)) return undefined;
  if (isOneAbsence(clause)) return undefined;

  if (isExchange(clause)) return moved(clause, named, scheduled);
  if (MOVE_WORDS.test(clause)) {
    if (says(clause, REST) && !named.some((day) => scheduled.includes(day))) return { reply: REST_DAY };
    return namesNewWeek(clause, named.length) ? trainingOn(named) : moved(clause, named, scheduled);
  }
  if (EVERY_DAY_EXCEPT.test(clause)) return trainingOn(WEEKDAYS.filter((day) => !named.includes(day)));
  const isExcepted =
    cannot !== null && !ANY_DAY.test(cannot[0]) && EXCEPT.test(clause.slice(cannot.index + cannot[0].length));
  const isForRest = says(clause, REST);
  const isDropped =
    cannot !== null ||
    isForRest ||
    (named.length === 1 && (says(clause, OFF_WORDS) || /(?<!\p{L})اشيل /u.test(clause)));
  if (isDropped && !isExcepted) return without(named, scheduled, isForRest);
  return named.length > 1 && named.length <= MOST_TRAINING_DAYS ? trainingOn(named) : undefined;
};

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

const NAMED_DAYS = `(?:${ANY_WEEKDAY.source})(?:(?: and |[ ,،و]+)(?:${ANY_WEEKDAY.source}))*`;
/** "Friday off", "تكون الجمعه والسبت راحه". */
const DAYS_OF_REST = new RegExp(
  `(${NAMED_DAYS})(?: (?:is|are|as|a|my|the|to|يوم|ايام|هي|يكونوا?|تكون))* (?:راحه|اجازه|off|free|rest)(?!\\p{L})`,
  'gu',
);

const DAYS_THAT_SUIT = new RegExp(
  `(${NAMED_DAYS})(?: \\p{L}+)? (?:works?|suits?|[يت]ناسب\\p{L}*|ينفع\\p{L}*)(?!\\p{L})`,
  'gu',
);

/** "Two days a week are enough, Saturday and Tuesday" refuses neither. */
const ENOUGH_DAYS =
  /(?<=(?:days?|week|يومين|ايام|اسبوع) )(?:(?:is|are) )?(?:enough|plenty|و?كفايه|كفايا|[يت]كفي(?:ني)?)(?!\p{L})/u;

/** Which days somebody wants to train on, and which not: "Friday back, Monday off". */
export const daysWished = (text: string): Directions<number> =>
  directions(
    text.replace(ENOUGH_DAYS, ' ').replace(DAYS_OF_REST, ' no $1 , ').replace(DAYS_THAT_SUIT, ' yes $1 , '),
    'wanted',
    // A day without its article is told by the word before it.
    (part) => daysIn(`يوم ${part.trim()}`),
  );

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
export const withoutWorkDays = (text: string): string => text.replace(WORK_DAYS, ' ');
const WORK_DAYS = new RegExp(
  `(?<!\\p{L})(?:(?:i|i'm|im|i am) work(?:ing)?(?! ?out)|(?:my )?(?:night |day )?shifts?|nights|on call|و?(?:بشتغل|اشتغل|اعمل|شغلي|دوامي|مداوم|اداوم|بداوم|ورديت\\p{L}*|نوبت\\p{L}*|نبطشي\\p{L}*|مناوب\\p{L}*|شيفت\\p{L}*))(?!\\p{L})(?: (?!train|put|gym)[\\p{L}']+){0,3}? ?(?:${ANY_WEEKDAY.source})(?:[ ,،]*(?:and|to|till|until|through|thru|و|ل|الي|لحد|-)?[ ,،]*(?:${ANY_WEEKDAY.source}))*`,
  'gu',
);

const dayOf = (name: string): number => WEEKDAY_TERMS.findIndex((phrase) => phrase.test(name));
const THROUGH = /^(?:to|thru|through|-|–|الي|ل)$/;

/** "Can't make it Thursday" is about the next one alone. */
export const isOneAbsence = (clause: string): boolean =>
  ANY_WEEKDAY.test(clause) &&
  /(?:can'?t|cannot|won'?t|not|unable to) make it/.test(clause) &&
  !/every|always|days(?!\p{L})/u.test(clause);

/** Such a clause belongs to the sentence that the one beside it began: "Monday, Wednesday and Friday". */
export function namesOnlyWeekdays(clause: string): boolean {
  if (!ANY_WEEKDAY.test(clause)) return false;
  return clause.replace(everywhere(ANY_WEEKDAY), '').replace(BESIDE_DAYS, '') === '';
}

export const trainingOn = (weekdays: readonly number[]): Reading => ({
  actions: [{ kind: 'schedule', daysPerWeek: null, weekdays: [...weekdays], durationMinutes: null }],
});

/** "Move my workouts to Monday, Wednesday and Friday". */
const namesNewWeek = (clause: string, count: number): boolean =>
  count > 1 &&
  count <= MOST_TRAINING_DAYS &&
  !FROM_DAY.test(clause) &&
  (count > 2 || ALL_DAYS.test(clause.slice(0, clause.search(ANY_WEEKDAY))));

/** The day that goes, and the one that comes: "Tuesday to Wednesday", "Friday instead of Monday", "Monday off, Friday in its place". */
function fromAndTo(clause: string): readonly [number, number] | undefined {
  const two = twoDaysIn(clause);
  if (!two) return undefined;
  const { first, last, between } = two;
  const way = [dayOf(first[0]), dayOf(last[0])] as const;
  if (INSTEAD_OF.test(between)) return [way[1], way[0]];
  return isExchange(clause) || last[0].startsWith('لل') || INTO.test(between) ? way : undefined;
}

/** Whether one day makes way for another, which leaves all others as they are. */
export function isExchange(clause: string): boolean {
  const two = twoDaysIn(clause);
  if (!two) return false;
  const { first, last, between } = two;
  const isGivenUp = GIVES_UP.test(clause.slice(0, last.index));
  return INSTEAD_OF.test(between) || (isGivenUp && IN_ITS_PLACE.test(clause.slice(first.index)));
}
const GIVES_UP = anyOf(
  CANNOT_TRAIN_PHRASES,
  REST,
  OFF_WORDS,
  /(?<!\p{L})(?:drop|remove|cancel|skip|ditch|off|can'?t|[اتن]?(?:شيل|لغي?|حذف)\p{L}*|(?:ما عاد|ما عدت|مش|مو|لا|ما) (?:\S+ )?[ابه]?قدر)(?!\p{L})/u,
);
const INSTEAD_OF =
  /^ (?:instead of|rather than|in place of|in lieu of|(?:في )?مكان|بدل|بدال|بدلا (?:من|عن)|عوضا? عن)(?: (?:the|on|يوم))? $/u;
const IN_ITS_PLACE =
  /(?<!\p{L})(?:instead(?! of)|in (?:its|that) place|(?:مكان|بدال|بدل)(?:ه|ها)|بدلا (?:منه|منها|عنه|عنها)|عوضا عن(?:ه|ها)|خلي?(?:ه|ها)|make it)(?!\p{L})/u;

const INTO = /(?<!\p{L})(?:to|onto|into|for|ل|الي|علي)(?: (?:the|يوم))? $/u;

/** Of two days one is trained on already, and makes way for the other. */
function moved(clause: string, named: readonly number[], scheduled: readonly number[]): Reading | undefined {
  const way = fromAndTo(clause);
  if (way && !scheduled.includes(way[0])) return { reply: NOTHING_TO_MOVE };
  if (way && scheduled.includes(way[1])) return { reply: BOTH_TRAINED };
  const [from, ...others] = named.filter((day) => scheduled.includes(day));
  const to = named.find((day) => !scheduled.includes(day));
  if (named.length !== 2 || from === undefined || to === undefined || others.length > 0) return undefined;
  return trainingOn(scheduled.map((day) => (day === from ? to : day)));
}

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
const NOTHING_TO_MOVE = {
  ar: 'مفيش تمرين في اليوم ده عشان ننقله. قولّي أنهي يوم تمرين يتنقل، ولأنهي يوم.',
  en: "You don't train on that day, so there's nothing to move. Tell me which training day to move, and where to.",
};
const BOTH_TRAINED = {
  ar: 'اليومين دول أصلاً أيام تمرين عندك. قولّي يوم فاضي ننقل له.',
  en: 'You already train on both days. Tell me a free day to move it to.',
};
const ONLY_DAY = {
  ar: 'ده يوم التمرين الوحيد عندك؛ قولّي يوم تاني يناسبك.',
  en: "That's your only training day; tell me another day that works.",
};
