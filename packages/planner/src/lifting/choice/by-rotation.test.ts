/*
 * Asks the easierThanOwn judge by itself what it takes from one exercise after another has been
 * logged. Each row turns a log and a place into a request and a day, then expects a loss of -1 or
 * 0.
 */
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { logged } from '../../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../../people/people.testing';
import { readPlanningRequest } from '../../planning-request';
import { todayOf } from '../../today';
import { demandOf } from '../demand';
import { BY_ROTATION } from './by-rotation';
import { choiceOf } from './choice';

it.each([
  ['v_up', 'crunch', true],
  ['v_up', 'hollow_hold', false],
  ['crunch', 'v_up', false],
  ['single_leg_glute_bridge', 'glute_bridge', true],
  // Raised knees are the next easier step, no other league.
  ['hanging_leg_raise', 'hanging_knee_raise', false],
])('whoever works at %s is kept from %s: %s', (doneId, id, isKept) => {
  // The place has to allow the harder exercise too, as the judge looks for it among the lifts of
  // the day.
  const equipment = placeWith('dumbbells', 'pullup_bar');
  const events = logged(PERSON_ID, NOW, 1, [[5, { [doneId]: [null, 10] }]]);
  const request = readPlanningRequest(person({ equipment, events, profile: { experience: 'intermediate' } }));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const loss = BY_ROTATION.easierThanOwn?.(
    exerciseById(id) as ExerciseRecord,
    choiceOf(today, demandOf(today)),
  );
  expect(loss).toBe(isKept ? -1 : 0);
});
