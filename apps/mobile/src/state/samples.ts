/*
 * Builds sets, sessions and meals whose ids and times are computed from the caller's numbers, not
 * from a clock or chance, so that equal arguments name the same record. Sets and sessions meet
 * through the session number: a set made for session 5 carries the id that `sampleSession(5)` has,
 * and both fall on the same day.
 */
import { MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { createMealEntry, type FoodRecord, type MealEntry } from '@velmo/nutrition';
import { createSetEvent, type WorkoutSession } from '@velmo/training-engine';

// Records for tests and benchmarks, with real forms and sizes.

const OWNER = '00000000-3d1a-4a7b-9000-000000000000';

/** The same kind and number give the same id. As with real ones, the first digits tell most of them apart. */
export const sampleId = (kind: number, number: number): string => {
  // For kind 2 and number 123 the digits are 00000123 and their reverse 32100000, which gives
  // 32100000-3d1a-4a7b-9002-000000000123. The reversal puts the fastest changing digit first. A
  // number of more than eight digits, or a kind of more than three, would make its group too long
  // for a UUID.
  const digits = String(number).padStart(8, '0');
  const first = [...digits].reverse().join('');
  return `${first}-3d1a-4a7b-9${String(kind).padStart(3, '0')}-0000${digits}`;
};

/**
 * Day 0 is 1 January 2021 at 17:00 UTC, as months count from 0; day 31 is 1 February.
 */
const timeOf = (day: number): string => new Date(Date.UTC(2021, 0, 1, 17) + day * MS_PER_DAY).toISOString();

export function sampleSet(number: number, session = 0, changes: Partial<SetEvent> = {}): SetEvent {
  const set = createSetEvent({
    id: sampleId(1, number),
    userId: OWNER,
    sessionId: sampleId(2, session),
    exerciseId: 'barbell_bench',
    occurredAtUtc: timeOf(session),
    reps: 8,
    rir: 2,
    effortSource: 'reportedRir',
  });
  // Only the value of the load is replaced, its other members stay. `changes` comes last, so a
  // `load` given there replaces the whole object.
  return { ...set, load: { ...set.load, value: 60 }, ...changes };
}

/**
 * The estimate adds up: four blocks of 840 seconds, 300 of warm-up and 120 of buffer make 3780. A
 * `plan` in `changes` replaces the whole plan, so keep such sums when passing one.
 */
export const sampleSession = (number: number, changes: Partial<WorkoutSession> = {}): WorkoutSession => ({
  id: sampleId(2, number),
  plan: {
    id: sampleId(2, number),
    focus: 'push',
    title: { ar: 'دفع', en: 'Push' },
    blocks: ['barbell_bench', 'incline_db_press', 'db_lateral_raise', 'triceps_pushdown'].map(
      (exerciseId) => ({
        exerciseId,
        sets: 4,
        repRange: [6, 10],
        restSeconds: 150,
        targetRir: 2,
        suggestedLoadKg: 60,
        durationSeconds: null,
        estimatedSeconds: 840,
        sidePolicy: 'bilateral',
        reasons: [{ code: 'SLOT_PRIMARY' }],
      }),
    ),
    warmupSeconds: 300,
    bufferSeconds: 120,
    estimatedSeconds: 3780,
    durationMinutes: 60,
    createdAtUtc: timeOf(number),
    versions: {
      engine: '1',
      catalog: '1',
      config: '1',
      preference: 1,
      inputSnapshotHash: '00000000',
      asOf: timeOf(number),
    },
    reservedExposure: { chest: 8, triceps: 6 },
  },
  startedAt: timeOf(number),
  finishedAt: timeOf(number),
  status: 'completed',
  restEndsAt: null,
  pausedAt: null,
  note: '',
  ...changes,
});

export const sampleFood: FoodRecord = {
  id: 'koshari',
  version: '1',
  names: { ar: 'كشري', en: 'Koshary' },
  aliases: [],
  countryCodes: ['EG'],
  state: 'cooked',
  nutrientsPer100g: { energyKcal: 175, proteinG: 6, carbG: 31.5, fatG: 2.8, fiberG: null, sodiumMg: 210 },
  portions: [],
  allergens: {},
  dietaryTags: [],
  source: {
    id: 'own',
    url: '',
    license: 'CC0-1.0',
    quality: 'recipe_estimate',
    importedAt: '2026-01-01',
  },
  estimateBasis: 'recipe_calculated',
  reviewStatus: 'user_owned',
};

/**
 * The UTC date serves as the local day because 17:00 UTC is still the same evening in Cairo.
 */
export const sampleMeal = (number: number, grams = 350): MealEntry =>
  createMealEntry({
    id: sampleId(3, number),
    ownerId: OWNER,
    clientMutationId: sampleId(4, number),
    occurredAt: timeOf(number),
    localDay: timeOf(number).slice(0, 10),
    localTimeZone: 'Africa/Cairo',
    items: [{ food: sampleFood, grams }],
  });
