import { expect, test } from 'vitest';
import { withSlot } from './profile-draft';

const TODAY = '2026-03-02';
const entry = { day: 2, start: '18:00', end: '20:00', unavailable: false };

test.each([
  [
    'as typed on an Arabic keyboard',
    { start: '٩:٠٠', end: '١٠:٣٠' },
    { day: 2, start: '09:00', end: '10:30' },
  ],
  ['until midnight', { end: '24:00' }, 'times'],
  ['that ends first', { start: '20:00', end: '9:00' }, 'times'],
  [
    'of a day that is taken',
    { date: '2026-03-03', unavailable: true },
    { ...entry, date: '2026-03-03', unavailable: true },
  ],
])('a slot %s', (_, changes, slot) => {
  expect(withSlot([], { ...entry, ...changes }, TODAY)).toEqual(slot === 'times' ? slot : [slot]);
});

test('there are 30 slots at most, without those of days gone by', () => {
  const slot = { day: 1, start: '18:00', end: '20:00' };
  expect(withSlot(Array(29).fill(slot), entry, TODAY)).toHaveLength(30);
  expect(withSlot(Array(30).fill(slot), entry, TODAY)).toBe('full');
  expect(withSlot(Array(30).fill({ ...slot, date: '2026-03-01' }), entry, TODAY)).toHaveLength(1);
});
