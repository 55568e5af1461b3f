import { type EquipmentProfile, remembered } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  deloadWeekActive,
  type PlanBlock,
  type PlanBundleDay,
  roundPlannedLoadKg,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withBlocks } from '../session-plan/plan-blocks';
import { isWodMovement } from '../session-plan/wod-rows';
import { isLight } from './is-light';

const LIGHTER_WEEK_CODE = 'PERIODIZATION_DELOAD_WEEK';
const SETS_SHARE = 0.5;
const LOAD_SHARE = 0.9;
const REPS_LEFT = 4;

/**
 * The planned day of who has begun a lighter week since its plan came, as the next plan will have it. That comes a moment
 * later, and without a network not at all.
 */
export function lighterDay(state: AppState, day: PlanBundleDay, now: string, isOld: boolean): PlanBundleDay {
  return isOld && deloadWeekActive(state.profile, now) ? lightened(day, state.equipment) : day;
}

const lightened = remembered((day: PlanBundleDay, place: EquipmentProfile): PlanBundleDay => {
  const { decision } = day;
  if (decision.kind !== 'workout' || isLight(decision.plan)) return day;
  const { plan, reasons } = decision;
  if (reasons.some(({ code }) => code === LIGHTER_WEEK_CODE)) return day;
  const blocks = plan.blocks.map((block) => (isOfProgram(block) ? block : lightenedBlock(block, place)));
  // A week of its own is no part of a longer cycle.
  const told = { code: LIGHTER_WEEK_CODE, args: { week: 1, weeks: 1 } };
  return { ...day, decision: { ...decision, plan: withBlocks(plan, blocks), reasons: [told, ...reasons] } };
});

/** Extras are easy as they are, and whoever follows the sets of a program goes by those. */
const isOfProgram = (block: PlanBlock): boolean =>
  (block.role ?? 'main') !== 'main' || block.setPlan !== undefined || isWodMovement(block);

function lightenedBlock(block: PlanBlock, place: EquipmentProfile): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  const { sets: usualSets, suggestedLoadKg: usualKg, loadSuggestion, estimatedSeconds } = block;
  const sets = Math.ceil(usualSets * SETS_SHARE);
  // Less help would make it harder.
  const isLifted = exercise && takesExternalLoad(exercise) && exercise.loadSemantics !== 'assistance';
  const loadKg =
    isLifted && usualKg !== null ? roundPlannedLoadKg(usualKg * LOAD_SHARE, exercise, place) : usualKg;
  return {
    ...block,
    sets,
    targetRir: Math.max(REPS_LEFT, block.targetRir),
    suggestedLoadKg: loadKg,
    ...(loadSuggestion && { loadSuggestion: { ...loadSuggestion, loadKg } }),
    estimatedSeconds: Math.round((estimatedSeconds * sets) / usualSets),
  };
}
