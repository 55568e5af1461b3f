import type {
  AvailabilitySlot,
  CoachNoticePath,
  CoachNoticeRecord,
  CoachNoticeTopic,
  CoachNotificationPrefs,
  LocalizedText,
} from '@velmo/contracts';

/** Which notices come, and when. The state holds only what was ever set. */
export type NotificationPrefs = {
  readonly [Field in keyof CoachNotificationPrefs]-?: Exclude<CoachNotificationPrefs[Field], undefined>;
};

/** The screens that a tap on a notification may open. Its data comes from outside: anything else is passed over. */
export const ALLOWED_NOTICE_PATHS = [
  '/training',
  '/progress',
  '/recovery',
  '/recommendations',
  '/food',
  '/',
  '/friends',
  '/workout',
  '/physique',
  '/coach',
  '/pelvic-floor',
] as const;
export type NoticePath = (typeof ALLOWED_NOTICE_PATHS)[number];

/** A notice that the phone shows by itself. */
export type TrainingNotice = {
  /** Begins with the notice's kind, such as "return", whose weight and reason `domain/coach/notices/notice-kinds.ts` tells. */
  readonly id: string;
  readonly atUtc: string;
  /** The screen that a tap opens. */
  readonly path: NoticePath;
  /** The switch that silences it; without one it counts as "workout". */
  readonly category?:
    | 'workout'
    | 'recovery'
    | 'nutrition'
    | 'weekly'
    | 'progress'
    | 'motivation'
    | 'hydration'
    | 'social';
  readonly title: LocalizedText;
  readonly body: LocalizedText;
  /** Why it comes; for the settings, never on the lock screen. */
  readonly reason?: LocalizedText;
};

export type NoticeLogEntry = {
  readonly id: string;
  /** What the notice's id begins with, such as "workout-day". */
  readonly kind: string;
  readonly atUtc: string;
  readonly openedAtUtc?: string;
};

/** Which notices were planned and shown, and which the user opened. */
export type NoticeEngagement = {
  /** What the phone was last told to show. */
  readonly scheduled: readonly NoticeLogEntry[];
  /** Oldest first. */
  readonly delivered: readonly NoticeLogEntry[];
  /** When the user lifted the pause of a kind. */
  readonly resumed?: Readonly<Record<string, string>>;
};

/** A message of the coach that waits for its time. */
export type CoachNotice = {
  readonly id: string;
  readonly topic: CoachNoticeTopic;
  readonly title: LocalizedText;
  readonly body: LocalizedText;
  /** The screen that a tap opens. */
  readonly path: CoachNoticePath;
  readonly atUtc: string;
  readonly source: CoachNoticeRecord['source'];
  readonly createdAtUtc: string;
  readonly reason: LocalizedText;
};

/** When friends can train, as they last shared it. */
export type FriendAvailabilityCache = {
  readonly savedAtUtc: string;
  readonly friends: readonly {
    readonly userId: string;
    readonly displayName: string;
    readonly timezone: string;
    readonly availability: readonly AvailabilitySlot[];
  }[];
};
