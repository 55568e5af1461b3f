// @vitest-environment jsdom

import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { createPersonalChallenge } from '@velmo/training-engine';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { button, closeApp, openInApp, route } from '../testing';
import { Goals } from './Goals';

afterEach(closeApp);

const USER = sampleId(7, 1);
const yesterday = new Date(Date.now() - 86_400_000).toISOString();
const session = { ...sampleSession(1), status: 'completed' as const, finishedAt: yesterday };
const set = sampleSet(1, 1, {
  userId: USER,
  sessionId: session.id,
  occurredAtUtc: yesterday,
  recordedAtUtc: yesterday,
});
const open = (changes: Partial<AppState> = {}) =>
  openInApp(<Goals />, {
    timezone: 'UTC',
    unit: 'kg',
    id: USER,
    sessions: [session],
    sets: [set],
    ...changes,
  });

it('names the minutes of a week that is all cardio', async () => {
  const { profile } = initialState();
  // A first week begins with the first day.
  const scheduledWeekdays = [new Date().getUTCDay()];
  await open({
    profile: { ...profile, goal: 'cardio', scheduledWeekdays, daysPerWeek: 1, durationMinutes: 80 },
  });
  await screen.findByText('Weekly quest: 80 minutes of cardio');
});

it('takes a lift to aim at, follows it, and lets it go', async () => {
  route.params = { new: '1' };
  const { current } = await open();
  const sheet = within(await screen.findByRole('dialog', { name: 'New goal' }));
  sheet.getByText('Your best now: 60 kg × 8 (equal to about 65 × 5)');
  const save = sheet.getByRole('button', { name: 'Save goal' });
  expect(save).toHaveProperty('disabled', true);
  fireEvent.change(sheet.getByLabelText('kg'), { target: { value: '٦٠' } });
  expect(save).toHaveProperty('disabled', false);
  fireEvent.click(save);
  fireEvent.click(save);
  await screen.findByText('Your goals (1)');
  expect(current().liftGoals).toMatchObject([{ exerciseId: 'barbell_bench', loadKg: 60, reps: 5 }]);
  screen.getByText('60 / 60 kg × 5');
  screen.getByText(/^✓ /);
  fireEvent.click(button(/^Remove goal/));
  await screen.findByText("Set a goal for a lift or a muscle, and we'll track it every week.");
  expect(current().liftGoals).toEqual([]);
});

it('aims at no load in a pregnancy', async () => {
  route.params = { new: '1' };
  const nutritionBody = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1995,
    context: 'pregnancy',
    goal: 'maintain',
    targetsMode: 'manual',
  } as const;
  const goal = {
    id: sampleId(8, 1),
    exerciseId: 'barbell_bench',
    loadKg: 80,
    reps: 5,
    createdAtUtc: yesterday,
  };
  await open({ nutritionBody, liftGoals: [goal] });
  const sheet = within(await screen.findByRole('dialog', { name: 'New goal' }));
  sheet.getByText('Muscle goal');
  expect(sheet.queryByText('Lift goal')).toBeNull();
  screen.getByText('Lift goal • paused during pregnancy');
  expect(screen.queryByText(/80 kg/)).toBeNull();
});

it('keeps to 20 goals of a kind', async () => {
  const liftGoals = Array.from({ length: 20 }, (_, place) => ({
    id: sampleId(8, place),
    exerciseId: place === 0 ? 'gone' : 'barbell_bench',
    loadKg: 100,
    reps: 5,
    createdAtUtc: yesterday,
  }));
  await open({ liftGoals });
  screen.getByText('gone');
  fireEvent.click(button('+ New goal'));
  const sheet = within(await screen.findByRole('dialog', { name: 'New goal' }));
  fireEvent.change(sheet.getByLabelText('kg'), { target: { value: '60' } });
  expect(sheet.getByRole('button', { name: 'Save goal' })).toHaveProperty('disabled', true);
  fireEvent.click(sheet.getByRole('tab', { name: 'Muscle goal' }));
  expect(sheet.getByRole('button', { name: 'Save goal' })).toHaveProperty('disabled', false);
});

it('starts a challenge that can be won, and stops at ten', async () => {
  route.params = { tab: 'challenges' };
  const personalChallenges = Array.from({ length: 9 }, (_, place) =>
    createPersonalChallenge({ id: `${place}`, kind: 'sessions', target: 9, days: 30, now: yesterday }),
  );
  const { current } = await open({ personalChallenges });
  expect(screen.queryByText(/^Your goals/)).toBeNull();
  fireEvent.click(button('+ Challenge'));
  const sheet = within(await screen.findByRole('dialog', { name: 'New goal' }));
  const start = sheet.getByRole('button', { name: 'Start challenge' });
  fireEvent.click(sheet.getByRole('radio', { name: '7 days' }));
  sheet.getByText("That's more days than the challenge has.");
  expect(start).toHaveProperty('disabled', true);
  fireEvent.click(sheet.getByRole('radio', { name: 'Workouts' }));
  sheet.getByText('10 workouts in 7 days');
  fireEvent.click(start);
  await waitFor(() => expect(current().personalChallenges).toHaveLength(10));
  await screen.findByText('10 workouts');
  expect(screen.queryByRole('button', { name: '+ Challenge' })).toBeNull();
});

it('shows what training has earned', async () => {
  route.params = { tab: 'achievements' };
  await open({ profile: { ...initialState().profile, id: USER } });
  await screen.findByText('35 gems • level 1');
  screen.getByRole('img', { name: 'First workout' });
  screen.getByRole('img', {
    name: 'Locked: Train on every planned day for a whole week',
  });
  screen.getByText('Next: Train on every planned day for a whole week');
});
