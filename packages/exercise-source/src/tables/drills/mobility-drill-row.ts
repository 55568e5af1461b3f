import type { MuscleId } from '@velmo/contracts';
import type { ExerciseModality, Joint, SessionRole, SkillTier } from '@velmo/exercise-catalog/making';
import type { TextPair } from '../text-pairs';

/** One drill as it is written; what a row leaves out takes its usual value. */
export type MobilityDrillRow = {
  readonly id: string;
  readonly ar: string;
  readonly en: string;
  /** Further names to search by. */
  readonly aka?: readonly string[];
  readonly m: Extract<ExerciseModality, 'mobility' | 'stretch' | 'balance'>;
  readonly role: SessionRole;
  /** Joints that it moves. */
  readonly j: readonly Joint[];
  /** Muscles that it prepares or lengthens. */
  readonly t: readonly MuscleId[];
  /** Any one inner list is enough; bodyweight when absent. */
  readonly eq?: readonly (readonly string[])[];
  /** Done one side at a time. */
  readonly uni?: true;
  /** Seconds of one set, on each side for a one-sided drill. */
  readonly dur: number;
  /** "beginner" when absent. */
  readonly tier?: SkillTier;
  /** One sentence a step. */
  readonly steps: readonly TextPair[];
  readonly cue: TextPair;
};
