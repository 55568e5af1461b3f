import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { judgeLift, type LiftDraft, liftDraft } from './lift-draft';

const NOW = '2026-12-23T10:00:00.000Z';
const state = initialState();
const fresh = { unit: 'kg', equipment: undefined, nowUtc: NOW } as const;
const judge = (changes: Partial<LiftDraft>, slot: LiftDraft['slot'] = 'bench') =>
  judgeLift({ ...liftDraft(slot, undefined, fresh), ...changes }, state, {
    id: 'lift',
    source: 'settings_self_report',
    nowUtc: NOW,
  });

it.each([
  ['', undefined],
  ['901', undefined],
  ['15', 'wrong'],
  ['20', 'usual'],
  ['60', 'usual'],
  ['100', 'unusual'],
  ['401', 'wrong'],
])('a beginner who types "%s" for the bench has a number that is %s', (typed, expected) => {
  const judged = judge({ typed });
  const verdict = judged?.isWrong ? 'wrong' : judged?.isUnusual ? 'unusual' : 'usual';
  expect(judged && verdict).toBe(expected);
});

it('reads the same number in another unit, and keeps what was typed', () => {
  expect(judge({ typed: '60', unit: 'lb' })?.lift).toMatchObject({
    loadKg: 27.22,
    entered: { value: 60, unit: 'lb' },
  });
});

it('says what the first workout starts with, which pull-ups leave open', () => {
  const bench = judge({ typed: '60' })?.first;
  expect(bench?.startKg).toBeGreaterThan(20);
  expect(bench?.startKg).toBeLessThan(60);
  expect(judge({ typed: '0', exerciseId: 'pullup' }, 'pulldown')?.first?.startKg).toBeNull();
});

it('opens a stored lift as it was entered, and a new one with what the place has', () => {
  const { lift } = judge({ typed: '62.25', rir: 1, isConfirmed: true }) ?? {};
  expect(liftDraft('bench', lift, { ...fresh, unit: 'lb' })).toMatchObject({
    typed: '62.25',
    unit: 'kg',
    rir: 1,
    isConfirmed: true,
    changedAtUtc: NOW,
  });
  const dumbbells = { ...state.equipment, availability: { dumbbells: 'present', bench: 'present' } } as const;
  expect(liftDraft('bench', undefined, { ...fresh, equipment: dumbbells }).exerciseId).toBe('db_bench');
});
