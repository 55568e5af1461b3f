/*
 * Runs `autoregulateNextSet` over a table of planned and finished sets and compares its answer
 * with the expected load and reason. The sets are written as short strings, which `parse` turns
 * into numbers, and a row's options are laid over a common question. Rows often come in pairs that
 * lie just on either side of a limit.
 */
import { expect, test } from 'vitest';
import { autoregulateNextSet, type NextSetQuestion } from './next-set';

const LIGHTER = 'MISSED_REPS_LIGHTER_NEXT_SET';
const HEAVIER = 'EASY_SET_HEAVIER_NEXT_SET';

/**
 * The reason is a plain string here, so a misspelt one shows only when the test runs; null means
 * that the planned load stays.
 */
type Change = [loadKg: number, reason: string] | null;
type Row = [name: string, planned: string, done: string, options: Partial<NextSetQuestion>, change: Change];

test.each<Row>([
  // 100 kg × 5 is a maximum of 115.84 kg, which gives 89.10 kg for 8 reps with one in reserve.
  ['missed reps', '100×8', '100×5', {}, [87.5, LIGHTER]],
  ['reps missed within the tolerance', '100×8', '100×6', {}, null],
  ['one of five reps missed', '100×5', '100×4', {}, null],
  ['two of five reps missed', '100×5', '100×3', {}, [87.5, LIGHTER]],
  ['missed reps with many in reserve', '100×8', '100×5 rir 6', {}, null],
  ['a step too coarse to go lighter', '100×8', '100×5', { incrementKg: 95 }, null],
  ['half of the reps missed', '20×10', '20×5', {}, [17.5, LIGHTER]],
  ['most of the reps missed', '50×10', '50×2', {}, [40, LIGHTER]],
  ['missed reps with small dumbbells', '7.5×12', '7.5×6', {}, null],
  ['hardly any reps with small dumbbells', '7.5×8', '7.5×3', {}, [5, LIGHTER]],
  [
    'missed reps where few dumbbells are there',
    '20×10',
    '20×5',
    { atHand: (kg: number) => (kg < 18 ? 16 : 20) },
    [16, LIGHTER],
  ],
  [
    'hardly any reps where the next lighter dumbbells are far lighter',
    '40×8',
    '40×3',
    { atHand: (kg: number, direction) => 10 * (direction === 'up' ? Math.ceil : Math.floor)(kg / 10) },
    [30, LIGHTER],
  ],
  ['missed reps near the empty bar', '22.5×12', '22.5×3', { emptyImplementKg: 20 }, [20, LIGHTER]],
  ['missed reps with the empty bar', '20×12', '20×3', { emptyImplementKg: 20 }, null],
  ['an easy set', '60×10', '60×14 rir 3', {}, [62.5, HEAVIER]],
  ['an easy set without an effort', '60×10', '60×14', {}, [62.5, HEAVIER]],
  ['many reps with an effort', '60×10', '60×14 rir 2', {}, null],
  ['reps within the tolerance', '60×10', '60×13 rir 3', {}, null],
  ['a step of more than a tenth', '20×12', '20×15', { incrementKg: 5 }, null],
  [
    'a step of more than a tenth after twice the reps',
    '40×12',
    '40×18 rir 9',
    { incrementKg: 5 },
    [45, HEAVIER],
  ],
  ['a step of just a tenth', '25×12', '25×15', {}, [27.5, HEAVIER]],
  ['no step of its own', '60×10', '60×14', { incrementKg: 0 }, [62.5, HEAVIER]],
  ['a next set already changed', '82.5×8', '80×3', {}, null],
  ['help instead of a load', '40×8', '40×3', { assistance: true }, null],
  ['no load', '0×8', '0×3', {}, null],
  ['half a rep', '100×8', '100×3.5', {}, null],
])('%s', (_name, planned, done, options, change) => {
  // The options come last so that a row can replace the defaults. With 10 reps planned the
  // tolerance is 2, so a set is easy only from 12 + 2 = 14 reps on: 60×14 goes up to 62.5 kg,
  // 60×13 stays.
  const answer = autoregulateNextSet({
    completed: parse(done),
    planned: parse(planned),
    repRange: [8, 12],
    incrementKg: 2.5,
    ...options,
  });
  expect(answer).toEqual(change && { loadKg: change[0], reason: change[1] });
});

/** "60×14 rir 3" */
function parse(set: string) {
  const [work = '', rir] = set.split(' rir ');
  // A part left out becomes NaN, not zero. Without "rir" the effort is null, which passes as easy,
  // whereas "rir 2" is below the 3 that an easy set needs.
  const [loadKg = Number.NaN, reps = Number.NaN] = work.split('×').map(Number);
  return { loadKg, reps, rir: rir === undefined ? null : Number(rir) };
}
