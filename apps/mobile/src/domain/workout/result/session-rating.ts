import { careCheckInFor, type WorkoutSession, wasCalledOff, wasCareTooMuch } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SessionRating } from '../../../state/records/session-rating';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { type CheckedIn, isDuringWorkout } from '../../person/health/check-in';
import { finishedSessions } from '../../progress/history/session-rows';

/** What the user has told of a workout that leaves nothing to cheer. */
export type SessionTrouble = 'redFlag' | 'pain';

const ROUGH: SessionRating['rating'] = 1;
const ROUGH_WORKOUTS = 3;
/** Workouts whose results are known to have been uncovered. */
const MOST_REVEALED = 60;

/**
 * A warning sign, or pain that was told of an exercise or a set, or in the rating. After a care session its check-in tells
 * whether it was too much, as it does for the next plan.
 */
export function sessionTrouble(
  state: Pick<
    AppState,
    'profile' | 'sessions' | 'sets' | 'sessionRatings' | 'careCheckIns' | keyof CheckedIn
  >,
  sessionId: string,
): SessionTrouble | null {
  const checkIn = careCheckInFor(state, sessionId);
  if (checkIn?.redFlag || wasSignToldDuring(state, sessionId)) return 'redFlag';
  const { painBefore = 0, painAfter = null } = checkIn ?? {};
  const session = state.sessions.find(({ id }) => id === sessionId);
  const painful = new Set([
    ...(session ? hurtDuring(state, session) : []),
    ...setsOfWorkout(state.sets, sessionId).flatMap((set) => (set.painReported ? set.exerciseId : [])),
  ]);
  const hurt =
    (checkIn && wasCalledOff(checkIn)) ||
    state.sessionRatings?.[sessionId]?.reason === 'pain' ||
    wasRestAskedDuring(state, sessionId) ||
    (painAfter === null ? painful.size > 0 : wasCareTooMuch({ painBefore, painAfter }, painful.size));
  return hurt ? 'pain' : null;
}

/** The exercises that were left out for pain while a workout ran. */
export const hurtDuring = (
  { profile }: Pick<AppState, 'profile'>,
  session: Pick<WorkoutSession, 'startedAt' | 'finishedAt'>,
): readonly string[] =>
  (profile.painfulExercises ?? []).flatMap(({ exerciseId, atUtc }) =>
    isDuringWorkout(atUtc, session) ? exerciseId : [],
  );

/** Warning signs are told elsewhere too, with a workout running. */
const wasSignToldDuring = (
  { careCheckIns = [], sessions }: Pick<AppState, 'careCheckIns' | 'sessions'>,
  sessionId: string,
): boolean => careCheckIns.some(({ atUtc, redFlag }) => redFlag && isDuring(atUtc, sessions, sessionId));

/** Whoever takes out an exercise that hurts asks for a rest with it. */
const wasRestAskedDuring = (
  { feedback, feedbackReportedAtUtc = '', sessions }: Pick<AppState, 'sessions' | keyof CheckedIn>,
  sessionId: string,
): boolean => feedback.restRequested === true && isDuring(feedbackReportedAtUtc, sessions, sessionId);

function isDuring(atUtc: string, sessions: AppState['sessions'], sessionId: string): boolean {
  const session = sessions.find(({ id }) => id === sessionId);
  return session !== undefined && isDuringWorkout(atUtc, session);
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
