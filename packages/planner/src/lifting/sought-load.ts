import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import type { PastSession } from './past-sessions';

/** What "too easy" stands for. */
const RIR_OF_EASY = 4;
export const isEasy = ({ rir }: PastSession): boolean => (rir ?? 0) >= RIR_OF_EASY;

/**
 * Whether all sessions with an exercise so far were easy: then somebody's load is still sought, and may lie far off. Who tells
 * nothing stopped each set at the most that it asks for. What works a sore area is to stay easy.
 */
export function isSought(
  sessions: readonly PastSession[],
  [, high]: readonly [number, number],
  exercise: ExerciseRecord,
  { profile }: Pick<Today, 'profile'>,
): boolean {
  const wasEasy = (session: PastSession) =>
    !session.isImported &&
    (session.rir === null ? session.isEven && session.fewestReps >= high : isEasy(session));
  return (
    exercise.loadSemantics !== 'assistance' && !worksSoreArea(exercise, profile) && sessions.every(wasEasy)
  );
}
