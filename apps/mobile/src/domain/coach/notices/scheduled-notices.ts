import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { formatLocale, localized, toLocaleDigits } from '@velmo/localisation';
import type { ChannelId, PhoneNotification } from '../../../device/notification-types';
import {
  askForNotifications,
  cancelAllNotifications,
  cancelNotification,
  notificationsAllowed,
  scheduledIds,
  scheduleNotification,
  setChannel,
} from '../../../device/notifications';
import { restTimer } from '../../../device/rest-timer';
import type { TrainingNotice } from '../../../state/records/notices';
import { kindOf } from './notice-engagement';
import { StepChain } from './step-chain';

// What the phone is told to show. Each subject has a chain of its own: two calls never mix what they take back and put
// up, and the later one wins.

const TRAINING = 'velmo-training-';
const PELVIC_FLOOR = 'velmo-pelvic-floor:';
const REST_ALERT = 'velmo-rest-timer';
const REST_LABEL = 'Rest · راحة';
/** A phone may refuse a time that has just passed. */
const SOONEST_MS = 1000;

const training = new StepChain();
const quietPractice = new StepChain();
const rest = new StepChain();

const setTrainingChannel = () => setChannel({ id: 'training', name: 'Training' });

type OnScheduled = (notices: readonly TrainingNotice[]) => void;
type Language = { readonly locale: AppLocale; readonly languageTag: string };

/**
 * Puts these notices in the place of all earlier ones, also of those for another user of this phone. Gives the ids of
 * the recaps among them, which come only once: one that waits already is left as it is.
 */
export const scheduleTrainingAlerts = (
  notices: readonly TrainingNotice[],
  locale: AppLocale,
  userKey: string,
  enabled: boolean,
  onScheduled?: OnScheduled,
  languageTag = formatLocale(locale),
): Promise<string[]> =>
  training.add(async () => {
    const put = await replaceTrainingAlerts(enabled ? notices : undefined, userKey, { locale, languageTag });
    onScheduled?.(put);
    return put.map(({ id }) => id).filter((id) => kindOf(id) === 'completed');
  });

/** Gives those that the phone took. Without a list, all are taken back. */
async function replaceTrainingAlerts(
  notices: readonly TrainingNotice[] | undefined,
  userKey: string,
  language: Language,
): Promise<TrainingNotice[]> {
  const prefix = `${TRAINING}${userKey}:`;
  const isOwnRecap = (id: string) => id.startsWith(prefix) && kindOf(id.slice(prefix.length)) === 'completed';
  const known = (await scheduledIds()).filter((id) => id.startsWith(TRAINING));
  const kept = new Set(notices ? known.filter(isOwnRecap) : []);
  for (const id of known) if (!kept.has(id)) await cancelNotification(id);
  if (!notices || !(await notificationsAllowed())) return [];
  await setTrainingChannel();
  const put: TrainingNotice[] = [];
  for (const notice of notices) {
    const id = prefix + notice.id;
    if (kept.has(id) || (await isTaken(alertFor(id, notice, language)))) put.push(notice);
  }
  return put;
}

/** Whether the phone took a notification; one that it refuses doesn't keep the others from coming. */
async function isTaken(notification: PhoneNotification): Promise<boolean> {
  try {
    await scheduleNotification(notification);
    return true;
  } catch {
    // It is missing among what was scheduled, so the next pass tries again.
    return false;
  }
}

function alertFor(
  id: string,
  { id: noticeId, title, body, path, atUtc }: TrainingNotice,
  language: Language,
): PhoneNotification {
  const soonest = Date.now() + SOONEST_MS;
  return {
    id,
    title: shownText(title, language),
    body: shownText(body, language),
    data: { url: path, noticeId },
    hasSound: true,
    trigger: { atUtc: new Date(Math.max(soonest, Date.parse(atUtc))).toISOString() },
    channel: 'training',
  };
}

/** As a screen would show it: a text with a name or a number that somebody typed may mix the digits. */
const shownText = ({ ar, en }: LocalizedText, { locale, languageTag }: Language): string =>
  toLocaleDigits(localized(ar, en, locale, languageTag), locale);

export type DailyTime = { readonly hour: number; readonly minute: number };

/** Reminds of the quiet practice at these times each day, in words that name nothing. Gives how many there are. */
export const schedulePelvicFloorReminders = (
  times: readonly DailyTime[],
  enabled: boolean,
  locale: AppLocale,
  languageTag = formatLocale(locale),
): Promise<number> =>
  quietPractice.add(async () => {
    const known = await scheduledIds();
    for (const id of known.filter((each) => each.startsWith(PELVIC_FLOOR))) await cancelNotification(id);
    if (!enabled || times.length === 0 || !(await notificationsAllowed())) return 0;
    await setChannel({ id: 'quiet-practice', name: 'Quiet practice', isQuiet: true });
    for (const [index, trigger] of times.entries()) {
      await scheduleNotification({
        id: `${PELVIC_FLOOR}${index}`,
        title: shownText({ ar: 'تمرينك الهادي', en: 'Your quiet practice' }, { locale, languageTag }),
        body: shownText(
          {
            ar: 'دقيقتين لنفسك وقت ما تحب.',
            en: "Two minutes for you, whenever you're ready.",
          },
          { locale, languageTag },
        ),
        data: { url: '/pelvic-floor' },
        hasSound: false,
        trigger,
        channel: 'quiet-practice',
      });
    }
    return times.length;
  });

/** Asks the user, if they haven't decided yet. */
export async function requestNotifications(): Promise<boolean> {
  // Android asks only for an app that has a channel.
  await setTrainingChannel();
  return askForNotifications();
}

/** Shows the countdown of a rest, and tells when it is over. */
export async function scheduleRestAlert(seconds: number, title: string): Promise<void> {
  if (seconds < 1) return;
  const endsAtMs = Date.now() + seconds * 1000;
  await queueRestAction(async () => {
    await cancelNotification(REST_ALERT);
    await scheduleNotification({
      id: REST_ALERT,
      title,
      data: { url: '/workout' },
      hasSound: true,
      trigger: { seconds },
      channel: 'training' satisfies ChannelId,
    });
    await restTimer()?.show(endsAtMs, REST_LABEL);
  });
}

export const cancelRestAlert = (): Promise<void> =>
  queueRestAction(async () => {
    await restTimer()?.cancel();
    await cancelNotification(REST_ALERT);
  });

/** Takes everything back, also what was still on its way to the phone. */
export async function cancelNotifications(): Promise<void> {
  await training.settled();
  await queueRestAction(async () => {
    await restTimer()?.cancel();
    await cancelAllNotifications();
  });
}

/** A rest alert that fails is missed, and that is all: the workout goes on. */
const queueRestAction = (step: () => Promise<void>): Promise<void> => rest.add(step).catch(() => undefined);
