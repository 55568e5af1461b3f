import * as z from 'zod/mini';
import { clockTime, closedRecord, dateTime, text } from '../ground/schema';

/** What a message that the coach sends later may be about. */
export const COACH_NOTICE_TOPICS = Object.freeze([
  'checkin',
  'workout',
  'recovery',
  'nutrition',
  'progress',
  'physique',
  'motivation',
] as const);
export type CoachNoticeTopic = (typeof COACH_NOTICE_TOPICS)[number];

/** The only screens that a coach notice may open. */
export const COACH_NOTICE_PATHS = Object.freeze([
  '/coach',
  '/training',
  '/progress',
  '/recovery',
  '/food',
  '/physique',
  '/recommendations',
] as const);
export type CoachNoticePath = (typeof COACH_NOTICE_PATHS)[number];

/** How often and when coach notices come. Times are local. */
export const COACH_NOTICE_POLICY = Object.freeze({
  perDay: 1,
  perWeek: 3,
  minGapHours: 20,
  topicCooldownDays: 3,
  /** A notice this late is dropped instead of shown. */
  staleAfterHours: 24,
  /** For a notice that names no delay. */
  defaultLocalTime: '10:00',
  defaultQuietStart: '22:00',
  defaultQuietEnd: '08:00',
  maxQueued: 10,
} as const);

/** Finds links, markup and phone numbers in digits of any script, which no coach notice may hold. */
export const COACH_NOTICE_TEXT_BLOCK = /https?:|www\.|<|>|\{|\}|\+?\p{Nd}[\p{Nd}\s-]{7,}\p{Nd}/iu;

/** The notice settings that were ever set. */
export const coachNotificationPrefsSchema = z.partial(
  closedRecord({
    workout: z.boolean(),
    recovery: z.boolean(),
    nutrition: z.boolean(),
    weekly: z.boolean(),
    progress: z.boolean(),
    motivation: z.boolean(),
    hydration: z.boolean(),
    social: z.boolean(),
    coach: z.boolean(),
    reminderTime: clockTime(),
    /** Remind at the learned usual training time instead of `reminderTime`. */
    smartTime: z.boolean(),
    maxPerDay: z.literal([1, 2]),
    quietStart: clockTime(),
    quietEnd: clockTime(),
  }),
);
export type CoachNotificationPrefs = z.infer<typeof coachNotificationPrefsSchema>;

/** A coach notice as the log of recent ones keeps it. */
export const coachNoticeRecordSchema = closedRecord({
  id: text(1, 80),
  topic: z.enum(COACH_NOTICE_TOPICS),
  /** When it is due. */
  atUtc: dateTime(),
  source: z.enum(['coach_local', 'coach_ai']),
});
export type CoachNoticeRecord = z.infer<typeof coachNoticeRecordSchema>;
