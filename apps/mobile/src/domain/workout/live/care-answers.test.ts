/*
 * Answers the question about pain with the scores 0 to 10, for each care area in its stages 1 to
 * 3. The eleven answers are given to the same begun workout, one apart from the other. What came
 * of them is read twice: from the length of the workout that still runs, and from whether the
 * day's plan has become a rest.
 */
import { careAreaSchema, sum } from '@velmo/contracts';
import { newCareMode, withCareMode, withStage } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
import { activeWorkout } from '../../basics/log/active-workout';
import { careSessionPlan } from '../../training/plans/care-session-plan';
import { planForState } from '../../training/plans/todays-plan';
import { withStartedWorkout } from '../start-workout';
import { withCareAnswers } from './care-answers';

const NOW = '2026-03-02T09:00:00.000Z';
const PAINS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

test.each(careAreaSchema.options)('pain before a session of %s decides how much of it there is', (area) => {
  const care = newCareMode({
    areas: [area],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    herniaClearance: true,
    now: NOW,
  });
  for (const stage of [1, 2, 3] as const) {
    const state = withStage(withCareMode(initialState(), care), area, stage, NOW);
    const plan = careSessionPlan(state, NOW);
    if (!plan) throw new Error('no session');
    const begun = withStartedWorkout(state, plan, { sessionId: 'care', now: NOW, newId: uuid });
    const told = PAINS.map((painBefore) =>
      withCareAnswers(begun, { sessionId: 'care', atUtc: NOW, painBefore, painAfter: null, redFlag: false }),
    );
    const seconds = told.map((after) => {
      const blocks = activeWorkout(after)?.plan.blocks;
      return blocks && sum(blocks.map(({ estimatedSeconds }) => estimatedSeconds));
    });
    // The holes skip the scores 1 to 3, so `whole` is the length at pain 0 and `gentle` that at
    // pain 4. Where one is missing, the 0 in its place fails the checks below.
    const [whole = 0, , , , gentle = 0] = seconds;
    expect(gentle).toBeLessThan(whole);
    // Pain up to 3 keeps the session, 4 to 6 shortens it, and from 7 on no workout runs, hence
    // undefined.
    expect(seconds).toEqual([...Array(4).fill(whole), ...Array(3).fill(gentle), ...Array(4).fill(undefined)]);
    const isRest = told.map((after) => planForState(after, NOW).kind === 'rest');
    expect(isRest).toEqual(PAINS.map((pain) => pain >= 7));
  }
});
