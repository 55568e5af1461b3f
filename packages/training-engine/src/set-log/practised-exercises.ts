import { MS_PER_DAY, remembered, type SetEvent } from '@velmo/contracts';
import { performedSets, setsSince } from './performed-sets';

const WORKOUTS = 3;
const DAYS = 180;

/** What somebody has done in several workouts of the last months, the latest first: they know how, and with which load. */
export const practisedExercises = (events: readonly SetEvent[], now: string): readonly string[] =>
  practisedOn(performedSets(events, now), Math.floor(Date.parse(now) / MS_PER_DAY));

const practisedOn = remembered((sets: readonly SetEvent[], day: number): readonly string[] => {
  const workouts = new Map<string, Set<string>>();
  const lately = setsSince(sets, (day - DAYS) * MS_PER_DAY);
  for (let place = lately.length - 1; place >= 0; place--) {
    const set = lately[place];
    if (set?.completion !== 'completed') continue;
    const { exerciseId, sessionId } = set;
    const known = workouts.get(exerciseId);
    if (known) known.add(sessionId);
    else workouts.set(exerciseId, new Set([sessionId]));
  }
  return [...workouts].flatMap(([id, { size }]) => (size >= WORKOUTS ? id : []));
});
