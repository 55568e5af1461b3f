/*
 * Checks which weights a home is offered, when a new lift starts with a known load, and when more
 * reps count as progress, using default home profiles with the dumbbells swapped as needed.
 */
import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import { loadToKg, type PlanBlock } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { growsByReps, weightsToChoose, withOnlyWeight } from './own-weights';

it('offers dumbbells of pounds as their sets are kept, or the heaviest one would never be known as such', () => {
  const weights = weightsToChoose(createDefaultEquipment('home', 'home'), 'dumbbells', 'lb');
  expect(weights).toEqual(
    expect.arrayContaining([5, 30, 50].map((value) => loadToKg({ value, unit: 'lb' }))),
  );
});

it.each([
  ['the only dumbbells', 'db_floor_press', [2], 2],
  ['none of several', 'db_floor_press', [2, 5], null],
  ['none for a lift without any', 'pushup', [2], null],
])('begins a new lift with %s', (_, exerciseId, dumbbells, loadKg) => {
  const home = { ...createDefaultEquipment('home', 'home'), availableLoadsKg: { dumbbells } };
  // With 2 and 5 kg listed nothing tells which to begin with, so the load stays null.
  expect(withOnlyWeight({ ...NEW_LIFT, exerciseId }, home).suggestedLoadKg).toBe(loadKg);
});

// A step is big above 1.4 times the load: from 7 the next pair is 10, over 9.8, while from 10 it
// is 12, under 14.
it.each([
  ['with the next pair a big step away', 7, [], true],
  ['with the next pair near', 10, [], false],
  ['with the next pair near, though it suits them not', 10, ['SLOWER_REPS_FOR_LOAD'], true],
  ['with the last pair', 12, [], true],
])('welcomes more reps %s', (_, suggestedLoadKg, codes, isOpen) => {
  const home = { ...createDefaultEquipment('home', 'home'), availableLoadsKg: { dumbbells: [7, 10, 12] } };
  const press = exerciseById('db_floor_press');
  const block = { ...NEW_LIFT, suggestedLoadKg, reasons: codes.map((code) => ({ code })) };
  expect(press && growsByReps(block, press, home)).toBe(isOpen);
});

/**
 * Declared below the tests, which works because only their callbacks read it, after the module has
 * run; an it.each table could not.
 */
const NEW_LIFT: PlanBlock = {
  exerciseId: '',
  sets: 2,
  repRange: [8, 12],
  restSeconds: 60,
  targetRir: 3,
  suggestedLoadKg: null,
  durationSeconds: null,
  estimatedSeconds: 120,
  sidePolicy: 'bilateral',
  reasons: [],
};
