import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { RIR_OF_CAREFUL, worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import type { PastSession } from './past-sessions';
import { hasDoneAll } from './reps-next-time';

/** Reps left beyond the planned reserve, by how many workouts before with the same load didn't come to an end either. */
const SPARE = [0, 2, 5, 10, 16, 23] as const;
export const spareAfter = (times: number): number => SPARE[Math.min(SPARE.length - 1, times)] ?? 0;

/**
 * The sessions of who tells nothing, with what they must have left: whoever has never missed a rep of what was asked for has
 * not met their end yet, and the longer this goes on, the further away it is.
 */
export function withUntoldReserve(
  sessions: readonly PastSession[],
  exercise: ExerciseRecord,
  { repDay, targetRir }: Dose,
  today: Today,
  demand: Demand,
): readonly PastSession[] {
  const isSpared =
    repDay !== undefined ||
    exercise.loadSemantics === 'assistance' ||
    targetRir >= RIR_OF_CAREFUL ||
    demand.isBack ||
    demand.isLightOn(today.asksAt) ||
    worksSoreArea(exercise, today.profile);
  if (isSpared || !sessions.every(wentOn)) return sessions;
  const hasRisen = sessions.some(({ kg }) => kg !== sessions[0]?.kg);
  return sessions.map((session, place) => {
    const before = sessions.slice(place + 1).filter(({ kg }) => kg === session.kg).length;
    const spare = spareAfter(before + Number(hasRisen));
    return spare > 0 ? { ...session, rir: targetRir + spare } : session;
  });
}

/** A load that was raised on the way was too light as well. */
const wentOn = (session: PastSession): boolean =>
  session.rir === null &&
  !session.isImported &&
  !session.isGivenUp &&
  (session.isRaised || hasDoneAll(session));
