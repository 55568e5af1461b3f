import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { ExerciseGroup, WorkoutSession } from '@velmo/training-engine';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { isPlanned } from './live/workout-edit';

export type GroupKind = ExerciseGroup['kind'];

/** How many exercises a group may tie together. */
export const GROUP_SIZES: Readonly<Record<GroupKind, number>> = Object.freeze({ superset: 2, circuit: 6 });

const LONGEST_TRANSITION_SECONDS = 120;
const LONGEST_ROUND_REST_SECONDS = 600;

/** The exercises of a workout that can be done in rounds: its lifts that aren't done yet, without warm-up and cardio. */
export function groupableExercises(
  { id, plan }: Pick<WorkoutSession, 'id' | 'plan'>,
  log: readonly SetEvent[],
): string[] {
  const sets = setsOfWorkout(log, id);
  const begun = new Set(sets.map(({ exerciseId }) => exerciseId));
  const open = new Set(sets.filter(isPlanned).map(({ exerciseId }) => exerciseId));
  return plan.blocks
    .filter(
      ({ role = 'main', exerciseId }) => role === 'main' && exerciseById(exerciseId)?.modality !== 'cardio',
    )
    .map(({ exerciseId }) => exerciseId)
    .filter((exerciseId) => open.has(exerciseId) || !begun.has(exerciseId));
}

/** What the user has chosen, with the rests as typed. Nothing when it makes no group. */
export function newGroup(
  id: string,
  kind: GroupKind,
  exerciseIds: readonly string[],
  transition: string,
  roundRest: string,
): ExerciseGroup | undefined {
  const [transitionSeconds, roundRestSeconds] = [secondsOf(transition), secondsOf(roundRest)];
  const isSized = exerciseIds.length >= 2 && exerciseIds.length <= GROUP_SIZES[kind];
  const isTimed =
    transitionSeconds <= LONGEST_TRANSITION_SECONDS && roundRestSeconds <= LONGEST_ROUND_REST_SECONDS;
  return isSized && isTimed
    ? { id, kind, exerciseIds: [...exerciseIds], transitionSeconds, roundRestSeconds }
    : undefined;
}

/** NaN for what is no whole number. */
const secondsOf = (typed: string): number => (/^\d+$/.test(typed) ? Number(typed) : Number.NaN);
