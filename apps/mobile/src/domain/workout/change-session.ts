import type { WorkoutSession } from '@velmo/training-engine';

/** The workouts with a change in one of them. */
export const changeSession = (
  sessions: readonly WorkoutSession[],
  sessionId: string,
  change: (session: WorkoutSession) => WorkoutSession,
): readonly WorkoutSession[] =>
  sessions.map((session) => (session.id === sessionId ? change(session) : session));
