// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, pressOnceThere as press, route } from '../testing';
import { TrainingModes } from './TrainingModes';

// Each test opens its own app, so it is closed again before the next one.
afterEach(closeApp);

/**
 * The mode is set before rendering, because the page reads it from the route. UTC keeps local days
 * independent of the machine, unless a test passes another timezone.
 */
const open = (mode: string, state: Partial<AppState> = {}) => {
  route.params = { mode };
  return openInApp(<TrainingModes />, { timezone: 'UTC', ...state });
};
/**
 * Finds a field by its spoken label, which also holds the format, so the patterns match just the
 * start.
 */
const type = (label: RegExp, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

it('keeps a schedule only once it is valid, whatever the digits it was typed in', async () => {
  const { current } = await open('schedule');
  fireEvent.click(screen.getByRole('switch'));
  // Has the right form but is no real day, so this tests the calendar check and not just the
  // pattern.
  type(/^From/, '2027-02-30');
  await screen.findByText("That date isn't valid");
  await press('Save my schedule');
  await screen.findByText(/^Check the dates/);
  // The refused save must not have left a partly valid schedule in the store.
  expect(current().ramadan).toBeUndefined();

  // Typed in Arabic-Indic digits; the stored date below has to come out in Latin ones.
  type(/^From/, '٢٠٢٧-٠٢-٠٨');
  await press('30 days from start');
  // Emptying the field makes the +5 button start from its fallback of 18:00. Iftar is the first
  // time field, so its button is the first match.
  type(/^Iftar/, '');
  fireEvent.click((await screen.findAllByRole('button', { name: '+5 min' }))[0] as HTMLElement);
  await press('1 h before iftar');
  await press('Save my schedule');
  await screen.findByText(/^Saved\./);
  // Start 2027-02-08 plus 29 days gives 2027-03-09, 18:00 plus 5 minutes gives 18:05, and one hour
  // before that is 17:05.
  expect(current().ramadan).toMatchObject({
    enabled: true,
    startDate: '2027-02-08',
    endDate: '2027-03-09',
    iftarTime: '18:05',
    trainingTime: '17:05',
  });
});

it('calls a schedule active only when it is the saved one', async () => {
  await open('schedule');
  fireEvent.click(screen.getByRole('switch'));
  await press('Today');
  await press('30 days from start');
  // The form already covers today, but nothing is stored yet, so the notice must stay away.
  expect(screen.queryByText(/^Today's times/)).toBeNull();
  await press('Save my schedule');
  await screen.findByText(/^Today's times/);
  // Moves training from 20:00 to 20:30 without saving, so the form no longer equals the stored
  // schedule.
  await press('2.5 h after iftar');
  expect(screen.queryByText(/^Today's times/)).toBeNull();
});

it('ties exercises of the running workout together, and unties them', async () => {
  const { plan, ...session } = sampleSession(1, {
    status: 'active',
    startedAt: new Date().toISOString(),
    finishedAt: null,
  });
  const [block] = plan.blocks;
  if (!block) throw new Error('No exercise');
  const ids = ['barbell_bench', 'barbell_squat', 'lat_pulldown'];
  // Three exercises to choose from and a warm-up that must not be offered. The role key is dropped
  // where it is undefined, so those blocks have no such key at all.
  const blocks = [
    ...ids.map((exerciseId) => ({ ...block, exerciseId, role: undefined })),
    { ...block, exerciseId: 'pullup', role: 'warmup' as const },
  ].map(({ role, ...rest }) => (role ? { ...rest, role } : rest));
  const { current } = await open('', { sessions: [{ ...session, plan: { ...plan, blocks } }] });
  // Reads the state anew at each call, so the waits below see later saves.
  const groups = () => current().sessions[0]?.plan.exerciseGroups ?? [];

  await screen.findByText('Group exercises into rounds');
  expect(screen.queryByRole('button', { name: /Pull-up/ })).toBeNull();
  // Pressed against the plan's order, to show that the group follows the presses.
  await press('Barbell squat');
  await press('Barbell bench press');
  // A superset is full with two, so this third press must change nothing.
  await press(/^Lat pulldown/);
  // One second over the limit of 600, which refuses the group.
  type(/^Seconds of rest after a round/, '601');
  await press('Apply to this workout');
  await screen.findByText(/^A superset needs 2 exercises/);
  // Just the rest is corrected: the exercises chosen before the refusal are still there.
  type(/^Seconds of rest after a round/, '90');
  await press('Apply to this workout');
  await screen.findByText(/^Your exercises are grouped/);
  // The 15 seconds between exercises are the form's starting value, which the test never types.
  expect(groups()).toMatchObject([
    { kind: 'superset', exerciseIds: ['barbell_squat', 'barbell_bench'], transitionSeconds: 15 },
  ]);
  await press('Split up');
  await waitFor(() => expect(groups()).toEqual([]));
  // Undo has to bring back the same order, not just the same exercises.
  await press('Undo');
  await waitFor(() => expect(groups()).toMatchObject([{ exerciseIds: ['barbell_squat', 'barbell_bench'] }]));
});

it('ties no exercise that is done, even where its own menu led here', async () => {
  const startedAt = new Date().toISOString();
  const session = sampleSession(1, { status: 'active', startedAt, finishedAt: null });
  const [block] = session.plan.blocks;
  if (!block) throw new Error('No exercise');
  const blocks = ['barbell_bench', 'barbell_squat', 'lat_pulldown'].map((id) => ({
    ...block,
    exerciseId: id,
  }));
  // The route names the bench press, which the logged set below takes out of the offer.
  route.params = { mode: '', exercise: 'barbell_bench' };
  const sessions = [{ ...session, plan: { ...session.plan, blocks } }];
  await openInApp(<TrainingModes />, { timezone: 'UTC', sessions, sets: [sampleSet(1, 1)] });
  await press('Barbell squat');
  // The number proves the start was empty: had the bench press been chosen, the squat would be
  // second.
  await screen.findByRole('button', { name: '1. Barbell squat' });
  expect(screen.queryByRole('button', { name: /Barbell bench press/ })).toBeNull();
});

it('offers the extras where no workout runs', async () => {
  await open('');
  await screen.findByText('Start an extra now, without a workout');
  // The pattern spans title and subtitle, so it checks that both reach the button's spoken name.
  expect(screen.getByRole('button', { name: /^Cardio.*you can still talk/ })).toBeDefined();
});

it('lets the weekly targets be changed in place', async () => {
  await open('hub');
  screen.getByText('0 of 150 min');
  await press('Edit');
  await press('225 min');
  await screen.findByText('0 of 225 min');
  await press('Done');
  // A plain string has to match the whole text, so the progress line with 225 min doesn't count;
  // what must be gone is the button.
  expect(screen.queryByText('225 min')).toBeNull();
});

it('shows as targets what the weekly quest asks for', async () => {
  // The profile is the initial one with another training mix, and its id ties the completed set to
  // this user.
  const { profile } = initialState();
  // Who has trained before is asked for a whole week, whichever day it is.
  await open('hub', {
    profile: { ...profile, trainingMix: RECOMMENDED_TRAINING_MIX },
    sessions: [sampleSession(0, { status: 'completed' })],
    sets: [sampleSet(0, 0, { userId: profile.id, completion: 'completed' })],
  });
  // The target is 30 minutes here, not the 150 of the test before, because it now comes from the
  // mix in the plan.
  screen.getByText('0 of 30 min');
  await press('Edit');
  screen.getByText(/what's in your plan: 1 mobility session \+ 30 minutes of cardio/);
});
