import { ladderStepOf } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { type LadderDose, ladderDose } from './ladder-dose';
import type { LadderPosition } from './ladder-position';
import { daysAgo } from './sample-ladders.testing';

/** A position in the middle of a steady ladder. */
function at(exerciseId: string, fields: Partial<LadderPosition> = {}): LadderPosition {
  const place = ladderStepOf(exerciseId);
  if (!place) throw new Error(`${exerciseId} stands on no ladder`);
  return {
    ladder: place.ladder.id,
    kind: place.ladder.kind,
    step: place.index,
    exerciseId,
    status: 'stay',
    best: null,
    shortest: null,
    sessions: 1,
    lastSets: 3,
    firstAtUtc: daysAgo(60),
    firstTimeOnStep: false,
    focus: 'strength',
    ...fields,
  };
}

const codes = ({ reasons }: LadderDose) => reasons.map(({ code }) => code.replace('CALI_', ''));

test.each([
  ['plank', 40, false, 45],
  ['plank', 40, true, 40],
  ['plank', 58, false, 60],
  ['plank', 10, false, 20],
  ['tuck_front_lever', 8, false, 10],
])('%s held for %i s, cautious %s: %i s today', (id, shortest, cautious, seconds) => {
  expect(ladderDose(at(id, { shortest }), { cautious }).durationSeconds).toBe(seconds);
});

test('who comes back from a harder step holds on where they were, and longer until its second try', () => {
  const secondsOf = (fields: Partial<LadderPosition>) =>
    ladderDose(at('hollow_hold', fields)).durationSeconds;
  expect(secondsOf({ status: 'stepBack', reachedBefore: 45 })).toBe(45);
  expect(secondsOf({ shortest: 45, waitsToRetry: true })).toBe(50);
  expect(secondsOf({ shortest: 45 })).toBe(45);
});

test.each<[string, LadderPosition, Partial<LadderDose>, string[]]>([
  ['a hold', at('plank'), { repRange: [20, 20], restSeconds: 60, minimumRir: 2, setShare: 1 }, ['HOLD_GOAL']],
  ['a straight-arm hold', at('tuck_front_lever'), { restSeconds: 90 }, ['HOLD_GOAL', 'STRAIGHT_ARM']],
  [
    'a new step',
    at('diamond_pushup', { status: 'levelUp', firstTimeOnStep: true }),
    { repRange: [5, 8], restSeconds: 90, minimumRir: 0, maxSets: 2, durationSeconds: null },
    ['LEVEL_UP', 'REP_GOAL', 'TWO_SETS_FIRST'],
  ],
  [
    'the first lowering',
    at('negative_pullup', { firstTimeOnStep: true }),
    { setShare: 0.5, maxSets: 2, minimumRir: 2 },
    ['REP_GOAL', 'SLOW_LOWERING', 'FIRST_ECCENTRIC_SORENESS'],
  ],
  [
    'a step that was too hard',
    at('pushup', { lastSets: 2, shortest: 3 }),
    { maxSets: 2 },
    ['REP_GOAL', 'TWO_SETS_FIRST'],
  ],
  [
    'a return',
    at('pushup', { returning: { days: 20, steppedBack: false } }),
    { repRange: [5, 5] },
    ['WELCOME_BACK', 'REP_GOAL'],
  ],
  [
    'a return a step lower',
    at('plank', { shortest: 40, returning: { days: 95, steppedBack: true } }),
    { durationSeconds: 20 },
    ['WELCOME_BACK_STEP', 'HOLD_GOAL'],
  ],
  [
    'an exit to confirm before kit that is missing',
    at('negative_pullup', { confirmExit: true, nextExerciseId: 'chin_up', blockedByKit: 'pullup' }),
    {},
    ['REP_GOAL', 'NEXT_NEEDS_KIT', 'CONFIRM_EXIT', 'SLOW_LOWERING'],
  ],
  [
    'a step below one whose kit is missing',
    at('hanging_leg_raise', { nextWithoutKit: 'toes_to_bar' }),
    {},
    ['GOAL_BEFORE_KIT'],
  ],
  [
    'a locked step',
    at('archer_pullup', { status: 'locked', lockedWhy: { ar: 'ليه', en: 'why' }, firstTimeOnStep: true }),
    {},
    ['STEP_LOCKED', 'REP_GOAL'],
  ],
  ['a handstand', at('wall_walk', { wristCue: true }), { restSeconds: 120 }, ['REP_GOAL', 'WRIST_WARMUP']],
  ['the last push-up upright', at('elevated_pike_pushup'), { minimumRir: 0 }, ['REP_GOAL']],
  ['a push-up upside down', at('handstand_pushup'), { minimumRir: 2 }, ['REP_GOAL']],
])('%s', (_name, position, expected, reasons) => {
  const dose = ladderDose(position);
  expect(dose).toMatchObject(expected);
  expect(codes(dose)).toEqual(reasons);
  expect('maxSets' in dose).toBe('maxSets' in expected);
});

test('nobody is held to two sets on the first step of their life', () => {
  const dose = ladderDose(at('pushup', { status: 'start', firstTimeOnStep: true, firstAtUtc: null }));
  expect(dose).not.toHaveProperty('maxSets');
});

test('reasons name the exercises in both languages', () => {
  const [up, goal] = ladderDose(at('diamond_pushup', { status: 'levelUp' })).reasons;
  expect(up?.args).toMatchObject({ fromEn: 'Push-up', toEn: expect.stringMatching(/diamond/i) });
  expect(goal?.args).toMatchObject({ exit: 8, nextAr: expect.stringMatching(/\p{Script=Arabic}/u) });
  const [top, last] = ladderDose(at('one_arm_pushup', { status: 'top' })).reasons;
  expect(top).toEqual({ code: 'CALI_LADDER_TOP' });
  expect(last?.args?.nextEn).toMatch(/one-arm/i);
});
