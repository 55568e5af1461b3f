/*
 * Pins the exact path text and fills of shared food drawings, so that a change in their geometry,
 * rounding or layering shows up here. Most checks name just the fields that matter.
 */
import { expect, it } from 'vitest';
import { steam } from './builders';
import { block, blueBowl, blueberryBall, cube, inBowl, spear, wrapHalf } from './pieces';

it('builds cubes of three faces, the top one last', () => {
  // An edge of 11 reaches 0.87 × 11 = 9.57 sideways, to 22.43 and 41.57; the front corner ends at
  // 20 + 5.5 + 11 = 36.5.
  expect(cube(32, 20, 11)).toMatchObject([
    { d: 'M22.43 20L32 25.5V36.5L22.43 31Z', fill: '#EDE2CD', round: 1.6 },
    { d: 'M32 25.5L41.57 20V31L32 36.5Z', fill: '#CDB892' },
    { d: 'M32 14.5L41.57 20L32 25.5L22.43 20Z', fill: '#FFFFFF' },
  ]);
  expect(block(32, 20, 12)[0]).toMatchObject({ d: 'M21.56 20L32 26V35.6L21.56 29.6Z', round: 3 });
});

it('hides the lower part of what a bowl holds', () => {
  const [pea] = steam([32], 6);
  const shapes = pea ? inBowl(blueBowl, [pea]) : [];
  expect(shapes).toEqual([...blueBowl.back, pea, ...blueBowl.front]);
  expect(pea).toMatchObject({ d: 'M32 20C29.5 16 34.5 13 32 8', w: 3, opacity: 0.85 });
});

it('sets the scales of a spear along its leaning stem', () => {
  const [, stem, tip, , scales] = spear(20, 10, 28);
  expect(stem).toMatchObject({ d: 'M28 56L20 16' });
  expect(tip).toMatchObject({
    fill: '#6E8F3A',
    d: expect.stringMatching(/^M16\.7 19C.* 20 10C.* 23\.3 19Z$/),
  });
  // The first scale sits at 0.35 of the stem: 20 + 0.35 × 8 = 22.8 across, 16 + 0.35 × 40 = 30
  // down.
  expect(scales).toMatchObject({ d: 'M21.2 30L22.8 31.8L24.4 30M23.2 40L24.8 41.8L26.4 40' });
});

it('turns a wrap about its middle, and gives a berry its crown', () => {
  expect(wrapHalf(19, 13, -16)).toMatchObject({ tf: 'rotate(-16 19 27)' });
  expect(blueberryBall([20, 20, 9]).at(-1)).toMatchObject({
    d: expect.stringMatching(/^M21\.35 16\.95L22\.15 18\.75/),
  });
});
