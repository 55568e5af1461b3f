import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { Today } from '../../today';
import type { Demand } from '../demand';

/** What speaks for an exercise, or against it; minus infinity rules it out. */
export type Points = (exercise: ExerciseRecord) => number;

/** One question about every exercise of a day, answered without a look at the others. */
export type Judge = (today: Today, demand: Demand) => Points;

export type Judges = Readonly<Record<string, Judge>>;

export const NEVER = Number.NEGATIVE_INFINITY;

export const TRUNK_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'anti_extension',
  'anti_rotation',
  'trunk_flexion',
  'trunk_rotation',
  'trunk_extension',
  'trunk_lateral_flexion',
  'hip_flexion',
];

/** Crunches, leg raises, a foot up on a bench and whatever is done in a hurry aren't for older people. */
export const isForYoungBacks = ({ demands, pattern, skillTier }: ExerciseRecord): boolean =>
  pattern === 'hip_flexion' ||
  (pattern === 'lunge' && skillTier !== 'beginner') ||
  demands.includes('roundedSpine') ||
  demands.includes('twistedSpine') ||
  demands.includes('explosive');
