import { groupBy, type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import { countMessage, pluralMessage } from '@velmo/localisation';
import type { NoticeEngagement, NoticeLogEntry } from '../../../state/records/notices';
import { kindOf } from './notice-engagement';

/** A kind that the user keeps ignoring, and until when it is left alone. */
export type NoticePause = {
  readonly kind: string;
  readonly ignoredInARow: number;
  readonly untilUtc: string;
  readonly reason: LocalizedText;
};

export type NoticeRelevance = {
  readonly paused: ReadonlyMap<string, NoticePause>;
  /** The user ignores most of them: one a day is enough. */
  readonly tired: boolean;
  readonly recentIds: ReadonlySet<string>;
  readonly recentKinds: ReadonlySet<string>;
  readonly recentFindings: ReadonlySet<string>;
};

/** A notice that nobody opens for so long was ignored. */
export const IGNORE_AFTER_MS = MS_PER_DAY;
/** So many ignored ones of a kind pause it. */
export const IGNORED_IN_A_ROW = 3;

const RECENT_ID_MS = 8 * MS_PER_DAY;
const RECENT_KIND_MS = 2 * MS_PER_DAY;
/** What stays as it is for weeks, such as too little vitamin D or lifts that stand still, is news once in a while. */
const RECENT_FINDING_MS = 27 * MS_PER_DAY;
const FINDING =
  /^(recovery|plateau|nutrition-protein|cardio-target|(?:imbalance|muscle-gap|nutrition-micro|nutrition-quality)-.+(?=-\d{4}-\d\d-\d\d$))/;
/** Comes once, after a workout. */
const NEVER_PAUSED = 'completed';
/** Their ids come back by themselves. */
const REPEATABLE_KINDS: readonly string[] = [NEVER_PAUSED, 'return'];

type PauseRule = { readonly days: number; readonly mostDays: number };
const PAUSE_OF_REMINDERS: PauseRule = { days: 2, mostDays: 4 };
const PAUSE_OF_OTHERS: PauseRule = { days: 7, mostDays: 28 };

const TIRED_LOOKBACK = 8;
const TIRED_IGNORED = 6;

const LATE_PRIORITY = 4;
const ROTATION_PENALTY = 3;

/** What the user's way with earlier notices says about the next ones. */
export function relevanceOf(engagement: NoticeEngagement | undefined, now: string): NoticeRelevance {
  const nowMs = Date.parse(now);
  const ageMs = ({ atUtc }: NoticeLogEntry) => nowMs - Date.parse(atUtc);
  const past = (engagement?.delivered ?? []).filter((entry) => ageMs(entry) >= 0);
  const newerThan = (ms: number) => past.filter((entry) => ageMs(entry) < ms);
  const settled = past.filter(
    (entry) => entry.kind !== NEVER_PAUSED && (entry.openedAtUtc || ageMs(entry) >= IGNORE_AFTER_MS),
  );
  const pauses = [...groupBy(settled, ({ kind }) => kind)].flatMap(([kind, entries]) => {
    const resumedAt = engagement?.resumed?.[kind];
    const pause = pauseOf(
      kind,
      resumedAt ? entries.filter(({ atUtc }) => Date.parse(atUtc) > Date.parse(resumedAt)) : entries,
    );
    return pause && nowMs < Date.parse(pause.untilUtc) ? [pause] : [];
  });
  return {
    paused: new Map(pauses.map((pause) => [pause.kind, pause])),
    tired: isTired(settled.slice(-TIRED_LOOKBACK)),
    recentIds: new Set(newerThan(RECENT_ID_MS).map(({ id }) => id)),
    recentKinds: new Set(newerThan(RECENT_KIND_MS).map(({ kind }) => kind)),
    recentFindings: new Set(newerThan(RECENT_FINDING_MS).flatMap(({ id }) => findingOf(id) ?? [])),
  };
}

/** Whether a notice may come: its kind isn't paused, and it hasn't just been there. */
export function isRelevant(id: string, { paused, recentIds, recentFindings }: NoticeRelevance): boolean {
  const kind = kindOf(id);
  if (kind === NEVER_PAUSED) return true;
  if (recentFindings.has(findingOf(id) ?? '')) return false;
  return !paused.has(kind) && (REPEATABLE_KINDS.includes(kind) || !recentIds.has(id));
}

/** Lets other kinds come first after one that was just there, unless it matters most. */
export const rotationPenalty = (id: string, priority: number, { recentKinds }: NoticeRelevance): number =>
  priority >= LATE_PRIORITY && recentKinds.has(kindOf(id)) ? ROTATION_PENALTY : 0;

/** Names what a notice found, whenever it did. */
const findingOf = (id: string): string | undefined => FINDING.exec(id)?.[1];

const IGNORED_NOTICES = { few: '{count} تنبيهات', other: '{count} تنبيه' };

function pauseOf(kind: string, settled: readonly NoticeLogEntry[]): NoticePause | undefined {
  const last = settled.at(-1);
  const ignoredInARow = settled.length - 1 - settled.findLastIndex(({ openedAtUtc }) => openedAtUtc);
  if (!last || ignoredInARow < IGNORED_IN_A_ROW) return undefined;
  const { days, mostDays } = kind === 'workout-day' ? PAUSE_OF_REMINDERS : PAUSE_OF_OTHERS;
  const pauseDays = Math.min(mostDays, days * 2 ** (ignoredInARow - IGNORED_IN_A_ROW));
  return {
    kind,
    ignoredInARow,
    untilUtc: new Date(Date.parse(last.atUtc) + pauseDays * MS_PER_DAY).toISOString(),
    reason: {
      ar: `آخر ${pluralMessage(ignoredInARow, IGNORED_NOTICES, 'ar-EG')} من النوع ده ما اتفتحوش، فهنريّحك منه ${countMessage('days', pauseDays, 'ar-EG')}.`,
      en: `You didn't open the last ${ignoredInARow} of these, so they're paused for ${countMessage('days', pauseDays, 'en')}.`,
    },
  };
}

const isTired = (last: readonly NoticeLogEntry[]): boolean => {
  const ignored = last.map(({ openedAtUtc }) => !openedAtUtc);
  return (
    last.length === TIRED_LOOKBACK &&
    ignored.filter(Boolean).length >= TIRED_IGNORED &&
    ignored.slice(-IGNORED_IN_A_ROW).every(Boolean)
  );
};
