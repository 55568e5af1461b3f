import type { TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  isBarredByInjury,
  isBarredInPregnancy,
  type PlanBlock,
  type ReasonToken,
  remembered,
  type SessionPlan,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isPregnant } from '../body/pregnancy';
import { swapFromAlternative, withBlocks, withoutBlockAt } from '../session-plan/plan-blocks';
import { bodyToday } from './body-today';
import type { BlockAlternative, PlanBundleDay, PlanDecision } from './plan-bundle';

/**
 * A planned day without what would do harm now. The plan on this phone may be older than a pain, an injury or a
 * pregnancy, and without a network no other one comes.
 */
export function sparedDay(state: AppState, day: PlanBundleDay, now: string): PlanBundleDay {
  // What begins within the hour counts from its beginning.
  const hourEnd = `${new Date(now).toISOString().slice(0, 13)}:59:59.999Z`;
  return spared(day, bodyToday(state, now), hourEnd, isPregnant(state));
}

/** Whether an exercise would do harm now. */
export const isHarmful = (state: AppState, exerciseId: string, now: string): boolean =>
  harms(exerciseId, bodyToday(state, now), now, isPregnant(state));

function harms(exerciseId: string, body: TrainingProfile, now: string, isWithChild: boolean): boolean {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return false;
  return isBarredByInjury(exercise, body, now) || (isWithChild && isBarredInPregnancy(exercise));
}

const spared = remembered(
  (day: PlanBundleDay, body: TrainingProfile, now: string, isWithChild: boolean): PlanBundleDay => {
    const isOut = (id: string) => harms(id, body, now, isWithChild);
    const decision = sparedDecision(day, isOut, isWithChild);
    const sessions = day.sessions?.flatMap((session) => {
      const plan = sparedPlan(session.plan, [], isOut);
      return plan === session.plan ? [session] : plan.blocks.length > 0 ? [{ ...session, plan }] : [];
    });
    const isSame =
      decision === day.decision && (sessions?.every((each, place) => each === day.sessions?.[place]) ?? true);
    return isSame ? day : { ...day, decision, ...(sessions && { sessions }) };
  },
);

function sparedDecision(
  { decision, alternatives }: PlanBundleDay,
  isOut: (exerciseId: string) => boolean,
  isWithChild: boolean,
): PlanDecision {
  if (decision.kind !== 'workout') return decision;
  const plan = sparedPlan(decision.plan, alternatives, isOut);
  if (plan === decision.plan && !isWithChild) return decision;
  const told: ReasonToken = { code: isWithChild ? 'PREGNANCY_CARE' : 'PAIN_MOVEMENT_EXCLUDED' };
  const reasons = [told, ...decision.reasons.filter(({ code }) => code !== told.code)];
  if (!plan.blocks.some(isMain)) return { kind: 'rest', options: [], reasons, reconsiderAfter: null };
  return { ...decision, reasons, plan: isWithChild ? withHeldLoads(plan) : plan };
}

/** Each exercise that would do harm makes room for one that doesn't, or goes. */
function sparedPlan(
  plan: SessionPlan,
  alternatives: readonly (readonly BlockAlternative[])[],
  isOut: (exerciseId: string) => boolean,
): SessionPlan {
  return plan.blocks.reduce((left, { exerciseId }, place) => {
    if (!isOut(exerciseId)) return left;
    const index = left.blocks.findIndex((block) => block.exerciseId === exerciseId);
    const isPlanned = (id: string) => left.blocks.some((block) => block.exerciseId === id);
    const other = alternatives[place]?.find((each) => !isOut(each.exerciseId) && !isPlanned(each.exerciseId));
    return other ? swapFromAlternative(left, index, other).plan : withoutBlockAt(left, index);
  }, plan);
}

const isMain = ({ role = 'main' }: PlanBlock): boolean => role === 'main';

/** No load is higher than the one of last time. */
const withHeldLoads = (plan: SessionPlan): SessionPlan => withBlocks(plan, plan.blocks.map(withHeldLoad));

function withHeldLoad(block: PlanBlock): PlanBlock {
  const { loadSuggestion: suggestion } = block;
  const lastKg = suggestion?.basis.referenceLoadKg ?? null;
  if (!suggestion || lastKg === null || suggestion.loadKg === null) return block;
  // Less help makes an exercise harder.
  const isHarder =
    suggestion.loadSemantics === 'assistance' ? suggestion.loadKg < lastKg : suggestion.loadKg > lastKg;
  if (!isHarder) return block;
  return { ...block, suggestedLoadKg: lastKg, loadSuggestion: { ...suggestion, loadKg: lastKg } };
}
