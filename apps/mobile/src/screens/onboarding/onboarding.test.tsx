// @vitest-environment jsdom

import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { newCareMode } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { weekdaysFromToday } from '../../domain/guide/onboarding/finish-setup';
import { presentKit } from '../../domain/guide/onboarding/place';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../domain/training/plans/plan-cache';
import { PLAN_OWNER, planFromToday, WORKOUT_DAY } from '../../domain/training/plans/sample-bundle.testing';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../../state/samples';
import { uuid } from '../../state/uuid';
import * as cloud from '../../store/cloud';
import { saveState } from '../../store/storage';
import { signInAs } from '../sign-in.testing';
import { closeApp, openInApp, press, router } from '../testing';
import { OnboardingScreen } from './OnboardingScreen';

// With `spy`, the real storage functions keep working but can be overridden, as one test does to
// slow down a single save.
vi.mock('../../store/storage', { spy: true });

// Only these two timers are faked, so dates stay real. The faked clock also moves along with real
// time, which keeps `waitFor` and the `findBy` queries working, while a test can still jump ahead.
beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true }));
// Real timers return first, so that nothing in closing the app hangs on a faked clock.
afterEach(async () => {
  vi.useRealTimers();
  await closeApp();
});

/**
 * Without a step the key is left out altogether, and the screen opens on its first page. The
 * changes are spread last, so they can override `onboardingDone` and the step.
 */
const openAt = (onboardingStep: AppState['onboardingStep'], changes: Partial<AppState> = {}) =>
  openInApp(<OnboardingScreen />, {
    onboardingDone: false,
    ...(onboardingStep && { onboardingStep }),
    ...changes,
  });
/**
 * A string has to match the whole accessible name; for an option whose name goes on after its
 * title, pass a pattern.
 */
const choose = (name: string | RegExp) => fireEvent.click(screen.getByRole('radio', { name }));
/**
 * The async variant lets promises settle between timers, and `act` applies the React updates they
 * cause. So `pass(0)` lets pending work through without moving the clock on.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

it('offers Egyptian to an Egyptian in the Gulf', async () => {
  const languages = vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['ar-EG']);
  const { current } = await openAt('welcome', {
    countryPreference: 'manual',
    region: { country: 'AE', foodPacks: [], englishExerciseSubtitles: false },
  });
  // The region says AE, and the chip has this title only because the phone's own language is taken
  // into account.
  choose('مصري');
  await waitFor(() => expect(current().languageTag).toBe('ar-EG'));
  // Put back by hand, or the tests after this one would also run with an Egyptian phone.
  languages.mockRestore();
});

it('goes on by itself once a goal is chosen, unless the user goes back first', async () => {
  await openAt('goal');
  // From here on time passes only as the test says.
  vi.setTimerTickMode('manual');
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  // A thumb on its way to a button would meet the next page's.
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  // Back comes 200 ms after the choice, before the page has moved on. The further second shows
  // that the move was called off and doesn't pull the user forward from the page before.
  choose(/^Build muscle/);
  await pass(200);
  press('Back');
  await pass(1000);
  // A `getBy` query throws when it finds nothing, so a bare call like this one is an assertion.
  screen.getByText('Any pain or injury right now?');

  // Who comes back goes on when they are done.
  press('Continue');
  choose(/^Get stronger/);
  await pass(1000);
  choose(/^Endurance/);
  await pass(1000);
  screen.getByRole('radio', { name: /^Endurance/, checked: true });
  press('Continue');
  await pass(0);
  // The second choice starts the wait anew. Experienced comes 200 ms after Regular, and 300 ms
  // later, 500 ms after the first choice, the page still stands; 100 ms more make 400 since the
  // second, and the style question is there.
  choose(/^Regular/);
  await pass(200);
  choose(/^Experienced/);
  await pass(300);
  screen.getByRole('radio', { name: /^Experienced/, checked: true });
  await pass(100);
  screen.getByRole('heading', { name: /Which training style/ });
});

it('hears of pain, or of none, only from the answer itself', async () => {
  const { current } = await openAt('body', { unit: 'kg', unitPreference: 'manual' });
  const next = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Continue' });
  // The answer about pain is all that holds the button back: the measures are still empty when it
  // is enabled below.
  expect(next().disabled).toBe(true);
  screen.getByText('First: any pain or injury?');
  choose('No');
  await waitFor(() => expect(next().disabled).toBe(false));
  // What is asked next may lie below.
  expect(document.activeElement).toBe(screen.getByLabelText('Height (cm)'));
  press('Continue');
  await waitFor(() => expect(current().onboardingStep).toBe('goal'));
});

it('asks whoever has trained for a while for their style, however long the phone takes to save the level', async () => {
  await openAt('level');
  // Holds up one save by 1000 ms, far longer than the page takes to move on by itself. The timer
  // is a faked one, so the 2000 ms below cover both the save and the move, and the level must have
  // counted by then for the style question to come.
  vi.mocked(saveState).mockImplementationOnce(() => new Promise((saved) => setTimeout(saved, 1000)));
  choose(/^Regular/);
  await pass(2000);
  screen.getByRole('heading', { name: /Which training style/ });
});

it('starts only with an adult, in the language that greeted them unless they choose another', async () => {
  // The choice starts unconfirmed, since only then does the start button have a language to
  // confirm.
  const { current } = await openAt(undefined, {
    region: { country: 'EG', foodPacks: [], englishExerciseSubtitles: false },
    countryPreference: 'manual',
    languageChoiceConfirmed: false,
  });
  // English is selected although the country is Egypt, because it is the language in which the app
  // has greeted this user.
  screen.getByRole('radio', { name: 'English', checked: true });
  press("I'm 18 or older, let's start");
  screen.getByText('What should I call you?');
  // The next page is there before the saves are done, so the state has to be waited for.
  await waitFor(() =>
    expect(current()).toMatchObject({
      locale: 'en',
      languageChoiceConfirmed: true,
      profile: { adult: true },
    }),
  );
});

it('takes a name, an age, both or neither, and makes a username from the name', async () => {
  const { current } = await openAt('name');
  const isStopped = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Continue' }).disabled;
  const type = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  expect(isStopped()).toBe(false);
  // A digit in the name stops the user, whereas the empty field above didn't.
  type('First name', 'Sara2');
  expect(isStopped()).toBe(true);
  // The spaces at the ends go and the double one shrinks to one, which gives 'Sara Ahmed' and,
  // from that, 'sara_ahmed'.
  type('First name', ' Sara  Ahmed ');
  type('Your age (optional)', '667');
  expect(isStopped()).toBe(true);
  type('Your age (optional)', '67');
  expect(isStopped()).toBe(false);
  press('Continue');
  // The age is stored as a year of birth, counted from the current UTC year: 67 in 2026 gives
  // 1959.
  await waitFor(() => expect(current().profile.birthYear).toBe(new Date().getUTCFullYear() - 67));
  expect(current()).toMatchObject({
    onboardingStep: 'body',
    identity: { firstName: 'Sara Ahmed', usernameDraft: 'sara_ahmed', usernameStatus: 'draft' },
  });
});

it('asks for no weights once the log of another app has brought them, and tells that it is there', async () => {
  const { update } = await openAt('lifts');
  screen.getByRole('link', { name: 'Coming from another app? Import your log' });
  // One set placed straight in the state takes the part of an import. The page has to notice it
  // and move on without a press.
  await act(() => update((state) => ({ ...state, sets: [sampleSet(1, 1)] })));
  await screen.findByText('How many days a week, and how long each time?');
  screen.getByText(/^We've imported your log/);
});

it('saves only the measures that were typed', async () => {
  // Values that don't survive a round trip through the fields: 171 cm is 67.3 inches and shows as
  // 5 ft 7 in, which would come back as 170 cm. If the page saved what it shows, the comparison
  // below would fail.
  const bodyweights = [{ id: crypto.randomUUID(), date: '2026-01-01T08:00:00.000Z', kg: 80.3 }];
  const bodyFacts = { heightCm: 171 };
  const pounds = { unit: 'lb', lengthUnit: 'imperial', unitPreference: 'manual' } as const;
  const { current } = await openAt('body', { ...pounds, bodyFacts, bodyweights });
  const height = () =>
    ['Height (ft)', 'Height (in)'].map((name) => screen.getByLabelText<HTMLInputElement>(name).value);
  expect(height()).toEqual(['5', '7']);
  // Nobody has said yet that nothing hurts.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  choose('No');
  await pass(0);
  press('Continue');
  await waitFor(() => expect(current().onboardingStep).toBe('goal'));
  // Both are unchanged, and no second bodyweight has been added either, though Continue was
  // pressed with the fields filled in.
  expect([current().bodyFacts, current().bodyweights]).toEqual([bodyFacts, bodyweights]);
  press('Back');
  const isStopped = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Continue' }).disabled;
  // With the 7 inches still there this makes 43 inches, about 109 cm, which the page doesn't
  // accept.
  fireEvent.change(screen.getByLabelText('Height (ft)'), { target: { value: '3' } });
  expect(isStopped()).toBe(true);
  fireEvent.change(screen.getByLabelText('Height (ft)'), { target: { value: '5' } });
  // A single digit is all there is to type.
  expect(document.activeElement).toBe(screen.getByLabelText('Height (in)'));
  fireEvent.change(document.activeElement ?? document.body, { target: { value: '10' } });
  await pass(400);
  press('Continue');
  // 5 ft 10 in is 70 inches, and 70 × 2.54 = 177.8, stored as 178.
  await waitFor(() => expect(current().bodyFacts?.heightCm).toBe(178));
});

it('keeps the unit of height that was chosen, whatever the phone has', async () => {
  await openAt('body', { unitPreference: 'auto' });
  // With the unit left to the phone, feet come up first here, so the press on cm goes against what
  // was chosen automatically.
  await screen.findByRole('tab', { name: 'ft', selected: true });
  fireEvent.click(screen.getByRole('tab', { name: 'cm' }));
  // A whole second gives the automatic choice time to come back, which it must not.
  await pass(1000);
  screen.getByLabelText('Height (cm)');
});

it('asks for the height in feet once pounds are chosen, but for one that stands there in centimetres', async () => {
  const metric = { unit: 'kg', unitPreference: 'manual' } as const;
  await openAt('body', metric);
  // No height is known yet, so the empty field may change to feet along with the weight.
  fireEvent.click(screen.getByRole('tab', { name: 'lb' }));
  fireEvent.change(await screen.findByLabelText('Height (ft)'), { target: { value: '5' } });
  // Takes the first screen off the page, or the queries below could find its fields as well.
  cleanup();
  await openAt('body', { ...metric, bodyFacts: { heightCm: 171 } });
  fireEvent.click(screen.getByRole('tab', { name: 'lb' }));
  await screen.findByLabelText('Weight (lb)');
  // The weight has changed to pounds by now, while the height of 171 keeps its unit, and so its
  // number.
  screen.getByLabelText('Height (cm)');
});

it('leaves the week, the pain and the username of who only walks through it again', async () => {
  // A setup that is already done makes this a second walk through the questions, with a reserved
  // username that must come out as it went in.
  const { current, update } = await openAt(undefined, {
    onboardingDone: true,
    analyticsConsent: 'denied',
    identity: { firstName: 'Sara', usernameDraft: 'sara', usernameStatus: 'reserved' },
  });
  // Pain and three fixed weekdays are what a careless second walk would overwrite with its own
  // answers and proposal.
  await act(() =>
    update((state) => ({
      ...state,
      feedback: { ...state.feedback, restRequested: true },
      profile: { ...state.profile, scheduledWeekdays: [1, 3, 6] },
    })),
  );
  // Taken before the first press, so that the end is compared with what the user had before the
  // walk.
  const { equipment, profile } = current();
  press("I'm 18 or older, let's start");
  // Lets the page settle, presses, then gives the next one 50 ms. Pages that move on by themselves
  // get 400 ms below instead.
  const goOn = async (title = 'Continue') => {
    await pass(0);
    press(title);
    await pass(50);
  };
  await goOn();
  screen.getByRole('radio', { name: 'Yes', checked: true });
  await goOn('Go on with normal workouts');
  choose(/^Build muscle/);
  await pass(400);
  choose(/^Beginner/);
  await pass(400);
  await goOn();
  await pass(400);
  screen.getByRole('radio', { name: /^No equipment/, checked: true });
  // Tapping the answer that already stands must not count as a change: the equipment is compared
  // as a whole at the end.
  choose(/^No equipment/);
  press('Build my plan');
  await screen.findByText('All done, Sara!');
  // Only the keys named here are compared, so the goal and the level are free to change on the
  // way.
  expect(current()).toMatchObject({
    equipment,
    feedback: { restRequested: true },
    identity: { firstName: 'Sara', usernameDraft: 'sara', usernameStatus: 'reserved' },
    profile: { scheduledWeekdays: [1, 3, 6], daysPerWeek: profile.daysPerWeek },
  });
  fireEvent.click(screen.getByText("I'll explore on my own"));
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledExactlyOnceWith('/'));
  // The key itself has to be gone, as one that is left with the value undefined would still count
  // as a property.
  expect(current()).not.toHaveProperty('onboardingStep');
});

it('lets who is in pain begin with care mode, without the other questions', async () => {
  const { current } = await openAt('body');
  choose('Yes');
  fireEvent.click(await screen.findByRole('button', { name: 'Start with Care mode' }));
  await waitFor(() => expect(router.push).toHaveBeenCalledWith({ pathname: '/care', params: { only: 1 } }));
  // Neither goal nor level was asked, so plain values stand in the profile, and the setup already
  // counts as done when care mode opens.
  expect(current()).toMatchObject({
    onboardingDone: true,
    feedback: { restRequested: true },
    profile: { goal: 'general', experience: 'beginner' },
  });
  // The place was never asked either, so no kit is taken for granted.
  expect(presentKit(current().equipment)).toEqual([]);
  // Until care mode is set up, the way back leads here.
  screen.getByRole('button', { name: 'Go on with normal workouts' });
});

it('ends with what pain changes, for who has some', async () => {
  const { feedback } = initialState();
  // The sample feedback is spread first, since this key replaces the whole feedback object and not
  // just the one flag.
  const inPain = { onboardingDone: true, feedback: { ...feedback, restRequested: true } };
  await openAt('ready', inPain);
  screen.getByRole('heading', { name: "You're in pain: we'll go easy" });
  await closeApp();

  // Who has just set up care mode needs no word about it, and was asked for no goal.
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: new Date().toISOString(),
  });
  // The pain from before stays in the state, so it is care mode alone that silences the heading.
  const profile = { ...initialState().profile, goal: 'general' as const, careMode };
  await openAt('ready', { ...inPain, profile });
  // The 20 minutes are those of the care mode set up above.
  screen.getByRole('button', { name: /^Schedule: .* × 20 min$/ });
  // `queryBy` returns null where `getBy` would throw, which a check for absence needs. The pattern
  // covers both texts at once.
  expect(screen.queryByText(/You're in pain|lose weight/)).toBeNull();
});

it('leads who comes back from a first care session Home, and not to its questions', async () => {
  // One session under way is enough to turn the ready page into a way Home.
  await openAt('ready', { onboardingDone: true, sessions: [{ ...sampleSession(1), status: 'active' }] });
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledExactlyOnceWith('/'));
  expect(screen.queryByRole('button', { name: 'Start my first workout' })).toBeNull();
});

it('starts a first workout without an account, and offers none again', async () => {
  const { current } = await openAt('ready', { onboardingDone: true });
  expect(screen.queryByRole('button', { name: 'Create an account' })).toBeNull();
  press('Start my first workout');
  await waitFor(() => expect(router.push).toHaveBeenCalledExactlyOnceWith('/workout'));
  // A session has been stored, and more than two blocks show that it holds a real workout and not
  // an empty shell.
  expect(current().sessions[0]?.plan.blocks.length).toBeGreaterThan(2);
});

it('asks who is in pain what hurts, before any workout', async () => {
  const cloudOwnerId = uuid();
  await signInAs(cloudOwnerId);
  // Requests fail as they do without a connection, so the page must get by on what is in the
  // state.
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  const { feedback } = initialState();
  // The two runs differ in the pain flag alone.
  const open = (restRequested: boolean) =>
    openAt('ready', { onboardingDone: true, cloudOwnerId, feedback: { ...feedback, restRequested } });
  // Without pain the workout button does come up for this account, so its absence at the end is
  // down to the pain.
  await open(false);
  await screen.findByRole('button', { name: 'Start my first workout' });
  await closeApp();
  await open(true);
  fireEvent.click(await screen.findByRole('button', { name: 'Tell Kivo what hurts' }));
  const params = { prompt: 'It keeps hurting here: ', about: 'pain' };
  await waitFor(() => expect(router.push).toHaveBeenCalledWith({ pathname: '/coach', params }));
  expect(screen.queryByRole('button', { name: 'Start my first workout' })).toBeNull();
});

// Each row says whether the plan arrives and which page must open then: the workout itself, or the
// one that generates a workout.
it.each([
  [true, '/workout'],
  [false, '/generate'],
])('starts the first workout once its plan is there: %s', async (comes, path) => {
  // Emptied first, since a plan left there would spare the app the wait that this test is about.
  setPlanBundleCache(EMPTY_PLAN_CACHE);
  await signInAs(PLAN_OWNER);
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  // The promise's resolver is brought out here, so the test decides when the fetch ends and can
  // look at the button while it still waits. The empty function only fills the variable until
  // then.
  let answer: (isHere: boolean) => void = () => {};
  const fetching = new Promise<boolean>((resolve) => {
    answer = resolve;
  });
  const fetchPlan = vi.spyOn(cloud, 'fetchPlanBundle').mockReturnValue(fetching);
  const { current } = await openAt('ready', { onboardingDone: true, cloudOwnerId: PLAN_OWNER });
  press('Start my first workout');
  await screen.findByRole('button', { name: 'Getting your plan…' });
  expect(router.push).not.toHaveBeenCalled();
  // The mocked fetch brings nothing but a yes or no, so the plan has to be put in place by hand,
  // and before the answer that makes the app look for it.
  if (comes) planFromToday(WORKOUT_DAY);
  answer(comes);
  await waitFor(() => expect(router.push).toHaveBeenCalledExactlyOnceWith(path));
  // Without a plan no session may be left behind, as the user has yet to generate a workout.
  expect(current().sessions).toHaveLength(comes ? 1 : 0);
  fetchPlan.mockRestore();
});

it('speaks of losing weight only to who may', async () => {
  const profile = { ...initialState().profile, goal: 'general' } as const;
  // Opens and closes an app of its own for each case, so nothing carries over. A `profile` among
  // the changes replaces the one here, which is why the case with a birth year spreads it again.
  const isOffered = async (changes: Partial<AppState>) => {
    await openAt('ready', { onboardingDone: true, profile, ...changes });
    const offer = screen.queryByText(/To lose weight/);
    await closeApp();
    return offer !== null;
  };
  // The plain case comes first: it proves that the offer can be seen at all, without which the
  // three refusals below would mean nothing.
  expect(await isOffered({})).toBe(true);
  expect(await isOffered({ pregnancy: { toldAtUtc: new Date().toISOString() } })).toBe(false);
  // Someone of about 15, worked out from today so that the test doesn't age.
  const birthYear = new Date().getFullYear() - 15;
  expect(await isOffered({ profile: { ...profile, birthYear } })).toBe(false);
  // 50 kg at 175 cm is a body mass index of about 16.3, which is underweight.
  const bodyweights = [{ id: crypto.randomUUID(), date: '2026-03-01', kg: 50 }];
  expect(await isOffered({ bodyFacts: { heightCm: 175 }, bodyweights })).toBe(false);
});

// Any one of the three is proof enough of an earlier use: a session, a meal, or equipment that was
// set up. The first two are spared even from the middle of the setup.
it.each<[string, Partial<AppState>]>([
  ['training', { onboardingStep: 'name', sessions: [sampleSession(1)] }],
  ['meals', { onboardingStep: 'name', meals: [sampleMeal(1)] }],
  ['answers', { equipment: createDefaultEquipment(uuid(), 'home') }],
])('spares who got their %s back from an account', async (_what, restored) => {
  const { current } = await openAt(undefined, { cloudOwnerId: crypto.randomUUID(), ...restored });
  // Exactly once, so that the state settling after the restore doesn't lead Home a second time.
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledExactlyOnceWith('/'));
  expect(current().onboardingDone).toBe(true);
});

it('shows the weekdays that the setup ends with, and lets the user change those', async () => {
  const { current } = await openAt('schedule');
  press('Pick the days yourself');
  // The place of a box in the row is taken for its weekday number, which holds while the week
  // starts on Sunday. Boxes that aren't ticked drop out through the empty array.
  const days = () =>
    screen.getAllByRole('checkbox').flatMap((day, weekday) => (day.ariaChecked === 'true' ? weekday : []));
  const { profile, timezone } = current();
  // Worked out with the app's own function and time zone, since the proposal starts from today and
  // differs from one day to the next.
  const proposed = weekdaysFromToday(profile.daysPerWeek, timezone);
  expect(days()).toEqual(proposed);
  press(/^Your training mix/);
  // The names start with the letter of the day, so the place in the list gives the weekday here
  // too, and both pages can be compared with the same proposal.
  const week = (await screen.findAllByRole('img', { name: /^[SMTWF]: / })).map(({ ariaLabel }) => ariaLabel);
  expect(week.flatMap((day, weekday) => (day?.includes('Workout') ? weekday : []))).toEqual(proposed);
  press('Back');
  fireEvent.click(await screen.findByRole('button', { name: 'Pick the days yourself' }));
  // Takes the first proposed day off: with [1, 3, 5] the box at index 1 is pressed, and [3, 5]
  // must remain.
  const [first = 0, ...rest] = proposed;
  fireEvent.click(screen.getAllByRole('checkbox')[first] as HTMLElement);
  await waitFor(() => expect(current().profile.scheduledWeekdays).toEqual(rest));
  // Checked apart from the state, because the page counts the days as picked only after the save.
  await waitFor(() => expect(days()).toEqual(rest));
});

it('keeps what was entered in a fitness check that was left', async () => {
  await openAt('lifts');
  press(/^New to weights/);
  // A function and not a field that is held on to, so that after the way back it finds the one
  // then on the page.
  const count = () => screen.getByLabelText<HTMLInputElement>(/^Most reps/);
  fireEvent.change(count(), { target: { value: '14' } });
  press('Back');
  await pass(400);
  // Leads into the check again, where the 14 must still stand although its result was never handed
  // in.
  press('Continue');
  expect(count().value).toBe('14');
});
