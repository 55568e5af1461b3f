import type { NotificationChannel, PhoneNotification, ShownNotification } from './notification-types';

/** The phone as tests know it: what is scheduled, in order, and how the phone behaves. */
export const testPhone = {
  scheduled: [] as PhoneNotification[],
  channels: new Set<string>(),
  isAllowed: true,
  token: 'push-token',
  launchTap: undefined as ShownNotification | undefined,
  /** Runs before each answer; throws or waits as a phone might. */
  answer: async (_call: string): Promise<void> => {},
  reset(): void {
    this.scheduled = [];
    this.channels.clear();
    this.isAllowed = true;
    this.launchTap = undefined;
    this.answer = async () => {};
    taps.clear();
  },
  tap(notification: ShownNotification): void {
    for (const listener of taps) listener(notification);
  },
};

const taps = new Set<(notification: ShownNotification) => void>();

export async function scheduledIds(): Promise<string[]> {
  await testPhone.answer('list');
  return testPhone.scheduled.map(({ id }) => id);
}

export async function scheduleNotification(notification: PhoneNotification): Promise<void> {
  await testPhone.answer(`schedule ${notification.id}`);
  testPhone.scheduled = [...testPhone.scheduled.filter(({ id }) => id !== notification.id), notification];
}

export async function cancelNotification(id: string): Promise<void> {
  await testPhone.answer(`cancel ${id}`);
  testPhone.scheduled = testPhone.scheduled.filter((each) => each.id !== id);
}

export async function cancelAllNotifications(): Promise<void> {
  await testPhone.answer('cancel all');
  testPhone.scheduled = [];
}

export const notificationsAllowed = async (): Promise<boolean> => testPhone.isAllowed;
export const askForNotifications = async (): Promise<boolean> => testPhone.isAllowed;

export async function setChannel({ id }: NotificationChannel): Promise<void> {
  testPhone.channels.add(id);
}

export function showWhileOpen(_hasSound: (notification: ShownNotification) => boolean): void {}

export function takeLaunchTap(): ShownNotification | undefined {
  const { launchTap } = testPhone;
  testPhone.launchTap = undefined;
  return launchTap;
}

export function onNotificationTap(listener: (notification: ShownNotification) => void): () => void {
  taps.add(listener);
  return () => taps.delete(listener);
}

export const pushToken = async (_projectId: string): Promise<string> => testPhone.token;
