import { says } from '../denials';
import { anyOf, everywhere, wordOf } from '../phrases';
import { NOTIFICATION_WORDS } from './notice-words';
import type { ClauseReader, Reading } from './reading';
import { DAY_WORDS, OFF_WORDS } from './request-words';

const MOST_TRAINING_DAYS = 6;
const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6];

/** "The three sets" and "the four days" sound like Tuesday and Wednesday. */
const arabicDay = (names: string) =>
  `(?<!\\p{L})[وف]?(?:[بل]?ال|لل)(?:${names})(?!\\p{L})(?! (?:ايام|تمارين|مرات|مجموعات|اسابيع|شهور|دول|سيت))`;
const englishDay = (names: string) => `(?<![a-z])(?:${names})(?:'?s)?(?![a-z])`;

/** By number, Sunday first. */
export const WEEKDAY_TERMS: readonly RegExp[] = [
  [englishDay('(?<!the )sun|sunday'), arabicDay('حد|احد')],
  [englishDay('mon(?:day)?'), arabicDay('اتنين|اثنين')],
  [englishDay('tue(?:s|sday|day)?'), arabicDay('تلات|ثلاث|ثلاثاء?|تلاتاء?')],
  [englishDay('wed(?:nesday|nsday|ensday)?|wensday'), arabicDay('اربع|اربعاء?')],
  [englishDay('thu(?:rs|rsday|rday)?'), arabicDay('خميس')],
  [englishDay('fri(?:day)?'), arabicDay('جمعه')],
  [englishDay('(?<!(?:i|he|we) )sat|sat[ue]rday'), arabicDay('سبت')],
].map((names) => new RegExp(names.join('|'), 'u'));
export const ANY_WEEKDAY = anyOf(...WEEKDAY_TERMS);

/** "خلي الجمعة راحة". */
const REST = anyOf(/rest(?: day)?(?!\p{L})|day off/u, wordOf('راحه', 'اجازه'));

export const SCHEDULE_WORDS = anyOf(
  /train|work ?out|gym|lift|day|schedule|(?:i'?m|am) (?:only )?free/,
  /تمرن|تمرين|تدرب|تدريب|جيم|ايام|يوم|مواعيد|خليها|فاضيه?|جدول/,
  REST,
);

export const CANNOT_TRAIN_PHRASES = anyOf(
  /(?:can'?t|cannot) (?:train|go|make it|do|work ?out|come)/,
  /(?:can'?t|cannot) on/,
  /off on|(?:^| )not on|no gym on|busy on|busy every|(?:no|don'?t have) time/,
  /مش (?:فاضيه?|هقدر|بقدر|هعرف|قادر)|ما? ?ب?ا?قدرش|معرفش اتمرن|لا استطيع|مشغوله?|(?:معنديش|مفيش|مافيش|ما عندي|ليس لدي) وقت/,
  wordOf('اجازه'),
);

/** "I can't, except on Friday" names the days that are left. */
const EXCEPT = wordOf('except', 'other than', 'غير', 'الا');
const ONE_WEEK_ONLY = /this week|(?:ال)?اسبوع (?:ده|دا)/;
/** They take one day, and come again next year at the earliest. */
export const ONE_TIME_EVENTS = anyOf(
  /flight|exam(?!ple)|(?:a|the) (?:match|game|race)(?!\p{L})/u,
  /wedding|party|funeral|appointment|interview|birthday|dentist/,
  wordOf(
    'فرح',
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
  wordOf(/مسافره?/, 'لحد', 'لغايه', 'حتي'),
  /cardio|mobility|stretch|yoga|football|soccer|swim|padel|tennis|(?<![a-z])(?:run|running|class|exams?|photos?)(?![a-z])/,
  /(?:^| )i work (?!out)|have work/,
  /كارديو|مرونه|اطاله|كوره|سباحه|جري|محاضر|امتحان|صور/,
  ONE_TIME_EVENTS,
  wordOf('شغل', 'شغلي'),
  /(?<!\p{L})fast(?:ing)?(?!\p{L})|صايم|صوم|صيام/u,
);
const MOVE_WORDS = anyOf(
  /(?<![a-z])(?:move|shift|swap|change|switch)|instead of|rather than/,
  /خلي (?:تمرين|يوم)|(?<!\p{L})(?:[اتن]غير(?:لي)?|غير(?:لي)?(?= (?:يوم|ميعاد|تمرين)))(?!\p{L})/u,
  wordOf('انقل', 'نقل', 'بدل', 'بدال'),
);
const BESIDE_DAYS =
  /(?<!\p{L})(?:on|every|each|only|just|and|or|the|و|يوم|ايام|كل|بس|او)(?!\p{L})|[^\p{L}\p{N}]/gu;

export const weekdayRequest: ClauseReader = (clause, { profile: { scheduledWeekdays: scheduled } }) => {
  if (!ANY_WEEKDAY.test(clause)) return undefined;
  const named = WEEKDAYS.filter((day) => WEEKDAY_TERMS[day]?.test(clause));
  const cannot = CANNOT_TRAIN_PHRASES.exec(clause);
  const isOnTraining = cannot !== null || SCHEDULE_WORDS.test(clause) || namesOnlyWeekdays(clause);
  if (!isOnTraining) return undefined;
  if (ONE_WEEK_ONLY.test(clause) || DAY_WORDS.test(clause)) return undefined;
  if (NOTIFICATION_WORDS.test(clause) || OTHER_MATTERS.test(clause)) return undefined;
  if (isOneAbsence(clause)) return undefined;

  if (MOVE_WORDS.test(clause)) return moved(named, scheduled);
  const isExcepted = cannot !== null && EXCEPT.test(clause.slice(cannot.index + cannot[0].length));
  const isForRest = says(clause, REST);
  const isDropped =
    cannot !== null ||
    isForRest ||
    (named.length === 1 && (says(clause, OFF_WORDS) || /(?<!\p{L})اشيل /u.test(clause)));
  if (isDropped && !isExcepted) return without(named, scheduled, isForRest);
  return named.length > 1 && named.length <= MOST_TRAINING_DAYS ? trainingOn(named) : undefined;
};

/** "Can't make it Thursday" is about the next one alone. */
export const isOneAbsence = (clause: string): boolean =>
  ANY_WEEKDAY.test(clause) && /make it/.test(clause) && !/every|always|days(?!\p{L})/u.test(clause);

/** Such a clause belongs to the sentence that the one beside it began: "Monday, Wednesday and Friday". */
export function namesOnlyWeekdays(clause: string): boolean {
  if (!ANY_WEEKDAY.test(clause)) return false;
  return clause.replace(everywhere(ANY_WEEKDAY), '').replace(BESIDE_DAYS, '') === '';
}

const trainingOn = (weekdays: readonly number[]): Reading => ({
  actions: [{ kind: 'schedule', daysPerWeek: null, weekdays: [...weekdays], durationMinutes: null }],
});

/** Of two days one is trained on already, and makes way for the other. */
function moved(named: readonly number[], scheduled: readonly number[]): Reading | undefined {
  const [from, ...others] = named.filter((day) => scheduled.includes(day));
  const to = named.find((day) => !scheduled.includes(day));
  if (named.length !== 2 || from === undefined || to === undefined || others.length > 0) return undefined;
  return trainingOn(scheduled.map((day) => (day === from ? to : day)));
}

/** A single day that goes, or one to rest on, is made up for on the free day that lies farthest from the others. */
function without(named: readonly number[], scheduled: readonly number[], isForRest: boolean): Reading {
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
  ar: 'ده آخر يوم تمرين عندك؛ قولّي يوم تاني يناسبك.',
  en: "That's your only training day; tell me another day that works.",
};
