import { says } from '../denials';
import { anyOf, wordOf } from '../phrases';
import { LESS_OF, SHORTER } from '../wish-verbs';
import type { ClauseReader } from './reading';
import { DAY_WORDS } from './request-words';
import { ANY_WEEKDAY } from './weekday-requests';

const WORKOUT = '(?:workouts?|sessions?|training)';

export const TOO_LONG_PHRASES = anyOf(
  /takes? (?:too|so|very) long/,
  /(?<!in )(?:too|so|really|very) long(?! (?:as|since|ago))/,
  /takes? forever/,
  new RegExp(`shorter ${WORKOUT}|${WORKOUT} (?:a (?:bit|little) )?shorter`),
  /طويله? (?:اوي|قوي|جدا|زياده)/,
  /التمرين طويل(?: اوي| قوي| جدا)?/,
  /التمارين طويله/,
  /بياخد وقت (?:كتير|طويل)/,
  /(?:تمرينا?|تمارين) اقصر/,
  /وقت التمرين كتير/,
  new RegExp(`${SHORTER} (?:وقت |مده )?(?:ال)?(?:تمرين|تمارين|تدريب)`, 'u'),
  new RegExp(`${LESS_OF} (?:(?:وقت|مده) (?:ال)?(?:تمرين|تمارين|تدريب)|المده)`, 'u'),
  /وقتا طويلا/,
);
export const TOO_SHORT_PHRASES = anyOf(
  /too short/,
  new RegExp(`longer ${WORKOUT}|${WORKOUT} (?:a (?:bit|little) )?longer`),
  /قصيره? (?:اوي|قوي|جدا)/,
  /التمرين قصير(?: اوي| قوي| جدا)?/,
  /(?:تمرينا?|تمارين) اطول/,
);
/** Who names a length gets just that, elsewhere. */
export const EXPLICIT_DURATION = anyOf(
  /[0-9٠-٩۰-۹] *(?:دقيق|دقايق|minute|mins?(?![a-z0-9_]))/,
  // With its article it is a time of day.
  /(?<!ال)ساعه/,
  /hour/,
);

/** What else can be long. And who asks why a workout is short gets an answer. */
const OTHER_THINGS = anyOf(
  wordOf('rest', 'rests', 'text', 'queue', 'line', 'drive', 'راحه', 'الطابور', 'الطريق', 'الكلام'),
  /cook|recipe|commut|meal|video|load|طبخ|اكل|وجب|فيديو|تحميل/,
  /^(?:why|ليه|لماذا)(?!\p{L})/u,
);

const SHORTEST = 15;
const LONGEST = 120;
const LONGER_BY = 15;

/** "My workouts are too long", today's alone or all of them. */
export const lengthRequest: ClauseReader = (clause, { message, profile: { durationMinutes: current } }) => {
  const isTooLong = says(clause, TOO_LONG_PHRASES);
  if (!isTooLong && !says(clause, TOO_SHORT_PHRASES)) return undefined;
  if (EXPLICIT_DURATION.test(message) || ANY_WEEKDAY.test(clause) || OTHER_THINGS.test(clause))
    return undefined;
  const minutes = held(isTooLong ? shorterThan(current) : current + LONGER_BY);
  const phrase = (isTooLong ? TOO_LONG_PHRASES : TOO_SHORT_PHRASES).exec(clause)?.[0] ?? '';
  if (minutes === current) return { phrase, reply: isTooLong ? SHORTEST_ALREADY : LONGEST_ALREADY };
  if (DAY_WORDS.test(clause)) return { phrase, session: { minutes, isTomorrow: TOMORROW.test(clause) } };
  return {
    phrase,
    actions: [{ kind: 'schedule', daysPerWeek: null, weekdays: null, durationMinutes: minutes }],
    lines: [(isTooLong ? shorterLine : longerLine)(minutes, current)],
  };
};

const TOMORROW = wordOf('tomorrow', 'بكره', 'بكرا', 'غدا');

export const shorterThan = (minutes: number): number =>
  Math.round((minutes - Math.max(10, minutes * 0.25)) / 5) * 5;

const held = (minutes: number): number => Math.min(LONGEST, Math.max(SHORTEST, minutes));

export const longerLine = (minutes: number, current: number) => ({
  ar: `التمرين هيبقى أطول: ${minutes} دقيقة بدل ${current}. البرنامج بيضيف مجموعات وتمارين في حدود الاستشفاء.`,
  en: `Workouts get longer: ${minutes} min instead of ${current}. The engine adds sets and exercises within recovery limits.`,
});
export const shorterLine = (minutes: number, current: number) => ({
  ar: `التمرين هيبقى أقصر: ${minutes} دقيقة بدل ${current}. التمارين الأساسية فاضلة، والمساعدة بتقل أو بتتجمع سوبر سِت.`,
  en: `Workouts get shorter: ${minutes} min instead of ${current}. Main lifts stay; accessories shrink or pair into supersets.`,
});
export const LONGEST_ALREADY = {
  ar: 'تمرينك أصلاً على أقصى وقت (١٢٠ دقيقة).',
  en: 'Your workouts are already at the longest setting (120 min).',
};
export const SHORTEST_ALREADY = {
  ar: 'تمرينك أصلاً على أقل وقت (١٥ دقيقة).',
  en: 'Your workouts are already at the shortest setting (15 min).',
};
