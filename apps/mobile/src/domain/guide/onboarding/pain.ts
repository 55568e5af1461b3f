import type { AppState } from '../../../state/app-state';
import { plannedAnew } from '../../basics/planned-anew';
import { feedbackInForce } from '../../person/health/check-in';
import { regionsTold, withoutPainTold } from '../../training/care/told-pain';

/**
 * What the user says when the setup asks about pain. A yes stands until the next check-in: a time would end it after a
 * day, and plans would go back to what hurts.
 */
export function withPain(state: AppState, pain: boolean, nowUtc: string): AppState {
  if (!pain) return { ...withoutPainTold(state), feedback: { ...state.feedback, restRequested: false } };
  const { feedbackReportedAtUtc: _ended, ...rest } = plannedAnew(state);
  const { answeredAtUtc: _alsoEnded, ...feedback } = feedbackInForce(state, nowUtc);
  return {
    ...rest,
    feedback: { ...feedback, restRequested: regionsTold(state.profile, nowUtc).length === 0 },
  };
}
