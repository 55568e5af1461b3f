export type ChannelId = 'training' | 'quiet-practice' | 'friends';

export type NotificationChannel = {
  readonly id: ChannelId;
  /** Shown in the phone's settings. */
  readonly name: string;
  readonly isQuiet?: boolean;
};

/** Once at a moment or after some seconds, or every day at a time of the phone's clock. */
export type NotificationTrigger =
  | { readonly atUtc: string }
  | { readonly seconds: number }
  | { readonly hour: number; readonly minute: number };

export type PhoneNotification = {
  /** A new notification takes the place of one of the same name. */
  readonly id: string;
  readonly title: string;
  readonly body?: string;
  readonly data: Readonly<Record<string, unknown>>;
  readonly hasSound: boolean;
  readonly trigger: NotificationTrigger;
  readonly channel: ChannelId;
};

/** A notification that has come, or that the user tapped. */
export type ShownNotification = Pick<PhoneNotification, 'id' | 'data'>;
