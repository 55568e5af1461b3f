// @vitest-environment jsdom

import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment, EXERCISES } from '@velmo/exercise-catalog';
import { createDefaultProfile, newCareMode, type PlanBundle, withCareMode } from '@velmo/training-engine';
import { afterEach, expect, it, vi } from 'vitest';
import { openDatabase } from '../../device/database';
import { testAlarms } from '../../device/exact-alarms.testing';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { isDone } from '../../domain/basics/log/workout-sets';
import { withSetupSign } from '../../domain/training/care/setup-sign';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../domain/training/plans/plan-cache';
import { testBlock, testId, testPlan, testSet } from '../../domain/workout/sample-workout.testing';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, press, route, router } from '../testing';
import * as header from './card/CardHeader';
import { WorkoutScreen } from './WorkoutScreen';

/**
 * The real header is still drawn; the spy only counts the calls.
 */
const headerDrawn = vi.spyOn(header, 'CardHeader');

// The plan cache belongs to its module and outlives the app, so an offer made in one test would
// otherwise show up in the next. Clearing the mocks forgets their calls but leaves the spies in
// place, so headerDrawn keeps counting.
afterEach(async () => {
  await closeApp();
  setPlanBundleCache(EMPTY_PLAN_CACHE);
  vi.clearAllMocks();
});

/**
 * Together with the row below this makes three sets: places 0 and 1 are the bench press with 60 kg
 * and 8 reps, place 2 is the row with 50 kg and 10. The tests count on that order and on these
 * numbers.
 */
const bench = testBlock('barbell_bench', { suggestedLoadKg: 60, sets: 2, repRange: [8, 8] });
const row = testBlock('barbell_row', { suggestedLoadKg: 50, sets: 1, repRange: [10, 10] });

/** Opens the screen with a workout that has just begun. */
async function train(changes: Parameters<typeof openInApp>[1] = {}) {
  // The changes come last, so a test can also choose another unit.
  const app = await openInApp(<WorkoutScreen />, { unit: 'kg', ...changes });
  // The empty screen has to be there first, so that the workout begins in an app that is up and
  // running.
  await screen.findByText('No active workout');
  await app.startWorkout(testPlan([bench, row], { createdAtUtc: new Date().toISOString() }));
  await screen.findByTestId('workout.finish');
  // A test may bring earlier sets along. The last three that aren't deleted are those of the
  // workout that was just started.
  const ids = app
    .current()
    .sets.filter(({ deletedAtUtc }) => !deletedAtUtc)
    .slice(-3)
    .map(({ id }) => id);
  // Waits until the box no longer says it is busy, so that one tap doesn't run into the saving of
  // the one before. A box without that attribute counts as ready.
  const checkOf = async (place: number) => {
    const check = screen.getByTestId(`complete-${ids[place]}`);
    await waitFor(() => expect(check.getAttribute('aria-busy')).not.toBe('true'));
    return check;
  };
  // The same tap works both ways: on a planned set it logs, on a logged one it takes back.
  const tick = async (place: number) => fireEvent.click(await checkOf(place));
  // Reads the store at each call, so it shows what was saved and not what the screen draws.
  const setOf = (place: number) => app.current().sets.find(({ id }) => id === ids[place]);
  return { ...app, ids, checkOf, tick, setOf };
}

/** Somebody who does no other exercise: nothing can take the place of one. */
const withNothingElse = () => {
  // Excludes the whole catalog but for the two exercises of the plan, which leaves no candidate
  // for a swap.
  const own = [bench, row].map(({ exerciseId }) => exerciseId);
  const others = EXERCISES.map(({ id }) => id).filter((id) => !own.includes(id));
  return { profile: { ...createDefaultProfile(OWNER), excludedExerciseIds: others } };
};

/**
 * Stands below a function that uses it, which works because that function is called only when a
 * test runs, after the whole module has been loaded.
 */
const OWNER = testId(9);
/** In the place of the first exercise. */
function offer(exerciseId: string): void {
  // The alternatives hold one list for each block, in the order of the plan: the offered exercise
  // for the bench press, and none for the row. The date is today's in UTC.
  const day = {
    date: new Date().toISOString().slice(0, 10),
    decision: { kind: 'workout', plan: testPlan([bench, row]), reasons: [] },
    alternatives: [[{ exerciseId, kind: 'other', block: testBlock(exerciseId) }], []],
  };
  // Belongs to OWNER and is valid for a day from now. The tests that use it therefore open the app
  // with OWNER as the cloud owner.
  const bundle = {
    schemaVersion: 1,
    bundleId: 'a',
    userId: OWNER,
    scope: 'week',
    issuedAt: new Date().toISOString(),
    expiresAt: new Date(Date.now() + MS_PER_DAY).toISOString(),
    days: [day],
  } as unknown as PlanBundle;
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
}

it('logs a set with one tap, rests, and draws nothing else while the time runs', async () => {
  const { tick, setOf, current } = await train();
  await tick(0);
  await screen.findByTestId('workout.rest-panel');
  // Nothing was typed, so the 8 reps and the 60 kg come from the plan.
  expect(setOf(0)).toMatchObject({ completion: 'completed', reps: 8, load: { value: 60, unit: 'kg' } });
  await screen.findByText('Set saved on your phone.');
  // The tip is saved as seen shortly after the set. Counting starts only after that, so the
  // drawing it causes isn't blamed on the clock.
  await waitFor(() => expect(current().seenTips).toContain('workout.firstSave'));
  headerDrawn.mockClear();
  // Real time, and more than two seconds of it, so that a display that counts seconds has to
  // change at least twice while the headers stay untouched.
  await new Promise((resolve) => setTimeout(resolve, 2200));
  expect(headerDrawn).not.toHaveBeenCalled();
});

it('goes on without dumbbells that a home turns out not to have', async () => {
  const home = createDefaultEquipment('home', 'home');
  const app = await openInApp(<WorkoutScreen />, { unit: 'kg', equipment: home });
  await screen.findByText('No active workout');
  // The 4 kg show up again in the name of the button, which asks about just this weight.
  const press4 = testBlock('db_floor_press', { suggestedLoadKg: 4, sets: 2, repRange: [8, 12] });
  await app.startWorkout(testPlan([press4], { createdAtUtc: new Date().toISOString() }));
  fireEvent.click(await screen.findByRole('button', { name: "I don't have 4 kg" }));
  await screen.findByText(/^OK\. If you have heavier or lighter weights/);
  expect(screen.queryByRole('button', { name: "I don't have 4 kg" })).toBeNull();
  // Both sets lose their load, not only the one that was next, and no other number is put in its
  // place.
  expect(app.current().sets.map(({ load }) => load.value)).toEqual([null, null]);
});

it('says once in a rest that its alert may come late, where the phone keeps it from coming on time', async () => {
  testAlarms.areAllowed = false;
  // jsdom does no layout and reports a height of 0. The test gives the page 800 and fires a
  // resize, so that the app takes notice.
  const height = vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(800);
  fireEvent(window, new Event('resize'));
  const { tick, current } = await train({ notifications: true });
  await tick(0);
  await screen.findByText('Notifications may come late on this phone.');
  // The two tips don't stand there together: the one about the first rest comes only after the
  // late alert is dismissed.
  expect(screen.queryByText(/^First rest:/)).toBeNull();
  fireEvent.click(screen.getByTestId('tip.workout.lateAlert.dismiss'));
  await screen.findByText(/^First rest:/);
  expect(current().seenTips).toContain('workout.lateAlert');
  // Undone by hand, since clearing the mocks after a test brings back neither this flag nor the
  // real height.
  testAlarms.areAllowed = true;
  height.mockRestore();
  fireEvent(window, new Event('resize'));
});

it('closes the workout when a warning sign is told elsewhere meanwhile, with what was done in it', async () => {
  const { current, setOf, tick, update } = await train();
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  // Changing the store directly stands for another screen on which the sign is told.
  await update((state) => withSetupSign(state, 'setup', true, new Date().toISOString()));
  await screen.findByText(/^We've ended this session/);
  expect(screen.queryByRole('checkbox')).toBeNull();
  // The array has to match in length too, so the one session is kept and closed, not thrown away.
  await waitFor(() => expect(current().sessions).toMatchObject([{ status: 'completed' }]));
  expect(setOf(0)?.completion).toBe('completed');
});

it('has no care session with strong pain or a new sign, and takes back what was tapped by mistake', async () => {
  const home = createDefaultEquipment('home', 'home');
  const app = await openInApp(<WorkoutScreen />, { equipment: home });
  // The care focus is what makes the screen ask for the pain before the first set.
  const plan = testPlan([testBlock('cat_cow', { sets: 2 })], { focus: 'care' });
  // Remembered to show at the end that the session that finally runs is a new one.
  const { id: first } = await app.startWorkout(plan).then(() => activeWorkout(app.current()) ?? { id: '' });
  // Answers both questions at once: the pain from 0 to 10, and then whether there is a new sign,
  // where 'Yes' means there is.
  const tell = async (pain: string, answer: string) => {
    fireEvent.click(await screen.findByRole('radio', { name: `${pain} out of 10` }));
    fireEvent.click(screen.getByRole('button', { name: answer }));
  };
  await tell('7', "No, let's start");
  await screen.findByText('No session today: rest');
  // Neither the session nor its sets remain, but the answer itself is kept.
  expect(app.current()).toMatchObject({ sessions: [], sets: [], careCheckIns: [{ painBefore: 7 }] });

  press('Tapped by mistake? Back to the question');
  // No pain at all here, so the sign alone is enough to end the session.
  await tell('0', 'Yes');
  await screen.findByText(/^We've ended this session/);
  expect(app.current().sessions).toEqual([]);

  press('Tapped by mistake? Back to the question');
  // A 4 without a sign lies between the two: the session takes place, but with one set where two
  // were planned.
  await tell('4', "No, let's start");
  await screen.findByText('A gentler, shorter session today: one set of each exercise.');
  const running = activeWorkout(app.current());
  expect(running?.id).not.toBe(first);
  expect(running?.plan.blocks).toMatchObject([{ exerciseId: 'cat_cow', sets: 1 }]);
  // Three answers were given and one is left, so going back to the question takes the earlier
  // answer away.
  expect(app.current().careCheckIns).toHaveLength(1);
});

it('takes out at once what hurts, where nothing that spares it can take its place', async () => {
  const { current } = await train(withNothingElse());
  // The first of these buttons belongs to the bench press, which comes first in the plan.
  const [options] = screen.getAllByRole('button', { name: /^Exercise options/ });
  fireEvent.click(options as HTMLElement);
  press(/^It hurts/);
  await screen.findByText(/^Stop this movement/);
  expect(activeWorkout(current())?.plan.blocks.map(({ exerciseId }) => exerciseId)).toEqual(['barbell_row']);
  expect(current().profile.excludedExerciseIds).toContain('barbell_bench');
  // No sheet for a swap opens when there would be nothing to choose from in it.
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('offers nothing in the place of what hurt once its last set is done, but keeps it out of the next plans', async () => {
  const profile = { ...initialState().profile, experience: 'intermediate' } as const;
  const { tick, current } = await train({ cloudOwnerId: OWNER, profile });
  // There is something to offer, so its absence further down comes from the exercise being
  // finished and not from an empty list.
  offer('pushup');
  // Both bench sets are done after these two taps, while the row is still open, so the workout
  // goes on.
  await tick(0);
  await tick(1);
  fireEvent.click(await screen.findByRole('button', { name: 'Uncomfortable' }));
  await screen.findByText(/^You've finished this exercise for today/);
  expect(screen.queryByText(/^Swap it for me/)).toBeNull();
  press('Yes, leave it out');
  await screen.findByText(/^Stop this movement/);
  expect(current().profile.excludedExerciseIds).toContain('barbell_bench');
  // What was done keeps its numbers.
  expect(screen.getByRole('button', { name: /^Barbell bench press · set 1 · reps/ })).toBeDefined();
});

it.each([
  ['what took its place', 'pushup', /push-up/i],
  ['that nothing took its place', 'pushup', /^Just remove it/],
  ['that nothing could', undefined, undefined],
])('takes back with one tap that an exercise hurts, and %s', async (_too, offered, choice) => {
  // Spreading false adds nothing. Only the case without an offer gets the profile that rules out
  // the other exercises.
  const { current } = await train({ cloudOwnerId: OWNER, ...(!offered && withNothingElse()) });
  // Taken before the tap, because in the last case the list is long from the start. It has to come
  // back exactly as it was.
  const { excludedExerciseIds } = current().profile;
  if (offered) offer(offered);
  const planned = () => activeWorkout(current())?.plan.blocks.map(({ exerciseId }) => exerciseId);
  fireEvent.click(screen.getAllByRole('button', { name: /^Exercise options/ })[0] as HTMLElement);
  press(/^It hurts/);
  await screen.findByText(/^Stop this movement/);
  // That was the reason.
  expect(screen.queryByText(/^Why swap/)).toBeNull();
  // The name can match more than one button, and the last one is taken. The case without a choice
  // skips this, as the exercise is removed by itself there.
  if (choice) fireEvent.click((await screen.findAllByRole('button', { name: choice })).at(-1) as HTMLElement);
  await waitFor(() => expect(planned()).not.toContain('barbell_bench'));
  fireEvent.click((await screen.findAllByText('Undo'))[0] as HTMLElement);
  // The exercise returns to its old place at the front, not to the end of the plan.
  await waitFor(() => expect(planned()).toEqual(['barbell_bench', 'barbell_row']));
  // One tap has to undo every trace the pain left in the profile: the exclusion, the list of
  // painful exercises and the rest days. The request for a rest goes too.
  const { feedback, profile } = current();
  expect(profile).toMatchObject({ excludedExerciseIds, painfulExercises: [], restDays: [] });
  expect(feedback.restRequested).toBe(false);
  expect(screen.queryByText(/^Stop this movement/)).toBeNull();
});

it('asks for no more sets of what was excluded, and says so', async () => {
  const { current, update } = await train();
  // The exclusion is written straight to the profile, so the screen has to notice it without a tap
  // of its own.
  await update(({ profile, ...state }) => ({
    ...state,
    profile: { ...profile, excludedExerciseIds: ['barbell_bench'] },
  }));
  await screen.findByText(/^You've left this exercise out/);
  // The exercise can no longer be ticked off, though it is still in the plan until the user
  // removes it.
  expect(screen.queryByRole('checkbox', { name: /^Barbell bench/ })).toBeNull();
  press('Just remove it');
  await screen.findAllByText(/^Removed /);
  expect(activeWorkout(current())?.plan.blocks.map(({ exerciseId }) => exerciseId)).toEqual(['barbell_row']);
});

it('lets an exercise be left out for today where nothing can take its place', async () => {
  const { current } = await train(withNothingElse());
  const { excludedExerciseIds } = current().profile;
  fireEvent.click(screen.getByRole('button', { name: /^Swap, Barbell bench/ }));
  await screen.findByText('No other exercise suits you right now.');
  press('Just remove it');
  await screen.findAllByText(/^Removed /);
  expect(activeWorkout(current())?.plan.blocks.map(({ exerciseId }) => exerciseId)).toEqual(['barbell_row']);
  // Leaving it out for today doesn't touch the exclusions, unlike saying that it hurts.
  expect(current().profile.excludedExerciseIds).toEqual(excludedExerciseIds);
});

it('puts any exercise that is looked up in the place of another, with its sets', async () => {
  const { current } = await train();
  const blocks = () => activeWorkout(current())?.plan.blocks ?? [];
  // Remembered before the swap, to compare the number of sets that the new exercise takes over.
  const sets = blocks()[0]?.sets;
  fireEvent.click(screen.getByRole('button', { name: /^Swap, Barbell bench/ }));
  press('Search for another exercise');
  // No offer was set up here, so the leg press can be found only through the search.
  fireEvent.change(await screen.findByLabelText('Search exercises'), { target: { value: 'leg press' } });
  fireEvent.click((await screen.findAllByRole('button', { name: /^Leg press/ }))[0] as HTMLElement);
  await waitFor(() =>
    expect(blocks().map(({ exerciseId }) => exerciseId)).toEqual(['leg_press', 'barbell_row']),
  );
  expect(blocks()[0]?.sets).toBe(sets);
});

it('logs a set that is ticked while something else is being saved', async () => {
  const { tick, setOf, update } = await train();
  // Opens the app's database by its name, so that the test can keep it occupied.
  const database = await openDatabase('velmo-v1.db');
  // An empty function to begin with, so that the variable has a value for TypeScript. The promise
  // below replaces it at once, since its callback runs immediately.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The transaction stays open until release is called, and an ordinary change is started behind
  // it. Both ticks therefore meet a save that is still under way.
  const others = [database.transaction(() => released), update((state) => ({ ...state, seenTips: ['a'] }))];
  await tick(0);
  await tick(1);
  release();
  // Waits for the two other changes inside act, so that the drawing they cause is finished before
  // the sets are checked.
  await act(() => Promise.all(others));
  await waitFor(() =>
    expect([0, 1].map((place) => setOf(place)?.completion)).toEqual(['completed', 'completed']),
  );
});

it('types over a number, and logs from the pad', async () => {
  const { ids, setOf } = await train();
  fireEvent.click(screen.getByTestId(`set.load.${ids[0]}`));
  await screen.findByText(/set 1 · weight kg$/);
  // The first digit replaces the planned 60 instead of following it: 7 and 5 make 75.
  press('7');
  press('5');
  press('Next: reps');
  press('9');
  press('Log the set');
  await waitFor(() =>
    expect(setOf(0)).toMatchObject({ completion: 'completed', reps: 9, load: { value: 75 } }),
  );
  expect(screen.queryByText(/load kg$/)).toBeNull();
  // The sets that are left ask for it too, and so does the head above them.
  await screen.findByText('75 kg • 9 reps');
});

it('has what was typed and not yet logged again after it was left', async () => {
  const { current, ids, tick } = await train();
  // Types a load and closes the pad, which keeps the number without logging the set.
  const type = async (place: number, digit: string) => {
    fireEvent.click(screen.getByTestId(`set.load.${ids[place]}`));
    await screen.findByText(/ · weight kg$/);
    press(digit);
    press('Close number pad');
  };
  // This one is ticked after typing and the next one isn't. Only the second may be left among the
  // typed numbers.
  await type(0, '7');
  await tick(0);
  await type(1, '9');
  // The rest says the same.
  await screen.findByLabelText(/9 kg × 8$/);
  // What is logged stands in its set. Nobody has left the screen yet: the phone may end the app at once.
  await waitFor(() => expect(current().typedSets).toEqual({ [ids[1] ?? '']: { load: '9' } }));
  // The saved state is all that the next app is given, as after a restart of the phone.
  const left = current();
  cleanup();
  await closeApp();
  await openInApp(<WorkoutScreen />, left);
  expect((await screen.findByTestId(`set.load.${ids[1]}`)).textContent).toBe('9');
});

it('goes on asking for the effort for as long as it is told, also the next time', async () => {
  const { id: userId } = initialState();
  // Effort was reported seven days ago and left out three days ago. One gap alone must not end the
  // asking.
  const atUtc = new Date(Date.now() - 3 * MS_PER_DAY).toISOString();
  const longAgo = new Date(Date.now() - 7 * MS_PER_DAY).toISOString();
  const earlier = { userId, sessionId: testId(99), occurredAtUtc: atUtc, recordedAtUtc: atUtc, reps: 8 };
  const before = { ...earlier, sessionId: testId(98), occurredAtUtc: longAgo, recordedAtUtc: longAgo };
  const { ids, setOf, tick } = await train({
    id: userId,
    profile: { ...initialState().profile, id: userId, experience: 'intermediate' },
    sets: [
      // Left out once since then.
      testSet(1, 'barbell_bench', { ...before, loadKg: 60, rir: 2, effortSource: 'reportedRir' }),
      testSet(3, 'barbell_bench', { ...earlier, loadKg: 60 }),
      testSet(2, 'barbell_row', { ...earlier, loadKg: 50 }),
    ],
  });
  // One answer for each of the three sets, in order: true where the set has a field for the
  // effort.
  const isAsked = () => ids.map((id) => screen.queryByTestId(`set.rir.${id}`) !== null);
  // The set after it is asked when its turn comes.
  expect(isAsked()).toEqual([true, false, false]);
  const [hide] = screen.getAllByRole('button', { name: 'Hide effort details' });
  fireEvent.click(hide as HTMLElement);
  expect(isAsked()).toEqual([false, false, false]);
  // With the effort hidden, the set can still be logged without one.
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
});

it.each([
  ['intermediate', /^After the set: how many more reps/],
  ['beginner', /Stop as soon as a rep gets slower/],
] as const)(
  'asks how many more pull-ups would have gone the first time, but no newcomer: %s',
  async (experience, said) => {
    // The log holds no pull-ups, so this is the first time for both kinds of user.
    const profile = { ...initialState().profile, experience };
    const app = await openInApp(<WorkoutScreen />, { unit: 'kg', profile });
    await screen.findByText('No active workout');
    await app.startWorkout(testPlan([testBlock('pullup')], { createdAtUtc: new Date().toISOString() }));
    await screen.findByText(said);
    // Counts both hints together, so neither of them appears twice nor beside the other.
    expect(screen.queryAllByText(/how many more reps|Stop as soon as/)).toHaveLength(1);
  },
);

it('puts a number of a logged set right with a tap, and leaves it logged', async () => {
  const { checkOf, ids, setOf, tick } = await train();
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  // The correction must not move the set to a later time.
  const loggedAt = setOf(0)?.occurredAtUtc;
  // Opens the pad on the logged set and closes it again. An empty key types nothing, to show that
  // just looking changes nothing.
  const mend = async (key: string) => {
    // Only the waiting matters here; the box itself isn't tapped, as that would take the set back.
    await checkOf(0);
    fireEvent.click(screen.getByTestId(`set.load.${ids[0]}`));
    await screen.findByText(/set 1 · weight kg$/);
    if (key) press(key);
    expect(setOf(0)?.completion).toBe('completed');
    press('Close number pad');
  };
  await mend('7');
  const right = { completion: 'completed', load: { value: 7 }, reps: 8, occurredAtUtc: loggedAt };
  await waitFor(() => expect(setOf(0)).toMatchObject(right));
  // The second round has to leave the 7 from the first one, not clear it or bring back the 60.
  await mend('');
  await waitFor(() => expect(setOf(0)).toMatchObject(right));
});

it('asks once before a typed load that is far above the last ones, and never before one of its own', async () => {
  const { id } = initialState();
  // The only earlier set is a day old and has 40 kg, which is what the loads below are measured
  // against.
  const dayAgo = new Date(Date.now() - 86_400_000).toISOString();
  const last = testSet(1, 'barbell_bench', {
    loadKg: 40,
    reps: 8,
    userId: id,
    sessionId: '00000000-0000-4000-8000-0000000000aa',
    occurredAtUtc: dayAgo,
    recordedAtUtc: dayAgo,
  });
  const profile = { ...initialState().profile, id };
  const { ids, tick, setOf } = await train({ id, profile, sets: [last] });
  // The planned 60 kg are already well above the 40, but they come from the app and not from the
  // user, so they are logged with one tap.
  await tick(0);
  await waitFor(() => expect(setOf(0)).toMatchObject({ completion: 'completed', load: { value: 60 } }));

  fireEvent.click(screen.getByTestId(`set.load.${ids[1]}`));
  await screen.findByText(/set 2 · weight kg$/);
  press('9');
  press('0');
  await tick(1);
  await screen.findByText('or tap ✓ again to log it as is');
  // The pad makes room for the question.
  await waitFor(() => expect(screen.queryByText(/load kg$/)).toBeNull());
  // The first tap only asks. The second one below logs the 90 unchanged.
  expect(setOf(1)?.completion).toBe('planned');
  await tick(1);
  await waitFor(() => expect(setOf(1)).toMatchObject({ completion: 'completed', load: { value: 90 } }));
});

it('asks before it drops the new numbers of a logged set, in a care session before it asks for the pain', async () => {
  const { current, ids, setOf, tick, update } = await train();
  // Logging all three keeps the question about unfinished sets out of the way when the workout is
  // finished.
  for (const place of [0, 1, 2]) {
    await tick(place);
    await waitFor(() => expect(setOf(place)?.completion).toBe('completed'));
  }
  // The message may or may not be there by now. If it is, it is tapped away before the test goes
  // on.
  const [shown] = screen.queryAllByText(/^All sets saved/);
  if (shown) fireEvent.click(shown);
  fireEvent.click(await screen.findByTestId(`set.load.${ids[0]}`));
  await screen.findByText(/set 1 · weight kg$/);
  // The pad stays open with this 7, which makes it a change that isn't saved yet.
  press('7');
  const { id: sessionId = '', startedAt: atUtc = '' } = activeWorkout(current()) ?? {};
  // Turns the running workout into a care session after the fact. The pain before it is already
  // told and the pain after it isn't, so only the latter is asked for at the end.
  await update((state) => ({
    ...state,
    sessions: state.sessions.map((each) => ({ ...each, plan: { ...each.plan, focus: 'care' } })),
    careCheckIns: [{ sessionId, atUtc, painBefore: 4, painAfter: null, redFlag: false }],
  }));
  fireEvent.click(screen.getByTestId('workout.finish'));
  // The order matters: the unsaved number comes first, and the question about the pain only after
  // it is settled.
  await screen.findByText("A change hasn't been saved");
  fireEvent.click(screen.getByText('Keep the old numbers'));
  fireEvent.click(await screen.findByText('Finish without rating your pain'));
  await waitFor(() => expect(router.replace).toHaveBeenCalled());
  // The typed 7 is gone, and the 60 from the plan still stands.
  expect(setOf(0)?.load.value).toBe(60);
});

it.each(['care', 'chair'])(
  'logs no set of a %s session in care mode before the pain is told',
  async (focus) => {
    const { current, ids, update } = await train();
    // The box is there all along, and only its aria-disabled attribute says that it can't be used.
    const isHeldUp = () => screen.getByTestId(`complete-${ids[0]}`).getAttribute('aria-disabled') === 'true';
    await update((state) => ({
      ...withCareMode(state, CARE_FIRST),
      sessions: state.sessions.map((each) => ({ ...each, plan: { ...each.plan, focus } })),
    }));
    await waitFor(() => expect(isHeldUp()).toBe(true));
    const { id: sessionId = '', startedAt: atUtc = '' } = activeWorkout(current()) ?? {};
    // Carries the id of the running session, so that the answer counts for this workout.
    const careCheckIns = [{ sessionId, atUtc, painBefore: 2, painAfter: null, redFlag: false }];
    await update((state) => ({ ...state, careCheckIns }));
    await waitFor(() => expect(isHeldUp()).toBe(false));
  },
);

/**
 * Declared after the test that uses it, which is fine because it is read only while that test
 * runs.
 */
const CARE_FIRST = newCareMode({
  areas: ['knee'],
  plan: 'careFirst',
  sessionsPerWeek: 3,
  sessionMinutes: 20,
  now: new Date().toISOString(),
});

it('ends the rest once what it was for is skipped', async () => {
  const { current, startWorkout } = await openInApp(<WorkoutScreen />, { unit: 'kg' });
  await screen.findByText('No active workout');
  // The row has a single set, so the rest after it leads only to this stretch. Once that is
  // skipped, nothing is left to rest for.
  const stretch = testBlock('cobra_stretch', { role: 'cooldown', sets: 1 });
  await startWorkout(testPlan([row, stretch], { createdAtUtc: new Date().toISOString() }));
  // The id is looked up in the store, because this test starts its own plan and not the one from
  // train.
  const rowed = await waitFor(() => current().sets.find(({ exerciseId }) => exerciseId === row.exerciseId));
  fireEvent.click(await screen.findByTestId(`complete-${rowed?.id}`));
  await screen.findByTestId('workout.rest-panel');
  expect(current().sessions.at(-1)?.restEndsAt).not.toBeNull();
  await press(/^Skip .*stretch/i);
  await waitFor(() => expect(current().sessions.at(-1)?.restEndsAt).toBeNull());
});

it('keeps the time and the rest of a set that was only taken back for a moment', async () => {
  const { tick, setOf, current } = await train();
  // Without an end this is NaN, and the comparisons below fail with it, so a missing rest can't
  // pass unnoticed.
  const restEnds = () => Date.parse(current().sessions.at(-1)?.restEndsAt ?? '');
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  const [doneAt, restUntil] = [setOf(0)?.occurredAtUtc, restEnds()];
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('planned'));
  // Taking the set back ends its rest at once.
  expect(restEnds()).toBeLessThanOrEqual(Date.now());
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  expect(setOf(0)?.occurredAtUtc).toBe(doneAt);
  // The end is worked out again from the time that is left, so it may differ by a few
  // milliseconds. The 200 allow for that.
  expect(Math.abs(restEnds() - restUntil)).toBeLessThan(200);

  // Ticked by mistake, and done only now.
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('planned'));
  const later = Date.now() + 60_000;
  // Moves only Date.now a minute ahead. The timers run on as usual, so waiting for the screen
  // still works.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  clock.mockRestore();
  // Exactly 90 seconds from the moved clock, with no tolerance, since the mocked time stands still
  // while the set is logged.
  expect(restEnds() - later).toBe(90_000);
});

it('brings back a set that was deleted', async () => {
  const { tick, setOf } = await train();
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  fireEvent.click(screen.getAllByRole('button', { name: /set 1 · Set options/ })[0] as HTMLElement);
  fireEvent.click(await screen.findByText('Delete set'));
  await screen.findAllByText('Set deleted');
  // The set is still found in the store: deleting gives it a time of deletion and leaves it in the
  // log, which is what lets it come back.
  expect(setOf(0)?.deletedAtUtc).not.toBeNull();
  fireEvent.click(screen.getAllByText('Undo')[0] as HTMLElement);
  await waitFor(() => expect(setOf(0)).toMatchObject({ completion: 'completed', deletedAtUtc: null }));
});

it('logs the next set from what was said elsewhere, once the user sends it', async () => {
  // Set before the screen opens, in the place where a phrase from outside arrives.
  route.params = { voice: '10 reps at 55 kilos, 2 left' };
  const { setOf } = await train();
  // Opening the screen with a phrase logs nothing by itself.
  expect(setOf(0)?.completion).toBe('planned');
  fireEvent.click(await screen.findByText('Log'));
  await screen.findByText('Logged: 10 reps × 55 kg');
  // What was said wins over the plan: 10 reps and 55 kg in place of 8 and 60, and '2 left' becomes
  // the effort.
  expect(setOf(0)).toMatchObject({ reps: 10, rir: 2, load: { value: 55 } });
});

it('asks no longer for a weight that was said meanwhile', async () => {
  route.params = { voice: '10 reps at 55 kilos' };
  const app = await openInApp(<WorkoutScreen />, { unit: 'kg' });
  await screen.findByText('No active workout');
  // Without a suggested load the tick can't log anything yet, and the screen asks for the weight
  // first.
  const unweighed = testBlock('barbell_bench', { suggestedLoadKg: null, sets: 1, repRange: [8, 8] });
  await app.startWorkout(testPlan([unweighed], { createdAtUtc: new Date().toISOString() }));
  fireEvent.click(await screen.findByRole('checkbox', { name: /^Barbell bench/ }));
  await screen.findByText(/^What was the weight/);
  fireEvent.click(await screen.findByText('Log'));
  await screen.findByText('Logged: 10 reps × 55 kg');
  expect(screen.queryByText(/^What was the weight/)).toBeNull();
});

it('goes on counting a walk down while the app is closed', async () => {
  const walk = testBlock('walking', { sets: 1, durationSeconds: 1200, estimatedSeconds: 1200 });
  const app = await openInApp(<WorkoutScreen />);
  await screen.findByText('No active workout');
  await app.startWorkout(testPlan([walk], { createdAtUtc: new Date().toISOString() }));
  fireEvent.click(await screen.findByText(/^Countdown: /));
  await screen.findByText('Start again');
  // The running countdown is kept with the typed numbers, so this has to be saved before the app
  // is closed.
  await waitFor(() => expect(Object.values(app.current().typedSets ?? {})).toHaveLength(1));
  const left = app.current();
  cleanup();
  await closeApp();
  await openInApp(<WorkoutScreen />, left);
  await screen.findByText('Start again');
  // The button that begins a countdown is gone, so the walk is still running and wasn't set back
  // to its start.
  expect(screen.queryByText(/^Countdown: /)).toBeNull();
});

it('makes a walk as long as there is time, and as long as it was again', async () => {
  const walk = testBlock('walking', { sets: 1, durationSeconds: 1800, estimatedSeconds: 1800 });
  const app = await openInApp(<WorkoutScreen />);
  await screen.findByText('No active workout');
  await app.startWorkout(testPlan([walk], { createdAtUtc: new Date().toISOString() }));
  // The plan has one block with one set, so the last set in the log is the walk.
  const secondsOf = () => app.current().sets.at(-1)?.durationSeconds;
  fireEvent.click(await screen.findByText('Short on time'));
  fireEvent.click(await screen.findByText('15 min'));
  await screen.findByText('Walking: 15 minutes');
  press('Shorten workout');
  // The 15 minutes that were chosen are 900 seconds, half of the planned 1800. The set itself is
  // changed, not just the text.
  await waitFor(() => expect(secondsOf()).toBe(900));
  const [undo] = await screen.findAllByText('Undo');
  if (undo) fireEvent.click(undo);
  await waitFor(() => expect(secondsOf()).toBe(1800));
});

it('asks before it leaves sets undone, and then shows the recap', async () => {
  const { tick, setOf, current } = await train();
  // One of three sets is done: enough to keep the workout, and too few to finish it without a
  // question.
  await tick(0);
  await waitFor(() => expect(setOf(0)?.completion).toBe('completed'));
  fireEvent.click(screen.getByTestId('workout.finish'));
  await screen.findByText('Unfinished sets');
  fireEvent.click(screen.getByTestId('workout.confirm'));
  const { id } = current().sessions.at(-1) ?? {};
  await waitFor(() => expect(router.replace).toHaveBeenCalledWith(`/workout-review?id=${id}`));
  expect(current().sessions.at(-1)?.status).toBe('completed');
});

it('keeps a workout of which only the result was written down', async () => {
  const { current, update } = await train();
  // The result names the plan it belongs to, and that is its only tie to this workout.
  const planId = current().sessions.at(-1)?.plan.id ?? '';
  const score = {
    id: 'wod-1',
    atUtc: new Date().toISOString(),
    format: 'amrap',
    tier: 'scaled',
    planId,
    rounds: 7,
  } as const;
  // Not a single set is ticked here. The result alone makes the difference to the next test, in
  // which the workout is thrown away.
  await update((state) => ({
    ...state,
    profile: { ...state.profile, crossfit: { ...state.profile.crossfit, scores: [score] } as never },
  }));
  fireEvent.click(screen.getByTestId('workout.finish'));
  await screen.findByText('Unfinished sets');
  fireEvent.click(screen.getByTestId('workout.confirm'));
  await waitFor(() => expect(current().sessions.at(-1)?.status).toBe('completed'));
});

it('throws a workout away in which nothing was done', async () => {
  const { current } = await train();
  fireEvent.click(screen.getByTestId('workout.finish'));
  await screen.findByText('No sets logged');
  fireEvent.click(screen.getByTestId('workout.confirm'));
  await waitFor(() => expect(router.replace).toHaveBeenCalledWith('/training'));
  // The session is gone altogether instead of being marked as completed, and the user goes to the
  // training page, not to a recap.
  expect(current().sessions).toEqual([]);
  expect(current().sets.filter(isDone)).toEqual([]);
});

it('leaves out of its time the night in which the workout lay open', async () => {
  const { update } = await train();
  // Thirteen hours ago, as if the workout had been left open overnight with nothing done in it.
  const startedAt = new Date(Date.now() - 13 * 3_600_000).toISOString();
  await update((state) => ({
    ...state,
    sessions: state.sessions.map((session) => ({ ...session, startedAt })),
  }));
  await screen.findByLabelText('Duration 0:00');
});

/**
 * In force from a minute ago until tomorrow. It has to stand above the table that uses it, because
 * the table is read while the module loads and not when its tests run.
 */
const HURT_SHOULDER: Partial<TrainingProfile> = {
  programAdjustments: [
    {
      id: 'hurt',
      kind: 'injury',
      muscles: [],
      exerciseIds: [],
      regions: ['shoulder'],
      startsAtUtc: new Date(Date.now() - 60_000).toISOString(),
      endsAtUtc: new Date(Date.now() + MS_PER_DAY).toISOString(),
      source: 'user',
    },
  ],
};

// Each row holds what sets the case apart, changes to the profile, the exercise, the reasons given
// for the block and the text to expect.
it.each([
  ['anybody', {}, 'leg_press', [], /first set decides the others: 12 reps or more/],
  ['who is older', { birthYear: 1950 }, 'leg_press', [], /up to 12 reps in the first set/],
  ['who swings a weight', {}, 'kettlebell_swing', [], /up to 12 reps in the first set/],
  [
    'who does push-ups',
    { birthYear: 1950 },
    'pushup',
    [],
    /^8 reps or more: stop when you could still do 2 more/,
  ],
  ['whose shoulder is hurt', HURT_SHOULDER, 'pushup', [], /^Stop when you could still do 2/],
  ['whose rounds are counted', {}, 'pushup', [{ code: 'CROSSFIT_MOVE' }], /^Stop when you could still do 2/],
] as const)('asks for as many reps as go only where that helps: %s', async (_, own, id, reasons, text) => {
  // The row's own changes come last and win over the intermediate profile that the cases share.
  const app = await openInApp(<WorkoutScreen />, {
    unit: 'kg',
    profile: { ...createDefaultProfile(OWNER), experience: 'intermediate', ...own },
  });
  await screen.findByText('No active workout');
  // The block is the same in each case but for the exercise and the reasons. The numbers in the
  // texts come from here: 8 and 12 are the ends of the range, and 2 is the reps to be left over.
  const block = testBlock(id, {
    sets: 2,
    suggestedLoadKg: null,
    repRange: [8, 12],
    targetRir: 2,
    reasons: [...reasons],
  });
  await app.startWorkout(testPlan([block], { createdAtUtc: new Date().toISOString() }));
  await screen.findByText(text);
});
