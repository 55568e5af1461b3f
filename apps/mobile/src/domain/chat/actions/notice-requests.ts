import type { CoachNotificationPrefs } from '@velmo/contracts';
import { denies, says } from '../denials';
import { clockTimeIn, hourOf } from './clock-words';
import {
  ASKS_TO_BE_TOLD,
  LATE_WORDS,
  NOTIFICATION_CATEGORY_TERMS,
  NOTIFICATION_WORDS,
  REMIND_WORDS,
  STOP_PHOTO_REMINDERS,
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
  // They can't pause for one day, and shall not stop for all.
  if (isOff && ANY_WEEKDAY.test(clause)) return undefined;
  if (!isOff && says(clause, REMIND_WORDS)) {
    const clock = clockTimeIn(clause);
    if (clock)
      return clock.time === null ? { clarification: whichHalfOfDay(clock.typed) } : remindedAt(clock.time);
  }
  if (says(clause, TOO_MANY_WORDS)) return changed({ maxPerDay: 1, motivation: false });
  if (isOff && LATE_WORDS.test(clause)) return changed({ quietStart: quietStartIn(clause) });
  const categories = NOTIFICATION_CATEGORY_TERMS.filter(([, phrase]) => phrase.test(clause));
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
