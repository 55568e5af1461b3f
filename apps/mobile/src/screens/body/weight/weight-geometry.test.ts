import { expect, it } from 'vitest';
import { apart, weightGeometry } from './weight-geometry';

const across = (days: readonly number[]) =>
  weightGeometry(
    days.map((x) => ({ x, y: 80 })),
    undefined,
    152,
    138,
  ).spots.map(({ x }) => x);

it.each([
  [
    [0, 5, 10],
    [8, 58, 108],
  ],
  [[3], [58]],
  // Of one day: near the left edge, over that share of a day.
  [
    [0, 0.25],
    [8, 33],
  ],
  // An evening and the next morning are two days.
  [
    [0.75, 1.25],
    [8, 108],
  ],
])('puts weights of the days %j at %j', (days, places) => {
  expect(across(days)).toEqual(places);
});

it.each([70, 80, 95])('keeps a goal of %d inside', (goal) => {
  const { spots, goalY = Number.NaN } = weightGeometry([{ x: 0, y: 80 }, { x: 1, y: 81 }], goal, 152, 138); // biome-ignore format: a line
  for (const y of [goalY, ...spots.map((spot) => spot.y)]) {
    expect(y).toBeGreaterThan(14);
    expect(y).toBeLessThan(138 - 24);
  }
});

it('moves labels apart only where they would meet', () => {
  expect(apart(40, 80, 15)).toEqual([40, 80]);
  expect(apart(50, 45, 15)).toEqual([55, 40]);
  expect(apart(45, 45, 15)).toEqual([37.5, 52.5]);
});
