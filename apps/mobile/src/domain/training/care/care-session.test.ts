/*
 * Covers how care sessions respond to pain: the advice they open with, whether they wait for a
 * check-in, and what marking a drill as painful does to its sets and to later sessions.
 * TEST_SESSION ties sessions, sets and check-ins together. The drill tests mark the pain, then
 * take it back from the marked state.
 */
import type { CareCheckIn } from '@velmo/contracts';
import { newCareMode, withCareMode, withGentleCareDay } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { TEST_SESSION, testSet } from '../../workout/sample-workout.testing';
import { bodyToday } from '../plans/body-today';
import { careSessionAdvice, waitsForCheckIn } from './care-session-advice';
import { isPainfulDrill, withoutPainfulDrill, withPainfulDrill } from './painful-drill';

const NOW = '2026-03-02T18:00:00.000Z';

const checkIn = (painBefore: number, changes: Partial<CareCheckIn> = {}): CareCheckIn => ({
  sessionId: TEST_SESSION,
  atUtc: NOW,
  painBefore,
  painAfter: null,
  redFlag: false,
  ...changes,
});
/**
 * It belongs to another session, so it must not pass for the answer that TEST_SESSION waits for.
 */
const yesterday = checkIn(4, { sessionId: 'yesterday', atUtc: '2026-03-01T18:00:00.000Z', painAfter: 5 });

test('a session says that it is a gentle one, for whatever reason', () => {
  const session = sampleSession(1, { id: TEST_SESSION, status: 'active', finishedAt: null });
  const { sessions } = withGentleCareDay({ sessions: [session], sets: [] }, TEST_SESSION, NOW);
  const advise = (careCheckIns: CareCheckIn[], shown = session) => careSessionAdvice({ careCheckIns }, shown);
  expect(advise([yesterday])).toBe('ask');
  expect(advise([checkIn(3)])).toBe('go_on');
  // The advice follows the reasons in the plan's blocks, not the number: a pain of 3 gave 'go_on'
  // with the plain plan and gives 'gentle' with this one.
  for (const pain of [3, 4]) expect(advise([checkIn(pain)], sessions[0])).toBe('gentle');
});

test('whoever trains nothing but a sore joint is asked how much it hurts before a walk, too', () => {
  const session = sampleSession(1, { id: TEST_SESSION, status: 'active', finishedAt: null });
  // With a focus other than 'care', the answer hangs on the second half of isLedByPain: care in
  // first place and a light plan.
  const walk = { ...session, plan: { ...session.plan, focus: 'cardio' as const } };
  const waits = (plan: 'careFirst' | 'alongside') => {
    const care = newCareMode({ areas: ['knee'], plan, sessionsPerWeek: 3, sessionMinutes: 20, now: NOW });
    return waitsForCheckIn({ profile: withCareMode(initialState(), care).profile }, walk);
  };
  expect([waits('careFirst'), waits('alongside')]).toEqual([true, false]);
});

test('a drill that hurts keeps what was done, and buries what was planned', () => {
  const done = testSet(1, 'cat_cow');
  const planned = testSet(2, 'cat_cow', { completion: 'planned' });
  const deleted = testSet(3, 'cat_cow', { deletedAtUtc: NOW });
  const other = testSet(4, 'bird_dog', { completion: 'planned' });
  const drill = { sessionId: TEST_SESSION, exerciseId: 'cat_cow' };
  const state = { sets: [done, planned, deleted, other] };
  const hurt = withPainfulDrill(state, { ...drill, note: 'Skipped because of pain', now: NOW });
  // Both live sets of the drill get the pain mark and a new revision, but just the planned one is
  // deleted. The set that was deleted before and the other exercise stay untouched.
  const revised = { painReported: true, recordedAtUtc: NOW, revision: 2 };
  expect(hurt.sets).toEqual([
    { ...done, ...revised },
    { ...planned, ...revised, deletedAtUtc: NOW, note: 'Skipped because of pain' },
    deleted,
    other,
  ]);
  expect([isPainfulDrill(state, drill), isPainfulDrill(hurt, drill)]).toEqual([false, true]);
  // Marking the same drill twice gives back the very same state, so no revision rises and the
  // empty note doesn't replace the first one.
  expect(withPainfulDrill(hurt, { ...drill, note: '', now: NOW })).toBe(hurt);

  // Taking it back counts as a further change, so the revision goes on to 3 and not back. The
  // planned set loses its deletion and note, while the set deleted earlier stays deleted.
  const back = { recordedAtUtc: NOW, revision: 3 };
  expect(withoutPainfulDrill(hurt, { ...drill, now: NOW }).sets).toEqual([
    { ...done, ...back },
    { ...planned, ...back },
    deleted,
    other,
  ]);
});

test('sessions leave out for a week what hurt, also before its first set was done, and what asks for more', () => {
  // The drill's one set is still planned, so the pain has to count without any completed work.
  const planned = testSet(1, 'straight_leg_raise', { completion: 'planned', occurredAtUtc: NOW });
  const drill = { sessionId: TEST_SESSION, exerciseId: 'straight_leg_raise' };
  const care = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: NOW,
  });
  const state = { ...withCareMode(initialState(), care), sets: [planned] };
  const hurt = withPainfulDrill(state, { ...drill, note: 'Skipped because of pain', now: NOW });
  const outOn = (day: string, of = hurt) => bodyToday(of, `2026-03-${day}T18:00:00.000Z`).excludedExerciseIds;
  // Marked on 2 March, the drill is out two days later and allowed again after eight. The seated
  // knee extension was never marked, but is left out along with it.
  expect([outOn('04'), outOn('10')]).toEqual([['straight_leg_raise', 'seated_knee_extension'], []]);
  // Once the mark is taken back, both exercises return at once, without waiting for the week to
  // pass.
  expect(outOn('04', withoutPainfulDrill(hurt, { ...drill, now: NOW }))).toEqual([]);
});
