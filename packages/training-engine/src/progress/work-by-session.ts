import type { SetEvent } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { isMobilityModality } from '../set-log/set-log';

/** What was done in a workout beside lifting. */
export type SessionWork = { readonly cardioSeconds: number; readonly mobilitySeconds: number };

type Works = Map<string, SessionWork>;

const PERFORMED_KINDS: readonly SetEvent['kind'][] = ['working', 'cardio', 'skill'];
const NOTHING: SessionWork = { cardioSeconds: 0, mobilitySeconds: 0 };

/** The sets asked about last. Most often the next ones are the same and one more. */
let last: { readonly sets: readonly SetEvent[]; readonly userId: string; readonly works: Works } = {
  sets: [],
  userId: '',
  works: new Map(),
};

/** By session id, for the workouts in which the user did something. It holds until the next question. */
export function workBySession(sets: readonly SetEvent[], userId: string): ReadonlyMap<string, SessionWork> {
  const isMore = last.userId === userId && last.sets.every((set, place) => set === sets[place]);
  const works: Works = isMore ? last.works : new Map();
  addWork(works, isMore ? sets.slice(last.sets.length) : sets, userId);
  last = { sets, userId, works };
  return works;
}

function addWork(works: Works, sets: readonly SetEvent[], userId: string): void {
  const exercises = firstById(EXERCISES);
  let known = '';
  for (const set of sets) {
    const { sessionId, durationSeconds: seconds } = set;
    // Sets of a workout follow each other, and most have nothing to add to what the first one told.
    if ((!seconds && sessionId === known) || set.userId !== userId || !isWork(set)) continue;
    known = sessionId;
    const work = works.get(sessionId) ?? NOTHING;
    works.set(
      sessionId,
      seconds ? withSeconds(work, seconds, set, exercises.get(set.exerciseId)?.modality) : work,
    );
  }
}

const isWork = ({ completion, kind, reps, durationSeconds }: SetEvent): boolean =>
  completion === 'completed' && PERFORMED_KINDS.includes(kind) && Boolean(reps || durationSeconds);

function withSeconds(
  work: SessionWork,
  seconds: number,
  { kind }: SetEvent,
  modality: string | undefined,
): SessionWork {
  const { cardioSeconds, mobilitySeconds } = work;
  if (kind === 'cardio' || modality === 'cardio')
    return { cardioSeconds: cardioSeconds + seconds, mobilitySeconds };
  return isMobilityModality(modality) ? { cardioSeconds, mobilitySeconds: mobilitySeconds + seconds } : work;
}
