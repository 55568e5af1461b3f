import type { SetEvent } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { remembered } from '../basics/remembered';
import type { WorkoutSession } from '../basics/session';
import { localeOrder } from '../basics/text-order';
import { isMobilityModality } from '../set-log/set-log';
import { ownSets } from './own-sets';

/** A finished workout in which something was done. */
export type PerformedSession = {
  readonly session: WorkoutSession;
  readonly finishedAt: string;
  readonly finishedMs: number;
  readonly cardioSeconds: number;
  readonly mobilitySeconds: number;
};

type FinishedSession = Pick<PerformedSession, 'session' | 'finishedAt' | 'finishedMs'>;
type Work = { cardioSeconds: number; mobilitySeconds: number };

const PERFORMED_KINDS: readonly SetEvent['kind'][] = ['working', 'cardio', 'skill'];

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
  return sessionsWithWork(finished, ownSets(events, profile.id, now), count);
}

const finishedSessions = remembered((sessions: readonly WorkoutSession[]): readonly FinishedSession[] => {
  const newest = new Map(sessions.map((session) => [session.id, session]));
  return [...newest.values()]
    .flatMap((session) => {
      const { status, finishedAt } = session;
      const finishedMs = Date.parse(finishedAt ?? '');
      if (status !== 'completed' || finishedAt === null || Number.isNaN(finishedMs)) return [];
      return [{ session, finishedAt, finishedMs }];
    })
    .sort((a, b) => a.finishedMs - b.finishedMs || localeOrder(a.session.id, b.session.id));
});

/** The answer before: a set logged in a running workout changes none of the finished ones. */
let last: readonly PerformedSession[] = [];

const sessionsWithWork = remembered(
  (finished: readonly FinishedSession[], sets: readonly SetEvent[], count: number) => {
    const workOf = workBySession(sets);
    const performed = finished.slice(0, count).flatMap((finish) => {
      const work = workOf.get(finish.session.id);
      return work ? [{ ...finish, ...work }] : [];
    });
    const isSame = performed.length === last.length && performed.every(isAsBefore);
    if (!isSame) last = performed;
    return last;
  },
);

const isAsBefore = (performed: PerformedSession, place: number): boolean => {
  const before = last[place];
  return (
    performed.session === before?.session &&
    performed.cardioSeconds === before.cardioSeconds &&
    performed.mobilitySeconds === before.mobilitySeconds
  );
};

const workBySession = remembered((sets: readonly SetEvent[]): ReadonlyMap<string, Work> => {
  const sessions = new Map<string, Work>();
  const exercises = firstById(EXERCISES);
  let known = '';
  for (const set of sets) {
    const { sessionId, durationSeconds: seconds } = set;
    // Sets of a workout follow each other, and most have nothing to add to what the first one told.
    if ((!seconds && sessionId === known) || !isWork(set)) continue;
    known = sessionId;
    const work = sessions.get(sessionId) ?? { cardioSeconds: 0, mobilitySeconds: 0 };
    sessions.set(sessionId, work);
    if (!seconds) continue;
    const modality = exercises.get(set.exerciseId)?.modality;
    if (set.kind === 'cardio' || modality === 'cardio') work.cardioSeconds += seconds;
    else if (isMobilityModality(modality)) work.mobilitySeconds += seconds;
  }
  return sessions;
});

const isWork = ({ completion, kind, reps, durationSeconds }: SetEvent): boolean =>
  completion === 'completed' && PERFORMED_KINDS.includes(kind) && Boolean(reps || durationSeconds);
