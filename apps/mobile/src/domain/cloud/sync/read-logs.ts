import { EXERCISES } from '@velmo/exercise-catalog';
import { normalizeSetEvent } from '@velmo/training-engine';
import { mealEntity, setEntity, supplementEntity } from '../entities';
import type { Contents } from '../snapshots';
import type { Merging } from './open-state';

const exerciseIds: ReadonlySet<string> = new Set(EXERCISES.map(({ id }) => id));

export function readWorkout(
  entityId: string,
  { payload, snapshot: session }: Contents['workout'],
): Merging | undefined {
  const { id, plan, startedAt, finishedAt, status } = session;
  const isSame =
    id === entityId &&
    plan.id === entityId &&
    startedAt === payload.startedAt &&
    finishedAt === payload.completedAt &&
    status === payload.status;
  if (!isSame || !plan.blocks.every(({ exerciseId }) => exerciseIds.has(exerciseId))) return undefined;
  return (state) => {
    state.putWorkout(session);
    return true;
  };
}

export function readSet(entityId: string, { payload, snapshot }: Contents['set']): Merging | undefined {
  const { correctionHistory = [], ...set } = snapshot;
  const isSame =
    set.id === entityId &&
    set.sessionId === payload.workoutId &&
    set.exerciseId === payload.exerciseId &&
    set.side === payload.side &&
    set.reps === payload.reps &&
    set.durationSeconds === payload.durationSeconds &&
    set.rir === payload.rir;
  const { payload: own } = setEntity(set, NO_CORRECTIONS);
  const isProjected = tellsOf(payload, own, ['loadMode', 'loadKg', 'setType', 'occurredAt']);
  // The clock of the phone that logged it may be ahead, and that must not hold up whatever comes after it.
  if (!isSame || !isProjected || !normalizeSetEvent(set, { now: set.occurredAtUtc }).ok) return undefined;
  return (state) => {
    // Its workout was deleted, here or elsewhere.
    if (!state.hasWorkout(set.sessionId)) return false;
    state.putSet(set, correctionHistory);
    return true;
  };
}

const NO_CORRECTIONS = new Map();

export function readMeal(
  entityId: string,
  { payload, snapshot: meal }: Contents['food_log'],
): Merging | undefined {
  const { payload: own } = mealEntity(meal);
  const isProjected = tellsOf(payload, own, ['foodId', 'grams', 'kcal', 'proteinG', 'carbsG', 'fatG']);
  if (meal.id !== entityId || meal.occurredAt !== payload.loggedAt || !isProjected) return undefined;
  return (state) => {
    state.putMeal(meal);
    return true;
  };
}

export function readSupplementLog(
  entityId: string,
  { payload, snapshot: log }: Contents['supplement_log'],
): Merging | undefined {
  const { payload: own } = supplementEntity(log);
  const isProjected = tellsOf(payload, own, ['supplementId', 'localDay', 'units', 'takenAt']);
  if (log.id !== entityId || !isProjected) return undefined;
  return (state) => {
    state.putSupplementLog(log);
    return true;
  };
}

/** Whether a payload says of its snapshot what this phone would. */
const tellsOf = <Payload extends object>(payload: Payload, own: object, keys: readonly (keyof Payload)[]) =>
  keys.every((key) => (own as Payload)[key] === payload[key]);
