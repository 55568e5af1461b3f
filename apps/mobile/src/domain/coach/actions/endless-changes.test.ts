import type { TrainingProfile } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { endOf } from './endless-changes';

const [MARCH, APRIL] = ['2026-03-01T08:00:00.000Z', '2026-04-01T08:00:00.000Z'];

it.each<[string, TrainingProfile['trainingFormula'], TrainingProfile['trainingFormula']]>([
  ['what a block had set', { compoundRepMin: 8, compoundRepMax: 12, weeklyVolumeMultiplier: 1.1 }, undefined],
  [
    'not what the user chose since',
    { compoundRepMin: 8, compoundRepMax: 12, compoundRestSeconds: 75, progressionPace: 'fast' },
    { compoundRestSeconds: 75, progressionPace: 'fast' },
  ],
])('the end of the blocks takes back %s', (_what, trainingFormula, left) => {
  const profile: TrainingProfile = {
    ...initialState().profile,
    ...{ goal: 'hypertrophy', blockPlanStartedAtUtc: MARCH },
    ...{ trainingFormula, trainingFormulaStartedAtUtc: MARCH },
  };
  expect(endOf('blocks', profile, APRIL)).toEqual({
    blockPlanStartedAtUtc: undefined,
    trainingFormula: left,
    trainingFormulaStartedAtUtc: left && APRIL,
  });
});
