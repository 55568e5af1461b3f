// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, router } from '../testing';
import { HistoryPage } from './HistoryPage';

// Closes the app after each test, so that no page is left for the next one's queries to find.
afterEach(closeApp);

const WORKOUT = sampleId(2, 1);
/**
 * The first set lies outside the workout that is opened. The other four are three bench sets, one
 * of them a warm-up, and a plank. As warm-ups are counted apart, `sampleSet(2, 1)` is labelled
 * “Set 1” and `sampleSet(3, 1)` “Set 2”.
 */
const sets = [
  sampleSet(0),
  sampleSet(1, 1, { kind: 'warmup' }),
  sampleSet(2, 1, { reps: 10 }),
  sampleSet(3, 1),
  sampleSet(4, 1, { exerciseId: 'plank', reps: null, durationSeconds: 45 }),
];
/**
 * The state's id is the owner of the sample sets, because edits are sent in the name of that id.
 */
const LOG: Partial<AppState> = {
  id: sets[0]?.userId ?? '',
  unit: 'kg',
  sessions: [sampleSession(0), sampleSession(1)],
  sets,
};

/**
 * `changes` replaces whole fields of the log: passing `sets` swaps the full list and doesn't add
 * to it.
 */
const open = (changes: Partial<AppState> = {}) =>
  openInApp(<HistoryPage sessionId={WORKOUT} />, { ...LOG, ...changes });
/** By its label: roles take long to find on a page of this size. */
const button = (name: string) => screen.getByLabelText(name);
const press = (name: string) => fireEvent.click(button(name));
/** While a change is being saved, others wait. */
const pressOnceSaved = async (name: string) => {
  // A button that isn't on the page yet makes the query throw, which `waitFor` retries as well, so
  // this waits for it both to appear and to be enabled.
  await waitFor(() => expect(button(name).getAttribute('aria-disabled')).not.toBe('true'));
  press(name);
};
/**
 * Reads the stored state and not the page, so it finds removed sets too.
 */
const set = (state: AppState, number: number) => state.sets.find(({ id }) => id === sampleId(1, number));

it('puts a set right, and takes that back', async () => {
  const { current } = await open();
  // The query throws when nothing matches, so this bare call is the check. It has to come before
  // Edit, which hides the badges.
  screen.getByTestId(`history-record-${sampleId(1, 2)}`);
  press('Edit');
  fireEvent.click(screen.getByTestId(`history-edit-${sampleId(1, 2)}`));
  // The set being corrected hides its own buttons, so the remove button of the next one, “Set 2”,
  // is checked.
  expect(['Remove Set 2', 'Move down'].map((name) => screen.getAllByLabelText(name)[0])).toSatisfy(
    (buttons: HTMLElement[]) => buttons.every((each) => each.getAttribute('aria-disabled') === 'true'),
  );
  const reps = screen.getByLabelText('Reps');
  fireEvent.change(reps, { target: { value: '8.5' } });
  press('Save correction');
  await screen.findByText(/^Check the numbers/);
  // A refused draft must leave no trace in the log.
  expect(current().setCorrections ?? []).toEqual([]);

  // Uses the same input element again, which works only because the editor stayed open after the
  // refusal.
  fireEvent.change(reps, { target: { value: '7' } });
  press('Save correction');
  await screen.findByText('Correction saved. Your progress is up to date.');
  screen.getByText('60 kg × 7');
  expect(set(current(), 2)).toMatchObject({ reps: 7, revision: 2 });

  await pressOnceSaved('Undo correction: Barbell bench press • 10 reps • 60 kg • 2 in reserve');
  await screen.findByText('The original set is back, and your progress is up to date.');
  // Undoing is a change of its own: the reps go back to 10, but the revision moves on from 2 to 3.
  expect(set(current(), 2)).toMatchObject({ reps: 10, revision: 3 });
  expect(screen.queryByText('Undo a correction')).toBeNull();
  press('Original plan and correction history');
  // The correction and its undoing both stay in the history, hence two entries.
  expect(screen.getAllByText(/• (Change undone|Corrected) • version/)).toHaveLength(2);
});

it('tells of no kilograms where none were moved', async () => {
  await open();
  screen.getByText('Weight lifted');
  // The first page has to go before the second opens, or its “Weight lifted” would still be found.
  await closeApp();
  // Leaves only the plank, which is timed and has no load to add up.
  await open({ sets: sets.slice(4) });
  screen.getByText('Working sets');
  expect(screen.queryByText('Weight lifted')).toBeNull();
});

it('removes an exercise only after a yes, as tombstones that can come back', async () => {
  const { current } = await open();
  press('Edit');
  // Both exercises have this button, and bench comes first.
  const bench = screen.getAllByLabelText('Remove the whole exercise from the log')[0];
  if (bench) fireEvent.click(bench);
  within(screen.getByTestId('history-remove-confirmation')).getByText(
    'Remove all sets of this exercise from the log?',
  );
  fireEvent.click(screen.getByTestId('history-confirm-remove'));
  await screen.findByText(/^What you removed no longer counts/);
  // Removed sets stay in the list and are only marked: five before and five after, three of them
  // with a deletion time.
  expect(current().sets).toHaveLength(sets.length);
  expect(current().sets.filter(({ deletedAtUtc }) => deletedAtUtc)).toHaveLength(3);
  expect(screen.queryByText('60 kg × 8')).toBeNull();

  await pressOnceSaved('Bring the set back: Barbell bench press • 10 reps • 60 kg • 2 in reserve');
  await screen.findByText('60 kg × 10');
  expect(set(current(), 2)?.deletedAtUtc).toBeNull();
});

it('changes nothing that another device has changed since it was shown', async () => {
  const { current, update } = await open();
  press('Edit');
  fireEvent.click(screen.getByTestId(`history-remove-${sampleId(1, 2)}`));
  // The confirmation already holds the set as it was when asked about. Raising the stored revision
  // to 2 now makes that copy out of date.
  await act(() =>
    update((state) => ({
      ...state,
      sets: state.sets.map((each) =>
        each.id === sampleId(1, 2) ? { ...each, reps: 12, revision: 2 } : each,
      ),
    })),
  );
  fireEvent.click(screen.getByTestId('history-confirm-remove'));
  await screen.findByText(/^We couldn't remove the sets; they may have changed/);
  // The other device's 12 reps survive, and the set isn't marked as removed.
  expect(set(current(), 2)).toMatchObject({ reps: 12, deletedAtUtc: null });
});

it('keeps the order of the exercises and the note of the workout', async () => {
  const { current } = await open();
  press('Edit');
  const moves = screen.getAllByLabelText('Move down');
  // With two exercises the first can move down and the last can't.
  expect(moves.map((move) => move.getAttribute('aria-disabled') === 'true')).toEqual([false, true]);
  if (moves[0]) fireEvent.click(moves[0]);
  await waitFor(() =>
    expect(current().sessions[1]?.historyExerciseOrder).toEqual(['plank', 'barbell_bench']),
  );
  press('Add a note to this workout');
  fireEvent.change(screen.getByLabelText('Workout note'), { target: { value: ' Packed gym ' } });
  press('Save');
  await screen.findByText('Packed gym');
});

it('shows no workout that is still going on', async () => {
  // Starts now and has no end, so it is a workout the history page must treat as not found.
  const startedAt = new Date().toISOString();
  const active = sampleSession(1, { status: 'active', startedAt, finishedAt: null });
  await open({ sessions: [active] });
  screen.getByTestId('history-not-found');
  expect(screen.queryByTestId('history-edit-toggle')).toBeNull();
  press('Workout history');
  expect(router.replace).toHaveBeenCalledWith('/progress?tab=history');
});
