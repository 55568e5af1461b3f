import type { SetEvent } from '@velmo/contracts';
import type { PlanBlock, SessionPlan, WorkoutSession } from '../basics/session';
import { testSet } from './sample-sets.testing';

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

export const testPlan = (blocks: readonly PlanBlock[], fields: Partial<SessionPlan> = {}): SessionPlan => ({
  id: 'plan',
  focus: 'full_body',
  title: { ar: 'الجسم كله', en: 'Full body' },
  blocks: [...blocks],
  warmupSeconds: 0,
  bufferSeconds: 0,
  estimatedSeconds: 0,
  durationMinutes: 45,
  createdAtUtc: '2026-01-01T00:00:00.000Z',
  versions: {
    engine: 'test',
    catalog: 'test',
    config: 'test',
    preference: 1,
    inputSnapshotHash: '',
    asOf: '2026-01-01T00:00:00.000Z',
  },
  reservedExposure: {},
  ...fields,
});

export const testBlock = (exerciseId: string, fields: Partial<PlanBlock> = {}): PlanBlock => ({
  exerciseId,
  sets: 3,
  repRange: [8, 12],
  restSeconds: 90,
  targetRir: 2,
  suggestedLoadKg: null,
  durationSeconds: null,
  estimatedSeconds: 0,
  sidePolicy: 'bilateral',
  reasons: [],
  ...fields,
});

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
