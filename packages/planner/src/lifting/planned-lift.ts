import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { type Dose, doseSeconds } from './dose';
import type { MuscleNeed } from './muscle-need';
import { workFor } from './week-of-sets';

/** An exercise that has its place in the session, and the muscle that it's there for. */
export type PlannedLift = {
  readonly exercise: ExerciseRecord;
  readonly dose: Dose;
  readonly need: MuscleNeed;
};

/** An exercise of the session with its sets, whatever else is known of it. */
export type PlannedSets = { readonly exercise: ExerciseRecord; readonly dose: Pick<Dose, 'sets'> };

/** The sets that planned exercises will give a muscle. */
export const setsPlanned = (muscleId: MuscleId, lifts: readonly PlannedSets[]): number =>
  lifts.reduce((total, { exercise, dose }) => total + workFor(muscleId, exercise) * dose.sets, 0);

/** How long planned exercises will take. */
export const secondsOfPicks = (picks: readonly PlannedLift[]): number =>
  picks.reduce((total, { dose, exercise }) => total + doseSeconds(dose, exercise), 0);
