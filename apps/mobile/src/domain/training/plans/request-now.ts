import { remembered } from '@velmo/contracts';
import { soundRequest } from '@velmo/planner';
import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { type PlanOptions, planVariant } from './plan-cache';
import { planBundleRequest } from './plan-request';
import { plannerInputForState } from './planner-input';

/** What somebody wants a day's plan to be. */
export type DayWish = {
  readonly options?: PlanOptions;
  /** Train today, whatever the plan says. */
  readonly force?: boolean;
  /** How often the user asked for another plan. */
  readonly generation?: number;
};

/** What the server would be told. */
export function requestFor(
  state: AppState,
  now: string,
  { force = false, options, generation }: DayWish = {},
  previousPlans: readonly SessionPlan[] = [],
) {
  const input = plannerInputForState(state, now, force, options, previousPlans);
  const variant = planVariant(force, options, generation);
  return soundRequest(planBundleRequest(input, { state, ownerId: state.id, variant, previousPlans }));
}

/** The same for what the program makes by itself. */
export const requestNow = remembered((state: AppState, now: string) => requestFor(state, now));
