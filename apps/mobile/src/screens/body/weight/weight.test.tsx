// @vitest-environment jsdom
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { newWeightGoal } from '../../../domain/person/body/weight-goal';
import type { AppState } from '../../../state/app-state';
import { sampleId } from '../../../state/samples';
import { closeApp, openInApp, press, route, router } from '../../testing';
import { Weight } from './Weight';

afterEach(closeApp);

const weighed = (...entries: readonly [daysAgo: number, kg: number][]): Partial<AppState> => ({
  unit: 'kg',
  timezone: 'UTC',
  bodyweights: entries.map(([days, kg], place) => ({
    id: sampleId(5, place),
    date: new Date(Date.now() - days * 86_400_000).toISOString(),
    kg,
  })),
});
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
const isDisabled = (name: string) => screen.getByRole('button', { name }).ariaDisabled === 'true';

it('logs every weight, the same one twice too, in the user’s unit', async () => {
  const { current } = await openInApp(<Weight />, { unit: 'lb' });
  for (const count of [1, 2]) {
    press(count === 1 ? 'Log your weight' : 'Log your weight again');
    expect(isDisabled('Log')).toBe(true);
    type('1680');
    press('Log');
    await screen.findByText('Enter a weight from 67 to 771 lb');
    type('168');
    press('Log');
    await waitFor(() => expect(current().bodyweights.map(({ kg }) => kg)).toEqual(Array(count).fill(76.2)));
  }
  // Of one day they tell nothing.
  expect(screen.queryByRole('img')).toBeNull();
});

it('tells a trend once there is one, and one reading for what it is', async () => {
  await openInApp(<Weight />, weighed([14, 82], [7, 81.5], [0, 81]));
  screen.getByText(/^.−0\.5. kg\/week$/);
  screen.getByRole('img', { name: /^Trend over the last 4 weeks: .−0\.5. kg\/week$/ });
  await closeApp();
  await openInApp(<Weight />, weighed([2, 82], [0, 81]));
  screen.getByText('Weekly average 81.5 kg');
  screen.getByRole('img', { name: 'Weight over the last 8 weeks' });
  await closeApp();
  await openInApp(<Weight />, weighed([0, 81]));
  screen.getByText("We can't see a trend yet. Log your weight a few more times.");
  expect(screen.queryByRole('img')).toBeNull();
});

it('takes no goal before there is a weight, nor one that is too fast or too light', async () => {
  route.params = { goal: '1' };
  await openInApp(<Weight />);
  type('70');
  screen.getByText('Log your current weight first.');
  expect(isDisabled('Save goal')).toBe(true);
  await closeApp();

  const { current } = await openInApp(<Weight />, { ...weighed([0, 60]), bodyFacts: { heightCm: 172 } });
  type('46');
  fireEvent.click(screen.getByRole('radio', { name: '24 weeks' }));
  screen.getByText(/^I can't tell you whether a different body weight is safe/);
  expect(isDisabled('Save goal')).toBe(true);
  fireEvent.click(screen.getByRole('radio', { name: '8 weeks' }));
  type('55');
  screen.getByText(/more than about 1% of your weight/);
  expect(isDisabled('Save goal')).toBe(true);
  fireEvent.click(screen.getByRole('radio', { name: '12 weeks' }));
  press('Save goal');
  await waitFor(() => expect(current().weightGoal).toMatchObject({ startKg: 60, targetKg: 55 }));
  await screen.findByText('0.42 kg a week, a safe pace • edit');

  fireEvent.click(screen.getByRole('button', { name: /^Goal 55 kg/ }));
  press('Remove goal');
  fireEvent.click(within(screen.getByRole('dialog')).getByRole('button', { name: 'Remove goal' }));
  await waitFor(() => expect(current()).not.toHaveProperty('weightGoal'));
});

it('sets no goal while breastfeeding, and lets an older one go', async () => {
  const nursing: Partial<AppState> = {
    ...weighed([0, 71]),
    nutritionBody: {
      sex: 'female',
      heightCm: 160,
      birthYear: 1993,
      context: 'lactation',
      goal: 'maintain',
      targetsMode: 'smart',
    },
  };
  route.params = { goal: '1' };
  await openInApp(<Weight />, nursing);
  screen.getByText(/^I can't tell you whether a different body weight is safe/);
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(screen.queryByText('Set a weight goal (optional)')).toBeNull();
  await closeApp();

  const weightGoal = newWeightGoal(71, 66, 8, new Date().toISOString());
  const { current } = await openInApp(<Weight />, { ...nursing, weightGoal });
  press('Remove goal');
  press('Remove goal');
  await waitFor(() => expect(current()).not.toHaveProperty('weightGoal'));
});

it('says so where the food target takes off less than the goal asks', async () => {
  const startDate = new Date().toISOString();
  const targetDate = new Date(Date.now() + 56 * 86_400_000).toISOString();
  await openInApp(<Weight />, {
    ...weighed([0, 74]),
    nutritionBody: {
      sex: 'female',
      heightCm: 160,
      birthYear: new Date().getUTCFullYear() - 24,
      context: 'none',
      goal: 'lose',
      targetsMode: 'smart',
    },
    targets: { energyKcal: 1530, proteinG: 148, carbG: 131, fatG: 46 },
    weightGoal: { targetKg: 70, startKg: 74, startDate, targetDate },
  });
  screen.getByText(
    /^With your food targets, expect to lose 0\.\d+ kg a week and get there in about \d\d weeks • edit$/,
  );
  // How fast was told there: here it isn't asked again.
  fireEvent.click(screen.getByRole('button', { name: /^Goal 70 kg/ }));
  expect(screen.queryByRole('radio')).toBeNull();
  const [, pace] =
    screen.getByText(/^With your food targets \(/).textContent?.match(/\((.+? a week)\)/) ?? [];
  press('Save goal');
  await screen.findByText(`${pace}, a safe pace • edit`);
  fireEvent.click(screen.getByRole('button', { name: /^Goal 70 kg/ }));
  press('Change the pace');
  expect(router.push).toHaveBeenCalledWith('/nutrition-targets');
});

it('names no date that the food is too slow for on the way up', async () => {
  const startDate = new Date().toISOString();
  const targetDate = new Date(Date.now() + 56 * 86_400_000).toISOString();
  await openInApp(<Weight />, {
    ...weighed([0, 74]),
    nutritionBody: {
      sex: 'male',
      heightCm: 180,
      birthYear: new Date().getUTCFullYear() - 24,
      context: 'none',
      goal: 'gain',
      targetsMode: 'smart',
    },
    targets: { energyKcal: 2430, proteinG: 148, carbG: 295, fatG: 73 },
    weightGoal: { targetKg: 80, startKg: 74, startDate, targetDate },
  });
  screen.getByText('Goal 80 kg');
  screen.getByText(/^0\.2\d kg a week, a safe pace • edit$/);
});

it('deletes a weight when that is said twice', async () => {
  const { current } = await openInApp(<Weight />, weighed([1, 80], [0, 8]));
  press('Delete 8 kg');
  press('Keep');
  press('Delete 8 kg');
  press('Delete');
  await waitFor(() => expect(current().bodyweights.map(({ kg }) => kg)).toEqual([80]));
});
