// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { TrainingProfile } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { Powerlifting } from './Powerlifting';

afterEach(closeApp);

const { profile } = initialState();
const open = (changes: Partial<TrainingProfile> = {}) =>
  openInApp(<Powerlifting />, {
    timezone: 'UTC',
    unit: 'kg',
    profile: { ...profile, timezone: 'UTC', experience: 'intermediate', ...changes },
  });

it('makes powerlifting the style, and takes that back', async () => {
  const { current } = await open({ goal: 'calisthenics' });
  await screen.findByText('Goal: “Fitness” instead of “Calisthenics”');
  const use = await screen.findByRole('button', { name: 'Switch to powerlifting' });
  fireEvent.click(use);
  fireEvent.click(use);
  await screen.findByText(/^Powerlifting is on\./);
  expect(current().profile).toMatchObject({ goal: 'general', style: 'powerlifting' });
  await pressOnceThere('Undo: back to my old style');
  await screen.findByText('Back to how it was.');
  expect(current().profile.goal).toBe('calisthenics');
  expect(current().profile).not.toHaveProperty('style');
});

it('shows a typed max at once, and plans attempts from it', async () => {
  const { current } = await open();
  expect(screen.getAllByText('—')).toHaveLength(3);
  await pressOnceThere('Type your max yourself');
  await pressOnceThere('Bench +');
  await pressOnceThere('Save maxes');
  await screen.findByText(/^Maxes saved\./);
  expect(current().profile.powerlifting?.maxes).toMatchObject({ bench: { kg: 62.5, source: 'user' } });
  await screen.findByText('62.5 kg');

  await pressOnceThere(/^Meet/);
  await pressOnceThere('I have a meet');
  await screen.findByText('12 weeks to the meet', { exact: false });
  await pressOnceThere('In how many weeks? +');
  await screen.findByText('13 weeks to the meet', { exact: false });
  expect(screen.getAllByText('Enter your max first')).toHaveLength(2);
  await pressOnceThere('Remove the meet');
  await waitFor(() => expect(current().profile.powerlifting).not.toHaveProperty('meet'));
  await pressOnceThere('Undo');
  await screen.findByText('13 weeks to the meet', { exact: false });
});

it.each([
  [4, /^Meet.*In 1 week/],
  [0, /^Meet.*Today/],
  [-1, /^Meet.*Your last meet/],
])('counts down to a meet until its day: %i days away', async (days, name) => {
  const day = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  const meet = { dateUtc: `${day}T12:00:00.000Z`, federation: 'ipf' as const };
  await open({ style: 'powerlifting', powerlifting: { meet } });
  await pressOnceThere(name);
  expect(screen.queryAllByText('Your attempts')).toHaveLength(days < 0 ? 0 : 1);
  expect(screen.queryAllByText(/next: meet day/)).toHaveLength(days > 0 ? 1 : 0);
});

it('lets a test be asked for only with a way to catch the bar, and cancelled', async () => {
  const { current } = await open({ style: 'powerlifting' });
  await pressOnceThere(/^Max test/);
  const ask = await screen.findByRole('button', { name: 'Test my max' });
  expect(ask).toHaveProperty('disabled', true);
  fireEvent.click(screen.getByRole('checkbox', { name: /^Understood/ }));
  await pressOnceThere('Test my max');
  await screen.findByText('Max test coming up');
  await pressOnceThere('Cancel the test');
  await screen.findByText(/^Test cancel/);
  expect(current().profile.powerlifting).not.toHaveProperty('testRequestedAtUtc');
  expect(screen.queryByText('Max test coming up')).toBeNull();
});

it('offers beginners no test', async () => {
  await open({ experience: 'beginner' });
  await pressOnceThere(/^Max test/);
  await screen.findByText(/^No max tests or single heavy reps for now/);
  expect(screen.queryByText('Test my max')).toBeNull();
});
