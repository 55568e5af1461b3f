import { type CoachNotificationPrefs, coachNotificationPrefsSchema } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { NotificationPrefs } from '../../../state/records/notices';

type Settings = Pick<AppState, 'notificationPrefs'>;

export const DEFAULT_NOTIFICATION_PREFS: NotificationPrefs = Object.freeze({
  workout: true,
  recovery: true,
  nutrition: true,
  weekly: true,
  progress: true,
  motivation: true,
  hydration: false,
  social: true,
  coach: true,
  reminderTime: '18:00',
  smartTime: true,
  maxPerDay: 2,
  quietStart: '22:00',
  quietEnd: '08:00',
});

const KEYS = Object.keys(coachNotificationPrefsSchema.shape) as (keyof NotificationPrefs)[];

/** The notice settings as they hold: what was ever set, over the defaults. */
export const noticePrefs = (state: Settings): NotificationPrefs => ({
  ...DEFAULT_NOTIFICATION_PREFS,
  ...notificationPrefsOf(state),
});

/** Changes some of the notice settings; those that were never touched keep following the defaults. */
export const withNoticePrefs = (state: AppState, changes: Partial<NotificationPrefs>): AppState => ({
  ...state,
  notificationPrefs: { ...state.notificationPrefs, ...changes },
});

/** Whether reminders follow the hour at which the user usually trains. A time set by hand alone is a fixed one. */
export function smartTimeOn({ notificationPrefs = {} }: Settings): boolean {
  const { smartTime, reminderTime } = notificationPrefs;
  return smartTime ?? reminderTime === undefined;
}

/** The notice settings that were ever set, as the coach may see and change them. */
export const notificationPrefsOf = ({ notificationPrefs = {} }: Settings): Partial<NotificationPrefs> =>
  givenPrefs(notificationPrefs);

/** Without the keys that hold nothing, which would hide a setting underneath. */
export const givenPrefs = (prefs: CoachNotificationPrefs): Partial<NotificationPrefs> =>
  Object.fromEntries(KEYS.filter((key) => prefs[key] !== undefined).map((key) => [key, prefs[key]]));
