import { type Readiness, userReadiness } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { type CheckedIn, feedbackInForce } from '../../person/health/check-in';

type ReadinessState = Pick<AppState, 'id' | 'sets' | 'profile'> & CheckedIn;

/** How recovered each muscle of the signed-in user is. */
export const currentReadiness = (state: ReadinessState, now: string): Readiness =>
  userReadiness(state.sets, state.id, state.profile, feedbackInForce(state, now), now);

/** For a page that is opened again and again: muscles recover over days. */
export const readinessThisHour = rememberedAnswer(
  ['id', 'sets', 'profile', 'feedback', 'feedbackReportedAtUtc'],
  currentReadiness,
  withinTheHour,
);
