import { type CoachNotificationPrefs, coachNotificationPrefsSchema } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import type { NotificationPrefs } from '../../state/records/notices';

const KEYS = Object.keys(coachNotificationPrefsSchema.shape) as (keyof NotificationPrefs)[];

/** The notice settings that were ever set, as the coach may see and change them. */
export const notificationPrefsOf = ({
  notificationPrefs = {},
}: Pick<AppState, 'notificationPrefs'>): Partial<NotificationPrefs> => givenPrefs(notificationPrefs);

/** Without the keys that hold nothing, which would hide a setting underneath. */
export const givenPrefs = (prefs: CoachNotificationPrefs): Partial<NotificationPrefs> =>
  Object.fromEntries(KEYS.filter((key) => prefs[key] !== undefined).map((key) => [key, prefs[key]]));
