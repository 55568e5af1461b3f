import {
  type AdaptiveLimits,
  type MuscleId,
  type ProgramAdjustment,
  remembered,
  resolveTrainingStyle,
  type TrainingProfile,
} from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { autoPlanCatalog } from '../../basics/catalog-index';
import type { Place } from '../../basics/kit';
import { DAY_MS } from '../../basics/numbers';
import { PAIN_REGION_PATTERNS } from '../../basics/pain-region-patterns';
import { adaptiveExcluded } from '../../care/adaptive-limits';
import { isBarredByCare } from '../../care/care-restrictions';
import { deloadWeekActive } from '../../profile/formula';
import { activeProgramAdjustments } from '../../profile/program-adjustments';
import { isExerciseEligible } from '../../selection/eligibility';
import { planningCredit } from '../../set-log/exposure';

type SparingProfile = Pick<TrainingProfile, 'restrictedMuscles' | 'programAdjustments' | 'adaptiveLimits'>;

/** The muscles that the user wants to spare or can't train, and those whose usual exercises load what hurts. */
export const sparedMuscles = (profile: SparingProfile, now: string): MuscleId[] =>
  sparedBy(activeProgramAdjustments(profile, now), profile);

function sparedBy(adjustments: readonly ProgramAdjustment[], profile: SparingProfile): MuscleId[] {
  const patterns = new Set<string>(
    adjustments.flatMap(({ regions }) => regions.flatMap((region) => PAIN_REGION_PATTERNS[region])),
  );
  const hurt = patterns.size > 0 ? musclesOfPatterns(patterns) : [];
  const outOfReach = profile.adaptiveLimits ? musclesOutOfReach(profile.adaptiveLimits) : [];
  return [
    ...new Set([
      ...profile.restrictedMuscles,
      ...musclesOf(adjustments, ['reduceMuscle']),
      ...hurt,
      ...outOfReach,
    ]),
  ];
}

/** Nobody in a wheelchair is to hear that their legs lack work. */
const musclesOutOfReach = remembered((limits: AdaptiveLimits): readonly MuscleId[] => {
  const possible = autoPlanCatalog().filter((exercise) => !adaptiveExcluded(exercise, limits));
  const trained = new Set(possible.flatMap(directMuscles));
  return MUSCLES.map(({ id }) => id).filter((id) => !trained.has(id));
});

/** What has only just stopped hurting comes back with the plan, not with extra work. */
const SETTLING_DAYS = 21;

/**
 * Those for which nobody should be asked to do more: spared ones, those that the program sees to already, and those for
 * which it has no exercise.
 */
export function settledMuscles(profile: TrainingProfile, place: Place, now: string): MuscleId[] {
  // CrossFit isn't built muscle by muscle, and a lighter week is no time for more.
  const isAll = resolveTrainingStyle(profile) === 'crossfit' || deloadWeekActive(profile, now);
  if (isAll) return MUSCLES.map(({ id }) => id);
  const sinceMs = Date.parse(now) - SETTLING_DAYS * DAY_MS;
  const lately = (profile.programAdjustments ?? []).filter(
    ({ startsAtUtc, endsAtUtc }) =>
      Date.parse(startsAtUtc) <= Date.parse(now) && (endsAtUtc === null || Date.parse(endsAtUtc) > sinceMs),
  );
  return [
    ...new Set([
      ...sparedBy(lately, profile),
      ...musclesOf(activeProgramAdjustments(profile, now), ['focusMuscle', 'laggingMuscle']),
      ...musclesWithoutExercise(profile, place),
    ]),
  ];
}

/** A focus changes nothing where the kit, the level or an area under care leaves a muscle no exercise of its own. */
const musclesWithoutExercise = remembered((profile: TrainingProfile, place: Place): readonly MuscleId[] => {
  // Where beginners have only dumbbells, plans let them row above their level.
  const rower: TrainingProfile = { ...profile, experience: 'intermediate' };
  const possible = autoPlanCatalog().filter(
    (exercise) =>
      (isExerciseEligible(exercise, profile, place) ||
        (isFreeRow(exercise) && isExerciseEligible(exercise, rower, place))) &&
      !isBarredByCare(exercise, profile),
  );
  const trained = new Set(
    possible.flatMap((exercise) =>
      directMuscles(exercise).filter((muscle) => planningCredit(exercise, muscle) > 0),
    ),
  );
  return MUSCLES.map(({ id }) => id).filter((id) => !trained.has(id));
});

const isFreeRow = ({ pattern, modality }: ExerciseRecord): boolean =>
  (pattern === 'horizontal_pull' || pattern === 'vertical_pull') && modality === 'resistance';

const musclesOf = (
  adjustments: readonly ProgramAdjustment[],
  kinds: readonly ProgramAdjustment['kind'][],
): readonly MuscleId[] =>
  adjustments.filter(({ kind }) => kinds.includes(kind)).flatMap(({ muscles }) => muscles);

/** By the usual exercises of each pattern; some have none, and are judged by all that plans choose from. */
const musclesOfPatterns = (patterns: ReadonlySet<string>): readonly MuscleId[] =>
  [...patterns].flatMap((wanted) => {
    const exercises = autoPlanCatalog().filter(({ pattern }) => pattern === wanted);
    const usual = exercises.filter(({ staple }) => staple);
    return (usual.length > 0 ? usual : exercises).flatMap(directMuscles);
  });
