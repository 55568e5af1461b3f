/*
 * Checks that a workout late on Saturday isn't counted as Sunday's, which would make Monday a day
 * after lifting and could give it half of the body instead of the whole.
 */
import { createSetEvent } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { uuid } from '../people/history.testing';
import { PERSON_ID, person, placeWith } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayNow } from '../today';
import { slotOfTheDay } from './slot-of-the-day';

it.each([
  ['in the evening', '2026-03-07T18:00:00.000Z'],
  ['past midnight', '2026-03-07T22:12:00.000Z'],
])('trains the whole body on Monday after Saturday’s workout, done %s', (_, occurredAtUtc) => {
  // Both sets share one session and differ only in their own id, so they count as a single
  // workout.
  const events = ['goblet_squat', 'db_floor_press'].map((exerciseId, place) =>
    createSetEvent({
      ...{ id: uuid(3, place), sessionId: uuid(2, 1), userId: PERSON_ID },
      ...{ exerciseId, occurredAtUtc, reps: 10 },
    }),
  );
  // Monday, Wednesday and Saturday leave Tuesday free, so only the day given to the sets can put
  // lifting next to Monday.
  const body = person({
    ...{ events, equipment: placeWith('dumbbells'), now: '2026-03-09T09:00:00.000Z' },
    profile: { scheduledWeekdays: [1, 3, 6], daysPerWeek: 3, experience: 'beginner' },
  });
  expect(slotOfTheDay(todayNow(readPlanningRequest(body)))?.slot.id).toBe('full_body');
});
