/*
 * Holds only types: the shape in which texts and training data for an imported exercise are
 * written by hand, with Arabic and English side by side.
 */
import type {
  ExerciseLogging,
  ExerciseModality,
  LoadSemantics,
  MovementPattern,
  SkillTier,
} from '@velmo/exercise-catalog/making';

/**
 * Arabic comes first. Both places are plain strings, so the compiler won't notice a swapped pair.
 */
export type Pair = readonly [ar: string, en: string];

/** An imported exercise that is worth texts of its own. */
export type CatalogPatchRow = {
  readonly ar: string;
  readonly en: string;
  readonly aka?: readonly string[];
  readonly pattern: MovementPattern;
  readonly modality?: ExerciseModality;
  readonly eq: readonly (readonly string[])[];
  readonly load: LoadSemantics;
  readonly logging: ExerciseLogging;
  readonly uni?: boolean;
  readonly tier?: SkillTier;
  readonly setup: Pair;
  readonly steps: readonly Pair[];
  readonly cue: Pair;
  readonly mistakes: readonly Pair[];
  readonly breathing?: Pair;
  readonly autoPlan?: boolean;
};
