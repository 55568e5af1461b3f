import { MS_PER_DAY, remembered, type SetEvent } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';

type Drill = { readonly sessionId: string; readonly exerciseId: string };

/** Whether the user said in this session that the drill hurts. */
export const isPainfulDrill = ({ sets }: Pick<AppState, 'sets'>, { sessionId, exerciseId }: Drill): boolean =>
  setsOfWorkout(sets, sessionId).some((set) => set.exerciseId === exerciseId && set.painReported);

const DAYS_WITHOUT = 7;

/** The drills that hurt in the last week, which sessions leave out until then. */
export const drillsThatHurtLately = (sets: readonly SetEvent[], now: string): readonly string[] => {
  const sinceMs = Date.parse(now) - DAYS_WITHOUT * MS_PER_DAY;
  const lately = painfulSets(sets).filter(({ occurredAtUtc }) => Date.parse(occurredAtUtc) >= sinceMs);
  return [...new Set(lately.map(({ exerciseId }) => exerciseId))];
};

/** What was planned of a painful drill is deleted; where it hurt at once, nothing else tells of it. */
const painfulSets = remembered((sets: readonly SetEvent[]) =>
  sets.filter((set) => set.painReported && (!set.deletedAtUtc || set.completion === 'planned')),
);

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
