import { MS_PER_DAY, PLAN_BUNDLE_DAYS } from '@velmo/contracts';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { prescriptionForAdded } from './swaps';

/** What was lifted in this time was lifted after the plan was made, or the plan would know of it. */
const SINCE_DAYS = 90;
const FIRST_TIME = 'FIRST_TIME_CALIBRATION_SET';

/**
 * The plan with the loads of last time, where it can't know them: for exercises that it still takes for new, and for all in a
 * week that comes again. Without a network it isn't renewed, and would have the user look for the same load once more.
 */
export function withLoggedLoads(
  plan: SessionPlan,
  { id, sets, sessions, profile }: Pick<AppState, 'id' | 'sets' | 'sessions' | 'profile'>,
  now: string,
): SessionPlan {
  const comesAgain = Date.parse(now) - Date.parse(plan.createdAtUtc) >= PLAN_BUNDLE_DAYS * MS_PER_DAY;
  if (!comesAgain && !plan.blocks.some(isNew)) return plan;
  const since = new Date(Date.parse(now) - SINCE_DAYS * MS_PER_DAY).toISOString();
  const events = sets.filter(({ userId, occurredAtUtc }) => userId === id && occurredAtUtc > since);
  /** What was lifted since the plan was made, which knows of all before. Heavy days and light ones have loads of their own. */
  const eventsLike = ({ exerciseId, repRange }: PlanBlock) => {
    const isAlike = (other: PlanBlock) =>
      other.exerciseId === exerciseId && other.repRange.every((reps, end) => reps === repRange[end]);
    const alike = new Set(sessions.filter((each) => each.plan.blocks.some(isAlike)).map((each) => each.id));
    return events.filter(
      ({ sessionId, occurredAtUtc }) => alike.has(sessionId) && occurredAtUtc > plan.createdAtUtc,
    );
  };
  return {
    ...plan,
    blocks: plan.blocks.map((block) => {
      const { exerciseId, repRange, reasons } = block;
      const known = isNew(block) ? events : comesAgain && !block.setPlan ? eventsLike(block) : [];
      const suggestion = prescriptionForAdded({ profile }, { exerciseId, events: known, now, repRange });
      if (!suggestion || suggestion.loadKg === block.suggestedLoadKg) return block;
      return {
        ...block,
        suggestedLoadKg: suggestion.loadKg,
        loadSuggestion: suggestion,
        reasons: reasons.filter(({ code }) => code !== FIRST_TIME),
      };
    }),
  };
}

const isNew = ({ reasons }: PlanBlock): boolean => reasons.some(({ code }) => code === FIRST_TIME);
