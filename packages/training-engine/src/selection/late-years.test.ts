/*
 * Runs a fixed list of exercises through the age rule and compares those left out, on both sides
 * of sixty and seventy and for different experience.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { isForYoungerYears } from './late-years';

const NOW = '2026-03-01T07:00:00.000Z';

it.each([
  [59, 'beginner', ''],
  [69, 'beginner', 'dip_station_knee_raise hanging_leg_raise reverse_hyperextension archer_squat'],
  [69, 'intermediate', ''],
  [
    70,
    'beginner',
    'dip dip_station_knee_raise hanging_leg_raise reverse_hyperextension v_up pullup negative_pullup kettlebell_swing archer_squat',
  ],
  [75, 'advanced', 'dip dip_station_knee_raise hanging_leg_raise v_up archer_squat'],
] as const)('leaves out of plans at %i, %s: %s', (age, experience, out) => {
  // The expected strings follow this order, as the filter keeps it. The last three appear in no
  // row, so they stay in at every age tested.
  const ids = [
    'dip',
    'dip_station_knee_raise',
    'hanging_leg_raise',
    'reverse_hyperextension',
    'v_up',
    'pullup',
    'negative_pullup',
    'kettlebell_swing',
    'archer_squat',
    'pushup',
    'dead_bug',
    'cat_cow',
  ];
  // The birth year is counted back from the year of NOW, so the ages hold whenever the test runs.
  const profile = { birthYear: 2026 - age, experience };
  const isOut = (id: string) => {
    const exercise = exerciseById(id);
    return exercise !== undefined && isForYoungerYears(exercise, profile, NOW);
  };
  expect(ids.filter(isOut).join(' ')).toBe(out);
});
