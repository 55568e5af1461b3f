import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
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

it('asks for one more push-up after a single set that went beyond what was asked', () => {
  const [set] = logged(PERSON_ID, NOW, 1, [[2, { pushup: [null, 12] }]]);
  const events = set ? [{ ...set, rir: null, effortSource: 'unknown' as const }] : [];
  const askedAfter = (reps: number) => {
    const workouts = [{ sessionId: set?.sessionId, reps: { pushup: reps } }];
    const profile = { goal: 'hypertrophy' as const, daysPerWeek: 3 };
    return planDays(readPlanningRequest(person({ profile, equipment: placeWith(), events, workouts })))
      .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
      .find(({ exerciseId }) => exerciseId === 'pushup')?.repRange[0];
  };
  expect([askedAfter(12), askedAfter(8)]).toEqual([14, 13]);
});
