// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { DEFAULT_PELVIC_FLOOR } from '@velmo/training-engine';
import { afterEach, expect, it, vi } from 'vitest';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { PelvicFloorScreen } from './PelvicFloorScreen';

afterEach(closeApp);

/**
 * `settings` are laid over the default pelvic floor settings, while `changes` replace whole
 * top-level fields of the state. A `pelvicFloor` inside `changes` would therefore drop the merged
 * settings.
 */
const open = (settings = {}, changes = {}) =>
  openInApp(<PelvicFloorScreen />, {
    timezone: 'UTC',
    pelvicFloor: { ...DEFAULT_PELVIC_FLOOR, ...settings },
    ...changes,
  });

it('turns to relaxation for whoever has pain, and forgets an answer that is taken back', async () => {
  const { current } = await open({ situation: 'prostate', safetyAckAtUtc: '2026-01-01T00:00:00.000Z' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Pelvic pain or tightness' }));
  await pressOnceThere('Turn on pelvic floor training');
  await screen.findByText(/^Relaxation: just breathe/);
  expect(current().pelvicFloor).toMatchObject({
    enabled: true,
    focus: 'relax',
    situation: 'pain',
    safetyAckAtUtc: '2026-01-01T00:00:00.000Z',
  });

  fireEvent.click(screen.getAllByRole('button', { name: /^Your settings/ })[0] as HTMLElement);
  await pressOnceThere('Turn off pelvic floor training');
  // The answer is still selected from the first round, so this click takes it back. The last check
  // wants the key itself gone, not merely undefined.
  fireEvent.click(await screen.findByRole('radio', { name: 'Pelvic pain or tightness' }));
  await pressOnceThere('Turn on pelvic floor training');
  await waitFor(() => expect(current().pelvicFloor?.enabled).toBe(true));
  expect(current().pelvicFloor).not.toHaveProperty('situation');
});

it('saves a whole set once, and rates it', async () => {
  const { current } = await open({ enabled: true, focus: 'relax' });
  await pressOnceThere('Start');
  expect(await screen.findByText('Breathe in • let the pelvic floor soften')).toBeTruthy();
  // A relaxation set lasts 100 seconds: 10 breaths of 4 + 6 seconds. The time is taken after the
  // start, so the next tick that reads the mocked clock finds the set at its end. The mock has to
  // stay until Save appears, and goes before the set is saved.
  const later = Date.now() + 100_000;
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  const save = await screen.findByRole('button', { name: 'Save' });
  clock.mockRestore();
  // Two taps in a row arrive before the first save has finished. The expected array has one entry,
  // and matching arrays must be of equal length, so a second entry would fail the test.
  fireEvent.click(save);
  fireEvent.click(save);
  await pressOnceThere('Hard');
  await waitFor(() =>
    expect(current().pelvicFloorSessions).toMatchObject([
      { focus: 'relax', durationSeconds: 100, rating: 'hard' },
    ]),
  );
  await pressOnceThere('New set');
  await screen.findByRole('button', { name: 'Start' });
});

it('offers an easier level after two hard sets, until the user has chosen', async () => {
  const hard = (id: string) => ({
    id,
    level: 2,
    focus: 'strength' as const,
    completedAtUtc: new Date().toISOString(),
    durationSeconds: 124,
    rating: 'hard' as const,
  });
  const { current } = await open(
    { enabled: true, level: 2 },
    { pelvicFloorSessions: [hard('a'), hard('b')] },
  );
  await pressOnceThere('Stay at this level');
  await waitFor(() => expect(screen.queryByText('Step back to an easier level?')).toBeNull());
  // The level is still 2, yet a time of change is stored: staying counts as a choice, and the
  // offer stays away after it.
  expect(current().pelvicFloor).toMatchObject({ level: 2, levelChangedAtUtc: expect.any(String) });
});

it('clears the private log with a way back', async () => {
  const session = {
    id: 'a',
    level: 1,
    focus: 'relax' as const,
    completedAtUtc: new Date().toISOString(),
    durationSeconds: 100,
  };
  const { current } = await open({ enabled: true }, { pelvicFloorSessions: [session] });
  await pressOnceThere(/^Your private log/);
  await pressOnceThere('Clear log');
  await waitFor(() => expect(current().pelvicFloorSessions).toEqual([]));
  await pressOnceThere('Undo');
  // Undo must bring back the whole session, with its id and time, not just an entry like it.
  await waitFor(() => expect(current().pelvicFloorSessions).toEqual([session]));
});
