import type { PowerliftingSettings, TrainingProfile } from '@velmo/contracts';
import { activeCareMode, mustNotStrain } from '../../care/active-care-mode';
import { olderAdult } from '../../profile/formula';
import type { PerLift } from './lifts';

/** The user's powerlifting settings with their defaults, and what calls for care. */
export type ResolvedPowerlifting = {
  readonly emphasis: NonNullable<PowerliftingSettings['emphasis']>;
  readonly dosing: NonNullable<PowerliftingSettings['dosing']>;
  readonly trainingMaxPct: number;
  /** The exercise that the user competes with in each lift. */
  readonly competitionIds: PerLift<string>;
  readonly beginner: boolean;
  readonly older: boolean;
  /** Whether care mode protects some area, next to the lifting or in its place. */
  readonly care: boolean;
  /** Whether it protects an area that straining itself can harm. */
  readonly strainCare: boolean;
  /** As stored; empty when nothing is. */
  readonly settings: PowerliftingSettings;
};

type PowerliftingProfile = Pick<TrainingProfile, 'experience' | 'birthYear' | 'careMode' | 'powerlifting'>;

const NO_SETTINGS: PowerliftingSettings = Object.freeze({});
const BEGINNER_TRAINING_MAX = 0.85;
const USUAL_TRAINING_MAX = 0.9;

export function powerliftingSettings(profile: PowerliftingProfile, now: string): ResolvedPowerlifting {
  const settings = profile.powerlifting ?? NO_SETTINGS;
  const beginner = profile.experience === 'beginner';
  const careMode = activeCareMode(profile);
  return {
    emphasis: settings.emphasis ?? 'powerlifting',
    dosing: settings.dosing ?? (beginner ? 'percent' : 'rpe'),
    trainingMaxPct: beginner
      ? Math.min(settings.trainingMaxPct ?? BEGINNER_TRAINING_MAX, BEGINNER_TRAINING_MAX)
      : (settings.trainingMaxPct ?? USUAL_TRAINING_MAX),
    competitionIds: {
      squat: settings.squatId ?? 'barbell_squat',
      bench: 'barbell_bench',
      deadlift: settings.deadliftId ?? 'barbell_deadlift',
    },
    beginner,
    older: olderAdult(profile, now),
    care: careMode !== null,
    strainCare: mustNotStrain(profile),
    settings,
  };
}

/** Whether the lifter gets the careful plans. */
export const gated = ({ beginner, older, strainCare }: ResolvedPowerlifting): boolean =>
  beginner || older || strainCare;
