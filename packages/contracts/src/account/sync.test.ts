/*
 * Tests the payload schemas and the operation envelope of synchronisation. Every payload case
 * starts from a valid example in `payloads`, which `check` overlays with a small change, so a
 * refusal can be traced to that change. Small builders make snapshots right at the limits on depth
 * and length, or far beyond them. The envelope is tested apart, because it accepts payloads that
 * the payload schemas would refuse.
 */
import { expect, test } from 'vitest';
import { canonicalJson } from '../ground/canonical-json';
import { type EntityType, entityPayloadSchemas, syncOperationSchema } from './sync';

const id = '0b7e6a52-6e4b-4c1e-9a53-0d6c1f1b2a3c';
const at = '2026-03-01T18:30:00.000Z';

/**
 * Keyed by `EntityType`, so a new entity type doesn't compile until it has an example here. Each
 * example must be valid by itself, or the refusals below would prove nothing.
 */
const payloads: Record<EntityType, object> = {
  workout: {
    startedAt: at,
    completedAt: null,
    title: '',
    status: 'active',
    localDate: '2026-03-01',
    timezone: 'Mars/Olympus',
    planVersion: null,
  },
  set: {
    workoutId: id,
    exerciseId: 'push_up',
    side: 'bilateral',
    setType: 'working',
    loadMode: 'bodyweight',
    loadKg: null,
    reps: 7.5,
    durationSeconds: null,
    rir: null,
    occurredAt: at,
  },
  food_log: {
    foodId: 'koshari',
    meal: 'lunch',
    grams: 10_000,
    loggedAt: at,
    kcal: null,
    proteinG: null,
    carbsG: null,
    fatG: null,
    source: 'catalog',
    notes: '',
  },
  preferences: {
    sessionDurationMinutes: 60,
    daysPerWeek: 4,
    goal: 'strength',
    split: 'chest_back_arms',
    equipmentFilter: ['barbell'],
    restrictions: [],
  },
  gym_equipment: { gymId: id, equipmentId: 'barbell', status: 'temporarilyBusy', observedAt: at },
  profile: {
    locale: 'ar-EG',
    country: 'EG',
    timezone: 'Africa/Cairo',
    adultConfirmed: true,
    heightCm: 180,
    bodyMassKg: null,
    displayName: '',
  },
  supplement_log: { supplementId: 'creatine', localDay: '2026-03-01', units: 1, takenAt: at },
};

/**
 * The change is spread last and wins. A member set to undefined replaces the valid value, which is
 * how the cases below take away a required one.
 */
const check = (type: EntityType, change: object) =>
  entityPayloadSchemas[type].safeParse({ ...payloads[type], ...change });

const adjustment = {
  id: 'a',
  kind: 'avoidExercise',
  muscles: [],
  exerciseIds: ['push_up'],
  regions: [],
  startsAtUtc: at,
  endsAtUtc: null,
  source: 'user',
};

// Some cases mark a boundary: zero reps still count as reps because only null means none, while
// zero grams are refused. A time zone is judged by its form, so the invented 'Europe/Tomorrow'
// passes and 'not a zone' fails on its spaces.
test.each<[EntityType, object, boolean]>([
  ['workout', {}, true],
  ['workout', { completedAt: undefined }, false],
  ['workout', { startedAt: '2026-03-01 18:30' }, false],
  ['set', {}, true],
  ['set', { reps: 0, distanceMeters: null }, true],
  ['set', { rpe: 0 }, false],
  ['food_log', {}, true],
  ['food_log', { grams: 0 }, false],
  ['food_log', { grams: Number.NaN }, false],
  ['food_log', { notes: undefined }, false],
  ['preferences', {}, true],
  ['preferences', { split: 'chest_back_arms_legs' }, false],
  ['preferences', { programAdjustments: Array(20).fill(adjustment) }, true],
  ['preferences', { programAdjustments: Array(21).fill(adjustment) }, false],
  ['gym_equipment', {}, true],
  ['gym_equipment', { extra: 1 }, false],
  ['profile', {}, true],
  ['profile', { timezone: 'Europe/Tomorrow' }, true],
  ['profile', { timezone: 'not a zone' }, false],
  ['profile', { timezone: '' }, false],
  ['profile', { timezone: 'x'.repeat(1_000_000) }, false],
  ['profile', { country: 'eg' }, false],
  ['supplement_log', {}, true],
  ['supplement_log', { units: 51 }, false],
])('a payload of type %s with %j passes: %s', (type, change, passes) => {
  expect(check(type, change).success).toBe(passes);
});

test('a set has reps or a duration', () => {
  // The example set has no duration, so taking away the reps leaves neither. The path is empty
  // because the rule belongs to the whole record, not to one field.
  const { error } = check('set', { reps: null });
  expect(error?.issues).toMatchObject([{ path: [], message: 'Reps or duration required' }]);
});

/** A number that lies `levels` below the snapshot, through records and lists in turn. */
function nested(levels: number): object {
  let value: unknown = 1;
  // Wraps the number `levels - 1` times, and the return adds the last record. `nested(30)` thus
  // puts the number at level 30, the deepest allowed, and `nested(31)` puts it one too deep.
  for (let level = 1; level < levels; level++) value = level % 2 ? [value] : { value };
  return { value };
}

function ofLength(length: number): object {
  // Measures the text around an empty `key`; each x then adds exactly one character. The quote
  // takes two characters once escaped but counts as one in the walk over the values, so only the
  // length of the finished text can tell 524,288 from 524,289.
  const empty = canonicalJson({ key: '', quote: '"' }).length;
  return { quote: '"', key: 'x'.repeat(length - empty) };
}

/** Small in memory, and endless as text. */
function doubled(): object {
  let value: object = {};
  // Both members point to the same object, so 29 rounds make just 30 objects but 2^29 paths to the
  // innermost one. That one lies at level 29, within the depth limit, so it is the count of
  // characters that has to stop the walk.
  for (let level = 0; level < 29; level++) value = { left: value, right: value };
  return value;
}

// `JSON.parse` makes `__proto__` an ordinary key, where an object literal would set the prototype.
// The 100,000 null characters fit when counted one by one, but each is escaped to six characters,
// 600,000 in all.
test.each<[string, unknown, boolean]>([
  ['empty', {}, true],
  ['of every kind', { a: [null, true, -1.5, 'x', { b: [] }], missing: undefined }, true],
  ['with names of built-in things', JSON.parse('{"__proto__":{"a":1},"constructor":null}'), true],
  ['30 levels deep', nested(30), true],
  ['31 levels deep', nested(31), false],
  ['100,000 levels deep', nested(100_000), false],
  ['as long as it may be', ofLength(524_288), true],
  ['a character longer', ofLength(524_289), false],
  ['too long once escaped', { a: '\u0000'.repeat(100_000) }, false],
  ['of shared branches', doubled(), false],
  ['null', null, false],
  ['a list', [], false],
  ['with a date', { a: new Date(0) }, false],
  ['with a function', { a: () => 1 }, false],
  ['with a number that JSON lacks', { a: Number.NaN }, false],
  ['with a gap', { a: [undefined] }, false],
])('a source snapshot %s', (_name, sourceSnapshot, passes) => {
  const { success, data } = check('workout', { sourceSnapshot });
  expect(success).toBe(passes);
  // `toEqual` treats an undefined member like a missing one, so the case with `missing` passes
  // whether or not the member is kept.
  if (passes) expect(data).toEqual({ ...payloads.workout, sourceSnapshot });
});

test('an operation is checked without its payload', () => {
  const operation = {
    operationId: id,
    deviceId: id,
    entityId: id,
    entityType: 'set',
    action: 'update',
    baseRevision: 3,
    clientOccurredAt: at,
    schemaVersion: 1,
  };
  const passes = (change: object) => syncOperationSchema.safeParse({ ...operation, ...change }).success;
  // The envelope never looks into the payload, so even one nested 100,000 levels deep passes here.
  // Nor does it tie the revision to the action: null passes with an update too.
  for (const change of [{}, { payload: null }, { payload: nested(100_000) }, { baseRevision: null }]) {
    expect(passes(change)).toBe(true);
  }
  // 'constructor' is a name that every plain object inherits, so it would slip through a check
  // that merely looked the type up in an object.
  for (const change of [
    { baseRevision: -1 },
    { baseRevision: 1.5 },
    { schemaVersion: 2 },
    { entityType: 'constructor' },
  ]) {
    expect(passes(change)).toBe(false);
  }
});
