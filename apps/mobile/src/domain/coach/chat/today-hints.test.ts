import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { wishesAt } from '../../training/plans/session-override';
import { withCrowdedGym } from '../../workout/live/crowded-gym';
import { answerOnPhone } from './answer';
import { confirmReview } from './confirm';

const [EVENING, NIGHT] = ['2026-06-10T20:30:00.000Z', '2026-06-10T21:20:00.000Z'];

const says = (state: AppState, message: string, now: string): AppState => {
  const review = answerOnPhone(state, { message, now, forCloud: false })?.review;
  if (!review) throw new Error(`No answer to ${message}`);
  return confirmReview(state, review, { now, newId: () => 'id' }).state;
};

it.each<[string, (state: AppState) => AppState]>([
  ['the gym is full', (state) => withCrowdedGym(state, NIGHT)],
  ['something else hurts', (state) => says(state, 'my shoulder hurts today', NIGHT)],
  ['there is less time', (state) => says(state, 'I only have 30 minutes today', NIGHT)],
])('past midnight still spares what hurt in the evening, also once %s', (_, change) => {
  const start: AppState = { ...initialState(), timezone: 'Africa/Cairo' };
  const hurt = says(start, 'my knee hurts today', EVENING);
  expect(wishesAt(hurt, NIGHT)?.painRegions).toEqual(['knee']);
  const changed = change(hurt);
  expect(wishesAt(changed, NIGHT)).not.toEqual(wishesAt(hurt, NIGHT));
  expect(wishesAt(changed, NIGHT)?.painRegions).toContain('knee');
});

it('knows a workout that moves from one that is made up for', () => {
  const start = initialState();
  const profile = { ...start.profile, scheduledWeekdays: [1, 3, 5] };
  const state = { ...start, profile, timezone: 'Africa/Cairo' };
  const moved = says(state, 'move my friday workout to thursday this week', '2026-06-10T10:00:00.000Z');
  expect(moved.profile).toMatchObject({
    restDays: ['2026-06-12'],
    makeUpDays: ['2026-06-11'],
    movedDays: ['2026-06-11'],
  });
});
