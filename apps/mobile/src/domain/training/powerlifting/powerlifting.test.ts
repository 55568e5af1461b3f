import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { withProfilePatch } from '../profile-patch';
import { trainingStylePatch } from '../style/style-cards';
import { toggledWeakPoint, withPowerliftingStarted } from './change-settings';
import { meetDateIn, weeksToMeet } from './meet-dates';
import { stepsOfMax, withTypedMaxes } from './typed-maxes';

it('counts the weeks to a meet in whole days, at any time of day', () => {
  for (const now of ['2027-01-04T06:00:00.000Z', '2027-01-04T20:00:00.000Z', '2027-01-04T21:30:00.000Z']) {
    const dateUtc = meetDateIn(12, now, 'Africa/Cairo');
    expect(dateUtc).toBe('2027-03-29T12:00:00.000Z');
    expect(weeksToMeet(dateUtc, now, 'Africa/Cairo')).toBe(12);
  }
  // Past midnight in Cairo it is the next day.
  expect(meetDateIn(1, '2027-01-04T22:30:00.000Z', 'Africa/Cairo')).toBe('2027-01-12T12:00:00.000Z');
  const meet = '2027-01-14T12:00:00.000Z';
  expect(weeksToMeet(meet, '2027-01-04T08:00:00.000Z', 'UTC')).toBe(2);
  expect(weeksToMeet(meet, '2027-01-14T20:00:00.000Z', 'UTC')).toBe(0);
  expect(weeksToMeet(meet, '2027-01-20T08:00:00.000Z', 'UTC')).toBe(0);
});

it('takes typed maxes in steps of the unit', () => {
  expect(stepsOfMax('bench', {}, undefined, 'lb')).toBe(26);
  const at = '2027-01-04T08:00:00.000Z';
  const old = { kg: 140, source: 'tested', atUtc: at } as const;
  const maxes = withTypedMaxes({ maxes: { squat: old } }, { bench: 45 }, 'lb', at);
  expect(maxes).toEqual({ squat: old, bench: { kg: 102.06, source: 'user', atUtc: at } });
  expect(stepsOfMax('bench', { maxes }, 80, 'lb')).toBe(45);
});

it('counts the phases from the day on which the style was chosen, or from today where none is known', () => {
  const [chosen, later] = ['2027-01-04T08:00:00.000Z', '2027-02-04T08:00:00.000Z'];
  const fresh = initialState();
  const lifter = withProfilePatch(fresh, trainingStylePatch(fresh.profile, 'powerlifting', chosen));
  expect(withPowerliftingStarted(lifter, later).profile.powerlifting?.startedAtUtc).toBe(chosen);
  const older = withProfilePatch(lifter, { powerlifting: { spotter: true } });
  expect(withPowerliftingStarted(older, later).profile.powerlifting).toEqual({
    spotter: true,
    startedAtUtc: later,
  });
  expect(withPowerliftingStarted(fresh, later)).toBe(fresh);
});

it('keeps one weak point for a lift', () => {
  const at = '2027-01-04T08:00:00.000Z';
  const stored = {
    weakPoints: [
      { lift: 'squat', region: 'speed', source: 'coach_ai' },
      { lift: 'bench', region: 'mid', source: 'user' },
    ],
  } as const;
  const changed = toggledWeakPoint({ weakPoints: [...stored.weakPoints] }, 'squat', 'hole', false, at);
  expect(changed.map(({ lift, region }) => `${lift} ${region}`)).toEqual(['bench mid', 'squat hole']);
  expect(changed[1]?.untilUtc).toBe('2027-02-15T08:00:00.000Z');
  expect(toggledWeakPoint({ weakPoints: changed }, 'squat', 'hole', true, at)).toHaveLength(1);
});
