import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { type Routine, routineSchema } from '../../../state/records/routine';
import { sampleId, sampleSession } from '../../../state/samples';
import { testBlock, testPlan, testSet } from '../../workout/sample-workout.testing';
import { planNeeded } from '../plans/plan-needed';
import { plannerInputForState } from '../plans/planner-input';
import { routineFromPlan, routineValid } from './routine';
import {
  newRoutine,
  withExercise,
  withMaxReps,
  withMinReps,
  withMovedBlock,
  withSavedRoutine,
} from './routine-editing';
import { adaptRoutine, routineDecision } from './routine-plan';
import { daysAgo, routineLastUsed } from './routine-use';

const NOW = '2026-03-02T17:00:00.000Z';
const block = {
  exerciseId: 'barbell_bench',
  sets: 3,
  repRange: [8, 12] as [number, number],
  restSeconds: 90,
  durationSeconds: null,
};
const routine: Routine = {
  id: sampleId(6, 1),
  name: 'صدر',
  durationMinutes: 45,
  updatedAtUtc: NOW,
  exerciseGroups: [],
  blocks: [block],
};

it.each<[string, Partial<Routine>, boolean]>([
  ['as it is', {}, true],
  ['a name of spaces', { name: '  ' }, false],
  ['a name of 80 characters', { name: 'x'.repeat(80) }, true],
  ['a length that isn’t offered', { durationMinutes: 25 }, false],
  ['no exercise', { blocks: [] }, false],
  ['an exercise twice', { blocks: [block, block] }, false],
  ['an unknown exercise', { blocks: [{ ...block, exerciseId: 'gone' }] }, false],
  ['a range of one number', { blocks: [{ ...block, repRange: [8, 8] }] }, true],
  ['a range upside down', { blocks: [{ ...block, repRange: [12, 8] }] }, false],
  ['51 repetitions', { blocks: [{ ...block, repRange: [8, 51] }] }, false],
  ['the longest rest', { blocks: [{ ...block, restSeconds: 600 }] }, true],
  ['a longer rest', { blocks: [{ ...block, restSeconds: 601 }] }, false],
  ['9 seconds', { blocks: [{ ...block, durationSeconds: 9 }] }, false],
])('a routine with %s is valid: %s', (_case, change, isValid) => {
  expect(routineValid({ ...routine, ...change })).toBe(isValid);
});

it('saves any plan as a routine that its own rules accept', () => {
  const ids = [
    ...['barbell_bench', 'barbell_squat', 'pullup', 'db_curl', 'db_bench', 'lat_pulldown', 'cable_row'],
    ...['leg_press', 'leg_curl', 'leg_extension', 'goblet_squat', 'db_rdl', 'plank', 'barbell_bench', 'gone'],
  ];
  const odd = { sets: 20, repRange: [0, 100] as [number, number], restSeconds: 900, durationSeconds: 5 };
  const plan = testPlan(
    ids.map((exerciseId) => testBlock(exerciseId, odd)),
    { durationMinutes: 52, focus: 'stability' },
  );
  const saved = routineFromPlan(plan, sampleId(6, 2), `  ${'x'.repeat(100)}`, NOW);
  expect(routineValid(saved)).toBe(true);
  expect(routineSchema.safeParse(saved).success).toBe(true);
  expect(saved).toMatchObject({ durationMinutes: 45, goal: 'stability', name: 'x'.repeat(80) });
  expect(saved.blocks).toHaveLength(12);
  const drills = ['cat_cow', 'kneeling_hip_flexor_stretch'].map((id) => testBlock(id, { role: 'warmup' }));
  const long = testPlan([...drills, ...ids.slice(0, 11).map((id) => testBlock(id))]);
  const kept = routineFromPlan(long, sampleId(6, 4), 'Long', NOW).blocks.map(({ exerciseId }) => exerciseId);
  expect(kept).toEqual(['cat_cow', ...ids.slice(0, 11)]);
  const unnamed = routineFromPlan(sampleSession(1).plan, sampleId(6, 3), ' ', NOW);
  expect(routineValid(unnamed)).toBe(true);
  expect(unnamed).not.toHaveProperty('goal');
});

describe('a routine becomes today’s workout', () => {
  const fresh = initialState();
  const inputWith = (...sets: ReturnType<typeof testSet>[]) =>
    plannerInputForState({ ...fresh, sets: sets.map((set) => ({ ...set, userId: fresh.id })) }, NOW);
  const planOf = (change: Partial<Routine>, input = inputWith()) => {
    const decision = adaptRoutine({ ...routine, ...change }, input);
    if (decision.kind !== 'workout') throw new Error(decision.kind);
    return decision.plan;
  };

  it('with the loads that were lifted last, without pain', () => {
    const bench = (id: number, day: number, load: object) => {
      const set = testSet(id, 'barbell_bench', { occurredAtUtc: `2026-02-0${day}T17:00:00.000Z`, reps: 8 });
      return { ...set, load: { ...set.load, ...load } };
    };
    const hurt = { ...bench(3, 3, { value: 80 }), painReported: true };
    const dumbbells = bench(4, 4, { value: 30, semantics: 'perDumbbell' });
    const plan = planOf(
      {},
      inputWith(bench(1, 1, { value: 50 }), bench(2, 2, { value: 100, unit: 'lb' }), hurt, dumbbells),
    );
    expect(plan.title).toEqual({ ar: 'صدر', en: 'صدر' });
    expect(plan.blocks[0]?.suggestedLoadKg).toBeCloseTo(45.359, 3);
    expect(planOf({ blocks: [{ ...block, exerciseId: 'pushup' }] }).blocks[0]?.suggestedLoadKg).toBeNull();
  });

  it('with few or many repetitions, just as they were saved', () => {
    const ranges = [
      [1, 3],
      [25, 50],
    ] satisfies Routine['blocks'][number]['repRange'][];
    const blocks = ranges.map((repRange, index) => ({
      ...block,
      exerciseId: ['barbell_bench', 'cable_row'][index] ?? '',
      repRange,
    }));
    expect(planOf({ blocks }).blocks.map(({ repRange }) => repRange)).toEqual(ranges);
  });

  it('with its supersets, and the time that they save', () => {
    const blocks = [block, { ...block, exerciseId: 'cable_row' }];
    const group = {
      id: 'a',
      kind: 'superset' as const,
      exerciseIds: ['barbell_bench', 'cable_row'],
      transitionSeconds: 10,
      roundRestSeconds: 60,
    };
    const paired = planOf({ blocks, exerciseGroups: [group] });
    expect(paired.exerciseGroups).toEqual([group]);
    expect(paired.estimatedSeconds).toBeLessThan(planOf({ blocks }).estimatedSeconds);
  });

  it('without the exercises that are gone', () => {
    const gone = { ...block, exerciseId: 'gone' };
    const decision = routineDecision(inputWith(), { ...routine, blocks: [gone, block] });
    expect(decision).toMatchObject({ kind: 'workout', plan: { blocks: [{ exerciseId: 'barbell_bench' }] } });
    expect(routineDecision(inputWith(), { ...routine, blocks: [gone] })).toEqual(planNeeded(true));
  });

  it('unless it isn’t valid any more', () => {
    expect(adaptRoutine({ ...routine, blocks: [] }, inputWith())).toMatchObject({
      kind: 'constraintsConflict',
      conflicts: [{ code: 'INVALID_ROUTINE' }],
    });
  });
});

it('knows when a routine was last trained, by its name in either language', () => {
  const done = (
    day: number,
    title: { ar: string; en: string },
    status: 'completed' | 'active' = 'completed',
  ) =>
    sampleSession(day, {
      status,
      startedAt: `2026-03-0${day}T20:00:00.000Z`,
      plan: testPlan([testBlock('barbell_bench')], { title }),
    });
  const sessions = [
    done(3, { ar: 'غيره', en: routine.name }),
    done(1, { ar: routine.name, en: 'Chest' }),
    done(4, { ar: `${routine.name} تقيل`, en: 'Heavy' }),
    done(5, { ar: routine.name, en: 'Chest' }, 'active'),
  ];
  expect(routineLastUsed(routine, sessions)).toBe('2026-03-03T20:00:00.000Z');
  expect(routineLastUsed({ name: 'ضهر' }, sessions)).toBeUndefined();
  const CAIRO = 'Africa/Cairo';
  expect(daysAgo('2026-03-03T21:50:00Z', '2026-03-03T22:10:00Z', CAIRO)).toBe(1);
  expect(daysAgo('2026-03-03T21:50:00Z', '2026-03-01T22:10:00Z', CAIRO)).toBe(0);
});

describe('a routine that is edited', () => {
  const profile = { ...initialState().profile, durationMinutes: 50 };

  it('begins with a length that it may have, and takes any exercise', () => {
    const begun = newRoutine(profile, sampleId(6, 3), NOW);
    expect(begun.durationMinutes).toBe(45);
    const filled = ['barbell_bench', 'plank', 'treadmill_run', 'gone'].reduce(
      (draft, id) => withExercise(draft, id, profile, NOW),
      { ...begun, name: 'Mixed' },
    );
    expect(filled.blocks.map(({ exerciseId }) => exerciseId)).toEqual([
      'barbell_bench',
      'plank',
      'treadmill_run',
    ]);
    expect(filled.blocks.map(({ durationSeconds }) => durationSeconds !== null)).toEqual([false, true, true]);
    expect(routineValid(filled)).toBe(true);
    expect(withMovedBlock(filled, 0, 1).blocks[0]?.exerciseId).toBe('plank');
    expect(withMovedBlock(filled, 0, -1)).toBe(filled);
  });

  it('keeps its lowest repetitions below its highest', () => {
    expect([withMinReps([8, 12], 15), withMaxReps([8, 12], 6)]).toEqual([
      [15, 15],
      [6, 6],
    ]);
  });

  it('is stored last, while there is room', () => {
    const others = Array.from({ length: 19 }, (_, place) => ({ ...routine, id: sampleId(7, place) }));
    const state = { ...initialState(), routines: [routine, ...others] };
    const saved = withSavedRoutine(state, { ...routine, name: 'New' });
    expect(saved.routines).toHaveLength(20);
    expect(saved.routines?.at(-1)?.name).toBe('New');
    expect(() => withSavedRoutine(state, { ...routine, id: sampleId(6, 9) })).toThrow('ROUTINE_LIMIT');
  });
});
