import type { SetEvent } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';

type Drill = { readonly sessionId: string; readonly exerciseId: string };

/** Whether the user said in this session that the drill hurts. */
export const isPainfulDrill = ({ sets }: Pick<AppState, 'sets'>, { sessionId, exerciseId }: Drill): boolean =>
  setsOfWorkout(sets, sessionId).some((set) => set.exerciseId === exerciseId && set.painReported);

/** Notes that a drill hurts: what was done of it stays, and what was planned goes, with the reason in its note. */
export function withPainfulDrill<State extends Pick<AppState, 'sets'>>(
  state: State,
  { sessionId, exerciseId, note, now }: Drill & { readonly note: string; readonly now: string },
): State {
  const hurt = (set: SetEvent): SetEvent => {
    if (set.exerciseId !== exerciseId || set.deletedAtUtc) return set;
    const isPlanned = set.completion === 'planned';
    if (set.painReported && !isPlanned) return set;
    return {
      ...set,
      painReported: true,
      recordedAtUtc: now,
      revision: set.revision + 1,
      ...(isPlanned && { deletedAtUtc: now, note }),
    };
  };
  const sets = changeWorkoutSets(state.sets, sessionId, hurt);
  return sets === state.sets ? state : { ...state, sets };
}

/** Takes that back, with the sets that went. */
export function withoutPainfulDrill<State extends Pick<AppState, 'sets'>>(
  state: State,
  { sessionId, exerciseId, now }: Drill & { readonly now: string },
): State {
  const soothe = (set: SetEvent): SetEvent => {
    if (set.exerciseId !== exerciseId || !set.painReported) return set;
    const revised = { ...set, painReported: false, recordedAtUtc: now, revision: set.revision + 1 };
    return set.completion === 'planned' ? { ...revised, deletedAtUtc: null, note: null } : revised;
  };
  const sets = changeWorkoutSets(state.sets, sessionId, soothe);
  return sets === state.sets ? state : { ...state, sets };
}
