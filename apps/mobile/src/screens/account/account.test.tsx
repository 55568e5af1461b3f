// @vitest-environment jsdom
import { screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { uuid } from '../../state/uuid';
import { signInAs } from '../sign-in.testing';
import { closeApp, openInApp } from '../testing';
import { AccountScreen } from './AccountScreen';

afterEach(closeApp);

it('keeps the user signed in where a session can’t be renewed for want of a network', async () => {
  const cloudOwnerId = uuid();
  await signInAs(cloudOwnerId, -1);
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  await openInApp(<AccountScreen />, { cloudOwnerId });
  await screen.findByText("We can't reach the server. Try again when you're online.");
  screen.getByRole('heading', { name: /mona/ });
  expect(screen.queryByRole('button', { name: 'Sign in' })).toBeNull();
});

it.each([
  [true, 'Create an account'],
  [false, 'Sign in'],
])('asks who has none on this phone for a new account once set up: %s', async (onboardingDone, name) => {
  await openInApp(<AccountScreen />, { onboardingDone });
  await screen.findByRole('tab', { name, selected: true });
});

it('calls nothing synced that still waits for the account', async () => {
  const cloudOwnerId = uuid();
  await signInAs(cloudOwnerId);
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  await openInApp(<AccountScreen />, { cloudOwnerId, lastCloudSyncAtUtc: '2026-03-02T18:00:00.000Z' });
  await screen.findByText("Your newest data isn't in the backup yet");
  expect(screen.queryByText('Synced')).toBeNull();
});
