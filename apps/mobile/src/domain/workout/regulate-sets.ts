import type { EquipmentProfile, SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  autoregulateNextSet,
  emptyImplementKg,
  loadClassOf,
  loadStepAtKg,
  loadToKg,
  type NextSetChange,
  type PlanBlock,
  resolveTrainingFormula,
} from '@velmo/training-engine';
import { prefillLoad } from './loads/load-units';
import { isWodMovement } from './wod-rows';
import { changeWorkoutSets, setsOfWorkout } from './workout-in-log';
import { isDone } from './workout-sets';

type LoggedSet = Pick<EquipmentProfile, 'incrementsKg' | 'implementWeightsKg'> & {
  /** The set log, with the logged set in it. */
  readonly sets: readonly SetEvent[];
  readonly completed: SetEvent;
  /** The exercise in the session's plan. */
  readonly block?: PlanBlock | undefined;
  readonly profile: TrainingProfile;
  readonly availability?: EquipmentProfile['availability'] | undefined;
  readonly now: string;
};

/** From most kettlebells to the next. */
const KETTLEBELL_STEP_KG = 4;

/** After an easy set the remaining ones at the same load get heavier, after missed repetitions lighter. */
export function autoregulatePlannedSets(logged: LoggedSet): readonly SetEvent[] {
  const { sets, completed, block, now } = logged;
  if (!block || !isRegulated(logged, block)) return sets;
  const { sessionId } = completed;
  const remaining = setsOfWorkout(sets, sessionId).filter((set) => isAheadAtSameLoad(set, completed));
  const change = remaining[0] && nextLoad(logged, block, remaining[0]);
  if (!change) return sets;

  return changeWorkoutSets(sets, sessionId, (set) => {
    const value = remaining.includes(set) ? changedValue(set, change) : null;
    if (value === null) return set;
    return { ...set, load: { ...set.load, value }, recordedAtUtc: now, revision: set.revision + 1 };
  });
}

const isRegulated = ({ profile, completed, now }: LoggedSet, block: PlanBlock): boolean =>
  !isWodMovement(block) &&
  completed.kind === 'working' &&
  isDone(completed) &&
  !completed.painReported &&
  resolveTrainingFormula(profile, now).autoregulateSets;

/** Sets that the user has planned otherwise are left alone. */
function isAheadAtSameLoad(set: SetEvent, completed: SetEvent): boolean {
  return (
    set.completion === 'planned' &&
    set.exerciseId === completed.exerciseId &&
    set.side === completed.side &&
    set.kind === 'working' &&
    !set.deletedAtUtc &&
    set.id !== completed.id &&
    loadToKg(set.load) === loadToKg(completed.load)
  );
}

function nextLoad(logged: LoggedSet, block: PlanBlock, next: SetEvent): NextSetChange | null {
  const { completed, incrementsKg, availability = {}, implementWeightsKg } = logged;
  const exercise = exerciseById(completed.exerciseId);
  const loadKg = loadToKg(completed.load);
  if (exercise?.logging !== 'repsLoad' || loadKg === null || completed.reps === null) return null;
  const [mainItem = ''] = exercise.equipmentAlternatives[0] ?? [];
  const isKettlebell = loadClassOf(exercise, { availability }) === 'kettlebell';
  return autoregulateNextSet({
    completed: { loadKg, reps: completed.reps, rir: completed.rir },
    planned: { loadKg, reps: next.reps ?? block.repRange[0] },
    repRange: block.repRange,
    incrementKg: isKettlebell
      ? KETTLEBELL_STEP_KG
      : loadStepAtKg(loadKg, exercise, { incrementsKg, availability }),
    emptyImplementKg: emptyImplementKg(implementWeightsKg && { implementWeightsKg }, mainItem),
    assistance: exercise.loadSemantics === 'assistance',
  });
}

/** The new load in the set's own unit; null where the steps of that unit allow none in the wanted direction. */
function changedValue({ load }: SetEvent, { loadKg, reason }: NextSetChange): number | null {
  const { value } = prefillLoad(loadKg, load.unit ?? 'kg', load.semantics);
  if (value === null || load.value === null) return null;
  const isWanted = reason === 'EASY_SET_HEAVIER_NEXT_SET' ? value > load.value : value < load.value;
  return isWanted ? value : null;
}
