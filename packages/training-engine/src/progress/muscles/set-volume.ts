import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { withCountedLoad } from '../../set-log/counted-load';
import { externalLoadKg } from '../../set-log/external-load';
import { isOneSided } from '../../set-log/set-log';
import { systemLoadKg } from '../../styles/calisthenics/bodyweight-load';

/** An archer lift moves the body with one arm while the other only helps. */
const ARCHER = /(^|_)archer(_|$)/;

/** Kilograms times repetitions of all that a set moved, the body too. */
export function setTrainingVolume(set: SetEvent, bodyweightKg: number | null): number {
  const reps = repsDone(set);
  const exercise = exerciseById(set.exerciseId);
  if (reps === 0 || exercise?.bodyweightFraction === undefined) return setExternalVolume(set);
  const movedKg = systemLoadKg(set, exercise, bodyweightKg);
  if (movedKg === null) return setExternalVolume(set);
  return movedKg * reps * (isOneSided(set) && ARCHER.test(set.exerciseId) ? 0.5 : 1);
}

/** The same of a workout; none where only the own body was moved, whose tons tell nobody anything. */
export const workoutVolume = (sets: readonly SetEvent[], bodyweightKg: number | null): number =>
  sets.some((set) => setExternalVolume(set) > 0)
    ? sets.reduce((sum, set) => sum + setTrainingVolume(set, bodyweightKg), 0)
    : 0;

/** The same of the external load alone. */
export const setExternalVolume = (set: SetEvent): number =>
  externalLoadKg(withCountedLoad(set), exerciseById(set.exerciseId)) * repsDone(set);

const repsDone = ({ completion, deletedAtUtc, reps }: SetEvent): number =>
  completion === 'completed' && !deletedAtUtc && reps !== null && reps > 0 ? reps : 0;
