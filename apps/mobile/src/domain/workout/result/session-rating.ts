import { CARE_STOP_PAIN, careCheckInFor } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SessionRating } from '../../../state/records/session-rating';
import { finishedSessions } from '../../progress/session-rows';
import { setsOfWorkout } from '../workout-in-log';

/** What the user has told of a workout that leaves nothing to cheer. */
export type SessionTrouble = 'redFlag' | 'pain';

const ROUGH: SessionRating['rating'] = 1;
const ROUGH_WORKOUTS = 3;
/** Workouts whose results are known to have been uncovered. */
const MOST_REVEALED = 60;

/** A warning sign, or pain that was reported with a set, after a care session or in the rating. */
export function sessionTrouble(
  state: Pick<AppState, 'sessions' | 'sets' | 'sessionRatings' | 'careCheckIns'>,
  sessionId: string,
): SessionTrouble | null {
  const checkIn = careCheckInFor(state, sessionId);
  if (checkIn?.redFlag || wasSignToldDuring(state, sessionId)) return 'redFlag';
  // Who ends a session early tells no pain after it.
  const pain = checkIn?.painAfter ?? checkIn?.painBefore ?? 0;
  const hurt =
    pain >= CARE_STOP_PAIN ||
    state.sessionRatings?.[sessionId]?.reason === 'pain' ||
    setsOfWorkout(state.sets, sessionId).some(({ painReported }) => painReported);
  return hurt ? 'pain' : null;
}

/** Warning signs are told elsewhere too, with a workout running. */
function wasSignToldDuring(
  { careCheckIns = [], sessions }: Pick<AppState, 'careCheckIns' | 'sessions'>,
  sessionId: string,
): boolean {
  const session = sessions.find(({ id }) => id === sessionId);
  if (!session?.finishedAt) return false;
  const [startMs, endMs] = [Date.parse(session.startedAt), Date.parse(session.finishedAt)];
  return careCheckIns.some(({ atUtc, redFlag }) => {
    const atMs = Date.parse(atUtc);
    return redFlag && atMs >= startMs && atMs <= endMs;
  });
}

export const withSessionRating = (state: AppState, sessionId: string, rating: SessionRating): AppState => ({
  ...state,
  sessionRatings: { ...state.sessionRatings, [sessionId]: rating },
});

/** Whether the user called each of the latest workouts rough. Imported ones stand by the time at which they ended. */
export function lastWorkoutsWereRough({
  sessions,
  sessionRatings,
}: Pick<AppState, 'sessions' | 'sessionRatings'>): boolean {
  const latest = finishedSessions(sessions).slice(-ROUGH_WORKOUTS);
  return latest.length === ROUGH_WORKOUTS && latest.every(({ id }) => sessionRatings?.[id]?.rating === ROUGH);
}

/** Remembers that the user has uncovered a workout's results. */
export const withResultsRevealed = (state: AppState, sessionId: string): AppState => ({
  ...state,
  resultsRevealed: [...(state.resultsRevealed ?? []).filter((id) => id !== sessionId), sessionId].slice(
    -MOST_REVEALED,
  ),
});
