import type { ExportedWorkout } from './health-workout';

/** A browser has no health store: this one lasts as long as the page. */
export const healthStore = new Map<string, ExportedWorkout>();

export async function writeHealthWorkouts(workouts: readonly ExportedWorkout[]): Promise<string[]> {
  for (const workout of workouts) healthStore.set(workout.sessionId, workout);
  return workouts.map(({ sessionId }) => sessionId);
}
