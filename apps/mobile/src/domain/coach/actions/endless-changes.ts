import type {
  LocalizedText,
  MuscleId,
  TrainingFormula,
  TrainingFormulaKey,
  TrainingProfile,
  TrainingTuning,
} from '@velmo/contracts';
import {
  BLOCK_TEXT,
  blockPeriodization,
  countedText,
  listedTexts,
  personalizedBlocks,
} from '@velmo/training-engine';
import type { ProfilePatch } from '../../training/profile-patch';
import { muscleNames } from './named-lines';

/** Changes of the program that go on until the user ends them. */
export type EndlessChange = 'trial' | 'blocks';

type Named = { readonly kind: EndlessChange; readonly name: LocalizedText };

/** Those that run now. */
export function endlessChanges(profile: TrainingProfile, now: string): Named[] {
  const { trainingTuning: tuning, blockPlanStartedAtUtc: startedAtUtc } = profile;
  const trial: Named[] =
    tuning && tuning.focusMuscles.length > 0 ? [{ kind: 'trial', name: trialLine(tuning) }] : [];
  if (startedAtUtc === undefined) return trial;
  const { blocks, current } = blockPeriodization({ profile, now, startedAtUtc });
  const block = current && blocks[current.index];
  const blockName = block && BLOCK_TEXT[block.kind];
  const name = blockName
    ? { ar: `مراحل التمرين: ${blockName.ar}`, en: `Training blocks: ${blockName.en}` }
    : { ar: 'مراحل التمرين', en: 'Training blocks' };
  return [...trial, { kind: 'blocks', name }];
}

/** More work for some muscles, which is looked at again each time. */
export function trialLine({ focusMuscles, reviewAfterDays }: TrainingTuning): LocalizedText {
  const muscles = listedTexts(muscleNames(focusMuscles));
  const days = countedText(reviewAfterDays, 'days');
  return {
    ar: `شغل زيادة على ${muscles.ar}، ونراجعه كل ${days.ar}`,
    en: `A bit more work for ${muscles.en}, with a check every ${days.en}`,
  };
}

export const trialMuscles = ({ trainingTuning }: TrainingProfile): readonly MuscleId[] =>
  trainingTuning?.focusMuscles ?? [];

/** What a block decides by itself as long as it lasts. */
export const BLOCK_KEYS: readonly TrainingFormulaKey[] = [
  'compoundRepMin',
  'compoundRepMax',
  'isolationRepMin',
  'isolationRepMax',
  'weeklyVolumeMultiplier',
  'periodization',
  'mesocycleWeeks',
  'compoundRestSeconds',
  'targetRir',
];

const BLOCK_GOALS = ['hypertrophy', 'strength', 'general'] as const;

/** Whether a block has set it; another value is one that the user chose since. The goal may have changed, too. */
const isOfSomeBlock = (
  key: TrainingFormulaKey,
  formula: TrainingFormula,
  profile: TrainingProfile,
  now: string,
): boolean =>
  key === 'mesocycleWeeks' ||
  BLOCK_GOALS.flatMap((goal) => personalizedBlocks({ ...profile, goal, experience: 'advanced' }, now)).some(
    (block) => block.formula[key] === formula[key],
  );

/** What ends such a change; undefined when it doesn't run. */
export function endOf(kind: EndlessChange, profile: TrainingProfile, now: string): ProfilePatch | undefined {
  if (kind === 'trial') {
    return profile.trainingTuning && { trainingTuning: undefined, trainingTuningStartedAtUtc: undefined };
  }
  const { blockPlanStartedAtUtc, trainingFormula, trainingFormulaStartedAtUtc } = profile;
  if (blockPlanStartedAtUtc === undefined) return undefined;
  // An older formula is the user's own: the plan began with a lighter week, which leaves it alone.
  const isOfBlock =
    trainingFormulaStartedAtUtc !== undefined &&
    Date.parse(trainingFormulaStartedAtUtc) >= Date.parse(blockPlanStartedAtUtc);
  if (!trainingFormula || !isOfBlock) return { blockPlanStartedAtUtc: undefined };
  const own = { ...trainingFormula };
  for (const key of BLOCK_KEYS) if (isOfSomeBlock(key, own, profile, now)) delete own[key];
  const isLeft = Object.keys(own).length > 0;
  return {
    blockPlanStartedAtUtc: undefined,
    trainingFormula: isLeft ? own : undefined,
    trainingFormulaStartedAtUtc: isLeft ? now : undefined,
  };
}
