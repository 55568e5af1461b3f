import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import { loadToKg } from '@velmo/training-engine';
import { describe, expect, test } from 'vitest';
import { implementFor } from '../../person/places/implements';
import { platesPerSide } from '../../workout/loads/plates';
import { barWeight, formatSuggestedLoad, prefillLoad } from './load-units';

describe('planned loads in pounds', () => {
  test.each([
    [100, 'barTotal', 220],
    [1, 'barTotal', 5],
    [22.5, 'perDumbbell', 45],
    // As it was lifted.
    [5.67, 'perDumbbell', 12.5],
    [20, 'machineStack', 40],
    [40, 'assistance', 90],
    [0, 'plateLoadedPerSide', 2.5],
  ] as const)('%f kg as %s is %f lb', (kg, semantics, pounds) => {
    expect(prefillLoad(kg, 'lb', semantics)).toEqual({ value: pounds, unit: 'lb' });
  });

  test('a load done once comes back as it was, time after time', () => {
    for (const semantics of ['barTotal', 'perDumbbell', 'assistance', 'plateLoadedPerSide'] as const) {
      const step = semantics === 'plateLoadedPerSide' ? 2.5 : 5;
      for (let pounds = step; pounds <= 1000; pounds += step) {
        const toTheGram = loadToKg({ value: pounds, unit: 'lb' });
        const toTheCent = toTheGram && Math.round(toTheGram * 100) / 100;
        expect(prefillLoad(toTheGram, 'lb', semantics).value, semantics).toBe(pounds);
        expect(prefillLoad(toTheCent, 'lb', semantics).value, semantics).toBe(pounds);
      }
    }
  });

  test('kilograms stay what they are, and no load stays none', () => {
    expect(prefillLoad(0, 'kg', 'barTotal').value).toBe(0);
    expect(prefillLoad(61.237, 'kg', 'barTotal').value).toBe(60);
    expect(prefillLoad(18.14, 'kg', 'perDumbbell').value).toBe(18);
    expect(prefillLoad(11.25, 'kg', 'machineStack').value).toBe(11.25);
    expect(prefillLoad(null, 'lb', 'barTotal')).toEqual({ value: null, unit: 'lb' });
    expect(prefillLoad(Number.NaN, 'kg', 'barTotal').value).toBeNull();
  });
});

test('a suggested load is told in the words and digits of the screen', () => {
  const arabic = (ar: string) => ar;
  expect(formatSuggestedLoad(100, 'lb', 'barTotal', arabic, (value) => `<${value}>`)).toBe('<220> رطل');
  expect(formatSuggestedLoad(null, 'kg', 'barTotal', (_, en) => en, String)).toBe('0 kg');
});

test.each([
  [20, false, 45],
  [20, true, 44],
  [15, false, 35],
  [10, false, 20],
  [25, false, 55],
])('an empty bar of %f kg (own weight: %s) shows %f lb', (kg, isOwn, pounds) => {
  expect(barWeight(kg, 'lb', isOwn)).toBe(pounds);
});

test('an exercise takes the bar of the kit that the gym has', () => {
  const gym = { ...createDefaultEquipment(), availability: {} };
  const barOf = (exerciseId: string, equipment = gym) => {
    const exercise = exerciseById(exerciseId);
    return exercise && implementFor(exercise, equipment);
  };
  expect(barOf('preacher_curl')).toEqual({ id: 'ez_bar', kg: 10, custom: false });
  const others = { plates: 'present', preacher_bench: 'present' } as const;
  const withStraightBar = { ...gym, availability: { ...others, barbell: 'present' } } as const;
  expect(barOf('preacher_curl', withStraightBar)).toEqual({ id: 'barbell', kg: 20, custom: false });
  const withOwnBar = {
    ...gym,
    availability: { ...others, ez_bar: 'present' },
    implementWeightsKg: { ez_bar: 7 },
  } as const;
  expect(barOf('preacher_curl', withOwnBar)).toEqual({ id: 'ez_bar', kg: 7, custom: true });
  expect(barOf('db_bench')).toBeNull();
  const smith = { loadSemantics: 'barTotal', equipmentAlternatives: [['smith_machine']] } as const;
  expect(implementFor(smith, gym)).toEqual({ id: 'smith_machine', kg: null, custom: false });
});

test.each([
  [100, 20, 'kg', [25, 15], 0, false],
  [142.5, 20, 'kg', [25, 25, 10, 1.25], 0, false],
  [101, 20, 'kg', [25, 15], 1, false],
  [225, 45, 'lb', [45, 45], 0, false],
  [20, 20, 'kg', [], 0, false],
  [15, 20, 'kg', [], 0, true],
  [0, 20, 'kg', [], 0, true],
  [0, 0, 'kg', [], 0, false],
] as const)('%f on a bar of %f %s takes %j a side', (total, bar, unit, plates, remainder, belowBar) => {
  expect(platesPerSide(total, bar, unit)).toEqual({ plates, remainder, belowBar });
});
