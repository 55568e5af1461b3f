/*
 * Tests the schemas for care mode, check-ins and adaptive limits by overlaying valid examples with
 * small changes. For care mode it also pins down which issues are reported together and in what
 * order, since the two rules across fields run only while the record is well formed.
 */
import { expect, test } from 'vitest';
import { adaptiveLimitsSchema, careCheckInSchema, careModeSchema } from './care';

const at = '2026-03-01T18:30:00.000Z';
/**
 * The neck has a stage but no starting time, and that is valid: both records may leave out areas.
 */
const careMode = {
  enabled: true,
  areas: ['knee', 'neck'],
  stages: { knee: 1, neck: 3 },
  stageStartedAtUtc: { knee: at },
  plan: 'careFirst',
  sessionsPerWeek: 4,
  sessionMinutes: 10,
  acknowledgedAtUtc: at,
  screenedAtUtc: at,
  startedAtUtc: at,
};

/**
 * Expected issues are pairs of path and message, the form to which the test below reduces the real
 * ones.
 */
const duplicates = [['areas'], 'duplicate areas'];
const clearance = [['herniaClearance'], "hernia needs a doctor's okay"];

// The rules are independent, so a doubled hernia without clearance breaks both, duplicates first.
// Clearance must be true; false counts as little as a missing value.
test.each<[object, unknown[]]>([
  [{}, []],
  [{ areas: ['hernia'], herniaClearance: true }, []],
  [{ areas: ['hernia'] }, [clearance]],
  [{ areas: ['hernia'], herniaClearance: false }, [clearance]],
  [{ areas: ['knee', 'knee'] }, [duplicates]],
  [{ areas: ['hernia', 'hernia'] }, [duplicates, clearance]],
  // A value out of range doesn't silence the rules; one of the wrong kind and an unknown key do.
  [{ areas: ['knee', 'knee'], sessionMinutes: 35 }, [[['sessionMinutes'], expect.any(String)], duplicates]],
  [{ areas: ['knee', 'knee'], enabled: 1 }, [[['enabled'], expect.any(String)]]],
  [{ areas: ['knee', 'knee'], extra: 1 }, [[[], expect.any(String)]]],
])('care mode with %j', (change, issues) => {
  const { error } = careModeSchema.safeParse({ ...careMode, ...change });
  // A valid record has no error, so the fallback turns that into the empty list that the first two
  // cases expect.
  expect(error?.issues.map(({ path, message }) => [path, message]) ?? []).toEqual(issues);
});

// Seven different areas exceed the limit of six without touching the rule on duplicates. 'wrist'
// is refused because the area is called 'wrist_hand', and the time without a zone is refused as
// well.
test.each<object>([
  { areas: [] },
  { areas: ['knee', 'neck', 'jaw', 'hip', 'thigh', 'shoulder', 'sciatica'] },
  { stages: { knee: 4 } },
  { stages: { wrist: 1 } },
  { stages: { constructor: 1 } },
  { stageStartedAtUtc: { knee: '2026-03-01T18:30' } },
  { sessionsPerWeek: 0 },
])('care mode refuses %j', (change) => {
  expect(careModeSchema.safeParse({ ...careMode, ...change }).success).toBe(false);
});

test('a check-in needs whole ratings, of which the last may be missing', () => {
  const checkIn = { sessionId: 's', atUtc: at, painBefore: 7, painAfter: null, redFlag: false };
  const accepts = (change: object) => careCheckInSchema.safeParse({ ...checkIn, ...change }).success;
  // A missing rating has to be given as null; undefined is refused, because the field may be null
  // but not absent.
  expect(accepts({})).toBe(true);
  expect(accepts({ painAfter: undefined })).toBe(false);
  expect(accepts({ painBefore: 7.5 })).toBe(false);
  expect(accepts({ painBefore: 11 })).toBe(false);
});

test('adaptive limits need only to say whether the user sits', () => {
  expect(adaptiveLimitsSchema.safeParse({ seatedOnly: false }).success).toBe(true);
  // `noFloor` is valid in itself; the refusal comes from the missing `seatedOnly`, the one
  // required field.
  expect(adaptiveLimitsSchema.safeParse({ noFloor: true }).success).toBe(false);
  expect(adaptiveLimitsSchema.safeParse({ seatedOnly: true, arm: 'both' }).success).toBe(false);
});
