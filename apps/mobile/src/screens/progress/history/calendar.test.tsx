// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { sampleSession } from '../../../state/samples';
import { closeApp, openInApp, router } from '../../testing';
import { TrainingCalendar } from './TrainingCalendar';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-05T12:00:00.000Z') });
});
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

const workout = (place: number, startedAt: string, exerciseId: string) => ({
  session: sampleSession(place, { status: 'completed', startedAt }),
  minutes: 51.6,
  sets: 12,
  exercises: [exerciseId],
});
const history = [
  workout(3, '2026-03-04T18:30:00.000Z', 'barbell_squat'),
  workout(2, '2026-03-04T07:00:00.000Z', 'barbell_bench'),
  workout(1, '2026-02-10T18:00:00.000Z', 'barbell_bench'),
];
const press = (name: string | RegExp) => fireEvent.click(screen.getByLabelText(name, { selector: 'button' }));

it('lists the workouts of a day, and leads to each', async () => {
  await openInApp(<TrainingCalendar history={history} />);
  await screen.findByText('March 2026');
  await screen.findByText('1 training day');
  expect(screen.getByLabelText('Next month')).toHaveProperty('disabled', true);
  press(/^Wednesday.* 2 workouts$/);
  const [first, ...others] = await screen.findAllByLabelText(/52 min.* 12 sets$/, { selector: 'button' });
  expect(others).toHaveLength(1);
  if (first) fireEvent.click(first);
  expect(router.push).toHaveBeenCalledWith(`/session-history?id=${history[1]?.session.id}`);
});

it('turns to other months, and shows one muscle alone', async () => {
  await openInApp(<TrainingCalendar history={history} />);
  press('Previous month');
  await screen.findByText('February 2026');
  press('Filter by muscle');
  press('Quads');
  await screen.findByText('No workouts this month');
  press('Next month');
  await screen.findByText('1 training day');
});
