/*
 * Tests the two functions that turn assessments of strength into advice: one recommends something
 * across exercises, the other proposes a single change to the program. The fixed dates lie 13 and
 * 14 days before `NOW`, on either side of the two weeks that must pass before a recovery prompt or
 * another change. Cases vary a shared assessment or plateau, so a row shows just what differs.
 */
import { expect, it, test } from 'vitest';
import type { PerformanceStatus } from '../strength/assessment';
import { assessProgressRecommendations, proposeProgramAdjustment } from './proposals';

const NOW = '2026-03-15T10:00:00.000Z';
const DAYS_AGO_13 = '2026-03-02T10:00:00.000Z';
const DAYS_AGO_14 = '2026-03-01T10:00:00.000Z';

const assessed = (status: PerformanceStatus) => ({
  status,
  exposures: 5,
  spanDays: 28,
  change: null,
  slopePerDay: null,
  confidence: 'low' as const,
  reasons: [{ code: status }],
});

it('asks about recovery once when much stalls, else about the logging of two exercises', () => {
  const recommend = (lastRecoveryPromptUtc?: string, ...statuses: PerformanceStatus[]) =>
    assessProgressRecommendations({
      assessments: statuses.map((status, index) => ({
        exerciseId: `e${index}`,
        assessment: assessed(status),
      })),
      now: NOW,
      lastRecoveryPromptUtc,
    });
  const flat = 'possiblePerformancePlateau';
  // Three of the four exercises stall or decline: e0, e2 and e3.
  const wide = [flat, 'improving', 'performanceDecline', flat] as const;

  // The last prompt is too recent, so single exercises are reviewed instead, and just the first
  // two of the three.
  expect(recommend(DAYS_AGO_13, ...wide)).toEqual([
    {
      id: 'performance-review-e0',
      category: 'training',
      exerciseIds: ['e0'],
      reasons: [{ code: flat }],
      action: 'reviewLogging',
    },
    expect.objectContaining({ id: 'performance-review-e2' }),
  ]);
  // From 14 days on, one question about recovery replaces the reviews and names the three
  // exercises.
  expect(recommend(DAYS_AGO_14, ...wide)).toEqual([
    {
      id: 'recovery-wide-performance-v1',
      category: 'recovery',
      exerciseIds: ['e0', 'e2', 'e3'],
      reasons: [{ code: 'RECOVERY_CONTEXT_CHECKIN' }],
      action: 'recoveryCheckIn',
    },
  ]);
  // A second decline turns the question into advice for a lighter week.
  expect(recommend(undefined, ...wide, 'performanceDecline')[0]?.action).toBe('considerLighterWeek');
  expect(recommend(undefined, 'improving', 'notComparable')).toEqual([]);
});

/**
 * Unchanged, this gives one more set; the rows below alter a field or two.
 */
const plateau = {
  now: NOW,
  adherence: 0.9,
  fatigueHigh: false,
  assessment: assessed('possiblePerformancePlateau'),
  belowTarget: true,
  weeklySets: 12,
};

// After the change come the kind, the difference in weekly sets and the days until the next look.
// A third of 12 sets is 4, and with 2 sets one whole set still goes. Low adherence wins over
// fatigue, and a change made 13 days ago holds back even that.
test.each<[string, Partial<typeof plateau> & { lastAdjustmentUtc?: string }, string, number, number]>([
  ['one more set', {}, 'smallVolumeIncrease', 1, 28],
  ['no more sets on top of a few', { weeklySets: 6 }, 'smallVolumeIncrease', 0, 28],
  ['nothing at the ceiling', { weeklySets: 18 }, 'hold', 0, 28],
  ['nothing at the target', { belowTarget: false }, 'hold', 0, 28],
  ['nothing on progress', { assessment: assessed('improving') }, 'hold', 0, 28],
  ['a third less when tired', { fatigueHigh: true }, 'lighterWeek', -4, 7],
  [
    'a set less at least',
    { assessment: assessed('performanceDecline'), weeklySets: 2 },
    'lighterWeek',
    -1,
    7,
  ],
  ['shorter sessions before all that', { adherence: 0.74, fatigueHigh: true }, 'shorterPlan', 0, 14],
  [
    'nothing so soon after the last change',
    { adherence: 0.5, lastAdjustmentUtc: DAYS_AGO_13 },
    'hold',
    0,
    14,
  ],
  ['a change again after two weeks', { lastAdjustmentUtc: DAYS_AGO_14 }, 'smallVolumeIncrease', 1, 28],
])('proposes %s', (_name, change, kind, weeklySetDelta, reviewDays) => {
  const proposal = proposeProgramAdjustment({ ...plateau, ...change });
  expect(proposal).toMatchObject({ kind, weeklySetDelta, reviewDays });
});
