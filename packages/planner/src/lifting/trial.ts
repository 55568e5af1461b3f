import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import type { Today } from '../today';
import type { Demand } from './demand';
import { pastSessions } from './past-sessions';

const TRIED_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'vertical_pull',
  'horizontal_pull',
  'dip',
  'vertical_push',
];

/** Three pull-ups, set after set, lead to more of them. */
const WORTH_MORE_SETS = 3;

/** A pull-up that hardly goes once, or that nobody has tried yet, doesn't go any better in another set. */
export const isTrial = (exercise: ExerciseRecord, today: Today, demand: Demand): boolean =>
  exercise.loadSemantics === 'bodyweightOnly' &&
  TRIED_PATTERNS.includes(exercise.pattern) &&
  ladderStepOf(exercise.id)?.step.type === 'reps' &&
  (pastSessions(exercise, today, demand)[0]?.firstReps ?? 0) < WORTH_MORE_SETS;

/** The same of one that has been tried. */
export const hardlyGoes = (exercise: ExerciseRecord, today: Today, demand: Demand): boolean =>
  isTrial(exercise, today, demand) && pastSessions(exercise, today, demand).length > 0;
