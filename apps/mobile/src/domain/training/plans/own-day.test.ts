/*
 * Checks the days that the phone plans by itself for somebody without an account, from the first
 * workout through care, agreed changes and a running session. Nearly all tests start from NEW, who
 * has trained nothing, or BEGUN, who has completed one workout, and read the decision of
 * planForState for a day of one fixed week. The planner really runs, so the tests compare focus,
 * kind and lifts rather than whole plans written out by hand. Planned days are remembered between
 * calls, which one test relies on.
 */
import { placeWith } from '@velmo/planner/testing/people';
import { newCareMode, type PlanDecision, recommendedTrainingMix } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { uuid } from '../../../state/uuid';
import { withAnswer } from '../../person/health/check-in';
import { withStartedWorkout } from '../../workout/start-workout';
import { exerciseRest, withAdjustment } from '../program/adjustment-changes';
import { nextWorkoutForecast } from './next-workout';
import { withTodaysLength } from './session-length';
import { planForState } from './todays-plan';

/** The first week of 2027 begins on a Sunday, the 3rd. */
const on = (day: number, hour = '16') => `2027-01-0${day}T${hour}:00:00.000Z`;
const START = initialState();
/**
 * Weekdays count from Sunday as 0, so the scheduled ones are the 3rd, 5th and 7th. At the default
 * hour it is 18:00 in Cairo, the same date as in UTC.
 */
const NEW: AppState = {
  ...START,
  timezone: 'Africa/Cairo',
  equipment: placeWith(),
  profile: {
    ...START.profile,
    experience: 'beginner',
    daysPerWeek: 3,
    scheduledWeekdays: [0, 2, 4],
    durationMinutes: 40,
    trainingMix: recommendedTrainingMix({ daysPerWeek: 3 }),
  },
};
const first = {
  ...sampleSession(1),
  status: 'completed' as const,
  startedAt: on(3),
  finishedAt: on(3, '17'),
};
const BEGUN: AppState = { ...NEW, sessions: [first] };

const planOf = (decision: PlanDecision) =>
  decision.kind === 'workout' ? decision.plan : expect.fail(`no workout but ${decision.kind}`);
/**
 * Blocks with a role, such as a warm-up, are left out, so that only the lifts themselves are
 * compared.
 */
const liftsOf = (decision: PlanDecision) =>
  planOf(decision).blocks.flatMap(({ exerciseId, role }) => (role ? [] : exerciseId));

it('gives who has no account each day of their week, and their first workout on any', () => {
  const focusOn = (day: number) => {
    const decision = planForState(BEGUN, on(day));
    return decision.kind === 'workout' ? decision.plan.focus : decision.kind;
  };
  expect([4, 5, 6, 7, 8].map(focusOn)).toEqual(['cardio', 'full_body', 'mobility', 'full_body', 'rest']);
  // The 8th is a Friday, no day of theirs: it is rest after a completed workout, but a first
  // workout needn't wait. A wish for rest still wins over that.
  expect(planOf(planForState(NEW, on(8))).focus).toBe('full_body');
  const unwell = withAnswer(NEW, { restRequested: true }, on(8));
  expect(planForState(unwell, on(8)).kind).toBe('rest');
});

it('lets a joint rest that was too sore for its first care session', () => {
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 15,
    now: on(3),
  });
  const inCare: AppState = { ...NEW, profile: { ...NEW.profile, careMode } };
  const calledOff = { sessionId: 'off', atUtc: on(3), painBefore: 8, painAfter: null, redFlag: false };
  const sore: AppState = { ...inCare, careCheckIns: [calledOff] };
  expect(planOf(planForState(inCare, on(4))).focus).toBe('care');
  // No workout is completed here either, but the sore check-in keeps ownToday from forcing a day.
  // The 4th, which brought care above, is now rest.
  expect([3, 4, 5].map((day) => planForState(sore, on(day)).kind)).toEqual(['rest', 'rest', 'workout']);
});

it('plans for no account a day that is still ahead', () => {
  const ahead = (day: number) => planForState(BEGUN, on(day), { askedAt: on(4) }).kind;
  // Asked on the 4th, a training day ahead stays open, while a rest day can be told already. The
  // forecast breaks off at an open day instead of naming a later one.
  expect([5, 8].map(ahead)).toEqual(['needsClarification', 'rest']);
  expect(nextWorkoutForecast(BEGUN, on(8))).toBeNull();
});

it('does what was agreed with who has no account', () => {
  const now = on(5);
  // The names go by place: the first two lifts of that day, whatever they are.
  const [squat = '', push = ''] = liftsOf(planForState(BEGUN, now));
  const rest = exerciseRest(push, 'tooHard', { now, id: 'rest', source: 'user' }, 8);
  const spared = { ...BEGUN, profile: withAdjustment(BEGUN.profile, rest ?? expect.fail(), now) };
  expect(liftsOf(planForState(spared, now))).toContain(squat);
  expect(liftsOf(planForState(spared, now))).not.toContain(push);

  const short = planOf(planForState(withTodaysLength(BEGUN, 20, now), now));
  expect(short.blocks[0]?.role).toBe('warmup');
  expect(short.estimatedSeconds).toBeLessThanOrEqual(20 * 60);
});

it('knows no other workout for the day while one is going on', () => {
  const planned = planForState(BEGUN, on(5));
  const start = { sessionId: sampleSession(2).id, now: on(5), newId: uuid };
  const { sets, ...running } = withStartedWorkout(BEGUN, planOf(planned), start);
  const [done, ...others] = sets;
  const halfWay = {
    ...running,
    sets: [{ ...(done ?? expect.fail()), completion: 'completed' as const }, ...others],
  };
  // One set is completed by now, which could change what a fresh plan picks. ownDayOf looks for
  // the remembered day of the running plan first, and otherwise plans without that session and its
  // sets.
  expect(liftsOf(planForState(halfWay, on(5, '17')))).toEqual(liftsOf(planned));
});

it('gives the same workout all day, and another one to who asks for it', () => {
  const [morning, evening] = ['08', '18'].map((hour) => planForState(BEGUN, on(5, hour)));
  // The very same object comes back, since both hours give one key and the day is remembered.
  expect(evening).toBe(morning);
  // Each generation is planned with the workouts of those before it, so 3 knows of 0, 1 and 2.
  // Beyond 4 they repeat: 101 gives (100 % 4) + 1 = 1.
  const wished = [0, 1, 2, 3].map((generation) =>
    JSON.stringify(liftsOf(planForState(BEGUN, on(5), { generation }))),
  );
  expect(new Set(wished).size).toBe(4);
  // Somebody may have asked for another one a hundred times.
  expect(planForState({ ...BEGUN }, on(5), { generation: 101 })).toEqual(
    planForState(BEGUN, on(5), { generation: 1 }),
  );
});
