import type {
  NotificationChannel,
  NotificationTrigger,
  PhoneNotification,
  ShownNotification,
} from './notification-types';

// A browser schedules nothing by itself: notifications wait in the page, and in its storage for when it is opened again.

const STORAGE_KEY = 'velmo.notifications';
const DAY_MS = 86_400_000;
const LATEST_MS = 3_600_000;
const LONGEST_WAIT_MS = 2 ** 31 - 1;

type Waiting = PhoneNotification & { readonly dueMs: number };

const timers = new Map<string, ReturnType<typeof setTimeout>>();
const taps = new Set<(notification: ShownNotification) => void>();
const waiting = new Map<string, Waiting>(storedNotifications().map((each) => [each.id, each]));
for (const notification of waiting.values()) arm(notification);

export const scheduledIds = async (): Promise<string[]> => [...waiting.keys()];

export async function scheduleNotification(notification: PhoneNotification): Promise<void> {
  hold({ ...notification, dueMs: nextTime(notification.trigger) });
}

export async function cancelNotification(id: string): Promise<void> {
  clearTimeout(timers.get(id));
  timers.delete(id);
  waiting.delete(id);
  store();
}

export async function cancelAllNotifications(): Promise<void> {
  for (const timer of timers.values()) clearTimeout(timer);
  timers.clear();
  waiting.clear();
  store();
}

const browserPermission = (): NotificationPermission =>
  typeof Notification === 'undefined' ? 'denied' : Notification.permission;

export const notificationsAllowed = async (): Promise<boolean> => browserPermission() === 'granted';

export async function askForNotifications(): Promise<boolean> {
  if (browserPermission() !== 'default') return notificationsAllowed();
  return (await Notification.requestPermission()) === 'granted';
}

/** Browsers have one channel. */
export async function setChannel(_channel: NotificationChannel): Promise<void> {}
/** Browsers decide that themselves. */
export function showWhileOpen(_hasSound: (notification: ShownNotification) => boolean): void {}
export const takeLaunchTap = (): ShownNotification | undefined => undefined;

export function onNotificationTap(listener: (notification: ShownNotification) => void): () => void {
  taps.add(listener);
  return () => taps.delete(listener);
}

export async function pushToken(_projectId: string): Promise<string> {
  throw new Error('PUSH_UNAVAILABLE');
}

function hold(notification: Waiting): void {
  clearTimeout(timers.get(notification.id));
  waiting.set(notification.id, notification);
  arm(notification);
  store();
}

function arm(notification: Waiting): void {
  const waitMs = Math.max(0, notification.dueMs - Date.now());
  const timer = setTimeout(
    () => (waitMs > LONGEST_WAIT_MS ? arm(notification) : show(notification)),
    Math.min(waitMs, LONGEST_WAIT_MS),
  );
  timers.set(notification.id, timer);
}

function show(notification: Waiting): void {
  const { id, title, body, data, hasSound, trigger } = notification;
  if ('hour' in trigger) hold({ ...notification, dueMs: nextTime(trigger) });
  else cancelNotification(id);
  if (browserPermission() !== 'granted') return;
  const shown = new Notification(title, { tag: id, silent: !hasSound, ...(body !== undefined && { body }) });
  shown.onclick = () => {
    globalThis.focus();
    for (const listener of taps) listener({ id, data });
  };
}

function nextTime(trigger: NotificationTrigger): number {
  if ('atUtc' in trigger) return Date.parse(trigger.atUtc);
  if ('seconds' in trigger) return Date.now() + trigger.seconds * 1000;
  const today = new Date().setHours(trigger.hour, trigger.minute, 0, 0);
  return today > Date.now() ? today : today + DAY_MS;
}

function store(): void {
  globalThis.localStorage?.setItem(STORAGE_KEY, JSON.stringify([...waiting.values()]));
}

/** What came due long before the page was opened again is no news any more. */
function storedNotifications(): Waiting[] {
  const stored: Waiting[] = JSON.parse(globalThis.localStorage?.getItem(STORAGE_KEY) ?? '[]');
  return stored.flatMap((notification) => {
    if (Date.now() - notification.dueMs < LATEST_MS) return [notification];
    const { trigger } = notification;
    return 'hour' in trigger ? [{ ...notification, dueMs: nextTime(trigger) }] : [];
  });
}
