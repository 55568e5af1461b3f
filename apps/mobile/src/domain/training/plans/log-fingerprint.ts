import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { listChange, othersBetween } from '../../../state/list-change';

/**
 * The log asked about last, and how far its sum lies from that of the first one. The next log differs in a few sets, and
 * only these are read: years of them would hold up the first screen.
 */
let last: { readonly sets: readonly SetEvent[]; readonly sum: number } | undefined;

/** Changes with every set that is added, changed or removed. It says nothing to the app's next start. */
export function logFingerprint(sets: readonly SetEvent[]): string {
  last ??= { sets, sum: 0 };
  if (last.sets !== sets) last = { sets, sum: last.sum + difference(last.sets, sets) };
  return `${sets.length}:${last.sum}`;
}

/** So many sets at once are another log: its years aren't read for a number that tells no more. */
const ANOTHER_LOG = 2000;

function difference(before: readonly SetEvent[], after: readonly SetEvent[]): number {
  if (Math.abs(after.length - before.length) > ANOTHER_LOG) return 1;
  const { start, beforeEnd, afterEnd } = listChange(before, after);
  const sumOfPrints = (sets: readonly SetEvent[]) => sets.reduce((sum, set) => sum + printOf(set), 0);
  return (
    sumOfPrints(othersBetween(after, before, start, afterEnd)) -
    sumOfPrints(othersBetween(before, after, start, beforeEnd))
  );
}

/** Changes with every workout that is added, finished or removed. */
export function sessionsFingerprint(sessions: readonly Pick<WorkoutSession, 'id' | 'status'>[]): string {
  let sum = 0;
  for (const { id, status } of sessions) sum += scattered(mix(startOf(id), status === 'active' ? 1 : 0));
  return `${sessions.length}:${sum}`;
}

/**
 * A number below 2^32 for one revision of a set. A change always raises the revision; the moment and the figures tell
 * apart what two devices have changed at once. Texts would have to be read letter by letter, for a second or more.
 */
function printOf({ id, revision, recordedAtUtc, reps, durationSeconds, load, rir, rpe }: SetEvent): number {
  let bits = mix(startOf(id), revision);
  bits = mix(bits, Date.parse(recordedAtUtc));
  bits = mix(bits, thousandths(reps));
  bits = mix(bits, thousandths(durationSeconds));
  bits = mix(bits, thousandths(load.value));
  bits = mix(bits, thousandths(rir));
  bits = mix(bits, thousandths(rpe));
  return scattered(bits);
}

/** The first 32 bits of a UUID. */
const startOf = (id: string): number => Number.parseInt(id, 16);

const mix = (bits: number, value: number): number => Math.imul(bits ^ value, 16_777_619);

/** Every bit comes to depend on every other; else two changes could cancel each other in the sum. */
function scattered(bits: number): number {
  const half = Math.imul(bits ^ (bits >>> 16), 0x85eb_ca6b);
  const whole = Math.imul(half ^ (half >>> 13), 0xc2b2_ae35);
  return (whole ^ (whole >>> 16)) >>> 0;
}

const thousandths = (value: number | null): number => (value === null ? -1 : value * 1000);
