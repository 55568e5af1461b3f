import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import { recommendedTrainingMix } from '@velmo/training-engine';

type Workouts = Pick<Partial<TrainingProfile>, 'daysPerWeek' | 'durationMinutes' | 'scheduledWeekdays'>;

/** A change of the workouts' number or length. What is proposed around them follows, until the user has chosen that too. */
export function withProposedMix(
  { trainingMix, ...profile }: Partial<TrainingProfile>,
  change: Workouts,
  nowUtc?: string,
): Workouts & { readonly trainingMix?: TrainingMix } {
  const before = recommendedTrainingMix(profile, nowUtc);
  const isProposed = (Object.keys(before) as (keyof TrainingMix)[]).every(
    (key) => trainingMix?.[key] === before[key],
  );
  return isProposed
    ? {
        ...change,
        trainingMix: { ...trainingMix, ...recommendedTrainingMix({ ...profile, ...change }, nowUtc) },
      }
    : change;
}
