/*
 * The shapes of the hand-written CrossFit rows. Native and imported rows share the description of
 * the movement and differ in what they must supply: a native row brings its own id and muscles,
 * while an imported row changes an exercise that has both already.
 */
import type { MuscleId } from '@velmo/contracts';
import type {
  ExerciseLogging,
  ExerciseModality,
  LoadSemantics,
  MovementPattern,
  SkillTier,
} from '@velmo/exercise-catalog/making';
import type { TextPair } from '../text-pairs';
import type { KitAlternatives } from './kit-alternatives';

type Movement = {
  readonly ar: string;
  readonly en: string;
  readonly aka?: readonly string[];
  readonly pattern: MovementPattern;
  /**
   * The outer list holds alternatives and each inner list the kit needed together: [['wall_ball',
   * 'wall'], ['medicine_ball', 'wall']] means either ball, and a wall with both.
   */
  readonly eq: KitAlternatives;
  readonly tier: SkillTier;
  /** Absent: the bodyweight alone. */
  readonly load?: LoadSemantics;
  /**
   * Absent: a native row derives it from the load, while an imported exercise keeps its own value.
   * The same goes for modality.
   */
  readonly logging?: ExerciseLogging;
  readonly modality?: ExerciseModality;
  /**
   * Can only be true or left out. Absent means false for a native row, but leaves an imported
   * exercise as it was.
   */
  readonly uni?: true;
  readonly setup: TextPair;
  readonly steps: readonly TextPair[];
  readonly cue: TextPair;
  readonly mistakes: readonly TextPair[];
};

export type CrossfitExerciseRow = Movement & {
  readonly id: string;
  /** Muscles that do the work, help, and hold. */
  readonly d: readonly MuscleId[];
  /**
   * Absent means no muscles in this role, as for the stabilizers below.
   */
  readonly i?: readonly MuscleId[];
  readonly s?: readonly MuscleId[];
};

/**
 * The id is the key in the table of rows, and muscles stay those of the import. aka and load are
 * required because the patch uses them without a fallback.
 */
export type ImportedCrossfitRow = Movement & Required<Pick<Movement, 'aka' | 'load'>>;
