import type { PainRegion } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog';

/** The movement patterns that load a painful region. */
export const PAIN_REGION_PATTERNS: Readonly<Record<PainRegion, readonly MovementPattern[]>> = Object.freeze({
  knee: ['squat', 'lunge', 'knee_extension'],
  shoulder: ['vertical_push', 'shoulder_abduction', 'horizontal_abduction', 'dip'],
  lower_back: ['hinge', 'trunk_extension'],
  elbow: ['elbow_flexion', 'elbow_extension'],
  wrist: ['carry', 'wrist_flexion', 'wrist_extension'],
  hip: ['hinge', 'hip_extension', 'lunge', 'hip_abduction', 'hip_adduction'],
  neck: ['scapular_elevation', 'vertical_push'],
  ankle: ['plantar_flexion', 'lunge', 'locomotion'],
});

/** What a region that hurts rests from today. A day without any press costs nothing, while weeks would: an injury keeps the gentle ones. */
export const patternsOutToday = (region: PainRegion): readonly MovementPattern[] =>
  region === 'shoulder'
    ? [...PAIN_REGION_PATTERNS.shoulder, 'horizontal_push']
    : PAIN_REGION_PATTERNS[region];
