/*
 * Shows when a suggestion beside the plan appears and what holds it back: cardio already done,
 * pregnancy, a short workout, or training that still waits. The states build on `wishing`, which
 * has nudges switched on and an account, as someone new without one would get none. Times are in
 * UTC while the days are those of Cairo, two hours ahead, so late evening in UTC is already the
 * next day.
 */
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { withTrainingMix } from '../training/week/training-week';
import { nudgeOfToday } from './nudge-of-today';
import { tourProgressOf } from './tour-progress';

/** A Wednesday. */
const NOW = '2026-03-04T17:00:00.000Z';
const fresh: AppState = { ...initialState(), timezone: 'Africa/Cairo', cloudOwnerId: sampleId(1, 1) };
const wishing = withTrainingMix(fresh, { ...RECOMMENDED_TRAINING_MIX, nudges: true });

it('proposes a walk while the week lacks cardio, and asks no more of who is pregnant', () => {
  const loggedAt = (at: string) => ({ occurredAtUtc: at, recordedAtUtc: at, userId: fresh.id });
  const lift = sampleSet(1, 2, loggedAt(NOW));
  const session = sampleSession(2, { startedAt: '2026-03-04T16:00:00.000Z', finishedAt: NOW });
  const before = sampleSet(3, 1, { userId: fresh.id });
  const lifted = { ...wishing, sessions: [sampleSession(1), session], sets: [before, lift] };
  expect(nudgeOfToday(lifted, NOW)?.kind).toBe('post_lift_walk');
  // An hour of cycling on the Monday of the same week meets the cardio target, so the walk has
  // nothing left to bring nearer.
  const ride = { exerciseId: 'cycling', kind: 'cardio' as const, reps: null, durationSeconds: 3600 };
  const rode = sampleSet(2, 1, { ...loggedAt('2026-03-02T17:00:00.000Z'), ...ride });
  expect(nudgeOfToday({ ...lifted, sets: [before, rode, lift] }, NOW)).toBeNull();
  expect(nudgeOfToday({ ...lifted, pregnancy: { toldAtUtc: new Date().toISOString() } }, NOW)).toBeNull();
  // Whoever had twenty minutes for the workout has none left for a walk.
  const hurried = { ...session, plan: { ...session.plan, estimatedSeconds: 1200 } };
  expect(nudgeOfToday({ ...lifted, sessions: [sampleSession(1), hurried] }, NOW)).toBeNull();
  // Nobody needs an account for a walk.
  expect(nudgeOfToday({ ...lifted, cloudOwnerId: null }, NOW)?.kind).toBe('post_lift_walk');
});

it('proposes no walk at the end of a workout that is still ahead after one of the night', () => {
  const state = { ...wishing, profile: { ...wishing.profile, scheduledWeekdays: [2, 3] } };
  // This is 00:40 on Wednesday in Cairo, and both Tuesday and Wednesday are training days. The
  // walk fits right after the night's workout, but by 19:00 Wednesday's own workout is what
  // counts.
  const night = '2026-03-03T22:40:00.000Z';
  const stamps = { occurredAtUtc: night, recordedAtUtc: night, userId: fresh.id };
  const trained = {
    ...state,
    sessions: [
      sampleSession(1),
      sampleSession(2, { startedAt: '2026-03-03T22:00:00.000Z', finishedAt: night }),
    ],
    sets: [sampleSet(1, 2, stamps)],
  };
  expect(nudgeOfToday(trained, '2026-03-03T22:45:00.000Z')?.kind).toBe('post_lift_walk');
  expect(nudgeOfToday(trained, NOW)).toBeNull();
});

it('proposes nothing for a day of rest while the first workout of all waits', () => {
  // Training falls on Tuesday and Friday, so `NOW` is a day of rest. Setup finished that day
  // leaves no workout behind; finished on Tuesday morning, it leaves Tuesday's first workout
  // waiting, which silences the nudge.
  const profile = { ...wishing.profile, scheduledWeekdays: [2, 5] };
  const setUpAt = (setupDoneAtUtc: string) => ({
    ...wishing,
    profile,
    tourProgress: { ...tourProgressOf(wishing), setupDoneAtUtc },
  });
  expect(nudgeOfToday(setUpAt(NOW), NOW)?.kind).toBe('rest_day_mobility');
  expect(nudgeOfToday(setUpAt('2026-03-03T08:00:00.000Z'), NOW)).toBeNull();
});

it('proposes nothing for a day of rest while the workout of the evening can still be done', () => {
  const state = { ...wishing, profile: { ...wishing.profile, scheduledWeekdays: [2, 5] } };
  const doneAt = (time: string) => {
    const at = `2026-03-03T${time}:00.000Z`;
    return [sampleSession(1, { startedAt: at, finishedAt: at })];
  };
  const kindAfter = (sessions: AppState['sessions']) =>
    // Half past midnight, on a Wednesday.
    nudgeOfToday({ ...state, sessions }, '2026-03-03T22:30:00.000Z')?.kind;
  // Trained at 19:00 local time, Tuesday is settled and mobility may be proposed. With no session,
  // Tuesday's workout still counts as open at 00:30.
  expect([doneAt('17:00'), []].map(kindAfter)).toEqual(['rest_day_mobility', undefined]);
  // Whoever has just done it goes to bed.
  expect(kindAfter(doneAt('21:30'))).toBeUndefined();
});
