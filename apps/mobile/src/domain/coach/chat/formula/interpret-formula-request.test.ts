import { type TrainingFormula, type TrainingProfile, trainingFormulaSchema } from '@velmo/contracts';
import { expect, it, test } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { foldMessage } from '../fold-message';
import { interpretFormulaRequest } from './interpret-formula-request';

const now = '2026-05-04T10:00:00.000Z';
/** 8 to 12 and 10 to 15 reps, 3 sets, 2 in reserve, 120 and 90 seconds of rest. */
const profile: TrainingProfile = {
  ...initialState().profile,
  goal: 'hypertrophy',
  experience: 'intermediate',
};

const ask = (message: string, trainingFormula: TrainingFormula = {}, muscleSpecific = false) =>
  interpretFormulaRequest(foldMessage(message), { ...profile, trainingFormula }, { muscleSpecific, now });

const reps = (
  compoundRepMin: number,
  compoundRepMax: number,
  isolationRepMin: number,
  isolationRepMax: number,
) => ({
  ...{ compoundRepMin, compoundRepMax, isolationRepMin, isolationRepMax },
});
const rest = (compoundRestSeconds: number, isolationRestSeconds: number) => ({
  ...{ compoundRestSeconds, isolationRestSeconds },
});
const EASIER = { targetRir: 3, weeklyVolumeMultiplier: 0.9 };

test.each<[string, object]>([
  ['12 to 8 reps', reps(8, 12, 8, 12)],
  ['٨ لحد ١٢ عدة', reps(8, 12, 8, 12)],
  ['19 reps', reps(19, 20, 19, 20)],
  ['too many reps', reps(6, 9, 8, 12)],
  ['العدات قليلة', reps(10, 15, 12, 18)],
  ['i want heavier weights', reps(5, 8, 8, 12)],
  ['3 sets of 10 reps', { ...reps(10, 12, 10, 12), setsPerExercise: 3 }],
  ['زود المجموعات', { setsPerExercise: 4 }],
  ['rest 90 sec', rest(90, 90)],
  ['rest 5 min', rest(300, 240)],
  ['راحة دقيقة ونص', rest(90, 90)],
  ['rest 20 sec, shorter rest', rest(90, 60)],
  ['too sore, more volume', { targetRir: 3, weeklyVolumeMultiplier: 1.15 }],
  ['سهل أوي', { targetRir: 1 }],
  ['make it harder', { targetRir: 1 }],
  ["it's getting harder", EASIER],
  ['التمرين بقى أصعب عليا', EASIER],
  ['progress faster', { progressionPace: 'fast', loadIncrementMultiplier: 1.5 }],
  ['عايز أجهزة أكتر', { freeWeightBias: -0.6 }],
  ['تمارين بوزن الجسم', { bodyweightBias: 0.6 }],
  ['same exercises please', { variety: 0.1 }],
  ['زهقت من نفس التمارين', { variety: 0.9 }],
  ['بلاش تسخين', { warmupSets: 0 }],
  ['deload', { periodization: 'rirWave', mesocycleWeeks: 5 }],
  ['no heavy days', { repUndulation: false }],
  ['heavy and light days', { repUndulation: true }],
  ['keep the same weight for all sets', { autoregulateSets: false }],
  ['reset my program', { resetToDefaults: true }],
])('"%s" changes the formula', (message, change) => {
  const answer = ask(message);
  expect(answer?.change).toEqual(change);
  expect(answer?.ar).toHaveLength(answer?.en.length ?? 0);
  const { resetToDefaults: _isReset, ...values } = answer?.change ?? {};
  expect(trainingFormulaSchema.safeParse(values).success).toBe(true);
});

test.each([
  '3-12 reps',
  '6 sets',
  '30 min cardio',
  'what is a deload?',
  'how much rest between sets',
  'i did 12 reps on bench',
  'my 5 rep max is 100',
  'bench press 5 sets',
  "i don't want to train to failure",
  "i can't lift heavy weights",
  'the weights feel heavier',
  'مش متكسر',
  'no more sets',
  'وزن الجسم زاد',
  'i have more work this week',
  'i need rest, 45 min workout',
])('"%s" leaves the formula as it is', (message) => {
  expect(ask(message)).toBeNull();
});

it('leaves the sets of all muscles alone when a message is about some', () => {
  expect(ask('more sets, more volume', {}, true)).toBeNull();
});

it('keeps the values within what the engine takes', () => {
  expect(ask('more sets', { setsPerExercise: 5 })?.change).toEqual({ setsPerExercise: 5 });
  expect(ask('deload', { periodization: 'rirWave', mesocycleWeeks: 6 })?.change.mesocycleWeeks).toBe(6);
  expect(ask('too hard', { targetRir: 4, weeklyVolumeMultiplier: 0.5 })?.change).toEqual({
    targetRir: 4,
    weeklyVolumeMultiplier: 0.5,
  });
});

it('tells whether the minutes of a message are taken', () => {
  expect(ask('rest 2 min')?.consumedMinutes).toBe(true);
  expect(ask('rest 6 min, more sets')?.consumedMinutes).toBe(true);
  expect(ask('10 min cardio at the end')).toMatchObject({
    change: { cardioFinisherMinutes: 10 },
    consumedMinutes: true,
  });
  expect(ask('more sets, 45 min workouts')?.consumedMinutes).toBe(false);
});
