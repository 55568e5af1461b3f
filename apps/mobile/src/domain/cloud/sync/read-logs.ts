import { entityPayloadSchemas } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { normalizeSetEvent } from '@velmo/training-engine';
import { mealEntity, setEntity } from '../entities';
import { snapshotFor } from '../snapshots';
import type { Merging } from './open-state';

const exerciseIds: ReadonlySet<string> = new Set(EXERCISES.map(({ id }) => id));

export function readWorkout(entityId: string, value: unknown): Merging {
  const payload = entityPayloadSchemas.workout.parse(value);
  const session = snapshotFor('workout', payload);
  const { id, plan, startedAt, finishedAt, status } = session;
  const isSame =
    id === entityId &&
    plan.id === entityId &&
    startedAt === payload.startedAt &&
    finishedAt === payload.completedAt &&
    status === payload.status;
  if (!isSame) throw new Error('Workout snapshot disagrees with validated record');
  if (!plan.blocks.every(({ exerciseId }) => exerciseIds.has(exerciseId))) {
    throw new Error('Cloud exercise catalog is unsupported');
  }
  return (state) => {
    state.putWorkout(session);
    return true;
  };
}

export function readSet(entityId: string, value: unknown): Merging {
  const payload = entityPayloadSchemas.set.parse(value);
  const { correctionHistory = [], ...set } = snapshotFor('set', payload);
  const isSame =
    set.id === entityId &&
    set.sessionId === payload.workoutId &&
    set.exerciseId === payload.exerciseId &&
    set.side === payload.side &&
    set.reps === payload.reps &&
    set.durationSeconds === payload.durationSeconds &&
    set.rir === payload.rir;
  if (!isSame) throw new Error('Set snapshot disagrees with validated record');

  const projected = setEntity(set, NO_CORRECTIONS).payload as typeof payload;
  const isProjected = (['loadMode', 'loadKg', 'setType', 'occurredAt'] as const).every(
    (key) => projected[key] === payload[key],
  );
  if (!isProjected) throw new Error('Set load projection disagrees with snapshot');
  // The clock of the phone that logged it may be ahead, and that must not hold up whatever comes after it.
  const now = [new Date().toISOString(), set.recordedAtUtc, set.occurredAtUtc].sort().at(-1) ?? '';
  if (!normalizeSetEvent(set, { now }).ok) {
    throw new Error('Cloud set snapshot validation failed');
  }
  return (state) => {
    // Its workout was deleted, here or elsewhere.
    if (!state.hasWorkout(set.sessionId)) return false;
    state.putSet(set, correctionHistory);
    return true;
  };
}

const NO_CORRECTIONS = new Map();

export function readMeal(entityId: string, value: unknown): Merging {
  const payload = entityPayloadSchemas.food_log.parse(value);
  const meal = snapshotFor('food_log', payload);
  if (meal.id !== entityId || meal.occurredAt !== payload.loggedAt) {
    throw new Error('Food snapshot disagrees with validated record');
  }
  const projected = mealEntity(meal).payload as typeof payload;
  const isProjected = (['foodId', 'grams', 'kcal', 'proteinG', 'carbsG', 'fatG'] as const).every(
    (key) => projected[key] === payload[key],
  );
  if (!isProjected) throw new Error('Food nutrient projection disagrees with snapshot');
  return (state) => {
    state.putMeal(meal);
    return true;
  };
}
