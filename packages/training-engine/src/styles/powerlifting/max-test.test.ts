/*
 * Checks the rules for testing a max: whether a lift gets a heavy single, a rep test or none,
 * whether a requested test is still open, what makes a failed lift safe to catch, and when the
 * safety notice appears. All days are counted back from one NOW, with the usual request made three
 * days before it.
 */
import type { PowerliftingLift, PowerliftingSettings, SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { token } from '../../basics/reason-token';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import type { LiftEstimate } from './lift-estimates';
import { maxTestMode, safetyKit, testPending } from './max-test';
import { powerliftingSafetyNotice, testSafetyCode } from './reason-codes';

const NOW = '2026-03-10T12:00:00.000Z';
const daysAgo = (days: number) => daysAfter(NOW, -days);
const REQUESTED: PowerliftingSettings = { testRequestedAtUtc: daysAgo(3) };

/**
 * A sumo deadlift stands for the lift, so the tests also rely on its being a competition movement.
 */
const deadlift = (days: number, fields: Partial<SetEvent> & { loadKg?: number } = {}) =>
  testSet({ exerciseId: 'sumo_deadlift', occurredAtUtc: daysAgo(days), reps: 1, loadKg: 150, ...fields });

describe('maxTestMode', () => {
  // The defaults just allow a single: 12 logged days is the minimum. The kit catches nothing,
  // which matters to bench and squat but not to the deadlift.
  const modeOf = (
    lift: PowerliftingLift,
    {
      settings = REQUESTED,
      events = [],
      ...estimate
    }: Partial<LiftEstimate> & { settings?: PowerliftingSettings; events?: SetEvent[] } = {},
  ) => {
    const { mode, why } = maxTestMode({
      lift,
      estimate: { lift, e1rmKg: 200, source: 'history', sessions: 12, recentBestKg: 200, ...estimate },
      kit: { benchSafe: false, squatSafe: false },
      settings,
      events,
      now: NOW,
    });
    // Folds mode and reason into one word; a refused test loses its reason, and a single has none.
    return mode === 'none' ? mode : (why ?? 'single');
  };

  // Spacing runs back from the request, not from NOW: 33 days ago is 30 before it, within the 56,
  // while 63 is 60 before it. A single done since the request is not counted. A rating decides
  // where there is one, so RPE 9 at 199 kg is no near-max; without one the line is 200 × 0.975 =
  // 195 kg.
  it.each<[string, string, ReturnType<typeof modeOf>]>([
    ['a well-known deadlift', modeOf('deadlift'), 'single'],
    ['a choice', modeOf('deadlift', { settings: { testKind: 'rep_max' } }), 'chosen'],
    ['11 logged days', modeOf('deadlift', { sessions: 11 }), 'history'],
    ['no estimate', modeOf('deadlift', { e1rmKg: undefined }), 'history'],
    ['a bench with nothing to catch the bar', modeOf('bench'), 'none'],
    ['such a bench by choice', modeOf('bench', { settings: { testKind: 'rep_max' } }), 'none'],
    ['a squat with nothing to catch the bar', modeOf('squat'), 'no_safeties'],
    [
      'an all-out single last month',
      modeOf('deadlift', { events: [deadlift(33, { rpe: 9.5 })] }),
      'recent_test',
    ],
    ['an easier one', modeOf('deadlift', { events: [deadlift(33, { rpe: 9, loadKg: 199 })] }), 'single'],
    ['an unrated heavy one', modeOf('deadlift', { events: [deadlift(33, { loadKg: 195 })] }), 'recent_test'],
    ['an unrated lighter one', modeOf('deadlift', { events: [deadlift(33, { loadKg: 194 })] }), 'single'],
    ['one too long ago', modeOf('deadlift', { events: [deadlift(63, { rpe: 10 })] }), 'single'],
    ['the test itself', modeOf('deadlift', { events: [deadlift(1, { rpe: 10 })] }), 'single'],
  ])('%s', (_name, why, expected) => {
    expect(why).toBe(expected);
  });
});

describe('testPending', () => {
  // Completes a rep test by its rating of 9, despite fewer than six reps.
  const triple = deadlift(2, { reps: 3, rpe: 9 });
  // Completes it by its reps alone, however easy they were.
  const six = deadlift(2, { reps: 6, rpe: 7 });

  // The two booleans are the answers for a single and for a rep test. A single since the request
  // closes both; a hard triple or a six closes only the rep test. Requests older than 14 days or
  // dated ahead are not pending.
  it.each<[string, string | undefined, SetEvent[], boolean, boolean]>([
    ['nothing logged', daysAgo(3), [], true, true],
    ['no request', undefined, [], false, false],
    ['an old request', daysAgo(15), [], false, false],
    ['a request to come', daysAgo(-1), [], false, false],
    ['a single since', daysAgo(3), [deadlift(2)], false, false],
    ['a single before', daysAgo(3), [deadlift(4)], true, true],
    ['a hard triple since', daysAgo(3), [triple], true, false],
    ['six reps since', daysAgo(3), [six], true, false],
    ['another lift since', daysAgo(3), [deadlift(2, { exerciseId: 'barbell_squat' })], true, true],
  ])('%s', (_name, testRequestedAtUtc, events, single, repMax) => {
    const settings = testRequestedAtUtc === undefined ? {} : { testRequestedAtUtc };
    expect(testPending(settings, events, 'deadlift', NOW)).toBe(single);
    expect(testPending(settings, events, 'deadlift', NOW, 'rep_max')).toBe(repMax);
  });
});

// A spotter or rack safeties cover both lifts, a monolift only the squat. "unknown" counts as not
// there.
it.each([
  [{}, { spotter: true }, true, true],
  [{ rack_safeties: 'present' }, {}, true, true],
  [{ monolift: 'present' }, {}, false, true],
  [{ rack_safeties: 'unknown' }, {}, false, false],
] as const)(
  'with %j and %j the bench is safe: %s, the squat: %s',
  (availability, settings, benchSafe, squatSafe) => {
    expect(safetyKit({ availability }, settings)).toEqual({ benchSafe, squatSafe });
  },
);

it('warns in the exercises of a test day', () => {
  const reasons = [token('PL_MAX_TEST', { targetKg: 200 }), token(testSafetyCode('deadlift'))];
  expect(powerliftingSafetyNotice({ reasons })?.en).toMatch(/You don't need a spotter to test your deadlift/);
  // The test token alone brings no notice; the safety code of the lift is needed.
  expect(powerliftingSafetyNotice({ reasons: reasons.slice(0, 1) })).toBeUndefined();
});
