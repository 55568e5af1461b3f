/*
 * Checks how the typed fields of a fitness check become test input, which typed values can't be,
 * and how a finished check changes the app state. The cases build on the empty entry of a fresh
 * state, so each one spells out only the fields that it is about.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { assessFitness } from './assess-fitness';
import { emptyFitnessEntry, fitnessTestInput, hasImpossibleNumber, withFitnessCheck } from './fitness-entry';

const state = initialState();
const empty = emptyFitnessEntry(state);

it('reads what was typed in any digits, and leaves out what was not', () => {
  const entry = { ...empty, pushups: '١٨', sitToStand: '12.4', plank: '', variant: 'knee' as const };
  // The digits ١٨ are read as 18, 12.4 is rounded to 12, and the untouched plank gives no
  // plankSeconds.
  expect(fitnessTestInput(entry, 34)).toEqual({
    age: 34,
    sex: 'unspecified',
    stoppedForPain: false,
    pushups: { count: 18, variant: 'knee' },
    sitToStand: 12,
  });
  expect(fitnessTestInput(empty, null)).toEqual({ sex: 'unspecified', stoppedForPain: false });
});

// An entry without any number passes: what was left empty is missing, not impossible.
it.each([
  [{}, false],
  [{ pushups: '201' }, true],
  [{ sitToStand: '61' }, true],
  [{ plank: '1005' }, false],
  [{ bodyweight: '29' }, true],
  [{ bodyweight: '80' }, false],
])('finds what can’t be in %j', (typed, expected) => {
  expect(hasImpossibleNumber({ ...empty, ...typed }, 'kg')).toBe(expected);
});

it('keeps the check, a new bodyweight and what follows for the loads', () => {
  const input = fitnessTestInput({ ...empty, stoppedForPain: true }, null);
  const assessment = {
    ...input,
    atUtc: '2026-03-02T08:00:00.000Z',
    result: assessFitness(input, state.profile.experience),
  };
  const weighed = { ...state, bodyweights: [{ id: sampleId(1, 1), date: '2026-01-01', kg: 80 }] };
  const save = (bodyweightKg: number) =>
    withFitnessCheck(weighed, assessment, {
      bodyweightKg,
      bodyweightId: sampleId(1, 2),
      useSuggestedExperience: false,
    });
  // toBe compares identity: 80.04 after 80 must keep the very same list, while 80.1 adds an entry
  // dated by the assessment.
  expect(save(80.04).bodyweights).toBe(weighed.bodyweights);
  expect(save(80.1)).toMatchObject({
    bodyweights: [{ kg: 80 }, { kg: 80.1, date: assessment.atUtc }],
    fitnessAssessment: assessment,
    profile: { trainingFormula: { startingLoadMultiplier: 0.8 } },
  });
});
