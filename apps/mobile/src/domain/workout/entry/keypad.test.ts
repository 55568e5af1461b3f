/*
 * Pins down how the text of the number pad becomes a load, reps or an effort, and back. The rules
 * built here for load, reps, seconds and RPE are shared by the tables below, which feed them to
 * the stepping and typing functions. The last group covers the effort functions, which read text
 * on one scale and can show it on the other.
 */
import type { LoadSemantics } from '@velmo/contracts';
import { describe, expect, test } from 'vitest';
import {
  applyKeypadKey,
  type KeypadKey,
  stepKeypadValue,
  typedNumber,
} from '../../basics/units/keypad-entry';
import { type KeypadOptions, keypadRules, nextKeypadField } from '../../basics/units/keypad-rules';
import { effortEntryText, effortFromEntry } from './effort-entry';

const OPTIONS: KeypadOptions = { semantics: 'barTotal', unit: 'kg', timed: false, rpe: false };
const load = keypadRules('load', OPTIONS);
const reps = keypadRules('reps', OPTIONS);
const seconds = keypadRules('reps', { ...OPTIONS, timed: true });
const rpe = keypadRules('rir', { ...OPTIONS, rpe: true });

// The gym's step of 1.25 kg counts for a load in kg but not for one in lb, which keeps 2.5. A step
// of 0 or NaN falls back to the default just as a missing one does.
test.each<[LoadSemantics, 'kg' | 'lb', number | undefined, number]>([
  ['barTotal', 'kg', undefined, 2.5],
  ['perDumbbell', 'kg', undefined, 1],
  ['machineStack', 'lb', undefined, 2.5],
  ['band', 'kg', undefined, 2.5],
  ['bodyweightOnly', 'lb', undefined, 5],
  ['perDumbbell', 'kg', 1.25, 1.25],
  ['perDumbbell', 'lb', 1.25, 2.5],
  ['barTotal', 'kg', 0, 2.5],
  ['barTotal', 'kg', Number.NaN, 2.5],
])(
  'a load read as %s in %s, in a gym with steps of %s, goes by %f',
  (semantics, unit, gymIncrementKg, step) => {
    expect(keypadRules('load', { ...OPTIONS, semantics, unit, gymIncrementKg }).step).toBe(step);
  },
);

// A number between two steps goes to the nearest step in the pressed direction, not a whole step
// on: 61 becomes 60 or 62.5. Results stop at 0 and 2000, and an empty RPE starts at 1 either way.
// In the last row 0.3 / 0.1 is slightly below 3 in floating point, so plain rounding down would
// leave the press up stuck at 0.3.
test.each([
  [load, '61', '60', '62.5'],
  [load, '62.5', '60', '65'],
  [load, '1999', '1997.5', '2000'],
  [load, '2000', '1997.5', '2000'],
  [load, '0', '0', '2.5'],
  [load, '٦٠', '57.5', '62.5'],
  [load, '٦٢٫٥', '60', '65'],
  [load, '62,5', '60', '65'],
  [load, '62.', '60', '62.5'],
  [reps, '', '0', '1'],
  [seconds, '42', '40', '45'],
  [rpe, '', '1', '1'],
  [rpe, '7', '6.5', '7.5'],
  [{ ...load, step: 0.1 }, '0.3', '0.2', '0.4'],
])('steps %o from "%s" down to "%s" and up to "%s"', (rules, text, down, up) => {
  expect(stepKeypadValue(text, -1, rules)).toBe(down);
  expect(stepKeypadValue(text, 1, rules)).toBe(up);
});

test('where the loads are told, a press goes from one to the next, and beyond them on by steps', () => {
  const rules = keypadRules('load', { ...OPTIONS, semantics: 'perDumbbell', loads: [5, 10] });
  // The text of one press is the input of the next, so a run of presses is tested as a user would
  // make it.
  const pressed = (text: string, ...presses: (1 | -1)[]) =>
    presses.reduce((typed, direction) => stepKeypadValue(typed, direction, rules), text);
  expect([pressed('', 1), pressed('', 1, 1), pressed('7', 1), pressed('7', -1)]).toEqual([
    '5',
    '10',
    '10',
    '5',
  ]);
  // Outside the list the default step for a dumbbell takes over, 1 kg here: 10 goes to 11 and 5 to
  // 4.
  expect([pressed('10', 1), pressed('5', -1)]).toEqual(['11', '4']);
});

describe('typing', () => {
  /** Each letter is a key: a digit, "." or "<" for the one that deletes. */
  const type = (text: string, keys: string, rules = load, fresh = false) =>
    [...keys].reduce(
      (typed, letter, place) => applyKeypadKey(typed, keyOf(letter), rules, fresh && place === 0),
      text,
    );
  const keyOf = (letter: string): KeypadKey => {
    if (letter === '.') return { type: 'decimal' };
    return letter === '<' ? { type: 'backspace' } : { type: 'digit', digit: Number(letter) };
  };

  // Just the first key is fresh. In the last row the point replaces 60 with "0.", and the 5 is
  // then added to that.
  test.each([
    ['60', '5', '5'],
    ['60', '<', ''],
    ['60', '.5', '0.5'],
  ])('the first key replaces what a fresh field shows: "%s", then %s', (text, keys, typed) => {
    expect(type(text, keys, load, true)).toBe(typed);
  });

  // A key that would break the rules is dropped and the others still count: of ".555" after 7 the
  // third 5 is lost. An accepted key turns Arabic digits into Latin ones, while a refused one
  // leaves even those untouched.
  test.each([
    ['no zero leads', load, '0', '7', '7'],
    ['two decimals at most', load, '7', '.555', '7.55'],
    ['one point', load, '7.5', '.', '7.5'],
    ['not beyond the heaviest load', load, '2000', '5', '2000'],
    ['no point in reps', reps, '8', '.', '8'],
    ['no RPE of 95', rpe, '9', '5', '9'],
    ['one decimal of RPE', rpe, '9', '.55', '9.5'],
    ['an RPE of 10', rpe, '1', '0', '10'],
    ['Arabic digits go on as Latin ones', load, '٦٠', '5', '605'],
    ['a refused key leaves the text as it came', load, '٢٠٠٠', '5', '٢٠٠٠'],
  ])('%s', (_, rules, text, keys, typed) => {
    expect(type(text, keys, rules)).toBe(typed);
  });

  test('a point left at the end is no reason to refuse the number', () => {
    expect(typedNumber('62.', 0, 2000)).toBe(62);
    expect(typedNumber('٦٢٫٥', 0, 2000)).toBe(62.5);
    // A comma can be a decimal sign, yet "1,000" is refused rather than read as 1 or as 1000.
    for (const text of ['', '.', 'abc', '1,000', '2001']) expect(typedNumber(text, 0, 2000), text).toBeNull();
  });
});

// Null stands both for the end of the row and for a field the row does not have.
test('the next field follows the order of the row', () => {
  expect(nextKeypadField(['load', 'reps', 'rir'], 'reps')).toBe('rir');
  expect(nextKeypadField(['load', 'reps', 'rir'], 'rir')).toBeNull();
  expect(nextKeypadField(['reps'], 'load')).toBeNull();
});

describe('effort', () => {
  // RPE goes in halves, so 8.3 is invalid because 16.6 is no whole number. RIR has no such check.
  test.each([
    ['8.5', 'rpe', { rir: null, rpe: 8.5, effortSource: 'reportedRpe', invalid: false }],
    ['١٫٥', 'rir', { rir: 1.5, rpe: null, effortSource: 'reportedRir', invalid: false }],
    ['', 'rir', { rir: null, rpe: null, effortSource: 'unknown', invalid: false }],
    ['8.3', 'rpe', { rir: null, rpe: null, effortSource: 'unknown', invalid: true }],
  ] as const)('reads "%s" on the %s scale', (text, scale, entry) => {
    expect(effortFromEntry(text, scale)).toEqual(entry);
  });

  // A word becomes NaN, which fails both range comparisons.
  test('refuses what is no effort', () => {
    expect(effortFromEntry('0', 'rpe').invalid).toBe(true);
    expect(effortFromEntry('11', 'rir').invalid).toBe(true);
    expect(effortFromEntry('hard', 'rir').invalid).toBe(true);
  });

  // Halves round up on the way to RIR: an RPE of 8.5 leaves 1.5 and reads "2", and 9.5 leaves 0.5
  // and reads "1".
  test.each([
    [2, null, '2', '8'],
    [0, null, '0', '10'],
    [null, 8.5, '2', '8.5'],
    [null, 9.5, '1', '9.5'],
    [null, 10, '0', '10'],
    [null, null, '', ''],
  ])('%s in reserve or RPE %s reads "%s" as RIR and "%s" as RPE', (rir, rpeValue, onRir, onRpe) => {
    expect(effortEntryText({ rir, rpe: rpeValue }, 'rir')).toBe(onRir);
    expect(effortEntryText({ rir, rpe: rpeValue }, 'rpe')).toBe(onRpe);
  });
});
