import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, loadIncrementKg } from '@velmo/exercise-catalog';
import {
  type ExerciseGroup,
  isExtraBlock,
  needsCalibration,
  type PlanBlock,
  type ReasonToken,
  type SessionPlan,
} from '@velmo/training-engine';
import { useMemo } from 'react';
import { isDone } from '../../../domain/basics/log/workout-sets';
import type { LoadUnit } from '../../../domain/basics/units/load-units';
import { implementFor } from '../../../domain/person/places/implements';
import { growsByReps } from '../../../domain/person/places/own-weights';
import { hasLoadField, isTimedExercise } from '../../../domain/training/exercises/how-to-log';
import { isOptionalBlock } from '../../../domain/training/session-plan/plan-parts';
import { isWodMovement } from '../../../domain/training/session-plan/wod-rows';
import type { EffortScale } from '../../../domain/workout/entry/effort-entry';
import { lastSession } from '../../../domain/workout/live/exercise-rows';
import type { ExercisePast } from '../../../domain/workout/live/workout-past';
import { loadSourceKind } from '../../../domain/workout/loads/load-source';
import { mayDoMore, mayTryOut } from '../../../domain/workout/may-try-out';
import { isBeginnersFirst } from '../../../domain/workout/own-training';
import { isMobilityExercise } from '../../../domain/workout/planned-sets';
import { isCutShort, isStillSought } from '../../../domain/workout/regulate-sets';
import { cuesOf, type ToldReasons, toldReasons } from '../../../domain/workout/told-reasons';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { useSame } from '../../../ui/use-same';
import { useLiveWorkout } from '../live-workout';

export type CardInput = {
  readonly plan: SessionPlan;
  readonly block: PlanBlock;
  readonly exercise: ExerciseRecord;
  /** The exercise's sets in this workout, without deleted ones. */
  readonly sets: readonly SetEvent[];
  readonly group: ExerciseGroup | undefined;
  /** With what is taken right now. */
  readonly equipment: AppState['equipment'];
  /** The profile with what hurts today. */
  readonly body: TrainingProfile;
  /** The set to do now, where it is one of these. */
  readonly nextId: string | undefined;
  readonly isOpened: boolean;
  /** What the user has chosen in this workout, if anything. */
  readonly showEffort: boolean | undefined;
};

/** What the parts of an exercise's card go by. */
export type CardFacts = CardInput & {
  readonly unit: LoadUnit;
  readonly effortScale: EffortScale;
  readonly care: boolean;
  readonly isMobility: boolean;
  readonly isCardio: boolean;
  readonly isTimed: boolean;
  readonly hasLoad: boolean;
  /** Every set is done, and the user hasn't opened the card again. */
  readonly isFolded: boolean;
  /** What is said about a drill that hurts stays in sight, and nothing else of it. */
  readonly isSkippedForPain: boolean;
  /** The first set is there to find the load. */
  readonly isCalibrating: boolean;
  /** And may go on as far as it goes. */
  readonly isFree: boolean;
  /** Then it goes by the last set of an exercise like this one, where the plan knows no load. */
  readonly nearest: SetEvent | undefined;
  readonly hasWorkingSetDone: boolean;
  /** The first set of an exercise asks for its effort, and so do the next ones until it was left out two workouts in a row. */
  readonly showsEffort: boolean;
  /** A beginner's first workout asks how it was once, at its end. */
  readonly isNewcomer: boolean;
  /** Nor can they know how many reps they have left: the first exercise tells what that feels like. */
  readonly learnsToStop: boolean;
  readonly showsLoadSource: boolean;
  /** The reps that the next set asks for, where more are welcome, since nothing else makes the exercise harder. */
  readonly repsAtLeast: number | undefined;
  readonly isBlocked: boolean;
  /** A care session begins with the question about pain. */
  readonly isHeldUp: boolean;
  readonly implement: ReturnType<typeof implementFor>;
  readonly gymIncrementKg: number | undefined;
  readonly past: ExercisePast;
  /** What is said of the next set beside last time's. */
  readonly told: ToldReasons;
  readonly cues: readonly ReasonToken[];
};

export function useCard(input: CardInput): CardFacts {
  const { block, body, exercise, sets, equipment, isOpened, showEffort } = input;
  const { past, isCare: care, isHeldUp, sessionId } = useLiveWorkout();
  const { unit, effortScale, isBlocked } = useAppState(({ unit, workoutEffortScale, profile }) => ({
    unit,
    effortScale: workoutEffortScale === 'rpe' ? ('rpe' as const) : ('rir' as const),
    isBlocked: profile.excludedExerciseIds.includes(block.exerciseId),
  }));
  const isNewcomer = useAppState((state) => isBeginnersFirst(state, sessionId));
  const isFree = mayTryOut(block, exercise, body);
  const implement = useMemo(
    () => (exercise.logging === 'repsLoad' ? implementFor(exercise, equipment) : null),
    [exercise, equipment],
  );

  const isOver = sets.length > 0 && sets.every(isDone);
  const isSkippedForPain = care && isOver && sets.some((set) => set.painReported);
  const isMobility = isMobilityExercise(exercise.id);
  const isCardio = exercise.modality === 'cardio';
  const hasLoad = hasLoadField(exercise);
  const workingDone = sets.filter((set) => set.kind === 'working' && isDone(set));
  const hasWorkingSetDone = workingDone.length > 0;
  const item = exercise.equipmentAlternatives[0]?.[0];
  const isCalibrating = !care && !hasWorkingSetDone && needsCalibration(block, exercise);
  const exercisePast = past.of(exercise.id);
  const { last, recent } = exercisePast;
  const told = toldReasons(block, sets, exercisePast);
  const cues = useSame(cuesOf(told));
  // How often somebody pulls themselves up is as unknown the first time as what they lift.
  const isFirstOwn =
    !care &&
    !hasWorkingSetDone &&
    last.length === 0 &&
    isLiftOfOwnBody(exercise) &&
    !isOptionalBlock(block) &&
    !isWodMovement(block);
  const nextWorking = sets.find((set) => set.kind === 'working' && !isDone(set));
  const lastDone = workingDone.at(-1);
  const isTooShort = nextWorking !== undefined && lastDone !== undefined && isCutShort(nextWorking, lastDone);
  const mayGoOn =
    !isWodMovement(block) &&
    (growsByReps(block, exercise, equipment)
      ? mayDoMore(block, exercise, body)
      : isFree && (isTooShort || isStillSought(block, exercise, workingDone)));
  const lastTwo = [...last, ...lastSession(recent, last[0]?.sessionId ?? '')];
  return {
    ...input,
    unit,
    effortScale,
    isBlocked,
    isHeldUp,
    care,
    isMobility,
    isCardio,
    isTimed: isTimedExercise(exercise),
    hasLoad,
    isFolded: isOver && !isOpened && !isSkippedForPain,
    isSkippedForPain,
    hasWorkingSetDone,
    showsEffort:
      showEffort ??
      (!isNewcomer &&
        ((isCalibrating && last.length === 0) || isFirstOwn || [...lastTwo, ...sets].some(tellsEffort))),
    isNewcomer,
    learnsToStop:
      isNewcomer &&
      input.plan.blocks.find((each) => !isExtraBlock(each)) === block &&
      !(care || isCardio || isMobility || isTimedExercise(exercise)),
    isCalibrating,
    isFree,
    nearest:
      isCalibrating && hasLoad && block.suggestedLoadKg === null ? past.nearestTo(exercise) : undefined,
    showsLoadSource: hasLoad && !isMobility && loadSourceKind(block.loadSuggestion) !== null,
    repsAtLeast: mayGoOn ? nextWorking?.reps || undefined : undefined,
    implement,
    gymIncrementKg: item === undefined ? undefined : (loadIncrementKg(equipment, item) ?? undefined),
    past: exercisePast,
    told,
    cues,
  };
}

const isLiftOfOwnBody = ({ logging, modality }: ExerciseRecord): boolean =>
  modality === 'calisthenics' && logging === 'reps';

/** A set to failure has it from the plan. */
export const tellsEffort = (set: SetEvent): boolean =>
  isDone(set) && ['reportedRir', 'reportedRpe'].includes(set.effortSource) && set.rir !== 0;
