import { remembered } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { activeCareMode, olderAdult, volumeTier } from '@velmo/training-engine';
import type { Today } from '../../today';
import type { Demand } from '../demand';

/** Who exercises are chosen for, and on which day. */
export type Choice = {
  readonly today: Today;
  readonly demand: Demand;
  readonly isBeginner: boolean;
  readonly isOlder: boolean;
  /** Nobody who looks after a part of the body is too good for its gentle exercises. */
  readonly isCaredFor: boolean;
};

/** What the judges have worked out about a choice holds for each workout that is thought over for the day. */
export const choiceOf = remembered(
  (today: Today, demand: Demand): Choice => ({
    today,
    demand,
    isBeginner: volumeTier(today.profile, today.now) === 'beginner',
    isOlder: olderAdult(today.profile, today.now),
    isCaredFor: activeCareMode(today.profile) !== null,
  }),
);

/** What one question adds to an exercise or takes from it, whatever else is planned; minus infinity rules it out. */
export type Judge = (exercise: ExerciseRecord, choice: Choice) => number;
export type Judges = Readonly<Record<string, Judge>>;

export const NEVER = Number.NEGATIVE_INFINITY;

const TRUNK_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'anti_extension',
  'anti_rotation',
  'trunk_flexion',
  'trunk_rotation',
  'trunk_extension',
  'trunk_lateral_flexion',
  'hip_flexion',
];

export const isForTrunk = ({ pattern }: ExerciseRecord): boolean => TRUNK_PATTERNS.includes(pattern);

/** Crunches, leg raises, a foot up on a bench, long steps down to one knee and whatever is done in a hurry aren't for older people. */
export const isForYoungBacks = ({ demands, pattern, skillTier }: ExerciseRecord): boolean =>
  pattern === 'hip_flexion' ||
  (pattern === 'lunge' && (skillTier !== 'beginner' || demands.includes('deepKneeBend'))) ||
  demands.includes('roundedSpine') ||
  demands.includes('twistedSpine') ||
  demands.includes('explosive');
