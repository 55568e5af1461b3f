import type { PowerliftingLift } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, POWERLIFTING_MOVEMENTS } from '@velmo/exercise-catalog';
import { isForMeet, type ReasonToken, turnsSoreArmsBack } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Lifter } from './lifter';
import type { LiftPart } from './lifting-days';

export type ChosenLift = {
  readonly exercise: ExerciseRecord;
  /** Its max as a share of the competition lift's. */
  readonly ratio: number;
  readonly reason: ReasonToken;
};

/** What helps most lifters when no weak point is known, the most usual first. */
const USUAL_VARIATIONS: Readonly<Record<PowerliftingLift, readonly string[]>> = {
  squat: ['wger_2662', 'front_squat', 'safety_bar_squat', 'tempo_squat'],
  bench: ['close_grip_bench', 'wger_445', 'feet_up_bench'],
  deadlift: ['barbell_rdl', 'pause_deadlift', 'block_pull'],
};

/** The exercise for a lift's part of the day; undefined when nothing for the lift is possible. */
export function chosenLift(
  { lift, work }: LiftPart,
  lifter: Lifter,
  { isFirst, profile, request }: Today,
): ChosenLift | undefined {
  const { block, resolved, weakPoints, isSuitable } = lifter;
  const own = exerciseById(resolved.competitionIds[lift]);
  const ownIsPossible = own !== undefined && isSuitable(own);
  const region = weakPoints[lift];
  const variations = variationsOf(lift).filter(({ exercise }) => isSuitable(exercise));

  // Arms that hurt aren't turned back under a bar while the place has one with handles in front.
  const withHandles = variations.find(({ exercise }) => exercise.id === 'safety_bar_squat');
  if (withHandles && own && turnsSoreArmsBack(own, profile)) {
    return { ...withHandles, reason: { code: 'PL_STAND_IN' } };
  }

  // In the last days before a meet only the lifts themselves count.
  if (work === 'variation' && !resolved.beginner && !isForMeet(block)) {
    const helpful = variations.filter(({ regions }) => region && regions.includes(region));
    const usual = USUAL_VARIATIONS[lift].flatMap(
      (id) => variations.find(({ exercise }) => exercise.id === id) ?? [],
    );
    const open = [...helpful, ...usual];
    const isSeen = ({ exercise }: Variation) => isFirst && request.seenExerciseIds.has(exercise.id);
    const chosen = open.find((variation) => !isSeen(variation)) ?? open[0];
    const code = chosen && helpful.includes(chosen) ? 'PL_WEAK_POINT_VARIATION' : 'PL_VARIATION';
    if (chosen) return { ...chosen, reason: { code } };
  }
  if (ownIsPossible) {
    const code = work === 'heavy' ? 'PL_COMPETITION_LIFT' : 'PL_LIGHT_TECHNIQUE';
    return { exercise: own, ratio: 1, reason: { code } };
  }
  const [standIn] = variations
    .filter(({ exercise }) => exercise.pattern === own?.pattern)
    .sort((one, other) => one.axial - other.axial);
  return standIn && { ...standIn, reason: { code: 'PL_STAND_IN' } };
}

type Variation = {
  readonly exercise: ExerciseRecord;
  readonly ratio: number;
  readonly axial: number;
  readonly regions: readonly string[];
};

/** Every exercise that helps a lift. */
const variationsOf = (lift: PowerliftingLift): Variation[] =>
  Object.entries(POWERLIFTING_MOVEMENTS).flatMap(([id, movement]) => {
    const exercise = movement.lift === lift && movement.role === 'variation' ? exerciseById(id) : undefined;
    return exercise ? [{ exercise, ...movement }] : [];
  });
