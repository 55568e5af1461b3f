// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { localDay } from '@velmo/contracts';
import { newCareMode } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PlanRequest } from '../../domain/cloud/plan-fetch/plan-fetcher';
import { withPlanEdited } from '../../domain/training/plans/edited-plan';
import {
  PLAN_OWNER,
  planFromToday,
  REST_DAY,
  WORKOUT_DAY,
} from '../../domain/training/plans/sample-bundle.testing';
import { initialState } from '../../state/initial-state';
import type { Routine } from '../../state/records/routine';
import { sampleId } from '../../state/samples';
import * as cloud from '../../store/cloud';
import { closeApp, openInApp, pressOnceThere as press, route, router } from '../testing';
import { Generate } from './Generate';

const requests: PlanRequest[] = [];
vi.spyOn(cloud, 'requestMissingPlan').mockImplementation(
  (_state, request = {}) => void requests.push(request),
);

const NOW = new Date().toISOString();
const today = localDay(NOW, initialState().timezone);
const plan = WORKOUT_DAY.kind === 'workout' ? WORKOUT_DAY.plan : undefined;

beforeEach(() => {
  requests.length = 0;
  planFromToday(WORKOUT_DAY);
});
afterEach(closeApp);

const open = (changes = {}) => openInApp(<Generate />, { cloudOwnerId: PLAN_OWNER, ...changes });
const choose = async (name: string) => fireEvent.click(await screen.findByRole('radio', { name }));

it('starts the workout as the user has changed it', async () => {
  const { current } = await open();
  const count = plan?.blocks.length ?? 0;
  expect(count).toBeGreaterThan(1);
  fireEvent.click((await screen.findAllByRole('button', { name: 'Options' }))[0] as HTMLElement);
  await press('Remove from workout');
  await screen.findByText('You changed this workout. It stays that way today.');
  await press('Start workout');
  await waitFor(() => expect(router.replace).toHaveBeenCalledWith('/workout'));
  expect(current().sessions[0]?.plan.blocks).toEqual(plan?.blocks.slice(1));
});

it('keeps the change for the day, and leads back to the plan', async () => {
  const edited = plan && withPlanEdited(initialState(), plan, { ...plan, blocks: plan.blocks.slice(1) }, NOW);
  const { current } = await open({ editedPlan: edited?.editedPlan });
  const options = async () => (await screen.findAllByRole('button', { name: 'Options' })).length;
  expect(await options()).toBe((plan?.blocks.length ?? 0) - 1);
  await press('Back to the planned workout');
  await waitFor(async () => expect(await options()).toBe(plan?.blocks.length));
  expect(current().editedPlan).toBeUndefined();
});

it('takes an exercise back only into the workout that it was removed from', async () => {
  const { current } = await open();
  const remove = async () => {
    fireEvent.click((await screen.findAllByRole('button', { name: 'Options' }))[0] as HTMLElement);
    await press('Remove from workout');
    await screen.findByText(/^Removed /);
  };
  await remove();
  await press('Undo');
  await waitFor(() => expect(current().editedPlan).toBeUndefined());
  await remove();
  await press('Back to the planned workout');
  await waitFor(() => expect(screen.queryByText(/^Removed /)).toBeNull());
});

it('offers no length or muscles where care mode chooses them', async () => {
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: NOW,
  });
  await open({ profile: { ...initialState().profile, careMode } });
  await screen.findByRole('button', { name: 'Start workout' });
  expect(screen.queryByRole('button', { name: /^Time/ })).toBeNull();
});

it('changes the length of today alone, or of every workout', async () => {
  const { current } = await open();
  await press(/^Time/);
  await choose('30 min');
  await press('For this workout only');
  await waitFor(() =>
    expect(current().nextSessionOverride).toEqual({ localDay: today, durationMinutes: 30 }),
  );
  await press(/^Time, 30/);
  await choose('1 h 15 min');
  await press('Save as default');
  await waitFor(() => expect(current().profile.durationMinutes).toBe(75));
  await screen.findByRole('button', { name: /^Time, 75/ });
});

it('keeps the workout when another one can’t be had, and says so', async () => {
  await open();
  await screen.findByText(plan?.title.en ?? '');
  await press('Make another workout');
  expect(screen.getByRole('button', { name: 'Start workout' })).toBeTruthy();
  await screen.findByText("No connection yet. Try again when you're back online.");
  expect(screen.getByText(plan?.title.en ?? '')).toBeTruthy();
  // The same request is only made once a minute, so each tap makes a new one, also back in the builder.
  await press('Make another workout');
  await waitFor(() => expect(requests).toHaveLength(2));
  await closeApp();
  planFromToday(WORKOUT_DAY);
  await open();
  await press('Make another workout');
  await waitFor(() => expect(new Set(requests.map(({ generation }) => generation)).size).toBe(3));
});

it('keeps the workout as one routine, and says when there is no room for it', async () => {
  const { current, update } = await open({ routines: [] });
  await press('Save as routine');
  await waitFor(() => expect(router.push).toHaveBeenCalledTimes(1));
  await press('Save as routine');
  await waitFor(() => expect(router.push).toHaveBeenCalledTimes(2));
  expect(current().routines).toHaveLength(1);
  await act(() =>
    update((state) => ({
      ...state,
      routines: Array.from({ length: 20 }, (_, place) => ({
        ...(state.routines?.[0] as Routine),
        id: sampleId(6, place + 1),
      })),
    })),
  );
  await press('Save as routine');
  await screen.findByText(/^Couldn't save: you already have 20 routines/);
  expect(router.push).toHaveBeenCalledTimes(2);
});

it('asks for the tapped muscles once the sheet is closed, and for the program when there are none', async () => {
  route.params = { focus: 'selected' };
  await open();
  const sheet = within(await screen.findByRole('dialog'));
  expect(sheet.getByRole('button', { name: 'Done' })).toHaveProperty('disabled', true);
  fireEvent.click(sheet.getByRole('button', { name: 'Close' }));
  await screen.findByRole('button', { name: /^Muscles, Program/ });
  expect(screen.getByRole('button', { name: 'Start workout' })).toBeTruthy();
});

it('asks anew when other muscles are tapped later', async () => {
  route.params = { focus: 'selected' };
  await open();
  const tap = async (muscle: RegExp) => {
    const sheet = within(await screen.findByRole('dialog'));
    fireEvent.click(sheet.getAllByLabelText(muscle)[0] as HTMLElement);
    fireEvent.click(sheet.getByRole('button', { name: 'Done' }));
  };
  await tap(/Chest/);
  await waitFor(() => expect(requests.at(-1)?.options?.muscles).toEqual(['chest']));
  await press(/^Muscles/);
  await tap(/Biceps/);
  await waitFor(() => expect(requests.at(-1)?.options?.muscles).toEqual(['chest', 'biceps']));
});

it('begins with the muscles that a link names', async () => {
  route.params = { muscles: 'biceps,chest,none' };
  await open();
  await waitFor(() => expect(requests.at(-1)?.options?.muscles).toEqual(['chest', 'biceps']));
});

it('leads from a workout that takes a network back to the one of the day', async () => {
  route.params = { muscles: 'biceps' };
  await open();
  await press("Back to today's plan");
  await screen.findByText(plan?.title.en ?? '');
});

it('lifts on a day of stretching for whoever names muscles', async () => {
  const stretching = plan && { ...plan, focus: 'mobility' as const };
  if (stretching && WORKOUT_DAY.kind === 'workout') planFromToday({ ...WORKOUT_DAY, plan: stretching });
  await open();
  await press(/^Muscles/);
  await choose('Full body');
  await waitFor(() => expect(requests.at(-1)).toMatchObject({ force: true, options: { focus: 'full' } }));
});

it('sends whoever rests for a pain to tell what hurts', async () => {
  planFromToday(REST_DAY);
  await open({ feedback: { ...initialState().feedback, restRequested: true } });
  await screen.findByText('Rest, because something hurts');
  await press('Tell Kivo what hurts');
  expect(router.push).toHaveBeenCalledWith({
    pathname: '/coach',
    params: { prompt: 'It keeps hurting here: ', about: 'pain' },
  });
});

it('lets whoever wants to train on a day of rest', async () => {
  planFromToday(REST_DAY, WORKOUT_DAY);
  await open();
  await screen.findByText('Today is a rest day in your program');
  await press('Train anyway');
  await screen.findByRole('button', { name: 'Start workout' });
});
