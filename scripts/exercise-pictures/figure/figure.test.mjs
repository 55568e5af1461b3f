// @vitest-environment node
import { expect, test } from 'vitest';
import { MEDIA_SET } from '../../../apps/mobile/src/domain/training/media/tables/media-set.generated';
import { readMatches, readPoses, readRelatives } from '../files.mjs';
import { bodyOf } from './body.mjs';
import { drawFigure } from './figure.mjs';
import { settle } from './settle.mjs';
import { between } from './tween.mjs';

const poses = readPoses();
const spec = { view: 'side', look: 'side' };

test('every figure reaches what it should, stays above the floor and moves without a jump into nowhere', () => {
  const faults = Object.entries(poses).flatMap(([id, exercise]) => {
    const { svgs, notes } = drawFigure(exercise, [0.5]);
    return [...notes, ...(/NaN|undefined/.test(svgs.join('')) ? ['has places without a number'] : [])].map(
      (note) => `${id} ${note}`,
    );
  });
  expect(faults).toEqual([]);
});

test('feet that stand in both poses stay where they are on the way', () => {
  const [standing, squatting] = [
    { pin: { foot: 150 }, leg: [-86, -93] },
    { pin: { foot: 150 }, leg: [-8, -112], trunk: 55 },
  ].map((pose) => settle(pose, spec));
  const places = [0.2, 0.5, 0.8].map(
    (share) => bodyOf(between(standing, squatting, share, spec), spec).limbs.leg.tip,
  );
  for (const [x, y] of places) {
    expect(Math.abs(x - 150)).toBeLessThan(1);
    expect(Math.abs(y - 224.4)).toBeLessThan(1);
  }
});

test('an arm goes overhead past the front of the body, not through its back', () => {
  const [hanging, overhead] = [{ arm: [-95, -82] }, { arm: [92, 95] }].map((pose) => settle(pose, spec));
  const half = bodyOf(between(hanging, overhead, 0.5, spec), spec);
  expect(half.limbs.arm.tip[0]).toBeGreaterThan(half.shoulders[0][0] + 40);
});

test('the tables show what was drawn last, and no exercise has two pictures', () => {
  expect(MEDIA_SET.map(([key]) => key)).toEqual(Object.keys(poses).sort());
  const { serves, resembles } = readRelatives();
  const shown = [...Object.keys(poses), ...Object.values(serves).flat(), ...Object.values(resembles).flat()];
  expect(shown.filter((id, i) => shown.indexOf(id) !== i)).toEqual([]);
  const drawings = readMatches().flatMap(({ fits, similar }) => [...fits, ...similar]);
  expect(drawings.filter((id, i) => drawings.indexOf(id) !== i)).toEqual([]);
});
