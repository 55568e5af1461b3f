// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { closeApp, openInApp, press } from '../testing';
import { FitnessCheckScreen } from './FitnessCheckScreen';

afterEach(async () => {
  // Real timers come back before the app is closed, as closing is awaited and could hang on a
  // clock that stands still.
  vi.useRealTimers();
  await closeApp();
});

const field = (label: string) => screen.getByLabelText(label) as HTMLInputElement;

it('leads through the tests to a result, which a later change takes back', async () => {
  const { current } = await openInApp(<FitnessCheckScreen />, { unit: 'kg' });
  // A function, so that the field is looked up anew at each use and not kept from an earlier draw.
  const reps = () => field('Most reps with good form');
  // 201 is refused and blocks the way on, while 0 is a valid answer: no push-up at all still
  // counts as a test done.
  fireEvent.change(reps(), { target: { value: '201' } });
  expect(screen.getByText(/^Check your entries/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Next' }).getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(reps(), { target: { value: '0' } });
  press('Next');
  press('Skip this test');
  press('See my result');
  expect(screen.getByText(/starting weights are 15% below the usual/)).toBeTruthy();
  expect(screen.getByText('Easy start')).toBeTruthy();

  // The hidden option lets the query find elements that are outside the accessibility tree.
  fireEvent.click(screen.getByRole('switch', { name: 'I stopped because of pain', hidden: true }));
  // A changed answer makes the old result untrue, so it disappears until it is asked for again.
  expect(screen.queryByText('Easy start')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'See my result', hidden: true }));
  expect(screen.queryByText(/Well done/)).toBeNull();
  press('Save result');
  await waitFor(() =>
    expect(screen.getByText('Saved. Your starting weights are based on this result.')).toBeTruthy(),
  );
  // Pain lowers the multiplier to 0.8, where the first result stood at 15% below, or 0.85. Only
  // the push-ups were answered, so testsDone is 1.
  expect(current().fitnessAssessment).toMatchObject({
    pushups: { count: 0 },
    result: { startingLoadMultiplier: 0.8, testsDone: 1 },
  });
});

it('tells when the time for standing up is over, and writes down how long a plank was held', async () => {
  await openInApp(<FitnessCheckScreen />);
  // The clock is faked after the app has opened, because opening is awaited and needs real timers.
  vi.useFakeTimers();
  press('Skip this test');
  press('Start 30 s');
  // 29.5 s is still within the 30 s; the next 0.6 s bring it to 30.1 s and past the end.
  act(() => void vi.advanceTimersByTime(29_500));
  expect(screen.queryByText(/Time's up/)).toBeNull();
  act(() => void vi.advanceTimersByTime(600));
  expect(screen.getByText("Time's up! How many times did you stand up?")).toBeTruthy();
  press('One more');
  expect(field('How many times you stood up').value).toBe('1');
  press('Next');
  press('Start timer');
  // Each second has its own act, so React draws between the ticks as it would on a phone.
  for (let second = 0; second < 42; second++) act(() => void vi.advanceTimersByTime(1000));
  press('Stop');
  expect(field('Seconds').value).toBe('42');
});

it('asks nobody for all she has in a pregnancy', async () => {
  const body = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1995,
    goal: 'maintain',
    targetsMode: 'manual',
  } as const;
  await openInApp(<FitnessCheckScreen />, { nutritionBody: { ...body, context: 'pregnancy' } });
  screen.getByText(/paused during pregnancy/);
  // No button at all may be left, so there is no way to start, skip or save a test.
  expect(screen.queryByRole('button')).toBeNull();
});
