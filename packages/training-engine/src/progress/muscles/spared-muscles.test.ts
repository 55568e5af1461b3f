/*
 * Checks which muscles are left alone because of pain, a wish or a limit, and which ones nobody
 * should be asked to train more. Each row puts a single adjustment in a default profile and
 * compares the two lists at a fixed moment.
 */
import type { ProgramAdjustment } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { settledMuscles, sparedMuscles } from './spared-muscles';

const NOW = '2026-03-08T12:00:00.000Z';
/**
 * Runs from a week before `NOW` to twelve days after it, so it is active unless `fields` changes
 * the dates.
 */
const adjustment = (
  kind: ProgramAdjustment['kind'],
  fields: Partial<ProgramAdjustment>,
): ProgramAdjustment => ({
  id: kind,
  kind,
  muscles: [],
  exerciseIds: [],
  regions: [],
  startsAtUtc: '2026-03-01T12:00:00.000Z',
  endsAtUtc: '2026-03-20T12:00:00.000Z',
  source: 'user',
  ...fields,
});

// Spared muscles come first, settled ones second. A focus settles a muscle without sparing it. An
// injury that ends exactly at `NOW` no longer spares, but still settles for 21 days.
it.each<[ProgramAdjustment, readonly string[], readonly string[]]>([
  [adjustment('reduceMuscle', { muscles: ['lats'] }), ['lats'], ['lats']],
  [adjustment('focusMuscle', { muscles: ['lats'] }), [], ['lats']],
  [adjustment('injury', { regions: ['knee'] }), ['quadriceps', 'glutes'], ['quadriceps', 'glutes']],
  [
    adjustment('injury', { regions: ['ankle'] }),
    ['calves', 'quadriceps', 'glutes'],
    ['calves', 'quadriceps', 'glutes'],
  ],
  [adjustment('injury', { regions: ['knee'], endsAtUtc: NOW }), [], ['quadriceps', 'glutes']],
])('leaves alone what hurts or was asked for (%#)', (change, spared, settled) => {
  const profile = { ...createDefaultProfile(), programAdjustments: [change] };
  expect(sparedMuscles(profile, NOW)).toEqual(spared);
  expect(settledMuscles(profile, createDefaultEquipment(), NOW)).toEqual(settled);
  expect(sparedMuscles({ ...profile, restrictedMuscles: ['biceps'] }, NOW)).toEqual(['biceps', ...spared]);
});

it('asks nobody in a wheelchair for more leg work', () => {
  const adaptiveLimits = { seatedOnly: true, noLegWork: true };
  const spared = sparedMuscles({ ...createDefaultProfile(), adaptiveLimits }, NOW);
  expect(spared).toEqual(expect.arrayContaining(['quadriceps', 'hamstrings', 'glutes', 'calves']));
  expect(spared).not.toContain('chest');
});
