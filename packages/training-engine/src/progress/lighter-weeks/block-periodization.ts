/*
 * Tells where a lifter stands in a repeating cycle of blocks and what that means for their
 * formula. The calendar gives a planned position first; falling or stalled lifts may then move it
 * to a later block. Formula and message are both taken from the block after that move. Nothing is
 * stored, so each call starts again from the calendar.
 */
import type { LocalizedText, TrainingFormula, TrainingProfile } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { clamp, WEEK_MS } from '../../basics/numbers';
import { BLOCK_TEXT, type LiftingBlock, personalizedBlocks } from './lifting-blocks';

/** Where somebody stands in their cycle of blocks. */
export type PeriodizationStatus = {
  /** False for a goal that needs no blocks. */
  readonly active: boolean;
  readonly blocks: readonly LiftingBlock[];
  /** Weeks are counted from 0; `cycleWeek` is the one by the calendar alone. */
  readonly current: { readonly index: number; readonly week: number; readonly cycleWeek: number } | null;
  /** What the current block changes in the user's formula. */
  readonly formula: TrainingFormula;
  /**
   * Why `current` differs from the calendar's position, or 'none' if it doesn't.
   */
  readonly adjustment: Adjustment;
  readonly message: LocalizedText;
};

type Adjustment = 'none' | 'deloadForFatigue' | 'advancedForStall';
type Position = { readonly index: number; readonly week: number };

/** One lift may have its own reasons; several tell of the lifter. */
const SEVERAL_LIFTS = 2;

export function blockPeriodization({
  profile,
  now,
  startedAtUtc,
  fallingLifts = 0,
  stalledLifts = 0,
}: {
  readonly profile: Pick<TrainingProfile, 'goal' | 'experience' | 'birthYear'>;
  readonly now: string;
  readonly startedAtUtc?: string | undefined;
  readonly fallingLifts?: number | undefined;
  readonly stalledLifts?: number | undefined;
}): PeriodizationStatus {
  const blocks = personalizedBlocks(profile, now);
  // A missing or unreadable start makes this NaN. The comparison below is then false, as it is for
  // a start in the future, and both count as week 0.
  const elapsedMs = Date.parse(now) - Date.parse(startedAtUtc ?? '');
  const elapsedWeeks = elapsedMs > 0 ? Math.floor(elapsedMs / WEEK_MS) : 0;
  // Without blocks the sum is 0 and this becomes NaN. That does no harm, as no block is found
  // below and `NO_BLOCKS` is returned.
  const cycleWeek = elapsedWeeks % blocks.reduce((sum, { weeks }) => sum + weeks, 0);
  const planned = positionIn(blocks, cycleWeek);
  const { adjustment, position } = adjusted(blocks, planned, fallingLifts, stalledLifts);
  const block = blocks[position.index];
  if (!block) return NO_BLOCKS;
  return {
    active: true,
    blocks,
    current: { ...position, cycleWeek },
    formula: formulaOf(block),
    adjustment,
    message: messageFor(adjustment, block, block.weeks - position.week),
  };
}

const NO_BLOCKS: PeriodizationStatus = {
  active: false,
  blocks: [],
  current: null,
  formula: {},
  adjustment: 'none',
  message: {
    ar: 'هدفك الحالي مش محتاج مراحل تمرين، فتقدّمك ماشي زي العادة.',
    en: "Your goal doesn't use training blocks, so you progress as usual.",
  },
};

function positionIn(blocks: readonly LiftingBlock[], cycleWeek: number): Position {
  // Each block that is over takes its weeks off. With blocks of 5, 3 and 1 weeks, week 6 becomes
  // week 1 of the second block.
  let week = cycleWeek;
  for (const [index, { weeks }] of blocks.entries()) {
    if (week < weeks) return { index, week };
    week -= weeks;
  }
  // Reached when there are no blocks, since a week within the cycle always falls into one of them.
  return { index: 0, week: 0 };
}

/** Lost strength brings the lighter week at once; a standstill brings the next block, once this one had its chance. */
function adjusted(
  blocks: readonly LiftingBlock[],
  planned: Position,
  fallingLifts: number,
  stalledLifts: number,
): { readonly adjustment: Adjustment; readonly position: Position } {
  const kind = blocks[planned.index]?.kind;
  // The search starts at the planned block and doesn't wrap round to the next cycle, so -1 means
  // that no lighter week lies ahead.
  const deload = blocks.findIndex((block, index) => index >= planned.index && block.kind === 'deload');
  // This comes before the standstill, so it wins when both counts are high enough.
  if (fallingLifts >= SEVERAL_LIFTS && kind !== 'deload' && deload >= 0) {
    return { adjustment: 'deloadForFatigue', position: { index: deload, week: 0 } };
  }
  const next = planned.index + 1;
  // Weeks count from 0, so the block must be in its second week at least. Lighter weeks and
  // foundation blocks are never cut short, and the last block has none to move on to.
  const canMoveOn = planned.week >= 1 && kind !== 'deload' && kind !== 'foundation' && next < blocks.length;
  if (stalledLifts >= SEVERAL_LIFTS && canMoveOn) {
    return { adjustment: 'advancedForStall', position: { index: next, week: 0 } };
  }
  return { adjustment: 'none', position: planned };
}

/** A wave of effort lasts as long as its block and the week after it. */
const formulaOf = ({ formula, weeks }: LiftingBlock): TrainingFormula =>
  formula.periodization === 'rirWave'
    ? { ...formula, mesocycleWeeks: clamp(weeks + 1, 3, 8) }
    : { ...formula };

function messageFor(adjustment: Adjustment, { kind }: LiftingBlock, weeksLeft: number): LocalizedText {
  // The English name stands in the middle of a sentence, hence the lower case.
  const name = { ar: BLOCK_TEXT[kind].ar, en: BLOCK_TEXT[kind].en.toLowerCase() };
  switch (adjustment) {
    case 'deloadForFatigue':
      return {
        ar: 'قوتك نازلة في أكتر من تمرين، فهنعمل أسبوع تخفيف دلوقتي بدل ما نستنى.',
        en: "You're lifting less in several exercises, so your lighter week comes now.",
      };
    case 'advancedForStall':
      return {
        ar: `أوزانك واقفة في كذا تمرين، فهنبدأ ${name.ar} بدري. التغيير بيساعدك تتقدّم تاني.`,
        en: `You've stopped getting stronger in several exercises, so we're moving to the ${name.en} early. The change helps you get stronger again.`,
      };
    case 'none':
      return {
        ar: `انت في ${name.ar}: فاضل ${countMessage('weeks', weeksLeft, 'ar-EG')}.`,
        en: `You're in the ${name.en}: ${countMessage('weeks', weeksLeft, 'en')} left.`,
      };
  }
}
