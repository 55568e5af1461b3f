import { expect, it } from 'vitest';
import { sliceSizes } from './performance-log';

it('lists the largest slices of a record', () => {
  const record = { sets: [1, 2, 3], id: 'a', gone: undefined, meals: [1] };
  expect(sliceSizes(record, 3)).toEqual([
    ['sets', 7],
    ['id', 3],
    ['meals', 3],
  ]);
  expect(sliceSizes(Object.fromEntries(Array.from({ length: 10 }, (_, key) => [key, key])))).toHaveLength(8);
});
