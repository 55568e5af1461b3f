// @vitest-environment jsdom

import { cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, route, router } from '../testing';
import { Recovery } from './Recovery';

afterEach(closeApp);

const USER = sampleId(7, 1);
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
const open = (changes: Partial<AppState> = {}) =>
  openInApp(<Recovery />, { timezone: 'UTC', id: USER, seenTips: ['recovery.first'], ...changes });
const choice = (name: string) => screen.getByRole('radio', { name });
const isChosen = (name: string) => choice(name).getAttribute('aria-checked') === 'true';

it('takes a check-in of three taps, none of which is made for the user', async () => {
  const { current } = await open({
    feedback: { soreness: { quadriceps: 3 }, energy: 'low', restRequested: true, sleep: 'poor' },
    feedbackReportedAtUtc: hoursAgo(500),
    sleepReportedAtUtc: hoursAgo(500),
  });
  for (const name of ['Low', 'Normal', 'Poor', 'Yes, rest', 'No, plan my workout'])
    expect(isChosen(name)).toBe(false);
  expect(screen.queryByText(/Period symptoms/)).toBeNull();
  for (const name of ['High', 'Poor', 'No, plan my workout']) {
    fireEvent.click(choice(name));
    await waitFor(() => expect(isChosen(name)).toBe(true));
  }
  expect(current().feedback).toMatchObject({
    soreness: {},
    energy: 'high',
    sleep: 'poor',
    poorSleepNights: 1,
    restRequested: false,
  });
  fireEvent.click(screen.getByRole('button', { name: "See today's workout" }));
  expect(router.dismissTo).toHaveBeenCalledWith('/training?tab=plan');
});

it('finds a muscle by its name, notes how sore it is, and offers rest when three are very sore', async () => {
  route.params = { details: '1' };
  const { current } = await open({
    feedback: { soreness: { chest: 3, lats: 3 }, energy: 'normal', restRequested: false },
    feedbackReportedAtUtc: hoursAgo(1),
  });
  expect(screen.queryByText(/Severe soreness in 3 or more muscles/)).toBeNull();
  const list = await screen.findByRole('dialog', { name: 'All muscles' });
  fireEvent.change(within(list).getByLabelText('Search muscles'), { target: { value: 'الارداف' } });
  fireEvent.change(within(list).getByLabelText('Search muscles'), { target: { value: 'glut' } });
  fireEvent.click(within(list).getByRole('button', { name: /Glutes/ }));
  const sheet = await screen.findByRole('dialog', { name: 'Glutes' });
  within(sheet).getByText('• No soreness logged for this muscle');
  fireEvent.click(within(sheet).getByRole('radio', { name: 'Severe' }));
  await screen.findByText(/Severe soreness in 3 or more muscles/);
  expect(current().feedback.soreness).toEqual({ chest: 3, lats: 3, glutes: 3 });
  fireEvent.click(screen.getByRole('button', { name: 'Make it a rest day' }));
  await waitFor(() => expect(isChosen('Yes, rest')).toBe(true));
  expect(screen.queryByText(/Severe soreness in 3 or more muscles/)).toBeNull();
});

it('finds each muscle by the name that stands there', async () => {
  route.params = { details: '1' };
  await open({ locale: 'ar-EG', languageTag: 'ar-EG', languagePreference: 'ar-EG' });
  const list = await screen.findByRole('dialog', { name: 'كل العضلات' });
  const search = within(list).getByLabelText('دوّر على عضلة');
  for (const shown of ['كتف أمامي', 'أسفل الضهر']) {
    fireEvent.change(search, { target: { value: shown } });
    within(list).getByRole('button', { name: new RegExp(shown) });
  }
});

const session = { ...sampleSession(1), status: 'completed' as const, finishedAt: hoursAgo(2) };
const tired = ['barbell_bench', 'barbell_row', 'barbell_squat'].flatMap((exerciseId, exercise) =>
  Array.from({ length: 8 }, (_, place) =>
    sampleSet(exercise * 8 + place + 1, 1, {
      userId: USER,
      sessionId: session.id,
      exerciseId,
      occurredAtUtc: hoursAgo(2),
      recordedAtUtc: hoursAgo(2),
    }),
  ),
);

it('offers light movement to tired muscles, but nothing that trains after a warning sign', async () => {
  const state = { sessions: [session], sets: tired };
  await open(state);
  await screen.findByText('A good day for light movement');
  cleanup();
  const sign = { sessionId: session.id, atUtc: hoursAgo(1), painBefore: 3, painAfter: null, redFlag: true };
  await open({ ...state, careCheckIns: [sign] });
  await screen.findByText(/See a doctor before any exercise/);
  expect(screen.queryByText('A good day for light movement')).toBeNull();
});
