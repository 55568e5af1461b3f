// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { TrainingProfile } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { Button } from '../../../ui/controls/Button';
import { closeApp, openInApp, router } from '../../testing';
import { TrainingStyleScreen } from './TrainingStyleScreen';
import { useStyleChange } from './use-style-change';

afterEach(closeApp);

const { profile } = initialState();
const open = (changes: Partial<TrainingProfile>) =>
  openInApp(<TrainingStyleScreen />, { profile: { ...profile, ...changes } });
const press = async (name: string) =>
  fireEvent.click(await screen.findByLabelText(name, { selector: 'button' }));
const choose = (name: RegExp) => fireEvent.click(screen.getByLabelText(name, { selector: '[role=radio]' }));

it('tells what a style changes, changes it, and takes it back', async () => {
  const { current } = await open({ goal: 'calisthenics' });
  choose(/^Calisthenics/);
  expect(screen.queryByText('Make it my style')).toBeNull();

  choose(/^CrossFit/);
  await screen.findByText('Goal: “Fitness” instead of “Calisthenics”');
  await press('Make it my style');
  await screen.findByText('Your training style is now CrossFit. Your next workout follows it.');
  expect(current().profile).toMatchObject({ goal: 'general', style: 'crossfit' });
  await press('Finish setup');
  expect(router.push).toHaveBeenCalledWith('/crossfit');

  await press('Undo');
  await screen.findByText('Back to Calisthenics.');
  expect(current().profile.goal).toBe('calisthenics');
  expect(current().profile).not.toHaveProperty('style');
  expect(screen.queryByLabelText('Undo')).toBeNull();
});

/** Changes the style twice before anything is saved. */
function HastyChoice() {
  const { choose, revert } = useStyleChange();
  const chooseTwo = () => {
    choose('crossfit');
    choose('powerlifting');
  };
  return (
    <>
      <Button title="Choose two" onPress={chooseTwo} />
      <Button title="Undo" onPress={revert} />
    </>
  );
}

it('takes back only the second of two quick changes', async () => {
  const { current } = await openInApp(<HastyChoice />, { profile: { ...profile, goal: 'calisthenics' } });
  await press('Choose two');
  await waitFor(() => expect(current().profile.style).toBe('powerlifting'));
  await waitFor(() => {
    fireEvent.click(screen.getByLabelText('Undo'));
    expect(current().profile).toMatchObject({ goal: 'general', style: 'crossfit' });
  });
});

it.each<[string, Partial<TrainingProfile>, RegExp, string[]]>([
  [
    'nothing but the style',
    { goal: 'strength', style: 'crossfit' },
    /^Weightlifting/,
    ['Your goal and days stay the same. The program goes back to weights and machines.'],
  ],
  [
    'a week that is too full',
    { daysPerWeek: 7, split: 'ppl' },
    /^Calisthenics/,
    ['Split: Auto split • 3 days a week', 'Level check • 2 minutes • you can skip it'],
  ],
  ['the user’s own split', { daysPerWeek: 7, split: 'custom' }, /^Calisthenics/, ['Days: 3 a week']],
])('names %s', async (_case, changes, style, lines) => {
  await open(changes);
  choose(style);
  for (const line of lines) await screen.findByText(line);
});

it('takes a style for one workout to the builder, and saves nothing', async () => {
  const { current } = await open({});
  const before = current().profile;
  choose(/^Powerlifting/);
  await press("Today's workout only");
  await waitFor(() =>
    expect(router.push).toHaveBeenCalledWith({ pathname: '/generate', params: { style: 'powerlifting' } }),
  );
  expect(current().profile).toBe(before);
});
