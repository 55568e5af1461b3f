import { remembered, resolveTrainingStyle, type TrainingStyle } from '@velmo/contracts';
import { exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { localDay } from '@velmo/localisation';
import {
  isBigLift,
  type PlanBlock,
  type PlanBundleDay,
  type ReasonToken,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { chosenAnswers, freshFeedback } from '../../person/health/check-in';
import { isWodMovement } from '../session-plan/wod-rows';

/** What a plan says that knows how somebody feels. */
const TOLD_CODES: readonly string[] = [
  'LOW_ENERGY_EXTRA_RESERVE',
  'POOR_SLEEP_EXTRA_RESERVE',
  'POOR_SLEEP_STREAK_REDUCED_DOSE',
  'PL_LOW_ENERGY_DAY',
];

/**
 * The planned day of who has just said that they are tired, as the next plan will have it: the big lifts end a rep earlier. It
 * comes a moment later, and without a network not at all.
 */
export function easedDay(state: AppState, day: PlanBundleDay, now: string): PlanBundleDay {
  const { feedbackReportedAtUtc: told, timezone } = state;
  if (told === undefined) return day;
  // A screen asks with the time at which it began to show the plan.
  const askedAt = told > now ? told : now;
  const isTired =
    localDay(told, timezone) === localDay(now, timezone) && freshFeedback(state, askedAt)?.energy === 'low';
  const own = isTired ? eased(day, STYLES_ON_LADDERS.includes(resolveTrainingStyle(state.profile))) : day;
  return chosenAnswers(state, askedAt).energy === 'low' ? own : untold(own);
}

/** Who was tired yesterday evening still has an easier plan, but reads nothing of how they feel today. */
const untold = remembered((day: PlanBundleDay): PlanBundleDay => {
  const { decision } = day;
  if (decision.kind !== 'workout') return day;
  const reasons = decision.reasons.filter(({ code }) => !LOW_ENERGY_CODES.includes(code));
  if (reasons.length === decision.reasons.length) return day;
  const { plan } = decision;
  const isEasedElse = reasons.some(({ code }) => OF_A_DAY.includes(code));
  const untoldReason = (reason: ReasonToken) =>
    reason.code === 'HEAVY_LIFT_EASED_TODAY' ? { code: EASED_UNTOLD } : reason;
  const blocks = isEasedElse
    ? plan.blocks
    : plan.blocks.map((block) => ({ ...block, reasons: block.reasons.map(untoldReason) }));
  return { ...day, decision: { ...decision, plan: { ...plan, blocks }, reasons } };
});

const LOW_ENERGY_CODES: readonly string[] = ['LOW_ENERGY_EXTRA_RESERVE', 'PL_LOW_ENERGY_DAY'];
/** It has no text. On other days it still tells that the lift is harder then. */
const EASED_UNTOLD = 'HEAVY_LIFT_EASED';

/** A step of a ladder says itself how hard it is. */
const STYLES_ON_LADDERS: readonly TrainingStyle[] = ['calisthenics', 'hybrid_calisthenics'];

const eased = remembered((day: PlanBundleDay, isOnLadders: boolean): PlanBundleDay => {
  const { decision } = day;
  if (decision.kind !== 'workout' || decision.reasons.some(({ code }) => TOLD_CODES.includes(code))) {
    return day;
  }
  const { plan } = decision;
  const isStep = ({ exerciseId }: PlanBlock) => isOnLadders && ladderStepOf(exerciseId) !== undefined;
  const blocks = plan.blocks.map((block) => (isHeavy(block) && !isStep(block) ? easedBlock(block) : block));
  if (blocks.every((block, place) => block === plan.blocks[place])) return day;
  const reasons = [...decision.reasons, { code: 'LOW_ENERGY_EXTRA_RESERVE' }];
  return { ...day, decision: { ...decision, plan: { ...plan, blocks }, reasons } };
});

/** For such a day alone the big lifts end a rep earlier. */
const OF_A_DAY: readonly string[] = [
  'LOW_ENERGY_EXTRA_RESERVE',
  'POOR_SLEEP_EXTRA_RESERVE',
  'CYCLE_SYMPTOMS_EXTRA_RESERVE',
  'HEAVY_LIFT_EASED_TODAY',
  EASED_UNTOLD,
];

const isLasting = ({ code }: ReasonToken): boolean => !OF_A_DAY.includes(code);

/** A workout that comes on another day than it was planned for, without what was so for how somebody felt then. */
export const asOnOtherDays = remembered((day: PlanBundleDay): PlanBundleDay => {
  const { decision } = day;
  if (decision.kind !== 'workout') return day;
  const { plan } = decision;
  const isEased = ({ reasons }: PlanBlock) => !reasons.every(isLasting);
  if (decision.reasons.every(isLasting) && !plan.blocks.some(isEased)) return day;
  const blocks = plan.blocks.map((block) =>
    isEased(block)
      ? { ...block, targetRir: block.targetRir - 1, reasons: block.reasons.filter(isLasting) }
      : block,
  );
  const reasons = decision.reasons.filter(isLasting);
  return { ...day, decision: { ...decision, plan: { ...plan, blocks }, reasons } };
});

/** Whoever follows the sets of a program or a workout of the day goes by those. What spares a sore area is easy as it is. */
function isHeavy(block: PlanBlock): boolean {
  const { exerciseId, role = 'main', durationSeconds, setPlan, reasons, repRange } = block;
  const exercise = exerciseById(exerciseId);
  const isOfProgram = role !== 'main' || setPlan !== undefined || isWodMovement(block);
  const isEasy = reasons.some(({ code }) => code === 'CARE_AREA_WORKS_EASY');
  const isCounted = !durationSeconds && repRange[0] > 1;
  return !isOfProgram && !isEasy && isCounted && exercise !== undefined && isBigLift(exercise);
}

/** A known load stays, and so does one's own body, for a rep less; who finds a load takes a lighter one. */
const easedBlock = (block: PlanBlock): PlanBlock => ({
  ...block,
  repRange: [block.repRange[0] - Number(!findsLoad(block)), block.repRange[1]],
  targetRir: block.targetRir + 1,
  reasons: [...block.reasons, { code: 'HEAVY_LIFT_EASED_TODAY' }],
});

function findsLoad({ exerciseId, suggestedLoadKg }: PlanBlock): boolean {
  const exercise = exerciseById(exerciseId);
  return suggestedLoadKg === null && exercise !== undefined && takesExternalLoad(exercise);
}
