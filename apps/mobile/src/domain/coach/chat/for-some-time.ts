import {
  daysBetween,
  type LocalizedText,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
} from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import type { CoachFollowUp } from '../actions/follow-up';
import { filledText } from '../lines/filled-text';
import { daysIn } from './actions/weekday-requests';
import { fieldLabel, valueLabel } from './change-labels';
import { countOf, DIGITS } from './number-words';
import { anyOf } from './phrases';
import { COMMAS, joinTexts } from './reading';
import { withoutFrequency } from './time-words';

const COUNT = `${DIGITS.source}|an?|one|كم|كام`;
/** "Since a month", "in two months" and "5 kilos in a month" aren't for how long something shall hold. */
const NOT_HELD =
  '(?<!(?<!\\p{L})(?:in|after|within|since|last|past|every|each|next|another|من|منذ|بعد|كمان|قبل|كل|بقالي|خلال|في|ف|اخر|اول|كانت|مره) (?:ال)?)';
const WEEKS = new RegExp(
  `${NOT_HELD}(?<![\\p{L}\\p{N}])(?:ل|ال)?(${COUNT}) ?(?:weeks?|wks?|اسابيع|اسبوع)(?!\\p{L}| (?:ago|out|off till))`,
  'u',
);
const MONTHS = new RegExp(
  `${NOT_HELD}(?<![\\p{L}\\p{N}])(?:ل|ال)?(${COUNT}) ?(?:months?|شهور|اشهر|شهر)(?!\\p{L}| (?:ago|out))`,
  'u',
);
export const THIS_WEEK = /this week|(?:ال|هال|هذا ال)اسبوع (?:ده|دا|هذا)(?!\p{L})|هالاسبوع|هذا الاسبوع/u;
const IN_ONE_WORD: readonly (readonly [days: number, phrase: RegExp])[] = [
  [14, new RegExp(`${NOT_HELD}(?<!\\p{L})ل?اسبوعين(?!\\p{L})`, 'u')],
  [60, new RegExp(`${NOT_HELD}(?<!\\p{L})ل?شهرين(?!\\p{L})`, 'u')],
  [7, anyOf(THIS_WEEK, /(?:لمده|مده) اسبوع|(?<!\p{L})لاسبوع|اسبوع (?:بس|واحد)/u)],
  [30, /(?:لمده|مده) شهر|(?<!\p{L})لشهر(?!\p{L})|شهر (?:بس|واحد)/u],
];
const THIS_MONTH =
  /(?<!(?:from|since) )this month|(?:end of|rest of) (?:the |this )?month|(?<!من )(?:الشهر (?:ده|دا|هذا)|هالشهر|هذا الشهر)|(?:اخر|نهايه) (?:ال)?شهر/u;
/** A time of the day, a number or a word for now ends no weeks. */
const UNTIL =
  /(?<!\p{L})(?:until|till?|لحد|لين|لغايه|حتي|الي ان) (?!و|\p{N}|now|then|late|noon|failure|the (?:afternoon|evening)|at (?:least|most)|(?:ال)?(?:ان|اقصي|دلوقتي|الحين|عصر|ضهر|ظهر|مغرب|ليل|ساعه|فجر|صبح|بالليل)(?!\p{L}))(.{2,40})/u;

const DAYS_A_MONTH = 30;
const LONGEST = 180;

/** How far from today the day is that ends something, where one is told: "until Friday", "this month". */
export function daysToNamedEnd(folded: string, today: string): number | undefined {
  const text = withoutFrequency(folded);
  const [weekday] = daysIn(untilIn(text));
  if (weekday !== undefined) return (weekday - weekdayOf(today) + 7) % 7 || 7;
  return THIS_MONTH.test(text) ? daysBetween(today, nextMonth(today)) : undefined;
}

const untilIn = (text: string): string => UNTIL.exec(text)?.[1] ?? '';

/** Its first day: 31 days after the first of any month. */
const nextMonth = (day: string): string => `${shiftDate(`${day.slice(0, 7)}-01`, 31).slice(0, 7)}-01`;

/** In how many days something is to end again; "open" where nobody can date it: "until my exams are over". */
export function endIn(folded: string, today: string): number | 'open' | undefined {
  const named = daysToNamedEnd(folded, today);
  if (named !== undefined) return named;
  const text = withoutFrequency(folded);
  const weeks = countOf(WEEKS.exec(text)?.[1] ?? '', 26);
  const months = countOf(MONTHS.exec(text)?.[1] ?? '', 6);
  const counted = weeks ? 7 * weeks : months && DAYS_A_MONTH * months;
  const days = counted ?? IN_ONE_WORD.find(([, phrase]) => phrase.test(text))?.[0];
  return days ? Math.min(LONGEST, days) : untilIn(text) ? 'open' : undefined;
}

/** What lasts until it is changed again ends only if somebody minds it. */
export function endLine(end: number | 'open', isToldThen: boolean): LocalizedText {
  if (end === 'open') return UNTIL_CHANGED;
  const unit = end % 7 === 0 ? 'weeks' : 'days';
  const count = end % 7 === 0 ? end / 7 : end;
  const time = { ar: countMessage(unit, count, 'ar-EG'), en: countMessage(unit, count, 'en') };
  return filledText(isToldThen ? ASKED_THEN : NOT_ASKED, { time });
}

const UNTIL_CHANGED: LocalizedText = {
  ar: 'هيفضل كده لحد ما تقولّي أرجّعه.',
  en: 'It stays that way until you tell me to change it back.',
};
const ASKED_THEN: LocalizedText = {
  ar: 'المدة: {time}. لما تخلص هسألك نرجّعه ولا لأ.',
  en: "That's for {time}; then I'll ask whether to change it back.",
};
const NOT_ASKED: LocalizedText = {
  ar: 'المدة: {time}. لما تخلص قولّي وأرجّعه.',
  en: "That's for {time}; tell me then and I'll change it back.",
};

/** What the ids of such messages begin with. */
export const AT_END = 'coach-checkin-end';

/** What he asks when that time is up; the changes name what they write. */
export function askedAtEnd(days: number, before: TrainingProfile, changes: readonly object[]): CoachFollowUp {
  const changed = TOLD.filter((field) =>
    changes.some((change) => field in change && change[field as keyof typeof change] !== null),
  );
  const was = changed.map((field) => {
    const [about, value] = [fieldLabel(field), valueLabel(before[field])];
    return { ar: `${about.ar}: ${value.ar}`, en: `${about.en}: ${value.en}` };
  });
  return {
    idPrefix: AT_END,
    topic: 'checkin',
    path: '/coach',
    delayHours: 24 * days,
    reason: { ar: 'التعديل ده كان لمدة.', en: 'This change was for some time only.' },
    title: { ar: 'المدة خلصت', en: 'That time is up' },
    body:
      was.length > 0
        ? filledText(AS_IT_WAS, { was: joinTexts(was, COMMAS) })
        : { ar: 'نرجّع آخر تعديل زي ما كان؟ قولّي.', en: 'Shall I change it back? Tell me.' },
  };
}
const TOLD = ['daysPerWeek', 'durationMinutes', 'goal', 'split'] as const;
const AS_IT_WAS: LocalizedText = {
  ar: 'قبل التعديل كان عندك {was}. نرجّعه؟ قولّي.',
  en: 'Before the change you had {was}. Shall I change it back? Tell me.',
};
