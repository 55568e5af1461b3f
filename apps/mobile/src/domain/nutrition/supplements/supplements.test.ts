import { localDay } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
import {
  doseWarnings,
  type Frequency,
  labelledSupplement,
  productsFor,
  type SupplementLabel,
  withSupplementScheduled,
} from './supplements';

const moment = { now: '2026-02-03T12:00:00.000Z', newId: uuid };
type Taken = readonly [id: string, frequency: Frequency];
const taking = (...products: readonly Taken[]) =>
  products.reduce(
    (state, [id, frequency]) => withSupplementScheduled(state, id, frequency, moment),
    initialState(),
  );

it.each<[string, readonly Taken[], string[]]>([
  ['one within the limit', [['vitd3-2000iu', 'daily']], []],
  [
    'two that just reach it',
    [
      ['vitd3-2000iu', 'daily'],
      ['vitd3-2000iu', 'daily'],
    ],
    [],
  ],
  ['a high one', [['vitd3-5000iu', 'daily']], ['vitDUg']],
  ['a very high one a week', [['vitd3-50000iu', 'weekly']], ['vitDUg']],
  ['one that nobody knows', [['custom-gone', 'daily']], []],
])('warns of %s', (_case, products, expected) => {
  const state = taking(...products);
  const [schedule] = state.supplementSchedules ?? [];
  if (!schedule) throw new Error('No schedule');
  expect(schedule.startDay).toBe(localDay(moment.now, state.timezone));
  expect(doseWarnings(state, schedule, moment.now).map(({ nutrient }) => nutrient)).toEqual(expected);
});

it('reads a label in its own units, and refuses what the profile can’t hold', () => {
  const label: SupplementLabel = {
    name: ' Mine ',
    amounts: { vitDUg: '١٠٠٠', folateUg: '400', ironMg: '0', zincMg: 'x' },
    isInIu: true,
  };
  const read = (change: Partial<SupplementLabel>) => labelledSupplement({ ...label, ...change }, uuid);
  expect(read({})).toMatchObject({ names: { en: 'Mine' }, perUnit: { vitDUg: 25, folateUg: 680 } });
  expect(read({ isInIu: false })?.perUnit.vitDUg).toBe(1000);
  expect(read({ name: 'x'.repeat(121) })).toBeUndefined();
  expect(read({ amounts: { ironMg: '0' } })).toBeUndefined();
  expect(read({ amounts: { ironMg: '1000001' } })).toBeUndefined();
});

it('takes no more products than the profile holds', () => {
  const full = taking(...Array.from({ length: 100 }, () => ['vitd3-2000iu', 'daily'] as const));
  expect(() => withSupplementScheduled(full, 'vitd3-2000iu', 'daily', moment)).toThrow('Too many');
});

it.each([
  ['omega-3', 'omega3-1000'],
  ['اوميجا 3', 'omega3-1000'],
  ['multi vitamin', 'multivitamin-men'],
])('finds "%s"', (typed, id) => {
  expect(productsFor(typed)[0]?.id).toBe(id);
});
