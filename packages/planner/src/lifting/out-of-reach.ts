import type { EquipmentProfile, MuscleId, TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  emptyBarKg,
  isBigLift,
  lightestLoadKg,
  mainMuscle,
  olderAdult,
  volumeTier,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import { isReadyForPike } from './reps-lately';
import { bodyKgOf, mostBenchedKg, mostKg, mostPressedKg, tooHeavyIds, unprovenIds } from './too-heavy';

/** What tells how much somebody lifts, and what their place has for it. */
type Lifter = {
  readonly request: PlanningRequest;
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly now: string;
};

/** Whether an exercise asks for more than anybody would expect of the user, so that no plan has it. */
export const isOutOfReach = (exercise: ExerciseRecord, lifter: Lifter): boolean =>
  isBodyTooHeavy(exercise, lifter) || isWeightTooHeavy(exercise, lifter) || isBarTooHeavy(exercise, lifter);

function isBodyTooHeavy({ id }: ExerciseRecord, { now, profile, request }: Lifter): boolean {
  return (
    tooHeavyIds(request).has(id) ||
    (olderAdult(profile, now) && unprovenIds(request).has(id)) ||
    (HARDER_PUSH_UPS.includes(id) && !isReadyForPike(request))
  );
}

/** With the hips up, or the hands together. */
const HARDER_PUSH_UPS: readonly string[] = ['pike_pushup', 'diamond_pushup'];

/** Few who begin press or curl the only kettlebell of a home, or raise its only dumbbells to the sides. */
function isWeightTooHeavy(exercise: ExerciseRecord, { equipment, now, profile, request }: Lifter): boolean {
  const { id, loadSemantics, pattern, unilateral } = exercise;
  const share = pattern === 'elbow_extension' && unilateral ? SHARE_KICKED_BACK : SHARE_IN_HAND[pattern];
  if (loadSemantics !== 'perDumbbell' || share === undefined || volumeTier(profile, now) !== 'beginner') {
    return false;
  }
  const benchKg = mostBenchedKg(request) ?? SHARE_OF_BODY_BENCHED.beginner * bodyKgOf(request);
  return mostKg(id, request) === null && lightestLoadKg(exercise, equipment) > share * benchKg;
}

/** Whether the bar alone weighs more than what the user presses tells them to manage. */
function isBarTooHeavy(exercise: ExerciseRecord, { equipment, now, profile, request }: Lifter): boolean {
  const barKg = emptyBarKg(exercise, equipment);
  if (barKg === 0) return false;
  if (!isBigLift(exercise)) {
    // Nobody curls much more than a third of what they press on a bench.
    const usualShare =
      SHARE_OF_BODY_BENCHED[volumeTier(profile, now) === 'beginner' ? 'beginner' : 'trained'];
    const benchKg = mostBenchedKg(request) ?? usualShare * bodyKgOf(request);
    return ARMS.includes(mainMuscle(exercise)) && barKg > SHARE_OF_BENCH_FOR_ARMS * benchKg;
  }
  const share = SHARE_OF_PRESS[exercise.pattern];
  if (share === undefined || mostKg(exercise.id, request) !== null) return false;
  const pressedKg = mostPressedKg(request);
  return pressedKg !== null && barKg > share * pressedKg;
}

/** Of what goes once on a bench, what goes for a set of presses lying and overhead. */
const SHARE_OF_PRESS: Readonly<Partial<Record<ExerciseRecord['pattern'], number>>> = {
  horizontal_push: 0.8,
  vertical_push: 0.5,
};

const ARMS: readonly (MuscleId | undefined)[] = ['biceps', 'triceps', 'forearms'];
const SHARE_OF_BENCH_FOR_ARMS = 0.35;
/** Of what goes once on a bench, what one hand manages for a set. */
const SHARE_IN_HAND: Readonly<Partial<Record<ExerciseRecord['pattern'], number>>> = {
  horizontal_push: 0.4,
  vertical_push: 0.28,
  elbow_flexion: 0.4,
  shoulder_abduction: 0.12,
  horizontal_abduction: 0.12,
};
const SHARE_KICKED_BACK = 0.15;
/** What most men press once, and few women. */
const SHARE_OF_BODY_BENCHED = { beginner: 0.6, trained: 0.9 };
