/*
 * Checks how a running session is cut to the minutes left and how finished sets are counted. Small
 * builders make two exercises, their plan blocks and logged sets with round times, so that the
 * expected seconds can be worked out by hand. The table then follows the budget from the first
 * block to the next.
 */
import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { expect, it, test } from 'vitest';
import type { PlanBlock } from '../basics/session';
import { testSet } from '../testing/sample-sets.testing';
import { countDoneSets, shortenActiveSession } from './session-shortening';

// Three sets of the first take 570 s, two 410 s; one set of the second 110 s, three 290 s.
const press = exercise('press', { setupSeconds: 60, rampSeconds: 120, defaultDurationSeconds: 40 });
const curl = exercise('curl', { setupSeconds: 20, rampSeconds: 20, defaultDurationSeconds: 40 });
/**
 * A further set costs its 40 s and the rest: 160 s for the press, 90 s for the curl.
 */
const plan = { blocks: [block('press', [3, 3], 120), block('curl', [10, 12], 50)] };

// Nine minutes are 540 s: three press sets (570 s) don't fit, two (410 s) do, and the 130 s left
// hold one curl set. With a press set done, its 180 s of setup and ramp are taken off, so two more
// cost 230 s. A finished exercise is neither kept nor omitted, and NaN minutes count as none.
test.each<[string, number, SetEvent[], [string, number, number][], string[]]>([
  ['all of the first exercise', 10, [], [['press', 3, 570]], ['curl']],
  [
    'fewer sets of the first, then the next',
    9,
    [],
    [
      ['press', 2, 410],
      ['curl', 1, 110],
    ],
    [],
  ],
  [
    'what is left of a started exercise, without setting up',
    6,
    [set('press')],
    [
      ['press', 2, 230],
      ['curl', 1, 110],
    ],
    [],
  ],
  [
    'the next exercise after a finished one',
    5,
    [set('press'), set('press'), set('press')],
    [['curl', 3, 290]],
    [],
  ],
  ['nothing without time', Number.NaN, [set('press'), set('press'), set('press')], [], ['curl']],
])('keeps %s', (_name, remainingMinutes, completedEvents, kept, omitted) => {
  const rest = shortenActiveSession({ plan, completedEvents, remainingMinutes, catalog: [press, curl] });
  expect(rest.remainingBlocks.map((left) => [left.exerciseId, left.sets, left.estimatedSeconds])).toEqual(
    kept,
  );
  expect(rest.omittedExerciseIds).toEqual(omitted);
  expect(rest.estimatedRemainingSeconds).toBe(kept.reduce((sum, [, , seconds]) => sum + seconds, 0));
  // The same array has to come back, not a copy.
  expect(rest.completedEvents).toBe(completedEvents);
});

it('leaves a planned triple a triple and mends a broken range', () => {
  // The second range runs backwards and is replaced by 8 to 12; an hour leaves room for both
  // blocks, so both ranges can be seen.
  const broken = { blocks: [block('press', [3, 3], 120), block('curl', [12, 10], 50)] };
  const rest = shortenActiveSession({
    plan: broken,
    completedEvents: [],
    remainingMinutes: 60,
    catalog: [press, curl],
  });
  expect(rest.remainingBlocks.map(({ repRange }) => repRange)).toEqual([
    [3, 3],
    [8, 12],
  ]);
});

it('omits an exercise that the catalog no longer has', () => {
  const rest = shortenActiveSession({ plan, completedEvents: [], remainingMinutes: 60, catalog: [curl] });
  expect(rest.omittedExerciseIds).toEqual(['press']);
});

it('counts sets as the user does', () => {
  const pair = { pairedSetId: 'pair' };
  // The pair counts once by its shared id and the set that the drop follows counts once; the drop
  // itself, the warm-up, the planned and the deleted set add nothing.
  expect(
    countDoneSets([
      set('curl', { ...pair, side: 'left' }),
      set('curl', { ...pair, side: 'right' }),
      set('curl', { parentClusterId: 'drop' }),
      set('curl', { parentClusterId: 'drop', kind: 'dropSegment' }),
      set('curl', { kind: 'warmup' }),
      set('curl', { completion: 'planned' }),
      set('curl', { deletedAtUtc: '2026-03-01T10:00:00.000Z' }),
    ]),
  ).toBe(2);
  // Sides without a pair id are halved and rounded down, so four make two sets and three make one.
  const sides = (['left', 'right', 'left', 'right'] as const).map((side) => set('curl', { side }));
  expect([countDoneSets(sides), countDoneSets(sides.slice(1))]).toEqual([2, 1]);
});

function exercise(id: string, times: Partial<ExerciseRecord>): ExerciseRecord {
  const record = exerciseById('barbell_bench');
  if (!record) throw new Error('no bench press');
  // The rest of the record is borrowed from the bench press, and the times come last so that they
  // win over its own.
  return { ...record, id, unilateral: false, ...times };
}

/**
 * Three sets is what lets three logged ones finish a block; the zero seconds don't matter, since
 * the time is estimated anew for the sets that are left.
 */
function block(exerciseId: string, repRange: [number, number], restSeconds: number): PlanBlock {
  return {
    exerciseId,
    sets: 3,
    repRange,
    restSeconds,
    targetRir: 2,
    suggestedLoadKg: null,
    durationSeconds: null,
    estimatedSeconds: 0,
    sidePolicy: 'bilateral',
    reasons: [],
  };
}

function set(exerciseId: string, fields: Partial<SetEvent> = {}): SetEvent {
  return testSet({ exerciseId, occurredAtUtc: '2026-03-01T10:00:00.000Z', ...fields });
}
