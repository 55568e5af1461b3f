// @vitest-environment jsdom
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { newCareMode } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { healthStore } from '../../device/health-connect.web';
import { shareText, shareViewAsPng } from '../../device/share-sheet.testing';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, press, router } from '../testing';
import { WorkoutRecap } from './WorkoutReview';

beforeEach(() => {
  vi.clearAllMocks();
  // The fake store is shared by the whole module and isn't a mock, so clearing the mocks wouldn't
  // empty it.
  healthStore.records = [];
});
afterEach(closeApp);

/**
 * Has to match the second session made in trained, as the screen is opened with this id.
 */
const ID = sampleId(2, 2);
const { userId } = sampleSet(0);
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/** Two workouts of one exercise, the second an hour ago. */
function trained(firstKg: number, secondKg: number, changes: Partial<AppState> = {}): Partial<AppState> {
  const fresh = initialState();
  // Lasts exactly one hour, which is where the "60 minutes" in the expectations comes from.
  const session = (number: number, ago: number) =>
    sampleSession(number, { startedAt: hoursAgo(ago + 1), finishedAt: hoursAgo(ago) });
  const set = (number: number, ago: number, kg: number) => {
    // Halfway through the session, so the set falls between its start and its end.
    const at = hoursAgo(ago + 0.5);
    const event = sampleSet(number, number, { reps: 5, occurredAtUtc: at, recordedAtUtc: at });
    return { ...event, load: { ...event.load, value: kg } };
  };
  // The changes come last and replace whole fields: passing sessions drops both workouts but
  // leaves their sets.
  return {
    id: userId,
    profile: { ...fresh.profile, id: userId },
    sessions: [session(1, 49), session(2, 1)],
    sets: [set(1, 49, firstKg), set(2, 1, secondKg)],
    ...changes,
  };
}

/**
 * The unit is fixed because the expected texts are in kilos; changes can still override it.
 */
const open = (changes: Partial<AppState>) =>
  openInApp(<WorkoutRecap sessionId={ID} />, { unit: 'kg', ...changes });

test('the highlights come one by one, once, and then the page', async () => {
  // Going from 60 to 90 kg makes the record, and the one set of 5 makes the 450 kg lifted.
  const { current } = await open(trained(60, 90));
  expect(await screen.findByText('New personal record • Barbell bench press')).toBeTruthy();
  expect(screen.getByText('90 kg × 5')).toBeTruthy();
  press('Done');
  expect(await screen.findByText('Nice work! Workout saved.')).toBeTruthy();
  expect(screen.getByRole('group', { name: 'Duration 60 minutes' })).toBeTruthy();
  expect(screen.getByRole('group', { name: 'Weight lifted 450 kg' })).toBeTruthy();
  // Waits, since the id is stored by an update that may finish after the page has appeared.
  await waitFor(() => expect(current().resultsRevealed).toEqual([ID]));
});

test('after a warning sign nobody cheers, and the next workout isn’t promised', async () => {
  const checkIn = { sessionId: ID, atUtc: hoursAgo(1), painBefore: 2, painAfter: null, redFlag: true };
  // The results aren't marked as revealed, yet the warning is expected without a press of Done.
  await open(trained(60, 60, { careCheckIns: [checkIn] }));
  expect(await screen.findByText(/See a doctor before you work out again/)).toBeTruthy();
  expect(screen.queryByText(/Your next workout/)).toBeNull();
});

test('a care session offers the next stage once pain has stayed low for long enough', async () => {
  // Day 0 belongs to the workout on screen and falls an hour ago, when that one ended. The other
  // ids are just the day as text and match no session.
  const checkIn = (days: number) => ({
    ...{ sessionId: days === 0 ? ID : `${days}`, atUtc: hoursAgo(24 * days + 1) },
    ...{ painBefore: 1, painAfter: 1, redFlag: false },
  });
  // Begun 15 days ago, so that even the oldest check-in, 14 days and an hour back, falls within
  // it.
  const careMode = newCareMode({
    ...{ areas: ['knee'], plan: 'alongside', sessionsPerWeek: 3, sessionMinutes: 20, now: hoursAgo(24 * 15) },
  });
  const workouts = trained(60, 60, { resultsRevealed: [ID] });
  const { profile = initialState().profile, sessions = [] } = workouts;
  // Both sessions get the care focus. Seven check-ins over 14 days, all with pain 1 before and
  // after, are what makes the next stage available.
  const { current } = await open({
    ...workouts,
    profile: { ...profile, careMode },
    sessions: sessions.map((session) => ({ ...session, plan: { ...session.plan, focus: 'care' } })),
    careCheckIns: [14, 12, 10, 7, 5, 2, 0].map(checkIn),
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Move to stage 2' }));
  await screen.findByText(/^Next stage: after 6 sessions and 14 days/);
  expect(current().profile.careMode?.stages).toEqual({ knee: 2 });
});

test('a rating is kept with its reason, and a note with the workout', async () => {
  const { current } = await open(trained(60, 60, { resultsRevealed: [ID] }));
  // The reasons are offered only after the answer "No", so none may be there yet.
  expect(screen.queryByRole('button', { name: 'Too hard' })).toBeNull();
  fireEvent.click(await screen.findByRole('radio', { name: 'No' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Pain' }));
  expect(await screen.findByText("We've noted what happened. Rest the area that hurts.")).toBeTruthy();
  await waitFor(() => expect(current().sessionRatings?.[ID]).toEqual({ rating: 1, reason: 'pain' }));

  const note = screen.getByLabelText('Workout note (optional)');
  // A note of blanks counts as empty and mustn't offer to be saved.
  fireEvent.change(note, { target: { value: ' ' } });
  expect(screen.queryByRole('button', { name: 'Save note' })).toBeNull();
  fireEvent.change(note, { target: { value: 'x'.repeat(1200) } });
  press('Save note');
  expect(await screen.findByText('Note saved with this workout.')).toBeTruthy();
  // The 1200 characters typed are cut to 1000 when stored.
  expect(current().sessions.at(-1)?.note).toHaveLength(1000);
});

test('the picture tells what the user wants it to, and a failure leaves the text', async () => {
  const identity = { usernameStatus: 'reserved', usernameDraft: 'karim_7' } as const;
  await open(trained(60, 90, { resultsRevealed: [ID], identity }));
  const card = within(await screen.findByTestId('workout-share-card'));
  // The card joins the record with non-breaking spaces. The query still matches because Testing
  // Library turns any run of whitespace into one plain space before it compares.
  expect(card.getByText('New personal record • Barbell bench press 90 kg × 5')).toBeTruthy();
  expect(card.getByText('Lifted (kg)')).toBeTruthy();
  expect(card.queryByText('@karim_7')).toBeNull();
  press('Username');
  // Switches weights off: the third box then counts exercises, in the singular for this one, and
  // the record disappears.
  press('Weights and records');
  expect(card.getByText('@karim_7')).toBeTruthy();
  expect(card.getByText('exercise')).toBeTruthy();
  expect(card.queryByText(/New personal record/)).toBeNull();
  press('Weights and records');
  press('Square image with your record');
  // In a square the load is a label of its own. In the story it was part of the longer tag, which
  // this exact match wouldn't find.
  expect(card.getByText('90 kg × 5')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Muscle map' })).toBeNull();

  // Rejects a single call, so only the first attempt to share fails.
  shareViewAsPng.mockRejectedValueOnce(new Error('full'));
  press('Share recap');
  expect(await screen.findByText(/You can still share your workout as text/)).toBeTruthy();
  press('Share as text');
  // Starting another share clears the earlier failure, and this one succeeds, so no message comes
  // back.
  await waitFor(() => expect(screen.queryByText(/You can still share your workout as text/)).toBeNull());
  expect(shareText).toHaveBeenCalledWith('My workout on Velmo\nPush\n60 minutes • 1 set • 1 exercise');
});

test('the health store gets the workout where the user wants that, once', async () => {
  const changes = trained(60, 60, { resultsRevealed: [ID], healthExportEnabled: true });
  const { current } = await open(changes);
  await waitFor(() => expect(current().healthExported).toEqual([ID]));
  // The log holds two workouts, but the array has to match in length as well, so only the one on
  // screen may have been sent.
  expect(healthStore.records).toMatchObject([
    { exerciseType: 70, metadata: { clientRecordId: `velmo:${ID}` } },
  ]);
});

test('a workout that is gone leads to the others', async () => {
  // The sets stay in the log, so it is the absent session alone that makes the workout count as
  // gone.
  await open(trained(60, 60, { sessions: [] }));
  expect(await screen.findByText(/We can't find this workout/)).toBeTruthy();
  press('Workout history');
  expect(router.dismissTo).toHaveBeenCalledWith('/progress');
});
