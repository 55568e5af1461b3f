import type { TrainingFeedback } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';

type CheckedIn = Pick<AppState, 'feedback'> & {
  readonly feedbackReportedAtUtc?: AppState['feedbackReportedAtUtc'] | undefined;
};

/** A check-in counts for a day. */
const FEEDBACK_MS = 24 * 60 * 60 * 1000;

export const NO_COMPLAINTS: AppState['feedback'] = Object.freeze({
  soreness: Object.freeze({}),
  energy: 'normal',
  restRequested: false,
});

/** How the user feels by the last check-in, and well once it is a day old. One without a time still counts. */
export const feedbackInForce = (state: CheckedIn, now: string): TrainingFeedback =>
  ageMs(state, now) > FEEDBACK_MS ? NO_COMPLAINTS : state.feedback;

/** The check-in of the last day; undefined when it can't be told that there was one. */
export function freshFeedback(state: CheckedIn, now: string): AppState['feedback'] | undefined {
  const age = ageMs(state, now);
  return age >= 0 && age <= FEEDBACK_MS ? state.feedback : undefined;
}

/** NaN when it isn't known. */
const ageMs = ({ feedbackReportedAtUtc }: CheckedIn, now: string): number =>
  Date.parse(now) - Date.parse(feedbackReportedAtUtc ?? '');
