/*
 * Checks the coach's actions one by one and then as a plan. Small valid actions serve as bases,
 * and single changes to them show where each limit lies. Further tests fix what parsing returns,
 * where a nested fault is reported, how many actions a plan may hold, and that the list of kinds
 * follows the union.
 */
import { expect, test } from 'vitest';
import { COACH_ACTION_KINDS, coachActionPlanSchema, coachActionSchema } from './coach-actions';

const exercises = { kind: 'exercises', favorite: [], unfavorite: [], include: [], lock: [], unlock: [] };
const schedule = { kind: 'schedule', daysPerWeek: null, weekdays: null, durationMinutes: null };
/**
 * Energy, carbohydrate and fat stand at their lowest accepted values, so 1199 kcal in the table
 * below is one too few.
 */
const targets = { kind: 'nutritionTargets', energyKcal: 1200, proteinG: 100, carbG: 0, fatG: 20 };
const program = { kind: 'program', goal: null, split: null, experience: null, preferUnilateral: null };
/**
 * A delay of 336 hours, which is 14 days, is the longest accepted.
 */
const notify = {
  kind: 'notify',
  topic: 'checkin',
  title: 'Hi',
  body: 'There',
  delayHours: 336,
  path: '/coach',
};
const settings = (change: object) => ({ kind: 'settings', change });

// `exercises` alone is refused because it lacks `exclude`: lists are required even when empty.
// Repeated weekdays pass, as only their range and number are checked. Scores and start times are
// refused as unknown keys.
test.each<[boolean, unknown]>([
  [true, { kind: 'deload', on: true }],
  [false, { kind: 'deload', on: true, weeks: 1 }],
  [false, { kind: 'workout' }],
  [false, { kind: 'constructor' }],
  [false, { on: true }],
  [false, [{ kind: 'deload', on: true }]],
  [false, null],
  [true, { ...schedule, weekdays: [1, 1] }],
  [false, { ...schedule, weekdays: [0, 1, 2, 3, 4, 5, 6] }],
  [false, { ...schedule, daysPerWeek: 7 }],
  [false, { ...schedule, daysPerWeek: Number.NaN }],
  [true, { ...program, split: 'chest_back_arms' }],
  [true, { ...exercises, exclude: ['a', 'b', 'c', 'd', 'e'] }],
  [false, { ...exercises, exclude: ['a', 'b', 'c', 'd', 'e', 'f'] }],
  [false, exercises],
  [true, { kind: 'physiqueSettings', everyWeeks: 6, reminders: null }],
  [false, { kind: 'physiqueSettings', everyWeeks: 5, reminders: null }],
  [true, targets],
  [false, { ...targets, energyKcal: 1199 }],
  [false, { ...targets, proteinG: 100.5 }],
  [false, { ...notify, delayHours: 337 }],
  [false, { ...notify, title: '   ' }],
  [false, { ...notify, path: '/settings' }],
  [true, settings({})],
  [true, settings({ calisthenics: { levels: { push: 20 }, skills: null } })],
  [false, settings({ calisthenics: { levels: { constructor: 1 } } })],
  [false, settings({ crossfit: { scores: [] } })],
  [false, settings({ hybridCalisthenics: { startedAtUtc: '2026-03-01T10:00:00.000Z' } })],
  [true, settings({ powerlifting: { set: { spotter: true }, clear: ['meet'] } })],
  [false, settings({ powerlifting: { clear: ['meet', 'meet', 'meet', 'meet'] } })],
  [false, settings({ powerlifting: { spotter: true } })],
])('accepted: %s, the action %j', (accepted, action) => {
  expect(coachActionSchema.safeParse(action).success).toBe(accepted);
});

test('an accepted action holds what was given, trimmed', () => {
  const title = 'a'.repeat(60);
  // The raw title has 62 characters, so it passes only because trimming comes before the length
  // check.
  expect(coachActionSchema.parse({ ...notify, title: ` ${title} ` })).toStrictEqual({ ...notify, title });
  const oneField = settings({ trainingMix: { warmupMinutes: 5 } });
  // One field in must give one field out; a default filled in here would change settings that
  // nobody mentioned.
  expect(coachActionSchema.parse(oneField)).toStrictEqual(oneField);
});

test('the fault of a nested setting is told with its place and own words', () => {
  const skills = ['handstand', 'handstand'];
  const actions = [{ kind: 'deload', on: true }, settings({ calisthenics: { skills } })];
  const plan = { reply: '', actions, needsClarification: true, clarification: null, safetyFlags: [] };
  // `kind` selects a single schema, so the inner fault comes through with its full path instead of
  // a general message that no alternative matched.
  expect(coachActionPlanSchema.safeParse(plan).error?.issues).toMatchObject([
    { path: ['actions', 1, 'change', 'calisthenics', 'skills'], message: 'duplicate skill' },
  ]);
});

test('a plan holds at most eight actions, and may hold none', () => {
  const plan = { reply: '', needsClarification: true, clarification: null, safetyFlags: ['pain', 'pain'] };
  const accepts = (count: number) =>
    coachActionPlanSchema.safeParse({ ...plan, actions: Array(count).fill({ kind: 'deload', on: false }) })
      .success;
  // Repeated safety flags do not count as a fault, and an empty list of actions is valid.
  expect([0, 8, 9].map(accepts)).toEqual([true, true, false]);
});

test('input nested without end is refused, not followed', () => {
  let nested: unknown = 'end';
  // Each turn wraps the value once more. A check that followed all 100,000 levels by recursion
  // could overflow the stack; this one stops at `change`, which is no key of a training mix.
  for (let level = 0; level < 100_000; level++) nested = { change: nested };
  expect(coachActionSchema.safeParse(settings({ trainingMix: nested })).success).toBe(false);
});

test('the kinds follow from the actions', () => {
  expect(COACH_ACTION_KINDS).toHaveLength(21);
  expect([COACH_ACTION_KINDS[0], COACH_ACTION_KINDS.at(-1)]).toEqual(['formula', 'session']);
});
