import { type PlanBundleFeedback, remembered, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { recentCardioStrain, withCardioStrain } from '../../week/cardio-strain';
import { ownSets } from '../own-sets';
import { type Readiness, readinessConfig, readinessWith } from './readiness';

/** How recovered a user's muscles are, with hard cardio of the last days counted as sore legs. */
export const userReadiness = remembered(
  (
    events: readonly SetEvent[],
    userId: string,
    profile: TrainingProfile,
    feedback: PlanBundleFeedback,
    now: string,
  ): Readiness => {
    const sets = ownSets(events, userId, now);
    return readinessWith(
      {
        events: sets,
        now,
        feedback: withCardioStrain(feedback, recentCardioStrain({ events, userId, now })),
        config: readinessConfig(profile, now),
      },
      undefined,
      true,
    );
  },
);
