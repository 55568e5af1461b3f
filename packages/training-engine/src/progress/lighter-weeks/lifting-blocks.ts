/*
 * Lays out a repeating sequence of training blocks from a user's goal, experience and age. Each
 * kind of block has its own formula, which is joined to a length in weeks. Beginners get a single
 * foundation block, older lifters with more experience a gentler sequence, and the rest one that
 * depends on the goal. Each sequence that isn't empty ends with a deload.
 */
import type { LocalizedText, TrainingFormula, TrainingProfile } from '@velmo/contracts';
import { olderAdult } from '../../profile/formula';

export type BlockKind =
  'foundation' | 'accumulation' | 'intensification' | 'strength' | 'realization' | 'deload';

/** Some weeks of training with rules of their own. */
export type LiftingBlock = {
  readonly kind: BlockKind;
  readonly weeks: number;
  /** What the block changes in the user's formula. */
  readonly formula: TrainingFormula;
};

export const BLOCK_TEXT: Readonly<Record<BlockKind, LocalizedText>> = Object.freeze({
  foundation: { ar: 'مرحلة الأساس', en: 'Foundation block' },
  accumulation: { ar: 'مرحلة زيادة المجموعات', en: 'Build-up block' },
  intensification: { ar: 'مرحلة الأوزان الأتقل', en: 'Heavy block' },
  strength: { ar: 'مرحلة القوة', en: 'Strength block' },
  realization: { ar: 'مرحلة الذروة', en: 'Peak block' },
  deload: { ar: 'أسبوع تخفيف', en: 'Lighter week' },
});

const FORMULAS: Readonly<Record<BlockKind, TrainingFormula>> = {
  foundation: { periodization: 'none' },
  accumulation: {
    compoundRepMin: 8,
    compoundRepMax: 12,
    isolationRepMin: 12,
    isolationRepMax: 20,
    weeklyVolumeMultiplier: 1.1,
    periodization: 'rirWave',
  },
  intensification: {
    compoundRepMin: 6,
    compoundRepMax: 10,
    isolationRepMin: 10,
    isolationRepMax: 15,
    weeklyVolumeMultiplier: 1,
    periodization: 'rirWave',
  },
  strength: {
    compoundRepMin: 4,
    compoundRepMax: 6,
    isolationRepMin: 8,
    isolationRepMax: 12,
    weeklyVolumeMultiplier: 0.9,
    compoundRestSeconds: 180,
    periodization: 'none',
  },
  realization: {
    compoundRepMin: 4,
    compoundRepMax: 5,
    isolationRepMin: 8,
    isolationRepMax: 12,
    weeklyVolumeMultiplier: 0.7,
    compoundRestSeconds: 240,
    periodization: 'none',
  },
  deload: { weeklyVolumeMultiplier: 0.5, targetRir: 4, periodization: 'none' },
};

/**
 * A copy, so that the shared strength formula keeps its 4 to 6 repetitions; the volume of 0.9 and
 * the rest of 180 seconds carry over.
 */
const OLDER_STRENGTH: TrainingFormula = { ...FORMULAS.strength, compoundRepMin: 6, compoundRepMax: 8 };

const block = (kind: BlockKind, weeks: number, formula = FORMULAS[kind]): LiftingBlock => ({
  kind,
  weeks,
  formula,
});
/**
 * One object stands in every sequence, and twice in some, so changing it in place would change
 * them all.
 */
const DELOAD = block('deload', 1);

/** The user's cycle of blocks, which begins anew after its last one; empty for a goal that needs none. */
export function personalizedBlocks(
  profile: Pick<TrainingProfile, 'goal' | 'experience' | 'birthYear'>,
  now: string,
): LiftingBlock[] {
  const { goal, experience } = profile;
  if (goal !== 'hypertrophy' && goal !== 'strength' && goal !== 'general') return [];
  const isOlder = olderAdult(profile, now);
  // Comes before the check for age alone, so an older beginner still gets the foundation block, in
  // a cycle of 4 weeks instead of 7.
  if (experience === 'beginner') return [block('foundation', isOlder ? 3 : 6), DELOAD];
  if (isOlder) return olderAdultBlocks(goal);
  // For hypertrophy an advanced lifter's cycle lasts 4 + 3 + 1 = 8 weeks, an intermediate one's 5
  // + 3 + 1 = 9.
  const buildWeeks = experience === 'advanced' ? 3 : 4;
  switch (goal) {
    case 'hypertrophy':
      return [block('accumulation', buildWeeks + 1), block('intensification', 3), DELOAD];
    case 'strength':
      return [block('accumulation', buildWeeks), block('strength', 3), block('realization', 2), DELOAD];
    case 'general':
      return [block('accumulation', buildWeeks), block('strength', 3), DELOAD];
  }
}

/** Older lifters rest more often, and lift no less than six times. */
function olderAdultBlocks(goal: 'hypertrophy' | 'strength' | 'general'): LiftingBlock[] {
  // There is no realization block on this path, since its compound lifts start at four
  // repetitions. The strength goal takes 3 + 1 + 3 + 1 = 8 weeks, the general one 3 + 3 + 1 = 7.
  const accumulation = block('accumulation', 3);
  const strength = block('strength', 3, OLDER_STRENGTH);
  switch (goal) {
    case 'hypertrophy':
      return [accumulation, DELOAD, block('intensification', 3), DELOAD];
    case 'strength':
      return [accumulation, DELOAD, strength, DELOAD];
    case 'general':
      return [accumulation, strength, DELOAD];
  }
}
