import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import {
  mixExtraMinutes,
  type ResolvedTrainingFormula,
  resolveTrainingFormula,
  resolveTrainingMix,
} from '@velmo/training-engine';
import { isJustLifting } from '../week/training-week';

/** What the user has chosen to do around lifting. */
export type MixSettings = {
  readonly mix: TrainingMix;
  readonly formula: ResolvedTrainingFormula;
  /** Minutes of cardio after lifting. */
  readonly finisher: number;
  readonly warmupSetsOff: boolean;
  /** There is nothing beside the lifting. */
  readonly justLifting: boolean;
  /** Minutes that the extras take in a workout. */
  readonly extra: number;
  /** Minutes of lifting in a workout. */
  readonly lifting: number;
};

export function mixSettings(profile: TrainingProfile, now: string): MixSettings {
  const mix = resolveTrainingMix(profile, now);
  const formula = resolveTrainingFormula(profile, now);
  const finisher = formula.cardioFinisherMinutes;
  const warmupSetsOff = !formula.smartWarmupSets && formula.warmupSets === 0;
  return {
    mix,
    formula,
    finisher,
    warmupSetsOff,
    justLifting: isJustLifting(mix, finisher),
    extra: mixExtraMinutes(mix, finisher),
    lifting: profile.durationMinutes,
  };
}
