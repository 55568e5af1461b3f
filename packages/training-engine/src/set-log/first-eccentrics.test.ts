import { exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { firstEccentricWindow } from './first-eccentrics';

test.each([
  ['negative_pullup', '2026-03-01T10:00:00.000Z', '2026-03-15T09:00:00.000Z', true],
  ['negative_pullup', '2026-03-01T10:00:00.000Z', '2026-03-15T10:00:00.000Z', false],
  ['negative_pullup', '2026-03-01T10:00:00.000Z', '2026-02-28T10:00:00.000Z', false],
  ['negative_pullup', undefined, '2026-03-01T10:00:00.000Z', false],
  ['pullup', '2026-03-01T10:00:00.000Z', '2026-03-02T10:00:00.000Z', false],
])('%s, first done %s, on %s', (id, first, at, isNew) => {
  expect(firstEccentricWindow(exerciseById(id) ?? {}, at, first)).toBe(isNew);
});
