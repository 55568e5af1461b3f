import type { SetEvent } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { sameStart } from '../basics/same-start';
import { isMobilityModality, isWorkSet } from '../set-log/set-log';
import { isCompletedWork } from '../set-log/strength-history';

/** What was done in a workout. */
export type SessionWork = {
  readonly hasLifting: boolean;
  readonly cardioSeconds: number;
  readonly mobilitySeconds: number;
};

type Works = Map<string, SessionWork>;

const NOTHING: SessionWork = { hasLifting: false, cardioSeconds: 0, mobilitySeconds: 0 };

/** The sets asked about last. Most often the next ones are the same and one more. */
let last: { readonly sets: readonly SetEvent[]; readonly userId: string; readonly works: Works } = {
  sets: [],
  userId: '',
  works: new Map(),
};

/** By session id, for the workouts in which the user did something. It holds until the next question. */
export function workBySession(sets: readonly SetEvent[], userId: string): ReadonlyMap<string, SessionWork> {
  const isMore = last.userId === userId && sameStart(last.sets, sets) === last.sets.length;
  const works: Works = isMore ? last.works : new Map();
  addWork(works, isMore ? sets.slice(last.sets.length) : sets, userId);
  last = { sets, userId, works };
  return works;
}

function addWork(works: Works, sets: readonly SetEvent[], userId: string): void {
  const exercises = firstById(EXERCISES);
  let known = '';
  for (const set of sets) {
    const { sessionId, reps, durationSeconds: seconds } = set;
    // Sets of a workout follow each other, and most have nothing to add to what the first one told.
    if (!seconds && (!reps || sessionId === known)) continue;
    if (set.userId !== userId || !isTraining(set)) continue;
    const hasLifting = isCompletedWork(set);
    if (hasLifting) known = sessionId;
    const before = works.get(sessionId) ?? NOTHING;
    const work = hasLifting && !before.hasLifting ? { ...before, hasLifting } : before;
    const modality = seconds ? exercises.get(set.exerciseId)?.modality : undefined;
    works.set(sessionId, seconds ? withSeconds(work, seconds, set.kind, modality) : work);
  }
}

/** Whether a set makes its day one of training. */
export const isTraining = (set: SetEvent): boolean => set.completion === 'completed' && isWorkSet(set);

function withSeconds(
  { hasLifting, cardioSeconds, mobilitySeconds }: SessionWork,
  seconds: number,
  kind: SetEvent['kind'],
  modality: string | undefined,
): SessionWork {
  const isCardio = kind === 'cardio' || modality === 'cardio';
  const isMobility = !isCardio && isMobilityModality(modality);
  return {
    hasLifting,
    cardioSeconds: cardioSeconds + (isCardio ? seconds : 0),
    mobilitySeconds: mobilitySeconds + (isMobility ? seconds : 0),
  };
}
