import type { TrainingMix } from '@velmo/contracts';

const SHORT_MINUTES = 30;
const VERY_SHORT_MINUTES = 20;
const LONGEST_WARMUP_MINUTES = 3;

/** In sessions this short nobody has time for long rests. */
export const isShortSession = (minutes: number): boolean => minutes <= SHORT_MINUTES;

/** Nor for many sets, or for one side after the other. */
export const isVeryShortSession = (minutes: number): boolean => minutes <= VERY_SHORT_MINUTES;

/** All but a few minutes of warming up gives way to the workout itself. */
export const mixInLittleTime = (mix: TrainingMix): TrainingMix => ({
  ...mix,
  warmupMinutes: Math.min(LONGEST_WARMUP_MINUTES, mix.warmupMinutes),
  cooldownMinutes: 0,
  mobilityBlockMinutes: 0,
  functionalBlockMinutes: 0,
  extrasInsideDuration: true,
});
