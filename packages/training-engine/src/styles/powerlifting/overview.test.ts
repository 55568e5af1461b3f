/*
 * Runs powerliftingOverview as a whole: settings, profile fields and a log go in, and attempts,
 * phase, max tests and weak points are checked. A helper fills in an intermediate lifter with a
 * fixed history of three lifts, so that a test names just what it changes. The dates of sets,
 * requests and the meet are counted from one fixed NOW, which keeps phases and deadlines the same
 * on each run.
 */
import type { PowerliftingSettings, SetEvent, TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { activeWeakPoints, type PowerliftingOverview, powerliftingOverview } from './overview';

const NOW = '2026-03-10T12:00:00.000Z';
const inDays = (days: number) => daysAfter(NOW, days);

const IDS = { squat: 'barbell_squat', bench: 'barbell_bench', deadlift: 'barbell_deadlift' };
/** Fourteen days of each lift, the last one five days ago, which show these maxes. */
const historyOf = (maxes: Partial<Record<keyof typeof IDS, number>>): SetEvent[] =>
  (['squat', 'bench', 'deadlift'] as const).flatMap((lift) => {
    const loadKg = maxes[lift];
    if (loadKg === undefined) return [];
    // A max of 200 kg gives sets of 184.4 kg, which the estimate turns back into 200. The days lie
    // four apart, from 5 to 57 days ago.
    return Array.from({ length: 14 }, (_, day) =>
      testSet({
        exerciseId: IDS[lift],
        occurredAtUtc: inDays(-5 - day * 4),
        reps: 2,
        rpe: 9,
        loadKg: loadKg * 0.922,
      }),
    );
  });
const HISTORY = historyOf({ squat: 200, bench: 130, deadlift: 230 });

const overview = (
  powerlifting: PowerliftingSettings = {},
  fields: Partial<TrainingProfile> = {},
  events = HISTORY,
): PowerliftingOverview =>
  powerliftingOverview({
    profile: { ...createDefaultProfile(), experience: 'intermediate', ...fields, powerlifting },
    events,
    now: NOW,
  });
const care = (
  areas: NonNullable<TrainingProfile['careMode']>['areas'],
  plan: 'careFirst' | 'alongside',
): Partial<TrainingProfile> => ({
  careMode: {
    enabled: true,
    areas,
    stages: {},
    stageStartedAtUtc: {},
    plan,
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    acknowledgedAtUtc: NOW,
    screenedAtUtc: NOW,
    startedAtUtc: NOW,
  },
});
const meet = { dateUtc: inDays(20), federation: 'ipf' } as const;

describe('attempts and their total', () => {
  const thirds = ({ attempts }: PowerliftingOverview) => [
    attempts.squat?.third,
    attempts.bench?.third,
    attempts.deadlift?.third,
  ];

  it('come from the log', () => {
    // 102.5 % of each max, down to 2.5 kg.
    const plan = overview();
    expect(plan.estimates.squat).toMatchObject({ e1rmKg: 200, source: 'history', sessions: 14 });
    expect(thirds(plan)).toEqual([205, 132.5, 235]);
    expect(plan.totalKg).toBe(572.5);
  });

  it('follow the goals, the care and the plates of the lifter', () => {
    // The goal replaces the 205 kg of the squat, although it is below the max of 200 kg.
    expect(thirds(overview({ meet: { ...meet, goals: { squat: 190 } } }))).toEqual([190, 132.5, 235]);
    expect(overview({}, { birthYear: 1960 }).attempts.squat?.kind).toBe('first');
    const equipment = { ...createDefaultEquipment(), incrementsKg: { barbell: 5 } };
    const profile = { ...createDefaultProfile(), experience: 'intermediate' } as const;
    // In steps of 5 kg the 133.25 kg of the bench goes down to 130, and the 235.75 kg of the
    // deadlift still to 235.
    expect(thirds(powerliftingOverview({ profile, events: HISTORY, now: NOW, equipment }))).toEqual([
      205, 130, 235,
    ]);
  });

  it('make no total while a lift is missing, but for a meet of the bench alone', () => {
    expect(overview({}, {}, historyOf({ squat: 200, deadlift: 230 })).totalKg).toBeUndefined();
    const benchOnly = overview({ meet: { ...meet, benchOnly: true } }, {}, historyOf({ bench: 130 }));
    expect(benchOnly.totalKg).toBe(132.5);
  });
});

it('is in one phase from morning to night', () => {
  const profile = { ...createDefaultProfile(), timezone: 'Africa/Cairo', powerlifting: { meet } };
  // Cairo is two hours ahead of UTC in March: these are 00:30 and 23:30 on the 23rd, then 00:30 on
  // the 24th. By its UTC date the first would still be the 22nd, eight days before the meet.
  const phases = ['2026-03-22T22:30', '2026-03-23T21:30', '2026-03-23T22:30'].map(
    (at) => powerliftingOverview({ profile, events: HISTORY, now: `${at}:00.000Z` }).block.phase,
  );
  // Seven days are left on the 23rd.
  expect(phases).toEqual(['taper', 'taper', 'taper']);
});

describe('care', () => {
  it.each(['careFirst', 'alongside'] as const)('pauses the way to a meet that it rules out (%s)', (plan) => {
    // Care for the knee rules out a competition lift, so that the block falls back to the cycle
    // and says why; care for the jaw rules out none.
    expect(overview({ meet }, care(['knee'], plan)).block).toMatchObject({
      source: 'cycle',
      meetIgnored: 'care',
    });
    expect(overview({ meet }, care(['jaw'], plan)).block).toMatchObject({ source: 'meet', phase: 'peak' });
  });
});

describe('max tests', () => {
  const requested = { testRequestedAtUtc: inDays(-3), spotter: true };
  const single = { mode: 'single', why: undefined };

  it('are due once asked for, until they are done', () => {
    // Done after the request of three days ago, so that it settles the squat and leaves the other
    // two due.
    const heavySingle = testSet({
      exerciseId: IDS.squat,
      occurredAtUtc: inDays(-1),
      reps: 1,
      rpe: 10,
      loadKg: 205,
    });
    // An undefined entry counts as absent for toEqual, so that {} means no lift has a test due.
    expect(overview().maxTest.pending).toEqual({});
    expect(overview(requested).maxTest.pending).toEqual({ squat: single, bench: single, deadlift: single });
    expect(overview(requested, {}, [...HISTORY, heavySingle]).maxTest.pending).toEqual({
      bench: single,
      deadlift: single,
    });
  });

  it('wait while a meet is counted down to', () => {
    expect(overview({ ...requested, meet }).maxTest.pending).toEqual({});
  });

  it('need something that catches the bar', () => {
    const { kit, modes } = overview({ ...requested, spotter: false }).maxTest;
    // With no spotter and no equipment given, nothing catches the bar; the deadlift needs nothing
    // of the kind and keeps its single.
    expect(kit).toEqual({ benchSafe: false, squatSafe: false });
    expect(modes).toMatchObject({ squat: { why: 'no_safeties' }, deadlift: single });
  });

  it.each<[string, Partial<TrainingProfile>]>([
    ['beginner', { experience: 'beginner' }],
    ['older', { birthYear: 1960 }],
    ['care', care(['jaw'], 'careFirst')],
    ['care', care(['hernia'], 'alongside')],
  ])('are blocked: %s', (blocker, fields) => {
    expect(overview(requested, fields).maxTest).toMatchObject({ blocker, pending: {} });
    // toMatchObject lets an empty object match one with more keys, so that the squat is looked at
    // by itself.
    expect(overview(requested, fields).maxTest.pending.squat).toBeUndefined();
  });
});

it('keeps the last weak point of a lift that has not ended', () => {
  const point = { lift: 'squat', source: 'user' } as const;
  // The hole comes last for the squat but ended yesterday, so it must be dropped before the last
  // one is chosen; of the other two, lockout follows mid. The bench has a day left.
  const weakPoints: PowerliftingSettings['weakPoints'] = [
    { ...point, region: 'mid' },
    { ...point, region: 'lockout' },
    { ...point, region: 'hole', untilUtc: inDays(-1) },
    { ...point, lift: 'bench', region: 'off_chest', untilUtc: inDays(1) },
  ];
  expect(activeWeakPoints({ weakPoints }, NOW)).toEqual({ squat: 'lockout', bench: 'off_chest' });
});
