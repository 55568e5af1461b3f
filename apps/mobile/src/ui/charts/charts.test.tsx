// @vitest-environment jsdom
import { cleanup } from '@testing-library/react';
import { afterEach, describe, expect, it } from 'vitest';
import { renderWith } from '../testing';
import { Gauge } from './Gauge';
import { MiniBars } from './MiniBars';
import { Ring } from './Ring';
import { Sparkline } from './Sparkline';
import { trendGeometry } from './trend-geometry';

afterEach(cleanup);

describe('a trend', () => {
  // In 216 by 140 the margins leave a plot of 200 by 100, which keeps the expected numbers simple.
  const place = (points: readonly [number, number][], rtl = false) =>
    trendGeometry(
      points.map(([x, y]) => ({ x, y })),
      216,
      140,
      rtl,
    );

  it('runs from margin to margin, in reading direction', () => {
    const points: [number, number][] = [
      [1000, 10],
      [2000, 20],
      [5000, 15],
    ];
    // 2000 lies a quarter of the way from 1000 to 5000, so it stands at 8 + 50 = 58, or mirrored
    // at 216 - 58 = 158.
    expect(place(points).spots.map(({ x }) => x)).toEqual([8, 58, 208]);
    expect(place(points, true).spots.map(({ x }) => x)).toEqual([208, 158, 8]);
  });

  it('keeps its values clear of the edges', () => {
    const { high, low, bottom } = place([
      [0, 10],
      [1, 20],
    ]);
    expect(bottom).toBe(114);
    // The range of 10 gets 15 percent more at both ends, 1.3 times in all, so the limits stand
    // about 11.5 inside the plot.
    expect(high.y).toBeCloseTo(14 + (100 * 0.15) / 1.3);
    expect(low.y).toBeCloseTo(bottom - (100 * 0.15) / 1.3);
  });

  // A single value is centred across, while values of one instant have no duration to spread over
  // and stay at the starting margin.
  it.each<[string, [number, number][], number[]]>([
    ['a single value', [[7, 60]], [108]],
    ['values of one instant', [[7, 60], [7, 60]], [8, 8]], // biome-ignore format: a table
  ])('puts %s in the middle of the height', (_case, points, across) => {
    const { spots } = place(points);
    expect(spots.map(({ x }) => x)).toEqual(across);
    expect(spots[0]?.y).toBeCloseTo(64);
  });
});

// Three values take the last of 14 slots, 11 apart. The twenty equal values have no expected
// places and check the height instead.
it.each([
  ['en', [1, 2, 3], 14, [121, 132, 143]],
  ['ar-EG', [1, 2, 3], 14, [22, 11, 0]],
  ['en', Array.from({ length: 20 }, () => 0.5), 20, undefined],
] as const)('small bars in %s: %j', (locale, values, slots, places) => {
  const { container } = renderWith({ locale }, <MiniBars values={values} width={151} height={40} />);
  const bars = [...container.querySelectorAll('g')];
  expect(bars).toHaveLength(slots);
  // A slot with a value holds its track and its bar; an empty one holds only the track.
  const filled = bars.filter((bar) => bar.childElementCount === 2);
  expect(filled).toHaveLength(values.length);
  if (places) expect(filled.map(shiftOf)).toEqual(places);
  // Small values aren't blown up.
  else expect(filled[0]?.lastElementChild?.getAttribute('height')).toBe('20');
});

// The track is always drawn, so one arc means nothing is filled. NaN must count as 0.
it.each([
  [0, 1],
  [Number.NaN, 1],
  [0.5, 2],
])('meters of %d draw %d arcs', (value, arcs) => {
  const { container } = renderWith(
    { locale: 'en' },
    <>
      <Ring value={value} />
      <Gauge value={value} width={114} stroke={14} />
    </>,
  );
  expect(container.querySelectorAll('circle')).toHaveLength(arcs);
  const paths = [...container.querySelectorAll('path')];
  expect(paths).toHaveLength(arcs);
  // Half of this gauge ends at its top: centre 57, radius 50, so y is 57 - 50 = 7.
  if (arcs === 2) expect(paths[1]?.getAttribute('d')).toMatch(/ 57\.00,7\.00$/);
});

it('a small line needs two values, and lies low when they are equal', () => {
  const draw = (values: number[]) =>
    renderWith({ locale: 'en' }, <Sparkline values={values} width={100} height={50} />).container;
  expect(draw([70]).querySelector('svg')).toBeNull();
  // The insets of 6 and 8 give x from 6 to 94 and y at 50 - 8 = 42.
  expect(draw([70, 70]).querySelector('polyline')?.getAttribute('points')).toBe('6.0,42.0 94.0,42.0');
});

/**
 * Reads the shift from the rendered markup; without a match it counts as 0.
 */
const shiftOf = (bar: Element) => Math.round(Number(/translate\(([\d.]+)/.exec(bar.outerHTML)?.[1] ?? 0));
