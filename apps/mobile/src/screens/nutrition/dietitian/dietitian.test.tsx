// @vitest-environment jsdom
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { act } from 'react';
import { expect, it } from 'vitest';
import { sampleMeal } from '../../../state/samples';
import { account, coachAccess } from '../../../store/cloud';
import { setInFront } from '../../../ui/router.testing';
import { signInForEachTest } from '../../member.testing';
import { closeApp, openInApp } from '../../testing';
import { NutritionDietitianScreen } from './NutritionDietitianScreen';

/**
 * Gives the tests an account of their own; its owner id is used both for letting a coach in and
 * for opening the app.
 */
const member = signInForEachTest();

/**
 * Food is the one scope switched on, and the one the screen filters its reviewers by.
 */
const FOOD = { workouts: false, strength: false, bodyWeight: false, nutrition: true, carePain: false };
const letIn = () => coachAccess.joinCoach(member.ownerId, 'EATS2345', FOOD, 'Mona');

/**
 * Steps back in days of 86,400,000 ms and cuts the ISO string to its date, which is a UTC day. The
 * app is opened in UTC as well, or meals could land on a neighbouring day.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);
/**
 * The day is set again over the sample's own, so both sides count days the same way.
 */
const eatenOn = (days: readonly number[]) =>
  days.map((ago) => ({ ...sampleMeal(ago, 900), localDay: daysAgo(ago) }));
/**
 * Three different days by default, enough for the send button to be enabled.
 */
const open = (days = [1, 2, 3]) =>
  openInApp(<NutritionDietitianScreen />, {
    cloudOwnerId: member.ownerId,
    timezone: 'UTC',
    timezonePreference: 'manual',
    meals: eatenOn(days),
  });

/** Until the last request has quite ended, a press is a double tap. */
async function pressSend(): Promise<void> {
  // The button is disabled or busy while a request runs, so clicking without this wait could do
  // nothing.
  await waitFor(() => expect(screen.getByTestId('dietitian.send')).toHaveProperty('disabled', false));
  fireEvent.click(screen.getByTestId('dietitian.send'));
}

it('sends the week, and applies the reply until it is undone', async () => {
  await letIn();
  await open();
  fireEvent.change(await screen.findByLabelText('Your question'), { target: { value: ' Enough? ' } });
  screen.getByText('Logged days: 3 of 7');
  await pressSend();
  await screen.findByText('Sent. The reply will show up here.');
  within(screen.getByTestId('dietitian.review.pending')).getByText('Enough?');
  // The success callback has emptied the field, so the next request starts without the old
  // question.
  expect(screen.getByLabelText('Your question')).toHaveProperty('value', '');

  // The same person is still chosen and the first request is still pending, so this one is refused
  // with the message for LIMIT_REACHED.
  await pressSend();
  await screen.findByText('You already have a request waiting with this dietitian.');
  await closeApp();

  // Opening the screen afresh loads the requests again, and this time the reply is there to apply.
  const { current } = await open();
  fireEvent.click(await screen.findByTestId('dietitian.apply'));
  await screen.findByText('Changes made. You can undo them any time.');
  // These read the app's state and not the screen, to show that the reply reached the settings.
  expect(current().nutritionFormula).toEqual({ mainMealShare: 0.4 });
  expect(current().nutritionPrefs?.dislikedKeywords).toContain('mayonnaise');
  expect(current().nutritionPlan).toBeUndefined();
  fireEvent.click(screen.getByTestId('dietitian.undo'));
  // The apply button exists only for a replied request, so its return shows that undo changed the
  // record and not just the settings.
  await screen.findByTestId('dietitian.apply');
  expect(current().nutritionFormula).toEqual({});
  expect(current().nutritionPrefs?.dislikedKeywords).toEqual([]);
  fireEvent.click(screen.getByText('Delete this request'));
  // The heading is drawn only while there are requests, so its absence means that the list is
  // empty.
  await waitFor(() => expect(screen.queryByText('Your requests')).toBeNull());
});

it('offers nobody who may not see the food, and sends no half-empty week', async () => {
  // Nobody has been let in yet, so the reviewers load as an empty list and the page explains
  // sharing instead of offering to send.
  await open([1, 2]);
  await screen.findByText(/^To share your food log, open “Your trainer”/);
  expect(screen.queryByTestId('dietitian.send')).toBeNull();
  await closeApp();
  await letIn();
  // The same two days with a reviewer connected: the card now appears, but one day short of
  // enough.
  await open([1, 2]);
  expect(await screen.findByTestId('dietitian.send')).toHaveProperty('disabled', true);
  screen.getByText('Log 3 days of food first');
});

it('knows whom the user has let in on another page', async () => {
  await open();
  await screen.findByText(/^To share your food log, open “Your trainer”/);
  // Loading follows focus, so the screen has to lose it and get it back. Letting the coach in
  // without this would leave the old, empty list on screen.
  act(() => setInFront(false));
  await letIn();
  act(() => setInFront(true));
  await screen.findByTestId('dietitian.send');
});

it('asks whoever has signed out to sign in again', async () => {
  // Signing out comes before opening, so the screen starts on its signed-out side.
  await account.signOut();
  await open();
  await screen.findByText('Sign in to send a food summary to your dietitian.');
});
