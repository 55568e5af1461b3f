import type { TrainingExperience } from '@velmo/contracts';
import { olderAdult } from './formula';

const GROWTH_CAPS: Readonly<Record<TrainingExperience, number>> = {
  beginner: 0.08,
  intermediate: 0.03,
  advanced: 0.015,
};
const OLDER_ADULT_GROWTH = 0.6;

/** The most that strength grows in a month, as a share of what it is. */
export const mostMonthlyGain = (
  lifter: {
    readonly experience: TrainingExperience;
    readonly birthYear?: number | undefined;
  },
  now: string,
): number => GROWTH_CAPS[lifter.experience] * (olderAdult(lifter, now) ? OLDER_ADULT_GROWTH : 1);
