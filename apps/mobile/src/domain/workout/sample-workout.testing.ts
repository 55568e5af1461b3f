import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { createSetEvent, type PlanBlock, type SessionPlan } from '@velmo/training-engine';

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

export function testBlock(exerciseId: string, fields: Partial<PlanBlock> = {}): PlanBlock {
  return {
    exerciseId,
    sets: 3,
    repRange: [8, 12],
    restSeconds: 90,
    targetRir: 2,
    suggestedLoadKg: null,
    durationSeconds: null,
    estimatedSeconds: 600,
    sidePolicy: exerciseById(exerciseId)?.unilateral ? 'both' : 'bilateral',
    reasons: [],
    ...fields,
  };
}

export function testPlan(blocks: readonly PlanBlock[], fields: Partial<SessionPlan> = {}): SessionPlan {
  return {
    id: 'plan',
    focus: 'full_body',
    title: { ar: 'الجسم كله', en: 'Full body' },
    blocks: [...blocks],
    warmupSeconds: 300,
    bufferSeconds: 60,
    estimatedSeconds: 0,
    durationMinutes: 60,
    createdAtUtc: TEST_START,
    versions: {
      engine: 'test',
      catalog: 'test',
      config: 'test',
      preference: 1,
      inputSnapshotHash: '',
      asOf: TEST_START,
    },
    reservedExposure: {},
    ...fields,
  };
}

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
