/*
 * Checks how a challenge is made and how its status follows from a log of workouts. The cases
 * share one start and a default profile, and give other moments as days after that start, so that
 * fractions can fall just before, on or just after an edge of the challenge.
 */
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { type TestHistory, testHistory } from '../../testing/sample-sessions.testing';
import { daysAfter } from '../../testing/sample-sets.testing';
import {
  createPersonalChallenge,
  type PersonalChallenge,
  personalChallengeStatus,
} from './personal-challenges';

const START = '2026-03-02T16:00:00.000Z';
const profile = createDefaultProfile();
const challengeOf = (kind: PersonalChallenge['kind'], target: number, days = 7) =>
  createPersonalChallenge({ id: 'one', kind, target, days, now: START });
const statusOf = (challenge: PersonalChallenge, history: TestHistory, now: string) =>
  personalChallengeStatus({ challenges: [challenge], profile, ...history, now })[0];
const cardio = (finishedAt: readonly string[], durationSeconds: number) =>
  testHistory(finishedAt, { exerciseId: 'treadmill_run', kind: 'cardio', reps: null, durationSeconds });

describe('a personal challenge', () => {
  // The first is raised to the least target, the second rounded up, the third cut to the greatest.
  it.each([
    ['sessions', 0, 1],
    ['training_days', 2.5, 3],
    ['cardio_minutes', 7000, 6000],
  ] as const)('of %s for %d aims at %i', (kind, wanted, target) => {
    expect(challengeOf(kind, wanted).target).toBe(target);
  });

  it('lasts whole days from the moment it was made', () => {
    expect(challengeOf('sessions', 3, 30)).toEqual({
      id: 'one',
      kind: 'sessions',
      target: 3,
      startsAtUtc: START,
      createdAtUtc: START,
      endsAtUtc: '2026-04-01T16:00:00.000Z',
    });
    const now = 'soon';
    expect(() => createPersonalChallenge({ id: 'one', kind: 'sessions', target: 1, days: 7, now })).toThrow(
      'Invalid challenge date',
    );
  });

  it('counts workouts from its first moment to its last', () => {
    // A thousandth of a day is about 86 seconds: one workout ends just before the start and one
    // just after the end. Both edges count, which leaves three.
    const moments = [-0.001, 0, 0.1, 7, 7.001].map((days) => daysAfter(START, days));
    const history = testHistory(moments);
    const now = daysAfter(START, 8);
    expect(statusOf(challengeOf('sessions', 3), history, now)).toMatchObject({
      value: 3,
      state: 'won',
      completedAtUtc: moments[3],
      daysLeft: 0,
    });
    // The workouts at 0 and 0.1 share a day, so the same three make two days, and at day 8 it is
    // too late for a third.
    expect(statusOf(challengeOf('training_days', 3), history, now)).toMatchObject({
      value: 2,
      state: 'missed',
    });
  });

  it('stays open to its last moment', () => {
    const at = (days: number) =>
      statusOf(challengeOf('sessions', 1), { sessions: [], events: [] }, daysAfter(START, days));
    // The 6.5 days left are rounded up.
    expect(at(0.5)).toMatchObject({ value: 0, state: 'active', daysLeft: 7, completedAtUtc: null });
    // No time is left, yet it is missed only once the end has passed.
    expect(at(7)).toMatchObject({ state: 'active', daysLeft: 0 });
    expect(at(7.001)).toMatchObject({ state: 'missed', daysLeft: 0 });
  });

  it('adds up parts of minutes', () => {
    const moments = [1, 2, 3].map((days) => daysAfter(START, days));
    // 310 seconds each add up to 5.17, 10.33 and 15.5 minutes: the second workout reaches 10, and
    // the value is rounded down to 15.
    const status = statusOf(challengeOf('cardio_minutes', 10), cardio(moments, 310), daysAfter(START, 4));
    expect(status).toMatchObject({ value: 15, completedAtUtc: moments[1] });
    expect(
      statusOf(challengeOf('mobility_minutes', 10), cardio(moments, 310), daysAfter(START, 4))?.value,
    ).toBe(0);
  });
});
