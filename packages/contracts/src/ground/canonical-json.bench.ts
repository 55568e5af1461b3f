/*
 * Times `canonicalJson` on one fixed week of plans, seven days of eight blocks each. `run` and
 * `yardstick` write the same object, so their times can be set against each other on one machine.
 */
import { canonicalJson } from './canonical-json';

const issuedAt = '2026-03-01T06:00:00.000Z';

/**
 * Built once on load, so building it isn't part of a run. Ids go from dataset_1000 to
 * dataset_1055, and no two blocks share one.
 */
const weekBundle = {
  schemaVersion: 1,
  bundleId: '0b7e6a52-6e4b-4c1e-9a53-0d6c1f1b2a3c',
  userId: '7d4f2b1a-93b5-4a33-8c0e-5f1f2e3d4c5b',
  scope: 'week',
  issuedAt,
  expiresAt: '2026-03-11T06:00:00.000Z',
  days: Array.from({ length: 7 }, (_, day) => ({
    date: `2026-03-0${day + 1}`,
    plan: {
      id: `plan-${day}`,
      focus: 'chest_back',
      title: { ar: 'صدر وضهر', en: 'Chest and back' },
      blocks: Array.from({ length: 8 }, (_, block) => ({
        exerciseId: `dataset_${1000 + day * 8 + block}`,
        sets: 3,
        repRange: [8, 12],
        restSeconds: 120,
        targetRir: 2,
        suggestedLoadKg: 42.5,
        durationSeconds: null,
        estimatedSeconds: 480,
        sidePolicy: 'both',
        reasons: [
          { code: 'muscle_recovered', args: { muscle: 'chest', share: 0.8731 } },
          { code: 'below_target', args: { muscle: 'triceps', done: 4, target: 10 } },
        ],
        warmupSets: [{ loadKg: 20, reps: 8 }],
        role: 'main',
        alternatives: ['machine_chest_press', 'push_up'],
      })),
      durationMinutes: 60,
      createdAtUtc: issuedAt,
      reservedExposure: { chest: 6.5, lats: 7, triceps: 3.25 },
    },
  })),
};

export default {
  name: 'canonical JSON of a week of plans',
  // Reading a character has the engine join the text's parts, as every caller does.
  run: () => canonicalJson(weekBundle).charCodeAt(0),
  // The engine's own writer keeps these keys in the order they were made in, unsorted.
  yardstick: () => JSON.stringify(weekBundle),
  limit: 5,
};
