// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { STARTING_TARGETS } from '../../../state/initial-state';
import { closeApp, openInApp, route } from '../../testing';
import { NutritionTargetsScreen } from './NutritionTargetsScreen';

// Runs after a failed test too, so an app left open doesn't spill into the next one.
afterEach(closeApp);

const NOW = new Date().toISOString();
/**
 * A woman of about 30 who wants to lose weight; the birth year is counted back from today, so the
 * age doesn't drift as years pass. The changes are spread over the top level only: a test that
 * passes nutritionBody replaces all of it and has to repeat the fields that it still needs.
 */
const open = (changes: Parameters<typeof openInApp>[1] = {}) =>
  openInApp(<NutritionTargetsScreen />, {
    locale: 'en',
    onboardingDone: true,
    unit: 'kg',
    lengthUnit: 'metric',
    targets: { energyKcal: 1500, proteinG: 120, carbG: 150, fatG: 47 },
    bodyweights: [{ id: 'w', date: NOW, kg: 70 }],
    nutritionBody: {
      sex: 'female',
      heightCm: 165,
      birthYear: new Date().getUTCFullYear() - 30,
      context: 'none',
      goal: 'lose',
      targetsMode: 'smart',
    },
    ...changes,
  });
const review = () => fireEvent.click(screen.getByTestId('targets.review'));
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));

it('changes nothing before the user accepts, and asks again after every edit', async () => {
  const { current } = await open();
  // Whoever has told their sex isn't asked for it in other words.
  expect(screen.queryByText(/in the study\)$/)).toBeNull();
  // The defaults hold no activity level, so the test chooses one before it asks for the estimate.
  press('Light');
  review();
  expect(screen.getByTestId('targets.use')).toBeDefined();
  press('High');
  expect(screen.queryByTestId('targets.use')).toBeNull();
  // Going back to the reviewed choice brings the button back without a second review: the click
  // below finds it at once. The stored 1500 has to stand until that click.
  press('Light');
  expect(current().targets.energyKcal).toBe(1500);
  fireEvent.click(screen.getByTestId('targets.use'));
  // Saving is asynchronous, so the message is awaited before the stored number is read.
  await screen.findByText('Targets saved. You can change them any time.');
  expect(current().targets.energyKcal).toBe(1760);
});

it('takes an old estimate back from who tells of a pregnancy', async () => {
  const { current } = await open();
  fireEvent.click(screen.getByTestId('targets.special'));
  press('Pregnancy');
  review();
  // The review offers no numbers to accept here, only the removal of the old ones. Removing puts
  // the starting targets in place of the 1500 kcal and stores the pregnancy as well.
  expect(screen.queryByTestId('targets.use')).toBeNull();
  fireEvent.click(screen.getByTestId('targets.remove-estimate'));
  await waitFor(() => expect(current().targets).toEqual(STARTING_TARGETS));
  expect(current().nutritionBody?.context).toBe('pregnancy');
  expect(screen.queryByTestId('targets.remove-estimate')).toBeNull();
});

it('tells at the field that a number is impossible', async () => {
  await open();
  fireEvent.click(screen.getByTestId('targets.mode-manual'));
  // One above the highest number allowed, 10,000. The message has to appear without a press on
  // review.
  fireEvent.change(screen.getByLabelText('Daily calories'), { target: { value: '10001' } });
  expect(
    screen.getByText("Check your targets: calories must be from 1 to 10,000, and macros can't be below 0."),
  ).toBeDefined();
});

it("takes the one number of a nursing woman's doctor, and offers to calculate none", async () => {
  // Set before the screen opens, so that its first render already sees it.
  route.params = { prescribed: '1' };
  const { current } = await open({
    targets: STARTING_TARGETS,
    nutritionBody: {
      sex: 'female',
      heightCm: 165,
      birthYear: new Date().getUTCFullYear() - 30,
      context: 'lactation',
      goal: 'maintain',
      targetsMode: 'smart',
    },
  });
  expect(screen.queryByText('Calculate an estimate')).toBeNull();
  fireEvent.change(screen.getByLabelText('Daily calories'), { target: { value: '2100' } });
  review();
  fireEvent.click(screen.getByTestId('targets.use'));
  await waitFor(() => expect(current().targets.energyKcal).toBe(2100));
  // Only the calories were typed. Accepting them turns the mode from smart to manual but must
  // leave the told context alone.
  expect(current().nutritionBody).toMatchObject({ context: 'lactation', targetsMode: 'manual' });
});

it('says why there is no target, but not to who has just read it, and offers to calculate none', async () => {
  // With the default height of 165 cm, 150 kg is a body mass index of about 55 (150 / 1.65²).
  const heavy = { targets: STARTING_TARGETS, bodyweights: [{ id: 'w', date: NOW, kg: 150 }] };
  const reason = /^We can't calculate your calories safely/;
  await open(heavy);
  expect(screen.getByText(reason)).toBeDefined();
  expect(screen.queryByText('Calculate an estimate')).toBeNull();
  // The second opening needs a fresh document, or the first screen's text could still be found.
  // The same body is opened again, and only the route parameter differs.
  await closeApp();
  route.params = { prescribed: '1' };
  await open(heavy);
  expect(screen.queryByText(reason)).toBeNull();
});
