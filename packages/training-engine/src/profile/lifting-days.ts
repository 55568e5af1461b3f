import { resolveTrainingStyle, type TrainingProfile } from '@velmo/contracts';

type Aims = Pick<TrainingProfile, 'goal' | 'style'>;

/** Whoever has chosen a style of training wants its workouts, whatever they are for. */
export const trainsForCardio = (profile: Aims): boolean =>
  profile.goal === 'cardio' && resolveTrainingStyle(profile) === 'weightlifting';

/**
 * On how many training days of a week the user lifts. Who trains for cardio does so on one of two or three and on two of
 * more, since nobody's muscles and bones keep up without.
 */
export function liftingDays(profile: Aims, trainingDays: number): number {
  if (!trainsForCardio(profile)) return trainingDays;
  if (trainingDays < 2) return 0;
  return trainingDays < 4 ? 1 : 2;
}
