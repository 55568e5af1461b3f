import { expect, it } from 'vitest';
import { trainingDays } from './workout';

it('counts no more training days than there are days', () => {
  const title = { ar: 'رجل', en: 'Legs' };
  const workouts = Array.from({ length: 32 }, (_, day) => ({
    title,
    completedAt: '2026-03-01T10:00:00Z',
    localDate: `day ${day % 31}`,
  }));
  expect([7, 30, 60].map((days) => trainingDays(workouts, days))).toEqual([7, 30, 31]);
});
