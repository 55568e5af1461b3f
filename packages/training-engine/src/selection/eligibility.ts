import type { EquipmentProfile, MuscleId, TrainingProfile } from '@velmo/contracts';
import {
  EXERCISES,
  type ExerciseRecord,
  IMPLIED_EQUIPMENT,
  type MovementPattern,
} from '@velmo/exercise-catalog';
import { adaptiveExcluded } from '../care/adaptive-limits';

type Catalog = readonly ExerciseRecord[];
type ExerciseIndex = ReadonlyMap<string, ExerciseRecord>;
type Place = Pick<EquipmentProfile, 'availability' | 'confirmedOnly'>;
type Kit = Pick<ExerciseRecord, 'equipmentAlternatives'>;

/** What hurts the user today. */
export type PainToday = {
  readonly painPatterns?: readonly string[] | undefined;
  readonly painMuscles?: readonly MuscleId[] | undefined;
};

/** Patterns that load the same joints, and so are restricted together with the one named. */
export const RELATED_RESTRICTED_PATTERNS: Readonly<
  Partial<Record<MovementPattern, readonly MovementPattern[]>>
> = Object.freeze({ horizontal_push: Object.freeze(['horizontal_adduction', 'dip'] as const) });

/** From the easiest on. */
const TIERS: readonly string[] = ['beginner', 'intermediate', 'advanced'];

const engineCatalogs = new WeakSet<Catalog>();
const indexes = { first: new WeakMap<Catalog, ExerciseIndex>(), last: new WeakMap<Catalog, ExerciseIndex>() };
let autoPlanned: Catalog | undefined;

/** Whether the user may do the exercise with the kit at hand. */
export function isExerciseEligible(
  exercise: ExerciseRecord,
  profile: TrainingProfile,
  equipment: Place,
  { painPatterns = [], painMuscles = [] }: PainToday = {},
): boolean {
  return (
    exercise.reviewStatus !== 'draft' &&
    isWithinExperience(exercise, profile) &&
    isExerciseAllowed(exercise, profile) &&
    !isPatternRestricted(exercise.pattern, painPatterns) &&
    !exercise.muscles.some(({ muscleId }) => painMuscles.includes(muscleId)) &&
    isEquipmentEligible(exercise, equipment)
  );
}

/** Whether some way of doing the exercise is possible at the place. */
export function isEquipmentEligible({ equipmentAlternatives }: Kit, place: Place): boolean {
  return equipmentAlternatives.some((kit) => kit.every((item) => isAvailable(item, place)));
}

/** The first way of doing the exercise for which the place surely has everything, else its first way. */
export function chosenKit(
  { equipmentAlternatives }: Kit,
  { availability }: Pick<EquipmentProfile, 'availability'>,
): readonly string[] {
  const isThere = (item: string) => IMPLIED_EQUIPMENT.has(item) || availability[item] === 'present';
  return equipmentAlternatives.find((kit) => kit.every(isThere)) ?? equipmentAlternatives[0] ?? [];
}

/** The item that carries the exercise's load at the place; the empty text when it needs none. */
export const loadedEquipmentId = (exercise: Kit, place: Pick<EquipmentProfile, 'availability'>): string =>
  chosenKit(exercise, place)[0] ?? '';

/** The exercises that plans may choose by themselves, in the order of the catalog; always the same list. */
export function autoPlanCatalog(): Catalog {
  autoPlanned ??= EXERCISES.filter(
    ({ reviewStatus, autoPlan }) => reviewStatus !== 'sourceImported' && autoPlan !== false,
  );
  return autoPlanned;
}

/** Exercises by id. Where records share one, `mode` tells which of them counts. */
export function catalogIndex(catalog: Catalog, mode: 'first' | 'last'): ExerciseIndex {
  if (!isLongLived(catalog)) return indexById(catalog, mode);
  const known = indexes[mode].get(catalog);
  if (known) return known;
  const index = indexById(catalog, mode);
  indexes[mode].set(catalog, index);
  return index;
}

export const firstById = (catalog: Catalog): ExerciseIndex => catalogIndex(catalog, 'first');

/** Marks a list as one that is kept and asked often, so that its index is kept too. */
export function engineCatalog<T extends Catalog>(catalog: T): T {
  engineCatalogs.add(catalog);
  return catalog;
}

export const isEngineCatalog = (catalog: Catalog): boolean => engineCatalogs.has(catalog);

const isLongLived = (catalog: Catalog): boolean =>
  catalog === EXERCISES || catalog === autoPlanned || isEngineCatalog(catalog);

function indexById(catalog: Catalog, mode: 'first' | 'last'): ExerciseIndex {
  const index = new Map<string, ExerciseRecord>();
  for (const exercise of catalog) {
    if (mode === 'last' || !index.has(exercise.id)) index.set(exercise.id, exercise);
  }
  return index;
}

function isWithinExperience(
  { skillTier }: Pick<ExerciseRecord, 'skillTier'>,
  { experience }: Pick<TrainingProfile, 'experience'>,
): boolean {
  const needed = TIERS.indexOf(skillTier);
  return needed >= 0 && needed <= TIERS.indexOf(experience);
}

/** Whether neither the user's own choices nor the limits of their body speak against it. */
export const isExerciseAllowed = (exercise: ExerciseRecord, profile: TrainingProfile): boolean =>
  !profile.excludedExerciseIds.includes(exercise.id) &&
  !adaptiveExcluded(exercise, profile.adaptiveLimits) &&
  !isPatternRestricted(exercise.pattern, profile.restrictedPatterns) &&
  !exercise.muscles.some(({ muscleId }) => profile.restrictedMuscles.includes(muscleId));

function isPatternRestricted(pattern: MovementPattern, restricted: readonly string[] = []): boolean {
  if (restricted.includes(pattern)) return true;
  return Object.entries(RELATED_RESTRICTED_PATTERNS).some(
    ([name, related]) => related.includes(pattern) && restricted.includes(name),
  );
}

function isAvailable(item: string, { availability, confirmedOnly }: Place): boolean {
  if (IMPLIED_EQUIPMENT.has(item)) return true;
  const status = availability[item] ?? 'unknown';
  return status === 'present' || (status === 'unknown' && !confirmedOnly);
}
