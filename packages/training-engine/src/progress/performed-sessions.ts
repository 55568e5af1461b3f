import { localeOrder, remembered, type SetEvent, steady } from '@velmo/contracts';
import { sameStart } from '../basics/same-start';
import type { WorkoutSession } from '../basics/session';
import { performedSets } from '../set-log/performed-sets';
import { type SessionWork, workBySession } from './work-by-session';

/** A finished workout in which something was done. */
export type PerformedSession = FinishedSession & SessionWork;

type FinishedSession = {
  readonly session: WorkoutSession;
  readonly startedMs: number;
  readonly finishedAt: string;
  readonly finishedMs: number;
};

/** The user's workouts that count, in the order in which they were finished. */
export function performedSessions({
  profile,
  events,
  sessions,
  now,
}: {
  readonly profile: { readonly id: string };
  readonly events: readonly SetEvent[];
  readonly sessions: readonly WorkoutSession[];
  readonly now: string;
}): readonly PerformedSession[] {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) throw new Error('Invalid consistency date');
  const finished = finishedSessions(sessions);
  let count = finished.length;
  while ((finished[count - 1]?.finishedMs ?? 0) > nowMs) count -= 1;
  return sessionsWithWork(finished, count, performedSets(events, now), profile.id);
}

const finishedSessions = remembered((sessions: readonly WorkoutSession[]): readonly FinishedSession[] => {
  const newest = new Map(sessions.map((session) => [session.id, session]));
  return [...newest.values()]
    .flatMap((session) => finishOf(session) ?? [])
    .sort((a, b) => a.finishedMs - b.finishedMs || localeOrder(a.session.id, b.session.id));
});

/** Of each workout once, since a date is costly to read; null for one that isn't finished. */
const finishOf = remembered((session: WorkoutSession): FinishedSession | null => {
  const { status, startedAt, finishedAt } = session;
  if (status !== 'completed' || finishedAt === null) return null;
  const finishedMs = Date.parse(finishedAt);
  return Number.isNaN(finishedMs)
    ? null
    : { session, startedMs: Date.parse(startedAt), finishedAt, finishedMs };
});

/** The very same list while a workout is running: its sets change none of the finished ones. */
const sessionsWithWork = remembered(
  steady(
    (finished: readonly FinishedSession[], count: number, sets: readonly SetEvent[], userId: string) => {
      const works = workBySession(sets, userId);
      const performed: PerformedSession[] = [];
      for (const each of finished.slice(0, count)) {
        const work = works.get(each.session.id);
        if (!work) continue;
        // Care counts beside the workouts of a week, as mobility does, though some of its drills are lifts.
        const hasLifting = work.hasLifting && each.session.plan.focus !== 'care';
        performed.push(withWork(each, hasLifting, work.cardioSeconds, work.mobilitySeconds));
      }
      return performed;
    },
    (before, after) => before.length === after.length && sameStart(before, after) === after.length,
  ),
);

/** The very same record as long as nothing was added to the workout, so that what is made of it can be kept. */
const withWork = remembered(
  (
    finished: FinishedSession,
    hasLifting: boolean,
    cardioSeconds: number,
    mobilitySeconds: number,
  ): PerformedSession => ({ ...finished, hasLifting, cardioSeconds, mobilitySeconds }),
);
