import { median } from '@velmo/contracts';
import { assessDeloadNeed, type DeloadAssessment, resolveTrainingFormula } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { CheckInFeedback } from '../../state/records/check-in-feedback';
import { isBodySpared, type ToldPregnancy } from '../body/pregnancy';
import { easySessions, leastReserve } from './easy-sessions';

export type DeloadState = Pick<AppState, 'id' | 'profile' | 'sessions' | 'sets'> & ToldPregnancy;

/** Whether the user needs a lighter week, by the log, the plans and today's answers. */
export function deloadNeed(
  state: DeloadState,
  feedback: CheckInFeedback | undefined,
  now: string,
): DeloadAssessment {
  const { id: userId, profile, sessions, sets } = state;
  // Who has just begun to train harder hasn't rested before.
  const reserves = sessions.map(leastReserve).filter(Number.isFinite);
  const usualRir = Math.max(
    resolveTrainingFormula(profile, now).targetRir,
    reserves.length > 0 ? median(reserves) : 0,
  );
  return assessDeloadNeed({
    profile,
    // Lifts that may stall ask for no lighter week. One that is on can still be ended.
    events: isBodySpared(state) ? [] : sets,
    now,
    feedback,
    userId,
    easySessionIds: easySessions(sessions, usualRir),
  });
}
