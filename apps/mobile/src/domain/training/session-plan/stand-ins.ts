import type { WorkoutSession } from '@velmo/training-engine';

type StandIns = NonNullable<WorkoutSession['standIns']>;

/** With an exercise in the place of another one, or of what that one itself stands in for. */
export const standInsWith = (standIns: StandIns | undefined, from: string, to: string): StandIns => ({
  ...standIns,
  [to]: standIns?.[from] ?? from,
});
