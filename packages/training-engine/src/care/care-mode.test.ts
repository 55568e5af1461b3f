/*
 * Checks how care state changes as a user sets care up, logs check-ins and reports warning signs.
 * The state that one `with…` call returns is fed to the next, so many tests are short histories of
 * set-ups and check-ins. Several turn on two dates, that of the warning sign and that of the
 * safety answers, and on what happens when a wrong clock puts them out of order. The dates are
 * fixed, so no result depends on the day of the run.
 */
import { type AdaptiveLimits, type CareCheckIn, type CareMode, careCheckInSchema } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { testSet } from '../testing/sample-sets.testing';
import { activeCareMode } from './active-care-mode';
import { CARE_AREAS } from './care-areas';
import { careStage, continuedCareMode, newCareMode } from './care-mode';
import {
  careCheckInFor,
  careMode,
  withAdaptiveLimits,
  withCareCheckIn,
  withCareMode,
  withStage,
} from './care-state';
import { careDoneToday } from './check-ins';
import { careRedFlagActive, isTrainingStopped } from './screening';

const DAY_1 = '2026-03-01T10:00:00.000Z';
const DAY_9 = '2026-03-09T10:00:00.000Z';
/**
 * Without a third argument `herniaClearance` is undefined, and `newCareMode` then leaves the key
 * out, which differs from a stored `false`. `now` dates the screening, the acknowledgement, the
 * start and every area's first stage.
 */
const setUp = (areas: CareMode['areas'], now = DAY_1, herniaClearance?: boolean) =>
  newCareMode({ areas, plan: 'alongside', sessionsPerWeek: 3, sessionMinutes: 20, herniaClearance, now });
const profile = createDefaultProfile('user');
const state = { profile, careCheckIns: [] as CareCheckIn[], nextWorkoutPreview: 'planned', other: 1 };
/**
 * The session id is the same by default, so two of these in one log are two answers of one
 * session. A test that wants a second session has to name it.
 */
const checkIn = (changes: Partial<CareCheckIn> = {}): CareCheckIn => ({
  sessionId: 'today',
  atUtc: DAY_9,
  painBefore: 4,
  painAfter: null,
  redFlag: false,
  ...changes,
});

test('lists every area once, the gentle one last', () => {
  expect(new Set(CARE_AREAS).size).toBe(23);
  expect(CARE_AREAS.at(-1)).toBe('gentle_strength');
});

test('a hernia takes part only once a doctor has cleared it', () => {
  expect(setUp(['knee'], DAY_1, true)).not.toHaveProperty('herniaClearance');
  const care = setUp(['hernia', 'knee'], DAY_1, false);
  expect(activeCareMode({ careMode: care })?.areas).toEqual(['knee']);
  expect(activeCareMode({ careMode: setUp(['hernia'], DAY_1, false) })).toBeNull();
  expect(activeCareMode({ careMode: setUp(['hernia'], DAY_1, true) })?.areas).toEqual(['hernia']);
  expect(activeCareMode({ careMode: { ...care, enabled: false } })).toBeNull();
});

test('what is no stage counts as the first', () => {
  // 4 and 0 aren't stages and jaw has no entry, hence the cast. All three read as 1, while neck
  // keeps its 3.
  const care = { stages: { knee: 4, hip: 0, neck: 3 } } as unknown as CareMode;
  expect((['knee', 'hip', 'jaw', 'neck'] as const).map((area) => careStage(care, area))).toEqual([
    1, 1, 1, 3,
  ]);
});

test('a later set-up keeps the progress of the areas that stay, and when the others left', () => {
  const existing = withStage(withCareMode(state, setUp(['knee', 'hip'])), 'hip', 3, DAY_1).profile.careMode;
  if (!existing) throw new Error('no care mode');
  const care = continuedCareMode({
    existing,
    renewed: setUp(['hip', 'jaw'], DAY_9),
    askedGeneralSigns: false,
  });
  // Hip stays, so it keeps stage 3 and DAY_1. Jaw is new and takes stage 1 and DAY_9 from the
  // renewed set-up. Knee has left: the old mode has no `switchedOffAtUtc`, so its care ends at the
  // renewed start, DAY_9, and it is remembered at stage 3.
  expect(care).toEqual({
    ...setUp(['hip', 'jaw'], DAY_9),
    stages: { hip: 3, jaw: 1, knee: 3 },
    stageStartedAtUtc: { hip: DAY_1, jaw: DAY_9, knee: DAY_9 },
    startedAtUtc: DAY_1,
  });
});

test('only a set-up that asked the general safety questions ends the pause for a warning sign', () => {
  const existing = setUp(['knee']);
  const checkIns = [checkIn({ redFlag: true })];
  const renewed = setUp(['knee'], '2026-03-10T10:00:00.000Z');
  // The sign is of 9 March, the first screening of 1 March. With `false` the screening date stays
  // before the sign and the pause holds; with `true` it moves to 10 March and the pause ends.
  const after = (askedGeneralSigns: boolean) =>
    continuedCareMode({ existing, renewed, checkIns, askedGeneralSigns });
  expect(careRedFlagActive(after(false), checkIns)).toBe(true);
  expect(careRedFlagActive(after(true), checkIns)).toBe(false);
});

test('changes of care reach the profile and drop the planned workout', () => {
  const on = withCareMode(state, setUp(['knee']));
  expect(careMode(on)?.areas).toEqual(['knee']);
  expect(on.profile.preferenceVersion).toBe(profile.preferenceVersion + 1);
  expect(on).not.toHaveProperty('nextWorkoutPreview');
  expect(on.other).toBe(1);
  // Called without a mode, it takes care away. That is a change too, so the version ends 2 above
  // the first one.
  expect(withCareMode(on).profile).toEqual({ ...profile, preferenceVersion: profile.preferenceVersion + 2 });
  expect(withStage(on, 'knee', 2, DAY_9).profile.careMode).toMatchObject({
    stages: { knee: 2 },
    stageStartedAtUtc: { knee: DAY_9 },
  });
  // Without care there is no stage to move, so the very same object comes back, preview and
  // version included.
  expect(withStage(state, 'knee', 2, DAY_9)).toBe(state);
  expect(() => withCareMode(state, setUp(['hernia']))).toThrow('Invalid care mode');
});

test.each<[Partial<AdaptiveLimits>, boolean]>([
  [{ canTransfer: true }, false],
  [{ noLegWork: false, noFloor: false }, false],
  [{ noImpact: true }, true],
  [{ arm: 'left' }, true],
  [{ seatedOnly: true, canTransfer: true }, true],
])('limits %j are kept: %s', (limits, isKept) => {
  // Starting from seated limits makes the second call prove that it replaces what was there. If
  // nothing is left that limits, the whole field goes: `canTransfer` alone isn't kept, but beside
  // `seatedOnly` it is.
  const before = withAdaptiveLimits(state, { seatedOnly: true });
  const after = withAdaptiveLimits(before, { seatedOnly: false, ...limits });
  expect(after.profile.adaptiveLimits).toEqual(isKept ? { seatedOnly: false, ...limits } : undefined);
  expect(after.profile.preferenceVersion).toBe(profile.preferenceVersion + 2);
});

test('limits that break their form are refused', () => {
  const wrong = { seatedOnly: true, arm: 'both' } as unknown as AdaptiveLimits;
  expect(() => withAdaptiveLimits(state, wrong)).toThrow('Invalid adaptive limits');
});

test('ratings are stored on the scale from 0 to 10, an unreadable one as the highest', () => {
  const stored = (painBefore: number, painAfter: number | null = null) => {
    const after = withCareCheckIn(state, checkIn({ painBefore, painAfter }));
    expect(after).not.toHaveProperty('nextWorkoutPreview');
    return [after.careCheckIns[0]?.painBefore, after.careCheckIns[0]?.painAfter];
  };
  // 11 is cut to 10, -1 is raised to 0 and 2.5 rounds up to 3. NaN becomes 10, so an unreadable
  // rating can't pass for little pain, and null stays null instead of turning into 0.
  expect([stored(11, 2.5), stored(-1), stored(Number.NaN, 0)]).toEqual([
    [10, 3],
    [0, null],
    [10, 0],
  ]);
});

test('a session has one check-in, and the log the latest 90', () => {
  const at = (day: number) => new Date(Date.UTC(2026, 0, day)).toISOString();
  // Sessions s0 to s89 are dated 2 January to 1 April 2026, so s5 falls on `at(7)` and the log is
  // exactly full.
  const full = Array.from({ length: 90 }, (_, day) => checkIn({ sessionId: `s${day}`, atUtc: at(day + 2) }));
  const rated = withCareCheckIn(
    { careCheckIns: full },
    checkIn({ sessionId: 's5', atUtc: at(7), painAfter: 2 }),
  );
  expect(rated.careCheckIns).toHaveLength(90);
  expect(careCheckInFor(rated, 's5')?.painAfter).toBe(2);
  // Day 1000 rolls over into September 2028, later than the rest. As the 91st session it pushes
  // out the oldest, s0.
  const next = withCareCheckIn(rated, checkIn({ sessionId: 'next', atUtc: at(1000) }));
  expect(next.careCheckIns).toHaveLength(90);
  expect(careCheckInFor(next, 's0')).toBeUndefined();
});

test('no later answer of the same session hides a warning sign', () => {
  const stopped = withCareCheckIn(state, checkIn({ redFlag: true }));
  // Getting the same object back means the later answer is dropped whole, its `painAfter` too.
  expect(withCareCheckIn(stopped, checkIn({ painAfter: 1 }))).toBe(stopped);
});

test('the safety questions end the stop of a sign that a wrong clock dated ahead, and of no later one', () => {
  const ahead = withCareCheckIn(state, checkIn({ redFlag: true, atUtc: '2031-03-09T10:00:00.000Z' }));
  // DAY_1 lies years before the date of the sign, so comparing the two dates alone would keep this
  // stop going.
  const edited = withCareMode(withCareMode(ahead, setUp(['knee'], DAY_1)), setUp(['hip'], DAY_1));
  expect(isTrainingStopped(ahead)).toBe(true);
  expect(isTrainingStopped(edited)).toBe(false);
  const later = withCareCheckIn(edited, checkIn({ sessionId: 'next', redFlag: true }));
  expect(isTrainingStopped(later)).toBe(true);
  // These answers are eight days older than the sign of DAY_9, so they don't end its stop. Nor
  // does leaving care mode.
  expect(isTrainingStopped(withCareMode(later, setUp(['knee'], DAY_1)))).toBe(true);
  expect(isTrainingStopped(withCareMode(later))).toBe(true);
});

test('the days of a stop become days of rest, which nobody has missed, once the safety questions are answered', () => {
  const sign = checkIn({ redFlag: true, atUtc: '2026-03-06T10:00:00.000Z' });
  const cared = withCareMode(
    { ...state, profile: { ...profile, restDays: ['2026-03-02'] } },
    setUp(['knee']),
  );
  const answered = withCareMode(withCareCheckIn(cared, sign), setUp(['knee'], DAY_9));
  expect(cared.profile.restDays).toEqual(['2026-03-02']);
  // The stop runs from 6 March until the answers of 9 March. The 6th, 7th and 8th are added behind
  // the rest day already there, but not the 9th itself.
  expect(answered.profile.restDays).toEqual(['2026-03-02', '2026-03-06', '2026-03-07', '2026-03-08']);
  expect(withCareMode(answered, setUp(['hip'], '2026-03-20T10:00:00.000Z')).profile.restDays).toHaveLength(4);
});

test('a warning sign stops training also when a clock that was ahead dated the last answers', () => {
  const answeredAhead = withCareMode(state, setUp(['knee'], '2031-03-09T10:00:00.000Z'));
  const sign = checkIn({ redFlag: true, atUtc: DAY_9 });
  const stopped = withCareCheckIn(answeredAhead, sign);
  expect(isTrainingStopped(answeredAhead)).toBe(false);
  expect(isTrainingStopped(stopped)).toBe(true);
  expect(careCheckInSchema.safeParse(stopped.careCheckIns?.[0]).success).toBe(true);
  // The clock is right again, so the new answers are dated before the old ones.
  const answered = withCareMode(stopped, setUp(['knee'], DAY_9));
  expect(isTrainingStopped(answered)).toBe(false);

  const [known] = answered.careCheckIns ?? [];
  if (!known) throw new Error('no check-in');
  // `known` is the entry as the log holds it, so saving it again edits a sign that was already
  // answered. The next line gives the same session another time, and that counts as a new sign
  // although DAY_1 is before the answers.
  expect(isTrainingStopped(withCareCheckIn(answered, { ...known, painAfter: 2 }))).toBe(false);
  expect(isTrainingStopped(withCareCheckIn(answered, { ...sign, atUtc: DAY_1 }))).toBe(true);
});

test('a harmless check-in that turns into a warning sign stops training, though it began before the answers', () => {
  const begun = withCareCheckIn(state, checkIn({ atUtc: DAY_1 }));
  const answered = withCareMode(begun, setUp(['knee'], DAY_9));
  expect(isTrainingStopped(withCareCheckIn(answered, checkIn({ atUtc: DAY_1, redFlag: true })))).toBe(true);
});

test('a day has had its care with a check-in or a finished drill', () => {
  const drill = testSet({
    exerciseId: 'chin_tuck',
    occurredAtUtc: '2026-03-08T23:00:00.000Z',
    userId: 'user',
  });
  const isDone = (changes: Partial<Parameters<typeof careDoneToday>[0]>) =>
    careDoneToday({ now: DAY_9, timezone: 'Africa/Cairo', events: [], userId: 'user', ...changes });
  expect(isDone({})).toBe(false);
  expect(isDone({ checkIns: [checkIn({ redFlag: true })] })).toBe(true);
  // `now` is 10:00, so a check-in of 11:00 is still to come and doesn't count.
  expect(isDone({ checkIns: [checkIn({ atUtc: '2026-03-09T11:00:00.000Z' })] })).toBe(false);
  // An hour past midnight in Cairo.
  expect(isDone({ events: [drill] })).toBe(true);
  // In UTC the drill belongs to 8 March, the day before `now`.
  expect(isDone({ events: [drill], timezone: 'UTC' })).toBe(false);
  expect(isDone({ events: [{ ...drill, completion: 'planned' }] })).toBe(false);
  expect(isDone({ events: [{ ...drill, deletedAtUtc: DAY_9 }] })).toBe(false);
  expect(isDone({ events: [{ ...drill, exerciseId: 'barbell_squat' }] })).toBe(false);
  expect(isDone({ events: [drill], userId: 'other' })).toBe(false);
});
