import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { testBlock, testSet } from './sample-workout.testing';
import { cuesOf, toldReasons } from './told-reasons';

type Sets = readonly (readonly [loadKg: number, reps: number])[];

const setsOf = (sets: Sets, fields: Partial<SetEvent>): SetEvent[] =>
  sets.map(([loadKg, reps], place) => testSet(place, 'barbell_bench', { loadKg, reps, ...fields }));

function told(done: Sets, asked: Sets, code: string, rir: number | null = null) {
  const block = { ...testBlock('barbell_bench', { targetRir: 2 }), reasons: [{ code }] };
  const last = setsOf(done, { completion: 'completed', sessionId: 'last', rir });
  const planned = setsOf(asked, { completion: 'planned' });
  return toldReasons(block, planned, { last, recent: last, lastWarmups: [] });
}

it.each<[string, Sets, number | null, boolean]>([
  [
    'they begin with one more',
    [
      [60, 10],
      [60, 9],
    ],
    null,
    true,
  ],
  [
    'each set has as many',
    [
      [60, 9],
      [60, 9],
    ],
    null,
    false,
  ],
  [
    'the next one has fewer',
    [
      [60, 8],
      [60, 9],
    ],
    0,
    false,
  ],
])('promises more reps only where the sets ask for them: %s', (_, asked, rir, isPromised) => {
  const cues = cuesOf(
    told(
      [
        [60, 9],
        [60, 9],
      ],
      asked,
      'REPS_EXTENDED_SMALL_STEPS',
      rir,
    ),
  );
  expect(cues.length > 0).toBe(isPromised);
});

it('calls a lighter day no day of fewer reps, whatever the one before the last had', () => {
  const block = { ...testBlock('barbell_bench'), reasons: [{ code: 'UNDULATION_VOLUME_DAY' }] };
  const last = setsOf([[70, 6]], { completion: 'completed', sessionId: 'last' });
  const recent = [...setsOf([[60, 12]], { completion: 'completed', sessionId: 'first' }), ...last];
  const told = toldReasons(block, setsOf([[60, 11]], { completion: 'planned' }), {
    last,
    recent,
    lastWarmups: [],
  });
  expect(told).toMatchObject({ asksFewerReps: false, reasons: block.reasons });
});

it.each<[string, Sets, Sets, string, string[]]>([
  ['by the plan', [[60, 12]], [[62.5, 6]], 'LOAD_STEP_AFTER_EXTRA_REPS', ['LOAD_STEP_AFTER_EXTRA_REPS']],
  ['by what it is', [[60, 12]], [[62.5, 6]], 'LOAD_FROM_OWN_HISTORY', ['FEWER_REPS_WITH_MORE_LOAD']],
  ['as lighter for more reps', [[60, 12]], [[55, 15]], 'LOAD_FROM_OWN_HISTORY', ['MORE_REPS_WITH_LESS_LOAD']],
  ['not for a rep less with more weight', [[60, 12]], [[62.5, 11]], 'LOAD_STEP_FROM_ESTIMATED_MAX', []],
  [
    'not for what was found on the way',
    [
      [60, 12],
      [65, 8],
    ],
    [[65, 9]],
    'LOAD_FROM_OWN_HISTORY',
    [],
  ],
])('explains what looks like a step back: %s', (_, done, asked, code, expected) => {
  expect(told(done, asked, code).ofLess.map((reason) => reason.code)).toEqual(expected);
});

it('says that the weight came down only to who goes along with it', () => {
  const cues = (loadKg: number) => cuesOf(told([[130, 5]], [[loadKg, 5]], 'LITTLE_RESERVE_LIGHTER_LOAD'));
  expect(cues(125)).toHaveLength(1);
  expect(cues(130)).toEqual([]);
});
