import { workoutElsewhere } from '../../actions/kit-of-day';
import { daysOff } from '../../days-off';
import { afterMissed, LONG_BREAK, MISSED_MEALS, NOTHING_LOST } from '../../readers/today';
import { wish } from '../wish';

/** Who asks what a missed day does hasn't missed one yet. */
const WHAT_IF =
  /what (?:happens|if)|does it matter|(?:ايه اللي |ايش |شو )?[هبي]{1,2}ي?حصل (?:\S+ )?(?:ايه|لو|اذا)|ماذا (?:ي|س?ي)حدث/u;

/** Workouts that somebody can't do, or not where they usually do. */
export const DAYS = [
  wish({
    ids: ['dayoff', 'movetomorrow'],
    name: { ar: 'يوم من غير تمرين', en: 'a day without training' },
    uses: ['when', 'weeks', 'weekdays', 'days', 'hours'],
    isTold: true,
    does: ({ weeks }, { text, profile, now }, id) => ({
      ...(id === 'dayoff' &&
        !WHAT_IF.test(text) && { hints: { restDays: daysOff(text, profile.timezone, now) } }),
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
