import { groupBy, type LocalizedText, MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import {
  type PerformanceStatus,
  performedSets,
  plateauOf,
  setsSince,
  tellsStrength,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { COMPARISON_DAYS } from '../progress/lift-assessments';

export type LiftStatus = {
  readonly exerciseId: string;
  readonly name: LocalizedText;
  readonly status: PerformanceStatus;
  /** Those that tell, oldest first. */
  readonly sets: readonly SetEvent[];
};

/** How the user's lifts of the last weeks are going, in the catalog's order. */
export function liftStatuses({ sets, id: userId }: Pick<AppState, 'sets' | 'id'>, now: string): LiftStatus[] {
  const sinceMs = Date.parse(now) - COMPARISON_DAYS * MS_PER_DAY;
  const telling = setsSince(performedSets(sets, now), sinceMs).filter(
    (set) => set.userId === userId && tellsStrength(set),
  );
  const byExercise = groupBy(telling, ({ exerciseId }) => exerciseId);
  return EXERCISES.flatMap(({ id: exerciseId, name }) => {
    const own = byExercise.get(exerciseId);
    return own ? [{ exerciseId, name, status: plateauOf(own, { sincePause: true }).status, sets: own }] : [];
  });
}
