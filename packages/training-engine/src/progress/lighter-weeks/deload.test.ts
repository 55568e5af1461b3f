/*
 * Checks when a lighter week is suggested, and how one is started and ended. The logs are made by
 * `training`, which repeats a steady pattern back from a fixed moment, while small functions
 * change load, effort or kind by lift and by day. `assess` then asks about such a log for an
 * intermediate lifter, with changes to the profile where a case needs them. The later tests work
 * on the profile alone, with a few sets to show whether the week was used.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { assessDeloadNeed } from './deload-assessment';
import { endDeloadWeek, startDeloadWeek } from './deload-week';

const NOW = '2026-03-30T10:00:00.000Z';
const profile: TrainingProfile = { ...createDefaultProfile(), experience: 'intermediate' };
const LIFTS = ['barbell_bench', 'barbell_squat', 'barbell_deadlift', 'cable_row'];

/** Two workouts a week of ten sets each, spread over the lifts; the fields tell how each one went. */
const training = (
  weeks: number,
  fieldsOf: (lift: string, daysAgo: number) => Partial<SetEvent> & { readonly loadKg?: number } = () => ({}),
  lifts = LIFTS,
) =>
  Array.from({ length: weeks * 2 }, (_, place) => 3.5 * place + 1).flatMap((daysAgo) =>
    Array.from({ length: 12 }, (_, set) => {
      // The lifts take turns, so each workout holds all of them: with four lifts, sets 0, 4 and 8
      // belong to the first.
      const exerciseId = lifts[set % lifts.length] ?? '';
      const occurredAtUtc = daysAfter(NOW, -daysAgo);
      return testSet({
        exerciseId,
        occurredAtUtc,
        reps: 8,
        loadKg: 60,
        rir: 2,
        ...fieldsOf(exerciseId, daysAgo),
      });
    }),
  );
const assess = (
  events: readonly SetEvent[],
  changes: Partial<TrainingProfile> = {},
  feedback?: Parameters<typeof assessDeloadNeed>[0]['feedback'],
) => assessDeloadNeed({ profile: { ...profile, ...changes }, events, now: NOW, feedback });

/**
 * The week itself began seven days before its end, so 20 days ago means a start 27 days ago.
 */
const endedDaysAgo = (days: number): Partial<TrainingProfile> => ({
  deloadWeek: { startsAtUtc: daysAfter(NOW, -days - 7), endsAtUtc: daysAfter(NOW, -days), source: 'user' },
});
/** Loads rise slowly but for the lifts named, which fall. */
const falling =
  (...lifts: string[]) =>
  (lift: string, daysAgo: number) => ({ loadKg: lifts.includes(lift) ? 60 + daysAgo : 100 - daysAgo / 2 });
/** The lifts named were left out for more than two weeks, and are taken up again with less. */
const backWith =
  (...lifts: string[]) =>
  (lift: string, daysAgo: number) => {
    // The other lifts rise, so they give no sign of their own.
    if (!lifts.includes(lift)) return falling()(lift, daysAgo);
    // The warm-ups from day 11.5 to day 22 aren't counted as work. The working sets of these lifts
    // thus stop 25.5 days ago and start again 8 days ago, a gap of 17.5 days.
    return daysAgo > 10 && daysAgo < 25 ? { kind: 'warmup' as const } : { loadKg: daysAgo > 10 ? 100 : 80 };
  };
/**
 * Bench and row keep the load of 60 while the reps in reserve drop from 3 to 1 in the last three
 * weeks; the other lifts get heavier.
 */
const harder = (lift: string, daysAgo: number) =>
  lift === 'barbell_bench' || lift === 'cable_row'
    ? { rir: daysAgo > 21 ? 3 : 1 }
    : { loadKg: 100 - daysAgo / 2 };

describe('the need for a lighter week', () => {
  it.each([
    ['beginner', undefined, 10],
    ['beginner', 1960, 6],
    ['advanced', 1960, 5],
  ] as const)('comes later to a %s born in %s: after %i weeks', (experience, birthYear, weeks) => {
    // Age can only shorten the block: a beginner's 10 weeks become 6 from the age of 60 on, while
    // the 5 of an advanced lifter stay.
    expect(assess([], { experience, ...(birthYear && { birthYear }) }).blockWeeks).toBe(weeks);
  });

  it.each([
    ['a lighter week runs', startDeloadWeek(profile, daysAfter(NOW, -1)), 'active', 'DELOAD_ACTIVE'],
    [
      'the plan has its own',
      { trainingFormula: { periodization: 'rirWave' as const } },
      'none',
      'DELOAD_IN_WAVE',
    ],
    [
      'a meet is near',
      {
        style: 'powerlifting' as const,
        powerlifting: { meet: { dateUtc: daysAfter(NOW, 11), federation: 'ipf' as const } },
      },
      'none',
      'DELOAD_IN_WAVE',
    ],
    ['the last one is near', endedDaysAgo(20), 'none', 'DELOAD_COOLDOWN'],
  ])('is settled when %s', (_, changes, level, code) => {
    // Twelve steady weeks would otherwise count as a long block. The zero shows that the answer
    // came before any weeks were counted.
    expect(assess(training(12), changes)).toMatchObject({ level, hardWeeks: 0, reasons: [{ code }] });
  });

  it('is left to plans that bring lighter weeks, which no week of the calendar has to hold', () => {
    // For 4 days the easy workouts are those 4.5 and 8 days ago. They lie in two different weeks
    // counted back from now, yet within one stretch of seven days.
    const restedDaysAgo = (days: number) =>
      training(12, (lift, daysAgo) =>
        daysAgo > days && daysAgo < days + 7
          ? { rir: 4 }
          : falling('cable_row', 'barbell_bench')(lift, daysAgo),
      );
    const codesAfter = (days: number, changes?: Partial<TrainingProfile>) =>
      assess(restedDaysAgo(days), changes).reasons.map(({ code }) => code);
    expect(codesAfter(4)).toEqual(['DELOAD_IN_WAVE']);
    expect(codesAfter(25)).toEqual(['DELOAD_IN_WAVE']);
    // Fifty days leave seven hard weeks, more than the six of the block, and two lifts are
    // falling.
    expect(codesAfter(50)).toContain('DELOAD_RECOMMENDED');
    // With an effort of the user's own the default wave no longer settles the matter, so the 21
    // days after a lighter week do.
    expect(codesAfter(4, { trainingFormula: { targetRir: 2 } })).toEqual(['DELOAD_COOLDOWN']);
  });

  it('is seen also in somebody who always stops early', () => {
    const careful = training(12, (lift, daysAgo) => ({
      ...falling('cable_row', 'barbell_bench')(lift, daysAgo),
      rir: 4,
    }));
    // Since every set is easy, easy weeks are usual here and don't hold the suggestion back. They
    // still limit the hard weeks: the last easy day was yesterday, which makes 0. Two falling
    // lifts and low energy are enough without a long block.
    expect(assess(careful, { experience: 'beginner', birthYear: 1960 }, { energy: 'low' })).toMatchObject({
      level: 'recommended',
      hardWeeks: 0,
    });
  });

  it('counts hard weeks back from now, at most since the last lighter one', () => {
    // The workouts 22 and 25.5 days ago hold nothing but warm-ups, so the fourth week back is
    // empty and the run stops at 3.
    const easyWeek = training(8, (_, daysAgo) => (daysAgo > 21 && daysAgo < 28 ? { kind: 'warmup' } : {}));
    expect(assess(easyWeek).hardWeeks).toBe(3);
    const easySets = training(8, (_, daysAgo) => (daysAgo > 21 && daysAgo < 28 ? { rir: 4 } : {}));
    // Here the sets do count as work, and it is the easy stretch 22 days ago that limits the run:
    // 22 days are 3 full weeks. The user's own effort keeps the default wave from answering first.
    expect(assess(easySets, { trainingFormula: { targetRir: 2 } }).hardWeeks).toBe(3);
    // A log from elsewhere tells of it by the loads alone.
    const lighterLoads = training(8, (_, daysAgo) => ({
      source: 'imported',
      rir: null,
      loadKg: daysAgo > 21 && daysAgo < 28 ? 52.5 : 60,
    }));
    expect(assess(lighterLoads, { trainingFormula: { targetRir: 2 } }).hardWeeks).toBe(3);
    expect(assess(training(8)).hardWeeks).toBe(8);
    // 22 days are just past the 21 in which nothing is suggested, and they hold 3 full weeks.
    expect(assess(training(8), endedDaysAgo(22)).hardWeeks).toBe(3);
    // Two weeks of training are fewer than the three needed to judge by.
    expect(assess(training(2)).reasons).toEqual([{ code: 'NOT_ENOUGH_COMPARABLE_DATA' }]);
  });

  it.each([
    ['nothing', 'none', [], training(5, falling())],
    ['one falling lift', 'none', ['performanceDecline'], training(5, falling('cable_row'))],
    ['two', 'consider', ['performanceDecline'], training(5, falling('cable_row', 'barbell_bench'))],
    ['two that were out for weeks', 'none', [], training(5, backWith('cable_row', 'barbell_bench'))],
    ['the same loads felt harder', 'consider', ['effortDrift'], training(5, harder)],
    ['a long block', 'consider', ['longBlock'], training(7, falling())],
    [
      'a long block with a falling lift',
      'recommended',
      ['longBlock', 'performanceDecline'],
      training(7, falling('cable_row')),
    ],
  ])('after %s is "%s"', (_, level, signals, events) => {
    // Five weeks stay below the block of six, so the first rows rest on performance alone. One
    // falling lift weighs 0.5 and isn't enough, two weigh 1, and so does drift on two lifts. Seven
    // weeks make a long block, which with a single falling lift is enough to recommend.
    expect(assess(events)).toMatchObject({ level, signals });
  });

  it('is urged by lifts that stand still only where few others rise', () => {
    // Lifts that aren't named keep the same load and effort throughout, which is a standstill.
    const standing =
      (...rising: string[]) =>
      (lift: string, daysAgo: number) =>
        rising.includes(lift) ? { loadKg: 100 - daysAgo / 2 } : {};
    expect(assess(training(9, standing('barbell_bench')))).toMatchObject({
      level: 'recommended',
      signals: ['longBlock', 'manyPlateaus'],
    });
    // Six lifts allow a closer test of the balance: with two rising and four standing it still
    // counts as a standstill, with three of each it no longer does.
    const lifts = [...LIFTS, 'lat_pulldown', 'leg_press'];
    expect(assess(training(9, standing('barbell_bench', 'barbell_squat'), lifts))).toMatchObject({
      level: 'recommended',
    });
    expect(assess(training(9, standing('barbell_bench', 'barbell_squat', 'leg_press'), lifts))).toMatchObject(
      { level: 'consider', signals: ['longBlock'] },
    );
  });

  it('never comes from a tired day alone, which adds to other signs', () => {
    const tired = { poorSleepNights: 2, energy: 'low' as const };
    expect(assess(training(5, falling()), {}, tired)).toMatchObject({
      level: 'none',
      signals: ['poorSleep', 'lowEnergy'],
      reasons: [{ code: 'DELOAD_NOT_NEEDED' }],
    });
    // One falling lift weighs 0.5, which asks for nothing by itself but does together with
    // tiredness.
    expect(assess(training(5, falling('cable_row')), {}, tired).level).toBe('consider');
    // Here every lift rises, and it is the long block that tiredness adds to.
    expect(assess(training(7, falling()), {}, tired).level).toBe('recommended');
  });

  it('doesn’t come from a long break, after which everything is harder', () => {
    const weaker = (_: string, daysAgo: number) => (daysAgo > 16 ? { rir: 3 } : { rir: 1, loadKg: 54 });
    const trained = training(8, weaker);
    // The times are compared as text, which works because they share one format in UTC. What goes
    // are the workouts from 18.5 to 32.5 days ago, leaving a gap between day 36 and day 15.
    const isOff = ({ occurredAtUtc }: SetEvent) =>
      occurredAtUtc < daysAfter(NOW, -16) && occurredAtUtc > daysAfter(NOW, -36);
    // Without the gap, the same sets are eight hard weeks in which the lifts got worse.
    expect(assess(trained).level).toBe('recommended');
    // With it, only the sets since the return are judged, and those are alike.
    expect(assess(trained.filter((set) => !isOff(set)))).toMatchObject({ level: 'none', signals: [] });
  });

  it('is told with its reasons in both languages', () => {
    const { message, reasons, driftExerciseIds } = assess(training(11, harder), {}, { energy: 'low' });
    expect(message.ar).toBe(
      'بقالك ١١ أسبوع تمرين من غير تخفيف. نفس الأوزان بقت أصعب في بنش بار مستوي وسحب أرضي كيبل. طاقتك قليلة النهارده. أسبوع تخفيف (نص المجموعات، ووزن أخف بحوالي ١٠٪) بيساعد قوتك وطاقتك يرجعوا من غير ما تخسر عضل. القرار ليك.',
    );
    // Eleven weeks are few enough to be told as a number, and two lifts few enough to be named.
    expect(message.en).toMatch(
      /^Signs of tiredness: 11 weeks without a lighter one, the same weights feel harder on Barbell bench press and Seated cable row, little energy today\. A lighter week/,
    );
    // The names of the signals are put in capitals as they are, without a separator between their
    // words.
    expect(reasons.map(({ code }) => code)).toEqual([
      'DELOAD_RECOMMENDED',
      'DELOAD_SIGNAL_LONGBLOCK',
      'DELOAD_SIGNAL_EFFORTDRIFT',
      'DELOAD_SIGNAL_LOWENERGY',
    ]);
    expect(driftExerciseIds).toEqual(['barbell_bench', 'cable_row']);
  });

  it('takes loads a hundredth higher as the same, and more as progress', () => {
    // The load replaces the one from `harder` for all lifts, while the effort of bench and row
    // still rises. A step from 100 to 101 counts as the same weight felt harder, one to 102 as
    // progress.
    const raised = (percent: number) =>
      assess(
        training(5, (lift, daysAgo) => ({
          ...harder(lift, daysAgo),
          loadKg: daysAgo > 21 ? 100 : 100 + percent,
        })),
      ).driftExerciseIds;
    expect(raised(1)).toContain('cable_row');
    expect(raised(2)).toEqual([]);
  });
});

describe('a lighter week', () => {
  const started = startDeloadWeek(profile, NOW, 'coach_ai');
  // About an hour after the start, so it lies within the lighter week.
  const set = testSet({ exerciseId: 'barbell_bench', occurredAtUtc: daysAfter(NOW, 0.05), reps: 5 });

  it('lasts seven days', () => {
    expect(started).toEqual({
      ...profile,
      preferenceVersion: 2,
      deloadWeek: { startsAtUtc: NOW, endsAtUtc: '2026-04-06T10:00:00.000Z', source: 'coach_ai' },
    });
  });

  it('leaves no trace when it ends unused on its first day', () => {
    const soon = daysAfter(NOW, 0.1);
    // The week is gone, but the version has gone up twice: once at the start and once at the end.
    expect(endDeloadWeek(started, soon)).toEqual({ ...profile, preferenceVersion: 3 });
    const deleted = { ...set, revision: 2, deletedAtUtc: soon, recordedAtUtc: soon };
    // A set that was deleted later doesn't count as use.
    expect(endDeloadWeek(started, soon, [set, deleted]).deloadWeek).toBeUndefined();
    // One completed set is enough to keep the week on record, with the earlier end.
    expect(endDeloadWeek(started, soon, [set]).deloadWeek?.endsAtUtc).toBe(soon);
    // After a full day the week counts as used even without a set.
    expect(endDeloadWeek(started, daysAfter(NOW, 1)).deloadWeek?.endsAtUtc).toBe(daysAfter(NOW, 1));
  });

  it('ends only while it runs', () => {
    // The very same profile comes back, so the version doesn't go up for nothing.
    expect(endDeloadWeek(profile, NOW)).toBe(profile);
    // The end itself no longer belongs to the week, so exactly seven days later there is nothing
    // left to end.
    expect(endDeloadWeek(started, daysAfter(NOW, 7))).toBe(started);
  });
});
