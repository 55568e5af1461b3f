import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { tooHardIds } from './reps-lately';

it('takes four pull-ups for too few only where no more would have gone', () => {
  const isTooHard = (rir: number) => {
    const events = logged(PERSON_ID, NOW, 1, [[2, { pullup: [null, 4] }]]).map((set) => ({
      ...set,
      rir,
      effortSource: 'reportedRir' as const,
    }));
    return tooHardIds(readPlanningRequest(person({ events }))).has('pullup');
  };
  expect([0, 4].map(isTooHard)).toEqual([true, false]);
});
