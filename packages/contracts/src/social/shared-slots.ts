import { MS_PER_DAY, MS_PER_MINUTE } from '../ground/calendar-days';
import { wallClockMs } from '../ground/time-zone';
import type { AvailabilitySlot } from './social';

const MS_PER_HOUR = 60 * MS_PER_MINUTE;
const STEP_MS = 30 * MS_PER_MINUTE;
const FIRST_STEP_MS = 6 * MS_PER_HOUR;

type Schedule = { readonly timezone: string; readonly availability: readonly AvailabilitySlot[] };

export type SharingFriend = Schedule & { readonly userId: string; readonly sharingAvailability: boolean };

export type SharedSlotOptions = {
  readonly viewerTimezone: string;
  readonly now?: string;
  readonly days?: number;
  readonly minMinutes?: number;
  readonly limit?: number;
};

/** A time in which the same friends are all free. */
export type SharedSlot = {
  readonly startUtc: string;
  readonly endUtc: string;
  /** Their user ids, sorted. */
  readonly available: readonly string[];
  /** How many friends were asked about, sharing their times or not. */
  readonly total: number;
};

type Run = { readonly startMs: number; endMs: number; readonly available: readonly string[] };

/** Whether the person's own slots hold this moment; never where the time zone isn't known here. */
export function availableNow(person: Schedule, now: string = new Date().toISOString()): boolean {
  const clockMs = wallClockMs(person.timezone, Date.parse(now));
  return clockMs !== undefined && freeUntil(person.availability, clockMs) !== undefined;
}

/** The best times of the coming days in which at least two friends are free: most friends first, then soonest. */
export function findSharedSlots(friends: readonly SharingFriend[], options: SharedSlotOptions): SharedSlot[] {
  const { viewerTimezone, now = new Date().toISOString(), days = 7, minMinutes = 45, limit = 5 } = options;
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) return [];

  const sharers = friends.filter((friend) => friend.sharingAvailability && friend.availability.length > 0);
  const today = startOfToday(viewerTimezone, nowMs);
  const runs: Run[] = [];
  for (let day = 0; day < days; day++) runs.push(...runsOfDay(sharers, today + day * MS_PER_DAY, nowMs));

  return runs
    .filter((run) => run.endMs - run.startMs >= minMinutes * MS_PER_MINUTE)
    .sort((a, b) => b.available.length - a.available.length || a.startMs - b.startMs)
    .slice(0, limit)
    .map(({ startMs, endMs, available }) => ({
      startUtc: new Date(startMs).toISOString(),
      endUtc: new Date(endMs).toISOString(),
      available,
      total: friends.length,
    }));
}

/** The midnight that began the viewer's date; that of UTC where the time zone isn't known here. */
function startOfToday(timezone: string, nowMs: number): number {
  const clockMs = wallClockMs(timezone, nowMs) ?? nowMs;
  const midnight = Math.floor(clockMs / MS_PER_DAY) * MS_PER_DAY;
  // Read at noon, since clocks are changed at night.
  const noon = midnight + MS_PER_DAY / 2;
  const offset = (wallClockMs(timezone, noon) ?? noon) - noon;
  return midnight - offset;
}

/** From 06:00 to midnight, each stretch of half hours in which the same two or more friends are free. */
function runsOfDay(sharers: readonly SharingFriend[], dayStartMs: number, nowMs: number): Run[] {
  const runs: Run[] = [];
  for (let startMs = dayStartMs + FIRST_STEP_MS; startMs < dayStartMs + MS_PER_DAY; startMs += STEP_MS) {
    if (startMs < nowMs) continue;
    const available = freeForStep(sharers, startMs);
    if (available.length < 2) continue;
    const last = runs.at(-1);
    if (last?.endMs === startMs && sameIds(last.available, available)) last.endMs += STEP_MS;
    else runs.push({ startMs, endMs: startMs + STEP_MS, available });
  }
  return runs;
}

function freeForStep(sharers: readonly SharingFriend[], startMs: number): string[] {
  // Friends mostly share a few zones, and reading a zone's clock is the costly part.
  const clocks = new Map<string, number | undefined>();
  const clockIn = (timezone: string) => {
    if (!clocks.has(timezone)) clocks.set(timezone, wallClockMs(timezone, startMs));
    return clocks.get(timezone);
  };
  return sharers
    .filter(({ timezone, availability }) => {
      const clockMs = clockIn(timezone);
      return clockMs !== undefined && isFreeBetween(availability, clockMs, clockMs + STEP_MS);
    })
    .map((friend) => friend.userId)
    .sort();
}

function isFreeBetween(availability: readonly AvailabilitySlot[], fromMs: number, untilMs: number): boolean {
  let reachedMs: number | undefined = fromMs;
  while (reachedMs !== undefined && reachedMs < untilMs) reachedMs = freeUntil(availability, reachedMs);
  return reachedMs !== undefined;
}

/** The end of the slot that holds this wall-clock time, or undefined when none does. */
function freeUntil(availability: readonly AvailabilitySlot[], clockMs: number): number | undefined {
  const [day = '', time = ''] = new Date(clockMs).toISOString().split('T');
  const clock = time.slice(0, 5);
  const end = slotsOn(availability, day, new Date(clockMs).getUTCDay())
    .filter((slot) => !slot.unavailable && slot.start <= clock && clock < slot.end)
    .map((slot) => slot.end)
    .sort()
    .at(-1);
  if (end === undefined) return undefined;
  // No slot can end at 24:00, so the last minute of the day stands for it.
  return Date.parse(`${day}T${end}Z`) + (end === '23:59' ? MS_PER_MINUTE : 0);
}

/** The slots given for this very date replace those of its weekday. */
function slotsOn(
  availability: readonly AvailabilitySlot[],
  day: string,
  weekday: number,
): readonly AvailabilitySlot[] {
  const dated = availability.filter((slot) => slot.date === day);
  return dated.length > 0
    ? dated
    : availability.filter((slot) => slot.date === undefined && slot.day === weekday);
}

const sameIds = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((id, index) => id === b[index]);
