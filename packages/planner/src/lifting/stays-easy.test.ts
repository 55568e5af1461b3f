/*
 * Asks staysEasy about five catalog exercises for one person, whose care mode names a hernia and
 * no other area.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { NOW, person } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { staysEasy } from './stays-easy';

it('keeps easy what strains the belly of who has a hernia, and no arm that is raised to the side', () => {
  const careMode = newCareMode({
    areas: ['hernia'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 20,
    herniaClearance: true,
    now: NOW,
  });
  const request = readPlanningRequest(person({ profile: { careMode } }));
  const isEasy = (id: string) => staysEasy(exerciseById(id) ?? expect.fail(), request);
  expect(['barbell_squat', 'barbell_bench', 'plank'].map(isEasy)).toEqual([true, true, true]);
  // False takes all three checks failing: no sore area worked, no likeness to what hurt, no strain
  // on the belly.
  expect(['cable_lateral_raise', 'leg_extension'].map(isEasy)).toEqual([false, false]);
});
