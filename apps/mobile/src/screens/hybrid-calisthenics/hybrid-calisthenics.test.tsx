// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { CALISTHENICS_KIT_IDS } from '@velmo/exercise-catalog';
import { afterEach, expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { HybridCalisthenics } from './HybridCalisthenics';

// Runs after each test, so that one app's state doesn't reach the next.
afterEach(closeApp);

const { profile, equipment } = initialState();

// The profile starts from goal calisthenics because the switch must overwrite that goal with
// general, and only a goal that differs can show that Undo brings it back.
it('makes the hybrid the style, and takes that back', async () => {
  const { current } = await openInApp(<HybridCalisthenics />, {
    profile: { ...profile, goal: 'calisthenics' },
  });
  await pressOnceThere('Switch to hybrid');
  await screen.findByText(/^Hybrid is on\./);
  expect(current().profile).toMatchObject({ goal: 'general', style: 'hybrid_calisthenics' });
  // Switching alone stores no choices; a layout or group has to be picked before this key exists.
  expect(current().profile).not.toHaveProperty('hybridCalisthenics');
  await pressOnceThere('Undo');
  await screen.findByText('Back to how it was.');
  expect(current().profile.goal).toBe('calisthenics');
  // The key itself must be gone, as the profile had none before the switch.
  expect(current().profile).not.toHaveProperty('style');
});

it('stores what is chosen, and says what it lacks kit for', async () => {
  // Marks every calisthenics item absent. It is spread last below, so it wins over what the
  // initial state says.
  const absent = Object.fromEntries(CALISTHENICS_KIT_IDS.map((id) => [id, 'absent' as const]));
  const { current } = await openInApp(<HybridCalisthenics />, {
    profile: { ...profile, style: 'hybrid_calisthenics' },
    equipment: { ...equipment, availability: { ...equipment.availability, ...absent } },
  });
  await screen.findByText(/^You lift weights until you add equipment/);
  // Each group has its own Weights tab, in the order pull, push, legs. The first is left alone, so
  // pull stays with bodyweight. With fewer than three tabs a click is skipped, and the last
  // expectation fails.
  const [, pushOnGym, legsOnGym] = screen.getAllByRole('tab', { name: 'Weights' });
  if (pushOnGym) fireEvent.click(pushOnGym);
  if (legsOnGym) fireEvent.click(legsOnGym);
  fireEvent.click(screen.getByRole('radio', { name: /^Alternating days/ }));
  await screen.findByText('Calisthenics days and gym days alternate.');
  await waitFor(() =>
    expect(current().profile.hybridCalisthenics).toMatchObject({
      layout: 'alternating',
      bodyweightPatterns: ['pull', 'core'],
    }),
  );
});
