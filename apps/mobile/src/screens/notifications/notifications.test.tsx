// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { shiftDate } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { testAlarms } from '../../device/exact-alarms.testing';
import { testPhone } from '../../device/notifications.testing';
import { localTimeOn } from '../../domain/basics/clock/wall-clock';
import { sampleSession } from '../../state/samples';
import { closeApp, openInApp } from '../testing';
import { Notifications } from './Notifications';

beforeEach(() => {
  // The fake phone is shared by the tests, and one of them withdraws permission, so each test
  // starts with it granted.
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
  await screen.findByText(/^Your phone is blocking our notifications/);
  // The refusal returns before the save, so the stored choice stays false.
  expect(current().notifications).toBe(false);

  testPhone.isAllowed = true;
  press('Turn on notifications');
  await waitFor(() => expect(isDisabled('Water')).toBe(false));
  expect(current().notifications).toBe(true);
  screen.getByText('Coming up, and why');
  testPhone.isAllowed = false;
  await closeApp();
  // The stored choice says on while the phone says no, and the screen must follow the phone.
  await openInApp(<Notifications />, { notifications: true });
  await screen.findByText('Notifications are off on this phone');
});

it('keeps what was set, and leaves the rest to the defaults', async () => {
  const { current } = await openInApp(<Notifications />, { notifications: true });
  await screen.findByText('Coming up, and why');
  press('One');
  // The one changed field is stored, without defaults written beside it.
  await waitFor(() => expect(current().notificationPrefs).toEqual({ maxPerDay: 1 }));
  // The \s also matches the narrow no-break space that newer locale data puts before PM.
  fireEvent.click(screen.getByText(/^Auto • 6:00\sPM until we know your usual time$/));
  press(/^7:00\sPM$/);
  // The chip in the sheet and the row behind it both read 7:00 PM now, hence more than one match.
  await waitFor(() => expect(screen.getAllByText(/^7:00\sPM$/).length).toBeGreaterThan(1));
  press('Auto');
  await screen.findByText(/we'll remind you at 7:00\sPM/);
  // Going back to Auto keeps the fixed hour of 19:00 as the fallback.
  expect(current().notificationPrefs).toEqual({ maxPerDay: 1, reminderTime: '19:00', smartTime: true });
});

it('knows when the user trains outside Ramadan', async () => {
  const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  const today = localDay(new Date().toISOString(), timezone);
  // Makes one completed session for each number given, starting at the clock time that many days
  // back.
  const at = (clock: string, ...daysAgo: readonly number[]) =>
    daysAgo.map((days) =>
      sampleSession(days, {
        status: 'completed',
        startedAt: localTimeOn(shiftDate(today, -days), timezone, clock),
      }),
    );
  // Ramadan runs from seven days ago to today, so the five sessions at 20:30 fall inside it and
  // the four at 10:30 outside. The evening ones are newer and more numerous, yet the expected
  // answer is 10:30.
  await openInApp(<Notifications />, {
    notifications: true,
    timezone,
    sessions: [...at('10:30', 20, 18, 16, 14), ...at('20:30', 6, 5, 4, 3, 2)],
    ramadan: {
      enabled: true,
      startDate: shiftDate(today, -7),
      endDate: today,
      iftarTime: '17:40',
      suhoorTime: '05:00',
      trainingTime: '20:30',
      demand: 'usual',
    },
  });
  await screen.findByText(/^Auto • you usually start around 10:30\sAM$/);
});

it('says that alerts may come late until the user lets the phone wake for them', async () => {
  testAlarms.areAllowed = false;
  await openInApp(<Notifications />, { notifications: true });
  await screen.findByText('Notifications may come late on this phone.');
  press('Allow alarms');
  // The event that a return to the page would bring is fired by hand, after which the warning has
  // to go.
  fireEvent(document, new Event('visibilitychange'));
  await waitFor(() => expect(screen.queryByText('Notifications may come late on this phone.')).toBeNull());
});
