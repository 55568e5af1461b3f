import type { EquipmentProfile, TrainingProfile } from '@velmo/contracts';
import {
  EXERCISES,
  type ExerciseRecord,
  exerciseById,
  isUnloaded,
  RECOMMENDED_CORE,
} from '@velmo/exercise-catalog';
import { firstDose, leavesOut } from '@velmo/planner';
import {
  adaptiveReasons,
  adaptiveSide,
  type BlockAlternative,
  estimateBlockSeconds,
  eventsOfUser,
  harmfulTo,
  isEquipmentEligible,
  isExerciseAllowed,
  mainMuscle,
  type PlanBlock,
  practisedExercises,
  programAdjustmentEffects,
  ROOM_CARDIO,
  RUN_EXERCISES,
  SKILL_TIERS,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { placeAsKnown } from '../../person/places/equipment-status';
import { withOnlyWeight } from '../../person/places/own-weights';
import { isTimedExercise } from '../exercises/how-to-log';
import { isTechniquePractice } from '../session-plan/wod-rows';
import { bodyToday } from './body-today';
import { loadForAdded } from './first-loads';
import { requestNow } from './request-now';
import { harmNow } from './spared-day';

/** Enough for each machine that people run, ride or row on. */
const MOST = 12;

/** Those of the user's level that do the same as an exercise, with as much to do as was planned of that. */
export function othersLike(state: AppState, planned: PlanBlock, now: string): readonly BlockAlternative[] {
  // What hurts has drills of its own.
  if (exerciseById(planned.exerciseId)?.modality === 'rehab') return [];
  const body = bodyToday(state, now);
  const suits = suitsNow(state, now);
  const own = ownOnesLike(planned.exerciseId, state, now);
  const usual = usualOnesLike(planned.exerciseId, state.equipment).filter((id) => !own.includes(id));
  return [...own, ...usual]
    .flatMap((id) => exerciseById(id) ?? [])
    .filter((exercise) => (own.includes(exercise.id) || isOfLevel(exercise, body)) && suits(exercise.id))
    .slice(0, MOST)
    .map((exercise) => ({
      exerciseId: exercise.id,
      kind: 'variation',
      block: blockInPlaceOf(planned, exercise, state, now),
    }));
}

/** Those that the user does for the same muscle anyway: they know how, and with which load. */
export function ownOnesLike(exerciseId: string, state: AppState, now: string): readonly string[] {
  const exercise = exerciseById(exerciseId);
  const muscle = exercise && mainMuscle(exercise);
  if (!exercise || !muscle) return [];
  const place = placeAsKnown(state.equipment);
  return practisedExercises(state.sets, now).filter((id) => {
    const other = exerciseById(id);
    return (
      other !== undefined &&
      id !== exerciseId &&
      kindOf(other) === kindOf(exercise) &&
      other.pattern === exercise.pattern &&
      mainMuscle(other) === muscle &&
      isEquipmentEligible(other, place)
    );
  });
}

/** Whether an exercise is nothing that the user does without, and does no harm today. */
export function suitsNow(state: AppState, now: string): (exerciseId: string) => boolean {
  const suits = suitsBody(bodyToday(state, now), state.sets, now);
  const isHarmful = harmNow(state, now);
  return (exerciseId) => suits(exerciseId) && !isHarmful(exerciseId);
}

/** The same as far as a profile tells. */
export function suitsBody(
  profile: TrainingProfile,
  sets: AppState['sets'],
  now: string,
): (exerciseId: string) => boolean {
  const { active } = programAdjustmentEffects(profile, now);
  const isLeftOut = leavesOut(profile, active, practisedExercises(sets, now));
  const isHarmful = harmfulTo(profile, now);
  return (exerciseId) => {
    const exercise = exerciseById(exerciseId);
    return (
      !exercise || (isExerciseAllowed(exercise, profile) && !isLeftOut(exerciseId) && !isHarmful(exercise))
    );
  };
}

/** For the same muscle, those that move alike first, and what can be done in a room before a run. */
export function usualOnesLike(exerciseId: string, equipment: EquipmentProfile): readonly string[] {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return [];
  const place = placeAsKnown(equipment);
  const rankOf = ({ staple, pattern, family }: ExerciseRecord) =>
    (staple ? 0 : 2) + (pattern === exercise.pattern ? 0 : 1) + (isLifted(exercise, family) ? -3 : 0);
  const placeOf = (other: ExerciseRecord) => rankOf(other) + (RUN_EXERCISES.includes(other.id) ? 4 : 0);
  return likeThis(exercise)
    .filter((other) => other.id !== exerciseId && isEquipmentEligible(other, place))
    .sort((one, other) => placeOf(one) - placeOf(other))
    .map(({ id }) => id);
}

/** Nothing stands in for the skill of a clean but another one of its kind. */
function likeThis(exercise: ExerciseRecord): readonly ExerciseRecord[] {
  if (exercise.pattern === SKILL_LIFT) {
    return EXERCISES.filter(
      ({ pattern, reviewStatus }) => pattern === SKILL_LIFT && reviewStatus === exercise.reviewStatus,
    );
  }
  // Nobody jumps into a muscle-up because a pulldown has become too easy.
  const leaps = ({ demands }: ExerciseRecord) => demands.includes('explosive');
  const usual = USUAL.filter(
    (other) =>
      kindOf(other) === kindOf(exercise) &&
      mainMuscle(other) === mainMuscle(exercise) &&
      (isUnloaded(exercise) || leaps(exercise) || !leaps(other)),
  );
  return exercise.modality === 'cardio'
    ? [...usual, ...ROOM_CARDIO.flatMap((id) => exerciseById(id) ?? [])]
    : usual;
}

/** Two dumbbells beside the legs go on where the heaviest before the chest has become easy. */
const SQUAT_WITH_TWO = 'dataset_0413';
/** With the steps that lead to what goes without any kit. */
const USUAL = [
  ...RECOMMENDED_CORE,
  ...EXERCISES.filter(({ id }) => id === SQUAT_WITH_TWO),
  ...EXERCISES.filter(
    (exercise) => exercise.calisthenics?.type === 'reps' && !RECOMMENDED_CORE.includes(exercise),
  ),
];
const SKILL_LIFT = 'olympic_lift';
const isLifted = ({ pattern, family }: ExerciseRecord, otherFamily: string | undefined): boolean =>
  pattern === SKILL_LIFT && family === otherFamily;

/** Cardio and drills have no main muscle to tell them apart. A belly works in a hold as in a crunch. */
const kindOf = ({ modality }: ExerciseRecord): string =>
  modality === 'calisthenics' || modality === 'stability' ? 'resistance' : modality;

const isOfLevel = ({ id, skillTier }: ExerciseRecord, { experience }: TrainingProfile): boolean =>
  ROOM_CARDIO.includes(id) || SKILL_TIERS.indexOf(skillTier) <= SKILL_TIERS.indexOf(experience);

/** As much of another exercise as was planned of the first. */
export function blockInPlaceOf(
  planned: PlanBlock,
  exercise: ExerciseRecord,
  state: AppState,
  now: string,
): PlanBlock {
  const { sets, repRange, restSeconds, targetRir, durationSeconds, reasons } = planned;
  const events = eventsOfUser(state.sets, state.id);
  const added = { exerciseId: exercise.id, events, now, repRange, targetRir };
  const loadSuggestion = loadForAdded(state, added);
  const limits = state.profile.adaptiveLimits;
  // Push-ups aren't made lighter for the many reps that small dumbbells had.
  const ownBody =
    isUnloaded(exercise) && !isTimedExercise(exercise)
      ? firstDose(exercise.id, requestNow(state, now))?.repRange
      : undefined;
  const block = {
    ...{ exerciseId: exercise.id, sets, restSeconds, targetRir },
    repRange: ownBody ?? (loadSuggestion?.source === 'history' ? loadSuggestion.repRange : repRange),
    suggestedLoadKg: loadSuggestion?.loadKg ?? null,
    durationSeconds: isTimedExercise(exercise) ? (durationSeconds ?? exercise.defaultDurationSeconds) : null,
    sidePolicy: adaptiveSide(exercise, limits).sidePolicy,
    // They tell how hard cardio should be, and what is only practised.
    reasons: [
      ...(exercise.modality === 'cardio' || isTechniquePractice(planned) ? reasons : []),
      ...adaptiveReasons(exercise, limits),
    ],
    ...(loadSuggestion && { loadSuggestion }),
  };
  return withOnlyWeight(
    { ...block, estimatedSeconds: estimateBlockSeconds(block, exercise) },
    state.equipment,
  );
}
