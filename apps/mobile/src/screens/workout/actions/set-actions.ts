import type { SetEvent } from '@velmo/contracts';
import type { PlanBlock } from '@velmo/training-engine';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { isDone } from '../../../domain/basics/log/workout-sets';
import { withAddedSet, withDropSet } from '../../../domain/workout/live/add-set';
import {
  SKIPPED_NOTE,
  withDeletedSet,
  withSetsBack,
  withSkippedSet,
} from '../../../domain/workout/live/skip-set';
import type { AppState } from '../../../state/app-state';
import type { Visit } from '../visit';
import type { WorkoutTools } from './workout-tools';

/** A set as it was before the user took it back, and the rest that ran then. */
type TakenBack = { readonly set: SetEvent; readonly restEndsAt: string | null; readonly atMs: number };

/** Whoever mends a set is done by then; who logs it later has done it since. */
const LONGEST_MOMENT_MS = 30_000;

/** Logs the sets of the running workout, adds some and takes some out. */
export function setActions(tools: WorkoutTools) {
  const { change, current, logSet, moment, restAfter, save, session, tell, text, trackHere } = tools;
  const takenBack = new Map<string, TakenBack>();
  const changed = new Set<string>();

  /** Takes sets out, and tells which. */
  async function removed(
    take: (state: AppState) => { readonly state: AppState; readonly ids: readonly string[] },
  ): Promise<readonly string[]> {
    let ids: readonly string[] = [];
    const isTaken = await save((state) => {
      const taken = take(state);
      ids = taken.ids;
      return taken.state;
    });
    return isTaken ? ids : [];
  }

  function loggedAlready({ id, sessionId }: SetEvent): TakenBack | undefined {
    const set = setsOfWorkout(current().sets, sessionId).find((each) => each.id === id);
    return set && isDone(set)
      ? { set, restEndsAt: session()?.restEndsAt ?? null, atMs: Date.now() }
      : undefined;
  }

  return {
    /** A set that is being put right, as it was logged. */
    asLogged: (set: SetEvent): SetEvent => takenBack.get(set.id)?.set ?? set,

    /** New numbers stand in the row of a logged set, and aren't saved yet. Gives what ends that. */
    holdChange(setId: string): () => void {
      changed.add(setId);
      return () => changed.delete(setId);
    },
    hasUnsavedChange: () => changed.size > 0,

    /**
     * Logs a set that was done, and begins the rest after it. One that is logged already, or was only taken back for a
     * moment, keeps its time, and its rest goes on where it would stand by now, unless one that began since lasts longer.
     */
    async logDone(done: SetEvent, restSeconds = restAfter(done)): Promise<void> {
      const before = takenBack.get(done.id) ?? loggedAlready(done);
      if (!before || Date.now() - before.atMs > LONGEST_MOMENT_MS) {
        await logSet(done, restSeconds);
        takenBack.delete(done.id);
        return;
      }
      const { pausedAt = null, restEndsAt = null } = session() ?? {};
      const clockMs = pausedAt === null ? Date.now() : Date.parse(pausedAt);
      const endsMs = [before.restEndsAt, restEndsAt].map((end) => (end === null ? clockMs : Date.parse(end)));
      await logSet(
        { ...done, occurredAtUtc: before.set.occurredAtUtc },
        (Math.max(clockMs, ...endsMs) - clockMs) / 1000,
      );
      takenBack.delete(done.id);
    },

    /** A logged set is to be done again, or mended. */
    async takeBack(set: SetEvent): Promise<void> {
      const restEndsAt = session()?.restEndsAt ?? null;
      const recordedAtUtc = new Date().toISOString();
      const revision = set.revision + 1;
      await logSet({ ...set, revision, completion: 'planned', recordedAtUtc, restBeforeSeconds: null }, 0);
      takenBack.set(set.id, { set, restEndsAt, atMs: Date.now() });
    },

    addSet: (block: PlanBlock, kind: SetEvent['kind'] = 'working', failure = false) =>
      save((state) => withAddedSet(state, block.exerciseId, moment(), kind, failure)),

    async addDropSet(exerciseId: string): Promise<void> {
      let isAnchored = true;
      await save((state) => {
        const added = withDropSet(state, exerciseId, moment());
        isAnchored = added !== null;
        return added ?? state;
      });
      if (!isAnchored) {
        tell(text('سجّل مجموعة أساسية قبل الدروب سِت.', 'Log a working set before a drop set.'));
      }
    },

    async skipSet(setId: string): Promise<void> {
      const note = text(SKIPPED_NOTE.ar, SKIPPED_NOTE.en);
      const ids = await removed((state) => withSkippedSet(state, setId, new Date().toISOString(), note));
      if (ids.length === 0) return;
      change({ setsGone: { ids, how: 'skipped' } });
      trackHere('set_skipped');
    },

    async deleteSet(setId: string): Promise<void> {
      const ids = await removed((state) => withDeletedSet(state, setId, new Date().toISOString()));
      if (ids.length > 0) change({ setsGone: { ids, how: 'deleted' } });
    },

    async undoSkip({ ids }: NonNullable<Visit['setsGone']>): Promise<void> {
      change({ setsGone: undefined });
      await save((state) => withSetsBack(state, ids, new Date().toISOString()));
    },
  };
}
