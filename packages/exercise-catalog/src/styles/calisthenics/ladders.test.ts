import type { CalisthenicsLadderId } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { exerciseById } from '../../catalog';
import { CALISTHENICS_SKILLS, calisthenicsLadder, ladderStepOf } from './ladder-steps';
import { CALISTHENICS_LADDERS, type CalisthenicsLadder } from './ladders';

const steps = CALISTHENICS_LADDERS.flatMap((ladder) => ladder.steps);
const gatesOf = ({ gate, stepGates = [] }: CalisthenicsLadder) => (gate ? [gate, ...stepGates] : stepGates);
const hasStep = (ladder: CalisthenicsLadderId, exerciseId: string): boolean =>
  ladderStepOf(exerciseId)?.ladder.id === ladder;

describe('the ladders', () => {
  it('have 106 steps, each another exercise of the catalog that knows its place', () => {
    expect(new Set(steps.map(({ exerciseId }) => exerciseId)).size).toBe(106);
    for (const { id, steps: rungs } of CALISTHENICS_LADDERS) {
      expect(rungs.map(({ exerciseId }) => exerciseById(exerciseId)?.calisthenics)).toMatchObject(
        rungs.map(({ type, target }, step) => ({ ladder: id, step, type, target })),
      );
    }
  });

  it('let the user move on with the best result that a step trains', () => {
    expect(steps.filter(({ target, exit }) => target[0] > target[1] || exit !== target[1])).toEqual([]);
  });

  it('are locked only by steps of ladders whose level is known before', () => {
    const known = new Set<CalisthenicsLadderId>();
    const inOrder = [...CALISTHENICS_LADDERS].sort((a, b) => Number(!!a.gate) - Number(!!b.gate));
    for (const ladder of inOrder) {
      known.add(ladder.id);
      for (const { from, requires } of gatesOf(ladder)) {
        if (from) expect(hasStep(ladder.id, from), from).toBe(true);
        for (const need of requires) {
          expect(hasStep(need.ladder, need.atLeast), need.atLeast).toBe(true);
          expect(known, `${ladder.id} needs ${need.ladder}`).toContain(need.ladder);
        }
      }
    }
  });

  it('offer six skills', () => {
    expect(CALISTHENICS_SKILLS).toEqual([
      'handstand',
      'front_lever',
      'back_lever',
      'planche',
      'muscle_up',
      'human_flag',
    ]);
  });
});

test('exercises are found on their ladder, also by what does the same work', () => {
  const row = ladderStepOf('table_inverted_row');
  expect(row).toMatchObject({ ladder: { id: 'row' }, step: { exerciseId: 'inverted_row' }, index: 2 });
  expect(row).toEqual(ladderStepOf('inverted_row'));
  expect(ladderStepOf('freestanding_handstand')).toMatchObject({
    ladder: { id: 'handstand' },
    step: { type: 'practice', target: [5, 30], exit: 30 },
    index: 3,
  });
  expect(ladderStepOf('barbell_bench')).toBeUndefined();
  expect(calisthenicsLadder('pull')?.steps).toHaveLength(12);
  expect(calisthenicsLadder('bench')).toBeUndefined();
});
