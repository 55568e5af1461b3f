import { eventsOfUser, type PerformanceStatus } from '@velmo/training-engine';
import { assessRecentLifts } from '../coach/lift-assessments';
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
