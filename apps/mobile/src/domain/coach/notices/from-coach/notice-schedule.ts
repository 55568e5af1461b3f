/*
 * Finds the moment at which a message from the coach may come, or names the rule that stands
 * against it. A request is first checked for permission, text and a readable time. The wished time
 * is then moved out of the quiet hours, held against the limits per week and topic, and pushed on
 * day by day until the day and the gap allow it. All inputs come with the request and nothing is
 * stored, so the caller has to pass the recent notices and record the new one.
 */
import {
  COACH_NOTICE_POLICY,
  COACH_NOTICE_TEXT_BLOCK,
  type CoachNoticeRecord,
  type LocalizedText,
  MS_PER_DAY,
  MS_PER_HOUR,
  shiftDate,
} from '@velmo/contracts';
import type { CoachNotice, NotificationPrefs } from '../../../../state/records/notices';
import { clockMinutes, isQuiet } from '../../../basics/clock/clock-minutes';
import { localTimeOn, wall } from '../../../basics/clock/wall-clock';

export type CoachNoticeRequest = Pick<CoachNotice, 'topic' | 'title' | 'body' | 'path' | 'source'> & {
  /** Null for the usual time of day. */
  readonly delayHours: number | null;
  /**
   * The instant from which delays are counted; one that can't be parsed is refused.
   */
  readonly now: string;
  /**
   * Decides what counts as a day, as the usual time and as quiet hours.
   */
  readonly timezone: string;
  /** Whether the app may send notices at all. */
  readonly enabled: boolean;
  /**
   * Whatever is left out falls back to the policy, each field by itself.
   */
  readonly prefs?: Partial<Pick<NotificationPrefs, 'coach' | 'quietStart' | 'quietEnd'>> | undefined;
  /** The coach notices already sent or waiting. */
  readonly recent?: readonly Pick<CoachNoticeRecord, 'topic' | 'atUtc'>[] | undefined;
  readonly id?: string | undefined;
  readonly reason?: LocalizedText | undefined;
};

export type CoachNoticeIssue =
  | 'NOTIFICATIONS_OFF'
  | 'COACH_NOTICES_OFF'
  | 'NOTICE_TEXT'
  | 'NOTICE_TIME'
  | 'RATE_LIMITED_WEEK'
  | 'TOPIC_COOLDOWN'
  | 'RATE_LIMITED_DAY';

/**
 * The caller has to check ok before it can read the notice or the issue.
 */
export type ScheduledCoachNotice =
  | { readonly ok: true; readonly notice: CoachNotice }
  | { readonly ok: false; readonly issue: CoachNoticeIssue };

/**
 * Times are parsed once, so that distances are plain subtraction.
 */
type RecentNotice = { readonly topic: string; readonly atMs: number };

const LONGEST_TITLE = 60;
const LONGEST_BODY = 200;
/** A notice for today needs at least so much time before it. */
const LEAST_LEAD_MS = MS_PER_HOUR / 2;
/**
 * Five minutes. Shorter, zero and negative delays are raised to it.
 */
const SHORTEST_DELAY_MS = MS_PER_HOUR / 12;
/**
 * Three moves make four tries: the wished day and the three after it.
 */
const MOST_MOVES = 3;

const USUAL_REASON: LocalizedText = {
  ar: 'رسالة من كيفو عن تعديل وافقت عليه.',
  en: 'A message from Kivo about a change you agreed to.',
};

/** Finds the time of a message from the coach: never in quiet hours, and never one too many. */
export function scheduleCoachNotice(request: CoachNoticeRequest): ScheduledCoachNotice {
  const refusal = refusalOf(request);
  if (refusal) return { ok: false, issue: refusal };
  // An entry whose time can't be read is dropped, as it could be placed neither on a day nor at a
  // distance.
  const recent = (request.recent ?? [])
    .map(({ topic, atUtc }): RecentNotice => ({ topic, atMs: Date.parse(atUtc) }))
    .filter(({ atMs }) => !Number.isNaN(atMs));
  // Quiet hours come before the limits, so week and topic are measured from a time at which the
  // notice could really come.
  const wishedMs = outOfQuietHours(wishedTime(request), request);
  const issue = crowdingOf(request.topic, wishedMs, recent);
  if (issue) return { ok: false, issue };
  const atMs = freeTime(wishedMs, recent, request);
  return atMs === undefined
    ? { ok: false, issue: 'RATE_LIMITED_DAY' }
    : { ok: true, notice: noticeAt(atMs, request) };
}

/** What the log of recent notices keeps of one. */
export const coachNoticeRecord = ({ id, topic, atUtc, source }: CoachNotice): CoachNoticeRecord => ({
  id: id.slice(0, 80),
  topic,
  atUtc,
  source,
});

/**
 * The first rule broken is the one reported, so the order is part of the answer: with all notices
 * off, the coach setting isn't mentioned.
 */
function refusalOf({ enabled, prefs, title, body, now }: CoachNoticeRequest): CoachNoticeIssue | undefined {
  if (!enabled) return 'NOTIFICATIONS_OFF';
  if (prefs?.coach === false) return 'COACH_NOTICES_OFF';
  if (!isFit(title, LONGEST_TITLE) || !isFit(body, LONGEST_BODY)) return 'NOTICE_TEXT';
  // Everything after this counts on a valid now.
  return Number.isNaN(Date.parse(now)) ? 'NOTICE_TIME' : undefined;
}

/**
 * Both languages must pass, whichever one the user reads. The length is that of the untrimmed
 * text.
 */
const isFit = ({ ar, en }: LocalizedText, longest: number): boolean =>
  [ar, en].every(
    (text) => text.trim() !== '' && text.length <= longest && !COACH_NOTICE_TEXT_BLOCK.test(text),
  );

function wishedTime({ now, delayHours, timezone }: CoachNoticeRequest): number {
  const nowMs = Date.parse(now);
  if (delayHours !== null) return nowMs + Math.max(SHORTEST_DELAY_MS, delayHours * MS_PER_HOUR);
  const { day } = wall(nowMs, timezone);
  const todayMs = usualTimeOn(day, timezone);
  // Exactly half an hour is not enough. At 09:20 local time a ten o'clock notice still comes
  // today; at 09:40 it waits for tomorrow.
  return todayMs - nowMs > LEAST_LEAD_MS ? todayMs : usualTimeOn(shiftDate(day, 1), timezone);
}

/**
 * Worked out anew for each day instead of adding 24 hours, so the local clock holds when summer
 * time begins or ends.
 */
const usualTimeOn = (day: string, timezone: string): number =>
  Date.parse(localTimeOn(day, timezone, COACH_NOTICE_POLICY.defaultLocalTime));

/** The same moment, or the end of the quiet hours that it falls into. */
function outOfQuietHours(atMs: number, { prefs, timezone }: CoachNoticeRequest): number {
  const start = prefs?.quietStart ?? COACH_NOTICE_POLICY.defaultQuietStart;
  const end = prefs?.quietEnd ?? COACH_NOTICE_POLICY.defaultQuietEnd;
  const { day, hhmm } = wall(atMs, timezone);
  // Clocks are compared as text, which works because hours and minutes have two digits each.
  const isOverMidnight = start > end;
  if (!isQuiet(clockMinutes(hhmm), { quietStart: start, quietEnd: end })) return atMs;
  // With quiet hours from 23:00 to 07:00, 23:30 moves to 07:00 of the next day, while 02:00 moves
  // to 07:00 of the same day.
  const endsTomorrow = isOverMidnight && hhmm >= start;
  return Date.parse(localTimeOn(endsTomorrow ? shiftDate(day, 1) : day, timezone, end));
}

/**
 * These two limits refuse outright, where the limit per day and the gap make freeTime look for a
 * later day.
 */
function crowdingOf(
  topic: string,
  atMs: number,
  recent: readonly RecentNotice[],
): CoachNoticeIssue | undefined {
  const { perWeek, topicCooldownDays } = COACH_NOTICE_POLICY;
  const within = (days: number) => recent.filter((notice) => isNear(notice, atMs, days * MS_PER_DAY));
  // Counts seven days to both sides, so notices that are still waiting weigh as much as those
  // already sent.
  if (within(7).length >= perWeek) return 'RATE_LIMITED_WEEK';
  return within(topicCooldownDays).some((notice) => notice.topic === topic) ? 'TOPIC_COOLDOWN' : undefined;
}

/**
 * Works in both directions, and a distance of exactly the limit is far enough.
 */
const isNear = (notice: RecentNotice, atMs: number, ms: number): boolean => Math.abs(notice.atMs - atMs) < ms;

/** The first free time from a moment on; undefined when the next days are taken too. */
function freeTime(
  wishedMs: number,
  recent: readonly RecentNotice[],
  request: CoachNoticeRequest,
): number | undefined {
  const { timezone } = request;
  const { perDay, minGapHours } = COACH_NOTICE_POLICY;
  let atMs = wishedMs;
  for (let moves = 0; moves <= MOST_MOVES; moves++) {
    const { day } = wall(atMs, timezone);
    // Counted by the user's calendar day, not by 24 hours; the gap below covers notices on either
    // side of midnight.
    const sameDay = recent.filter((notice) => wall(notice.atMs, timezone).day === day);
    const hasGap = !recent.some((notice) => isNear(notice, atMs, minGapHours * MS_PER_HOUR));
    if (sameDay.length < perDay && hasGap) return atMs;
    // Goes to the usual time of the next day, not to the clock that was wished for. The user's own
    // quiet hours may cover that time, so it is checked again.
    atMs = outOfQuietHours(usualTimeOn(shiftDate(day, 1), timezone), request);
  }
  return undefined;
}

function noticeAt(atMs: number, request: CoachNoticeRequest): CoachNotice {
  const { id, topic, title, body, path, source, now, reason = USUAL_REASON } = request;
  // Without an id given, the topic and the second of now make one, so two requests on one topic
  // within the same second share it.
  return {
    id: id ?? `coach-${topic}-${Math.floor(Date.parse(now) / 1000).toString(36)}`,
    topic,
    title,
    body,
    path,
    atUtc: new Date(atMs).toISOString(),
    source,
    createdAtUtc: now,
    reason,
  };
}
