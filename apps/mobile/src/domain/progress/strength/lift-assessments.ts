import { MS_PER_DAY, onceEach, remembered, type SetEvent } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import {
  avoidedExercises,
  deloadWeekActive,
  detectPerformancePlateau,
  eventsOfUser,
  isNearMeet,
  type PerformanceAssessment,
  type PerformanceStatus,
  performedSets,
  setsSince,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { isBodySpared } from '../../person/body/pregnancy';
import { easySessions, plannedEffort } from '../readiness/easy-sessions';

export type LiftAssessment = {
  readonly exerciseId: string;
  readonly assessment: PerformanceAssessment;
};

/** What decides how a lift is going. */
export type LiftingLog = Pick<
  AppState,
  'id' | 'sets' | 'sessions' | 'profile' | 'nutritionBody' | 'pregnancy'
>;

/** How far back the coach compares. */
export const COMPARISON_DAYS = 56;

/**
 * Whether each lift of the last eight weeks rises, holds or falls, in the catalog's order: the same wherever the app
 * tells of it. In a pregnancy and soon after it loads are no aim, and nothing is told.
 */
export const liftAssessments = rememberedAnswer(
  ['id', 'sets', 'sessions', 'profile', 'nutritionBody', 'pregnancy'],
  (log: LiftingLog, now): readonly LiftAssessment[] => (isBodySpared(log) ? [] : assessLifts(log, now)),
  withinTheHour,
);

/** How they were going before a workout. */
export const liftAssessmentsBefore = (
  { sessions, ...log }: LiftingLog,
  sessionId: string,
  now: string,
): readonly LiftAssessment[] =>
  assessLifts(
    {
      ...log,
      sessions: sessions.map((each) => (each.id === sessionId ? { ...each, status: 'active' } : each)),
    },
    now,
  );

function assessLifts(
  { id: userId, sets, sessions, profile }: LiftingLog,
  now: string,
): readonly LiftAssessment[] {
  const events = eventsOfUser(comparedSets(sets, sessions, now), userId);
  const logged = new Set(events.map(({ exerciseId }) => exerciseId));
  const context = {
    // Before a meet the plan itself cuts the sets.
    recentDeload: deloadWeekActive(profile, now) || isNearMeet(profile, now),
    easySessionIds: easySessions({ profile, sessions }, now),
    plannedEffort: plannedEffort(sessions),
    sincePause: true,
  };
  // What is kept out, perhaps because it hurts, goes nowhere.
  const avoided = avoidedExercises(profile, now);
  return EXERCISES.filter(({ id }) => logged.has(id) && !avoided.has(id)).map((exercise) => ({
    exerciseId: exercise.id,
    // Always of the same list, which is so folded and grouped only once.
    assessment: detectPerformancePlateau({ events, now, exercise, ...context }),
  }));
}

/** The lifts that go one of these ways. */
export const liftsThat = (
  assessments: readonly LiftAssessment[],
  ...ways: readonly PerformanceStatus[]
): readonly string[] =>
  assessments
    .filter(({ assessment }) => ways.includes(assessment.status))
    .map(({ exerciseId }) => exerciseId);

/** The sets of the last eight weeks, oldest first, but for those of a workout that is still under way. */
export const comparedSets = remembered(
  (events: readonly SetEvent[], sessions: readonly WorkoutSession[], now: string): readonly SetEvent[] => {
    const nowMs = Date.parse(now);
    const open = new Set(sessions.filter((session) => !(finishedMs(session) <= nowMs)).map(({ id }) => id));
    const sinceMs = nowMs - COMPARISON_DAYS * MS_PER_DAY;
    return setsSince(performedSets(events, now), sinceMs).filter(({ sessionId }) => !open.has(sessionId));
  },
);

export const finishedSessions = (
  sessions: readonly WorkoutSession[],
  now: string,
): readonly WorkoutSession[] => {
  const nowMs = Date.parse(now);
  return sessions.filter((session) => finishedMs(session) <= nowMs);
};

/** Of each workout once, since a date is costly to read; NaN for one that isn't finished. */
const finishedMs = onceEach(({ status, finishedAt }: WorkoutSession): number =>
  status === 'completed' ? Date.parse(finishedAt ?? '') : Number.NaN,
);
