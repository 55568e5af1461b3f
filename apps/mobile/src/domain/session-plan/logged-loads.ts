import { MS_PER_DAY } from '@velmo/contracts';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { prescriptionForAdded } from './swaps';

/** What was lifted in this time was lifted after the plan was made, or the plan would know of it. */
const SINCE_DAYS = 90;
const FIRST_TIME = 'FIRST_TIME_CALIBRATION_SET';

/**
 * The plan with the loads of last time for exercises that it still takes for new. Without a network the week's plan isn't
 * renewed, and would have the user look for the same load again.
 */
export function withLoggedLoads(
  plan: SessionPlan,
  { id, sets, profile }: Pick<AppState, 'id' | 'sets' | 'profile'>,
  now: string,
): SessionPlan {
  const isNew = ({ reasons }: PlanBlock) => reasons.some(({ code }) => code === FIRST_TIME);
  if (!plan.blocks.some(isNew)) return plan;
  const since = new Date(Date.parse(now) - SINCE_DAYS * MS_PER_DAY).toISOString();
  const events = sets.filter(({ userId, occurredAtUtc }) => userId === id && occurredAtUtc > since);
  return {
    ...plan,
    blocks: plan.blocks.map((block) => {
      const { exerciseId, repRange, reasons } = block;
      const suggestion = isNew(block)
        ? prescriptionForAdded({ profile }, { exerciseId, events, now, repRange })
        : null;
      return suggestion
        ? {
            ...block,
            suggestedLoadKg: suggestion.loadKg,
            loadSuggestion: suggestion,
            reasons: reasons.filter(({ code }) => code !== FIRST_TIME),
          }
        : block;
    }),
  };
}
