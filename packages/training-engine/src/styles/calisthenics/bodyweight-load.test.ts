import type { SetEvent } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { calisthenicsOneRepMax, systemLoadKg, weightedTwinLevel } from './bodyweight-load';
import { NOW, session } from './sample-ladders.testing';

const PULLUP = { bodyweightFraction: 0.95 };

const load = (fields: Partial<SetEvent['load']>): Pick<SetEvent, 'load'> => ({
  load: {
    value: null,
    unit: 'kg',
    semantics: 'addedToBodyweight',
    bodyweightKg: null,
    bandId: null,
    equipmentCalibrationId: null,
    ...fields,
  },
});

test.each<[Partial<SetEvent['load']>, number | undefined, number | null]>([
  [{ value: 10 }, 80, 86],
  [{ value: 10, unit: 'lb' }, 80, 80.536],
  [{ value: 10, bodyweightKg: 100 }, 80, 105],
  [{ value: 20, semantics: 'band' }, 80, 56],
  [{ value: 100, semantics: 'assistance' }, 80, 0],
  [{ value: 10, semantics: 'bodyweightOnly' }, 80, 76],
  [{ value: 10 }, undefined, null],
  [{ value: 10, bodyweightKg: 0 }, 0, null],
])('%j at %s kg moves %s kg', (fields, bodyweightKg, expected) => {
  const movedKg = systemLoadKg(load(fields), PULLUP, bodyweightKg);
  if (expected === null) expect(movedKg).toBeNull();
  else expect(movedKg).toBeCloseTo(expected, 6);
});

test('one repetition is estimated from up to twelve', () => {
  const max = (reps: number | null) => calisthenicsOneRepMax({ ...load({ value: 10 }), reps }, PULLUP, 80);
  expect(max(5)).toBe(100.3);
  expect(max(15)).toBe(max(12));
  expect(max(0)).toBeNull();
  expect(max(null)).toBeNull();
});

test('weighted work is told as the bodyweight step that is as hard', () => {
  const twin = (kg: number, reps = 5, id = 'weighted_pullup') =>
    weightedTwinLevel(session(10, id, [reps], load({ value: kg })), id, NOW, 80);
  expect(twin(20)).toEqual({ share: 0.25, equivalentId: 'archer_pullup' });
  expect(twin(5)).toEqual({ share: 0.06, equivalentId: null });
  expect(twin(40, 5, 'weighted_dip')).toEqual({ share: 0.5, equivalentId: 'ring_dip' });
  expect(twin(20, 2)).toBeNull();
  expect(twin(20, 5, 'pullup')).toBeNull();
});
