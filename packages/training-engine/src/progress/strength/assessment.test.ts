import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { detectPerformancePlateau, plateauOf } from './assessment';

const START = '2026-01-05T18:00:00.000Z';
const afterDays = (days: number) => daysAfter(START, days);

describe('the trend of an exercise', () => {
  /** Sessions a week apart, each told by the load of its one set of 10. */
  const status = (...loads: number[]) => plateauOf(weekly(loads)).status;

  it('needs five sessions over four weeks', () => {
    const fiveIn = (days: number) =>
      plateauOf([0, 7, 14, 21, days].map((day) => set(day, day < days ? 100 : 101)));
    expect(fiveIn(27)).toEqual({
      status: 'insufficientEvidence',
      exposures: 5,
      spanDays: 27,
      change: null,
      slopePerDay: null,
      confidence: 'low',
      reasons: [{ code: 'NOT_ENOUGH_COMPARABLE_DATA' }],
    });
    expect(fiveIn(28).status).toBe('improving');
    expect(status(100, 100, 100, 100)).toBe('insufficientEvidence');
  });

  it('is a change of more than one rep', () => {
    expect(status(100, 100, 100, 100, 97, 97, 97)).toBe('possiblePerformancePlateau');
    expect(status(100, 100, 100, 103, 103)).toBe('improving');
    expect(status(100, 100, 100, 96, 96)).toBe('performanceDecline');
  });

  it('neither holds nor falls while its best set lies in the latest two sessions', () => {
    expect(status(100, 100, 100, 100, 101)).toBe('improving');
    expect(status(100, 100, 100, 101, 100)).toBe('improving');
    expect(status(100, 104, 100, 90, 90, 105, 90)).toBe('improving');
    const often = Array.from({ length: 15 }, (_, place) => set(3 * place, place === 11 ? 101 : 100));
    expect(plateauOf(often).status).toBe('improving');
    // Between the two nothing is told until the best set is six weeks old.
    expect(status(100, 101, 100, 100, 100)).toBe('insufficientEvidence');
    expect(status(100, 101, 100, 100, 100, 100, 100)).toBe('insufficientEvidence');
    expect(status(100, 101, 100, 100, 100, 100, 100, 100)).toBe('possiblePerformancePlateau');
    // A heavy single says too little for the trend, and is a record all the same.
    const single = { ...set(35, 140), reps: 1 };
    expect(plateauOf([...weekly([100, 100, 100, 100, 100]), single]).status).toBe('improving');
  });

  it('rises for who adds rep by rep at the same load', () => {
    const reps = [9, 10, 10, 11, 11, 12, 12];
    const sets = weekly(reps.map(() => 60)).map((each, week) => ({ ...each, reps: reps[week] ?? 0 }));
    expect(plateauOf(sets).status).toBe('improving');
  });

  it('takes the best set of each session, and a slope that one odd day hardly moves', () => {
    // 60 kg × 10 is a marker of 80 kg, and each week adds 1 kg to it but for the fourth.
    const sessions = weekly([60, 60.75, 61.5, 40, 63]);
    const trend = plateauOf([...sessions, set(0, 30), set(28, 30)], { adherence: 0.8 });
    expect(trend).toMatchObject({ exposures: 5, spanDays: 28, confidence: 'medium' });
    expect(trend.change).toBeCloseTo(1 / 81, 9);
    expect(trend.slopePerDay).toBeCloseTo(1 / 7, 9);
  });
});

it('knows a record of the last days, though only singles and light days came with it', () => {
  const light = [32, 36].map((day) => ({ ...set(day, 70), sessionId: `light ${day}` }));
  const easySessionIds = new Set(light.map(({ sessionId }) => sessionId));
  const statusWith = (singleKg: number) => {
    const sets = [...weekly([100, 100, 100, 100, 100]), ...light, { ...set(40, singleKg), reps: 1 }];
    return plateauOf(sets, { now: afterDays(44), easySessionIds }).status;
  };
  expect([statusWith(142), statusWith(130)]).toEqual(['improving', 'insufficientEvidence']);
});

it('tells nothing of who has hardly done a lift of late', () => {
  const rising = (...days: number[]) => days.map((day, place) => set(day, 100 + place));
  const asked = (day: number, ...days: number[]) =>
    plateauOf(rising(...days), { now: afterDays(day) }).status;
  expect(asked(44, 0, 11, 22, 33, 44)).toBe('insufficientEvidence');
  expect([asked(38, 0, 7, 14, 21, 28), asked(39, 0, 7, 14, 21, 28)]).toEqual([
    'improving',
    'insufficientEvidence',
  ]);
});

it('can begin anew after a pause, from which nobody comes back to the old loads', () => {
  const sets = [0, 7, 14, 21, 49, 56, 63].map((day) => set(day, day < 49 ? 100 : 90));
  expect(plateauOf(sets).status).toBe('performanceDecline');
  expect(plateauOf(sets, { sincePause: true }).status).toBe('insufficientEvidence');
});

describe('what counts', () => {
  const flat = weekly([100, 100, 100, 100, 100, 100, 100]);

  test.each<[string, Partial<SetEvent>]>([
    ['too few reps', { reps: 2 }],
    ['too many reps', { reps: 21 }],
    ['no load', { load: { ...set(0, 100).load, value: null } }],
  ])('no set with %s', (_name, fields) => {
    expect(plateauOf(flat.map((each) => ({ ...each, ...fields }))).exposures).toBe(0);
  });

  test.each<[string, Partial<SetEvent>]>([
    ['technique', { techniqueChange: true }],
    ['machine', { equipmentInstanceId: 'another' }],
    ['side, even where the set itself would not count', { side: 'left', reps: 13 }],
  ])('nothing after a change of %s', (_name, fields) => {
    expect(plateauOf([...flat, { ...set(29, 100), ...fields }])).toMatchObject({
      status: 'notComparable',
      reasons: [{ code: 'CHANGED_MEASUREMENT_CONTEXT' }],
    });
  });

  const unjudged = { status: 'notComparable', reasons: [{ code: 'ADHERENCE_OR_DELOAD_CONTEXT' }] };

  it('nothing while training is missed, and no standstill in a lighter week', () => {
    expect(plateauOf([], { adherence: 0.74 })).toMatchObject(unjudged);
    expect(plateauOf(flat, { recentDeload: true })).toMatchObject(unjudged);
    const rising = weekly([100, 100, 100, 105, 105]);
    expect(plateauOf(rising, { recentDeload: true }).status).toBe('improving');
  });

  it('no workout that was planned to be easy, nor a standstill right after one', () => {
    const easyWeek = set(49, 80);
    const judgedAfter = (...loads: number[]) =>
      plateauOf([...flat, easyWeek, ...loads.map((loadKg, week) => set(56 + week * 7, loadKg))], {
        easySessionIds: new Set([easyWeek.sessionId]),
      });
    expect(judgedAfter()).toMatchObject(unjudged);
    expect(judgedAfter(100)).toMatchObject(unjudged);
    expect(judgedAfter(100, 100)).toMatchObject({ status: 'possiblePerformancePlateau', exposures: 9 });
  });

  it('the reps that a plan asked to spare', () => {
    const reps = [12, 12, 12, 12, 10, 10, 10];
    const sets = flat.map((each, week) => ({ ...each, reps: reps[week] ?? 0 }));
    expect(plateauOf(sets).status).toBe('performanceDecline');
    const plannedEffort = ({ reps }: SetEvent) => ({ rir: reps === 10 ? 4 : 2, mostReps: 14 });
    expect(plateauOf(sets, { plannedEffort }).status).toBe('possiblePerformancePlateau');
  });

  it('slow reps, of which fewer go', () => {
    const reps = [17, 17, 17, 17, 12, 12, 12];
    const sets = flat.map((each, week) => ({ ...each, reps: reps[week] ?? 0 }));
    expect(plateauOf(sets).status).toBe('performanceDecline');
    const plannedEffort = (set: SetEvent) => ({ rir: 2, mostReps: 20, isSlow: set.reps === 12 });
    expect(plateauOf(sets, { plannedEffort }).status).toBe('possiblePerformancePlateau');
  });

  it('no standstill of who does all that the plan asks for', () => {
    // The plan went down to 80 kg, and the user to the end of its range.
    const sets = weekly([100, 100, 100, 80, 80]);
    const statusWith = (mostReps: number) =>
      plateauOf(sets, { plannedEffort: () => ({ rir: 2, mostReps }) }).status;
    expect([statusWith(10), statusWith(12)]).toEqual(['insufficientEvidence', 'performanceDecline']);
  });

  it('sets of an unknown effort, and those of a plan with many reps', () => {
    const unrated = flat.map((each) => ({ ...each, rir: null, rpe: null }));
    expect(plateauOf(unrated).status).toBe('possiblePerformancePlateau');
    const light = [15, 16, 17, 18, 19, 20].map((reps, week) => ({ ...set(week * 7, 12), reps }));
    expect(plateauOf(light).status).toBe('improving');
  });

  it('the whole weight that a weighted pull-up moves', () => {
    const pullUps = (bodyweightKg: number | null) =>
      weekly([10, 10, 10, 12, 12]).map((each) => ({
        ...each,
        load: { ...each.load, semantics: 'addedToBodyweight' as const, bodyweightKg },
      }));
    // 92 kg after 90 kg, not 12 kg after 10 kg.
    expect(plateauOf(pullUps(80)).change).toBeCloseTo(2 / 90, 9);
    expect(plateauOf(pullUps(null)).exposures).toBe(0);
  });
});

it('lets the worse side of one-sided work speak', () => {
  const side = (name: 'left' | 'right', loads: number[]) =>
    weekly(loads).map((each) => ({ ...each, id: `${each.id}-${name}`, side: name }));
  const left = side('left', [30, 30, 30, 27, 27]);
  const right = side('right', [30, 30, 30, 33, 33]);
  expect(plateauOf([...left, ...right]).status).toBe('performanceDecline');
  expect(plateauOf([...right, ...left]).status).toBe('performanceDecline');
  expect(plateauOf([...left.slice(0, 2), ...right])).toMatchObject({
    status: 'insufficientEvidence',
    exposures: 2,
  });
  expect(plateauOf(right).status).toBe('improving');
});

it('looks back eight weeks', () => {
  const old = { ...set(0, 100), equipmentInstanceId: 'the old machine' };
  const log = [old, ...[29, 36, 43, 50, 57].map((day) => set(day, 71 + day))];
  const at = (day: number) =>
    detectPerformancePlateau({ events: log, now: afterDays(day), exercise: { id: 'barbell_bench' } });
  expect(at(56).status).toBe('notComparable');
  expect(at(57).status).toBe('improving');
  expect(at(57 + 57)).toMatchObject({ status: 'insufficientEvidence', exposures: 0 });
});

function weekly(loads: readonly number[]): SetEvent[] {
  return loads.map((loadKg, week) => set(week * 7, loadKg));
}

function set(day: number, loadKg: number): SetEvent {
  return testSet({ exerciseId: 'barbell_bench', occurredAtUtc: afterDays(day), loadKg, reps: 10, rir: 2 });
}
