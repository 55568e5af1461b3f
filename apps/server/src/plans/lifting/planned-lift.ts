import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { Dose } from './dose';
import type { MuscleNeed } from './muscle-needs';

/** An exercise that has its place in the session, and the muscle that it's there for. */
export type PlannedLift = {
  readonly exercise: ExerciseRecord;
  readonly dose: Dose;
  readonly need: MuscleNeed;
};
