import { expect, test } from 'vitest';
import { ladderPairRest } from './ladder-pairs';
import { ladderPositions } from './ladder-positions';
import { ladderInput, NOW, session } from './sample-ladders.testing';

const positions = ladderPositions(ladderInput());

const sessions = (exerciseId: string, count: number) =>
  Array.from({ length: count }, (_, index) => session(index + 1, exerciseId, [5, 5])).flat();

const rested = (pulls: number, rows: number, isPlannable = true) => [
  ...ladderPairRest({
    now: NOW,
    events: [...sessions('pullup', pulls), ...sessions('inverted_row', rows), ...session(15, 'pullup', [5])],
    positions,
    plannable: () => isPlannable,
  }),
];

test('the ladder that is two sessions ahead of its partner rests', () => {
  expect(rested(4, 1)).toEqual([positions.pull.exerciseId]);
  expect(rested(1, 4)).toEqual([positions.row.exerciseId]);
  expect(rested(3, 2)).toEqual([]);
  expect(rested(4, 1, false)).toEqual([]);
});
