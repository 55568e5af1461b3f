import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { logged } from '../../people/history.testing';
import { NOW, PERSON_ID, person } from '../../people/people.testing';
import { readPlanningRequest } from '../../planning-request';
import { todayOf } from '../../today';
import { demandOf } from '../demand';
import { suitabilityFor } from '../exercise-choice';

it('a single dumbbell on the hips suits who lifts little with them, and nobody who lifts a heavy bar', () => {
  const thrust = exerciseById('db_hip_thrust');
  if (!thrust) throw new Error('No exercise');
  const suitability = (kg: number) => {
    const events = logged(PERSON_ID, NOW, 2, [[3, { barbell_hip_thrust: [kg, 12] }]]);
    const request = readPlanningRequest(person({ events, profile: { experience: 'intermediate' } }));
    const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
    return suitabilityFor(today, demandOf(today))(thrust, []);
  };
  expect(suitability(85)).toBeLessThan(suitability(30) - 1);
});
