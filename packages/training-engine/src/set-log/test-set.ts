import type { SetEvent } from '@velmo/contracts';
import { createSetEvent } from './set-log';

let count = 0;

/** A set for tests, with an id of its own and its load in kg. */
export function testSet({
  loadKg,
  ...fields
}: Partial<SetEvent> & {
  readonly exerciseId: string;
  readonly occurredAtUtc: string;
  readonly loadKg?: number;
}): SetEvent {
  count += 1;
  const set = createSetEvent({
    id: `00000000-0000-4000-8000-${String(count).padStart(12, '0')}`,
    sessionId: fields.occurredAtUtc,
    ...fields,
  });
  return loadKg === undefined ? set : { ...set, load: { ...set.load, value: loadKg } };
}
