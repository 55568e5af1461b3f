/*
 * Pins down when a bundle may be used, what part of it is signed, and how strictly the request
 * around it is checked. The usability cases vary one valid bundle and one context that suits it;
 * the schema cases vary a small valid value in the same way. Strictness differs on purpose by
 * schema: some refuse unknown keys, previous plans keep them, and the request's long lists are
 * only counted.
 */
import { expect, test } from 'vitest';
import {
  planBundleFeedbackSchema,
  planBundleOptionsSchema,
  planBundlePayload,
  planBundlePreviousPlanSchema,
  planBundleRequestSchema,
  planBundleUnusableReason,
} from './plan-bundle';

const bundle = {
  schemaVersion: 1,
  userId: 'sara',
  issuedAt: '2026-03-01T00:00:00.000Z',
  expiresAt: '2026-03-11T00:00:00.000Z',
  signature: { alg: 'Ed25519', value: '' },
};
const context = { userId: 'sara', now: '2026-03-05T12:00:00.000Z' };

// The checks run in the order schema, user, expiry, issue time, and the first failure is the
// answer: the second case is wrong in three ways and still gives `schema`. Expiry is exclusive, so
// a `now` equal to `expiresAt` is too late. A clock may lag 36 hours behind the issue time: from
// midnight on March 1 that reaches back to February 27, 12:00 UTC, which 14:00+02:00 names too,
// and one millisecond earlier gives `future`.
test.each<[string | null, object, object]>([
  [null, {}, {}],
  ['schema', { schemaVersion: 2, userId: 'omar', expiresAt: bundle.issuedAt }, {}],
  ['user', { userId: 'omar', expiresAt: bundle.issuedAt }, {}],
  ['user', {}, { userId: undefined }],
  ['expired', {}, { now: bundle.expiresAt }],
  [null, {}, { now: '2026-03-10T23:59:59.999Z' }],
  ['expired', {}, { now: 'March 5' }],
  ['expired', { expiresAt: 'December 2026' }, {}],
  ['expired', { expiresAt: null }, {}],
  [null, {}, { now: '2026-02-27T12:00:00.000Z' }],
  [null, {}, { now: '2026-02-27T14:00:00+02:00' }],
  ['future', {}, { now: '2026-02-27T11:59:59.999Z' }],
  ['future', { issuedAt: 'yesterday' }, {}],
  ['future', { issuedAt: undefined }, {}],
])('%s: a bundle with %j for %j', (reason, terms, asked) => {
  expect(planBundleUnusableReason({ ...bundle, ...terms }, { ...context, ...asked })).toBe(reason);
});

test('the signed content is the bundle without its signature', () => {
  const { signature: _signature, ...signed } = bundle;
  expect(planBundlePayload(bundle)).toStrictEqual(signed);
  expect(planBundlePayload(signed)).toStrictEqual(signed);
  // Guards against taking the signature off the caller's own object.
  expect(bundle).toHaveProperty('signature');
});

test('a request counts its long lists without looking inside', () => {
  // The events are plain strings and the previous plans are null, which passes because their
  // elements are of unknown type.
  const request = {
    profile: {
      id: 'profile',
      preferenceVersion: 1,
      adult: true,
      goal: 'general',
      experience: 'beginner',
      split: 'auto',
      daysPerWeek: 3,
      durationMinutes: 60,
      timezone: 'Africa/Cairo',
      equipmentProfileId: 'gym',
      musclePriority: {},
      weeklyTargets: {},
      excludedExerciseIds: [],
      restrictedPatterns: [],
      restrictedMuscles: [],
      favoriteExerciseIds: [],
      preferUnilateral: false,
      scheduledWeekdays: [],
      minimumRestHours: 24,
      approvedSpecialPopulation: false,
    },
    equipment: { id: 'gym', name: '', availability: {}, confirmedOnly: false, incrementsKg: {} },
    events: Array(4000).fill('anything'),
    now: context.now,
    bodyweightKg: null,
    previousPlans: Array(12).fill(null),
  };
  expect(planBundleRequestSchema.parse(request)).toEqual(request);
  // The first three go one past a list's limit; the last shows that options refuse a key they
  // don't declare.
  for (const change of [
    { events: Array(4001).fill(0) },
    { previousPlans: Array(13).fill(0) },
    { careCheckIns: Array(401).fill(0) },
    { options: { unknown: true } },
  ]) {
    expect(planBundleRequestSchema.safeParse({ ...request, ...change }).success).toBe(false);
  }
});

test('previous plans keep what they hold beside the declared fields', () => {
  // A reversed `repRange` passes, since each of its two numbers is judged alone. `role` and `more`
  // aren't declared and must survive parsing.
  const block = { exerciseId: 'push_up', sets: 3, repRange: [12, 8], role: 'main' };
  const plan = {
    id: 'p',
    focus: '',
    createdAtUtc: context.now,
    durationMinutes: 45,
    blocks: [block],
    more: 1,
  };
  expect(planBundlePreviousPlanSchema.parse(plan)).toEqual(plan);
  const oneRep = { ...plan, blocks: [{ ...block, repRange: [8] }] };
  expect(planBundlePreviousPlanSchema.safeParse(oneRep).success).toBe(false);
});

test('feedback and options may say nothing, but nothing unknown', () => {
  expect(planBundleFeedbackSchema.parse({ soreness: { chest: 3 } })).toEqual({ soreness: { chest: 3 } });
  // Soreness is one of the whole numbers 0 to 3, so 4 and 1.5 fail; `neck` fails as a key that is
  // no muscle id.
  for (const soreness of [{ chest: 4 }, { chest: 1.5 }, { neck: 1 }]) {
    expect(planBundleFeedbackSchema.safeParse({ soreness }).success).toBe(false);
  }
  expect(planBundleOptionsSchema.parse({})).toEqual({});
});
