import { MS_PER_DAY } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { ReasonToken } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import { EXTRA_REPS, MOST_REPS } from './heavier-load';
import { lastSets } from './past-sessions';

const BREAK_DAYS = 21;

/** Nothing can be added to one's own body: more reps once every set reached the top, and then a harder exercise. */
export function ownReps(
  exercise: ExerciseRecord,
  { repRange }: Dose,
  today: Today,
  demand: Demand,
): { readonly repRange: [number, number]; readonly reason?: ReasonToken } {
  const last = lastSets(exercise, today, demand);
  if (!last[0]) return { repRange };
  const usual = { repRange, reason: { code: 'BODYWEIGHT_REPS_PROGRESSION' } };
  const reps = Math.min(...last.map((set) => set.reps ?? 0));
  const daysAgo = (Date.parse(today.now) - Date.parse(last[0].occurredAtUtc)) / MS_PER_DAY;
  if (daysAgo > BREAK_DAYS || reps < repRange[1] || demand.isLightOn(today.now)) return usual;
  return {
    repRange: [Math.min(repRange[1], MOST_REPS - EXTRA_REPS), MOST_REPS],
    reason: reps < MOST_REPS ? usual.reason : { code: 'TRY_HARDER_VARIATION' },
  };
}
