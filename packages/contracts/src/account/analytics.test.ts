import { expect, test } from 'vitest';
import { type AnalyticsEventName, actionProperties, analyticsBatchSchema } from './analytics';

const id = '0b0e7a52-6f0c-4a1e-9a53-0d8f3c7a1b2c';

test('an event keeps what it may carry, in the order given', () => {
  const candidates = { weight: 80, unit: 'kg', has_rir: true, exercise: 'barbell_squat' };
  expect(Object.entries(actionProperties('set_logged', candidates))).toEqual([
    ['unit', 'kg'],
    ['has_rir', true],
    ['exercise', 'barbell_squat'],
  ]);
  expect(actionProperties('care_mode_turned_off', candidates)).toEqual({});
});

test.each<[AnalyticsEventName, string, unknown, boolean]>([
  ['workout_rated', 'rating', 2, true],
  ['workout_rated', 'rating', 4, false],
  ['workout_rated', 'rating', '2', false],
  ['game_opened', 'during_rest', 'true', false],
  ['game_opened', 'game', '', true],
  ['game_opened', 'game', 'g'.repeat(64), true],
  ['game_opened', 'game', 'g'.repeat(65), false],
  ['game_opened', 'game', 'my name', false],
  ['game_opened', 'game', null, false],
  ['game_opened', 'game', { name: 'x' }, false],
  ['game_closed', 'seconds', -100_000, true],
  ['game_closed', 'seconds', -100_001, false],
  ['game_closed', 'seconds', Number.NaN, false],
  ['game_closed', 'constructor', 1, false],
])('%s, %s = %j: kept or uploaded is %s', (event, name, value, allowed) => {
  expect(actionProperties(event, { [name]: value })).toEqual(allowed ? { [name]: value } : {});

  const uploaded = { id, event, at: '2026-03-01T18:30:00Z', props: { [name]: value }, context: {} };
  const batch = { installationId: id, eraseKey: id, consent: true, events: [uploaded] };
  expect(analyticsBatchSchema.safeParse(batch).success).toBe(allowed);
});

test('a batch needs consent, events and a known event name', () => {
  const event = { id, event: 'app_opened', at: '2026-03-01T18:30:00Z', props: {}, context: { unit: 'kg' } };
  const accepts = (change: object) =>
    analyticsBatchSchema.safeParse({
      installationId: id,
      eraseKey: id,
      consent: true,
      events: [event],
      ...change,
    }).success;
  expect(accepts({})).toBe(true);
  expect(accepts({ consent: false })).toBe(false);
  expect(accepts({ events: [] })).toBe(false);
  expect(accepts({ events: Array(51).fill(event) })).toBe(false);
  expect(accepts({ events: [{ ...event, event: 'constructor', props: { name: 'x' } }] })).toBe(false);
  expect(accepts({ events: [{ ...event, context: { device: 'x' } }] })).toBe(false);
});

test('an unknown event is a fault of the caller', () => {
  const unknown = 'constructor' as AnalyticsEventName;
  expect(() => actionProperties(unknown, { game: 'x' })).toThrow();
  expect(actionProperties(unknown, {})).toEqual({});
});
