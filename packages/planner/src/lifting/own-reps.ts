import { MS_PER_DAY } from '@velmo/contracts';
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

/** What can't be made lighter begins with as many as go, if those are few. */
const FEW_REPS = 6;
const FEWEST_REPS = 3;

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
  const low = fewestReps < FEW_REPS ? Math.min(repRange[0], Math.max(FEWEST_REPS, fewestReps)) : repRange[0];
  const range = isFull
    ? ([Math.min(repRange[1], MOST_REPS - EXTRA_REPS), MOST_REPS] as const)
    : ([low, repRange[1]] as const);
  const done = { firstReps: last[0].reps ?? 0, fewestReps, atMs, rir: fewestLeft(last.map(setRir)) };
  return {
    repRange: oneMoreRep(range, done, targetRir, demand),
    reason: fewestReps < MOST_REPS ? reason : { code: 'TRY_HARDER_VARIATION' },
  };
}
