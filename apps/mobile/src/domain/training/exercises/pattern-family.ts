/*
 * Sorts an exercise into the one family under which it is looked for, or into none. patternFamily
 * asks the table of modalities first and turns to the movement pattern only where that has no
 * entry. The patterns are written down by family and turned round once, on loading, into a map for
 * the lookup.
 */
import type { ExerciseModality, ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';

/** A kind of movement by which one looks for an exercise. */
export type PatternFamily =
  | 'push'
  | 'pull'
  | 'squat'
  | 'hinge'
  | 'lunge'
  | 'core'
  | 'arms'
  | 'shoulders'
  | 'legs'
  | 'hips'
  | 'carry'
  | 'cardio'
  | 'mobility';

/** What an exercise is for counts before the way in which it moves. Some movements belong to no family. */
export const patternFamily = ({
  modality,
  pattern,
}: Pick<ExerciseRecord, 'modality' | 'pattern'>): PatternFamily | undefined =>
  FAMILY_OF_MODALITY[modality] ?? FAMILY_OF_PATTERN.get(pattern);

/**
 * A modality missing here leaves the decision to the pattern. One that is listed overrules it: a
 * stretch with the pattern 'hinge' is 'mobility', not 'hinge'.
 */
const FAMILY_OF_MODALITY: { readonly [Modality in ExerciseModality]?: PatternFamily } = {
  cardio: 'cardio',
  mobility: 'mobility',
  stretch: 'mobility',
  balance: 'mobility',
  rehab: 'mobility',
};

/**
 * List a pattern under one family only, since the map built from this keeps the last entry for a
 * key. A pattern listed nowhere gives undefined.
 */
const PATTERNS: { readonly [Family in PatternFamily]?: readonly MovementPattern[] } = {
  push: [
    'horizontal_push',
    'vertical_push',
    'straight_arm_push',
    'sled_push_pull',
    'dip',
    'horizontal_adduction',
  ],
  pull: [
    'horizontal_pull',
    'vertical_pull',
    'straight_arm_pull',
    'horizontal_abduction',
    'shoulder_extension',
    'scapular_depression',
  ],
  squat: ['squat', 'squat_press', 'squat_throw'],
  hinge: ['hinge'],
  lunge: ['lunge'],
  core: [
    'trunk_extension',
    'trunk_flexion',
    'trunk_lateral_flexion',
    'trunk_rotation',
    'anti_extension',
    'anti_lateral_flexion',
    'anti_rotation',
    'hip_flexion',
  ],
  arms: [
    'elbow_extension',
    'elbow_flexion',
    'wrist_extension',
    'wrist_flexion',
    'forearm_rotation',
    'grip_hold',
  ],
  shoulders: [
    'shoulder_abduction',
    'shoulder_abduction_hold',
    'shoulder_flexion',
    'shoulder_external_rotation',
    'shoulder_internal_rotation',
    'scapular_control',
    'scapular_protraction',
    'scapular_elevation',
  ],
  legs: ['knee_flexion', 'knee_extension', 'plantar_flexion', 'dorsiflexion'],
  hips: ['hip_abduction', 'hip_adduction', 'hip_extension'],
  carry: ['carry'],
  cardio: ['locomotion', 'cycling', 'conditioning', 'jump'],
};

/**
 * Object.entries widens the keys to string, hence the cast. { hinge: ['hinge'], carry: ['carry'] }
 * would become the pairs hinge to hinge and carry to carry.
 */
const FAMILY_OF_PATTERN: ReadonlyMap<MovementPattern, PatternFamily> = new Map(
  Object.entries(PATTERNS).flatMap(([family, patterns]) =>
    patterns.map((pattern) => [pattern, family as PatternFamily] as const),
  ),
);
