import type { MuscleId } from '@velmo/contracts';
import type { LoadSemantics, MovementPattern, SkillTier } from '@velmo/exercise-catalog/making';
import type { TextPair } from '../text-pairs';

export type CalisthenicsRow = {
  readonly id: string;
  readonly ar: string;
  readonly en: string;
  /** Further names to find it by. */
  readonly aka?: readonly string[];
  readonly pattern: MovementPattern;
  readonly eq: readonly (readonly string[])[];
  /** Muscles that do the work, help, and hold. */
  readonly d: readonly MuscleId[];
  readonly i?: readonly MuscleId[];
  readonly s?: readonly MuscleId[];
  readonly tier: SkillTier;
  readonly uni?: true;
  /** Absent: the bodyweight alone. */
  readonly load?: LoadSemantics;
  /** Seconds, on timed holds. */
  readonly hold?: number;
  readonly setup: TextPair;
  readonly steps: readonly TextPair[];
  readonly cue: TextPair;
  readonly mistakes: readonly TextPair[];
};
