import { expect, test } from 'vitest';
import { hybridGroupOfLadder, hybridGymFilter, hybridLadders } from './hybrid-groups';
import {
  describeHybridCoachChange,
  type HybridLayout,
  hybridSessionKind,
  hybridSettings,
  validateHybridCoachChange,
} from './hybrid-settings';

const NOW = '2026-03-01T10:00:00.000Z';
const START = '2026-01-01T10:00:00.000Z';

test('stored settings are read with their defaults, each group once and in order', () => {
  const bodyweightPatterns = ['pull', 'push', 'core'];
  expect(hybridSettings({})).toEqual({ layout: 'mixed', bodyweightPatterns, startedAtUtc: null });
  const stored = { bodyweightPatterns: ['core', 'pull', 'core', 'tennis'] } as object;
  expect(hybridSettings({ hybridCalisthenics: stored }).bodyweightPatterns).toEqual(['pull', 'core']);
  expect(hybridSettings({ hybridCalisthenics: { bodyweightPatterns: [] } }).bodyweightPatterns).toEqual([]);
});

test('alternating days give every day of the split both kinds in turn', () => {
  const kinds = (layout: HybridLayout, cycle: number | undefined, count = 8) =>
    Array.from({ length: count }, (_, index) => hybridSessionKind(layout, index, cycle).charAt(0)).join('');
  expect(kinds('mixed', 2)).toBe('mmmmmmmm');
  expect(kinds('alternating', 2)).toBe('cggccggc');
  expect(kinds('alternating', 2.7)).toBe('cggccggc');
  expect(kinds('alternating', 3)).toBe('cgcgcgcg');
  for (const cycle of [0, undefined, Number.NaN]) expect(kinds('alternating', cycle)).toBe('cgcgcgcg');
  expect(hybridSessionKind('alternating', -1, 2)).toBe('calisthenics');
});

test('gym lifts fill what bodyweight work leaves', () => {
  const mixed = hybridGymFilter('mixed', new Set(['pull']));
  expect(mixed({ pattern: 'vertical_pull' })).toBe(false);
  expect(mixed({ pattern: 'elbow_flexion' })).toBe(true);
  const bodyweightDay = hybridGymFilter('calisthenics', new Set(['pull', 'push', 'core']));
  expect(bodyweightDay({ pattern: 'knee_flexion' })).toBe(true);
  expect(bodyweightDay({ pattern: 'elbow_flexion' })).toBe(false);
  expect(hybridGymFilter('gym', new Set(['pull']))({ pattern: 'vertical_pull' })).toBe(true);
});

test('groups and ladders lead to each other', () => {
  expect([...hybridLadders(['pull', 'legs'])]).toEqual(['pull', 'row', 'squat', 'hinge']);
  expect(hybridGroupOfLadder('dip')).toBe('push');
  expect(hybridGroupOfLadder('planche')).toBeUndefined();
});

test.each([
  [{ layout: 'alternating' }, { startedAtUtc: START, layout: 'alternating', bodyweightPatterns: ['core'] }],
  [
    { bodyweightPatterns: ['legs', 'pull', 'pull'] },
    { startedAtUtc: START, bodyweightPatterns: ['pull', 'legs'] },
  ],
  [{ bodyweightPatterns: ['tennis'] }, { startedAtUtc: START, bodyweightPatterns: [] }],
  [{}, { startedAtUtc: START, bodyweightPatterns: ['core'] }],
  [{ startedAtUtc: NOW }, 'UNEXPOSED_FIELD'],
  [{ layout: 'weekly' }, 'HYBRID_RANGE'],
  [{ bodyweightPatterns: 'pull' }, 'HYBRID_RANGE'],
  [[], 'INVALID_HYBRID'],
  ['mixed', 'INVALID_HYBRID'],
  [null, 'INVALID_HYBRID'],
])("the coach's change %j", (change, expected) => {
  const issues: string[] = [];
  const profile = { hybridCalisthenics: { startedAtUtc: START, bodyweightPatterns: ['core' as const] } };
  const changed = validateHybridCoachChange(change, profile, NOW, issues);
  expect(changed ?? issues).toEqual(typeof expected === 'string' ? [expected] : expected);
  expect(changed === null).toBe(issues.length === 1);
});

test('the first change starts the hybrid style', () => {
  expect(validateHybridCoachChange({}, {}, NOW, [])).toEqual({ startedAtUtc: NOW });
});

test('a change is told in words', () => {
  const all = describeHybridCoachChange({
    layout: 'mixed',
    bodyweightPatterns: ['core', 'pull', 'push', 'legs'],
  });
  expect(all.map(({ en }) => en)).toEqual([
    'Hybrid: both in the same workout',
    'Calisthenics: Pull, Push, Legs, Core. Gym: none',
  ]);
  expect(describeHybridCoachChange({ bodyweightPatterns: ['pull'] })).toEqual([
    { ar: 'كالستنكس: سحب. حديد: دفع، رجل، بطن وجذع', en: 'Calisthenics: Pull. Gym: Push, Legs, Core' },
  ]);
});
