import type { CoachNotificationPrefs } from '@velmo/contracts';
import { denies, says } from '../denials';
import { clockTimeIn, hourOf } from './clock-words';
import {
  ASKS_TO_BE_TOLD,
  LATE_WORDS,
  NOTIFICATION_CATEGORY_TERMS,
  NOTIFICATION_WORDS,
  OTHER_REMINDERS,
  REMIND_WORDS,
  STOP_PHOTO_REMINDERS,
  SUPPLEMENTS,
  TOO_MANY_WORDS,
} from './notice-words';
import type { ClauseReader, Reading } from './reading';
import { OFF_WORDS, ON_WORDS } from './request-words';
import { ANY_WEEKDAY } from './weekday-requests';

const USUAL_QUIET_START = '21:00';

export const noticeRequest: ClauseReader = (clause) => {
  if (!NOTIFICATION_WORDS.test(clause) || STOP_PHOTO_REMINDERS.test(clause)) return undefined;
  if (ASKS_TO_BE_TOLD.test(clause)) return undefined;
  const isOff = isSwitchedOff(clause);
  const categories = NOTIFICATION_CATEGORY_TERMS.filter(([, phrase]) => phrase.test(clause));
  // They can't pause for one day, and shall not stop for all.
  if (isOff && ANY_WEEKDAY.test(clause)) return undefined;
  if (!isOff && says(clause, REMIND_WORDS)) {
    if (SUPPLEMENTS.test(clause)) return { reply: SUPPLEMENTS_OF_THE_DAY };
    if (categories.length === 0 && OTHER_REMINDERS.test(clause)) return { reply: NO_SUCH_REMINDER };
  }
  // Only the one for the workout comes at a time of the user's own.
  const isOfWorkout = categories.length === 0 || categories.some(([category]) => category === 'workout');
  if (!isOff && isOfWorkout && says(clause, REMIND_WORDS)) {
    const clock = clockTimeIn(clause);
    if (clock)
      return clock.time === null ? { clarification: whichHalfOfDay(clock.typed) } : remindedAt(clock.time);
  }
  if (says(clause, TOO_MANY_WORDS)) return changed({ maxPerDay: 1, motivation: false });
  if (isOff && LATE_WORDS.test(clause)) return changed({ quietStart: quietStartIn(clause) });
  if (categories.length > 0) {
    return changed(Object.fromEntries(categories.map(([category]) => [category, !isOff])));
  }
  if (isOff) return { notifications: { enabled: false } };
  return says(clause, ON_WORDS) ? { notifications: { enabled: true } } : {};
};

/** "متفكرنيش" switches off as well as "stop" does, and "don't stop them" does not. */
const isSwitchedOff = (clause: string): boolean =>
  OFF_WORDS.test(clause) ? says(clause, OFF_WORDS) : denies(clause, NOTIFICATION_WORDS);

const changed = (prefs: CoachNotificationPrefs): Reading => ({ notifications: { prefs } });

const remindedAt = (reminderTime: string): Reading => changed({ reminderTime, smartTime: false });

/** Quiet hours begin on the hour. Without a word on the half of the day, who says "after 10" means the evening. */
function quietStartIn(clause: string): string {
  const clock = clockTimeIn(clause);
  const time = clock && (clock.period === undefined ? hourOf(clock.hour, undefined, 'at night') : clock.time);
  return time ? `${time.slice(0, 2)}:00` : USUAL_QUIET_START;
}

const whichHalfOfDay = (hour: string) => ({
  ar: `الساعة ${hour} الصبح ولا بالليل؟`,
  en: `${hour} in the morning or the evening?`,
});
const SUPPLEMENTS_OF_THE_DAY = {
  ar: 'ضيفه في: الرئيسية ← كل الأدوات ← فيتامينات ومكمّلات. هيظهرلك في صفحة الأكل في يومه.',
  en: 'Add it here: Home → All tools → Supplements. It shows on your Food page on its day.',
};
const NO_SUCH_REMINDER = {
  ar: 'ده مش من التنبيهات اللي عندي. أقدر أفكّرك بالتمرين والمية والأكل والراحة وملخص الأسبوع.',
  en: "I don't have that reminder. I can remind you of training, water, food, rest and the week's summary.",
};
