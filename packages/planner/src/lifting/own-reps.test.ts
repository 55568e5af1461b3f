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
