/*
 * Tells which muscles workouts have trained directly, by looking up their exercises in the
 * catalog. An exercise that the catalog doesn't know is passed over.
 */
import type { MuscleId } from '@velmo/contracts';
import { directMuscles, exerciseById, MUSCLES, type Muscle } from '@velmo/exercise-catalog';

type Trained = { readonly exercises: readonly string[] };

/** Whether one of a workout's exercises works a muscle directly. */
export const trains = ({ exercises }: Trained, muscleId: MuscleId): boolean =>
  exercises.some((id) => {
    const exercise = exerciseById(id);
    return exercise !== undefined && directMuscles(exercise).includes(muscleId);
  });

/** The muscles that workouts have worked directly, the most frequent first. */
export function trainedMuscles(workouts: readonly Trained[]): readonly Muscle[] {
  const counts = new Map<MuscleId, number>();
  for (const { exercises } of workouts) {
    // A set, so that a muscle counts once per workout: two chest exercises in one workout add 1,
    // not 2.
    const muscles = new Set(
      exercises.flatMap((id) => {
        const exercise = exerciseById(id);
        return exercise ? directMuscles(exercise) : [];
      }),
    );
    for (const muscle of muscles) counts.set(muscle, (counts.get(muscle) ?? 0) + 1);
  }
  const countOf = ({ id }: Muscle) => counts.get(id) ?? 0;
  // Filtering makes a new array, so sorting leaves the catalog's own list alone. Muscles with
  // equal counts keep the catalog's order.
  return MUSCLES.filter((muscle) => countOf(muscle) > 0).sort((a, b) => countOf(b) - countOf(a));
}
