// @vitest-environment jsdom

import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import { CALISTHENICS_KIT_IDS } from '@velmo/exercise-catalog';
import { createSetEvent } from '@velmo/training-engine';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, pressOnceThere as press } from '../testing';
import { Calisthenics } from './Calisthenics';

afterEach(closeApp);

const fresh = initialState();
const allKit = Object.fromEntries(CALISTHENICS_KIT_IDS.map((id) => [id, 'present' as const]));
const equipment = { ...fresh.equipment, availability: { ...fresh.equipment.availability, ...allKit } };
const ago = (days: number) => new Date(Date.now() - days * MS_PER_DAY).toISOString();
const open = (changes: Partial<TrainingProfile> = {}, state: Partial<AppState> = {}) =>
  openInApp(<Calisthenics />, {
    id: fresh.id,
    equipment,
    ...state,
    profile: { ...fresh.profile, ...changes },
  });
const settings = (startedDaysAgo: number): NonNullable<TrainingProfile['calisthenics']> => ({
  skills: ['front_lever'],
  levels: {},
  weighted: false,
  startedAtUtc: ago(startedDaysAgo),
  ladderVersion: 2,
});

it('turns the mode on and off again as if nothing had been', async () => {
  const { current } = await open({ goal: 'strength', split: 'bro', daysPerWeek: 5 });
  const before = current().profile;
  await press('Turn on Calisthenics mode');
  await screen.findByText(/^Calisthenics mode is on\./);
  expect(current().profile).toMatchObject({ goal: 'calisthenics', split: 'auto' });
  screen.getByText('Set my levels');
  await press(/^Back to regular training/);
  await screen.findByText(/^Back to regular training\. /);
  expect({ ...current().profile, preferenceVersion: 0 }).toEqual({ ...before, preferenceVersion: 0 });
});

it('keeps the levels of a check when the mode is turned off in the same visit', async () => {
  const { current } = await open({ goal: 'strength' });
  await press('Turn on Calisthenics mode');
  const question = 'How many full push-ups with good form can you do in a row?';
  for (let reps = 0; reps <= 7; reps++) await press(`${question} +`);
  await press('Set my levels');
  await screen.findByText(/^Each ladder is set to your level\./);
  expect(screen.queryByText('Quick level check')).toBeNull();
  await press(/^Back to regular training/);
  await screen.findByText(/^Back to regular training\. /);
  const { calisthenics, goal } = current().profile;
  expect(goal).toBe('strength');
  expect(Object.keys(calisthenics?.levels ?? {}).sort()).toEqual(['core', 'overhead', 'push']);
});

it('stores a locked step as chosen, and says why another is trained', async () => {
  const { current } = await open({ goal: 'calisthenics', calisthenics: settings(1) });
  await press(/^Front lever/);
  await press(/^2\. .* \(locked\)$/);
  await screen.findByText(
    'For now you train at the previous level, because this one is locked: Build up to 5 pull-ups with good form first.',
  );
  expect(current().profile.calisthenics?.levels.front_lever).toMatchObject({ step: 1, source: 'user' });
});

it('says of a closed skill what opens it, not what its first level asks for', async () => {
  const skills = ['planche' as const];
  await open({ goal: 'calisthenics', experience: 'beginner', calisthenics: { ...settings(1), skills } });
  await screen.findByRole('button', { name: 'Planche, Locked, Learn full push-ups with good form first.' });
});

it('asks every two weeks how to go on, and steps back only where the user is stuck', async () => {
  const sessionIds = Array.from({ length: 12 }, () => crypto.randomUUID());
  const sets = [1, 3, 5, 7, 9, 11].flatMap((days) =>
    ['split_squat', ...(days === 1 ? ['knee_pushup'] : [])].map((exerciseId) =>
      createSetEvent({
        id: crypto.randomUUID(),
        userId: fresh.id,
        sessionId: sessionIds[days] ?? '',
        exerciseId,
        reps: 5,
        occurredAtUtc: ago(days),
        completion: 'completed',
      }),
    ),
  );
  const level = { step: 2, atUtc: ago(20), source: 'check' as const };
  const calisthenics = { ...settings(20), levels: { squat: level, push: level } };
  const { current } = await open({ goal: 'calisthenics', daysPerWeek: 4, calisthenics }, { sets });
  await screen.findByText('You trained 6 times.');
  screen.getByText('Stuck for a while: Squat');
  screen.getByText('You missed 2 workouts, but you kept your levels.');
  await press("Lower my level where I'm stuck");
  await waitFor(() => expect(screen.queryByText('Two-week check-in')).toBeNull());
  const { levels = {}, checkedAtUtc } = current().profile.calisthenics ?? {};
  expect(levels).toMatchObject({ squat: { step: 1, source: 'user' }, push: level });
  expect(checkedAtUtc).toBeDefined();
});

it('lists only what a hybrid trains with bodyweight', async () => {
  const { current, update } = await open({
    style: 'hybrid_calisthenics',
    hybridCalisthenics: { bodyweightPatterns: ['pull'] },
  });
  await screen.findByText('Part of your hybrid training');
  await press(/^Pull-up,/);
  fireEvent.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Close' }));
  screen.getByRole('button', { name: /^Row,/ });
  expect(screen.queryByRole('button', { name: /^Squat,/ })).toBeNull();
  expect(screen.queryByText('Back to regular training')).toBeNull();
  // Its start is kept from now on: a skipped check stays skipped.
  await waitFor(() => expect(current().profile.calisthenics?.skills).toEqual(['handstand']));
  await update((state) => ({
    ...state,
    profile: { ...state.profile, hybridCalisthenics: { bodyweightPatterns: [] } },
  }));
  await screen.findByText(/^All your muscles are set to gym work/);
});
