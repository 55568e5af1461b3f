import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import { RECOMMENDED_TRAINING_MIX, recommendedTrainingMix } from '@velmo/training-engine';

type Workouts = Pick<Partial<TrainingProfile>, 'daysPerWeek' | 'durationMinutes' | 'scheduledWeekdays'>;

/** A change of the workouts' number or length. What is proposed around them follows, until the user has chosen that too. */
export function withProposedMix(
  { trainingMix, ...profile }: Partial<TrainingProfile>,
  change: Workouts,
  nowUtc?: string,
): Workouts & { readonly trainingMix?: TrainingMix } {
  const before = recommendedTrainingMix(profile, nowUtc);
  const isProposed = (Object.keys(before) as (keyof TrainingMix)[]).every(
    (key) => trainingMix?.[key] === before[key] || isEarlierProposal(key, trainingMix),
  );
  return isProposed
    ? {
        ...change,
        trainingMix: { ...trainingMix, ...recommendedTrainingMix({ ...profile, ...change }, nowUtc) },
      }
    : change;
}

/** Cardio was proposed as long for everybody once. */
const isEarlierProposal = (key: keyof TrainingMix, mix: Partial<TrainingMix> = {}): boolean =>
  key === 'cardioSessionMinutes' && mix[key] === RECOMMENDED_TRAINING_MIX[key];
