import { expect, it } from 'vitest';
import { logged, uuid } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';

it('asks for one more squat after a set in which a beginner tried how many go', () => {
  const profile = { experience: 'beginner' as const, goal: 'general' as const, daysPerWeek: 3 };
  const reps = [10, 10, 12];
  const events = logged(PERSON_ID, NOW, 1, [[2, { bodyweight_squat: [null, 10] }]]).map((set, place) => ({
    ...set,
    reps: reps[place] ?? 10,
    rir: null,
    effortSource: 'unknown' as const,
  }));
  const asked = planDays(readPlanningRequest(person({ profile, equipment: placeWith(), events })))
    .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
    .filter(({ exerciseId }) => exerciseId === 'bodyweight_squat')
    .map(({ repRange }) => repRange[0]);
  expect(asked[0]).toBe(13);
});

it('asks for more push-ups each time of who does all that is asked', () => {
  const askedAfter = (...sessions: readonly (readonly [asked: number, done: number])[]) => {
    const days = sessions.map(
      ([, reps], place) => [2 * (sessions.length - place), { pushup: [null, reps] }] as const,
    );
    const events = logged(PERSON_ID, NOW, 1, days).map((set) => ({ ...set, rir: null }));
    const workouts = sessions.map(([reps], place) => ({ sessionId: uuid(2, place), reps: { pushup: reps } }));
    const profile = { goal: 'hypertrophy' as const, daysPerWeek: 3 };
    return planDays(readPlanningRequest(person({ profile, equipment: placeWith(), events, workouts })))
      .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
      .find(({ exerciseId }) => exerciseId === 'pushup')?.repRange[0];
  };
  const log = [
    [8, 8],
    [9, 9],
    [10, 10],
  ] as const;
  expect([1, 2, 3].map((times) => askedAfter(...log.slice(0, times)))).toEqual([9, 10, 12]);
});
