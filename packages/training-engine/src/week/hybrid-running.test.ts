/*
 * Checks how a week of running is laid around lifting days, how many minutes it gets, and what a
 * preset changes in a profile. Small helpers fill in a full request, so a case names just the
 * fields it is about. Layout cases compare whole weeks, Sunday first; volume cases feed logged
 * runs in and compare some fields of the result. The last test feeds planned minutes back in as
 * runs, so each week's figure rests on those before it.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { daysAfter, testSet } from '../testing/sample-sets.testing';
import { hybridProfilePatch, hybridRunVolume, planHybridWeek } from './hybrid-running';

const NOW = '2026-03-08T12:00:00.000Z';
/**
 * Turns each day into one string: '' without a run, the kind of run on a free day, and kind plus
 * order on a lifting day.
 */
const week = (request: Partial<Parameters<typeof planHybridWeek>[0]>) =>
  planHybridWeek({
    liftDays: [0, 2, 4],
    runDays: 2,
    experience: 'advanced',
    now: NOW,
    focus: 'balanced',
    ...request,
  }).map(({ run, order }) => [run, order].filter(Boolean).join(' '));

// In the first case a hard run fits only on Friday, as any other free day is the eve of a leg day
// and costs 20. The best such week, long on Wednesday between two leg days, costs 16.6; going
// without costs 10 + 2 + 0.6 = 12.6 and wins. With six lifting days only Saturday is free, so the
// two runs left over go on Sunday and Monday as easy ones.
it.each<[object, string[]]>([
  // No long run on legs that have squatted the day before, while another day is free.
  [{}, ['', '', '', 'easy', '', '', 'long']],
  [{ runDays: 3 }, ['', 'easy', '', 'easy', '', '', 'long']],
  [{ runDays: 3, focus: 'run' }, ['', 'long', '', 'easy', '', 'quality', '']],
  [{ experience: 'beginner' }, ['', '', '', 'easy', '', '', 'long']],
  // Heavy legs find no long run on their eve, nor a hard one anywhere.
  [{ liftDays: [0, 1, 3, 4], focus: 'strength' }, ['', '', 'easy', '', '', 'long', '']],
  [{ liftDays: [1, 4], runDays: 3 }, ['long', '', '', 'easy', '', 'quality', '']],
  // The long run has the day with rest around it, and no leg day on both its sides while there is another.
  [{ liftDays: [1, 4] }, ['', '', 'quality', '', '', '', 'long']],
  [{ liftDays: [1, 2, 4] }, ['long', '', '', '', '', 'quality', '']],
  // Of two days that are as good for the legs it has the free one.
  [{ liftDays: [0, 3], runDays: 3, focus: 'run' }, ['', '', 'easy', '', 'quality', '', 'long']],
  [{ liftDays: [1, 4], runDays: 4, focus: 'run' }, ['long', '', 'easy', 'easy', '', 'quality', '']],
  [
    { liftDays: [0, 1, 2, 3, 4, 5], runDays: 3, focus: 'run' },
    ['easy runFirst', 'easy runFirst', '', '', '', '', 'long'],
  ],
  [{ runDays: 0 }, ['', '', '', '', '', '', '']],
  [{ runDays: 1 }, ['', '', '', '', '', '', 'easy']],
])('with %j runs on %j', (request, runs) => {
  expect(week(request)).toEqual(runs);
});

// Seven is clamped to five. Four days are free, so the fifth run lands on a lifting day.
it('places at most five runs', () => {
  expect(week({ runDays: 7 }).filter(Boolean)).toHaveLength(5);
});

/**
 * The changes are spread last, so they can replace the date or duration worked out here.
 */
const run = (daysAgo: number, minutes: number, changes: Partial<SetEvent> = {}) =>
  testSet({
    exerciseId: 'outdoor_run',
    userId: 'me',
    kind: 'cardio',
    occurredAtUtc: daysAfter(NOW, -daysAgo),
    durationSeconds: minutes * 60,
    ...changes,
  });
const volume = (events: SetEvent[], request: Partial<Parameters<typeof hybridRunVolume>[0]> = {}) =>
  hybridRunVolume({ events, userId: 'me', now: NOW, experience: 'intermediate', runDays: 3, ...request });
/**
 * Ages of 1, 8 and 15 days fall into three successive weeks of seven days, counted back from NOW.
 */
const weeks = [run(1, 100), run(8, 90), run(15, 80)];
/** Three outings of six runs of two minutes, with as long a walk after each. */
const withWalks = [1, 3, 5].flatMap((daysAgo) =>
  Array.from({ length: 6 }, () => run(daysAgo, 2, { sessionId: `run ${daysAgo}` })),
);

// The steady runner goes from 100 to 110 minutes. Fifteen percent is under the least hard run, so
// that gets 20; of the other 90 the long run takes 1.6 parts in 2.6, rounded to 55, and 35 are
// left. In the lighter week 110 * 0.8 = 88 becomes 90.
it.each<[string, SetEvent[], object, object]>([
  [
    'a beginner',
    [],
    { experience: 'beginner', runDays: 2 },
    { weeklyMinutes: 60, longRunMinutes: 35, qualityMinutes: 0, easyRunMinutes: 25 },
  ],
  [
    'a steady runner',
    weeks,
    {},
    { weeklyMinutes: 110, longRunMinutes: 55, qualityMinutes: 20, easyRunMinutes: 35 },
  ],
  [
    'a beginner who still walks between the runs',
    withWalks,
    { experience: 'beginner' },
    { lastWeekMinutes: 87, weeklyMinutes: 85 },
  ],
  [
    'a beginner who has run without a break since',
    [...withWalks, run(0.5, 20)],
    { experience: 'beginner' },
    { lastWeekMinutes: 107, weeklyMinutes: 120 },
  ],
  [
    'a lighter week',
    weeks,
    { weeksIn: 3 },
    { weeklyMinutes: 90, longRunMinutes: 45, qualityMinutes: 20, easyRunMinutes: 25 },
  ],
  ['somebody who did one run of a first week', [run(1, 20)], {}, { weeklyMinutes: 60 }],
  ['somebody who has not run for weeks', [], { weeksIn: 3 }, { weeklyMinutes: 60, downWeek: false }],
  [
    'somebody with pain',
    [run(1, 100, { painReported: true }), ...weeks.slice(1)],
    {},
    { weeklyMinutes: 80, longRunMinutes: 35, qualityMinutes: 0, easyRunMinutes: 25 },
  ],
  [
    'somebody with pain last week',
    [weeks[0] as SetEvent, run(8, 90, { painReported: true })],
    {},
    { weeklyMinutes: 110 },
  ],
  ['a return after a weak week', [run(1, 60), run(8, 200)], {}, { weeklyMinutes: 175 }],
  [
    'bouts of different lengths',
    [run(1, 10, { sessionId: 'one' }), run(1, 60, { sessionId: 'one' })],
    {},
    { lastWeekMinutes: 70 },
  ],
  [
    'runs with walking breaks',
    Array.from({ length: 6 }, () => run(1, 2, { sessionId: 'one' })),
    {},
    { lastWeekMinutes: 29 },
  ],
  [
    'two runs that are long enough',
    [run(1, 95)],
    { runDays: 2 },
    { weeklyMinutes: 95, longRunMinutes: 75, qualityMinutes: 20 },
  ],
  ['much running', [run(1, 250)], { runDays: 5 }, { weeklyMinutes: 240 }],
  [
    'much running of an expert',
    [run(1, 250)],
    { experience: 'advanced', runDays: 5 },
    { weeklyMinutes: 275 },
  ],
  [
    'more running than three runs should hold',
    [run(1, 250)],
    { experience: 'advanced' },
    { weeklyMinutes: 175, longRunMinutes: 90, qualityMinutes: 25, easyRunMinutes: 60 },
  ],
  ['a single run that was endless', [run(1, 250)], { runDays: 1 }, { longRunMinutes: 90 }],
])('gives %s the next week', (_case, events, request, expected) => {
  // Fields that a case leaves out aren't compared.
  expect(volume(events, request)).toMatchObject(expected);
});

it('keeps what the user has chosen, as far as the preset allows', () => {
  const chosen = (scheduledWeekdays: number[], trainingMix?: object) =>
    hybridProfilePatch('hybrid_balanced', { scheduledWeekdays, ...(trainingMix && { trainingMix }) }, NOW);
  expect(chosen([0, 1, 2, 3, 4]).scheduledWeekdays).toHaveLength(3);
  // Two chosen days are fewer than the preset's three, so its usual days replace them.
  expect(chosen([1, 5]).scheduledWeekdays).toEqual([0, 2, 4]);
  // The preset's run days are written over the saved mix, while the warm-up stays as saved.
  expect(chosen([], { warmupMinutes: 9, cardioDaysPerWeek: 1 }).trainingMix).toMatchObject({
    warmupMinutes: 9,
    cardioDaysPerWeek: 2,
  });
});

it('grows over the months of who runs what is planned, over a missed week too', () => {
  const weekly = (missed?: number): number[] => {
    const events: SetEvent[] = [];
    return Array.from({ length: 13 }, (_, weeksIn) => {
      const now = daysAfter(NOW, 7 * weeksIn);
      // Asked before this week's run is added, so the plan sees earlier weeks only.
      const { weeklyMinutes } = volume(events, { now, weeksIn });
      // Three days into its week, the run is four days old at the next request and counts as last
      // week's.
      const ran = run(0, weeklyMinutes, { sessionId: `${weeksIn}`, occurredAtUtc: daysAfter(now, 3) });
      if (weeksIn !== missed) events.push(ran);
      return weeklyMinutes;
    });
  };
  // After the lighter 60 growth resumes from the 70 before it: 70 * 1.1 = 77, rounded to 75.
  expect(weekly()).toEqual([60, 65, 70, 60, 75, 85, 95, 85, 105, 115, 125, 110, 140]);
  // The week after the missed one starts from 80% of the best: 85 * 0.8 * 1.1 is about 75. It
  // isn't lightened further, since no run last week already counts as rest.
  expect(weekly(6)).toEqual([60, 65, 70, 60, 75, 85, 95, 75, 85, 95, 105, 95, 115]);
});
