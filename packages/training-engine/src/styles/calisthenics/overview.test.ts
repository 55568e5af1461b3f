import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { calisthenicsOverview } from './overview';
import { ladderInput, placeWith, session } from './sample-ladders.testing';
import { calisthenicsSimilarity } from './similarity';

const EVENTS = [
  ...session(1, 'pushup', [6, 6]),
  ...session(1, 'pistol_squat', [3, 3]),
  ...session(1, 'weighted_pullup', [5, 5], {
    load: {
      value: 20,
      unit: 'kg',
      semantics: 'addedToBodyweight',
      bodyweightKg: null,
      bandId: null,
      equipmentCalibrationId: null,
    },
  }),
];

test('the overview shows the ladders in use, with their progress', () => {
  const input = ladderInput(EVENTS, {}, { skills: ['handstand'], weighted: true });
  const overview = calisthenicsOverview({ ...input, bodyweightKg: 80 });
  const entries = Object.fromEntries(overview.map((entry) => [entry.ladder.id, entry]));
  expect(overview).toHaveLength(11);
  expect(entries.push).toMatchObject({ current: { exerciseId: 'pushup' }, progress: 0.75 });
  expect(entries.push?.next?.exerciseId).toBe('diamond_pushup');
  expect(entries.squat).toMatchObject({ current: { exerciseId: 'pistol_squat' }, next: null });
  expect(entries.pull?.weightedTwin).toEqual({ share: 0.25, equivalentId: 'archer_pullup' });
});

test('neighbours on a ladder are the most alike', () => {
  const alike = (id: string, otherId: string, equipment?: ReturnType<typeof placeWith>) => {
    const [exercise, other] = [exerciseById(id), exerciseById(otherId)];
    return exercise && other ? calisthenicsSimilarity(exercise, other, equipment) : Number.NaN;
  };
  const itself = alike('pushup', 'pushup');
  expect(alike('pushup', 'diamond_pushup')).toBeGreaterThan(alike('pushup', 'one_arm_pushup'));
  expect(alike('pushup', 'pullup')).toBeLessThan(0.5);
  expect(alike('pullup', 'chin_up') - alike('pullup', 'chin_up', placeWith())).toBeCloseTo(0.1, 6);
  const scores = EXERCISES.slice(0, 300).map(({ id }) => alike('pushup', id));
  expect(Math.min(...scores)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...scores, itself)).toBeLessThanOrEqual(1);
});
