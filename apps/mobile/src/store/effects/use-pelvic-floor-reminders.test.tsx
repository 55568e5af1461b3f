// @vitest-environment jsdom
import { act, renderHook, waitFor } from '@testing-library/react';
import { DEFAULT_PELVIC_FLOOR } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { testPhone } from '../../device/notifications.testing';
import { AppProvider } from '../AppProvider';
import { useApp } from '../app-context';
import { closeStorage } from '../storage';

beforeEach(() => testPhone.reset());
afterEach(async () => {
  await closeStorage();
  removeDatabases();
});

it('reminds at each valid time, as often as there are sets, until the practice is off', async () => {
  const { result: app } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(app.current.ready).toBe(true));
  // Each call starts from the defaults with both switches on, so nothing carries over from the
  // settings of an earlier call.
  const set = (pelvicFloor: object) =>
    act(() =>
      app.current.update((state) => ({
        ...state,
        pelvicFloor: { ...DEFAULT_PELVIC_FLOOR, enabled: true, reminders: true, ...pelvicFloor },
      })),
    );
  const times = () => testPhone.scheduled.map(({ trigger }) => trigger);

  // Of four entries two remain: the second 09:00 is a duplicate, and 25:00 is no time of day.
  await set({ reminderTimes: ['09:00', '09:00', '25:00', '21:00'] });
  await waitFor(() =>
    expect(times()).toEqual([
      { hour: 9, minute: 0 },
      { hour: 21, minute: 0 },
    ]),
  );
  // One set a day leaves one reminder, the first of the three times, so 12:00 and 18:00 drop out.
  await set({ reminderTimes: ['07:00', '12:00', '18:00'], setsPerDay: 1 });
  await waitFor(() => expect(times()).toEqual([{ hour: 7, minute: 0 }]));
  // Reminders are still switched on here, yet turning off the practice itself is enough to remove
  // them.
  await set({ enabled: false });
  await waitFor(() => expect(times()).toEqual([]));
});
