import { remembered } from '@velmo/contracts';
import { soundRequest } from '@velmo/planner';
import type { AppState } from '../../../state/app-state';
import { planBundleRequest } from './plan-request';
import { plannerInputForState } from './planner-input';

/** What the server would be told now. */
export const requestNow = remembered((state: AppState, now: string) => {
  const input = plannerInputForState(state, now);
  return soundRequest(planBundleRequest(input, { state, ownerId: state.id, variant: '', previousPlans: [] }));
});
