import type { EquipmentProfile, SetEvent, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES, type Muscle } from '@velmo/exercise-catalog';
import {
  DEFAULT_CONFIG,
  DEFAULT_WEEKLY_TARGETS,
  deriveMuscleAdaptation,
  projectTraining,
  remembered,
  settledMuscles,
} from '@velmo/training-engine';

/** A muscle against the weekly sets that suit the user now. */
export type MuscleNeed = {
  readonly muscle: Muscle;
  readonly target: number;
  readonly lastWorkedAtUtc: string | null;
};

const SMALLEST_TARGET = 4;

/**
 * The muscles for which more could be asked, in the catalog's order: those that the user aims at, but for what hurts,
 * what is to be spared and what the program sees to already.
 */
export const muscleNeeds = ({
  profile,
  equipment,
  sets,
  now,
  catalog = EXERCISES,
}: {
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly sets: readonly SetEvent[];
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
}): readonly MuscleNeed[] => needsOf(sets, profile, equipment, now, catalog);

const needsOf = remembered(
  (
    events: readonly SetEvent[],
    profile: TrainingProfile,
    equipment: EquipmentProfile,
    now: string,
    catalog: readonly ExerciseRecord[],
  ): readonly MuscleNeed[] => {
    const { muscles } = projectTraining(events, catalog, DEFAULT_CONFIG, now);
    const adaptation = deriveMuscleAdaptation({ profile, events, now });
    const settled = settledMuscles(profile, equipment, now);
    const aimedAt = { ...DEFAULT_WEEKLY_TARGETS, ...profile.weeklyTargets };
    return MUSCLES.filter(({ id }) => aimedAt[id] !== undefined && !settled.includes(id))
      .map((muscle) => ({
        muscle,
        target: adaptation[muscle.id].weeklyTarget,
        lastWorkedAtUtc: muscles[muscle.id].lastWorkedAtUtc,
      }))
      .filter(({ target }) => target >= SMALLEST_TARGET);
  },
);
