// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { testPhone } from '../../device/notifications.testing';
import { closeApp, openInApp } from '../testing';
import { Notifications } from './Notifications';

vi.mock('expo-router', () => ({ router: { push: vi.fn() } }));
vi.mock('../../domain/navigation/paths', () => ({ isBuilt: () => true }));

beforeEach(() => {
  testPhone.isAllowed = true;
});
afterEach(closeApp);

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const isDisabled = (name: string) => screen.getByRole('switch', { name }).hasAttribute('disabled');

it('is off until the phone agrees, and again when the phone takes that back', async () => {
  testPhone.isAllowed = false;
  const { current } = await openInApp(<Notifications />);
  await screen.findByText('Notifications are off on this phone');
  expect(isDisabled('Water')).toBe(true);
  press('Turn on notifications');
  await screen.findByText(/^Permission was not granted/);
  expect(current().notifications).toBe(false);

  testPhone.isAllowed = true;
  press('Turn on notifications');
  await waitFor(() => expect(isDisabled('Water')).toBe(false));
  expect(current().notifications).toBe(true);
  screen.getByText('Coming up, and why');
  testPhone.isAllowed = false;
  await closeApp();
  await openInApp(<Notifications />, { notifications: true });
  await screen.findByText('Notifications are off on this phone');
});

it('keeps what was set, and leaves the rest to the defaults', async () => {
  const { current } = await openInApp(<Notifications />, { notifications: true });
  await screen.findByText('Coming up, and why');
  press('One');
  await waitFor(() => expect(current().notificationPrefs).toEqual({ maxPerDay: 1 }));
  fireEvent.click(screen.getByText(/^Auto • learning your time .* until then 6:00\sPM$/));
  press(/^7:00\sPM$/);
  await waitFor(() => expect(screen.getAllByText(/^7:00\sPM$/).length).toBeGreaterThan(1));
  press('Auto');
  await screen.findByText(/reminders come at 7:00\sPM/);
  expect(current().notificationPrefs).toEqual({ maxPerDay: 1, reminderTime: '19:00', smartTime: true });
});
