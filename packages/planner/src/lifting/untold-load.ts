import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { repsThatTell, worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import { isAlwaysCareful, MOST_RISE } from './heavier-load';
import { type PastSession, pastSessions } from './past-sessions';
import { loadRatio } from './strength';

/** Who has told of their effort lately goes on by that. */
const SESSIONS_THAT_TELL = 3;

/**
 * Whether a load is still to be found for somebody who logs just what is asked for and never tells how hard it was: so far they
 * have done all reps of each first set, or the last one led to a heavier load at once.
 */
export function isUntold(
  exercise: ExerciseRecord,
  { repDay, repRange }: Dose,
  kg: number,
  today: Today,
  demand: Demand,
): boolean {
  const isSpared =
    repDay !== undefined ||
    exercise.loadSemantics === 'assistance' ||
    demand.isBack ||
    demand.isLightOn(today.asksAt) ||
    isAlwaysCareful(demand) ||
    worksSoreArea(exercise, today.profile);
  const sessions = isSpared ? [] : pastSessions(exercise, today, demand);
  const [last] = sessions;
  const isTold = sessions
    .slice(0, SESSIONS_THAT_TELL)
    .some(({ rir, isImported }) => rir !== null || isImported);
  // A great step shows enough by itself.
  if (!last || isTold || loadRatio(last.kg, kg, exercise) > 1 + MOST_RISE) return false;
  const hasGone = ({ openedWith }: PastSession) => openedWith >= repsThatTell(repRange);
  return hasGone(last) && (last.isRaised || sessions.every(hasGone));
}
