/*
 * Checks that the retired area is taken out of a stored care mode, and that other profiles come
 * back as the very same object.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { retireLegacyPelvicCare } from './legacy-care';

const started = '2026-03-01T09:00:00Z';
/**
 * Areas, stages and start times come from the same names, so a retired key left in one of the maps
 * makes the comparison fail.
 */
const caringFor = (...areas: string[]) =>
  ({
    ...createDefaultProfile(),
    careMode: {
      enabled: true,
      areas,
      stages: Object.fromEntries(areas.map((area) => [area, 2])),
      stageStartedAtUtc: Object.fromEntries(areas.map((area) => [area, started])),
      plan: 'alongside',
    },
  }) as unknown as TrainingProfile;

test('the retired area leaves care mode, and takes it along where it was the only one', () => {
  expect(retireLegacyPelvicCare(caringFor('pelvic_floor', 'knee'))).toEqual(caringFor('knee'));
  // Asks for the key itself to be gone, since toEqual would also accept an undefined careMode.
  expect(retireLegacyPelvicCare(caringFor('pelvic_floor'))).not.toHaveProperty('careMode');
  for (const profile of [caringFor('knee'), createDefaultProfile()]) {
    expect(retireLegacyPelvicCare(profile)).toBe(profile);
  }
});
