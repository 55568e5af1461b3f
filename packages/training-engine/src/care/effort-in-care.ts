import type { CareArea, TrainingProfile } from '@velmo/contracts';
import { type BodyDemand, type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { activeCareMode, mustNotStrain } from './active-care-mode';
import { type CareStage, careStage } from './care-mode';
import { demands } from './exercise-demands';

const ARMS = 'armWork';
const LEGS = 'legWork';

/** The limbs whose work an area bears. Posture, the jaw and the tummy wall have rules of their own. */
const BORNE_BY: Readonly<Partial<Record<CareArea, BodyDemand>>> = {
  neck: ARMS,
  neck_disc: ARMS,
  upper_back: ARMS,
  shoulder: ARMS,
  elbow_wrist: ARMS,
  wrist_hand: ARMS,
  lower_back: LEGS,
  sciatica: LEGS,
  stenosis: LEGS,
  hip: LEGS,
  sacroiliac: LEGS,
  thigh: LEGS,
  knee: LEGS,
  ankle_foot: LEGS,
};

/**
 * The first stage of all areas that an exercise puts to work; null where it leaves them in peace. What care doesn't bar
 * is still too much for a healing joint when it is as hard as for a healthy one.
 */
export function stageOfWorkedArea(
  exercise: Pick<ExerciseRecord, 'demands'>,
  profile: Pick<TrainingProfile, 'careMode'>,
): CareStage | null {
  const care = activeCareMode(profile);
  const stages = (care?.areas ?? []).flatMap((area) =>
    care && worksArea(area, exercise) ? careStage(care, area) : [],
  );
  return stages.reduce<CareStage | null>((first, stage) => (first && first < stage ? first : stage), null);
}

const RIR: Readonly<Record<CareStage, number>> = { 1: 4, 2: 3, 3: 0 };

/** Reps in reserve for what puts a sore area to work, until it is strong; 0 for all else. */
export const rirInCare = (
  exercise: Pick<ExerciseRecord, 'demands'>,
  profile: Pick<TrainingProfile, 'careMode'>,
): number => RIR[stageOfWorkedArea(exercise, profile) ?? 3];

/** Whether an exercise puts an area to work that isn't strong yet. */
export const worksSoreArea = (
  exercise: Pick<ExerciseRecord, 'demands'>,
  profile: Pick<TrainingProfile, 'careMode'>,
): boolean => rirInCare(exercise, profile) > 0;

/** Whether an exercise is to stay easy from week to week: it works a sore area, or its user must not strain at all. */
export const staysEasy = (
  exercise: Pick<ExerciseRecord, 'demands'>,
  profile: Pick<TrainingProfile, 'careMode'>,
): boolean => mustNotStrain(profile) || worksSoreArea(exercise, profile);

/** Whether an exercise is a harder form of what plans give to everybody: an archer push-up, a pistol squat or a planche. */
export function isHardestForm({ id }: Pick<ExerciseRecord, 'id'>): boolean {
  const { ladder } = ladderStepOf(id) ?? {};
  if (!ladder || ladder.kind === 'core') return false;
  const place = ladder.steps.findIndex(({ exerciseId }) => exerciseId === id);
  return ladder.steps.slice(place).every(({ exerciseId }) => exerciseById(exerciseId)?.autoPlan === false);
}

export function worksArea(area: CareArea, exercise: Pick<ExerciseRecord, 'demands'>): boolean {
  const limb = BORNE_BY[area];
  return limb !== undefined && demands(limb)(exercise);
}
