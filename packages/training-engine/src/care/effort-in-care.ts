import type { CareArea, CareMode, TrainingProfile } from '@velmo/contracts';
import { type BodyDemand, type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { daysPassed } from '../basics/days';
import { activeCareMode } from './active-care-mode';
import { CARE_AREAS } from './care-areas';
import { type CareStage, careStage, withCareEnded } from './care-mode';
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

/** What an exercise that works a sore area has to leave, and how few reps it may ask for: more of them make its load a light one. */
type EffortInCare = { readonly rir: number; readonly fewestReps: number };
const EFFORT: Readonly<Record<CareStage, EffortInCare>> = {
  1: { rir: 4, fewestReps: 12 },
  2: { rir: 3, fewestReps: 8 },
  3: { rir: 0, fewestReps: 0 },
};
/** An area that has just become strong gets its reserve back first, and heavier loads for fewer reps only some weeks later. */
const EFFORT_AT_FIRST: EffortInCare = { ...EFFORT[2], rir: 2 };
const DAYS_TO_FULL_EFFORT = 21;

/** Of all areas that an exercise puts to work, the one that bears the least decides. */
function effortInCare(exercise: Pick<ExerciseRecord, 'demands'>, { profile, now }: Cared): EffortInCare {
  const care = activeCareMode(profile) ?? careLeftBehind(profile);
  const efforts = CARE_AREAS.flatMap((area) => {
    const isKnown = care?.areas.includes(area) || care?.stages[area] !== undefined;
    if (!care || !isKnown || !worksArea(area, exercise)) return [];
    const stage = careStage(care, area);
    const days = daysPassed(care.stageStartedAtUtc[area] ?? care.startedAtUtc, now);
    return stage === 3 && days < DAYS_TO_FULL_EFFORT ? EFFORT_AT_FIRST : EFFORT[stage];
  });
  return efforts.reduce((least, each) => (each.rir > least.rir ? each : least), EFFORT[3]);
}

/** Care that was switched off leaves its areas where the last stage begins. */
function careLeftBehind({ careMode }: Pick<TrainingProfile, 'careMode'>): CareMode | null {
  const { switchedOffAtUtc } = careMode ?? {};
  if (!careMode || careMode.enabled || switchedOffAtUtc === undefined) return null;
  return withCareEnded(careMode, careMode.areas, switchedOffAtUtc);
}

type Cared = { readonly profile: Pick<TrainingProfile, 'careMode'>; readonly now: string };

/** Reps in reserve for what puts a sore area to work, until it has been strong for some weeks; 0 for all else. */
export const rirInCare = (exercise: Pick<ExerciseRecord, 'demands'>, cared: Cared): number =>
  effortInCare(exercise, cared).rir;

/** The fewest reps to ask for of the same; 0 for all else. */
export const fewestRepsInCare = (exercise: Pick<ExerciseRecord, 'demands'>, cared: Cared): number =>
  effortInCare(exercise, cared).fewestReps;

/** Whether an exercise puts an area to work that isn't back at its full strength yet. */
export const worksSoreArea = (exercise: Pick<ExerciseRecord, 'demands'>, cared: Cared): boolean =>
  rirInCare(exercise, cared) > 0;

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
