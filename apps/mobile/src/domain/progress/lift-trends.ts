import {
  eventsOfUser,
  type PerformanceAssessment,
  type PerformanceStatus,
  type StrengthTrend,
} from '@velmo/training-engine';
import { assessRecentLifts } from './lift-assessments';
import { rememberedAnswer, withinTheHour } from './remembered-answer';

const TOLD: readonly PerformanceStatus[] = ['improving', 'possiblePerformancePlateau', 'performanceDecline'];

/** The exercises of the last eight weeks whose sets say where they are going, in the catalog's order. */
export const liftTrends = rememberedAnswer(
  ['id', 'sets'],
  ({ id, sets }, now) =>
    assessRecentLifts(eventsOfUser(sets, id), now).filter(({ assessment }) =>
      TOLD.includes(assessment.status),
    ),
  withinTheHour,
);

/**
 * The estimates that don't contradict how a lift is going: they look back further, and a lift that stands still can't
 * be told to rise a few lines below.
 */
export function agreeingEstimates<Estimate extends Pick<StrengthTrend, 'exerciseId' | 'status'>>(
  estimates: readonly Estimate[],
  trends: readonly {
    readonly exerciseId: string;
    readonly assessment: Pick<PerformanceAssessment, 'status'>;
  }[],
): readonly Estimate[] {
  const statusOf = new Map(trends.map(({ exerciseId, assessment }) => [exerciseId, assessment.status]));
  return estimates.filter(({ exerciseId, status }) => {
    const told = statusOf.get(exerciseId);
    return told === undefined || status !== (told === 'improving' ? 'falling' : 'rising');
  });
}
