import { dayOrUtcDay } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { freshFeedback, NO_COMPLAINTS } from './check-in';

type Energy = AppState['feedback']['energy'];
type CheckedIn = Pick<AppState, 'feedback' | 'feedbackReportedAtUtc' | 'timezone'>;

/** Notes how much energy the user has now. What an older check-in complained of is over with it. */
export const withEnergy = (state: AppState, energy: Energy, now: string): AppState => ({
  ...state,
  feedback: { ...(freshFeedback(state, now) ?? NO_COMPLAINTS), energy },
  feedbackReportedAtUtc: now,
});

/** What the user said of it today, if anything. */
export function energyToday(state: CheckedIn, now: string): Energy | undefined {
  const { feedback, feedbackReportedAtUtc: at, timezone } = state;
  return at && dayOrUtcDay(at, timezone) === dayOrUtcDay(now, timezone) ? feedback.energy : undefined;
}
