import { MS_PER_DAY } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { nutritionPrefs } from '../../nutrition/preferences';
import { answerOnPhone } from '../chat/answer';
import { confirmReview } from '../chat/confirm';
import { coachNoticesDue } from '../notices/from-coach/notices-due';
import { withOtherEnded } from './others-for-now';
import { runningChanges } from './running-changes';

const NOW = '2026-06-10T08:00:00.000Z';
const daysLater = (days: number) => new Date(Date.parse(NOW) + days * MS_PER_DAY).toISOString();
const FRESH = initialState();
const START: AppState = {
  ...FRESH,
  onboardingDone: true,
  notifications: true,
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
};

function agree(state: AppState, message: string, now = NOW): AppState {
  const review = answerOnPhone(state, { message, now, forCloud: false })?.review;
  if (!review) throw new Error(`no answer: ${message}`);
  return confirmReview(state, review, { now, newId: () => 'id' }).state;
}
const listed = (state: AppState, now = NOW) => runningChanges(state, now).map(({ name }) => name.en);
const endFirst = (state: AppState, now: string) =>
  withOtherEnded(state, runningChanges(state, now)[0]?.id ?? '', now, 'plan');
const settings = ({ nutritionPrefs: eaten, notifications, notificationPrefs }: AppState) => ({
  ...{ ...eaten, updatedAtUtc: undefined },
  notifications,
  ...notificationPrefs,
});

it.each([
  ['vegetarian for a month', /^Way of eating: vegetarian$/],
  ['no dairy for 2 weeks', /^Left out of your meals: dairy$/],
  ['fewer notifications for a week', /notification/i],
])('lists "%s" among what runs, and puts it back from there', (message, name) => {
  const agreed = agree(START, message);
  expect(listed(agreed)).toEqual([expect.stringMatching(name)]);
  const ended = endFirst(agreed, daysLater(3));
  expect(settings(ended)).toEqual(settings(START));
  expect([listed(ended), ended.coachNotices]).toEqual([[], []]);
});

it('lists no change without an end, nor one that the user has changed back', () => {
  expect(listed(agree(START, 'vegetarian'))).toEqual([]);
  const agreed = agree(START, 'vegetarian for a week');
  const asked = daysLater(6.9);
  expect(coachNoticesDue(agreed, asked)).toHaveLength(1);
  const { nutritionPrefs: eaten } = START;
  const byHand: AppState = { ...agreed, ...(eaten && { nutritionPrefs: eaten }) };
  expect([listed(byHand), coachNoticesDue(byHand, asked)]).toEqual([[], []]);
});

it('goes back to how it was before the first of two such changes, and leaves what was set since', () => {
  const second = agree(agree(START, 'vegetarian for a month'), 'vegan for a week', daysLater(1));
  const { nutritionPrefs: eaten } = second;
  const sinceThen: AppState = { ...second, ...(eaten && { nutritionPrefs: { ...eaten, snacks: 3 } }) };
  const ended = endFirst(sinceThen, daysLater(2));
  expect(ended.nutritionPrefs).toMatchObject({ diet: START.nutritionPrefs?.diet, snacks: 3 });
  expect(listed(ended)).toEqual([]);
});
