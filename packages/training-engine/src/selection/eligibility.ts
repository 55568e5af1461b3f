import type { MuscleId, PainRegion, TrainingProfile } from '@velmo/contracts';
import {
  type ExerciseRecord,
  exerciseById,
  type MovementPattern,
  type SkillTier,
} from '@velmo/exercise-catalog';
import { isEquipmentEligible, type Place } from '../basics/kit';
import { adaptiveExcluded } from '../care/adaptive-limits';
import { AREA_OF_REGION, isBarredByCare, isCareForRegion, loadsRegion } from '../care/care-restrictions';
import { worksArea } from '../care/effort-in-care';
import { isDrillForRegion } from '../care/injured-joints';
import { programAdjustmentEffects } from '../profile/adjustment-effects';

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
export const SKILL_TIERS: readonly SkillTier[] = ['beginner', 'intermediate', 'advanced'];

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

function isWithinExperience(
  { skillTier }: Pick<ExerciseRecord, 'skillTier'>,
  { experience }: Pick<TrainingProfile, 'experience'>,
): boolean {
  const needed = SKILL_TIERS.indexOf(skillTier);
  return needed >= 0 && needed <= SKILL_TIERS.indexOf(experience);
}

/** A drill has a pattern of its own, though it may go as deep as a squat or a lunge. */
const DEEP_PATTERNS: readonly MovementPattern[] = ['squat', 'lunge'];
const isDeepOnBothLegs = ({ sessionRole, demands }: ExerciseRecord): boolean =>
  sessionRole !== undefined &&
  demands.includes('standing') &&
  demands.includes('deepKneeBend') &&
  !demands.includes('onOneLeg');

/** Whether neither the user's own choices nor the limits of their body speak against it. */
export const isExerciseAllowed = (exercise: ExerciseRecord, profile: TrainingProfile): boolean =>
  !profile.excludedExerciseIds.includes(exercise.id) &&
  !adaptiveExcluded(exercise, profile.adaptiveLimits) &&
  !isMoveRestricted(exercise, profile.restrictedPatterns) &&
  !exercise.muscles.some(({ muscleId }) => profile.restrictedMuscles.includes(muscleId));

/**
 * Tells of an exercise whether it would harm what is injured, or looked after, now. Whoever plans, offers or swaps an
 * exercise asks this; there is no other rule for it.
 */
export function harmfulTo(
  profile: Pick<TrainingProfile, 'careMode' | 'programAdjustments'>,
  now: string,
): (exercise: ExerciseRecord) => boolean {
  const { injuredRegions, painfulExerciseIds } = programAdjustmentEffects(profile, now);
  const regions = [...injuredRegions];
  const isInjuring = (exercise: ExerciseRecord) =>
    regions.some((region) => isBarredByInjury(exercise, region));
  // What hurts though it should spare the region takes its whole movement along, but who can't run for it still walks.
  const painful = [...painfulExerciseIds]
    .flatMap((id) => exerciseById(id) ?? [])
    .filter((exercise) => !isInjuring(exercise) && !OF_ANY_MOVEMENT.includes(exercise.pattern));
  const moves = painful.flatMap((exercise) => (isRun(exercise) ? [] : exercise.pattern));
  const hurtsInRuns = painful.some(isRun);
  return (exercise) =>
    isBarredByCare(exercise, profile) ||
    isInjuring(exercise) ||
    painfulExerciseIds.has(exercise.id) ||
    (hurtsInRuns && isRun(exercise)) ||
    isMoveRestricted(exercise, moves);
}

/** Two of these may have nothing in common but what they are for. */
const OF_ANY_MOVEMENT: readonly MovementPattern[] = [
  'care_drill',
  'static_stretch',
  'mobility_flow',
  'dynamic_warmup',
  'balance_drill',
  'conditioning',
];

const isRun = ({ demands, pattern }: ExerciseRecord): boolean =>
  pattern === 'locomotion' && demands.includes('impact');

/** Whether an exercise that an injury leaves in puts it to work all the same. */
export const worksInjury = (
  exercise: ExerciseRecord,
  profile: Pick<TrainingProfile, 'programAdjustments'>,
  now: string,
): boolean =>
  [...programAdjustmentEffects(profile, now).injuredRegions].some((region) =>
    worksArea(AREA_OF_REGION[region], exercise),
  );

const isBarredByInjury = (exercise: ExerciseRecord, region: PainRegion): boolean =>
  !isCareForRegion(exercise, region) && (loadsRegion(exercise, region) || isDrillForRegion(exercise, region));

const isMoveRestricted = (exercise: ExerciseRecord, restricted: readonly string[]): boolean =>
  isPatternRestricted(exercise.pattern, restricted) ||
  (isDeepOnBothLegs(exercise) && DEEP_PATTERNS.some((each) => restricted.includes(each)));

function isPatternRestricted(pattern: MovementPattern, restricted: readonly string[] = []): boolean {
  if (restricted.includes(pattern)) return true;
  return Object.entries(RELATED_RESTRICTED_PATTERNS).some(
    ([name, related]) => related.includes(pattern) && restricted.includes(name),
  );
}
