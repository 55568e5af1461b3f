import type { LocalizedText, MuscleId } from '@velmo/contracts';
import type {
  ExerciseLogging,
  LoadSemantics,
  MovementPattern,
  SkillTier,
} from '@velmo/exercise-catalog/making';
import type { ImportedPatch } from '../authored';
import type { TextPair } from '../text-pairs';

/** How to do a lift, in pairs of Arabic and English. */
export type Technique = {
  readonly setup: TextPair;
  readonly steps: readonly TextPair[];
  readonly cue: TextPair;
  readonly mistakes: readonly TextPair[];
};

export type PowerliftingExerciseRow = Technique & {
  readonly id: string;
  readonly ar: string;
  readonly en: string;
  readonly aka?: readonly string[];
  readonly pattern: MovementPattern;
  readonly eq: readonly (readonly string[])[];
  /** Muscles that do the work, and that help. */
  readonly d: readonly MuscleId[];
  readonly i?: readonly MuscleId[];
  readonly tier: SkillTier;
  /** The movement family; it decides about the safety line and the shared progress. */
  readonly family: string;
  readonly load?: LoadSemantics;
  readonly logging?: ExerciseLogging;
  /** Seconds of timed work. */
  readonly hold?: number;
  readonly uni?: true;
};

export type ImportedPowerliftingRow = Technique & {
  readonly name: LocalizedText;
  /** What the source calls it. */
  readonly sourceName?: string;
  readonly eq: readonly (readonly string[])[];
  readonly fields: ImportedPatch;
  readonly strongman?: true;
  /** False where no bar can come down on the lifter. */
  readonly safety?: false;
  readonly carry?: true;
};
