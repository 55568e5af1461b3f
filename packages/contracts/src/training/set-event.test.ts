/*
 * Checks the ranges and required keys of a logged set by laying single changes over one valid
 * event.
 */
import { expect, it } from 'vitest';
import { type SetEvent, setEventSnapshotSchema } from './set-event';

/**
 * Holds every required key, with null wherever the schema allows it. The optional cardio fields
 * are left out, so the first case also proves that they may be missing.
 */
const set: SetEvent = {
  id: '5f0c1e2a-7b3d-4c5e-8f90-a1b2c3d4e5f6',
  userId: 'local',
  sessionId: '6f0c1e2a-7b3d-4c5e-8f90-a1b2c3d4e5f6',
  revision: 1,
  exerciseId: 'barbell_squat',
  variantId: 'barbell_squat',
  equipmentInstanceId: null,
  occurredAtUtc: '2026-01-01T10:00:00.000Z',
  recordedAtUtc: '2026-01-01T10:00:05.000Z',
  source: 'manual',
  kind: 'working',
  completion: 'completed',
  side: 'bilateral',
  pairedSetId: null,
  reps: null,
  durationSeconds: null,
  load: {
    value: null,
    unit: null,
    semantics: 'barTotal',
    bodyweightKg: null,
    bandId: null,
    equipmentCalibrationId: null,
  },
  rir: null,
  rpe: null,
  effortLabel: null,
  effortSource: 'unknown',
  restBeforeSeconds: null,
  techniqueChange: null,
  painReported: false,
  note: null,
  parentClusterId: null,
  deletedAtUtc: null,
};

// A nullable field still has to be there: `rir` may be null but not undefined. `level` is optional
// as well as nullable. The nested load is closed too, so the stray `plates` is refused.
it.each<[change: object, accepted: boolean]>([
  [{}, true],
  [{ rpe: 0, incline: -10, level: null }, true],
  [{ rpe: 10.5 }, false],
  [{ incline: -11 }, false],
  [{ avgHeartRate: 29 }, false],
  [{ revision: 0 }, false],
  [{ rir: undefined }, false],
  [{ load: { ...set.load, plates: 2 } }, false],
])('judges a set event with %j', (change, accepted) => {
  expect(setEventSnapshotSchema.safeParse({ ...set, ...change }).success).toBe(accepted);
});
