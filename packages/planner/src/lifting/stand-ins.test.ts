/*
 * Plans one day for people with particular limits, kit or past sets and checks which lifts they
 * are offered, mostly where standIns has a gap to fill. Each test builds a person, turns them into
 * a planning request and reads the lifts that todayOf returns, so standIns is reached through the
 * whole path and not called by itself. Nothing is shared between tests but constants, and the
 * fixed NOW keeps ages and logged sets from drifting with the clock.
 */
import type { AdaptiveLimits, CareArea, MuscleId, TrainingProfile } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog';
import { mainMuscle, newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';
import { isWeighed } from './lift-kinds';
import { PULLS_ON_BELLY } from './stand-ins';

/**
 * One lift whose main muscle is in the list covers the whole part: hamstrings alone will do for
 * BEHIND.
 */
const FRONT: readonly MuscleId[] = ['quadriceps'];
const BEHIND: readonly MuscleId[] = ['glutes', 'hamstrings'];
const PUSH: readonly MuscleId[] = ['chest', 'deltoid_anterior'];
const PULL: readonly MuscleId[] = ['upper_back', 'lats'];

// A part that a row leaves out is merely not asked for. One working leg with dumbbells may still
// get a pull without failing.
it.each<
  [
    string,
    Omit<AdaptiveLimits, 'seatedOnly'> & { seatedOnly?: true },
    string,
    readonly (readonly MuscleId[])[],
  ]
>([
  ['one working leg', { leg: 'left' }, 'bands', [FRONT, BEHIND, PUSH, PULL]],
  ['one working leg', { leg: 'left' }, 'dumbbells', [FRONT, BEHIND, PUSH]],
  ['one working side', { leg: 'left', arm: 'left' }, 'bands', [FRONT, BEHIND, PUSH, PULL]],
  ['one working leg, never on the floor', { leg: 'left', noFloor: true }, 'bands', [FRONT, PUSH, PULL]],
  ['a seat and working legs', { seatedOnly: true }, 'bands', [FRONT, PUSH, PULL]],
  ['a seat and working legs', { seatedOnly: true }, 'dumbbells', [FRONT, PUSH]],
  [
    'weak bones, never on the floor',
    { osteoporosis: true, noFloor: true },
    'bands',
    [FRONT, BEHIND, PUSH, PULL],
  ],
  [
    'weak bones, never on the floor',
    { osteoporosis: true, noFloor: true },
    'dumbbells',
    [FRONT, BEHIND, PUSH, PULL],
  ],
])('has something for each part of a body that can work: %s, %j, with %s', (_who, limits, kit, parts) => {
  // Age changes what standIns adds, so the same limits have to hold for birth years far apart.
  for (const birthYear of [1995, 1952]) {
    // The limits are spread last, so a row with seatedOnly: true wins over the default.
    const profile = { birthYear, adaptiveLimits: { seatedOnly: false, ...limits } };
    const request = readPlanningRequest(person({ profile, equipment: placeWith(kit) }));
    const trained = todayOf(request, NOW.slice(0, 10), 0, []).lifts.map(mainMuscle);
    // Parts are collected rather than counted, so that a failure shows which one has nothing. A
    // lift without a main muscle covers none.
    const idle = parts.filter((part) => !trained.some((muscle) => muscle && part.includes(muscle)));
    expect(idle).toEqual([]);
  }
});

/**
 * A given profile goes over the intermediate default, which keeps the beginner branches of
 * standIns out unless a test asks for them.
 */
const liftsWith = (kit: string, profile: Partial<TrainingProfile> = {}) => {
  const equipment = placeWith(...kit.split(' + '));
  const body = person({ equipment, profile: { experience: 'intermediate', ...profile } });
  return todayOf(readPlanningRequest(body), NOW.slice(0, 10), 0, []).lifts;
};

it.each<[string, readonly MovementPattern[]]>([
  ['barbell + plates + rack', ['squat', 'hinge', 'horizontal_push', 'horizontal_pull', 'vertical_push']],
  ['ez_bar + plates + bench', ['squat', 'horizontal_push', 'horizontal_pull', 'vertical_push']],
  ['smith_machine + bench', ['squat', 'hinge', 'horizontal_push', 'horizontal_pull', 'vertical_push']],
  ['leg_press + plate_chest_press + plate_row', ['squat', 'horizontal_push', 'horizontal_pull']],
])('moves the weight that there is in each way that it can be moved: %s', (kit, patterns) => {
  // Only weighed lifts count here: a squat with nothing but the own weight doesn't fill the
  // pattern.
  const moved = new Set(liftsWith(kit).flatMap((lift) => (isWeighed(lift) ? lift.pattern : [])));
  expect(patterns.filter((pattern) => !moved.has(pattern))).toEqual([]);
});

it('raises the arms on the belly for whom the bar overhead is too much, where nothing else pulls', () => {
  // Lifts are matched as objects, not by id, so a copy of a catalog record wouldn't be found.
  const pulls = (birthYear: number) =>
    liftsWith('pullup_bar', { birthYear }).some((lift) => PULLS_ON_BELLY.includes(lift));
  expect([pulls(1962), pulls(1995)]).toEqual([true, false]);
});

it.each<[CareArea, string, string]>([
  ['lower_back', 'bench', 'Glute bridge with feet on a bench'],
  ['lower_back', 'bands', 'Band glute bridge'],
  ['hernia', 'bands + bench', 'Single-leg hip thrust'],
])('has harder bridges for who looks after %s with %s and bridges twenty times', (area, kit, harder) => {
  // Harder bridges need an active care mode; without one standIns never gets as far as the logged
  // reps.
  const careMode = {
    ...newCareMode({ areas: [area], plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW }),
    herniaClearance: true,
  };
  const bridgesAfter = (reps: number) => {
    const events = logged(PERSON_ID, NOW, 1, [[2, { glute_bridge: [null, reps] }]]);
    const body = person({ events, equipment: placeWith(...kit.split(' + ')), profile: { careMode } });
    return todayOf(readPlanningRequest(body), NOW.slice(0, 10), 0, []).lifts.map(({ name }) => name.en);
  };
  // Both directions matter. standIns only adds lifts, so the plain bridge must be dropped
  // elsewhere once it is outgrown.
  expect(bridgesAfter(12)).toContain('Glute bridge');
  expect(bridgesAfter(12)).not.toContain(harder);
  expect(bridgesAfter(20)).toContain(harder);
  expect(bridgesAfter(20)).not.toContain('Glute bridge');
});

it('hangs the band on the bar for who begins once they row well', () => {
  const equipment = placeWith('pullup_bar', 'bands', 'barbell', 'plates');
  const hasBandOnBar = (rowedKg: number) => {
    const events = logged(PERSON_ID, NOW, 1, [[2, { barbell_row: [rowedKg, 8] }]]);
    const body = person({ events, equipment, profile: { experience: 'beginner' }, bodyweightKg: 70 });
    const { lifts } = todayOf(readPlanningRequest(body), NOW.slice(0, 10), 0, []);
    return lifts.some(({ id }) => id === 'band_assisted_pullup');
  };
  // At 70 kg rowsWell wants 0.6 × 70 = 42 kg rowed: 25 falls short, 50 is enough.
  expect([25, 50].map(hasBandOnBar)).toEqual([false, true]);
});
