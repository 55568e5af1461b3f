import type { CoachNotificationPrefs } from '@velmo/contracts';
import { clockTimeIn, hourOf, type SpokenHour } from '../../actions/clock-words';
import { NO_SUCH_REMINDER, NOT_ONCE } from '../../actions/notice-requests';
import { NOTIFICATION_CATEGORY_TERMS, ONE_DAY, REMIND_WORDS } from '../../actions/notice-words';
import { says } from '../../denials';
import { type Done, question, wish } from '../wish';

const USUAL_QUIET_START = '21:00';

const changed = (prefs: CoachNotificationPrefs): Done => ({ asks: { notifications: { prefs } } });

/** "After 10" is in the evening, "until 7" in the morning. */
const wholeHour = (hour: SpokenHour | undefined, usual: 'at night' | 'in the morning') => {
  const time = hour && hourOf(hour.hour, undefined, hour.period ?? usual);
  return time ? `${time.slice(0, 2)}:00` : undefined;
};

export const NOTICES = [
  wish({
    ids: ['quietnight'],
    name: { ar: 'ساعات الهدوء', en: 'quiet hours' },
    uses: ['hours'],
    needs: 'hours',
    does({ hours }, { text }) {
      // "Remind me at 7 in the evening" is no wish for silence.
      if (says(text, REMIND_WORDS)) return undefined;
      const [first, second] = hours;
      if (first && !second && ONLY_UNTIL.test(text))
        return changed({ quietEnd: wholeHour(first, 'in the morning') ?? '08:00' });
      const quietStart = wholeHour(first, 'at night') ?? USUAL_QUIET_START;
      const quietEnd = wholeHour(second, 'in the morning');
      return changed({ quietStart, ...(quietEnd && { quietEnd }) });
    },
  }),
  wish({
    ids: ['fewernotices'],
    name: { ar: 'تنبيهات أقل', en: 'fewer notifications' },
    uses: ['change', 'amount', 'when'],
    does: ({ amount }) =>
      changed(amount === undefined ? { maxPerDay: 1, motivation: false } : { maxPerDay: amount > 1 ? 2 : 1 }),
  }),
  wish({
    ids: ['otherreminder'],
    name: { ar: 'تذكير بحاجة تانية', en: 'a reminder of something else' },
    uses: ['when', 'hours', 'days', 'weeks', 'weekdays', 'foods', 'amount', 'exercises', 'muscles'],
    does: (_, { text }) => ({ asks: { reply: ONE_DAY.test(text) ? NOT_ONCE : NO_SUCH_REMINDER } }),
  }),
  wish({
    ids: ['nonotices'],
    name: { ar: 'تقفل التنبيهات كلها', en: 'all notifications off' },
    uses: ['when'],
    does({ when }, { text }) {
      // They can't pause for some days, and shall not stop for good.
      if (when !== undefined && when !== 'always') return undefined;
      const named = NOTIFICATION_CATEGORY_TERMS.filter(([, words]) => words.test(text));
      return named.length > 0
        ? changed(Object.fromEntries(named.map(([category]) => [category, false])))
        : { asks: { notifications: { enabled: false } } };
    },
  }),
  wish({
    ids: ['waterreminder', 'nowaterreminder'],
    name: { ar: 'تذكير المية', en: 'water reminders' },
    uses: ['change', 'when', 'amount', 'days'],
    does: ({ when }, _message, id) =>
      // They can't pause for one day.
      id === 'nowaterreminder' && (when === 'today' || when === 'tomorrow')
        ? undefined
        : changed({ hydration: id === 'waterreminder' }),
  }),
  wish({
    ids: ['trainingreminder', 'reminderat'],
    name: { ar: 'تذكير بالتمرين', en: 'a reminder to train' },
    uses: ['hours', 'when'],
    does({ hours: [hour, ...others] }, { text }) {
      if (ONE_DAY.test(text)) return { asks: { reply: NOT_ONCE } };
      if (!hour) return changed({ workout: true });
      if (others.length > 0) return undefined;
      const time = clockTimeIn(text)?.time ?? hourOf(hour.hour, undefined, hour.period);
      return time
        ? changed({ reminderTime: time, smartTime: false })
        : question(`الساعة ${hour.hour} الصبح ولا بالليل؟`, `${hour.hour} in the morning or the evening?`);
    },
  }),
];

const ONLY_UNTIL = /(?<!\p{L})(?:before|until|till|قبل(?:ها|ه)?|لحد|لغايه|حتي)(?!\p{L})/u;
