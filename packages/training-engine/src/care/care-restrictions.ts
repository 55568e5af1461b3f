import type { CareArea, PainRegion, TrainingProfile } from '@velmo/contracts';
import {
  EXERCISES,
  type ExerciseRecord,
  exerciseById,
  POWERLIFTING_MOVEMENTS,
  powerliftingMovement,
} from '@velmo/exercise-catalog';
import { PAIN_REGION_PATTERNS } from '../basics/pain-region-patterns';
import { activeCareMode, isCareFirst } from './active-care-mode';
import { CARE_AREA_RESTRICTIONS } from './area-restrictions';
import { CARE_AREA_STRAINS, isBarOnShoulders } from './area-strains';
import { type CareStage, careStage } from './care-mode';
import { CARE_PROGRAMS } from './care-programs';
import { isHardestForm, worksArea } from './effort-in-care';

/**
 * Whether an area that the user looks after keeps the exercise out of plans and swaps. The library still shows it,
 * with a warning.
 */
export const isBarredByCare = (
  exercise: ExerciseRecord,
  profile: Pick<TrainingProfile, 'careMode'>,
): boolean => {
  const care = activeCareMode(profile);
  return care?.areas.some((area) => isBarredForArea(area, exercise, careStage(care, area))) ?? false;
};

/** Whether a bar on the shoulders turns back arms that can take it again, but aren't strong yet: anything else as heavy is better. */
export function turnsSoreArmsBack(
  exercise: ExerciseRecord,
  profile: Pick<TrainingProfile, 'careMode'>,
): boolean {
  const care = activeCareMode(profile);
  const isSore = ARMS_TURNED_BACK.some((area) => care?.areas.includes(area) && careStage(care, area) < 3);
  return isSore && isBarOnShoulders(exercise);
}
const ARMS_TURNED_BACK: readonly CareArea[] = ['shoulder', 'wrist_hand'];

/** The profile with what care leaves out of lifting; the very same one when care mode is off. */
export function applyCareRestrictions(profile: TrainingProfile): TrainingProfile {
  const care = activeCareMode(profile);
  if (!care) return profile;
  const patterns = care.areas.flatMap((area) => CARE_AREA_RESTRICTIONS[area].patterns);
  const named = care.areas.flatMap((area) => CARE_AREA_RESTRICTIONS[area].exerciseIds);
  const strained = care.areas.flatMap((area) => strainedIds(area, careStage(care, area)));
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
export const AREA_OF_REGION: Readonly<Record<PainRegion, CareArea>> = {
  knee: 'knee',
  shoulder: 'shoulder',
  lower_back: 'lower_back',
  elbow: 'elbow_wrist',
  wrist: 'wrist_hand',
  hip: 'hip',
  neck: 'neck',
  ankle: 'ankle_foot',
};

/** Whether care sessions are all that is planned, and are for what hurts: nothing that loads it is left to spare. */
export const isCareForAll = (
  profile: Pick<TrainingProfile, 'careMode'>,
  regions: readonly PainRegion[],
): boolean =>
  isCareFirst(profile) &&
  regions.length > 0 &&
  regions.every((region) => profile.careMode?.areas.includes(AREA_OF_REGION[region]));

/** Care drills for an injured region are chosen for it; those for other regions may load it like any exercise. */
export const isCareForRegion = (exercise: ExerciseRecord, region: PainRegion): boolean =>
  exercise.modality === 'rehab' && isOwnDrill(AREA_OF_REGION[region], exercise, 3);

/** Whether an exercise puts load on an injured region, by its movement or by the way it is done. */
export const loadsRegion = (exercise: ExerciseRecord, region: PainRegion): boolean =>
  PAIN_REGION_PATTERNS[region].includes(exercise.pattern) ||
  CARE_AREA_RESTRICTIONS[AREA_OF_REGION[region]].patterns.includes(exercise.pattern) ||
  strains(AREA_OF_REGION[region], exercise, 1);

/** Whether an area that has come to a stage can't take an exercise. What its own program asks for there, it can. */
export const isBarredForArea = (area: CareArea, exercise: ExerciseRecord, stage: CareStage = 1): boolean =>
  !isOwnDrill(area, exercise, stage) &&
  (CARE_AREA_RESTRICTIONS[area].patterns.includes(exercise.pattern) || strains(area, exercise, stage));

const isOwnDrill = (area: CareArea, { id }: ExerciseRecord, stage: CareStage): boolean =>
  ([1, 2, 3] as const).some(
    (past) =>
      past <= stage &&
      CARE_PROGRAMS[area].stages[past].entries.some((entry) => entry.id === id || entry.alt?.includes(id)),
  );

const strains = (area: CareArea, exercise: ExerciseRecord, stage: CareStage): boolean =>
  liftsBarredFor(area).has(exercise.id) ||
  (stage < 3 && worksArea(area, exercise) && isHardestForm(exercise)) ||
  (CARE_AREA_STRAINS[area]?.some((isStrain) => isStrain(exercise, stage)) ?? false);

const strainedIds = (area: CareArea, stage: CareStage): string[] =>
  EXERCISES.filter((exercise) => strains(area, exercise, stage) && !isOwnDrill(area, exercise, stage)).map(
    ({ id }) => id,
  );

/** The lifts that are named for an area, with their other forms. */
function liftsBarredFor(area: CareArea): ReadonlySet<string> {
  const known = BARRED_LIFTS.get(area);
  if (known) return known;
  const { exerciseIds } = CARE_AREA_RESTRICTIONS[area];
  const barred = new Set([...exerciseIds, ...exerciseIds.flatMap(otherFormsOf)]);
  BARRED_LIFTS.set(area, barred);
  return barred;
}

const BARRED_LIFTS = new Map<CareArea, ReadonlySet<string>>();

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
