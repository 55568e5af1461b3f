import type { CareArea, PainRegion, TrainingProfile } from '@velmo/contracts';
import {
  EXERCISES,
  type ExerciseRecord,
  exerciseById,
  POWERLIFTING_MOVEMENTS,
  powerliftingMovement,
} from '@velmo/exercise-catalog';
import { PAIN_REGION_PATTERNS } from '../basics/pain-region-patterns';
import { activeCareMode } from './active-care-mode';
import { CARE_AREA_RESTRICTIONS } from './area-restrictions';
import { CARE_AREA_STRAINS } from './area-strains';

/**
 * Whether an area that the user looks after keeps the exercise out of plans and swaps. The library still shows it,
 * with a warning.
 */
export const isBarredByCare = (
  exercise: ExerciseRecord,
  profile: Pick<TrainingProfile, 'careMode'>,
): boolean => activeCareMode(profile)?.areas.some((area) => isBarredForArea(area, exercise)) ?? false;

/** The profile with what care leaves out of lifting; the very same one when care mode is off. */
export function applyCareRestrictions(profile: TrainingProfile): TrainingProfile {
  const care = activeCareMode(profile);
  if (!care) return profile;
  const patterns = care.areas.flatMap((area) => CARE_AREA_RESTRICTIONS[area].patterns);
  const named = care.areas.flatMap((area) => CARE_AREA_RESTRICTIONS[area].exerciseIds);
  const strained = care.areas.flatMap((area) => [...strainedIds(area)]);
  return {
    ...profile,
    restrictedPatterns: unique([...profile.restrictedPatterns, ...patterns]),
    excludedExerciseIds: unique([
      ...profile.excludedExerciseIds,
      ...named.filter((id) => exerciseById(id)),
      ...strained,
    ]),
  };
}

/** The area that is looked after where a region hurts. */
const AREA_OF_REGION: Readonly<Record<PainRegion, CareArea>> = {
  knee: 'knee',
  shoulder: 'shoulder',
  lower_back: 'lower_back',
  elbow: 'elbow_wrist',
  wrist: 'wrist_hand',
  hip: 'hip',
  neck: 'neck',
  ankle: 'ankle_foot',
};

/** Whether an exercise puts load on an injured region, by its movement or by the way it is done. */
export const loadsRegion = (exercise: ExerciseRecord, region: PainRegion): boolean =>
  PAIN_REGION_PATTERNS[region].includes(exercise.pattern) ||
  CARE_AREA_RESTRICTIONS[AREA_OF_REGION[region]].patterns.includes(exercise.pattern) ||
  strainedIds(AREA_OF_REGION[region]).has(exercise.id);

export const isBarredForArea = (area: CareArea, exercise: ExerciseRecord): boolean =>
  CARE_AREA_RESTRICTIONS[area].patterns.includes(exercise.pattern) || strains(area, exercise);

function strains(area: CareArea, exercise: ExerciseRecord): boolean {
  return (
    liftsBarredFor(area).has(exercise.id) ||
    (CARE_AREA_STRAINS[area]?.some((isStrain) => isStrain(exercise)) ?? false)
  );
}

const strainedIds = rememberedByArea(
  (area) => new Set(EXERCISES.filter((exercise) => strains(area, exercise)).map(({ id }) => id)),
);

/** The lifts that are named for an area, with their other forms. */
const liftsBarredFor = rememberedByArea((area) => {
  const { exerciseIds } = CARE_AREA_RESTRICTIONS[area];
  return new Set([...exerciseIds, ...exerciseIds.flatMap(otherFormsOf)]);
});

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

function rememberedByArea<Value>(find: (area: CareArea) => Value) {
  const known = new Map<CareArea, Value>();
  return (area: CareArea): Value => {
    const value = known.get(area) ?? find(area);
    known.set(area, value);
    return value;
  };
}
