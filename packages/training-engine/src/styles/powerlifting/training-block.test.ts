import type { PowerliftingSettings, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter } from '../../testing/sample-sets.testing';
import { gated, powerliftingSettings } from './settings';
import { type PowerliftingBlock, powerliftingBlock } from './training-block';

const NOW = '2026-03-10T12:00:00.000Z';
const inDays = (days: number) => daysAfter(NOW, days);

const lifter = (fields: Partial<TrainingProfile> = {}): TrainingProfile => ({
  ...createDefaultProfile(),
  experience: 'intermediate',
  ...fields,
});
const careFor = (fields: Partial<NonNullable<TrainingProfile['careMode']>>) => ({
  careMode: {
    enabled: true,
    areas: ['knee'],
    stages: {},
    stageStartedAtUtc: {},
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    acknowledgedAtUtc: NOW,
    screenedAtUtc: NOW,
    startedAtUtc: NOW,
    ...fields,
  } satisfies TrainingProfile['careMode'],
});

describe('powerliftingSettings', () => {
  it('has defaults for those who set nothing', () => {
    const ids = { squat: 'barbell_squat', bench: 'barbell_bench', deadlift: 'barbell_deadlift' };
    const usual = powerliftingSettings(lifter(), NOW);
    expect(usual).toMatchObject({ emphasis: 'powerlifting', dosing: 'rpe', trainingMaxPct: 0.9 });
    expect(usual).toMatchObject({ competitionIds: ids, care: false, settings: {} });
    const beginner = powerliftingSettings(
      lifter({ experience: 'beginner', powerlifting: { trainingMaxPct: 0.9 } }),
      NOW,
    );
    expect(beginner).toMatchObject({ dosing: 'percent', trainingMaxPct: 0.85 });
  });

  it.each<[string, Partial<TrainingProfile>, { care: boolean; strainCare: boolean; gated: boolean }]>([
    ['a knee', careFor({}), { care: true, strainCare: false, gated: false }],
    [
      'a knee, in place of lifting',
      careFor({ plan: 'careFirst' }),
      { care: true, strainCare: false, gated: false },
    ],
    [
      'a cleared hernia',
      careFor({ areas: ['hernia'], herniaClearance: true }),
      { care: true, strainCare: true, gated: true },
    ],
    [
      'a hernia without clearance',
      careFor({ areas: ['hernia'] }),
      { care: false, strainCare: false, gated: false },
    ],
    ['care switched off', careFor({ enabled: false }), { care: false, strainCare: false, gated: false }],
    ['60 years', { birthYear: 1966 }, { care: false, strainCare: false, gated: true }],
  ])('%s', (_name, fields, expected) => {
    const resolved = powerliftingSettings(lifter(fields), NOW);
    expect({ care: resolved.care, strainCare: resolved.strainCare, gated: gated(resolved) }).toEqual(
      expected,
    );
  });
});

describe('powerliftingBlock', () => {
  const blockOf = (
    settings: PowerliftingSettings,
    fields: Partial<TrainingProfile> = {},
    options: { careBlocksMeet?: boolean; deload?: boolean } = {},
  ): PowerliftingBlock => {
    const profile = lifter({ ...fields, powerlifting: settings });
    const resolved = powerliftingSettings(profile, NOW);
    return powerliftingBlock({ resolved, profile, now: NOW, careBlocksMeet: false, ...options });
  };
  const meetIn = (days: number) => ({ meet: { dateUtc: inDays(days), federation: 'ipf' as const } });
  const weekOf = ({ phase, week, weeks }: PowerliftingBlock) => `${phase} ${week}/${weeks}`;

  it.each([
    [100, 'base 2/4', 15],
    [70, 'base 3/4', 10],
    [63, 'deload 0/1', 9],
    [56, 'strength 0/4', 8],
    [29, 'strength 3/4', 5],
    [28, 'peak 0/3', 4],
    [20, 'peak 1/3', 3],
    [5, 'taper 0/1', 1],
    [0.3, 'meet 0/1', 1],
    [-0.5, 'meet 0/1', 0],
  ])('%f days before a meet', (days, week, weeksToMeet) => {
    const block = blockOf(meetIn(days));
    expect(weekOf(block)).toBe(week);
    expect(block).toMatchObject({ source: 'meet', weeksToMeet });
    expect(block.daysToMeet).toBeCloseTo(days, 9);
  });

  it('puts a lighter week before a meet only while it is far', () => {
    expect(weekOf(blockOf(meetIn(40), {}, { deload: true }))).toBe('deload 0/1');
    expect(weekOf(blockOf(meetIn(20), {}, { deload: true }))).toBe('peak 1/3');
  });

  it.each<[string, PowerliftingBlock, PowerliftingBlock['meetIgnored']]>([
    ['it has passed', blockOf(meetIn(-8)), 'past'],
    ['care rules out a lift', blockOf(meetIn(20), {}, { careBlocksMeet: true }), 'care'],
    [
      'an older lifter has not confirmed it',
      blockOf(meetIn(20), { birthYear: 1960 }, { careBlocksMeet: true }),
      'needs_confirmation',
    ],
  ])('does not count down to a meet when %s', (_name, block, meetIgnored) => {
    expect(block).toEqual({ phase: 'base', week: 0, weeks: block.weeks, source: 'cycle', meetIgnored });
  });

  it('rests for a week after a meet, and begins a new cycle', () => {
    const startedAtUtc = inDays(-63);
    const weeks = [-1.5, -6.5, -7.5, -15].map((days) => weekOf(blockOf({ ...meetIn(days), startedAtUtc })));
    expect(weeks).toEqual(['deload 0/1', 'deload 0/1', 'base 0/4', 'base 1/4']);
  });

  it.each<[string, number, Partial<TrainingProfile>, string]>([
    ['5 weeks in', -35, {}, 'strength 1/4'],
    ['after a whole cycle', -77, {}, 'base 0/4'],
    ['an advanced lifter, 5 weeks in', -35, { experience: 'advanced' }, 'strength 2/3'],
    ['an older lifter, 7 weeks in', -49, { birthYear: 1960 }, 'deload 0/1'],
    ['a beginner, 5 weeks in', -35, { experience: 'beginner' }, 'deload 0/1'],
    ['before the start', 10, {}, 'base 0/4'],
  ])('repeats its phases: %s', (_name, days, fields, week) => {
    expect(weekOf(blockOf({ startedAtUtc: inDays(days) }, fields))).toBe(week);
    expect(weekOf(blockOf({}, { ...fields, trainingFormulaStartedAtUtc: inDays(days) }))).toBe(week);
  });
});
