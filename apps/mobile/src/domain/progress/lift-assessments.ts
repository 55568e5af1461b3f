import { MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import {
  detectPerformancePlateau,
  type PerformanceAssessment,
  performedSets,
  remembered,
  setsSince,
  topStrengthTrends,
  type WorkoutSession,
} from '@velmo/training-engine';

export type LiftAssessment = {
  readonly exerciseId: string;
  readonly assessment: PerformanceAssessment;
};

/** How many lifts stand still, and how many of the strongest trends fall. */
export type LiftSignals = { readonly stalled: number; readonly falling: number };

type LiftingProfile = Pick<TrainingProfile, 'id' | 'experience' | 'birthYear'>;

/** How far back the coach compares. */
export const COMPARISON_DAYS = 56;

export const liftSignals = (profile: LiftingProfile, events: readonly SetEvent[], now: string): LiftSignals =>
  signalsOf(events, profile, now);

const signalsOf = remembered(
  (events: readonly SetEvent[], profile: LiftingProfile, now: string): LiftSignals => {
    const { id: userId, experience, birthYear } = profile;
    const trends = topStrengthTrends({ events, userId, now, experience, birthYear });
    return {
      stalled: assessRecentLifts(events, now).filter(
        ({ assessment }) => assessment.status === 'possiblePerformancePlateau',
      ).length,
      falling: trends.filter(({ status }) => status === 'falling').length,
    };
  },
);

/** How each exercise of the last eight weeks is going, in the catalog's order. */
export const assessRecentLifts = (events: readonly SetEvent[], now: string): readonly LiftAssessment[] =>
  assessLifts(recentSets(events, now), now, EXERCISES);

/** The sets of the last eight weeks, oldest first. */
const recentSets = (events: readonly SetEvent[], now: string): readonly SetEvent[] =>
  setsSince(performedSets(events, now), Date.parse(now) - COMPARISON_DAYS * MS_PER_DAY);

/** Those of finished workouts: what is still under way can't be compared. */
export const comparedSets = remembered(
  (events: readonly SetEvent[], sessions: readonly WorkoutSession[], now: string): readonly SetEvent[] => {
    const finished = new Set(finishedSessions(sessions, now).map(({ id }) => id));
    return recentSets(events, now).filter(({ sessionId }) => finished.has(sessionId));
  },
);

export const finishedSessions = (
  sessions: readonly WorkoutSession[],
  now: string,
): readonly WorkoutSession[] =>
  sessions.filter(
    ({ status, finishedAt }) => status === 'completed' && Date.parse(finishedAt ?? '') <= Date.parse(now),
  );

/** How each exercise of some sets is going, in the catalog's order. */
export const assessLifts = remembered(
  (sets: readonly SetEvent[], now: string, catalog: readonly ExerciseRecord[]): readonly LiftAssessment[] => {
    const logged = new Set(sets.map(({ exerciseId }) => exerciseId));
    return catalog
      .filter(({ id }) => logged.has(id))
      .map((exercise) => ({
        exerciseId: exercise.id,
        // Always of the same list, which is so folded and grouped only once.
        assessment: detectPerformancePlateau({ events: sets, now, exercise, sincePause: true }),
      }));
  },
);
