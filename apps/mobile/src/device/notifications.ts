import * as phone from 'expo-notifications';
import type {
  NotificationChannel,
  NotificationTrigger,
  PhoneNotification,
  ShownNotification,
} from './notification-types';

export async function scheduledIds(): Promise<string[]> {
  return (await phone.getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier);
}

export const scheduleNotification = async (notification: PhoneNotification): Promise<void> => {
  const { id: identifier, title, body, data, hasSound, trigger, channel } = notification;
  await phone.scheduleNotificationAsync({
    identifier,
    content: {
      title,
      data: { ...data },
      ...(body !== undefined && { body }),
      // Without a word on it, a phone takes its own sound.
      sound: hasSound && 'default',
    },
    trigger: { ...triggerFor(trigger), channelId: channel },
  });
};

function triggerFor(trigger: NotificationTrigger) {
  const { DATE, DAILY, TIME_INTERVAL } = phone.SchedulableTriggerInputTypes;
  if ('atUtc' in trigger) return { type: DATE, date: new Date(trigger.atUtc) } as const;
  if ('seconds' in trigger) return { type: TIME_INTERVAL, seconds: trigger.seconds } as const;
  return { type: DAILY, hour: trigger.hour, minute: trigger.minute } as const;
}

export const cancelNotification = (id: string): Promise<void> => phone.cancelScheduledNotificationAsync(id);

export const cancelAllNotifications = (): Promise<void> => phone.cancelAllScheduledNotificationsAsync();

export const notificationsAllowed = async (): Promise<boolean> => (await phone.getPermissionsAsync()).granted;

/** Asks the user, once; answers at once when they have decided. */
export const askForNotifications = async (): Promise<boolean> =>
  (await phone.requestPermissionsAsync()).granted;

export async function setChannel({ id, name, isQuiet = false }: NotificationChannel): Promise<void> {
  const { DEFAULT, LOW } = phone.AndroidImportance;
  await phone.setNotificationChannelAsync(id, { name, importance: isQuiet ? LOW : DEFAULT });
}

/** Without this, nothing shows while the app is open. */
export function showWhileOpen(hasSound: (notification: ShownNotification) => boolean): void {
  phone.setNotificationHandler({
    handleNotification: async ({ request }) => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: hasSound(shownOf(request)),
      shouldSetBadge: false,
    }),
  });
}

/** The notification whose tap opened the app; it is told once. */
export function takeLaunchTap(): ShownNotification | undefined {
  const response = phone.getLastNotificationResponse();
  if (!response) return undefined;
  phone.clearLastNotificationResponse();
  return shownOf(response.notification.request);
}

export function onNotificationTap(listener: (notification: ShownNotification) => void): () => void {
  const subscription = phone.addNotificationResponseReceivedListener(({ notification }) =>
    listener(shownOf(notification.request)),
  );
  return () => subscription.remove();
}

const shownOf = ({ identifier, content }: phone.NotificationRequest): ShownNotification => ({
  id: identifier,
  data: content.data ?? {},
});

/** What the server sends pushes to. */
export const pushToken = async (projectId: string): Promise<string> =>
  (await phone.getExpoPushTokenAsync({ projectId })).data;
