/*
 * Cuts a log down to the completed sets that ownSets gives for one user in the last TRACK_MS. Each
 * set is joined with its exercise and its age, and that one list feeds all three tracks. Only the
 * strength track also takes the state of the lifts.
 */
import type { SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { setsSince } from '../../set-log/performed-sets';
import { ownSets } from '../own-sets';
import type { PerformanceStatus } from './assessment';
import { enduranceTrack } from './endurance-track';
import { mobilityTrack } from './mobility-track';
import { strengthTrack } from './strength-track';
import { type ProgressionTrack, TRACK_MS } from './track';

/** Whether the user gets stronger, fitter and more mobile: the last four weeks against the four before. */
export function progressionTracks({
  events,
  userId,
  now,
  catalog = EXERCISES,
  lifts = new Map(),
}: {
  readonly events: readonly SetEvent[];
  readonly userId?: string | undefined;
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  /** How the lifts are going, which decides where strength goes. */
  readonly lifts?: ReadonlyMap<string, PerformanceStatus> | undefined;
}): ProgressionTrack[] {
  const nowMs = Date.parse(now);
  const exercises = firstById(catalog);
  // An inclusive start one millisecond inside the span leaves out a set exactly TRACK_MS old. An
  // exercise the catalog lacks stays undefined here, so the tracks have to cope with it.
  const sets = setsSince(ownSets(events, userId, now), nowMs - TRACK_MS + 1)
    .filter(({ completion }) => completion === 'completed')
    .map((set) => ({
      set,
      exercise: exercises.get(set.exerciseId),
      ageMs: nowMs - Date.parse(set.occurredAtUtc),
    }));
  return [strengthTrack(sets, lifts), enduranceTrack(sets), mobilityTrack(sets)];
}
