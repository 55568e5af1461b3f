/*
 * Checks when a running workout is expected to end and which cuts are suggested if that is too
 * late. The cases share a plan of 45 minutes, a fixed present and two logged bench sets; the
 * helper moves the start back instead of the clock forward. Sets are logged at the present moment,
 * so after a work set no time has yet gone into the next one, and the expected seconds come from
 * whole or half sets.
 */
import { expect, it } from 'vitest';
import { testBlock, testPlan } from '../testing/sample-sessions.testing';
import { daysAfter, testSet } from '../testing/sample-sets.testing';
import { sessionTimeStatus } from './session-time';

const NOW = '2026-03-08T12:00:00.000Z';
const SESSION = 'today';
const set = (exerciseId: string, fields = {}) =>
  testSet({ exerciseId, sessionId: SESSION, occurredAtUtc: NOW, reps: 8, ...fields });

const plan = testPlan(
  [
    testBlock('barbell_bench', { sets: 4, estimatedSeconds: 720 }),
    testBlock('db_curl', { sets: 3, estimatedSeconds: 540 }),
    testBlock('treadmill_run', { sets: 1, estimatedSeconds: 300, role: 'finisher' }),
  ],
  { durationMinutes: 45 },
);
const events = [set('barbell_bench'), set('barbell_bench')];
const after = (minutes: number, more = {}) =>
  sessionTimeStatus({
    plan,
    events,
    sessionId: SESSION,
    startedAtUtc: daysAfter(NOW, -minutes / 1440),
    now: NOW,
    ...more,
  });

it('tells when the workout ends', () => {
  // Two bench sets of 180 seconds and 540 of curls are left, 900 in all, which with the 1800 gone
  // make 2700. The run's 300 only move the end, as extras don't count towards the planned length.
  expect(after(30)).toEqual({
    elapsedSeconds: 1800,
    remainingSeconds: 1200,
    projectedSeconds: 2700,
    targetSeconds: 2700,
    overrunSeconds: 0,
    status: 'onTrack',
    projectedEndUtc: '2026-03-08T12:20:00.000Z',
    suggestedCuts: [],
  });
  // 1440 + 900 is 360 seconds under the target, more than the 300 that are still on track.
  expect(after(24).status).toBe('ahead');
  // Exactly 180 seconds over, which isn't late yet.
  expect(after(33).status).toBe('onTrack');
});

it('counts the time of the set that is going on', () => {
  const ride = testPlan([testBlock('stationary_bike', { sets: 1, estimatedSeconds: 1800 })], {
    durationMinutes: 30,
  });
  const riding = (minutes: number) => after(minutes, { plan: ride, events: [] });
  expect(riding(25)).toMatchObject({ status: 'onTrack', remainingSeconds: 300 });
  // The set can use up no more than its own 1800 seconds; what goes beyond them is overrun.
  expect(riding(32)).toMatchObject({ status: 'onTrack', remainingSeconds: 0, overrunSeconds: 120 });
  expect(riding(34).status).toBe('behind');
  // The first set of a lift begins with its warm-up sets.
  const warmups = [set('barbell_bench', { kind: 'warmup' })];
  // A warm-up set doesn't restart the count, so both minutes since the start go into the first
  // bench set.
  expect(after(2, { events: warmups }).remainingSeconds).toBe(720 + 540 + 300 - 120);
});

it('cuts last sets from the end when it is late, and extras first where they count', () => {
  // One set of each exercise at most, so the cuts may cover less than the overrun: here 360 of 600
  // seconds.
  const setCuts = [
    { exerciseId: 'db_curl', kind: 'dropSet', seconds: 180 },
    { exerciseId: 'barbell_bench', kind: 'dropSet', seconds: 180 },
  ];
  expect(after(40)).toMatchObject({ status: 'behind', overrunSeconds: 600, suggestedCuts: setCuts });
  expect(after(40, { countExtras: true })).toMatchObject({
    overrunSeconds: 900,
    suggestedCuts: [{ exerciseId: 'treadmill_run', kind: 'dropBlock', seconds: 300 }, ...setCuts],
  });
});

it('counts sets as the user does', () => {
  const sides = ['one', 'two'].flatMap((pairedSetId) => [
    set('single_leg_rdl', { side: 'left', pairedSetId }),
    set('single_leg_rdl', { side: 'right', pairedSetId }),
  ]);
  const oneSided = testPlan([
    testBlock('single_leg_rdl', { sets: 3, estimatedSeconds: 600, sidePolicy: 'both' }),
  ]);
  // None of these is a done set of this workout.
  const others = [
    set('single_leg_rdl', { kind: 'dropSegment' }),
    set('single_leg_rdl', { kind: 'warmup' }),
    set('single_leg_rdl', { completion: 'planned' }),
    { ...set('single_leg_rdl'), sessionId: 'yesterday' },
  ];
  // Four sides make two sets, so one of three is left, at 200 seconds.
  expect(after(10, { plan: oneSided, events: [...sides, ...others] }).remainingSeconds).toBe(200);
});

it('counts one side as half a set, so that the time left never grows with the other', () => {
  const oneSided = testPlan([
    testBlock('single_leg_rdl', { sets: 2, estimatedSeconds: 400, sidePolicy: 'both' }),
  ]);
  const left = set('single_leg_rdl', { side: 'left', pairedSetId: 'one' });
  const right = set('single_leg_rdl', { side: 'right', pairedSetId: 'one' });
  const leftAfter = (events: readonly object[]) => after(10, { plan: oneSided, events }).remainingSeconds;
  // Half a set is done and one and a half are left, at 200 seconds each.
  expect(leftAfter([left, { ...right, completion: 'planned' }])).toBe(300);
  expect(leftAfter([left, right])).toBe(200);
});
