import type { AdaptiveLimits, MuscleId } from '@velmo/contracts';
import { mainMuscle } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { NOW, person, placeWith } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';

const FRONT: readonly MuscleId[] = ['quadriceps'];
const BEHIND: readonly MuscleId[] = ['glutes', 'hamstrings'];
const PUSH: readonly MuscleId[] = ['chest', 'deltoid_anterior'];
const PULL: readonly MuscleId[] = ['upper_back', 'lats'];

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
  for (const birthYear of [1995, 1952]) {
    const profile = { birthYear, adaptiveLimits: { seatedOnly: false, ...limits } };
    const request = readPlanningRequest(person({ profile, equipment: placeWith(kit) }));
    const trained = todayOf(request, NOW.slice(0, 10), 0, []).lifts.map(mainMuscle);
    const idle = parts.filter((part) => !trained.some((muscle) => muscle && part.includes(muscle)));
    expect(idle).toEqual([]);
  }
});
