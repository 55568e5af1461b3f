import { NUMBER_WORDS, parseNumeric } from '@velmo/localisation';

const DIGIT = '[0-9٠-٩۰-۹]';
const MINUTES_A_DAY = 24 * 60;

/** What people call the parts of the day. */
const MORNING = /^(?:a\.?m\.?|ص|(?:ال)?صبح|صباحا|الفجر|فجرا|(?:in the )?morning)$/;
const AFTERNOON = /^(?:p\.?m\.?|م|العصر|المغرب|in the afternoon)$/;
const EVENING = /^(?:مساء|المساء?|(?:in the )?evening)$/;
const NIGHT = /^(?:ب?الليل|بليل|ليلا|at night|tonight)$/;
const NOON = /^(?:الضهر|الظهر|ظهرا|noon)$/;

const PERIODS = [
  'a\\.?m(?![a-z])\\.?|p\\.?m(?![a-z])\\.?|in the (?:morning|afternoon|evening)|morning|evening|at night|tonight|noon',
  'الصبح|صبح|صباحا|الفجر|فجرا|بالليل|الليل|بليل|ليلا|مساء|المساء?|العصر|المغرب|الضهر|الظهر|ظهرا|[صم](?!\\p{L})',
].join('|');

/** What is added to the hour, in minutes. */
const FRACTIONS: Readonly<Record<string, number>> = {
  ونص: 30,
  ونصف: 30,
  وتلت: 20,
  وثلث: 20,
  وربع: 15,
  'الا ربع': -15,
  'الا تلت': -20,
  'half past': 30,
  // "Half five."
  half: 30,
  'quarter past': 15,
  'quarter to': -15,
};

const ORDINALS = [
  ...[
    'الواحده',
    'الثانيه',
    'الثالثه',
    'الرابعه',
    'الخامسه',
    'السادسه',
    'السابعه',
    'الثامنه',
    'التاسعه',
    'العاشره',
  ],
  ...['الحاديه عشره', 'الثانيه عشره'],
];
const isHour = (value: number) => value >= 1 && value <= 12;
const HOURS: ReadonlyMap<string, number> = new Map([
  ...ORDINALS.map((word, place) => [word, place + 1] as const),
  ...[...NUMBER_WORDS].filter(([word, value]) => isHour(value) && word !== 'واحد'),
]);
const HOUR_WORDS = [...HOURS.keys()].sort((a, b) => b.length - a.length).join('|');

const COUNTED =
  'times|x |days|weeks|hours?|min|sets|reps|kg|kilo|lit|cups|messages|notif|reminders|pings|alerts|ايام|ساعات|دقي|دقاي|اسابيع|مرات|كيلو|لتر|كوبا|عدات|مجموعات|رسا[ءي]ل|رساله|اشعار|تنبيه|تذكير';

/** In "5aleeh" and "bta3" digits stand for letters. */
const LETTER_OF_A_WORD = "(?!(?:[ap]\\.?m|h|o'?clock)(?![a-z]))[a-z]";

const CLOCK = new RegExp(
  `(?:(?<at>(?<!\\p{L})(?:at|around|by|after|الساعه|ساعه|بعد|علي)) +)?` +
    `(?:(?<before>half past|quarter past|quarter to|half(?= (?:${HOUR_WORDS}|${DIGIT}{1,2})(?!${DIGIT}|\\p{L}))) +)?` +
    `(?:(?<![a-z0-9٠-٩۰-۹:.])(?<hour>${DIGIT}{1,2})(?:[:.](?<minutes>${DIGIT}{2}))?(?!${DIGIT}|${LETTER_OF_A_WORD})|(?<!\\p{L})(?<word>${HOUR_WORDS})(?!\\p{L}))` +
    `(?! *(?:${COUNTED}))(?: *(?<fraction>ونصف?|وتلت|وثلث|وربع|الا ربع|الا تلت))?(?: *o'?clock)?` +
    `(?: *(?<period>${PERIODS}))?(?<end> *$)?`,
  'gu',
);

export type ClockReading = {
  readonly typed: string;
  /** The same in digits. */
  readonly hour: string;
  readonly period: string | undefined;
  /** "5:30" for "half five". */
  readonly named: string;
  /** "HH:MM"; null when morning and evening can't be told apart. */
  readonly time: string | null;
};

/** The time of day that a clause names. Other numbers are none: "remind me to do 10 pushups". */
export function clockTimeIn(clause: string): ClockReading | undefined {
  for (const { groups = {} } of clause.matchAll(CLOCK)) {
    const { at, before, hour, minutes, word, fraction, period, end } = groups;
    const isClock = at ?? before ?? minutes ?? fraction ?? period ?? (word === undefined ? end : undefined);
    if (isClock === undefined) continue;
    const typed = hour ?? word ?? '';
    const spoken = `${HOURS.get(typed) ?? typed}`;
    const time = hourOf(spoken, minutes, period);
    const { [before ?? fraction ?? '']: shift = 0 } = FRACTIONS;
    const clock = shifted(`${spoken.padStart(2, '0')}:${minutes ?? '00'}`, shift).replace(/^0/, '');
    return {
      typed,
      hour: spoken,
      period,
      named: clock.replace(/:00$/, ''),
      time: time && shifted(time, shift),
    };
  }
  return AT_NOON.test(clause)
    ? { typed: '12', hour: '12', period: 'noon', named: '12', time: '12:00' }
    : undefined;
}

export type SpokenHour = Pick<ClockReading, 'hour' | 'period'> & { readonly minutes: string | undefined };

/** All hours of a clause that is known to be about times of day: "from 10 to 7". */
export const hoursIn = (clause: string): readonly SpokenHour[] =>
  [...clause.replace(MIDNIGHT, '12 at night').replace(WITH_ARTICLE, ' ').matchAll(CLOCK)].flatMap(
    ({ groups: { before, hour, minutes, word, fraction, period } = {} }) => {
      const typed = hour ?? word ?? '';
      // "٦ ونص". A quarter to an hour belongs to the hour before.
      const { [before ?? fraction ?? '']: past = 0 } = FRACTIONS;
      return [
        {
          hour: `${HOURS.get(typed) ?? typed}`,
          minutes: minutes ?? (past > 0 ? `${past}` : undefined),
          period,
        },
      ];
    },
  );

const MIDNIGHT = /midnight|(?:نص|نصف|منتصف) (?:ال)?ليل/g;
const WITH_ARTICLE = new RegExp(`(?<!\\p{L})(?:ال|لل|ل)(?=(?:${HOUR_WORDS})(?!\\p{L}))`, 'gu');

const AT_NOON = /(?:at |around )(?:noon|midday)|(?<!\p{L})(?:ال)?(?:ضهر|ظهر|ظهرا)(?= *$)/u;

/** "HH:MM" of an hour and the part of the day; null when the hour is none or could be either half of the day. */
export function hourOf(hourText: string, minutesText?: string, period?: string): string | null {
  const typed = parseNumeric(hourText, 0, 23);
  if (typed === null) return null;
  const hour = period === undefined ? (typed >= 1 && typed <= 11 ? null : typed) : hourInPart(typed, period);
  if (hour === null) return null;
  return asClockTime(hour * 60 + Math.min(59, parseNumeric(minutesText ?? '') ?? 0));
}

function hourInPart(hour: number, period: string): number | null {
  if (hour > 12 || hour === 0) return hour;
  const isEarly = hour < 5;
  if (MORNING.test(period)) return hour % 12;
  if (AFTERNOON.test(period)) return (hour % 12) + 12;
  if (EVENING.test(period)) return hour === 12 ? 0 : hour + 12;
  // Two at night is two in the morning.
  if (NIGHT.test(period)) return isEarly || hour === 12 ? hour % 12 : hour + 12;
  if (NOON.test(period)) return isEarly ? hour + 12 : hour > 10 ? hour : null;
  return null;
}

export const shifted = (time: string, minutes: number): string =>
  asClockTime(
    (Number(time.slice(0, 2)) * 60 + Number(time.slice(3)) + minutes + MINUTES_A_DAY) % MINUTES_A_DAY,
  );

const asClockTime = (minutes: number): string =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0')).join(':');
