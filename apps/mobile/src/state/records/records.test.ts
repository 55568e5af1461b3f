/*
 * Tests the record schemas from a table: a sound record has to come back unchanged, and the same
 * record with one change merged over it has to be refused. The fixtures at the top are shared by
 * the rows, and the rows spread them to build their changes. A fixture that stops being sound
 * would therefore fail its own first test and make the refusals below it meaningless. Separate
 * tests cover the goals of a routine and the leniency of the fasting schedule.
 */
import { describe, expect, it } from 'vitest';
import type * as z from 'zod/mini';
import { sampleSet } from '../samples';
import { bodyMeasurementSchema } from './body-measurement';
import { cloudEntitySchema } from './cloud';
import { gymProfileSchema } from './gym-profile';
import { healthObservationSchema } from './health-observation';
import { ramadanSettingsSchema } from './ramadan-settings';
import { routineSchema } from './routine';
import { setCorrectionSchema } from './set-correction';

const id = 'c56a4180-65aa-42ec-a945-5fd21dec0538';
const otherId = '7d444840-9dc0-41d1-b245-5ffdce74fad2';
const now = '2026-03-01T10:00:00.000Z';

const block = {
  exerciseId: 'squat',
  sets: 3,
  repRange: [8, 12],
  restSeconds: 90,
  durationSeconds: null,
};
const routine = { id, name: 'Legs', durationMinutes: 45, updatedAtUtc: now, blocks: [block] };

/**
 * Owner, session and time repeat those of the correction, since its schema compares them across
 * the three objects.
 */
const before = sampleSet(1, 1, { userId: 'me', sessionId: otherId, recordedAtUtc: now });
/**
 * The spread keeps the id, and the revision must be exactly one above that of `before`, so 3 is
 * refused below.
 */
const after = { ...before, revision: 2, reps: 9 };
const correction = {
  id: 'correction',
  ownerId: 'me',
  sessionId: otherId,
  action: 'correct',
  recordedAtUtc: now,
  before,
  after,
};

const ramadan = {
  enabled: true,
  startDate: '2026-02-18',
  endDate: '2026-03-19',
  iftarTime: '18:00',
  suhoorTime: '04:40',
  trainingTime: '20:30',
  demand: 'lighter',
};

const equipment = { id: 'gym', name: 'Gym', availability: {}, confirmedOnly: true, incrementsKg: {} };
const gym = { id: 'gym', name: 'My gym', equipment };

/**
 * The end carries an offset: 13:00+02:00 is 11:00 UTC, one hour after the start.
 */
const steps = {
  id: 'steps-1',
  source: 'health_connect',
  sourceRecordId: '1',
  kind: 'steps',
  start: now,
  end: '2026-03-01T13:00:00+02:00',
  value: 900,
  title: '',
};

const waist = { id, date: now, site: 'waist', cm: 80 };

const entity = {
  entityId: id,
  entityType: 'set',
  revision: 1,
  updatedAt: now,
  deleted: false,
  payload: null,
};

/**
 * Name, schema, sound record, and the changes that must each make it fail.
 */
type Case = readonly [string, z.ZodMiniType, object, readonly object[]];
const cases: readonly Case[] = [
  [
    'routine',
    routineSchema,
    routine,
    [
      { blocks: [] },
      { blocks: [{ ...block, repRange: [12, 8] }] },
      { blocks: [{ ...block, durationSeconds: 5 }] },
      { goal: 'running' },
    ],
  ],
  [
    'set correction',
    setCorrectionSchema,
    correction,
    [
      { after: { ...after, revision: 3 } },
      { after: { ...after, id: otherId } },
      { after: { ...after, userId: 'you' } },
      { before: { ...before, sessionId: id } },
      { recordedAtUtc: '2026-03-01T10:00:01.000Z' },
    ],
  ],
  [
    'fasting schedule',
    ramadanSettingsSchema,
    ramadan,
    [
      { startDate: '2025-02-30' },
      { endDate: '2026-02-17' },
      { endDate: '2026-04-20' },
      { iftarTime: '24:00' },
      { suhoorTime: '18:00' },
    ],
  ],
  ['gym', gymProfileSchema, gym, [{ id: 'home' }, { name: '' }]],
  [
    'health reading',
    healthObservationSchema,
    steps,
    [{ end: now }, { value: -1 }, { start: '2026-03-01T10:00:00' }, { unit: 'steps' }],
  ],
  ['body measurement', bodyMeasurementSchema, waist, [{ cm: 4 }, { cm: 301 }, { site: 'neck' }, { in: 31 }]],
  ['cloud entity', cloudEntitySchema, entity, [{ revision: 0 }, { entityType: 'photo' }, { owner: 'me' }]],
];

describe.each(cases)('%s', (_name, schema, record, changes) => {
  it('takes a sound record as it is', () => {
    // Unlike toEqual, toStrictEqual also fails when parsing adds a key whose value is undefined.
    expect(schema.parse(record)).toStrictEqual(record);
  });

  it.each(changes)('refuses %j', (change) => {
    // The merge is shallow: a change of `blocks` or `after` replaces the whole value, which is why
    // the rows spread `block` and `after` themselves.
    expect(schema.safeParse({ ...record, ...change }).success).toBe(false);
  });
});

// The shared routine has no goal, so its row in the table covers the absent one.
it.each(['general', 'hypertrophy', 'strength', 'endurance', 'stability', 'calisthenics', 'cardio'])(
  'takes a routine for %s',
  (goal) => {
    expect(routineSchema.safeParse({ ...routine, goal }).success).toBe(true);
  },
);

it('drops what a fasting schedule does not know, and says what is wrong with its dates', () => {
  // This schema drops an unknown key, whereas the closed records in the table refuse one, such as
  // `in` on a measurement.
  expect(ramadanSettingsSchema.parse({ ...ramadan, city: 'Cairo' })).toStrictEqual(ramadan);
  // 60 days from the first to the last are still taken.
  expect(ramadanSettingsSchema.safeParse({ ...ramadan, endDate: '2026-04-19' }).success).toBe(true);
  // The end lies before the start, so the length is negative and the message comes from the check
  // of the whole schedule.
  const refused = ramadanSettingsSchema.safeParse({ ...ramadan, endDate: '2026-01-01' });
  expect(refused.error?.issues[0]?.message).toBe('Check the dates and distinct iftar/suhoor times.');
});
