// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { testBlock } from '../../domain/workout/sample-workout.testing';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, route, router } from '../testing';
import { ExerciseDetails } from './ExerciseDetails';

// route and router are shared by the tests, and several tests put another id into route.params.
// Both are set anew here, so that no test depends on which one ran before it.
beforeEach(() => {
  route.params = { id: 'barbell_bench' };
  // With nothing to go back to, leaving the page has to name a path, which the test of an unknown
  // id checks through router.replace.
  router.canGoBack.mockReturnValue(false);
});
afterEach(closeApp);

/**
 * Made once for the file. The sets below carry this state's id as their userId, and history hands
 * the same id to the app, so the sets belong to the user who is signed in there.
 */
const state = initialState();
const own = { userId: state.id };
/** Twelve workouts, each a little heavier. */
const history = {
  id: state.id,
  unit: 'kg' as const,
  sessions: Array.from({ length: 12 }, (_, number) => sampleSession(number)),
  sets: Array.from({ length: 12 }, (_, number) => {
    // The sample set gets its load replaced: number 0 is 60 kg, number 11 is 71 kg. The tests
    // below count on these two ends.
    const set = sampleSet(number, number, own);
    return { ...set, load: { ...set.load, unit: 'kg' as const, value: 60 + number } };
  }),
};

it('shows where the user stands, the records and every logged set', async () => {
  await openInApp(<ExerciseDetails />, history);
  // The sessions are worked out in a timer after the first draw, so the text has to be waited for.
  // 71 is the last set's load, 60 + 11.
  await waitFor(() => expect(screen.getByText('71 × 8')).toBeTruthy());
  fireEvent.click(screen.getByRole('tab', { name: 'My progress' }));
  expect(screen.getByText('Movement mastery')).toBeTruthy();
  expect(screen.getByText('Personal records')).toBeTruthy();
  // The figure agrees with the Epley estimate of a one-rep maximum: 71 × (1 + 8 / 30) = 89.93. It
  // has to stand in more than one place, hence the count instead of a single match.
  expect(screen.getAllByText('89.9 kg').length).toBeGreaterThan(1);
  fireEvent.click(screen.getByRole('tab', { name: 'History' }));
  // Each of the twelve workouts has one set, so ten matches mean ten workouts. The other two, with
  // the oldest at 60 kg, come after the button, which then has nothing left to show and goes away.
  expect(screen.getAllByText(/^Set 1: /)).toHaveLength(10);
  fireEvent.click(screen.getByRole('button', { name: 'Show older entries' }));
  expect(screen.getByText('Set 1: 60 kg × 8')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Show older entries' })).toBeNull();
});

it('counts no days after a single workout', async () => {
  // One hour ago, used for the start, the finish and the set alike, so that the history spans no
  // time at all.
  const at = new Date(Date.now() - 3_600_000).toISOString();
  await openInApp(<ExerciseDetails />, {
    ...history,
    sessions: [sampleSession(0, { startedAt: at, finishedAt: at })],
    sets: [sampleSet(0, 0, { ...own, occurredAtUtc: at })],
  });
  fireEvent.click(await screen.findByRole('tab', { name: 'My progress' }));
  expect(screen.getByText('Trend')).toBeTruthy();
  // The trend section still stands, but without the line on what it is based on, as one workout
  // gives no span of days.
  expect(screen.queryByText(/^Based on/)).toBeNull();
});

it('keeps the choices, and a note also when only the tab is left', async () => {
  const { current } = await openInApp(<ExerciseDetails />);
  fireEvent.click(screen.getByRole('button', { name: 'Lock it' }));
  fireEvent.click(screen.getByRole('switch', { name: /^Favou?rite/ }));
  // Both choices land in the profile through updates that take a moment. toMatchObject leaves the
  // other profile fields out of the comparison.
  await waitFor(() =>
    expect(current().profile).toMatchObject({
      lockedExerciseIds: ['barbell_bench'],
      favoriteExerciseIds: ['barbell_bench'],
    }),
  );
  const note = screen.getByLabelText('My notes (seat height, grip, things to remember…)');
  // The emoji takes two UTF-16 units, so the text is 501 long. A plain cut at 500 would leave half
  // of a surrogate pair at the end; the saved note is expected to stop at the 499 letters.
  fireEvent.change(note, { target: { value: `${'x'.repeat(499)}💪` } });
  // No blur is fired on the field. Changing the tab is all that happens before the note must be in
  // the state.
  fireEvent.click(screen.getByRole('tab', { name: 'History' }));
  await waitFor(() => expect(current().exerciseNotes).toEqual({ barbell_bench: 'x'.repeat(499) }));
});

it('says the start of a movement once', async () => {
  route.params = { id: 'hip_90_90_switch' };
  await openInApp(<ExerciseDetails />);
  // findAllByText with a length of 1 fails when the sentence is missing and also when it is
  // repeated, for example as the first of the steps.
  expect(
    await screen.findAllByText(
      'Sit on the floor with your knees bent, feet wide apart and hands behind you.',
    ),
  ).toHaveLength(1);
  expect(screen.getByText('Lower both knees slowly to one side.')).toBeTruthy();
});

it('takes a painful exercise out of the plans, and rests after a workout with it, unless that was a slip', async () => {
  const session = sampleSession(1, { status: 'active', startedAt: new Date().toISOString() });
  // The running workout has to contain the exercise that hurts, so its blocks are replaced by a
  // single bench press. The request to rest is checked against this.
  const plan = { ...session.plan, blocks: [testBlock('barbell_bench')] };
  const { current } = await openInApp(<ExerciseDetails />, { sessions: [{ ...session, plan }] });
  fireEvent.click(screen.getByRole('button', { name: /This movement hurts/ }));
  await screen.findByText(/^Stop this movement\. It stays out of your plans/);
  expect(current().profile.excludedExerciseIds).toEqual(['barbell_bench']);
  expect(current().feedback.restRequested).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Left out by mistake? Put it back' }));
  await screen.findByRole('button', { name: /This movement hurts/ });
  // Putting it back must undo both lists as well as the request to rest, or the exercise would
  // still count as painful.
  expect(current().profile).toMatchObject({ excludedExerciseIds: [], painfulExercises: [] });
  expect(current().feedback.restRequested).toBe(false);
});

it('joins the running workout when nothing is logged yet', async () => {
  route.params = { id: 'leg_press' };
  const { current } = await openInApp(<ExerciseDetails />, {
    sessions: [sampleSession(1, { status: 'active', startedAt: new Date().toISOString() })],
  });
  fireEvent.click(screen.getByRole('tab', { name: 'History' }));
  fireEvent.click(await screen.findByRole('button', { name: "Add it to today's workout" }));
  // The press starts an update, and the way to the workout follows later. Once the call is seen,
  // the state can be read without more waiting.
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith('/workout'));
  // The exercise is added behind the blocks that the plan already had.
  expect(current().sessions[0]?.plan.blocks.at(-1)?.exerciseId).toBe('leg_press');
  expect(current().sets.length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', { name: "Add it to today's workout" })).toBeNull();
});

it.each([
  ['doorway_chest_stretch', 'Muscles stretched', true],
  ['pullup', 'Muscles worked', false],
])('tells what %s is for', async (id, heading, isDrill) => {
  route.params = { id };
  await openInApp(<ExerciseDetails />);
  expect(screen.getByText(heading)).toBeTruthy();
  // A query gives null when nothing matches, so the comparison turns it into a boolean. The drill
  // must show the sentence and the pull-up must not.
  expect(screen.queryByText(/don't count towards any muscle/) !== null).toBe(isDrill);
  // The level may appear after the first draw, so the pull-up has to wait for it. For the drill
  // the check passes as soon as the text is absent.
  await waitFor(() => expect(screen.queryByText('Your level') !== null).toBe(!isDrill));
});

it('leads back from an exercise that isn’t there', async () => {
  route.params = { id: 'nothing' };
  await openInApp(<ExerciseDetails />);
  fireEvent.click(screen.getByRole('button', { name: 'Back to the library' }));
  expect(router.replace).toHaveBeenCalledWith('/training');
});

it('shows the ladder of a step, its dose, and the step that the user trains', async () => {
  // The user trains step 5 of the pull ladder, while the page opened is another step of it. The
  // ladder must therefore mark the chin-up, not the exercise on the page.
  const level = { step: 5, atUtc: new Date().toISOString(), source: 'user' as const };
  route.params = { id: 'negative_pullup' };
  await openInApp(<ExerciseDetails />, {
    equipment: { ...state.equipment, availability: { pullup_bar: 'present' }, confirmedOnly: true },
    profile: {
      ...state.profile,
      calisthenics: {
        skills: [],
        levels: { pull: level },
        weighted: false,
        startedAtUtc: level.atUtc,
        ladderVersion: 2,
      },
    },
  });
  await screen.findByText(/^Do \d–\d reps, each lowered over 4–5 s\./);
  await screen.findByRole('button', { name: 'Chin-up, Your level' });
  // getByText throws when nothing matches, so this line is a check without an expect.
  screen.getByText(/Log your bodyweight to see how much that is\.$/);
  // The step whose page is open is not a button, since it would lead to where the user already is.
  expect(screen.queryByRole('button', { name: 'Negative pull-up' })).toBeNull();
});
