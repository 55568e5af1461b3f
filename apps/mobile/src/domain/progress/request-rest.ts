import type { AppState } from '../../state/app-state';
import { freshFeedback, NO_COMPLAINTS } from './check-in';

type CheckedIn = Pick<AppState, 'feedback' | 'feedbackReportedAtUtc'>;

/** The user wants a rest day. Like every answer of a check-in it counts for a day, so it needs its time. */
export const withRestRequested = <State extends CheckedIn>(state: State, now: string): State => ({
  ...state,
  feedback: { ...(freshFeedback(state, now) ?? NO_COMPLAINTS), restRequested: true },
  feedbackReportedAtUtc: now,
});
