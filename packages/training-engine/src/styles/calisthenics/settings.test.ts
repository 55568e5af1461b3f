/*
 * Covers the ground that the calisthenics plans stand on: defaults and migration of stored
 * settings, the targets of ladder steps, the kit an exercise needs, and the lists of exercise ids.
 * The lists are checked against the real catalog, so renaming an exercise there fails here rather
 * than in a plan.
 */
import { type CalisthenicsLadderId, calisthenicsSkillSchema } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { CALISTHENICS_CONFIRM_EXIT, CALISTHENICS_EXERCISE_IDS, ladderStepId } from './ladder-exercises';
import { CALISTHENICS_DOORWAY_UNSAFE, kitAvailable } from './ladder-kit';
import { NOW, placeWith } from './sample-ladders.testing';
import { calisthenicsSettings } from './settings';
import { isStraightArmSkill } from './skills';
import { calisthenicsStepSpec } from './step-spec';

const level = (step: number) => ({ step, atUtc: NOW, source: 'user' }) as const;
/**
 * It carries no ladderVersion, which is what makes its levels count as the first numbering.
 */
const stored = { skills: [], weighted: true, startedAtUtc: NOW, focus: 'muscle' } as const;

test('settings that were never stored get their defaults', () => {
  const defaults = { skills: ['handstand'], levels: {}, weighted: false, ladderVersion: 2 };
  expect(calisthenicsSettings({}, NOW)).toEqual({ ...defaults, startedAtUtc: NOW });
  // Without a given time the start falls back to the epoch, so the result doesn't depend on the
  // clock.
  expect(calisthenicsSettings({}).startedAtUtc).toBe('1970-01-01T00:00:00.000Z');
});

test('levels of the first numbering move to where their exercise stands today', () => {
  const levels = {
    pull: level(0),
    dip: level(4),
    handstand: level(1),
    push: level(5),
    hinge: level(3),
    row: level(9),
  };
  const first = calisthenicsSettings({ calisthenics: { ...stored, skills: [], levels } });
  const steps = Object.entries(first.levels).map(([ladder, { step }]) => [ladder, step]);
  // Pull, dip and handstand move up by one, while the other ladders keep their numbers.
  expect(Object.fromEntries(steps)).toEqual({ pull: 1, dip: 5, handstand: 2, push: 5, hinge: 3, row: 9 });
  expect(first).toMatchObject({ weighted: true, focus: 'muscle', ladderVersion: 2 });
  // Just the step changes; the time and source of the level survive the move.
  expect(first.levels.pull).toEqual({ ...level(0), step: 1 });

  // Resolved settings carry version 2, so a second pass must not shift the levels again: pull
  // stays at 1 instead of being moved once more.
  expect(calisthenicsSettings({ calisthenics: first }).levels).toEqual(first.levels);
});

// The exit is the top of the target range in each row. Focus changes the range of push-ups, and
// steps beyond either end of a ladder, here 99 and -3, land on its last or first exercise.
test.each<[CalisthenicsLadderId, number, 'strength' | 'muscle' | 'endurance', string, number[], number]>([
  ['push', 3, 'strength', 'pushup', [5, 8], 8],
  ['push', 3, 'muscle', 'pushup', [8, 12], 12],
  ['push', 3, 'endurance', 'pushup', [12, 20], 20],
  ['l_sit', 1, 'endurance', 'tuck_l_sit', [30, 60], 60],
  ['core', 1, 'muscle', 'plank', [20, 60], 60],
  ['pull', 3, 'endurance', 'negative_pullup', [3, 5], 5],
  ['front_lever', 0, 'muscle', 'tuck_front_lever', [5, 15], 15],
  ['push', 99, 'strength', 'one_arm_pushup', [3, 6], 6],
  ['push', -3, 'strength', 'wall_pushup', [10, 20], 20],
])('%s step %i for %s', (ladder, step, focus, exerciseId, target, exit) => {
  expect(calisthenicsStepSpec(ladder, step, focus)).toMatchObject({ exerciseId, target, exit });
});

test('an exercise passes with one complete set of kit', () => {
  const bar = placeWith('pullup_bar');
  expect(kitAvailable(bar, 'pullup')).toBe(true);
  expect(kitAvailable(placeWith(), 'pullup')).toBe(false);
  // Once unconfirmed kit is allowed, a bar that nobody listed no longer rules out the exercise.
  expect(kitAvailable({ ...placeWith(), confirmedOnly: false }, 'pullup')).toBe(true);
  // Kit known to be busy or absent still rules it out, even when confirmation isn't asked for.
  const busy = { availability: { pullup_bar: 'temporarilyBusy', gym_rings: 'absent' } as const };
  expect(kitAvailable({ ...busy, confirmedOnly: false }, 'pullup')).toBe(false);
  expect(kitAvailable(placeWith(), 'pushup')).toBe(true);
  expect(kitAvailable(placeWith(), 'chest_to_wall_handstand')).toBe(true);
  expect(kitAvailable(bar, 'no_such_exercise')).toBe(false);
});

test('the sets of exercises name ones that exist', () => {
  const known = new Set(EXERCISES.map(({ id }) => id));
  const named = [...CALISTHENICS_EXERCISE_IDS, ...CALISTHENICS_DOORWAY_UNSAFE, ...CALISTHENICS_CONFIRM_EXIT];
  // Comparing with an empty list makes a failure print the unknown ids.
  expect(named.filter((id) => !known.has(id))).toEqual([]);
  expect(CALISTHENICS_EXERCISE_IDS.has('table_inverted_row')).toBe(true);
  // A variant counts as the step it stands in for; an exercise off the ladders keeps its own id.
  expect(ladderStepId('table_inverted_row')).toBe('inverted_row');
  expect(ladderStepId('barbell_squat')).toBe('barbell_squat');
  expect(calisthenicsSkillSchema.options.filter(isStraightArmSkill)).toEqual([
    'front_lever',
    'back_lever',
    'planche',
    'human_flag',
  ]);
});
