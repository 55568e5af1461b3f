/*
 * Checks where a new workout length ends up, for today alone or for good, in the overrides and in
 * the profile. All cases start from a Cairo state with a usual length of 50 minutes, at a moment
 * when the UTC date is still the day before.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { todaysLength, withTodaysLength, withUsualLength } from './session-length';

/** One o'clock on the 3rd in Cairo. */
const NOW = '2026-03-02T23:00:00.000Z';
const TODAY = '2026-03-03';
const base = initialState();
const state: AppState = {
  ...base,
  timezone: 'Africa/Cairo',
  profile: { ...base.profile, durationMinutes: 50 },
};

it('changes one day, and keeps what else holds for it', () => {
  const crowded = { ...state, nextSessionOverride: { localDay: TODAY, crowdedGym: true } };
  const short = withTodaysLength(crowded, 30, NOW);
  expect(short.nextSessionOverride).toEqual({ localDay: TODAY, crowdedGym: true, durationMinutes: 30 });
  expect([todaysLength(short, TODAY), todaysLength(short, '2026-03-04')]).toEqual([30, 50]);

  // A wish for yesterday is replaced, not merged, so its crowded gym doesn't leak into today.
  const yesterdays = { ...state, nextSessionOverride: { localDay: '2026-03-02', crowdedGym: true } };
  expect(withTodaysLength(yesterdays, 30, NOW).nextSessionOverride).toEqual({
    localDay: TODAY,
    durationMinutes: 30,
  });
});

it('changes the usual length, within what a profile may hold', () => {
  // Today's 180 minutes would hide the new usual length, so they go. The profile takes 120 of the
  // 180, and today then reads 120.
  const changed = withUsualLength(withTodaysLength(state, 180, NOW), 180, NOW);
  expect(changed.profile).toMatchObject({
    durationMinutes: 120,
    preferenceVersion: state.profile.preferenceVersion + 1,
  });
  expect(changed.nextSessionOverride).toEqual({ localDay: TODAY });
  expect(todaysLength(changed, TODAY)).toBe(120);

  const wished = { ...state, upcomingSessionOverride: { localDay: TODAY, durationMinutes: 20 } };
  expect(todaysLength(withUsualLength(wished, 60, NOW), TODAY)).toBe(60);

  // An override for another day must stay the very same object.
  const tomorrows = { localDay: '2026-03-04', durationMinutes: 20 };
  expect(withUsualLength({ ...state, nextSessionOverride: tomorrows }, 60, NOW).nextSessionOverride).toBe(
    tomorrows,
  );
});
