import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { loadToKg } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { weightsToChoose } from './own-weights';

it('offers dumbbells of pounds as their sets are kept, or the heaviest one would never be known as such', () => {
  const weights = weightsToChoose(createDefaultEquipment('home', 'home'), 'dumbbells', 'lb');
  expect(weights).toEqual(
    expect.arrayContaining([5, 30, 50].map((value) => loadToKg({ value, unit: 'lb' }))),
  );
});
