import { MS_PER_DAY } from '@velmo/contracts';
import type { NoticeEngagement, NoticeLogEntry, TrainingNotice } from '../../../state/records/notices';

// What was scheduled counts as shown once its time has come; what the user opens is stamped.

const NOTHING: NoticeEngagement = Object.freeze({ scheduled: [], delivered: [] });
const LONGEST_LOG = 120;
const LOG_DAYS = 60;

/** What a notice is about, as its id tells: "workout-2025-03-07" is a "workout-day". */
export function kindOf(id: string): string {
  if (id.startsWith('return')) return 'return';
  const [subject = id] = id.split(/[-:]/);
  return subject === 'workout' ? 'workout-day' : subject;
}

/** Whether the phone was told of a notice in time, and so has shown it by now. */
export const wasShown = (
  { scheduled, delivered }: NoticeEngagement = NOTHING,
  notice: Timed,
  now: string,
): boolean =>
  Date.parse(notice.atUtc) <= Date.parse(now) && (isAmong(scheduled, notice) || isAmong(delivered, notice));

/** The log after the phone has been told what to show; the same record where nothing has changed. */
export function noteScheduled(
  engagement: NoticeEngagement = NOTHING,
  notices: readonly Pick<TrainingNotice, 'id' | 'atUtc'>[],
  now: string,
): NoticeEngagement {
  const { scheduled, delivered } = engagement;
  const due = scheduled.filter(
    (entry) => Date.parse(entry.atUtc) <= Date.parse(now) && !isAmong(delivered, entry),
  );
  const isSameList =
    notices.length === scheduled.length &&
    notices.every((notice, index) => scheduled[index] && isSameNotice(notice, scheduled[index]));
  if (isSameList && due.length === 0) return engagement;
  return {
    ...engagement,
    scheduled: notices.map(({ id, atUtc }) => ({ id, kind: kindOf(id), atUtc })),
    delivered: due.length > 0 ? trimmedLog([...delivered, ...due], now) : delivered,
  };
}

/** The log after the user opened a notice; the same record where it was open already. */
export function noteOpened(
  engagement: NoticeEngagement = NOTHING,
  id: string,
  openedAtUtc: string,
): NoticeEngagement {
  const { scheduled, delivered } = engagement;
  const isShown = (entry: NoticeLogEntry) =>
    entry.id === id && Date.parse(entry.atUtc) <= Date.parse(openedAtUtc);
  // Some ids come again and again: an earlier one, opened or not, mustn't take the place of today's.
  const due = scheduled.find((entry) => isShown(entry) && !isAmong(delivered, entry));
  const shown = due ? undefined : delivered.findLast(isShown);
  if (shown?.openedAtUtc) return engagement;
  if (shown) {
    const opened = { ...shown, openedAtUtc };
    return { ...engagement, delivered: delivered.map((entry) => (entry === shown ? opened : entry)) };
  }
  const atUtc = due?.atUtc ?? openedAtUtc;
  const opened = { id, kind: kindOf(id), atUtc, openedAtUtc };
  return { ...engagement, delivered: trimmedLog([...delivered, opened], openedAtUtc) };
}

/** The log in which the reminder of a workout counts as opened once its workout was done, however the app was opened. */
export function withHeeded(
  engagement: NoticeEngagement | undefined,
  trained: ReadonlySet<string>,
): NoticeEngagement | undefined {
  const isHeeded = ({ id, openedAtUtc }: NoticeLogEntry) =>
    !openedAtUtc && kindOf(id) === 'workout-day' && trained.has(id.slice('workout-'.length));
  return (
    engagement && {
      ...engagement,
      delivered: engagement.delivered.map((entry) =>
        isHeeded(entry) ? { ...entry, openedAtUtc: entry.atUtc } : entry,
      ),
    }
  );
}

/** Lifts the pause of a kind: only what comes later counts again. */
export const resumeKind = (
  engagement: NoticeEngagement = NOTHING,
  kind: string,
  at: string,
): NoticeEngagement => ({ ...engagement, resumed: { ...engagement.resumed, [kind]: at } });

type Timed = Pick<NoticeLogEntry, 'id' | 'atUtc'>;
const isSameNotice = (a: Timed, b: Timed): boolean => a.id === b.id && a.atUtc === b.atUtc;
const isAmong = (entries: readonly Timed[], entry: Timed): boolean =>
  entries.some((each) => isSameNotice(each, entry));

/** What is offered once in a life, or once for each set of photos, would come again if it were forgotten. */
const isSaidOnce = ({ id }: Timed): boolean => /^physique-(first|strength)/.test(id);

function trimmedLog(entries: readonly NoticeLogEntry[], now: string): NoticeLogEntry[] {
  const isRecent = ({ atUtc }: Timed) => Date.parse(now) - Date.parse(atUtc) <= LOG_DAYS * MS_PER_DAY;
  const sorted = [...entries].sort((a, b) => Date.parse(a.atUtc) - Date.parse(b.atUtc));
  const latest = new Set(sorted.filter(isRecent).slice(-LONGEST_LOG));
  return sorted.filter((entry) => latest.has(entry) || isSaidOnce(entry));
}
