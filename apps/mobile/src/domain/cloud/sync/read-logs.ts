import { EXERCISES } from '@velmo/exercise-catalog';
import { normalizeSetEvent } from '@velmo/training-engine';
import { mealEntity, setEntity } from '../entities';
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
  const projected = setEntity(set, NO_CORRECTIONS).payload as typeof payload;
  const isProjected = (['loadMode', 'loadKg', 'setType', 'occurredAt'] as const).every(
    (key) => projected[key] === payload[key],
  );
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
  const projected = mealEntity(meal).payload as typeof payload;
  const isProjected = (['foodId', 'grams', 'kcal', 'proteinG', 'carbsG', 'fatG'] as const).every(
    (key) => projected[key] === payload[key],
  );
  if (meal.id !== entityId || meal.occurredAt !== payload.loggedAt || !isProjected) return undefined;
  return (state) => {
    state.putMeal(meal);
    return true;
  };
}
