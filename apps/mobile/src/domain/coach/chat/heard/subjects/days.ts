import { dayOrUtcDay, shiftDate, weekdayOf } from '@velmo/contracts';
import { workoutElsewhere } from '../../actions/kit-of-day';
import { endIn } from '../../for-some-time';
import { afterMissed, LONG_BREAK, MISSED_MEALS, NOTHING_LOST } from '../../readers/today';
import type { Message } from '../../reading';
import type { Details } from '../details';
import { wish } from '../wish';

/** Workouts that somebody can't do, or not where they usually do. */
export const DAYS = [
  wish({
    ids: ['dayoff', 'movetomorrow'],
    name: { ar: 'يوم من غير تمرين', en: 'a day without training' },
    uses: ['when', 'weeks', 'weekdays', 'days', 'hours'],
    isTold: true,
    does: ({ weeks, when }, message, id) => ({
      ...(id === 'dayoff' && { hints: { restDays: daysOff(message, when) } }),
      lines: [weeks === undefined ? NOTHING_LOST : LONG_BREAK],
      isAboutSession: true,
    }),
  }),
  wish({
    ids: ['missed'],
    name: { ar: 'تمرين فاتك', en: 'a workout you missed' },
    uses: ['when', 'weeks', 'weekdays', 'days', 'muscles'],
    isTold: true,
    does: (_, message) => (MISSED_MEALS.test(message.text) ? undefined : afterMissed(message)),
  }),
  wish({
    ids: ['nokit', 'onlykit'],
    name: { ar: 'تمرين من غير جيم', en: 'a workout without a gym' },
    uses: ['when', 'weeks', 'kit', 'days'],
    isTold: true,
    does: (_, { text, context }) =>
      /pause|freeze|وقف (?:كل|ال)|اوقف (?:كل|ال)/.test(text)
        ? { lines: [LONG_BREAK], isAboutSession: true }
        : { asks: { reply: workoutElsewhere({ message: text, state: context.actionState?.() }) } },
  }),
];

const MOST_DAYS_OFF = 28;

/** From the day that is named on; one where no end is told. */
function daysOff({ text, now, profile }: Message, when: Details['when']): string[] {
  const today = dayOrUtcDay(now, profile.timezone);
  const first = when === 'tomorrow' ? shiftDate(today, 1) : today;
  const daysOfWeek = 7 - ((weekdayOf(today) + 6) % 7);
  const counted = Number(/(?<!\p{N})(\p{N}{1,2}) ?(?:days|ايام|يوم)(?!\p{L})/u.exec(text)?.[1]);
  const end = when === 'thisWeek' ? daysOfWeek : counted || endIn(text, now);
  const count = Math.min(MOST_DAYS_OFF, typeof end === 'number' ? end : 1);
  return Array.from({ length: count }, (_, ahead) => shiftDate(first, ahead));
}
