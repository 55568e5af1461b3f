import type { SetEvent } from '@velmo/contracts';
import { createSetEvent } from '@velmo/training-engine';

export { testBlock, testPlan } from '@velmo/training-engine/testing/sample-sessions';

export const TEST_SESSION = '00000000-0000-4000-8000-0000000000ff';
export const TEST_START = '2026-03-02T17:00:00.000Z';

/** Ids in order, so that a test can name them. */
export function countedIds(): () => string {
  let count = 0;
  return () => {
    count += 1;
    return testId(count);
  };
}

export const testId = (count: number): string => `00000000-0000-4000-8000-${String(count).padStart(12, '0')}`;

/** A set of the test session; its load is in kg unless the fields say otherwise. */
export function testSet(
  id: number,
  exerciseId: string,
  { loadKg, ...fields }: Partial<SetEvent> & { readonly loadKg?: number } = {},
): SetEvent {
  const set = createSetEvent({
    id: testId(id),
    sessionId: TEST_SESSION,
    exerciseId,
    occurredAtUtc: TEST_START,
    ...fields,
  });
  return loadKg === undefined ? set : { ...set, load: { ...set.load, value: loadKg } };
}
