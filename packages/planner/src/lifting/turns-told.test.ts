/*
 * Logs weeks of workouts that open with the bench press, then asks turnTold about each pick of a
 * new workout and compares the English name in its answer.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';
import { demandOf } from './demand';
import type { PlannedLift } from './planned-lift';
import { turnTold } from './turns-told';

it('tells that two lifts take turns to whoever has begun with one of them for weeks', () => {
  const toldAbout = (ids: readonly string[], profile = {}, weeks = 3) => {
    const events = logged(PERSON_ID, NOW, weeks, [
      [3, { barbell_bench: [80, 8], incline_db_press: [25, 9] }],
    ]);
    const request = readPlanningRequest(person({ events, profile }));
    const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
    // The cast holds as long as turnTold reads nothing of a pick but its exercise.
    const picks = ids.map((id) => ({ exercise: exerciseById(id) }) as PlannedLift);
    return picks.map((pick) => turnTold(pick, picks, today, demandOf(today))?.args?.nameEn);
  };
  const bench = exerciseById('barbell_bench')?.name.en;
  expect(toldAbout(['incline_db_press', 'cable_row'])).toEqual([bench, undefined]);
  // The bench press is still among the picks, so nothing is missed; the incline press isn't first
  // for its muscle either.
  expect(toldAbout(['barbell_bench', 'incline_db_press'])).toEqual([undefined, undefined]);
  // Two weeks give fewer leading lifts than FEWEST_WORKOUTS, which is 3.
  expect(toldAbout(['incline_db_press'], {}, 2)).toEqual([undefined]);
  expect(toldAbout(['incline_db_press'], { excludedExerciseIds: ['barbell_bench'] })).toEqual([undefined]);
});
