import { clamp, MS_PER_DAY } from '@velmo/contracts';
import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import { type ReasonToken, setRir } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import { EXTRA_REPS, MOST_REPS } from './heavier-load';
import { oneMoreRep } from './one-more-rep';
import { slowReps } from './outgrown';
import { fewestLeft, lastSets } from './past-sessions';
import { BREAK_DAYS } from './time-away';

/** What can't be made lighter goes on with as many as went, if those are few, and some more at the best. */
const FEWEST_REPS = [3, 4] as const;
const SPREAD = 6;

const SLOWLY: ReasonToken = { code: 'CALI_SLOW_LOWERING' };

/** Nothing can be added to one's own body: more reps once every set reached the top, and then a harder exercise. */
export function ownReps(
  exercise: ExerciseRecord,
  { repRange, targetRir }: Dose,
  today: Today,
  demand: Demand,
): { readonly repRange: [number, number]; readonly reason?: ReasonToken } {
  const isLowering = ladderStepOf(exercise.id)?.step.type === 'eccentric';
  const last = lastSets(exercise, today, demand);
  if (!last[0]) return isLowering ? { repRange, reason: SLOWLY } : { repRange };
  const reason = isLowering ? SLOWLY : { code: 'BODYWEIGHT_REPS_PROGRESSION' };
  const atMs = Date.parse(last[0].occurredAtUtc);
  const daysAgo = (Date.parse(today.now) - atMs) / MS_PER_DAY;
  if (daysAgo > BREAK_DAYS || demand.isLightOn(today.now)) return { repRange, reason };
  if (slowReps(exercise, today, demand) === 'begin') return { repRange };
  const fewestReps = Math.min(...last.map((set) => set.reps ?? 0));
  // Who can lower themselves so often is ready for whole reps.
  const isFull = fewestReps >= repRange[1] && !isLowering;
  const isShort = fewestReps < repRange[0] && !isLowering;
  const range = isFull
    ? ([Math.min(repRange[1], MOST_REPS - EXTRA_REPS), MOST_REPS] as const)
    : ([isShort ? clamp(fewestReps, ...FEWEST_REPS) : repRange[0], repRange[1]] as const);
  const done = { firstReps: last[0].reps ?? 0, fewestReps, atMs, rir: fewestLeft(last.map(setRir)) };
  const [from, to] = oneMoreRep(range, done, targetRir, demand);
  return {
    repRange: [from, isShort ? Math.min(to, Math.max(repRange[0], from + SPREAD)) : to],
    reason: fewestReps < MOST_REPS ? reason : { code: 'TRY_HARDER_VARIATION' },
  };
}
