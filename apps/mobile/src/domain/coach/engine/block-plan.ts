import { type LocalizedText, MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import {
  BLOCK_TEXT,
  blockPeriodization,
  countedText,
  DELOAD_COOLDOWN_DAYS,
  type LiftingBlock,
} from '@velmo/training-engine';
import { type LiftingLog, liftAssessments, liftsThat } from '../../progress/strength/lift-assessments';
import { type BlockPlanAction, type CoachEngineDraft, LIGHTER_WEEK_LINES } from './engine-draft';

/**
 * The block of training that is due, with a third line when it would change something; null for a goal that needs
 * no blocks.
 */
export function blockPlanDraft(log: LiftingLog, now: string): CoachEngineDraft<BlockPlanAction> | null {
  const { profile } = log;
  const { blockPlanStartedAtUtc: startedAtUtc } = profile;
  const assessments = liftAssessments(log, now);
  const { blocks, current, formula, message } = blockPeriodization({
    profile,
    now,
    startedAtUtc: startedAtUtc ?? now,
    stalledLifts: liftsThat(assessments, 'possiblePerformancePlateau').length,
    // After a lighter week strength needs time to come back.
    fallingLifts: hasRested(profile, now) ? 0 : liftsThat(assessments, 'performanceDecline').length,
  });
  const block = current && blocks[current.index];
  if (!block) return null;
  const isLighterWeek = block.kind === 'deload';
  const isHeld = isLighterWeek ? hasRested(profile, now) : holdsFormula(profile, formula);
  const lines = [blockLine(block, block.weeks - current.week), orderLine(blocks)];
  return {
    action: {
      kind: 'blockPlan',
      formula,
      startAtUtc: startedAtUtc === undefined ? now : null,
      block: BLOCK_TEXT[block.kind],
      isLighterWeek,
    },
    lines:
      startedAtUtc !== undefined && isHeld
        ? lines
        : [...lines, isLighterWeek ? LIGHTER_WEEK_LINES[0] : formulaLine(profile)],
    explanation: startedAtUtc === undefined ? firstBlock(block) : message,
  };
}

/** Nobody is in a block before they have agreed to it. */
function firstBlock({ kind, weeks }: LiftingBlock): LocalizedText {
  const { ar, en } = countedText(weeks, 'weeks');
  return {
    ar: `هتبدأ ب${BLOCK_TEXT[kind].ar}: ${ar}.`,
    en: `You'd start with the ${BLOCK_TEXT[kind].en.toLowerCase()}: ${en}.`,
  };
}

/** Whether a lighter week runs, or ended too short a time ago for another one. */
const hasRested = ({ deloadWeek }: TrainingProfile, now: string): boolean =>
  deloadWeek !== undefined &&
  Date.parse(now) - Date.parse(deloadWeek.endsAtUtc) < DELOAD_COOLDOWN_DAYS * MS_PER_DAY;

function holdsFormula(
  { trainingFormula = {} }: TrainingProfile,
  formula: BlockPlanAction['formula'],
): boolean {
  const held: Readonly<Record<string, unknown>> = trainingFormula;
  return Object.entries(formula).every(([key, value]) => held[key] === value);
}

function blockLine({ kind }: LiftingBlock, weeksLeft: number): LocalizedText {
  const weeks = countedText(weeksLeft, 'weeks');
  return {
    ar: `المرحلة دي: ${BLOCK_TEXT[kind].ar} (${weeks.ar}).`,
    en: `This block: ${BLOCK_TEXT[kind].en} (${weeks.en}).`,
  };
}

function orderLine(blocks: readonly LiftingBlock[]): LocalizedText {
  const names = blocks.map(({ kind }) => BLOCK_TEXT[kind]);
  return {
    ar: `الترتيب: ${names.map(({ ar }) => ar).join(' ← ')}، وبعدين نعيد من الأول بأرقامك الجديدة.`,
    en: `In this order: ${names.map(({ en }) => en).join(' → ')}. Then from the start again, with your new numbers.`,
  };
}

/** A block decides the effort as well, which matters to those who had chosen theirs. */
const formulaLine = ({ trainingFormula }: TrainingProfile): LocalizedText =>
  trainingFormula?.targetRir === undefined ? FORMULA_LINE : EFFORT_LINE;

const EFFORT_LINE: LocalizedText = {
  ar: 'المرحلة بتحدد العدّات والمجموعات والراحة، وإمتى توقّف كل مجموعة؛ باقي إعداداتك زي ما هي.',
  en: 'The block decides your reps, sets and rest, and how early you stop each set; your other settings stay as they are.',
};
const FORMULA_LINE: LocalizedText = {
  ar: 'المرحلة بتحدد العدّات والمجموعات والراحة، وباقي إعداداتك زي ما هي.',
  en: 'The block decides your reps, sets and rest; your other settings stay as they are.',
};
