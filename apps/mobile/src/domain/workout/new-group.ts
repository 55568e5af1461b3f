import { exerciseById } from '@velmo/exercise-catalog';
import type { ExerciseGroup, SessionPlan } from '@velmo/training-engine';

export type GroupKind = ExerciseGroup['kind'];

/** How many exercises a group may tie together. */
export const GROUP_SIZES: Readonly<Record<GroupKind, number>> = Object.freeze({ superset: 2, circuit: 6 });

const LONGEST_TRANSITION_SECONDS = 120;
const LONGEST_ROUND_REST_SECONDS = 600;

/** The exercises of a workout that can be done in rounds: its lifts, without warm-up and cardio. */
export const groupableExercises = ({ blocks }: Pick<SessionPlan, 'blocks'>): string[] =>
  blocks
    .filter(
      ({ role = 'main', exerciseId }) => role === 'main' && exerciseById(exerciseId)?.modality !== 'cardio',
    )
    .map(({ exerciseId }) => exerciseId);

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
