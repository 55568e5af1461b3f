/*
 * Handles two wishes about notices: other settings for them, and one message from the coach at a
 * later time. Settings are laid over those in force and checked as a whole, while the lines tell
 * only what was asked for. A message goes through the scheduler, whose refusal is passed on as it
 * is. Neither check stores anything; each returns the new settings or the notice together with the
 * lines that describe it.
 */
import {
  type CoachNotificationPrefs,
  coachNotificationPrefsSchema,
  type LocalizedText,
} from '@velmo/contracts';
import { arabicNumber } from '@velmo/training-engine';
import { clockInWords } from '../../basics/clock/clock-minutes';
import { coachNoticeRecord, scheduleCoachNotice } from '../notices/from-coach/notice-schedule';
import { DEFAULT_NOTIFICATION_PREFS, givenPrefs } from '../notices/notice-prefs';
import { type ActionCheck, refused } from './action-check';
import type { LineOf } from './named-lines';

/**
 * A null `enabled` leaves the main switch as it is, and the answer then has no line about it.
 */
export const checkNotifications: ActionCheck<'notifications'> = ({ enabled, prefs }, { running }) => {
  const given = givenPrefs(prefs);
  if (enabled === null && Object.keys(given).length === 0) return refused('EMPTY');
  // The merged settings are checked, not just the new ones, because a value can be fine alone and
  // clash with a saved one.
  const merged = coachNotificationPrefsSchema.safeParse({ ...running.notifications.prefs, ...given });
  if (!merged.success) return refused('NOTIFICATION_PREFS');
  const { quietStart, quietEnd } = merged.data;
  // With a saved end at 07:00, a new start at 07:00 is refused, even though only the start was
  // asked for. When neither is set there is nothing to compare.
  if (quietStart !== undefined && quietStart === quietEnd) return refused('QUIET_HOURS');
  return {
    notifications: { enabled: enabled ?? running.notifications.enabled, prefs: merged.data },
    lines: [
      ...(enabled === null ? [] : [enabled ? ALL_ON : ALL_OFF]),
      ...describeNotificationPrefs(given, merged.data),
    ],
  };
};

/**
 * The texts come in one language only, so the same words fill both.
 */
export const checkNotify: ActionCheck<'notify'> = (action, { now, source, state, index, running }) => {
  const { topic, title, body, delayHours, path } = action;
  // Base 36 keeps the id short: second 60 becomes "1o". Two messages on the same topic within one
  // second still differ by their `index`.
  const seconds = Math.floor(Date.parse(now) / 1000).toString(36);
  const scheduled = scheduleCoachNotice({
    topic,
    title: { ar: title, en: title },
    body: { ar: body, en: body },
    path,
    delayHours,
    now,
    timezone: state.timezone,
    enabled: running.notifications.enabled,
    prefs: givenPrefs(running.notifications.prefs),
    source,
    recent: [...(state.recentNotices ?? []), ...running.notices.map(coachNoticeRecord)],
    id: `coach-${topic}-${seconds}-${index}`,
  });
  // The scheduler's own issue is handed on, so the refusal says what was wrong with the message.
  if (!scheduled.ok) return refused(scheduled.issue);
  // Whoever agrees to a message has read all of it.
  const message = `${title} • ${body}`;
  return {
    notice: scheduled.notice,
    lines: [{ ar: `رسالة من كيفو: «${message}»`, en: `Message from Kivo: “${message}”` }],
  };
};

/** What a change of the notice settings does, a line for each. Quiet hours are told with both ends, as they will be. */
function describeNotificationPrefs(
  prefs: CoachNotificationPrefs,
  all: CoachNotificationPrefs,
): LocalizedText[] {
  // `prefs` holds just what was asked for and decides which lines appear; `all` is the merged
  // result and is needed only for the quiet hours.
  const { reminderTime, maxPerDay, quietStart, quietEnd } = prefs;
  // Times and numbers have no entry in TOPICS and drop out here; they get their own lines below.
  // The topics keep the order in which they stand in `prefs`.
  const lines = Object.entries(prefs).flatMap(([key, value]): LocalizedText[] => {
    const { [key]: lineOf } = TOPICS;
    return lineOf && typeof value === 'boolean' ? [lineOf(value ? ON : OFF)] : [];
  });
  if (reminderTime) {
    const at = clockInWords(reminderTime);
    lines.push({ ar: `ميعاد التذكير: ${at.ar}`, en: `Reminder time: ${at.en}` });
  }
  if (maxPerDay) {
    lines.push({
      ar: `التنبيهات: ${arabicNumber(maxPerDay)} في اليوم بالكتير`,
      en: `Notifications: at most ${maxPerDay} a day`,
    });
  }
  // One new end is enough to tell both. If the start moves to 23:00 and the saved end is 07:00,
  // the line names 23:00 and 07:00; an end that was never set comes from the defaults.
  if (quietStart || quietEnd) {
    const quiet = { ...DEFAULT_NOTIFICATION_PREFS, ...all };
    const ends = [quiet.quietStart, quiet.quietEnd].map((clock = '') => clockInWords(clock));
    lines.push({
      ar: `ساعات الهدوء: ${ends.map(({ ar }) => ar).join('–')}`,
      en: `Quiet hours: ${ends.map(({ en }) => en).join('–')}`,
    });
  }
  return lines;
}

const ALL_ON: LocalizedText = {
  ar: 'التنبيهات شغّالة (محتاجة إذن الموبايل)',
  en: "Notifications on (needs the phone's permission)",
};
const ALL_OFF: LocalizedText = { ar: 'كل التنبيهات مقفولة', en: 'All notifications off' };

const ON: LocalizedText = { ar: 'شغّال', en: 'on' };
const OFF: LocalizedText = { ar: 'مقفول', en: 'off' };

/**
 * The keys have to match the names of the settings. As they are plain strings, the compiler
 * doesn't notice a missing one, and that switch would change without a line.
 */
const TOPICS: Readonly<Record<string, LineOf>> = {
  workout: ({ ar, en }) => ({ ar: `تذكير التمرين: ${ar}`, en: `Workout reminders: ${en}` }),
  recovery: ({ ar, en }) => ({ ar: `تنبيه الراحة والتعب: ${ar}`, en: `Rest & fatigue notifications: ${en}` }),
  nutrition: ({ ar, en }) => ({ ar: `تنبيه الأكل: ${ar}`, en: `Food notifications: ${en}` }),
  weekly: ({ ar, en }) => ({ ar: `ملخص الأسبوع: ${ar}`, en: `Weekly summary: ${en}` }),
  progress: ({ ar, en }) => ({ ar: `تنبيه التقدّم: ${ar}`, en: `Progress notifications: ${en}` }),
  motivation: ({ ar, en }) => ({ ar: `تنبيه التشجيع: ${ar}`, en: `Encouragement: ${en}` }),
  hydration: ({ ar, en }) => ({ ar: `تذكير المية: ${ar}`, en: `Water reminders: ${en}` }),
  social: ({ ar, en }) => ({ ar: `تنبيه الصحاب: ${ar}`, en: `Notifications about friends: ${en}` }),
  coach: ({ ar, en }) => ({ ar: `تنبيه رسايل كيفو: ${ar}`, en: `Messages from Kivo: ${en}` }),
  // Not a topic but a switch like the others, so it is told in the same way.
  smartTime: ({ ar, en }) => ({
    ar: `الميعاد التلقائي للتنبيهات: ${ar}`,
    en: `Smart timing of notifications: ${en}`,
  }),
};
