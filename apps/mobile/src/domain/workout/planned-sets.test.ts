/*
 * Turns small sample plans into set events and compares what follows from each block: kind, side,
 * reps, load and ids. Whole sessions go through plannedSessionEvents and single sets through
 * draftSet, which share the lookup of planned load and reps. Ids come from a counter, so expected
 * ids also pin the order in which they are drawn. Warm-ups are worked out on the plan itself by
 * withWarmupsInOrder, so that test looks at blocks and not at events.
 */
import { EXERCISES } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { describe, expect, test } from 'vitest';
import { initialState } from '../../state/initial-state';
import { pendingLogicalSets } from '../basics/log/workout-sets';
import { draftSet, isMobilityExercise, plannedSessionEvents, setKindFor } from './planned-sets';
import { countedIds, TEST_SESSION, TEST_START, testBlock, testId, testPlan } from './sample-workout.testing';
import { withWarmupsInOrder } from './warmups-in-order';

/**
 * A new counter for each call keeps the expected ids independent of earlier calls.
 */
const sessionWith = (unit: 'kg' | 'lb' = 'kg') => ({
  userId: 'user',
  sessionId: TEST_SESSION,
  now: TEST_START,
  unit,
  id: countedIds(),
});

describe('the sets of a new session', () => {
  test('hold warm-up sets, then left and right of each set', () => {
    const block = testBlock('bulgarian_split_squat', {
      suggestedLoadKg: 20,
      warmupSets: [
        { loadKg: 8, reps: 8 },
        { loadKg: 14, reps: 5 },
      ],
    });
    const events = plannedSessionEvents(testPlan([block]), sessionWith());
    expect(events.map(({ kind, side, reps, load }) => [kind, side, reps, load.value])).toEqual([
      ['warmup', 'bilateral', 8, 8],
      ['warmup', 'bilateral', 5, 14],
      ...Array(3)
        .fill([
          ['working', 'left', 8, 20],
          ['working', 'right', 8, 20],
        ])
        .flat(),
    ]);
    // The two warm-ups use up ids 1 and 2. A pair then draws its shared id before its sides draw
    // theirs: 3 for the pair, 4 for left, 5 for right, then 6 for the next pair and 7 for its
    // left.
    expect(events.slice(2, 5).map(({ id, pairedSetId }) => [id, pairedSetId])).toEqual([
      [testId(4), testId(3)],
      [testId(5), testId(3)],
      [testId(7), testId(6)],
    ]);
    // Eight events count as five sets, two warm-ups and three pairs, because a left and a right
    // with one pairedSetId are one set.
    expect(pendingLogicalSets(events)).toBe(5);
  });

  test('lead up to a lift that was moved before another one of its kind', () => {
    const squat = testBlock('barbell_squat', { suggestedLoadKg: 100, warmupSets: [{ loadKg: 50, reps: 8 }] });
    const press = testBlock('leg_press', { suggestedLoadKg: 120 });
    const warmupsIn = (...blocks: PlanBlock[]) =>
      withWarmupsInOrder(testPlan(blocks), initialState().equipment, 'kg').blocks.map(({ warmupSets }) =>
        warmupSets?.map(({ loadKg }) => loadKg),
      );
    // Only the order differs between these two calls: the press gets a warm-up at half of its 120
    // kg when it comes first, and none after the squat.
    expect(warmupsIn(press, squat)).toEqual([[60], [50]]);
    expect(warmupsIn(squat, press)).toEqual([[50], undefined]);
    expect(warmupsIn(testBlock('barbell_bench', { suggestedLoadKg: 60 }), squat)).toEqual([undefined, [50]]);
  });

  test('follow a set plan as long as its first load is that of the block', () => {
    const backoff = { kind: 'backoff', reps: 8, loadKg: 85 } as const;
    const setPlan = {
      exerciseId: 'barbell_squat',
      sets: [{ kind: 'top' as const, reps: 5, loadKg: 100 }, backoff, { ...backoff, loadKg: null }],
    };
    const setsAt = (suggestedLoadKg: number) => {
      const block = testBlock('barbell_squat', { sets: 4, repRange: [6, 10], suggestedLoadKg, setPlan });
      return plannedSessionEvents(testPlan([block]), sessionWith()).map(({ reps, load }) => [
        reps,
        load.value,
      ]);
    };
    // The third entry has no load and falls back to the 100 kg of the block, but keeps its own 8
    // reps. The fourth set has no entry, so it takes 100 kg and 6 reps, the low end of the range.
    expect(setsAt(100)).toEqual([
      [5, 100],
      [8, 85],
      [8, 100],
      [6, 100],
    ]);
    // The plan starts at 100, not 102.5, so the reps of its entries are dropped as well.
    expect(setsAt(102.5)).toEqual(Array(4).fill([6, 102.5]));
  });

  test('are cardio where weights only raise the pulse, but for the mobility beside it', () => {
    const curls = testBlock('db_curl', { durationSeconds: 40 });
    const stretch = testBlock('hip_90_90_switch', { durationSeconds: 45, role: 'mobility' });
    const plan = { ...testPlan([curls, stretch]), focus: 'cardio' };
    const kinds = plannedSessionEvents(plan, sessionWith()).map(({ kind }) => kind);
    // Curls are cardio by the focus of the plan; the mobility role skips that rule, and the
    // modality then makes the stretch a skill.
    expect([...new Set(kinds)]).toEqual(['cardio', 'skill']);
  });

  test('say nothing of strength while a lift is only practised', () => {
    const practice = testBlock('power_clean', { sets: 2, reasons: [{ code: 'CROSSFIT_TECHNIQUE' }] });
    const events = plannedSessionEvents(testPlan([practice]), sessionWith());
    expect(events.map(({ kind }) => kind)).toEqual(['technique', 'technique']);
  });

  test('come in pounds, in seconds, and for exercises that the catalog lacks', () => {
    const blocks = [
      testBlock('db_bench', { sets: 1, suggestedLoadKg: 22.5 }),
      testBlock('plank', { sets: 1, durationSeconds: 40 }),
      testBlock('gone', { sets: 1, suggestedLoadKg: 10 }),
    ];
    // A missing exercise still gives an event here, with unknown semantics, whereas draftSet
    // throws.
    const [press, plank, gone] = plannedSessionEvents(testPlan(blocks), sessionWith('lb'));
    expect(press?.load).toMatchObject({ value: 45, unit: 'lb', semantics: 'perDumbbell' });
    expect(plank).toMatchObject({ reps: null, durationSeconds: 40 });
    expect(gone).toMatchObject({ kind: 'working', load: { value: 20, semantics: 'unknown' } });
  });
});

describe('one more set', () => {
  const draft = (exerciseId: string, ...rest: [kind?: 'working' | 'warmup', options?: object]) =>
    draftSet(
      testBlock(exerciseId, { suggestedLoadKg: 40 }),
      { id: 'user' },
      TEST_SESSION,
      TEST_START,
      countedIds(),
      ...rest,
    );

  test('takes a load only as a working set of an exercise with one', () => {
    expect(draft('barbell_bench')).toMatchObject([{ reps: 8, load: { value: 40, unit: 'kg' } }]);
    // Only working sets look up a load, so the 40 kg of the block don't reach a warm-up.
    expect(draft('barbell_bench', 'warmup')).toMatchObject([{ kind: 'warmup', load: { value: null } }]);
    expect(draft('pushup', 'working', { bodyweightKg: 80 })).toMatchObject([
      { load: { value: null, bodyweightKg: 80 } },
    ]);
    expect(draft('barbell_bench', 'working', { bodyweightKg: 80 })).toMatchObject([
      { load: { bodyweightKg: null } },
    ]);
  });

  test('goes to failure only where that means something', () => {
    const failure = { failure: true };
    expect(draft('barbell_bench', 'working', failure)).toMatchObject([
      { rir: 0, effortSource: 'reportedRir' },
    ]);
    expect(draft('barbell_bench', 'warmup', failure)).toMatchObject([{ rir: null }]);
    // The flag alone isn't enough: the modality must be resistance or calisthenics too.
    expect(draft('plank', 'working', failure)).toMatchObject([{ rir: null, effortSource: 'unknown' }]);
  });

  test('of an unknown exercise is refused', () => {
    expect(() => draft('gone')).toThrow('Unknown exercise');
  });
});

test('an exercise decides what kind its sets are', () => {
  // Cardio is checked before warm-up, and warm-up before mobility, which is why a stretch can
  // still be a warm-up.
  expect(setKindFor('cardio', 'warmup')).toBe('cardio');
  expect(setKindFor('stretch', 'warmup')).toBe('warmup');
  expect(setKindFor('stability')).toBe('skill');
  expect(setKindFor('resistance', 'dropSegment')).toBe('dropSegment');
  expect(setKindFor()).toBe('working');
  const drill = EXERCISES.find(({ modality }) => modality === 'stretch');
  // If the catalog had no stretch, drill would be undefined and the check would fail rather than
  // pass unnoticed.
  expect(drill && isMobilityExercise(drill.id)).toBe(true);
  expect(isMobilityExercise('barbell_bench')).toBe(false);
});
