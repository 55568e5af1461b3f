import type { MuscleId } from '@velmo/contracts';
import type { ExerciseLogging, Joint, LoadSemantics } from '@velmo/exercise-catalog/making';
import type { TextPair } from '../text-pairs';

/** One care drill as it is written, under its id; what a row leaves out takes its usual value. */
export type CareRow = {
  readonly ar: string;
  readonly en: string;
  /** Further names to search by. */
  readonly aka?: readonly string[];
  /** Joints that it moves or loads. */
  readonly j: readonly Joint[];
  /** Muscles that it works or moves. */
  readonly t: readonly MuscleId[];
  /** Any one inner list is enough; bodyweight when absent. */
  readonly eq?: readonly (readonly string[])[];
  /** Done one side at a time. */
  readonly uni?: true;
  /** "reps" when absent. */
  readonly log?: ExerciseLogging;
  /** A band or bodyweight, as the first equipment says, when absent. */
  readonly load?: LoadSemantics;
  /** Working seconds of one set. */
  readonly dur: number;
  /** The set-up, the movement, then the hold, the return or the change of sides. */
  readonly steps: readonly [TextPair, TextPair, TextPair];
  readonly cue: TextPair;
};
