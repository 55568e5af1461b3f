/*
 * Checks which blocks get grouped and how many seconds a group adds or saves against straight
 * sets. The helpers reduce blocks and groups to short literals, so each case shows just the ids,
 * sets and rests that decide it.
 */
import { expect, test } from 'vitest';
import type { PlanBlock } from '../../basics/session';
import { calisthenicsGroups, groupTimeDelta } from './session-groups';

const block = (exerciseId: string, sets = 3, restSeconds = 90, role?: PlanBlock['role']) => ({
  exerciseId,
  sets,
  restSeconds,
  ...(role && { role }),
});

const pairs = (...blocks: Parameters<typeof calisthenicsGroups>[0]) =>
  calisthenicsGroups(blocks).map(({ id, exerciseIds }) => [id, ...exerciseIds]);

test('blocks pair up with what leaves them fresh', () => {
  // Two pushing blocks make push the largest family, so it picks first. In the second round legs
  // and push tie at one block, and legs stands earlier in the family order.
  const groups = pairs(block('pushup'), block('dip'), block('pullup'), block('bodyweight_squat'));
  expect(groups).toEqual([
    ['cali-pair-1', 'pushup', 'pullup'],
    ['cali-pair-2', 'bodyweight_squat', 'dip'],
  ]);
  expect(pairs(block('pushup'), block('dip'))).toEqual([]);
  expect(pairs(block('split_squat'), block('glute_bridge'))).toHaveLength(1);
});

test('core blocks make a circuit', () => {
  const core = [block('plank', 3, 60), block('tuck_l_sit', 3, 60), block('toes_to_bar', 3, 60)];
  const [circuit, ...others] = calisthenicsGroups(core);
  expect(others).toEqual([]);
  expect(circuit).toMatchObject({ id: 'cali-core', kind: 'circuit', transitionSeconds: 30 });
  // Straight sets rest 3 × 2 × 60 = 360 s; the circuit takes 2 × 60 + 3 × 2 × 30 = 300 s.
  expect(groupTimeDelta(core, circuit ? [circuit] : [])).toBe(-60);
});

test('a group that costs time, a skill, a single set and a gym lift stay alone', () => {
  // Uneven sets cost time here: 270 s of round rest + 120 s of transitions − 360 s = 30 s more.
  expect(pairs(block('pushup', 2), block('inverted_row', 4))).toEqual([]);
  expect(pairs(block('pushup'), block('inverted_row', 3, 90, 'skill'))).toEqual([]);
  expect(pairs(block('pushup'), block('inverted_row', 1))).toEqual([]);
  expect(pairs(block('pushup'), block('barbell_squat'))).toEqual([]);
  expect(pairs(block('pushup'), block('table_inverted_row'))).toHaveLength(1);
});

test('the time of a group is that of its rounds against straight sets', () => {
  const group = { id: 'pair', kind: 'superset', transitionSeconds: 60, roundRestSeconds: 90 } as const;
  const exerciseIds = ['pullup', 'inverted_row'];
  const delta = (one: number, other: number) =>
    groupTimeDelta([block('pullup', one), block('inverted_row', other)], [{ ...group, exerciseIds }]);
  expect(delta(3, 3)).toBe(0);
  expect(delta(2, 4)).toBe(30);
});
