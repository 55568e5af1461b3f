// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { clearCoachThread, saveCoachThread } from '../../../domain/coach/chat/thread';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { closeApp, openInApp, route, router } from '../../testing';
import { NutritionSetup } from './NutritionSetup';

afterEach(closeApp);

/**
 * `getByLabelText` throws unless exactly one element matches, so each press also proves that the
 * control is on the page.
 */
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));
/**
 * Sets the whole value in one change, not key by key.
 */
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

it('asks step by step, says what is missing, and saves all at its end', async () => {
  const { current } = await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
    bodyFacts: { sex: 'unspecified' },
  });
  expect(screen.getByText(/^You chose “prefer not to say”/)).toBeDefined();
  press('Next');
  expect(screen.getByText(/^Choose “man” or “woman”/)).toBeDefined();
  press('Man');
  press('Next');
  // No goal was pressed, yet the measures are what is missing: the form must have started with a
  // goal, or “Choose your goal.” would have come first.
  expect(screen.getByText('Check your age, height and weight. You must be 14 or older.')).toBeDefined();
  type('Age', '36');
  type('Height (cm)', '180');
  type('Weight (kg)', '82');
  press('Next');
  // The allergy belongs to the diet step. The two presses after it leave that step and the one on
  // daily life, neither of which can hold the user back.
  press('Peanut');
  press('Next');
  press('Next');
  // The field's label is read off the page, because the test fixes only its opening words. The
  // separator in the amount makes it unreadable, so the next press must not leave the step.
  type(screen.getByText(/^Or type a daily budget/).textContent ?? '', '1,500');
  expect(screen.getByText(/^Digits only, up to 100,000/)).toBeDefined();
  press('Next');
  expect(screen.getByText('Enter how much you can spend on food each day, in digits only.')).toBeDefined();
  type(screen.getByText(/^Or type a daily budget/).textContent ?? '', '150');
  press('Next');
  // Pressed on the trend step with nothing chosen, which must bring up the message instead of the
  // last page.
  press('Next');
  expect(screen.getByText('Choose yes or no.')).toBeDefined();
  press('No, thanks');
  press('Next');
  expect(screen.getByText('How we got this')).toBeDefined();
  press('Save & build my plan');
  await waitFor(() => expect(current().nutritionPlan?.days).toHaveLength(7));
  // A refusal is stored as an answer of its own, distinct from never having been asked.
  expect(current()).toMatchObject({
    allergies: ['peanut'],
    nutritionPrefs: { budget: { perDay: 150 } },
    nutritionBody: { sex: 'male', heightCm: 180 },
    nutritionReview: { settings: { trendConsent: { status: 'declined' } } },
  });
});

it('calls no pace safe for a pregnant woman or a minor', async () => {
  await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
  });
  // The `query` form gives an empty list where `get` would throw, so that absence can be tested
  // too.
  const hasPaces = () => screen.queryAllByText(/kg\/week/).length > 0;
  press('Woman');
  press('Lose fat');
  expect(hasPaces()).toBe(true);
  press('Pregnant');
  expect(hasPaces()).toBe(false);
  // Taking the pregnancy back must bring the paces back, once the measures are in as well.
  press('No');
  type('Height (cm)', '165');
  type('Weight (kg)', '60');
  type('Age', '30');
  expect(hasPaces()).toBe(true);
  // Fifteen is old enough to pass the body step, whose limit is 14, but still gets no paces to
  // choose from.
  type('Age', '15');
  expect(hasPaces()).toBe(false);
});

it.each([
  ['in the form', undefined],
  ['to the coach before', "I'm diabetic, when should I train?"],
])('works out no number for who told %s of an illness', async (_case, user) => {
  // Stored before the app opens, since the form loads the thread when it mounts. The case without
  // a message stores an empty one, so nothing is heard from the coach there.
  await saveCoachThread(
    user ? [{ id: 'told', atUtc: '2026-03-05T12:00:00.000Z', user, reply: '…', source: 'local' }] : [],
  );
  const { current } = await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
  });
  press('Woman');
  type('Age', '39');
  type('Height (cm)', '165');
  type('Weight (kg)', '78');
  press('Lose fat');
  // Waits with `findByText`, as the thread is loaded only after the first render.
  if (user) await screen.findByText(/^You told Kivo that you have one of these/);
  else {
    fireEvent.click(screen.getByTestId('targets.special'));
    press('Diabetes, or medication for it');
  }
  // Four presses lead past body, diet, life and budget. They reach the last page only because the
  // trend question is left out here; with it, the text expected next would not be there yet.
  for (let step = 0; step < 4; step++) press('Next');
  expect(screen.getByText(/^We can't calculate your calories safely/)).toBeDefined();
  press('Save');
  // Both ways of telling must end in the same stored flag.
  await waitFor(() => expect(current().nutritionReview?.settings.specialContext).toBe(true));
  // Keeps the illness told here from being heard by the tests that follow.
  await clearCoachThread();
});

it('asks nobody twice what the first set-up has asked, and takes the goal from a weight goal', async () => {
  const now = new Date();
  // Seventy days of 86,400,000 ms. Losing 76.5 − 74 = 2.5 kg in ten weeks comes to 0.25 kg a week.
  const inTenWeeks = new Date(now.getTime() + 70 * 86_400_000).toISOString();
  await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
    bodyFacts: { sex: 'female', heightCm: 165 },
    bodyweights: [{ id: sampleId(5, 1), date: now.toISOString(), kg: 76.5 }],
    weightGoal: { targetKg: 74, startKg: 76.5, startDate: now.toISOString(), targetDate: inTenWeeks },
    profile: { ...initialState().profile, birthYear: 1999 },
  });
  expect(
    screen.getByText(`Woman · age ${new Date().getUTCFullYear() - 1999} · 165 cm · 76.5 kg`),
  ).toBeDefined();
  expect(screen.queryByLabelText('Height (cm)')).toBeNull();
  expect(screen.getByLabelText('Lose fat').getAttribute('aria-selected')).toBe('true');
  // Has no `expect` around it because `getByText` throws when the text is missing.
  screen.getByText(/^The fastest safe pace for you is 0\.25 kg\/week\./);
  press('Edit');
  expect(screen.getByLabelText('Height (cm)')).toBeDefined();
});

it('decides no goal while the measures are typed, and asks for one', async () => {
  route.params = { only: 'target' };
  await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
    bodyFacts: { sex: 'female' },
    bodyweights: [{ id: sampleId(5, 1), date: new Date().toISOString(), kg: 78 }],
    profile: { ...initialState().profile, goal: 'general', birthYear: new Date().getFullYear() - 55 },
  });
  const chosen = () =>
    ['Lose fat', 'Keep my weight', 'Build muscle'].filter(
      (goal) => screen.getByLabelText(goal).getAttribute('aria-selected') === 'true',
    );
  expect(chosen()).toEqual([]);
  type('Height (cm)', '158');
  expect(chosen()).toEqual([]);
  press('Next');
  screen.getByText('Choose your goal.');
  press('Keep my weight');
  // Typing again after the choice must not undo it, just as typing before must not make one.
  type('Height (cm)', '159');
  expect(chosen()).toEqual(['Keep my weight']);
  press('Next');
  // With the goals gone from the page, the body step has been left.
  expect(screen.queryByLabelText('Keep my weight')).toBeNull();
});

it('names the one pace that keeps somebody fed, and calls none too fast', async () => {
  route.params = { only: 'target' };
  await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    bodyFacts: { sex: 'female', heightCm: 162 },
    bodyweights: [{ id: sampleId(5, 1), date: new Date().toISOString(), kg: 74 }],
    profile: { ...initialState().profile, birthYear: new Date().getFullYear() - 24 },
  });
  press('Lose fat');
  screen.getByText(/^The fastest safe pace for you is 0\.\d+ kg\/week\./);
  // One pace is no choice.
  expect(screen.queryByLabelText(/kg\/week/)).toBeNull();
  expect(screen.queryByText(/too fast|only about/)).toBeNull();
});

it('opens the budget alone for who only changes that, and plans the week anew', async () => {
  route.params = { only: 'budget' };
  const now = new Date().toISOString();
  const { current } = await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    bodyweights: [{ id: sampleId(5, 1), date: now, kg: 74 }],
    nutritionBody: {
      sex: 'female',
      heightCm: 162,
      birthYear: 1999,
      context: 'none',
      goal: 'lose',
      targetsMode: 'smart',
    },
  });
  const body = current().nutritionBody;
  // A flow of one step shows no count of steps.
  expect(screen.queryByText(/^Step \d/)).toBeNull();
  fireEvent.click(screen.getByTestId('setup.tier.1'));
  press('Save & build my plan');
  await waitFor(() => expect(current().nutritionPlan?.days).toHaveLength(7));
  expect(current().nutritionPrefs?.budget.tier).toBe(1);
  // `toBe` asks for the very same object: saving a budget may not even rebuild the stored body.
  expect(current().nutritionBody).toBe(body);
});

it('leads who has a target from a doctor to where it is entered, without further questions', async () => {
  route.params = { only: 'target' };
  const { current } = await openInApp(<NutritionSetup />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
  });
  press('Woman');
  press('Keep my weight');
  press('Breastfeeding');
  type('Age', '33');
  type('Height (cm)', '165');
  type('Weight (kg)', '71');
  // “Save” is already on the first page, because breastfeeding cuts the steps down to `body`. The
  // diet questions are never shown.
  press('Save');
  await waitFor(() => expect(router.replace).toHaveBeenCalledWith('/nutrition-targets?prescribed=1'));
  expect(current().nutritionBody?.context).toBe('lactation');
});
