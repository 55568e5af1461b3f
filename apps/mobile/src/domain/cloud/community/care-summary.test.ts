import { type CareCheckIn, careSummarySchema } from '@velmo/contracts';
import { newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { carePainTrend, careSummaryFor, careSummaryKey } from './care-summary';

const NOW = '2026-12-23T12:00:00.000Z';
const daysAgo = (days: number, ms = 0): string =>
  new Date(Date.parse(NOW) - days * 86_400_000 + ms).toISOString();
const checkIn = (days: number, painBefore: number, redFlag = false) =>
  ({ atUtc: daysAgo(days), painBefore, redFlag }) as CareCheckIn;

it.each<[string, number[], string | null]>([
  ['three reports say nothing', [5, 4, 3], null],
  ['the last three against the one before', [5, 4, 3, 3], 'better'],
  ['the bound itself counts', [2, 3, 3, 3], 'worse'],
  ['so it does with thirds', [5, 0, 0, 3, 4, 1], 'worse'],
  ['less than one is no change', [3, 3, 3, 4], 'same'],
  ['no more than six count', [10, 3, 3, 3, 3, 3, 3], 'same'],
])('tells how pain moves: %s', (_, pains, trend) => {
  const checkIns = pains.map((pain, index) => checkIn(pains.length - index, pain));
  expect(carePainTrend([...checkIns].reverse(), NOW)).toBe(trend);
});

it('forgets pain of more than 28 days ago', () => {
  const checkIns = [checkIn(29, 9), checkIn(3, 3), checkIn(2, 3), checkIn(1, 3)];
  expect(carePainTrend(checkIns, NOW)).toBeNull();
  expect(carePainTrend([...checkIns, checkIn(28, 9)], NOW)).toBe('better');
});

it('sums up a week of care', () => {
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'alongside',
    sessionsPerWeek: 3,
    sessionMinutes: 15,
    now: daysAgo(5),
  });
  const { profile, ...state } = initialState();
  const session = sampleSession(1);
  const finished = (number: number, finishedAt: string, focus = session.plan.focus) =>
    sampleSession(number, { finishedAt, plan: { ...session.plan, focus } });
  const week = {
    ...state,
    profile: { ...profile, careMode },
    sessions: [
      finished(1, daysAgo(7)),
      finished(2, daysAgo(7, 1)),
      finished(3, daysAgo(2), 'care'),
      finished(4, daysAgo(-1)),
    ],
    careCheckIns: [checkIn(6, 4, true), checkIn(3, 4, true), checkIn(2, 2)],
    feedbackReportedAtUtc: daysAgo(1),
  };
  const summary = careSummaryFor(week, NOW);
  expect(careSummarySchema.parse(summary)).toEqual({
    lastActiveAt: daysAgo(2),
    sessionsThisWeek: 2,
    careSessionsThisWeek: 1,
    painTrend: null,
    redFlag: true,
    redFlagAt: daysAgo(3),
    lastCheckInAt: daysAgo(1),
  });
  expect(careSummaryFor({ ...week, profile }, NOW)).toMatchObject({ redFlag: false, redFlagAt: null });
  expect(careSummaryKey(careSummaryFor(initialState(), NOW))).toBe('[null,0,0,null,false,null,null]');
});
