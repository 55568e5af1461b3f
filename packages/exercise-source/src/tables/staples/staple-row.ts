import type { MuscleId } from '@velmo/contracts';
import type {
  ExerciseLogging,
  ExerciseModality,
  LoadSemantics,
  MovementPattern,
  PressAngle,
  SkillTier,
} from '@velmo/exercise-catalog/making';

/** One staple exercise as it is written; what a row leaves out takes its usual value. */
export type StapleRow = {
  readonly id: string;
  readonly ar: string;
  readonly en: string;
  /** Further names to search by. */
  readonly aka?: readonly string[];
  readonly pattern: MovementPattern;
  readonly angle?: PressAngle;
  /** "resistance" when absent. */
  readonly modality?: ExerciseModality;
  /** Any one inner list is enough; readers that want a single set take the first. */
  readonly eq: readonly (readonly string[])[];
  /** Muscles trained directly, indirectly and as stabilizers. */
  readonly d: readonly MuscleId[];
  readonly i?: readonly MuscleId[];
  readonly s?: readonly MuscleId[];
  readonly load: LoadSemantics;
  /** Repetitions for bodyweight and band work, else repetitions with load. */
  readonly log?: ExerciseLogging;
  /** "beginner" when absent. */
  readonly tier?: SkillTier;
  /** Done one side at a time. */
  readonly uni?: true;
  readonly staple?: true;
  /** Only ever added by hand. */
  readonly manual?: true;
  /** Starting load as a fraction, 0 to 1. */
  readonly start?: number;
  /** Share of the bodyweight that the exercise moves. */
  readonly bwf?: number;
  /** Seconds of one timed set. */
  readonly dur?: number;
  /** The progression family, where it isn't the pattern. */
  readonly family?: string;
  /** The technique: first the set-up, then the movement, each sentence ending with a full stop. */
  readonly tAr: string;
  readonly tEn: string;
};
