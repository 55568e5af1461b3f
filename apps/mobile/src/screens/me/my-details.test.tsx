// @vitest-environment jsdom
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { newCareMode } from '@velmo/training-engine';
import { afterEach, describe, expect, it } from 'vitest';
import { isPregnant } from '../../domain/person/body/pregnancy';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, route } from '../testing';
import { MyDetails } from './MyDetails';

// Runs after a failed test too, so one app does not leak into the next.
afterEach(closeApp);

/**
 * The changes are laid over the starting state, so a test names just the parts that matter to it.
 */
const open = (changes: Partial<AppState> = {}) => openInApp(<MyDetails />, changes);
const field = (name: string) => screen.getByRole('textbox', { name });
/**
 * The blur matters: a change alone stays in the field, and leaving it is what sets off the save.
 */
const leave = (name: string, value: string) => {
  fireEvent.change(field(name), { target: { value } });
  fireEvent.blur(field(name));
};

it('keeps a name without loose spaces, refuses one with digits, and forgets an empty one', async () => {
  const { current } = await open({ identity: { firstName: 'Mona', usernameDraft: 'mona' } });
  // Spaces at both ends go, and the three in the middle become one.
  leave('First name', '  Nour   Ali ');
  await waitFor(() => expect(current().identity?.firstName).toBe('Nour Ali'));
  // The second character is a zero. The refusal appears during the blur itself, so nothing needs
  // to be awaited.
  leave('First name', 'N0ur');
  screen.getByText('Use letters only.');
  leave('First name', '');
  // The key itself must be gone, as a name set to undefined would still count as a property. The
  // rest of the identity has to survive this.
  await waitFor(() => expect(current().identity).not.toHaveProperty('firstName'));
  expect(current().identity).toMatchObject({ usernameDraft: 'mona' });
});

describe('a height in feet and inches', () => {
  // 171 cm is 67.3 inches, which the fields show as 5 ft 7 in.
  const imperial = { lengthUnit: 'imperial', bodyFacts: { heightCm: 171 } } as const;

  it('is saved when somebody can be that tall, and says so when not', async () => {
    const { current } = await open(imperial);
    // The 7 inches stay in the other field, so this is 3 ft 7 in and below the lowest height.
    leave('Height (ft)', '3');
    screen.getByText('Enter a height from 4 ft to 7 ft 6 in');
    leave('Height (ft)', '5');
    // 5 ft 10 in is 70 inches, or 177.8 cm, which is kept as 178.
    leave('Height (in)', '10');
    await waitFor(() => expect(current().bodyFacts?.heightCm).toBe(178));
    expect(screen.queryByText(/^Enter a height/)).toBeNull();
  });

  it('stays what it was to the centimetre when it is only looked at', async () => {
    const { current, update } = await open(imperial);
    // The same 7 that is shown already. Converted back, 5 ft 7 in would be 170 cm, and the stored
    // 171 would be lost.
    leave('Height (in)', '7');
    // Changes nothing, but awaiting it means that the height is not read in the same moment as the
    // blur.
    await update((state) => state);
    expect(current().bodyFacts?.heightCm).toBe(171);
  });
});

it('saves what was typed when the user goes back without leaving the field', async () => {
  const { current } = await open({ lengthUnit: 'metric' });
  // Changed without a blur, so the save can come from nothing but the unmounting below.
  fireEvent.change(field('Height (cm)'), { target: { value: '180' } });
  fireEvent.change(field('First name'), { target: { value: 'Nour' } });
  // Takes the page away with two fields unsaved. Both must arrive, so neither save may undo the
  // other.
  cleanup();
  await waitFor(() => expect(current().bodyFacts?.heightCm).toBe(180));
  expect(current().identity?.firstName).toBe('Nour');
});

it('shows a username that the account holds, and asks nobody for one', async () => {
  await open({ identity: { firstName: 'Mona', usernameDraft: 'mona' } });
  expect(screen.queryByText(/username/i)).toBeNull();
  // The second app starts from another identity, so the first has to be closed before it.
  await closeApp();
  await open({ identity: { usernameDraft: 'mona', usernameStatus: 'reserved' } });
  screen.getByText(/@mona/);
});

describe('a pregnancy', () => {
  // Opens the question and changes nothing by itself.
  const flip = () => fireEvent.click(screen.getByRole('switch', { name: /^Pregnancy/ }));

  it('begins and ends with a yes, and not by a slip of the finger', async () => {
    const { current } = await open({ bodyFacts: { sex: 'female' } });
    flip();
    fireEvent.click(await screen.findByRole('button', { name: 'Back' }));
    expect(isPregnant(current())).toBe(false);
    flip();
    fireEvent.click(await screen.findByRole('button', { name: "Yes, I'm pregnant" }));
    await waitFor(() => expect(isPregnant(current())).toBe(true));
    // The next flip asks about the end only when the switch is drawn as on, so the new subtitle is
    // awaited first.
    await screen.findByText('All your workouts are gentle.');
    flip();
    fireEvent.click(await screen.findByRole('button', { name: 'Yes, my usual workouts' }));
    await waitFor(() => expect(isPregnant(current())).toBe(false));
  });

  it('is a question for women, and for who comes to tell it', async () => {
    const isAsked = () => screen.queryByRole('switch', { name: /^Pregnancy/ }) !== null;
    await open({ bodyFacts: { sex: 'male' } });
    expect(isAsked()).toBe(false);
    cleanup();
    // No sex is passed in here. An undefined sex is neither female nor unspecified, so the switch
    // stays away.
    await open();
    expect(isAsked()).toBe(false);
    cleanup();
    // Counted from the current year, so that the test does not age. The sex alone would show the
    // switch, so it is the age that hides it.
    const birthYear = new Date().getFullYear() - 55;
    await open({ bodyFacts: { sex: 'female' }, profile: { ...initialState().profile, birthYear } });
    expect(isAsked()).toBe(false);
    cleanup();
    // Has to be set before the app opens, because the field reads it at its first render. The
    // sheet is then open without a flip, and with no sex told.
    route.params = { pregnancy: '1' };
    const { current } = await open();
    fireEvent.click(await screen.findByRole('button', { name: "Yes, I'm pregnant" }));
    await waitFor(() => expect(isPregnant(current())).toBe(true));
  });
});

describe('starting lifts', () => {
  // Opens the editor at the bench press in kilograms, and adds a way to type the weight to the
  // usual actions.
  const openBench = async (changes: Partial<AppState> = {}) => {
    const actions = await open({ unit: 'kg', ...changes });
    fireEvent.click(screen.getByRole('button', { name: /^Bench press:/ }));
    return { ...actions, weigh: (value: string) => fireEvent.change(field('Weight'), { target: { value } }) };
  };
  // Looked up anew at each use, since the editor closes and opens again between saves.
  const save = () => screen.getByRole('button', { name: 'Save' });

  it('are saved, replaced and removed one by one', async () => {
    const { current, weigh } = await openBench();
    // Without a weight there is nothing to save.
    expect(save().ariaDisabled).toBe('true');
    weigh('50');
    fireEvent.click(screen.getByRole('radio', { name: '1–2' }));
    screen.getByText(/^We'll start you at/);
    fireEvent.click(save());
    // The reps were not touched, so 8 is what the editor starts with, and the choice 1–2 is stored
    // as 1. The list must also match in length, so a second entry would fail here.
    await waitFor(() =>
      expect(current().profile.startingLifts).toMatchObject([
        { slot: 'bench', loadKg: 50, reps: 8, rir: 1, source: 'settings_self_report' },
      ]),
    );

    // The name of the button now carries the saved set, which shows that the list was drawn again
    // from the store.
    fireEvent.click(await screen.findByRole('button', { name: 'Bench press: 50 kg × 8' }));
    fireEvent.click(screen.getByRole('button', { name: 'One more rep' }));
    fireEvent.click(save());
    // Still one entry: the new set takes the place of the old one for the same lift.
    await waitFor(() => expect(current().profile.startingLifts).toMatchObject([{ reps: 9 }]));

    fireEvent.click(await screen.findByRole('button', { name: 'Bench press: 50 kg × 9' }));
    fireEvent.click(screen.getByRole('button', { name: 'Remove this number' }));
    // When the last number goes the whole key goes, and no empty list is left behind.
    await waitFor(() => expect(current().profile).not.toHaveProperty('startingLifts'));
  });

  it('are not asked of who does care sessions alone', async () => {
    // The two profiles differ in the plan alone, so nothing else can explain why the lifts are
    // hidden or shown.
    const inCare = (plan: 'careFirst' | 'alongside') => {
      const now = new Date().toISOString();
      const careMode = newCareMode({ areas: ['knee'], plan, sessionsPerWeek: 3, sessionMinutes: 20, now });
      return { profile: { ...initialState().profile, careMode } };
    };
    await open(inCare('careFirst'));
    expect(screen.queryByRole('button', { name: /^Squat:/ })).toBeNull();
    cleanup();
    await open(inCare('alongside'));
    screen.getByRole('button', { name: /^Squat:/ });
  });

  it('of a great weight need a second look, which may raise the level', async () => {
    const { profile } = initialState();
    // The level matters here, as the editor judges the weight against a beginner.
    const { current, weigh } = await openBench({ profile: { ...profile, experience: 'beginner' } });
    weigh('110');
    screen.getByText(/^That's strong! Is it really 110 kg × 8, not lb\?/);
    // The weight is filled in, so what holds the save back is the open question about it.
    expect(save().ariaDisabled).toBe('true');
    fireEvent.click(screen.getByRole('button', { name: 'Set my level to Regular' }));
    await waitFor(() => expect(current().profile.experience).toBe('intermediate'));
    // Raising the level has answered the question, so the save goes through with no further yes.
    fireEvent.click(save());
    // The time of the answer is kept with the lift.
    await waitFor(() => expect(current().profile.startingLifts?.[0]).toHaveProperty('unusualConfirmedAtUtc'));
  });
});
