// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { TrainingProfile } from '@velmo/contracts';
import { afterEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { Program } from './Program';

afterEach(closeApp);

/**
 * The tests share this starting profile. `open` spreads it into a new object with the changes of
 * the test, so one test's values don't end up in another's.
 */
const { profile } = initialState();
/**
 * `profile` comes after the spread of `state`, so a profile passed in `state` would be replaced.
 * Profile fields belong in the first argument.
 */
const open = (changes: Partial<TrainingProfile>, state: Partial<AppState> = {}) =>
  openInApp(<Program />, { ...state, profile: { ...profile, ...changes } });
const check = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
/**
 * The notice stands for the offer to undo: tests wait for it to know that a change was saved, and
 * check its absence to know that the offer is gone.
 */
const SAVED = 'Saved. Your next workout uses it.';

it('changes the days at once, and takes the latest change back', async () => {
  const { current } = await open({ daysPerWeek: 3, scheduledWeekdays: [1, 3, 5], preferenceVersion: 1 });
  check('4 days');
  await screen.findByText(SAVED);
  // Going from 3 to 4 days picks new weekdays as well, so the undo has to restore both fields.
  expect(current().profile.scheduledWeekdays).toEqual([0, 2, 4, 6]);
  await pressOnceThere('Undo');
  await waitFor(() => expect(current().profile.scheduledWeekdays).toEqual([1, 3, 5]));
  // The version goes from 1 to 3, not back to 1: the change counts as one step and the undo as
  // another.
  expect(current().profile).toMatchObject({ daysPerWeek: 3, preferenceVersion: 3 });
  expect(screen.queryByText(SAVED)).toBeNull();
});

it('says that the plan follows later where there is no network', async () => {
  // `onLine` is a getter in jsdom, so it is spied on as one. A plain assignment wouldn't change
  // it.
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await open({ goal: 'general' });
  await pressOnceThere('Strength');
  await screen.findByText("Saved. If this needs a new plan, you'll get it once you're online.");
  // Brings the real getter back, or the tests after this one would run offline too and get the
  // other notice.
  vi.restoreAllMocks();
});

it('takes up calisthenics as a goal and a style, and undoes both', async () => {
  const { current } = await open({ goal: 'general', style: 'crossfit' });
  await pressOnceThere('Calisthenics');
  await screen.findByText(SAVED);
  expect(current().profile).toMatchObject({ goal: 'calisthenics', calisthenics: { levels: {} } });
  // The key itself has to be gone. A style left behind as undefined would still count as a
  // property here.
  expect(current().profile).not.toHaveProperty('style');
  await pressOnceThere('Undo');
  await waitFor(() => expect(current().profile).toMatchObject({ goal: 'general', style: 'crossfit' }));
  expect(current().profile).not.toHaveProperty('calisthenics');
});

it('hides the way back from a change that is no longer the latest', async () => {
  const { current } = await open({ durationMinutes: 45 });
  await pressOnceThere('Strength');
  await screen.findByText(SAVED);
  await pressOnceThere('60 min');
  await waitFor(() => expect(current().profile.durationMinutes).toBe(60));
  // The notice belonged to the goal. Once the duration is saved, its undo would no longer take
  // back the latest change.
  expect(screen.queryByText(SAVED)).toBeNull();

  // Nor does it appear when both are tapped before the first is saved.
  fireEvent.click(screen.getByRole('button', { name: 'Endurance' }));
  // Follows the tap above with no await between them, so the goal is still being saved when the
  // duration changes.
  fireEvent.click(screen.getByRole('button', { name: '45 min' }));
  await waitFor(() => expect(current().profile).toMatchObject({ goal: 'endurance', durationMinutes: 45 }));
  // An absence can't be waited for, so a late notice gets 50 ms to show up before the test looks.
  await new Promise((done) => setTimeout(done, 50));
  expect(screen.queryByText(SAVED)).toBeNull();
});

it('opens the first section for newcomers only, and remembers the days of an own split', async () => {
  // With this tip already seen the user is no newcomer, so the section starts closed and has to be
  // opened by hand below.
  const { current } = await open({ split: 'custom' }, { seenTips: ['program.basics.first'] });
  expect(screen.queryByText('Your goal')).toBeNull();
  await pressOnceThere('Basics');
  // The spaces are there on purpose: the day is expected to be stored as "Arms", without them.
  fireEvent.change(screen.getByLabelText('Day name'), { target: { value: ' Arms ' } });
  await pressOnceThere('Biceps');
  await pressOnceThere('Add day');
  await screen.findByText('1. Arms');
  // A single day is also the first one, so there is nowhere to move it up to.
  expect(screen.getByRole('button', { name: 'Move up' })).toHaveProperty('disabled', true);
  expect(current().profile.customSlots).toEqual([{ id: 'Arms', muscles: ['biceps'] }]);

  // The same name again, now without spaces, has to be refused, since the name serves as the id of
  // the day.
  fireEvent.change(screen.getByLabelText('Day name'), { target: { value: 'Arms' } });
  await pressOnceThere('Biceps');
  await pressOnceThere('Add day');
  await screen.findByText('Another day already has that name.');

  await pressOnceThere('Edit day');
  // The button has the same label as the field, so the selector narrows the search to the input.
  fireEvent.change(await screen.findByLabelText('Edit day', { selector: 'input' }), {
    target: { value: 'Legs' },
  });
  await pressOnceThere('Save changes');
  await screen.findByText('1. Legs');
  // Takes back the rename alone. The day stays, under its earlier name, although adding it was a
  // change as well.
  await pressOnceThere('Undo');
  await screen.findByText('1. Arms');
});

it('takes up a program of lifting and running, and goes back to the old one', async () => {
  const { current } = await open({ daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5] });
  await pressOnceThere('Style & running');
  fireEvent.click(screen.getByRole('radio', { name: /^Hybrid: strength \+ running/ }));
  await screen.findByText('Your week would look like this:');
  await screen.findByText('Goal: “Fitness” instead of “Muscle”');
  // Choosing the style shows a preview with its effects, and the profile still has its 5 days
  // until the button is pressed.
  expect(current().profile.daysPerWeek).toBe(5);
  const take = screen.getByRole('button', { name: 'Use this program' });
  fireEvent.click(take);
  // The second tap comes before the first is saved. If it counted as a change of its own, the way
  // back could lead to the new 3-day program instead of the old week of five days.
  fireEvent.click(take);
  await waitFor(() => expect(current().profile.daysPerWeek).toBe(3));
  // The way back outlives the closed section.
  await pressOnceThere('Style & running');
  // The press before closes the section and this one opens it again, so the undo can't depend on
  // state that is lost with the closed content.
  await pressOnceThere('Style & running');
  await pressOnceThere('Undo: back to my old program');
  await waitFor(() => expect(current().profile.scheduledWeekdays).toEqual([0, 1, 2, 4, 5]));
  expect(current().profile).not.toHaveProperty('trainingMix');
});

// The profile starts without a formula, so the undo has to remove both keys, not set them to empty
// values.
it('changes the formula, and takes that back with its start', async () => {
  const { current } = await open({ experience: 'intermediate' });
  await pressOnceThere('Workout formula');
  await pressOnceThere('Heavy (5–8 reps)');
  await screen.findByText('• Reps for big lifts: 5–8');
  await pressOnceThere('Undo');
  await waitFor(() => expect(current().profile).not.toHaveProperty('trainingFormula'));
  expect(current().profile).not.toHaveProperty('trainingFormulaStartedAtUtc');
});

it('takes back a removed day and a released exercise', async () => {
  // Serves as the start and as what each undo has to lead back to, so both lists are checked after
  // either change.
  const before: Partial<TrainingProfile> = {
    split: 'custom',
    customSlots: [{ id: 'Arms', muscles: ['biceps'] }],
    lockedExerciseIds: ['barbell_bench'],
  };
  const { current } = await open(before);
  await pressOnceThere('Remove day');
  await waitFor(() => expect(current().profile.customSlots).toEqual([]));
  await pressOnceThere('Undo');
  await waitFor(() => expect(current().profile).toMatchObject(before));

  await pressOnceThere('Exercise preferences');
  await pressOnceThere(/bench/i);
  // The list stays as an empty array when its last exercise is released.
  await waitFor(() => expect(current().profile.lockedExerciseIds).toEqual([]));
  await pressOnceThere('Undo');
  await waitFor(() => expect(current().profile).toMatchObject(before));
});

// Three exercises are left out but two of them hurt, so the pull-up mustn't be named. The names
// are expected with the bench press first, although the profile lists the squat first.
it('names all exercises that hurt lately, with what stays out for them', async () => {
  const excludedExerciseIds = ['barbell_squat', 'barbell_bench', 'pullup'];
  const atUtc = new Date().toISOString();
  const painfulExercises = ['barbell_squat', 'barbell_bench'].map((exerciseId) => ({ exerciseId, atUtc }));
  await open({ excludedExerciseIds, painfulExercises });
  await pressOnceThere('Exercise preferences');
  await screen.findByText(
    'These have hurt you lately: Barbell bench press, Barbell squat. We leave them out of your plan for at least a week, along with similar exercises that strain you as much or more.',
  );
});

it('adds a focus for some weeks, ends it, and takes the end back', async () => {
  const { current } = await open({}, { seenTips: ['program.basics.first'] });
  await pressOnceThere('Temporary adjustments');
  await pressOnceThere('Chest');
  await pressOnceThere('Add adjustment');
  await screen.findByText('1 active');
  await pressOnceThere('Undo');
  // Undoing the first addition removes the key, as there was no list before. Ending an adjustment,
  // further down, leaves an empty list instead.
  await waitFor(() => expect(current().profile).not.toHaveProperty('programAdjustments'));
  await pressOnceThere('Chest');
  await pressOnceThere('Add adjustment');
  await screen.findByText('1 active');
  expect(current().profile.programAdjustments).toMatchObject([{ kind: 'focusMuscle', muscles: ['chest'] }]);
  await pressOnceThere(/^End: /);
  await waitFor(() => expect(current().profile.programAdjustments).toEqual([]));
  await pressOnceThere('Undo');
  // The undone end brings the same focus back, not just an entry of some kind.
  await waitFor(() => expect(current().profile.programAdjustments).toMatchObject([{ muscles: ['chest'] }]));
});

it('lists a trial and the training blocks, ends both, and takes the end back', async () => {
  const startedAtUtc = '2026-01-01T08:00:00.000Z';
  // Two things run here, a trial for the glutes and the training blocks, which is why the summary
  // counts 2. The formula mixes rep limits with a number of warm-up sets, to show which part goes
  // when the blocks end.
  const running: Partial<TrainingProfile> = {
    trainingTuning: {
      focusMuscles: ['glutes'],
      preferredStimulus: 'auto',
      volumeStep: 2,
      reviewAfterDays: 42,
    },
    trainingTuningStartedAtUtc: startedAtUtc,
    blockPlanStartedAtUtc: startedAtUtc,
    trainingFormula: { compoundRepMin: 4, compoundRepMax: 5, warmupSets: 2 },
    trainingFormulaStartedAtUtc: startedAtUtc,
  };
  const { current } = await open(running, { seenTips: ['program.basics.first'] });
  await screen.findByText('2 active');
  await pressOnceThere('Temporary adjustments');
  // Counts the buttons from 0 in the order on the page: the trial comes first, then the blocks.
  // They are looked up at each call, since ending one changes the list.
  const end = (place: number) =>
    fireEvent.click(screen.getAllByRole('button', { name: /^End: / })[place] as Element);
  await screen.findByText(/^Training blocks: /);
  end(1);
  // The rep range of 4 to 5 goes with the blocks, while the warm-up sets stay. Dropping the whole
  // formula would lose a setting that doesn't belong to them.
  await waitFor(() => expect(current().profile.trainingFormula).toEqual({ warmupSets: 2 }));
  expect(current().profile).not.toHaveProperty('blockPlanStartedAtUtc');
  await pressOnceThere('Undo');
  // One undo has to restore the start of the blocks and the full formula together.
  await waitFor(() => expect(current().profile).toMatchObject(running));
  end(0);
  await waitFor(() => expect(current().profile).not.toHaveProperty('trainingTuning'));
});

it('asks for a rest day that ends by itself', async () => {
  // An old answer that already asked for rest, with low energy. It is reported long before the
  // test runs, so it mustn't count any more.
  const old = { soreness: { chest: 'severe' }, energy: 'low', restRequested: true } as const;
  const { current } = await open(
    {},
    { feedback: { ...old, soreness: {} }, feedbackReportedAtUtc: '2026-01-01T08:00:00.000Z' },
  );
  await pressOnceThere('Special cases');
  const row = screen.getByRole('switch', { name: 'I want a rest day' });
  // The stored answer still says true. The switch is off because the request has run out, not
  // because it was cleared.
  expect(row).toHaveProperty('checked', false);
  fireEvent.click(row);
  await screen.findByText(/Rest day requested/);
  // Energy is normal again: the new answer doesn't carry over the low energy of the outdated one.
  expect(current().feedback).toMatchObject({ restRequested: true, energy: 'normal' });
  // The request has to get a fresh time, within the last minute. A missing time parses to NaN,
  // which fails the comparison, so the fallback can't let the test pass.
  expect(Date.now() - Date.parse(current().feedbackReportedAtUtc ?? '')).toBeLessThan(60_000);
});
