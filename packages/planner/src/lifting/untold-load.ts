import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { repsThatTell, worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import { cycleOn, type Demand } from './demand';
import type { Dose } from './dose';
import { isAlwaysCareful, MOST_RISE } from './heavier-load';
import { pastSessions } from './past-sessions';
import { isSought } from './sought-load';
import { loadRatio } from './strength';

/** Who has told of their effort lately goes on by that. */
const SESSIONS_THAT_TELL = 3;

/**
 * Whether nobody knows how far somebody's load is from their strength, since they log just what is asked for and never tell how
 * hard it was. Then a first set with more reps is to find it: as long as such sets go, and once in each cycle of weeks.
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
  const hasJustRisen = last.isRaised && last.openedWith >= repsThatTell(repRange);
  const cycleAt = (instant: string) => cycleOn(instant.slice(0, 10), demand.formula.mesocycleWeeks).cycle;
  const isNewCycle = cycleAt(new Date(last.atMs).toISOString()) !== cycleAt(today.date);
  const wasShort = last.firstReps < (last.askedReps ?? 0);
  const isDue = isNewCycle && !wasShort && sessions.length >= SESSIONS_THAT_TELL;
  return isSought(sessions, repRange, exercise, today) || hasJustRisen || isDue;
}
