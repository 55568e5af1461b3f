import type { CoachNoticeRecord } from '@velmo/contracts';
import type { NudgeRecord } from '@velmo/training-engine';
import type { ChangedForNow } from './records/changed-for-now';
import type {
  CoachNotice,
  FriendAvailabilityCache,
  NoticeEngagement,
  NotificationPrefs,
} from './records/notices';
import { stateKeys } from './state-key';

/** Notices, and what the app keeps of the community. */
export type NoticesState = {
  readonly notifications: boolean;
  /** What was ever set. */
  readonly notificationPrefs?: Partial<NotificationPrefs>;
  readonly noticeEngagement?: NoticeEngagement;
  /** When the notice of a finished workout was scheduled, by notice id: it comes only once. */
  readonly trainingNoticeReceipts?: Readonly<Record<string, string>>;
  /** Those that wait for their time. */
  readonly coachNotices?: readonly CoachNotice[];
  /** Food and notices that were changed for some time. */
  readonly changedForNow?: readonly ChangedForNow[];
  readonly coachNoticeLog?: readonly CoachNoticeRecord[];
  /** One a day. */
  readonly nudgeLog?: readonly NudgeRecord[];
  readonly friendAvailabilityCache?: FriendAvailabilityCache;
  /** The shared session in which the user shows their progress. */
  readonly togetherSessionId?: string;
  /** When that one ends. */
  readonly togetherEndsAt?: string;
};

export const noticesKeys = stateKeys<NoticesState>({
  notifications: { kind: 'switch' },
  notificationPrefs: { kind: 'record?' },
  noticeEngagement: { kind: 'record?', stored: 'record' },
  trainingNoticeReceipts: { kind: 'record?', stored: 'record' },
  coachNotices: { kind: 'records?' },
  changedForNow: {
    kind: 'records?',
    isSound: ({ id, name, endsAtUtc, was, became, noticeIds }) =>
      Boolean(id && name?.ar && endsAtUtc && was && became) && Array.isArray(noticeIds),
  },
  coachNoticeLog: { kind: 'records?' },
  nudgeLog: { kind: 'records?', stored: 'record' },
  friendAvailabilityCache: { kind: 'record?' },
  togetherSessionId: { kind: 'text?' },
  togetherEndsAt: { kind: 'text?' },
});
