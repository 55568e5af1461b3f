import { dayOrUtcDay, MS_PER_DAY, type MuscleId, onceEach, shiftDate } from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { performedSets, setsByMuscle, setsSince } from '@velmo/training-engine';
import type { Today } from '../today';

/** Working sets of each muscle on the last six days, which with today make a week. */
export const setsOfTheWeek = onceEach(({ log, now, date, request }: Today): ReadonlyMap<MuscleId, number> => {
  const lastWeek = shiftDate(date, -7);
  const sets = setsSince(performedSets(log, now), Date.parse(now) - 8 * MS_PER_DAY);
  const ofWeek = sets.filter(({ occurredAtUtc }) => dayOrUtcDay(occurredAtUtc, request.timezone) > lastWeek);
  const total = new Map(setsByMuscle(ofWeek));
  for (const { exerciseId, side } of ofWeek) {
    const exercise = exerciseById(exerciseId);
    const share = side === 'bilateral' ? 1 : 0.5;
    for (const muscleId of exercise ? heldMuscles(exercise) : []) {
      total.set(muscleId, (total.get(muscleId) ?? 0) + HOLD * share);
    }
  }
  return total;
});

/**
 * What only holds still builds little, so that no set of it counts. Still, a trunk that was held steady on one day has had its
 * turn, and doesn't ask for it on each.
 */
const HOLD = 0.5;

const heldMuscles = (exercise: ExerciseRecord): readonly MuscleId[] =>
  exercise.sessionRole
    ? []
    : directMuscles(exercise).filter((muscleId) => creditOf(muscleId, exercise) === 0);

const creditOf = (muscleId: MuscleId, { muscles }: ExerciseRecord): number =>
  muscles.find((muscle) => muscle.muscleId === muscleId)?.setCredit ?? 0;

/** What one set of an exercise is worth to a muscle. */
export const workFor = (muscleId: MuscleId, exercise: ExerciseRecord): number =>
  heldMuscles(exercise).includes(muscleId) ? HOLD : creditOf(muscleId, exercise);
