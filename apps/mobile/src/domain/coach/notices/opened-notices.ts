import type { ShownNotification } from '../../../device/notification-types';
import { onNotificationTap, showWhileOpen, takeLaunchTap } from '../../../device/notifications';
import { ALLOWED_NOTICE_PATHS, type NoticePath } from '../../../state/records/notices';

type Listener = (noticeId: string, openedAtUtc: string) => void;

const MOST_WAITING = 20;
const SOUNDING_PATHS: readonly unknown[] = ['/friends', '/recovery'];

const listeners = new Set<Listener>();
/** Taps that came before the app had its data. */
let waiting: readonly (readonly [noticeId: string, openedAtUtc: string])[] = [];

/** Only what can't wait makes a sound while the app is open. */
showWhileOpen(({ id, data }) => id === 'velmo-rest-timer' || SOUNDING_PATHS.includes(data.url));

/** Tells of each notice that the user opens, with those that nobody has heard of yet. Returns what ends it. */
export function onTrainingNoticeOpened(listener: Listener): () => void {
  listeners.add(listener);
  const missed = waiting;
  waiting = [];
  for (const entry of missed) listener(...entry);
  return () => listeners.delete(listener);
}

/** Opens the screen that a tapped notification names, beginning with the tap that opened the app. */
export function observeTrainingAlerts(navigate: (path: NoticePath) => void): () => void {
  const follow = (notification: ShownNotification) => {
    emitOpened(notification);
    const path = ALLOWED_NOTICE_PATHS.find((each) => each === notification.data.url);
    if (path) navigate(path);
  };
  const launchTap = takeLaunchTap();
  if (launchTap) follow(launchTap);
  return onNotificationTap(follow);
}

/** The notice that a notification shows; practice reminders and rest alerts are none. */
export function openedNoticeId({ id, data }: ShownNotification): string | undefined {
  if (typeof data.noticeId === 'string' && data.noticeId) return data.noticeId;
  const start = id.indexOf(':') + 1;
  return id.startsWith('velmo-training-') && start > 0 ? id.slice(start) || undefined : undefined;
}

function emitOpened(notification: ShownNotification): void {
  const noticeId = openedNoticeId(notification);
  if (!noticeId) return;
  const openedAtUtc = new Date().toISOString();
  if (listeners.size === 0) waiting = [...waiting, [noticeId, openedAtUtc] as const].slice(-MOST_WAITING);
  for (const listener of listeners) listener(noticeId, openedAtUtc);
}
