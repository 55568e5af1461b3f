import type { CalisthenicsLadderId, SetEvent } from '@velmo/contracts';
import { expect, test } from 'vitest';
import type { LadderPosition } from './ladder-position';
import { ladderPositions, lockedSteps } from './ladder-positions';
import { daysAgo, holds, ladderInput, PARK, placeWith, session } from './sample-ladders.testing';

const EASY = { effortLabel: 'easy' } as const;
const BARS = placeWith('pullup_bar', 'dip_bars');
const OLDER = { ...ladderInput().profile, birthYear: 1960 };

const level = (step: number, days: number) => ({ step, atUtc: daysAgo(days), source: 'user' }) as const;

const place = (ladder: CalisthenicsLadderId, ...input: Parameters<typeof ladderInput>): LadderPosition =>
  ladderPositions(ladderInput(...input))[ladder];

const partly = (days: number, exerciseId: string): SetEvent[] => [
  ...session(days, exerciseId, [5]),
  ...session(days, exerciseId, [2], { completion: 'partial' }),
];

test('a ladder without sets starts by experience, or at its level', () => {
  const fresh = { status: 'start', best: null, sessions: 0, firstAtUtc: null, firstTimeOnStep: true };
  expect(place('push')).toMatchObject({ ...fresh, step: 3, exerciseId: 'pushup' });
  expect(place('pull')).toMatchObject({ ...fresh, step: 5, exerciseId: 'chin_up' });
  expect(place('push', [], { profile: OLDER }).exerciseId).toBe('incline_pushup');
  const levels = { push: level(99, 1), pull: level(2, 1) };
  expect(place('push', [], {}, { levels }).exerciseId).toBe('one_arm_pushup');
  expect(place('pull', [], {}, { levels }).exerciseId).toBe('flexed_arm_hang');
});

test('the kit at hand decides between a step, its twin and the steps around', () => {
  const rows = (...items: string[]) => place('row', [], { profile: OLDER, equipment: placeWith(...items) });
  expect(rows('low_bar')).toMatchObject({ step: 2, exerciseId: 'inverted_row' });
  expect(rows('table')).toMatchObject({ step: 2, exerciseId: 'table_inverted_row' });
  expect(rows('towel')).toMatchObject({ step: 0, exerciseId: 'door_towel_row' });
  expect(rows()).toMatchObject({ step: 0, status: 'noEquipment' });
});

test.each<[string, CalisthenicsLadderId, readonly SetEvent[], Partial<LadderPosition>]>([
  [
    'every set at the exit moves up, past optional steps without kit',
    'push',
    session(1, 'pushup', [8, 8]),
    { status: 'levelUp', exerciseId: 'diamond_pushup', nextExerciseId: 'archer_pushup', best: null },
  ],
  [
    'one set is too few',
    'push',
    session(1, 'pushup', [8]),
    { status: 'stay', best: 8, sessions: 1, lastSets: 1 },
  ],
  [
    'pain holds the user back',
    'push',
    [...session(1, 'pushup', [8]), ...session(1, 'pushup', [8], { painReported: true })],
    { status: 'stay', exerciseId: 'pushup' },
  ],
  [
    'before a big step the exit must be confirmed',
    'pull',
    session(1, 'negative_pullup', [5, 5]),
    { status: 'stay', confirmExit: true, exerciseId: 'negative_pullup' },
  ],
  [
    'a confirmed exit moves up',
    'pull',
    [...session(3, 'negative_pullup', [5, 5]), ...session(1, 'negative_pullup', [5, 5])],
    { status: 'levelUp', exerciseId: 'chin_up' },
  ],
  [
    'two easy sessions near the target move up early',
    'push',
    [...session(3, 'pushup', [6, 6], EASY), ...session(1, 'pushup', [7, 6], EASY)],
    { status: 'levelUp', earlyLevelUp: true, exerciseId: 'diamond_pushup' },
  ],
  [
    'two sessions far below the range step back',
    'push',
    [...session(3, 'pushup', [2]), ...session(1, 'pushup', [2])],
    { status: 'stepBack', exerciseId: 'knee_pushup' },
  ],
  [
    'nothing lies below the first step',
    'push',
    [...session(3, 'wall_pushup', [2]), ...session(1, 'wall_pushup', [2])],
    { status: 'stay', step: 0 },
  ],
  [
    'two sessions with a set broken off step back',
    'push',
    [...partly(3, 'pushup'), ...partly(1, 'pushup')],
    { status: 'stepBack', exerciseId: 'knee_pushup' },
  ],
  [
    'an exit of three weeks ago is not one of today',
    'push',
    session(20, 'pushup', [8, 8]),
    { status: 'stay', exerciseId: 'pushup', returning: { days: 20, steppedBack: false } },
  ],
  [
    'a ladder that only waited for its turn goes on',
    'push',
    [...session(20, 'pushup', [8, 8]), ...session(2, 'pullup', [3, 3])],
    { status: 'levelUp' },
  ],
  [
    'something easier in between takes nobody down',
    'push',
    [...session(4, 'pushup', [6, 5]), ...session(1, 'wall_pushup', [8])],
    { status: 'stay', exerciseId: 'pushup', shortest: 5 },
  ],
  [
    'nobody goes back up to what hurt',
    'push',
    [...session(4, 'pushup', [6, 5], { painReported: true }), ...session(1, 'wall_pushup', [8])],
    { status: 'stay', exerciseId: 'wall_pushup' },
  ],
  [
    'a strength step survives six weeks off',
    'push',
    session(45, 'pushup', [6]),
    { exerciseId: 'pushup', returning: { days: 45, steppedBack: false } },
  ],
  [
    'a skill steps back after six weeks off',
    'handstand',
    holds(45, 'chest_to_wall_handstand', [30]),
    { exerciseId: 'wall_walk', returning: { days: 45, steppedBack: true }, best: null },
  ],
  [
    'a next step that is still locked takes nothing of what was reached',
    'overhead',
    session(1, 'pike_pushup', [10, 10]),
    { status: 'locked', exerciseId: 'pike_pushup', shortest: 10 },
  ],
  [
    'weighted steps are passed over while weights are off',
    'pull',
    session(1, 'pullup', [8, 8]),
    { status: 'levelUp', exerciseId: 'l_sit_pullup' },
  ],
  ['the last step is the top', 'push', session(1, 'one_arm_pushup', [6, 6]), { status: 'top', best: 6 }],
  [
    'a skill keeps a set of the step before while the new one is fresh',
    'handstand',
    session(1, 'wall_walk', [6, 6]),
    { exerciseId: 'chest_to_wall_handstand', consolidate: { step: 1, exerciseId: 'wall_walk' } },
  ],
  [
    "other people's sets, sets to come and sets of long ago don't count",
    'push',
    [
      ...session(1, 'diamond_pushup', [5], { userId: 'someone else' }),
      ...session(-1, 'diamond_pushup', [5]),
      ...session(401, 'diamond_pushup', [5]),
    ],
    { status: 'start', exerciseId: 'pushup', firstAtUtc: null },
  ],
])('%s', (_name, ladder, events, expected) => {
  expect(place(ladder, events, { equipment: BARS })).toMatchObject(expected);
});

test('a step that was too hard waits two weeks for its next try', () => {
  const failed = (days: number) => [
    ...session(days + 4, 'pushup', [1]),
    ...session(days + 2, 'pushup', [1]),
    ...session(1, 'knee_pushup', [15, 15]),
  ];
  expect(place('push', failed(1))).toMatchObject({ exerciseId: 'knee_pushup', waitsToRetry: true });
  expect(place('push', failed(12))).toMatchObject({ exerciseId: 'pushup', status: 'levelUp' });
});

test('an older beginner neither hangs upside down nor lowers the whole weight before two months of training', () => {
  const profile = { ...OLDER, experience: 'beginner' as const };
  expect(place('pull', [], { profile }).exerciseId).toBe('wger_182');
  const held = (weeks: number) =>
    Array.from({ length: weeks }, (_, week) => holds(7 * week + 1, 'flexed_arm_hang', [20, 20])).flat();
  expect(place('pull', held(7), { profile })).toMatchObject({
    exerciseId: 'flexed_arm_hang',
    status: 'stay',
  });
  expect(place('pull', held(8), { profile }).exerciseId).toBe('negative_pullup');
});

test('a beginner walks up no wall on their hands before ten push-ups, unless they have told that they can', () => {
  const after = (pushUps: number, levels = {}) => {
    const profile = { ...ladderInput([], {}, { levels }).profile, experience: 'beginner' as const };
    const sets = [...session(2, 'pushup', [pushUps]), ...holds(1, 'wall_plank', [45, 45, 45])];
    return place('handstand', sets, { profile }).exerciseId;
  };
  expect([after(6), after(10)]).toEqual(['wall_plank', 'wall_walk']);
  expect(after(6, { handstand: level(1, 30) })).toBe('wall_walk');
});

test('a check that finds the user where they train lets a hold go on growing', () => {
  const levels = { core: { ...level(1, 1), source: 'check' as const } };
  expect(place('core', holds(2, 'plank', [45, 45]), {}, { levels })).toMatchObject({ shortest: 45 });
});

test('both sides of a one-sided set are one set', () => {
  const sides = (pairedSetId: string) => session(1, 'split_squat', [12, 12], { pairedSetId });
  expect(place('squat', sides('first'))).toMatchObject({ status: 'stay', lastSets: 1 });
  expect(place('squat', [...sides('first'), ...sides('second')]).status).toBe('levelUp');
});

test('a doorway bar carries no toes to bar', () => {
  const equipment = placeWith('pullup_bar', 'doorway_bar');
  const hanging = place('hanging', session(1, 'hanging_leg_raise', [12, 12]), { equipment });
  expect(hanging).toMatchObject({ status: 'stay', blockedByKit: 'toes_to_bar' });
  const below = place('hanging', session(1, 'hanging_leg_raise', [6, 6]), { equipment });
  expect(below).toMatchObject({ nextWithoutKit: 'toes_to_bar' });
});

test('an exercise ruled out for another reason holds the ladder', () => {
  const eligible = ({ id }: { id: string }) => id !== 'diamond_pushup';
  const push = place('push', session(1, 'pushup', [8, 8]), { equipment: BARS, eligible });
  expect(push).toMatchObject({ status: 'stay', exerciseId: 'pushup' });
  expect(push).not.toHaveProperty('blockedByKit');
});

test('a new level restarts a ladder without forgetting what the user can do', () => {
  const events = session(2, 'pullup', [8, 8, 9]);
  const position = place('pull', events, {}, { levels: { pull: level(5, 1) } });
  expect(position).toMatchObject({ status: 'start', step: 5, sessions: 0, firstAtUtc: daysAgo(2) });
  expect(place('front_lever', events, {}, { levels: { pull: level(6, 1) } }).status).toBe('start');
});

test.each([
  [3, 0.6, false],
  [4, 0.8, true],
])('front levers wait for five pull-ups; %i are a share of %d', (reps, progress, almostReady) => {
  const lever = place('front_lever', session(1, 'pullup', [reps]));
  expect(lever).toMatchObject({ status: 'locked', step: 0, almostReady });
  expect(lever.lockedWhy?.en).toBe('Build up to 5 pull-ups with good form first.');
  expect(lever.requirements).toEqual([
    { ladder: 'pull', atLeast: 'pullup', minBest: 5, best: reps, met: false, progress },
  ]);
});

test('one-arm work is locked for who claims it, and open for who trained up to it', () => {
  const claimed = place('pull', [], {}, { levels: { pull: level(10, 1) } });
  expect(claimed).toMatchObject({ status: 'locked', exerciseId: 'archer_pullup' });
  expect(claimed.lockedWhy?.en).toBe(
    'Build up to 15 pull-ups with good form before you start one-arm exercises.',
  );

  const earned = place('pull', session(1, 'archer_pullup', [6, 6]));
  expect(earned).toMatchObject({ status: 'levelUp', exerciseId: 'one_arm_negative_chinup' });
});

test('locked steps tell why', () => {
  const planche = lockedSteps(ladderInput([], { profile: OLDER }), 'planche');
  expect([...planche.keys()]).toEqual([0, 1, 2, 3, 4, 5]);
  expect(new Set([...planche.values()].map(({ en }) => en))).toEqual(
    new Set(['Learn full push-ups with good form first.']),
  );
  expect([...lockedSteps(ladderInput(), 'planche').keys()]).toEqual([2, 3, 4, 5]);
  expect(lockedSteps(ladderInput(), 'squat').size).toBe(0);
  expect(lockedSteps(ladderInput(), 'no such ladder').size).toBe(0);
});

test('wrists are warmed up where no parallettes ease them', () => {
  expect(place('handstand', [], { equipment: BARS }).wristCue).toBe(true);
  expect(place('push', [], { equipment: BARS }).wristCue).toBeUndefined();
  expect(place('handstand', [], { equipment: PARK }).wristCue).toBeUndefined();
});
