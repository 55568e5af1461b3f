import type { SetEvent } from '@velmo/contracts';
import {
  CROSSFIT_MOVEMENTS,
  EXERCISES,
  type ExerciseRecord,
  POWERLIFTING_MOVEMENTS,
} from '@velmo/exercise-catalog';
import { catalogIndex } from '../basics/catalog-index';
import { setRpe } from './exposure';

type Identified = Pick<ExerciseRecord, 'id'>;
type CrossfitTraits = { readonly eccentricFactor: number; readonly isCrossfitOnly: boolean };

const SHORT_REST_SECONDS = 30;
const MOST_CROSSFIT_FATIGUE = 2;

let crossfitTraits: ReadonlyMap<string, CrossfitTraits> | undefined;

/** How much more a set tires because it was done in a hurry, or near a maximum; 1 is as usual. */
export function styleFatigueMultiplierStatic(exercise: Identified, set: SetEvent): number {
  return (
    usable(crossfitFatigueMultiplier(exercise, set)) * usable(powerliftingFatigueMultiplier(exercise, set))
  );
}

const usable = (factor: number): number => (Number.isFinite(factor) && factor > 0 ? factor : 1);

/** Whether a set followed on another with hardly a rest. What was lifted then is less than one can lift. */
export const isRushed = ({ restBeforeSeconds }: SetEvent): boolean =>
  restBeforeSeconds !== null && restBeforeSeconds <= SHORT_REST_SECONDS;

/** Many reps with hardly a rest, as workouts of the day ask for. */
export function crossfitFatigueMultiplier({ id }: Identified, set: SetEvent): number {
  crossfitTraits ??= readCrossfitTraits();
  const traits = crossfitTraits.get(id);
  if (!traits) return 1;
  if (!isRushed(set) && !traits.isCrossfitOnly) return 1;
  const factor = (isRushed(set) ? 1.15 : 1.05) * repsFactor(set.reps ?? 0) * traits.eccentricFactor;
  return Math.min(MOST_CROSSFIT_FATIGUE, factor);
}

/** Few reps close to the maximum of a competition lift or one of its variations. */
export function powerliftingFatigueMultiplier({ id }: Identified, set: SetEvent): number {
  const movement = Object.hasOwn(POWERLIFTING_MOVEMENTS, id) ? POWERLIFTING_MOVEMENTS[id] : undefined;
  const { reps } = set;
  if (!movement?.lift || set.kind !== 'working' || reps === null || reps <= 0 || reps > 5) return 1;
  const rpe = setRpe(set) ?? 8;
  return 10 - rpe + reps - 1 <= 4.5 ? 1.2 : 1;
}

function readCrossfitTraits(): ReadonlyMap<string, CrossfitTraits> {
  const exercises = catalogIndex(EXERCISES, 'last');
  return new Map(
    Object.entries(CROSSFIT_MOVEMENTS).map(([id, movement]) => {
      const exercise = exercises.get(id);
      return [
        id,
        {
          eccentricFactor: movement.eccentric ? 1.1 : 1,
          isCrossfitOnly: exercise?.autoPlan === false && exercise.progressionFamily === 'crossfit',
        },
      ];
    }),
  );
}

function repsFactor(reps: number): number {
  if (reps > 30) return 1.3;
  return reps > 12 ? 1.15 : 1;
}
