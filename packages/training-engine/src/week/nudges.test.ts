/*
 * Checks when pickDailyNudge offers a walk, when it offers mobility and when it offers nothing, in
 * one table of cases. Each row lays a few changes over a neutral rest day, so those changes alone
 * decide the outcome. The clock isn't read: the dates all derive from one fixed day.
 */
import { shiftDate } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { pickDailyNudge } from './nudges';

type Today = Parameters<typeof pickDailyNudge>[0];

const today = '2026-03-08';
const walkShown = { day: today, kind: 'post_lift_walk' } as const;
const progress: Today['progress'] = {
  days: {},
  cardioMinutes: { done: 0, target: 150 },
  mobility: { done: 0, target: 1 },
};
const lifted = { ...progress, days: { [today]: { lift: true, cardio: false, mobility: false } } };

/**
 * Offers of mobility that got no answer. From 6 days ago the day is 2026-03-02, later than the
 * limit of 2026-03-01, so it still blocks; from 7 days ago it is the limit itself, and the strict
 * comparison lets the offer return.
 */
const passedBy = (...daysAgo: readonly number[]): Today['history'] =>
  daysAgo.map((days) => ({ day: shiftDate(today, -days), kind: 'rest_day_mobility' }));

it.each<[string, Partial<Today>, string | undefined]>([
  ['after lifting', { progress: lifted }, 'post_lift_walk'],
  ['with enough cardio', { progress: { ...lifted, cardioMinutes: { done: 150, target: 150 } } }, undefined],
  ['on a free day', {}, 'rest_day_mobility'],
  ['with enough mobility', { progress: { ...progress, mobility: { done: 1, target: 1 } } }, undefined],
  ['before lifting', { todayKind: 'lift' }, undefined],
  ['before care', { todayKind: 'care' }, undefined],
  ['on a day that has its mobility', { todayKind: 'mobility' }, undefined],
  ['while the offer stands', { progress: lifted, history: [walkShown] }, 'post_lift_walk'],
  ['after another offer', { history: [walkShown] }, undefined],
  ['after the answer', { progress: lifted, history: [{ ...walkShown, outcome: 'dismissed' }] }, undefined],
  ['after one without an answer', { history: passedBy(6) }, undefined],
  ['a week after it', { history: passedBy(12, 7) }, 'rest_day_mobility'],
  ['during a workout', { active: true }, undefined],
  ['to who wants none', { mix: { nudges: false } }, undefined],
])('%s offers what fits', (_case, changes, kind) => {
  const day: Today = {
    mix: { nudges: true },
    active: false,
    history: [],
    today,
    todayKind: 'rest',
    progress,
  };
  // No nudge is null, which the optional chain turns into the undefined of the table.
  expect(pickDailyNudge({ ...day, ...changes })?.kind).toBe(kind);
});
