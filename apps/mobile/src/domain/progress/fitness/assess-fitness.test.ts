import type { TrainingExperience } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import type { FitnessTestInput } from '../../../state/records/fitness-assessment';
import { applyFitnessAssessment, assessFitness } from './assess-fitness';

type Tests = Partial<FitnessTestInput>;
const assess = (input: Tests, experience: TrainingExperience = 'intermediate') =>
  assessFitness({ sex: 'unspecified', stoppedForPain: false, ...input }, experience);
const full = (count: number) => ({ pushups: { count, variant: 'full' as const } });

it.each<[string, Tests, object]>([
  ['a man of 25', { age: 25, sex: 'male', ...full(20) }, { pushups: 'average' }],
  ['a strong man of 25', { age: 25, sex: 'male', ...full(29) }, { pushups: 'high' }],
  ['knees', { age: 45, sex: 'female', pushups: { count: 12, variant: 'knee' } }, { pushups: 'average' }],
  ['the middle of both sexes', { age: 35, ...full(17) }, { pushups: 'high' }],
  ['no age', { sitToStand: 15 }, { sitToStand: 'average' }],
  ['an impossible age', { age: 120, sitToStand: 14 }, { sitToStand: 'low' }],
  ['40 is younger than 60', { age: 40, sitToStand: 14 }, { sitToStand: 'average' }],
  ['62, sex not told', { age: 62, sitToStand: 13 }, { sitToStand: 'average' }],
  ['a plank at 30', { age: 30, plankSeconds: 29 }, { plank: 'low' }],
  ['a plank at 65', { age: 65, plankSeconds: 60 }, { plank: 'high' }],
  ['impossible counts', { ...full(201), sitToStand: 61, plankSeconds: 1801 }, {}],
])('compares %s', (_case, input, bands) => {
  expect(assess(input)).toMatchObject({ bands, testsDone: Object.keys(bands).length });
  expect(assess(input).bands).toEqual(bands);
});

const [LOW, USUAL, HIGH] = [14, 15, 22];

it.each<[string, Tests, TrainingExperience, object]>([
  ['nothing', {}, 'advanced', [null, 1, 'advanced']],
  ['low and usual', { sitToStand: LOW, plankSeconds: 30 }, 'advanced', ['low', 0.85, 'intermediate']],
  [
    'one usual among three',
    { sitToStand: USUAL, plankSeconds: 1, ...full(0) },
    'intermediate',
    ['low', 0.85, 'beginner'],
  ],
  ['usual and high', { sitToStand: HIGH, plankSeconds: 30 }, 'advanced', ['high', 1.1, 'advanced']],
  ['a strong beginner', { sitToStand: HIGH }, 'beginner', ['high', 1.05, 'beginner']],
  ['strong at 65', { age: 65, plankSeconds: 60 }, 'advanced', ['high', 1, 'advanced']],
  ['pain', { sitToStand: HIGH, stoppedForPain: true }, 'advanced', ['high', 0.8, 'intermediate']],
])('starts after %s', (_case, input, experience, expected) => {
  const { overall, startingLoadMultiplier, suggestedExperience } = assess(input, experience);
  expect([overall, startingLoadMultiplier, suggestedExperience]).toEqual(expected);
});

it('warns of weak legs from 60 on alone', () => {
  const legs = (input: Tests) => assess(input).lowerBodyBelowNorm60;
  expect(legs({ age: 70, sex: 'male', sitToStand: 11 })).toBe(true);
  expect(legs({ age: 59, sitToStand: 3 })).toBe(false);
  expect(legs({ age: 70 })).toBe(false);
});

it('changes the profile only by what was found', () => {
  const { profile } = initialState();
  const options = { useSuggestedExperience: false, nowUtc: '2026-03-02T08:00:00.000Z' };
  expect(applyFitnessAssessment(profile, assess({}), options)).toBe(profile);
  const formula = { ...profile, trainingFormula: { startingLoadMultiplier: 1, ...profile.trainingFormula } };
  const hurt = applyFitnessAssessment(formula, assess({ stoppedForPain: true }), options);
  expect(hurt).toEqual({
    ...formula,
    trainingFormula: { ...formula.trainingFormula, startingLoadMultiplier: 0.8 },
    trainingFormulaStartedAtUtc: options.nowUtc,
  });
  const wild = { ...assess({ sitToStand: 1 }, 'advanced'), startingLoadMultiplier: 0.5 };
  expect(applyFitnessAssessment(profile, wild, { ...options, useSuggestedExperience: true })).toMatchObject({
    experience: 'intermediate',
    trainingFormula: { startingLoadMultiplier: 0.7 },
  });
});
