/*
 * Lets an athlete train through the planned weeks and returns the exercises of each strength
 * session. Extra blocks, skill work and unknown ids drop out, so a session may be an empty list.
 */
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isExtraBlock } from '@velmo/training-engine';
import { type Athlete, trainedDays } from './athlete.testing';
import { person } from './people.testing';

/**
 * Typed as plain strings so that includes accepts any focus.
 */
const LIGHT_DAYS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care'];
export const ATHLETE: Athlete = { benchKg: 55, bodyKg: 74, weeklyGain: 0.006, rates: true };

/** The exercises of each session of strength. */
export const sessionsOf = (
  details: Parameters<typeof person>[0],
  weeks = 2,
  athlete = ATHLETE,
): ExerciseRecord[][] =>
  trainedDays(person(details), athlete, weeks)
    .flatMap(({ workout }) => workout?.plan ?? [])
    .filter(({ focus }) => !LIGHT_DAYS.includes(focus))
    .map(({ blocks }) =>
      blocks
        .filter((block) => !isExtraBlock(block) && block.role !== 'skill')
        .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []),
    );

/**
 * Returns a predicate to pass to filter or some; without patterns it matches nothing.
 */
export const isFor =
  (...patterns: ExerciseRecord['pattern'][]) =>
  ({ pattern }: ExerciseRecord): boolean =>
    patterns.includes(pattern);
