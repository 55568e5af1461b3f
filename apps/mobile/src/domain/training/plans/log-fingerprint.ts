import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { inSlices } from '../../basics/in-slices';

/** The log asked about last, with a number for each set. The next one differs in a few, and only these are read. */
let last: PrintedLog = { sets: [], prints: [] };
type PrintedLog = { readonly sets: readonly SetEvent[]; readonly prints: readonly number[] };

/** Changes with every set that is added, changed or removed. */
export function logFingerprint(sets: readonly SetEvent[]): string {
  const known = last;
  let sum = 0;
  const prints = sets.map((set, place) => {
    const print = printAt(place, set, known);
    sum += print;
    return print;
  });
  last = { sets, prints };
  return `${sets.length}:${sum}`;
}

/** Reads a log with pauses. Its fingerprint then takes no time, which years of sets would hold up the screen for. */
export async function readLogAhead(sets: readonly SetEvent[]): Promise<void> {
  const known = last;
  if (known.sets === sets) return;
  let place = 0;
  last = { sets, prints: await inSlices(sets, (set) => printAt(place++, set, known)) };
}

const printAt = (place: number, set: SetEvent, known: PrintedLog): number =>
  (known.sets[place] === set ? known.prints[place] : undefined) ?? printOf(set);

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
