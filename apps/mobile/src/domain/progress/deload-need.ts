import { median } from '@velmo/contracts';
import { assessDeloadNeed, type DeloadAssessment, resolveTrainingFormula } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { CheckInFeedback } from '../../state/records/check-in-feedback';
import { easySessions, leastReserve } from './easy-sessions';

/** Whether the user needs a lighter week, by the log, the plans and today's answers. */
export function deloadNeed(
  { id: userId, profile, sessions, sets: events }: Pick<AppState, 'id' | 'profile' | 'sessions' | 'sets'>,
  feedback: CheckInFeedback | undefined,
  now: string,
): DeloadAssessment {
  // Who has just begun to train harder hasn't rested before.
  const reserves = sessions.map(leastReserve).filter(Number.isFinite);
  const usualRir = Math.max(
    resolveTrainingFormula(profile, now).targetRir,
    reserves.length > 0 ? median(reserves) : 0,
  );
  return assessDeloadNeed({
    profile,
    events,
    now,
    feedback,
    userId,
    easySessionIds: easySessions(sessions, usualRir),
  });
}
