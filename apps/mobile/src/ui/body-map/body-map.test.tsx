// @vitest-environment jsdom

import { cleanup, fireEvent, screen } from '@testing-library/react';
import { MUSCLES } from '@velmo/exercise-catalog';
import { afterEach, expect, it, vi } from 'vitest';
import { renderWith } from '../testing';
import { velmoThemes } from '../theme/palettes';
import { BACK_FIGURE, FRONT_FIGURE } from './figure';
import { MuscleMap, type MuscleMapProps } from './MuscleMap';
import { muscleRecoveryColor, RECOVERY_LEGEND_STOPS, recoveryColor } from './recovery-colors';

afterEach(cleanup);

it('colours scores by band, with a step at each border', () => {
  const scores = [undefined, Number.NaN, -5, 0, 25, 49.99, 50, 74, 74.99, 75, 90, 120];
  expect(scores.map(recoveryColor)).toEqual([
    '#d5d0c5',
    '#d5d0c5',
    '#d33a2c',
    '#d33a2c',
    '#de492c',
    '#e9582b',
    '#f27a22',
    '#f99917',
    '#f99a17',
    '#ffc22e',
    '#febb12',
    '#feb700',
  ]);
  expect(RECOVERY_LEGEND_STOPS.map(({ offset }) => offset)).toEqual([0, 0.25, 0.2501, 0.5, 0.5001, 1]);
});

it('colours a muscle within its own band, whatever its score', () => {
  expect(muscleRecoveryColor({ band: 'likelyReady', score: 60 })).toBe('#ffc22e');
  expect(muscleRecoveryColor({ band: 'likelyReady', score: null })).toBe('#ffc22e');
  expect(muscleRecoveryColor({ band: 'preferLighter', score: 90 })).toBe('#e9582b');
  expect(muscleRecoveryColor({ band: 'unknown', score: 90 })).toBe('#d5d0c5');
});

it('draws every muscle on both halves of the body', () => {
  const shapes = [...FRONT_FIGURE.muscles, ...BACK_FIGURE.muscles];
  for (const { id } of MUSCLES) {
    const starts = shapes.filter(({ m }) => m === id).map(({ d }) => Number(d.split(' ')[1]));
    const left = starts.filter((x) => x < 100);
    expect(left.length, id).toBeGreaterThan(0);
    expect(starts, id).toHaveLength(2 * left.length);
  }
  expect([FRONT_FIGURE.body, FRONT_FIGURE.muscles, BACK_FIGURE.muscles].map((paths) => paths.length)).toEqual(
    [21, 42, 38],
  );
});

it.each<[string, MuscleMapProps, string]>([
  ['nothing', {}, '#d5d0c5'],
  ['its recovery', { readiness: { chest: { band: 'likelyReady', score: 100 } } }, '#feb700'],
  ['no data on it', { readiness: {} }, '#d5d0c5'],
  ['help', { secondary: ['chest'], readiness: { chest: { band: 'likelyReady' } } }, '#9CC9FF'],
  ['its selection before all', { selected: ['chest'], secondary: ['chest'] }, velmoThemes.dark.primary],
  ['activation', { activation: true, selected: ['chest'] }, '#D42A20'],
  ['activation as help', { activation: true, secondary: ['chest'] }, '#F5A898'],
])('colours a muscle by %s', (_case, props, color) => {
  const { container } = renderWith({ locale: 'en' }, <MuscleMap {...props} />);
  const chest = FRONT_FIGURE.muscles.filter(({ m }) => m === 'chest').map(({ d }) => d);
  const drawn = [...container.querySelectorAll('path')].filter((path) =>
    chest.includes(path.getAttribute('d') ?? ''),
  );
  expect(drawn.map((path) => path.getAttribute('fill'))).toEqual(chest.map(() => color));
});

it('is a legend for what is shown, and a list for what is picked', () => {
  const toggle = vi.fn();
  renderWith({ locale: 'en' }, <MuscleMap selected={['chest']} legend={{ primary: 'Lagging' }} />);
  expect(screen.getByText('Lagging')).toBeTruthy();
  expect(screen.queryByText('Secondary')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
  cleanup();

  renderWith({ locale: 'en' }, <MuscleMap selected={['chest']} onToggle={toggle} />);
  expect(screen.queryByText('Primary')).toBeNull();
  fireEvent.click(screen.getByText('Calves'));
  expect(toggle).toHaveBeenCalledExactlyOnceWith('calves');
  cleanup();

  renderWith({ locale: 'en' }, <MuscleMap showChips={false} onToggle={toggle} />);
  expect(screen.queryByText('Calves')).toBeNull();
});
