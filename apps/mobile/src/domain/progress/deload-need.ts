import { assessDeloadNeed, type DeloadAssessment } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { CheckInFeedback } from '../../state/records/check-in-feedback';
import { isBodySpared, type ToldPregnancy } from '../body/pregnancy';
import { easySessions } from './easy-sessions';

export type DeloadState = Pick<AppState, 'id' | 'profile' | 'sessions' | 'sets'> & ToldPregnancy;

/** Whether the user needs a lighter week, by the log, the plans and today's answers. */
export function deloadNeed(
  state: DeloadState,
  feedback: CheckInFeedback | undefined,
  now: string,
): DeloadAssessment {
  const { id: userId, profile, sets } = state;
  return assessDeloadNeed({
    profile,
    // Lifts that may stall ask for no lighter week. One that is on can still be ended.
    events: isBodySpared(state) ? [] : sets,
    now,
    feedback,
    userId,
    easySessionIds: easySessions(state, now),
  });
}
