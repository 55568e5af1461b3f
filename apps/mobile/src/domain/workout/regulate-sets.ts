import type { EquipmentProfile, SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  autoregulateNextSet,
  emptyImplementKg,
  estimateOneRepMax,
  loadClassOf,
  loadedEquipmentId,
  loadStepAtKg,
  loadToKg,
  movedKg,
  type NextSetChange,
  type PlanBlock,
  resolveTrainingFormula,
  roundPlannedLoadKg,
} from '@velmo/training-engine';
import { changeWorkoutSets, setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone } from '../basics/log/workout-sets';
import { prefillLoad, toKg } from '../basics/units/load-units';
import { isWodMovement } from '../training/session-plan/wod-rows';
import { plannedSetLoadKg } from './planned-sets';

type LoggedSet = Pick<EquipmentProfile, 'incrementsKg' | 'implementWeightsKg' | 'availableLoadsKg'> & {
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
const POUND_STEP = 5;

/**
 * The remaining sets take the load that was lifted in the place of the planned one, with as many reps. After an easy set
 * they get heavier than that, after missed repetitions lighter.
 */
export function autoregulatePlannedSets(logged: LoggedSet): readonly SetEvent[] {
  const { sets, completed, block, now } = logged;
  if (!block || completed.kind !== 'working' || !isDone(completed)) return sets;
  const { sessionId, side } = completed;
  const following = setsThatFollow(sets, completed, block);
  const next = following.find((set) => set.side === side);
  const isChosen = isHeavierByChoice(completed, block);
  const change = next && !isChosen && isRegulated(logged, block) ? nextLoad(logged, block, next) : null;

  return changeWorkoutSets(sets, sessionId, (set) => {
    if (!following.includes(set)) return set;
    const lifted = withLoadOf(set, completed);
    const value = change && set.side === side ? changedValue(lifted, change) : null;
    const load = value === null ? lifted.load : { ...lifted.load, value };
    const reps = value === null ? repsThatFollow(set, completed, block) : set.reps;
    if (load === set.load && reps === set.reps) return set;
    return { ...set, load, reps, recordedAtUtc: now, revision: set.revision + 1 };
  });
}

/** Nobody who did 8 is asked for 10 right after, and a new load brings the reps that it was lifted for. */
function repsThatFollow(set: SetEvent, completed: SetEvent, block: PlanBlock): number | null {
  if (set.reps === null || completed.reps === null || block.setPlan || isWodMovement(block)) return set.reps;
  const isNewLoad = loadToKg(set.load) !== loadToKg(completed.load);
  return isNewLoad ? completed.reps : Math.min(set.reps, completed.reps);
}

/** Fewer repetitions than planned were missed by nobody who took more weight for them, and was as strong as the plan has it. */
function isHeavierByChoice(completed: SetEvent, block: PlanBlock): boolean {
  const { load, reps } = completed;
  const [loadKg, liftedKg, plannedKg] = [loadToKg(load), movedKg(completed), block.suggestedLoadKg];
  const [fewest] = block.repRange;
  if (loadKg === null || liftedKg === null || plannedKg === null || reps === null) return false;
  if (loadKg <= plannedKg || reps >= fewest) return false;
  const bodyKg = liftedKg - loadKg;
  return estimateOneRepMax(liftedKg, reps) >= estimateOneRepMax(bodyKg + plannedKg, fewest);
}

const isRegulated = ({ profile, completed, now }: LoggedSet, block: PlanBlock): boolean =>
  !isWodMovement(block) && !completed.painReported && resolveTrainingFormula(profile, now).autoregulateSets;

/** Sets that were planned with another load keep theirs, and so does an arm that has lifted one of its own. */
function setsThatFollow(
  sets: readonly SetEvent[],
  completed: SetEvent,
  block: PlanBlock,
): readonly SetEvent[] {
  const working = setsOfWorkout(sets, completed.sessionId).filter(
    ({ exerciseId, kind }) => exerciseId === completed.exerciseId && kind === 'working',
  );
  const ofSide = (side: SetEvent['side']) => working.filter((set) => set.side === side);
  // An earlier set was put right: what comes next goes on from the last one.
  const isLast = ofSide(completed.side).every(
    (set) => !isDone(set) || set.occurredAtUtc <= completed.occurredAtUtc,
  );
  if (!isLast) return [];
  const plannedKg = (set: SetEvent) => plannedSetLoadKg(block, ofSide(set.side).indexOf(set));
  const liftedKg = plannedKg(completed);
  return working.filter(
    (set) =>
      set.completion === 'planned' &&
      !set.deletedAtUtc &&
      plannedKg(set) === liftedKg &&
      (set.side === completed.side || !ofSide(set.side).some(isDone)),
  );
}

/** A set that is still to do, with the load of another one. */
export function withLoadOf(set: SetEvent, { load: { value, unit, bandId } }: SetEvent): SetEvent {
  const load = { ...set.load, value, unit, bandId };
  return loadToKg(load) === loadToKg(set.load) && bandId === set.load.bandId ? set : { ...set, load };
}

function nextLoad(logged: LoggedSet, block: PlanBlock, next: SetEvent): NextSetChange | null {
  const { completed, incrementsKg, availability = {}, availableLoadsKg = {}, implementWeightsKg } = logged;
  const exercise = exerciseById(completed.exerciseId);
  const loadKg = loadToKg(completed.load);
  if (exercise?.logging !== 'repsLoad' || loadKg === null || completed.reps === null) return null;
  const [mainItem = ''] = exercise.equipmentAlternatives[0] ?? [];
  const [fewest] = block.repRange;
  const place = { incrementsKg, availability, availableLoadsKg };
  const isKettlebell = loadClassOf(exercise, place) === 'kettlebell';
  const isListed = (availableLoadsKg[loadedEquipmentId(exercise, place)] ?? []).length > 0;
  // The next set may ask for more than this one did, as many as it had last time.
  const reps = Math.min(next.reps ?? fewest, fewest);
  const isShort = completed.reps < reps;
  const stepKg = isKettlebell ? KETTLEBELL_STEP_KG : loadStepAtKg(loadKg, exercise, place);
  return autoregulateNextSet({
    completed: { loadKg, reps: completed.reps, rir: completed.rir },
    planned: { loadKg, reps },
    repRange: block.repRange,
    // Whole steps of kilograms would be rounded down once more in pounds.
    incrementKg: isShort && completed.load.unit === 'lb' ? toKg(POUND_STEP, 'lb') : stepKg,
    ...(isListed && { atHand: (kg: number) => roundPlannedLoadKg(kg, exercise, place) }),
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
