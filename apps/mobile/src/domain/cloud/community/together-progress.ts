import { groupBy, MS_PER_HOUR, type SetEvent, TOGETHER_HOURS, type TogetherProgress } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { trainingSetSequence } from '../../workout/set-order';

type Training = Pick<AppState, 'sessions' | 'sets'>;

const MOST_SETS = 300;

/** How far the workout is that goes on, or that ended since they train together until `endsAt`; null without either. */
export function togetherProgressFor(state: Training, endsAt: string | undefined): TogetherProgress | null {
  const active = activeWorkout(state);
  const session = active ?? lastFinished(state.sessions, endsAt);
  if (!session) return null;
  const events = trainingSetSequence(session.plan, setsOfWorkout(state.sets, session.id))
    .map(({ event }) => event)
    .filter(({ deletedAtUtc, kind }) => !deletedAtUtc && kind !== 'warmup');
  const units = [...groupBy(events, unitOf).values()];
  const setsDone = units.filter((unit) => !unit.some(isPlanned)).length;
  const next = active && events.find(isPlanned)?.exerciseId;
  return {
    setsDone: Math.min(MOST_SETS, setsDone),
    setsPlanned: Math.min(MOST_SETS, units.length),
    exerciseId: next && !tellsOfCare(session, next) ? next : null,
    finished: !active,
  };
}

function lastFinished(sessions: readonly WorkoutSession[], endsAt = ''): WorkoutSession | undefined {
  let last: WorkoutSession | undefined;
  let lastMs = Date.parse(endsAt) - TOGETHER_HOURS * MS_PER_HOUR;
  for (const session of sessions) {
    const finishedMs = session.status === 'completed' ? Date.parse(session.finishedAt ?? '') : Number.NaN;
    if (finishedMs > lastMs) [last, lastMs] = [session, finishedMs];
  }
  return last;
}

/** Such an exercise tells what ails somebody who has agreed to show a count. */
const tellsOfCare = ({ plan }: WorkoutSession, exerciseId: string): boolean =>
  plan.focus === 'care' || exerciseById(exerciseId)?.pattern === 'care_drill';

const isPlanned = ({ completion }: SetEvent): boolean => completion === 'planned';

/** A drop set is one set, and so are both sides of an exercise. */
function unitOf({ id, parentClusterId, pairedSetId }: SetEvent): string {
  if (parentClusterId) return `cluster:${parentClusterId}`;
  return pairedSetId ? `pair:${pairedSetId}` : id;
}
