import { MS_PER_DAY } from '@velmo/contracts';
import { useState } from 'react';
import { sampleSession } from '../../../state/samples';
import { Specimens } from '../../../ui/gallery/Specimens';
import type { CalendarWorkout } from './calendar-workout';
import { TrainingCalendar } from './TrainingCalendar';

export function CalendarGallery() {
  const [history] = useState(sampleHistory);
  return (
    <Specimens name="The days of training">
      <TrainingCalendar history={history} />
    </Specimens>
  );
}

/** Newest first, with two workouts on some days. */
const sampleHistory = (): readonly CalendarWorkout[] =>
  [1, 1, 3, 6, 8, 8, 8, 10, 13, 24].map((days, place) => ({
    session: sampleSession(place, {
      status: 'completed',
      startedAt: new Date(Date.now() - days * MS_PER_DAY).toISOString(),
    }),
    minutes: 52,
    sets: 18,
    exercises: place % 3 === 0 ? ['barbell_squat'] : ['barbell_bench', 'pullup'],
  }));
