import type { TrainingProfile } from '@velmo/contracts';
import { exerciseById, POWERLIFTING_MOVEMENTS, powerliftingMovement } from '@velmo/exercise-catalog';
import { activeCareMode } from './active-care-mode';
import { CARE_AREA_RESTRICTIONS } from './area-restrictions';

/** The profile with what care leaves out of lifting; the very same one when care mode is off. */
export function applyCareRestrictions(profile: TrainingProfile): TrainingProfile {
  const care = activeCareMode(profile);
  if (!care) return profile;
  const rows = care.areas.map((area) => CARE_AREA_RESTRICTIONS[area]);
  const patterns = rows.flatMap((row) => row.patterns);
  const exerciseIds = rows.flatMap((row) => row.exerciseIds).filter((id) => exerciseById(id));
  return {
    ...profile,
    restrictedPatterns: unique([...profile.restrictedPatterns, ...patterns]),
    excludedExerciseIds: unique([
      ...profile.excludedExerciseIds,
      ...exerciseIds,
      ...exerciseIds.flatMap(otherFormsOf),
    ]),
  };
}

/** A competition lift that hurts does so with another stance, pause or bar too. */
function otherFormsOf(exerciseId: string): string[] {
  const barred = powerliftingMovement(exerciseId);
  if (barred?.role !== 'competition') return [];
  return Object.entries(POWERLIFTING_MOVEMENTS)
    .filter(([id, { lift, role }]) => lift === barred.lift && role !== 'event' && isBarLift(id))
    .map(([id]) => id);
}

const isBarLift = (exerciseId: string): boolean => exerciseById(exerciseId)?.loadSemantics === 'barTotal';

const unique = (items: readonly string[]): string[] => [...new Set(items)];
