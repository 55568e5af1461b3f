import type { SetEvent } from '@velmo/contracts';
import { DAY_MS } from '../basics/numbers';
import { createSetEvent } from '../set-log/set-log';

type LoadKg = { readonly loadKg?: number };

let count = 0;

/** A set for tests, with an id of its own and its load in kg. */
export function testSet({
  loadKg,
  ...fields
}: Partial<SetEvent> & Pick<SetEvent, 'exerciseId' | 'occurredAtUtc'> & LoadKg): SetEvent {
  count += 1;
  const set = createSetEvent({
    id: `00000000-0000-4000-8000-${String(count).padStart(12, '0')}`,
    sessionId: fields.occurredAtUtc,
    ...fields,
  });
  return loadKg === undefined ? set : { ...set, load: { ...set.load, value: loadKg } };
}

/** The moment so many days after another; before it where the number is negative. */
export const daysAfter = (instant: string, days: number): string =>
  new Date(Date.parse(instant) + days * DAY_MS).toISOString();

/** A set of ten on the bench, two short of failure, so many days before `now`. */
export const benchSet = (now: string, daysAgo: number, fields: Partial<SetEvent> & LoadKg = {}): SetEvent =>
  testSet({
    exerciseId: 'barbell_bench',
    occurredAtUtc: daysAfter(now, -daysAgo),
    reps: 10,
    rir: 2,
    ...fields,
  });
