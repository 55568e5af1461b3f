import { expect, it } from 'vitest';
import { ball, C, E, inset, oval, sh } from './builders';
import { roundRect } from './outlines';
import { PALETTE } from './palettes';
import { pathBox } from './path-box';

const { red } = PALETTE;
const [base, shade, light] = red;

it.each([
  [[10, 11, 54, 55], 'translate(18.8 19.8) scale(0.88636) translate(-18.8 -19.8)'],
  [[0, 0, 10, 6], 'translate(2 1.2) scale(0.825) translate(-2 -1.2)'],
  [[0, 0, 20, 20], 'translate(4 4) scale(0.85) translate(-4 -4)'],
] as const)('leaves a rim of shade in a box of %j', (box, transform) => {
  expect(inset(box)).toBe(transform);
});

it.each([
  ['lines that follow a move', 'M10 10 20 10 20 30Z', [10, 10, 20, 30]],
  [
    'relative curves, each from where the last one ended',
    'm10 10c0 5 5 10 10 10s10-5 10-10',
    [10, 10, 30, 20],
  ],
  ['straight commands', 'M5 6H25V16h-22v2', [3, 6, 25, 18]],
  ['the end of an arc alone', 'M6 32A26 26 0 0 1 58 32', [6, 32, 58, 32]],
  ['a line that goes on from a closed start', 'M10 10h5v5Zl-4 0', [6, 10, 15, 15]],
  ['numbers written without blanks', 'M1.5.5L-3-4', [-3, -4, 1.5, 0.5]],
  ['a pill', roundRect(4, 8, 30, 9, 4.5), [4, 8, 34, 17]],
])('measures %s', (_, d, box) => {
  expect(pathBox(d)).toEqual(box);
});

it('draws a body in shade, then in its base up and left of it', () => {
  const d = 'M10 11H54V55H10Z';
  expect(sh(d, red)).toEqual([
    { t: 'path', d, fill: shade },
    { t: 'g', tf: inset([10, 11, 54, 55]), s: [{ t: 'path', d, fill: base }] },
  ]);
  expect(sh(d, red, [0, 0, 10, 6])[1]).toMatchObject({ tf: inset([0, 0, 10, 6]) });
});

it('shades ovals and balls', () => {
  const ellipses = [
    E(32, 36, 21, 19, shade),
    E(30.5, 34.64, 18.5, 16.74, base),
    E(24.02, 28.02, 4.62, 3.04, light, -30),
  ];
  expect(oval(32, 36, 21, 19, red)).toEqual(ellipses);
  expect(oval(32, 36, 21, 19, red, 52)).toEqual([{ t: 'g', tf: 'rotate(52 32 36)', s: ellipses }]);
  expect(oval(32, 36, 21, 19, red, 0, false)).toEqual(ellipses.slice(0, 2));

  expect(ball(32, 34, 10, red)).toEqual([
    C(32, 34, 10, shade),
    C(31.1, 33.1, 8.5, base),
    E(28, 29.8, 2.4, 1.4, light, -45),
  ]);
  expect(ball(32, 25, 5.5, red)).toEqual([
    C(32, 25, 5.5, shade),
    C(31.48, 24.48, 4.63, base),
    C(29.91, 22.91, 1.32, light),
  ]);
  expect([7, 6.9].map((r) => ball(0, 0, r, red)[2]?.t)).toEqual(['ellipse', 'circle']);
});

it('keeps an opacity of 0 and drops an angle of 0', () => {
  expect(C(1.005, 2, 3, base, 0)).toEqual({ t: 'circle', cx: 1, cy: 2, r: 3, fill: base, opacity: 0 });
  expect(E(1, 2, 3, 4, base, 0)).not.toHaveProperty('rotate');
});
