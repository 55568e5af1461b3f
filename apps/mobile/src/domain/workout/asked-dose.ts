import type { SetEvent } from '@velmo/contracts';
import { loadToKg, type PlanBlock, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isDone } from '../basics/log/workout-sets';
import { isWodMovement } from '../training/session-plan/wod-rows';
import { WorkoutPast } from './live/workout-past';
import { setsToBegin } from './start-workout';
import { type ToldReasons, toldReasons } from './told-reasons';

/**
 * An exercise with the load and the reps that its sets ask for: they follow what was done, and leave the planned range behind.
 * Those with a plan each are told by their first.
 */
export function blockAsAsked(block: PlanBlock, sets: readonly SetEvent[]): PlanBlock {
  const work = sets.filter(({ exerciseId, kind }) => exerciseId === block.exerciseId && kind !== 'warmup');
  const open = work.filter(({ completion }) => completion === 'planned');
  const told = open.length > 0 ? open : work.filter(isDone);
  const now = open[0] ?? told.at(-1);
  if (block.setPlan || isWodMovement(block) || !now) return block;
  const reps = told.flatMap((set) => (loadToKg(set.load) === loadToKg(now.load) ? (set.reps ?? []) : []));
  return {
    ...block,
    suggestedLoadKg: loadToKg(now.load) || block.suggestedLoadKg,
    repRange: reps.length > 0 ? [Math.min(...reps), Math.max(...reps)] : block.repRange,
  };
}

export type AskedBlock = PlanBlock & Pick<ToldReasons, 'ofLess'>;

/** The same for an exercise that may come into a plan. */
export const blockToBegin = (
  block: PlanBlock,
  plan: SessionPlan,
  state: Parameters<typeof planAsAsked>[1],
  now: string,
): PlanBlock => planAsAsked({ ...plan, blocks: [block] }, state, now).blocks[0] ?? block;

/** A plan with what its sets would ask for if it were begun now, so that a preview promises and says the same. */
export function planAsAsked(
  plan: SessionPlan,
  state: Pick<AppState, 'equipment' | 'id' | 'sessions' | 'sets' | 'unit'>,
  now: string,
): SessionPlan & { readonly blocks: AskedBlock[] } {
  let count = 0;
  const newId = () => `${count++}`;
  const sets = setsToBegin(plan, state, { sessionId: '', now, newId });
  const past = new WorkoutPast(state.sets, '', now);
  const blocks = plan.blocks.map((block) => {
    const own = sets.filter(({ exerciseId }) => exerciseId === block.exerciseId);
    const { reasons, ofLess } = toldReasons(block, own, past.of(block.exerciseId));
    return { ...blockAsAsked(block, sets), reasons: [...reasons], ofLess };
  });
  return { ...plan, blocks };
}
