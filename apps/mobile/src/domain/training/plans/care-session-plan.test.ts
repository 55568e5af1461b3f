/*
 * Checks which care session the user is offered, and when there is none. The first test has an
 * account, so the session is picked from a stored week; the second has none, so the phone makes
 * its own. Both run at one fixed moment, and the plan cache is shared by the whole module, so it
 * is emptied after each test.
 */
import {
  newCareMode,
  type ReadySession,
  withCareCheckIn,
  withCareMode,
  withStage,
} from '@velmo/training-engine';
import { afterEach, expect, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import { careSessionPlan } from './care-session-plan';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from './plan-cache';
import { planForState } from './todays-plan';

const NOW = '2026-03-02T09:00:00.000Z';
const { plan } = sampleSession(1);
/**
 * The id spells out kind and length, so an expectation on it shows which of the stored sessions
 * was picked.
 */
const session = (kind: ReadySession['kind'], minutes: number) => ({
  kind,
  minutes,
  plan: { ...plan, id: `${kind} ${minutes}` },
});
const [block] = plan.blocks;
if (!block) throw new Error('The sample has no exercise');
const reasons = [{ code: 'CARE_DRILL', args: { area: 'knee', stage: 2 } }];
const harder = session('care', 15);
/**
 * Keeps the id "care 15"; only its block differs, with a reason that puts it at stage 2 for the
 * knee.
 */
const ofSecondStage = { ...harder, plan: { ...harder.plan, blocks: [{ ...block, reasons }] } };

afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));

test('a care session comes from the plan, and none while a warning sign pauses care', () => {
  const off = { ...initialState(), cloudOwnerId: sampleId(7, 1) };
  const care = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: '2026-03-01T09:00:00.000Z',
  });
  const on = withCareMode(off, care);
  expect(careSessionPlan(on, NOW)).toBeNull();
  // The day is one of rest on purpose: sessions lie beside the decision and are found all the
  // same. Owner, variant and date have to match the state and NOW, or the day isn't picked.
  setPlanBundleCache({
    ...EMPTY_PLAN_CACHE,
    bundles: [
      {
        variant: '',
        bundle: {
          schemaVersion: 1,
          bundleId: 'week',
          userId: sampleId(7, 1),
          scope: 'week',
          issuedAt: '2026-03-02T05:00:00.000Z',
          expiresAt: '2026-03-30T05:00:00.000Z',
          days: [
            {
              date: '2026-03-02',
              decision: { kind: 'rest', options: [], reasons: [], reconsiderAfter: null },
              alternatives: [],
              sessions: [session('chair', 5), session('care', 20), session('care', 10), ofSecondStage],
            },
          ],
          signature: { alg: 'Ed25519', value: '' },
        },
      },
    ],
  });
  // No length means 0 minutes, so the nearest is the shortest: 10 is 20 away, 15 is 30, 20 is 40.
  // The chair session of 5 minutes would be nearer, but is of another kind.
  expect(careSessionPlan(on, NOW)?.id).toBe('care 10');
  expect(careSessionPlan(on, NOW, 20)?.id).toBe('care 20');
  expect(careSessionPlan(off, NOW)).toBeNull();

  // The plan's drills are of the second stage; the user has gone back to the first.
  const later = withStage(on, 'knee', 2, NOW);
  expect(careSessionPlan(later, NOW, 15)?.id).toBe('care 15');
  // The nearest session is chosen before its stage is checked, so a too hard one gives null rather
  // than the easier one of 10 minutes.
  expect(careSessionPlan(on, NOW, 15)).toBeNull();

  const checkIn = { sessionId: 'today', atUtc: NOW, painBefore: 0, painAfter: null, redFlag: true };
  const paused = withCareCheckIn(on, checkIn);
  expect(careSessionPlan(paused, NOW)).toBeNull();
  // The screening is dated an hour after the check-in with the warning sign, and the same stored
  // week serves again.
  const screened = withCareMode(paused, { ...care, screenedAtUtc: '2026-03-02T10:00:00.000Z' });
  expect(careSessionPlan(screened, NOW)?.id).toBe('care 10');
});

test('without an account the phone has a session of its own, and rests between them', () => {
  const care = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: '2026-03-01T09:00:00.000Z',
  });
  const on = withCareMode(initialState(), care);
  const plan = careSessionPlan(on, NOW, 20);
  expect(plan).toMatchObject({ focus: 'care' });
  expect(plan?.blocks.map(({ exerciseId }) => exerciseId)).toContain('straight_leg_raise');
  const checkIn = { sessionId: 'today', atUtc: NOW, painBefore: 0, painAfter: null, redFlag: true };
  expect(careSessionPlan(withCareCheckIn(on, checkIn), NOW)).toBeNull();

  // A Monday; the days are those of the week's training.
  const trained = (weekday: number) => ({
    ...on,
    sessions: [sampleSession(1)],
    profile: { ...on.profile, scheduledWeekdays: [weekday] },
  });
  expect(planForState(trained(1), NOW).kind).toBe('workout');
  expect(planForState(trained(2), NOW).kind).toBe('rest');
  // With no workout logged, the same Tuesday schedule gives a workout on Monday, so the rest above
  // depends on the sample session too.
  expect(planForState({ ...trained(2), sessions: [] }, NOW).kind).toBe('workout');
});
