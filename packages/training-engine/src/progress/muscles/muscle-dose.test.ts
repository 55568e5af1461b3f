/*
 * Puts sample sets through a muscle's weekly dose, its level and the list of undertrained muscles,
 * and compares the results with exact figures. Sets are placed in days back from one fixed moment,
 * which decides the week they fall in. The first half reads the chest from bench sets; the second
 * uses calf raises, with the other muscles' targets at zero so that they have no gap to report.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { benchSet, testSet } from '../../testing/sample-sets.testing';
import { muscleDoseTrends } from './muscle-dose';
import { stimulusLevel } from './stimulus';
import { undertrainedMuscles } from './undertrained-muscles';

const NOW = '2026-03-08T12:00:00.000Z';
const NO_TARGETS = { weeklyTargets: {} };

/** So many bench sets in each week, the oldest first, a session a week. */
const benchWeeks = (counts: readonly number[], fields: Partial<SetEvent> = {}): SetEvent[] =>
  counts.flatMap((count, week) =>
    Array.from({ length: count }, () => benchSet(NOW, 7 * (counts.length - 1 - week) + 1, fields)),
  );
const chestDose = (events: readonly SetEvent[], weeks = 8) =>
  muscleDoseTrends({ events, now: NOW, profile: NO_TARGETS, weeks }).find(({ muscle }) => muscle === 'chest');

describe('the dose of a muscle', () => {
  // The last four weeks must differ from the four before by more than 1 set and more than 15% of
  // the earlier average. From 4 to 6 the change of 2 beats 1; from 10 to 11 the change of 1 stays
  // under 1.5.
  it.each([
    [[4, 4, 4, 4, 6, 6, 6, 6], 6, 'up'],
    [[10, 10, 10, 10, 11, 11, 11, 11], 11, 'flat'],
    [[6, 6, 6, 6, 4, 4, 4, 4], 4, 'down'],
  ])('of %j sets a week', (weekly, recentAvg, direction) => {
    expect(chestDose(benchWeeks(weekly))).toMatchObject({ weekly, recentAvg, direction });
  });

  it('counts a left and a right set as one, and easy sets not at all', () => {
    const left = benchWeeks([0, 0, 0, 4], { side: 'left' });
    const right = benchWeeks([0, 0, 0, 4], { side: 'right' });
    // Four left and four right sets at half a set each make 4.
    expect(chestDose([...left, ...right], 4)?.weekly).toEqual([0, 0, 0, 4]);
    expect(chestDose(benchWeeks([0, 0, 0, 4], { rir: 5 }), 4)?.weekly).toEqual([0, 0, 0, 0]);
  });

  it('lists a muscle with a target that was never trained', () => {
    expect(
      muscleDoseTrends({ events: [], now: NOW, profile: { weeklyTargets: { calves: 9 } } }),
    ).toContainEqual({
      muscle: 'calves',
      weekly: [0, 0, 0, 0, 0, 0, 0, 0],
      recentAvg: 0,
      target: 9,
      level: 'none',
      direction: 'flat',
      isEstimate: true,
    });
  });

  // A level's lower bound belongs to it, but 20 itself is still high.
  it.each([
    [0.4, 'none'],
    [0.5, 'low'],
    [5, 'moderate'],
    [10, 'high'],
    [20, 'high'],
    [20.1, 'veryHigh'],
  ])('of %d sets is called %s', (sets, level) => {
    expect(stimulusLevel(sets)).toBe(level);
  });
});

describe('undertrained muscles', () => {
  const calfRaise = (daysAgo: number) =>
    testSet({
      exerciseId: 'db_calf_raise',
      occurredAtUtc: benchSet(NOW, daysAgo).occurredAtUtc,
      reps: 12,
      sessionId: `session ${daysAgo}`,
    });
  const ask = (events: readonly SetEvent[], more = {}) =>
    undertrainedMuscles({
      events,
      now: NOW,
      profile: { weeklyTargets: { ...ONLY_CALVES, calves: 5 } },
      ...more,
    });
  /** Too small to be missed. */
  const ONLY_CALVES = Object.fromEntries(
    muscleDoseTrends({ events: [], now: NOW, profile: NO_TARGETS }).map(({ muscle }) => [muscle, 0]),
  );
  const days = [1, 4, 8, 11, 15, 18];

  it('are named once there are six sessions in three weeks', () => {
    expect(ask(days.slice(1).map(calfRaise))).toEqual([]);
    // Six sets in three weeks average 2, or 0.4 of the target.
    expect(ask(days.map(calfRaise))).toEqual([
      {
        muscle: 'calves',
        avgSets: 2,
        target: 5,
        gap: 3,
        suggestion: 'focus',
        message: {
          ar: 'السمانة: في آخر ٣ أسابيع المتوسط مجموعتين في الأسبوع، والهدف ٥. نزوّد شوية؟',
          en: 'Over the last 3 weeks, your calves got about 2 sets a week (target 5). Add some?',
        },
      },
    ]);
  });

  it('are named only after three weeks of training, with none of them off', () => {
    const twoWeeks = [1, 3, 5, 8, 10, 12].map(calfRaise);
    expect(ask(twoWeeks)).toEqual([]);
    // Day 21 already lies outside the three weeks, so the oldest of them stays empty although
    // training began earlier; the set on day 20 fills it.
    const afterAnIllness = [...twoWeeks, benchSet(NOW, 21), benchSet(NOW, 28)];
    expect(ask(afterAnIllness)).toEqual([]);
    expect(ask([...afterAnIllness, benchSet(NOW, 20)])).toMatchObject([{ muscle: 'calves', avgSets: 2 }]);
  });

  it('aren’t those of a beginner who did enough since the first workout', () => {
    // Seven sets in the two weeks since the first workout are 3.5 a week, above six tenths of 5.
    // The older bench set moves the start back, and the same seven over three weeks give 2.3.
    const sinceTheFirst = [1, 3, 5, 8, 10, 12, 14].map(calfRaise);
    expect(ask(sinceTheFirst)).toEqual([]);
    expect(ask([...sinceTheFirst, benchSet(NOW, 28)])).toMatchObject([{ muscle: 'calves', avgSets: 2.3 }]);
  });

  it('are those below six tenths of their target that nobody asked to leave out', () => {
    // Nine sets in three weeks average 3, exactly six tenths of 5, which is enough.
    const enough = [...days, 2, 9, 16].map(calfRaise);
    expect(ask(enough)).toEqual([]);
    expect(ask(days.map(calfRaise), { skip: ['calves'] })).toEqual([]);
    expect(ask(days.map(calfRaise), { plannedMuscles: ['chest'] })).toMatchObject([
      { suggestion: 'addToSplit' },
    ]);
  });
});
