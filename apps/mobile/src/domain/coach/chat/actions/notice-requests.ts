import { arabicDigits, type CoachNotificationPrefs } from '@velmo/contracts';
import { denies, says } from '../denials';
import { clockTimeIn, hourOf } from './clock-words';
import {
  ALL_BUT,
  ASKS_TO_BE_TOLD,
  AT_TIMES,
  DRINKS_TOO_LITTLE,
  EARLY_WORDS,
  LATE_WORDS,
  NOT_COMING,
  NOTHING_BUT,
  NOTIFICATION_CATEGORY_TERMS,
  NOTIFICATION_WORDS,
  ONE_DAY,
  OTHER_REMINDERS,
  REMIND_WORDS,
  SO_MANY,
  STOP_PHOTO_REMINDERS,
  SUPPLEMENTS,
  TOO_MANY_WORDS,
  WAKES_ME,
} from './notice-words';
import type { ClauseReader, Reading } from './reading';
import { DAY_WORDS, OFF_WORDS, ON_WORDS } from './request-words';
import { ANY_WEEKDAY } from './weekday-requests';

const IN_THE_MORNING = /(?<!\p{L})(?:mornings?|(?:ال)?صبح|صباحا|الصباح)(?!\p{L})/u;
const USUAL_QUIET_START = '21:00';

export const noticeRequest: ClauseReader = (clause) => {
  if (DRINKS_TOO_LITTLE.test(clause)) return changed({ hydration: true });
  if (!NOTIFICATION_WORDS.test(clause) || STOP_PHOTO_REMINDERS.test(clause)) return undefined;
  if (WAKES_ME.test(clause)) return changed({ quietStart: USUAL_QUIET_START });
  if (ASKS_TO_BE_TOLD.test(clause) || NOT_COMING.test(clause)) return undefined;
  const isOff = isSwitchedOff(clause);
  const categories = NOTIFICATION_CATEGORY_TERMS.filter(([, phrase]) => phrase.test(clause));
  // They can't pause for one day, and shall not stop for all.
  if (isOff && [ANY_WEEKDAY, DAY_WORDS, AT_TIMES].some((words) => words.test(clause))) return undefined;
  const isReminded = !isOff && says(clause, REMIND_WORDS);
  if (isReminded) {
    if (ONE_DAY.test(clause)) return { reply: NOT_ONCE };
    if (SUPPLEMENTS.test(clause)) return { reply: SUPPLEMENTS_OF_THE_DAY };
    if (categories.length === 0 && OTHER_REMINDERS.test(clause)) return { reply: NO_SUCH_REMINDER };
  }
  // Only the one for the workout comes at a time of the user's own.
  const isOfWorkout = categories.length === 0 || categories.some(([category]) => category === 'workout');
  if (isReminded && isOfWorkout) {
    const clock = clockTimeIn(clause);
    if (clock)
      return clock.time === null ? { clarification: whichHalfOfDay(clock.named) } : remindedAt(clock.time);
  }
  if (SO_MANY.test(clause) || says(clause, TOO_MANY_WORDS))
    return changed({ maxPerDay: 1, motivation: false });
  const quietEnd = isOff && EARLY_WORDS.test(clause) ? hourIn(clause, 'in the morning') : undefined;
  if (quietEnd) return changed({ quietEnd });
  if (isOff && LATE_WORDS.test(clause))
    return changed({ quietStart: hourIn(clause, 'at night') ?? USUAL_QUIET_START });
  if (categories.length > 0) {
    if (isOff ? ALL_BUT.test(clause) : NOTHING_BUT.test(clause)) return changed(onlyNotices(categories));
    return changed(Object.fromEntries(categories.map(([category]) => [category, !isOff])));
  }
  if (isOff)
    return IN_THE_MORNING.test(clause) || OF_SOMETHING.test(clause)
      ? undefined
      : { notifications: { enabled: false } };
  return says(clause, ON_WORDS) ? { notifications: { enabled: true } } : {};
};

/** "اشعارات الناس": those of people, and not all. */
const OF_SOMETHING =
  /(?<!\p{L})(?:اشعارات|تنبيهات|تذكيرات|رسايل) ال(?!\p{L}*(?:تطبيق|ابلكيشن|برنامج|موبايل|جوال|تليفون|كتير|مزعج|نهارده|يوم|لي))\p{L}{2,}|(?:notifications|notices|alerts) (?:about|of|from) (?!you|the app|this app|velmo|now)\p{L}+/u;

/** "متفكرنيش" switches off as well as "stop" does, and "don't stop them" does not. */
const isSwitchedOff = (clause: string): boolean =>
  OFF_WORDS.test(clause) ? says(clause, OFF_WORDS) : denies(clause, NOTIFICATION_WORDS);

/** The named kinds, and none of the others. */
export const onlyNotices = (categories: typeof NOTIFICATION_CATEGORY_TERMS): CoachNotificationPrefs =>
  Object.fromEntries(
    NOTIFICATION_CATEGORY_TERMS.map((category) => [category[0], categories.includes(category)]),
  );

const changed = (prefs: CoachNotificationPrefs): Reading => ({ notifications: { prefs } });

const remindedAt = (reminderTime: string): Reading => changed({ reminderTime, smartTime: false });

/** Quiet hours begin and end on the hour. Without a word on the half of the day, who says "after 10" means the evening. */
function hourIn(clause: string, usual: 'at night' | 'in the morning'): string | undefined {
  const clock = clockTimeIn(clause);
  const time = clock && (clock.period === undefined ? hourOf(clock.hour, undefined, usual) : clock.time);
  return time ? `${time.slice(0, 2)}:00` : undefined;
}

export const whichHalfOfDay = (hour: string) => ({
  ar: `الساعة ${arabicDigits(hour)} صباحاً ولا مساءً؟`,
  en: `${hour} a.m. or p.m.?`,
});
export const SUPPLEMENTS_OF_THE_DAY = {
  ar: 'ضيف المكمل من «الرئيسية ← كل الأدوات ← فيتامينات ومكملات». هيظهرلك في صفحة الأكل في الأيام اللي بتاخده فيها.',
  en: 'Add the supplement here: Home → All tools → Supplements. On the days you take it, it shows on your Food page.',
};
export const NOT_ONCE = {
  ar: 'مقدرش أعمل تذكير لمرة واحدة؛ اعمله من المنبّه أو التقويم على موبايلك. بس أقدر أفكّرك قبل كل تمرين.',
  en: "I can't remind you just once, but your phone's alarm or calendar can. What I can do is remind you before every workout.",
};
export const NO_SUCH_REMINDER = {
  ar: 'ده مش من التنبيهات اللي عندي. أقدر أفكّرك بالتمرين والمية والأكل والراحة وملخص الأسبوع.',
  en: "I don't have that reminder. I can remind you about training, water, food, rest and your weekly summary.",
};
