import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { logged } from '../../people/history.testing';
import { NOW, PERSON_ID, person } from '../../people/people.testing';
import { readPlanningRequest } from '../../planning-request';
import { todayOf } from '../../today';
import { demandOf } from '../demand';
import { suitabilityFor } from '../exercise-choice';

it.each([
  ['on the hips', 'db_hip_thrust', 'barbell_hip_thrust', [30, 85]],
  ['before the chest', 'goblet_squat', 'barbell_squat', [50, 100]],
] as const)(
  'a single dumbbell %s suits who lifts little with them, and nobody who lifts a heavy bar',
  (_, id, barId, [lightKg, heavyKg]) => {
    const exercise = exerciseById(id);
    if (!exercise) throw new Error('No exercise');
    const suitability = (kg: number) => {
      const events = logged(PERSON_ID, NOW, 2, [[3, { [barId]: [kg, 12] }]]);
      const request = readPlanningRequest(person({ events, profile: { experience: 'intermediate' } }));
      const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
      return suitabilityFor(today, demandOf(today))(exercise, []);
    };
    expect(suitability(heavyKg)).toBeLessThan(suitability(lightKg) - 1);
  },
);
