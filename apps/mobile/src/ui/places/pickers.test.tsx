// @vitest-environment jsdom

import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { renderWith } from '../testing';
import { EquipmentAreaGrid } from './EquipmentAreaGrid';
import { PopularEquipmentPicker } from './PopularEquipmentPicker';

// Takes the rendered tree away after each test, so that queries on `screen` don't find elements of
// the one before.
afterEach(cleanup);

it('shows a switched area at once, and what is stored after the last change has settled', async () => {
  const settle: (() => void)[] = [];
  const onToggle = () =>
    new Promise<void>((resolve, reject) => {
      // The first change is saved and the later ones fail, so the test covers both ways a promise
      // can end.
      settle.push(settle.length === 0 ? resolve : reject);
    });
  renderWith(
    { locale: 'en' },
    <EquipmentAreaGrid
      areas={['weights']}
      counts={{ weights: { have: 0, total: 28 } }}
      onToggle={onToggle}
    />,
  );
  const pool = () => screen.getByTestId('area-pool').getAttribute('aria-checked');
  const press = () => fireEvent.click(screen.getByTestId('area-pool'));
  expect(screen.getByTestId('area-weights').textContent).toContain('Tick yours below');
  // Pool is not stored, so three presses go on, off, on. Ending the first two changes leaves one
  // open and the last tap still shows. Once the third ends too, the unchanged `areas` count again,
  // and they hold just weights.
  press();
  press();
  press();
  expect(pool()).toBe('true');
  await act(async () => settle[0]?.());
  await act(async () => settle[1]?.());
  expect(pool()).toBe('true');
  await act(async () => settle[2]?.());
  expect(pool()).toBe('false');
});

it('ticks kit, and takes away what is there, taken or not', () => {
  const onSet = vi.fn();
  renderWith(
    { locale: 'en' },
    <PopularEquipmentPicker
      areas={['cardio']}
      availability={{ bike: 'temporarilyBusy', rower: 'unknown' }}
      onSet={onSet}
    />,
  );
  // The busy bike counts as there and the unknown rower doesn't, which gives 1.
  expect(screen.getByText(/^1 of 5/)).toBeTruthy();
  fireEvent.click(screen.getByTestId('kit-bike'));
  fireEvent.click(screen.getByTestId('kit-rower'));
  expect(onSet.mock.calls).toEqual([
    ['bike', 'absent'],
    ['rower', 'present'],
  ]);
});
