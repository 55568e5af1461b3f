import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan, WorkoutSession } from '../basics/session';
import { testSet } from './sample-sets.testing';

const TEST_START = '2026-03-02T17:00:00.000Z';

let count = 0;

/** A finished workout for tests; its id tells its sets. */
export function testSession(finishedAt: string, fields: Partial<WorkoutSession> = {}): WorkoutSession {
  count += 1;
  return {
    id: `00000000-0000-4000-9000-${String(count).padStart(12, '0')}`,
    plan: testPlan([]),
    startedAt: finishedAt,
    finishedAt,
    status: 'completed',
    restEndsAt: null,
    pausedAt: null,
    note: '',
    ...fields,
  };
}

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

export type TestHistory = {
  readonly sessions: readonly WorkoutSession[];
  readonly events: readonly SetEvent[];
};

/** Workouts that ended at these moments, each of one set: ten on the bench unless the fields say otherwise. */
export function testHistory(finishedAt: readonly string[], fields: Partial<SetEvent> = {}): TestHistory {
  const sessions = finishedAt.map((moment) => testSession(moment));
  const events = sessions.map(({ id, startedAt }) =>
    testSet({ exerciseId: 'barbell_bench', occurredAtUtc: startedAt, sessionId: id, reps: 10, ...fields }),
  );
  return { sessions, events };
}
