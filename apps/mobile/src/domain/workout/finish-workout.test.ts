import { expect, test } from 'vitest';
import { initialState } from '../../state/initial-state';
import { withFinishedWorkout } from './finish-workout';
import { TEST_SESSION, testPlan, testSet } from './sample-workout.testing';

const evening = (time: string) => `2026-03-02T${time}:00.000Z`;
const state = {
  ...initialState(),
  sessions: [
    {
      id: TEST_SESSION,
      plan: testPlan([]),
      startedAt: evening('18:00'),
      finishedAt: null,
      status: 'active' as const,
      restEndsAt: null,
      pausedAt: null,
      note: '',
    },
  ],
  sets: [
    testSet(1, 'db_bench', { occurredAtUtc: evening('18:40') }),
    testSet(2, 'db_bench', { occurredAtUtc: evening('18:50'), completion: 'planned' }),
  ],
};

test.each([
  ['now', evening('19:10'), evening('19:10')],
  ['with its last set when it was forgotten', '2026-03-03T07:00:00.000Z', evening('18:40')],
])('a workout ends %s', (_when, now, end) => {
  expect(withFinishedWorkout(state, TEST_SESSION, Date.parse(now)).sessions[0]?.finishedAt).toBe(end);
});
