import type { CareArea, TrainingProfile } from '@velmo/contracts';
import type { BodyDemand, ExerciseRecord } from '@velmo/exercise-catalog';
import { activeCareMode } from './active-care-mode';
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
  const stages = (care?.areas ?? []).flatMap((area) => {
    const limb = BORNE_BY[area];
    return care && limb && demands(limb)(exercise) ? careStage(care, area) : [];
  });
  return stages.reduce<CareStage | null>((first, stage) => (first && first < stage ? first : stage), null);
}
