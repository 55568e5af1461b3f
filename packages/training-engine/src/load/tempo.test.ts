/*
 * Checks which tempo an exercise gets from preference, movement type and age flag, and which
 * exercises get none. The seconds per rep are the sum of the four phases, with an explosive 'X'
 * counted as one second.
 */
import { expect, test } from 'vitest';
import { formatTempo, tempoFor, tempoSecondsPerRep } from './tempo';

const lift = {
  id: 'barbell_row',
  modality: 'resistance',
  logging: 'repsLoad',
  loadSemantics: 'barTotal',
} as const;
const machine = { ...lift, id: 'leg_press', loadSemantics: 'plateLoadedPerSide' } as const;
const young = { compound: true, older: false };
const older = { compound: true, older: true };
/**
 * Older is set as well, to show that it changes nothing for isolation work.
 */
const isolation = { compound: false, older: true };

test.each([
  [lift, 'standard', young, '2-0-X-0', 3],
  [machine, 'standard', young, '2-0-1-0', 3],
  [machine, 'standard', older, '2-0-X-0', 3],
  [machine, 'standard', isolation, '2-1-1-0', 4],
  [lift, 'slow', young, '3-1-1-0', 5],
  [lift, 'slow', older, '3-0-X-0', 4],
  [lift, 'slow', isolation, '3-1-1-1', 6],
] as const)('$id, %s, %j', (exercise, tempoPreference, flags, text, seconds) => {
  const tempo = tempoFor(exercise, { tempoPreference }, flags);
  // An undefined tempo passes through the guard and fails against the pair.
  expect(tempo && [formatTempo(tempo), tempoSecondsPerRep(tempo)]).toEqual([text, seconds]);
});

test.each([
  [lift, {}],
  [lift, { tempoPreference: 'off' }],
  [{ ...lift, id: 'kettlebell_swing' }, { tempoPreference: 'slow' }],
  [{ ...lift, modality: 'cardio' }, { tempoPreference: 'slow' }],
  [{ ...lift, logging: 'duration' }, { tempoPreference: 'slow' }],
] as const)('no tempo: %j, %j', (exercise, profile) => {
  // The empty profile relies on the default 'off'; the last three rows ask for 'slow' and are
  // refused by the exercise.
  expect(tempoFor(exercise, profile, young)).toBeUndefined();
});
