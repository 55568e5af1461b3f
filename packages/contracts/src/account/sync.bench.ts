/*
 * Sets the cost of checking 100 sync operations against that of parsing the same operations from
 * JSON text. The operations and their text are built once, when the module loads, so neither `run`
 * nor `yardstick` spends time on building them. Each operation passes through two schemas, first
 * the envelope and then the payload for its entity type.
 */
import { entityPayloadSchemas, syncOperationSchema } from './sync';

const id = '0b7e6a52-6e4b-4c1e-9a53-0d6c1f1b2a3c';
const at = '2026-03-01T18:30:00.000Z';

const setPayload = {
  workoutId: id,
  exerciseId: 'barbell_bench_press',
  side: 'bilateral',
  setType: 'working',
  loadMode: 'total',
  loadKg: 82.5,
  reps: 8,
  durationSeconds: null,
  rir: 2,
  occurredAt: at,
  sourceSnapshot: {
    id,
    userId: id,
    sessionId: id,
    revision: 2,
    exerciseId: 'barbell_bench_press',
    variantId: 'barbell_bench_press',
    equipmentInstanceId: null,
    occurredAtUtc: at,
    recordedAtUtc: at,
    source: 'manual',
    kind: 'working',
    completion: 'completed',
    side: 'bilateral',
    pairedSetId: null,
    reps: 8,
    durationSeconds: null,
    load: {
      value: 82.5,
      unit: 'kg',
      semantics: 'barTotal',
      bodyweightKg: 79.4,
      bandId: null,
      equipmentCalibrationId: null,
    },
    rir: 2,
    rpe: null,
    effortLabel: null,
    effortSource: 'reportedRir',
    restBeforeSeconds: 150,
    techniqueChange: null,
    painReported: false,
    note: null,
    parentClusterId: null,
    deletedAtUtc: null,
  },
};

/**
 * The totals agree with the four equal components of the snapshot: 4 × 87.5 g is 350 g, and 4 ×
 * 5.25 g of protein is 21 g.
 */
const mealPayload = {
  foodId: 'koshari',
  meal: 'lunch',
  grams: 350,
  loggedAt: at,
  kcal: 612.5,
  proteinG: 21,
  carbsG: 110.2,
  fatG: 9.8,
  source: 'catalog',
  notes: 'من غير شطة',
  sourceSnapshot: {
    id,
    mealType: 'lunch',
    loggedAtUtc: at,
    components: Array.from({ length: 4 }, (_, index) => ({
      foodId: `food_${index}`,
      names: { ar: 'كشري', en: 'Koshari' },
      quantity: { value: 87.5, unit: 'g', resolvedEdibleGrams: 87.5 },
      nutrientSnapshot: { energyKcal: 153.1, proteinG: 5.25, carbG: 27.55, fatG: 2.45 },
    })),
  },
};

/**
 * The part that all operations share; entity type and payload are added below. The repeated ids do
 * no harm, as the schemas look at one operation at a time.
 */
const operation = {
  operationId: id,
  deviceId: id,
  entityId: id,
  action: 'create',
  baseRevision: null,
  clientOccurredAt: at,
  schemaVersion: 1,
};
/**
 * Indexes 0, 5, 10 and so on to 95 become food logs, which makes 20 of them and 80 sets.
 */
const push: unknown[] = Array.from({ length: 100 }, (_, index) =>
  index % 5 === 0
    ? { ...operation, entityType: 'food_log', payload: mealPayload }
    : { ...operation, entityType: 'set', payload: setPayload },
);
const pushText = JSON.stringify(push);

export default {
  name: 'checking a push of 100 operations',
  // A parsed payload is an object and so truthy, which keeps `every` going through all 100. An
  // invalid operation throws instead of ending the loop quietly.
  run: () =>
    push.every((each) => {
      // The envelope leaves the payload unknown, so its entity type must be parsed first to pick
      // the second schema.
      const { entityType, payload } = syncOperationSchema.parse(each);
      return entityPayloadSchemas[entityType].parse(payload);
    }),
  yardstick: () => JSON.parse(pushText),
  limit: 8,
};
