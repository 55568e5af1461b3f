import { expect, test } from 'vitest';
import { ladderPositions } from './ladder-positions';
import { levelCheckDue, placementLevels } from './placement';
import { daysAgo, ladderInput, NOW, session } from './sample-ladders.testing';

test('answers place every ladder that they tell of', () => {
  expect(placementLevels({ push: 0, pull: 0, hang: 10, dip: 0, squat: 25 })).toEqual({
    push: 1,
    overhead: 0,
    core: 0,
    pull: 0,
    row: 1,
    hanging: 0,
    dip: 1,
    l_sit: 0,
    squat: 2,
    hinge: 2,
  });
  expect(placementLevels({ pull: 0 }).pull).toBe(3);
  expect(placementLevels({ hang: 20 }).pull).toBe(3);
  expect(placementLevels({ pull: 10 })).toEqual({ pull: 8, row: 4, hanging: 1 });
  expect(placementLevels({ pull: 10 }, { weighted: true }).pull).toBe(7);
  expect(placementLevels({ push: 7.9 }).push).toBe(3);
  expect(placementLevels({ handstand: 60 })).toEqual({ handstand: 3 });
  expect(placementLevels({ push: -1, dip: Number.NaN })).toEqual({});
});

test('answers place no ladder below what was trained, nor past the weight that the user adds', () => {
  const positions = ladderPositions(ladderInput(session(2, 'box_pistol_squat', [6, 6])));
  expect(placementLevels({ squat: 50 }).squat).toBe(2);
  expect(placementLevels({ squat: 50 }, { positions }).squat).toBe(5);
  expect(placementLevels({ dip: 12 }, { weighted: true }).dip).toBe(5);
});

test('a level check is due at the start and every four weeks', () => {
  const checked = (days: number) =>
    levelCheckDue(
      {
        levels: {
          push: { step: 1, atUtc: daysAgo(60), source: 'check' },
          pull: { step: 1, atUtc: daysAgo(days), source: 'check' },
          row: { step: 1, atUtc: NOW, source: 'user' },
        },
      },
      NOW,
    );
  expect(levelCheckDue({ levels: {} }, NOW)).toEqual({ due: true, kind: 'first', lastAtUtc: null });
  expect(checked(27)).toEqual({ due: false, kind: 'retest', lastAtUtc: daysAgo(27) });
  expect(checked(28).due).toBe(true);
});
