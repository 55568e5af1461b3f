import type { EquipmentProfile, SetEvent, StartingLift, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { autoregulateNextSet } from '../load/next-set';
import { bestEstimatedOneRepMax, comparableExerciseHistory } from '../load/one-rep-max';
import { activeStartingLifts, startingLiftPrescription } from '../load/starting-lifts';
import { createDefaultProfile } from '../profile/profile';
import { daysAfter, testSet } from '../testing/sample-sets.testing';
import { deriveMuscleAdaptation } from './muscles/muscle-adaptation';
import { detectPerformancePlateau } from './strength/assessment';
import { proposeProgramAdjustment } from './suggestions/proposals';

// Three lifters, followed over weeks. Every number is worked out by hand beside it.

const START = '2026-01-05T18:00:00.000Z';
const onDay = (day: number) => daysAfter(START, day);

describe("a beginner's first eight weeks", () => {
  const profile: TrainingProfile = { ...createDefaultProfile(), experience: 'beginner', goal: 'hypertrophy' };
  const lift: StartingLift = {
    id: 'bench',
    slot: 'bench',
    exerciseId: 'barbell_bench',
    loadKg: 40,
    entered: { value: 40, unit: 'kg' },
    reps: 8,
    rir: 2,
    recency: '2w',
    equipmentProfileId: 'gym',
    source: 'onboarding_self_report',
    confidence: 'medium',
    recordedAtUtc: onDay(0),
  };
  // Twice a week; every two weeks the bar gets 2.5 kg heavier.
  const log = [35, 37.5, 40, 42.5].flatMap((loadKg, fortnight) =>
    [0, 3, 7, 10].flatMap((day) => sets(fortnight * 14 + day, 'barbell_bench', `3 × ${loadKg}×8`)),
  );
  const upTo = (day: number) => log.filter(({ occurredAtUtc }) => occurredAtUtc <= onDay(day));

  it('begins a little below the lift that was reported', () => {
    // 40 kg × 8 with 2 left is a maximum of 53.33 kg, of which 48 kg are relied on: 35.12 kg for 8 with 3 left.
    const first = startingLiftPrescription(lift, {
      profile,
      equipment: gym(),
      now: onDay(0),
      bodyweightKg: 70,
    });
    expect(first).toMatchObject({ startKg: 35, reps: 8, rir: 3 });
  });

  it('goes by the log from the third session on', () => {
    const active = (day: number) =>
      activeStartingLifts({ ...profile, startingLifts: [lift] }, upTo(day), onDay(day)).length;
    expect([active(0), active(3)]).toEqual([1, 0]);
  });

  it('ends stronger, with nothing to change', () => {
    const now = onDay(52);
    // Ten reps' worth of 42.5 kg.
    const best = bestEstimatedOneRepMax({ events: log, now, exerciseId: 'barbell_bench' });
    expect(best).toMatchObject({ kg: 56.7, atUtc: onDay(42), confidence: 'medium' });

    // The first half lies around 36.25 kg, the second around 41.25 kg.
    const trend = detectPerformancePlateau({
      events: log,
      now,
      exercise: { id: 'barbell_bench' },
      adherence: 1,
    });
    expect(trend).toMatchObject({ status: 'improving', exposures: 16, spanDays: 52 });
    expect(trend.change).toBeCloseTo(5 / 36.25, 9);

    // Six sets a week, and half as many again.
    const { chest } = deriveMuscleAdaptation({ profile, events: log, now });
    expect(chest).toMatchObject({ phase: 'baseline', weeklyTarget: 9, evidence: 'improving' });
  });
});

describe('a return after a month off', () => {
  const before = [0, 3, 7, 10, 14, 17].flatMap((day) => sets(day, 'barbell_squat', '3 × 100×5'));
  const firstBack = sets(47, 'barbell_squat', '1 × 100×3 rir 0');
  const after = [50, 54].flatMap((day) => sets(day, 'barbell_squat', '3 × 87.5×5'));
  const log = [...before, ...firstBack, ...after];

  it('goes lighter after the first set that was too heavy', () => {
    // 100 kg × 3 is a maximum of 107.53 kg: 89.61 kg for 5 with one left.
    const next = autoregulateNextSet({
      completed: { loadKg: 100, reps: 3, rir: 0 },
      planned: { loadKg: 100, reps: 5 },
      repRange: [4, 6],
      incrementKg: 2.5,
      emptyImplementKg: 20,
    });
    expect(next).toEqual({ loadKg: 87.5, reason: 'MISSED_REPS_LIGHTER_NEXT_SET' });
  });

  it('blames the missed weeks, not the training', () => {
    const now = onDay(55);
    const question = { events: log, now, exercise: { id: 'barbell_squat' } };
    // By the loads alone it is a decline, from markers of 116.67 kg to 110 kg.
    expect(detectPerformancePlateau(question).change).toBeCloseTo(110 / (100 * (7 / 6)) - 1, 9);

    // 9 of 16 planned sessions were done.
    const adherence = 9 / 16;
    const assessment = detectPerformancePlateau({ ...question, adherence });
    expect(assessment.status).toBe('notComparable');
    const proposal = proposeProgramAdjustment({
      now,
      adherence,
      fatigueHigh: false,
      assessment,
      belowTarget: true,
      weeklySets: 9,
    });
    expect(proposal.kind).toBe('shorterPlan');
  });

  it('forgets the old strength after eight weeks', () => {
    const bestOn = (day: number) =>
      bestEstimatedOneRepMax({ events: log, now: onDay(day), exerciseId: 'barbell_squat' });
    // Seven reps' worth of 100 kg; then 87.5 kg is worth 107.9 kg, a little more than the failed triple.
    expect(bestOn(73)).toMatchObject({ kg: 123.3, atUtc: onDay(17) });
    expect(bestOn(74)).toMatchObject({ kg: 107.9, atUtc: onDay(50) });
  });
});

describe('a lifter whose left knee hurts', () => {
  const exerciseId = 'bulgarian_split_squat';
  const legs = (day: number, left: string, right: string, pain = false) => [
    ...sets(day, exerciseId, left, { side: 'left', painReported: pain }),
    ...sets(day, exerciseId, right, { side: 'right' }),
  ];
  const log = [
    ...[0, 7, 14].flatMap((day) => legs(day, '3 × 24×8', '3 × 24×8')),
    ...[21, 28, 35].flatMap((day) => legs(day, '3 × 30×8', '3 × 26×8', true)),
    ...[42, 49, 56].flatMap((day) => legs(day, '3 × 20×8', '3 × 28×8')),
  ];
  const judge = (day: number) =>
    detectPerformancePlateau({ events: log, now: onDay(day), exercise: { id: exerciseId }, adherence: 1 });

  it('is promised no progress while one leg says nothing', () => {
    expect(judge(35)).toMatchObject({ status: 'insufficientEvidence', exposures: 3 });
  });

  it('gets a lighter week when the leg comes back weaker', () => {
    // The left went from 24 kg to 20 kg, the right from 24 kg to 28 kg.
    const assessment = judge(56);
    expect(assessment).toMatchObject({ status: 'performanceDecline', exposures: 6 });
    expect(assessment.change).toBeCloseTo(-1 / 6, 9);
    const proposal = proposeProgramAdjustment({
      now: onDay(56),
      adherence: 1,
      fatigueHigh: false,
      assessment,
      belowTarget: true,
      weeklySets: 9,
    });
    expect(proposal).toMatchObject({ kind: 'lighterWeek', weeklySetDelta: -3 });
  });

  it('is not measured by sets that hurt', () => {
    // Ten reps' worth of the right leg's 28 kg, not of the 30 kg that hurt.
    const best = bestEstimatedOneRepMax({ events: log, now: onDay(56), exerciseId });
    expect(best).toMatchObject({ kg: 37.3, loadKg: 28 });
    const exercise = exerciseById(exerciseId);
    const left =
      exercise && comparableExerciseHistory({ events: log, now: onDay(56), exercise, side: 'left' });
    expect(left?.length).toBe(18);
  });
});

/** "3 × 40×8 rir 1": three sets of 40 kg for 8 reps with one in reserve, two when it isn't told. */
function sets(day: number, exerciseId: string, work: string, fields: Partial<SetEvent> = {}): SetEvent[] {
  const [count = 0, loadKg = 0, reps = 0, rir = 2] = work.split(/ × |×| rir /).map(Number);
  const set = { exerciseId, occurredAtUtc: onDay(day), loadKg, reps, rir, ...fields };
  return Array.from({ length: count }, () => testSet(set));
}

function gym(): EquipmentProfile {
  const kit = ['barbell', 'plates', 'bench', 'rack', 'dumbbells'];
  return {
    id: 'gym',
    name: 'Gym',
    availability: Object.fromEntries(kit.map((item) => [item, 'present'])),
    confirmedOnly: false,
    incrementsKg: {},
  };
}
