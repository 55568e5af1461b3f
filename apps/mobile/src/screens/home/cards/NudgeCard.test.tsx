// @vitest-environment jsdom
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { alerts } from '../../../device/alert.testing';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import {
  PLAN_OWNER,
  planFromToday,
  planSessionToday,
} from '../../../domain/training/plans/sample-bundle.testing';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { services } from '../../../store/services';
import { button, closeApp, openInApp, press, router } from '../../testing';
import { NudgeCard } from './NudgeCard';

/**
 * Without a replacement the spy still lets the real function run; it only records the calls, for
 * the test that counts them.
 */
const track = vi.spyOn(services, 'track');
vi.spyOn(services, 'communityAction').mockResolvedValue(undefined);
beforeEach(() => {
  // Emptied in place, because the tests read this same imported array.
  alerts.length = 0;
  planFromToday();
  // Comes last, so calls made while the plan is set up don't count. It clears the recorded calls
  // and leaves the resolved value of communityAction in place.
  vi.clearAllMocks();
});
afterEach(closeApp);

/**
 * With no weekday scheduled, the tests get a rest day whatever day they run on.
 */
const restDay = (): Partial<AppState> => {
  const { profile } = initialState();
  return { profile: { ...profile, scheduledWeekdays: [] }, cloudOwnerId: PLAN_OWNER };
};
/**
 * An entry without an outcome is a nudge that was shown but not answered yet, so [undefined] means
 * one such entry, while plain undefined means that there is no log at all.
 */
const outcomes = ({ nudgeLog }: AppState) => nudgeLog?.map(({ outcome }) => outcome);

it('is noted once, when it is first shown', async () => {
  const { current } = await openInApp(<NudgeCard />, restDay());
  await waitFor(() => expect(outcomes(current())).toEqual([undefined]));
  screen.getByText('20-min mobility session?');
  expect(track.mock.calls.filter(([event]) => event === 'nudge_shown')).toHaveLength(1);
});

it('starts the session that it offers', async () => {
  planSessionToday('mobility');
  const { current } = await openInApp(<NudgeCard />, restDay());
  press("Let's go");
  // The second press stands for a hasty double tap, which must neither open the workout twice nor
  // add another entry.
  press("Let's go");
  await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
  expect(router.push).toHaveBeenCalledTimes(1);
  expect(outcomes(current())).toEqual(['accepted']);
  expect(activeWorkout(current())).toBeDefined();
});

// Unlike the test before, this one plans no mobility session, so the start fails and the entry has
// to stay unanswered.
it('stays, and tells why, when there is no such session', async () => {
  const { current } = await openInApp(<NudgeCard />, restDay());
  press("Let's go");
  expect(alerts).toMatchObject([{ title: 'You need an account to get your plan' }]);
  expect(router.push).not.toHaveBeenCalled();
  await waitFor(() => expect(outcomes(current())).toEqual([undefined]));
  button("Let's go");
  // Runs the alert's own button, which leads to the account screen.
  alerts[0]?.action?.onPress();
  expect(router.push).toHaveBeenCalledExactlyOnceWith({ pathname: '/account', params: { new: 1 } });
});

it('is gone for the day after a no, and for good when switched off', async () => {
  const { current, update } = await openInApp(<NudgeCard />, restDay());
  press('Not today');
  await waitFor(() => expect(screen.queryByText('20-min mobility session?')).toBeNull());
  expect(outcomes(current())).toEqual(['dismissed']);

  // An empty log takes away the memory of today's answer, so the offer comes back without waiting
  // for another day.
  await act(() => update((state) => ({ ...state, nudgeLog: [] })));
  press(/^Turn off messages/);
  await waitFor(() => expect(current().profile.trainingMix?.nudges).toBe(false));
  // Emptied once more to show that now the setting in the profile, and not the log, keeps the card
  // away.
  await act(() => update((state) => ({ ...state, nudgeLog: [] })));
  expect(screen.queryByText('20-min mobility session?')).toBeNull();
});
