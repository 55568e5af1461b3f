import type { SetEvent, SupplementLog } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SetCorrection } from '../../../state/records/set-correction';
import { amongOthers } from '../../basics/log/among-others';
import { withCorrections, withOwnRecords } from './corrections';
import type { Joining } from './join-versions';

export type OpenState = ReturnType<typeof openState>;

/** Puts an entity into a state. Gives false when it has no place there. */
export type Merging = (state: OpenState) => boolean;

/** Null for what is removed. */
type Changes<Item> = Map<string, Item | null>;

/** A state that takes many changes at the price of one: its long lists are put together once, at the end. */
export function openState(state: AppState, wasSent: boolean, joining: Joining) {
  let rest = state;
  /** Something came in that still names another user. */
  let hasForeign = false;
  const sessions: Changes<WorkoutSession> = new Map();
  const sets: Changes<SetEvent> = new Map();
  const meals: Changes<MealEntry> = new Map();
  const supplementLogs: Changes<SupplementLog> = new Map();
  const removedWorkouts = new Set<string>();
  const corrections: SetCorrection[] = [];
  const sessionIds = new Set(state.sessions.map(({ id }) => id));

  return {
    /** The account has everything of this state that it takes. */
    wasSent,
    joining,
    /** For what is neither a workout, a set nor a meal. */
    change: (task: (state: AppState) => AppState) => {
      rest = task(rest);
    },
    putWorkout: (session: WorkoutSession) => {
      sessions.set(session.id, session);
      sessionIds.add(session.id);
    },
    removeWorkout: (id: string) => {
      sessions.set(id, null);
      sessionIds.delete(id);
      removedWorkouts.add(id);
      for (const [setId, set] of sets) if (set?.sessionId === id) sets.set(setId, null);
    },
    hasWorkout: (id: string) => sessionIds.has(id),
    putSet: (set: SetEvent, history: readonly SetCorrection[]) => {
      hasForeign ||= set.userId !== rest.id;
      sets.set(set.id, set);
      corrections.push(...history);
    },
    removeSet: (id: string) => sets.set(id, null),
    putMeal: (meal: MealEntry) => {
      hasForeign ||= meal.ownerId !== rest.id;
      meals.set(meal.id, meal);
    },
    removeMeal: (id: string) => meals.set(id, null),
    putSupplementLog: (log: SupplementLog) => supplementLogs.set(log.id, log),
    removeSupplementLog: (id: string) => supplementLogs.set(id, null),

    closed: (): AppState => {
      const isKept = ({ sessionId }: SetEvent) => !removedWorkouts.has(sessionId);
      const log = removedWorkouts.size > 0 ? rest.sets.filter(isKept) : rest.sets;
      const next = {
        ...rest,
        sessions: withChanges(rest.sessions, sessions, ({ startedAt }) => startedAt),
        sets: withChanges(log, sets, ({ occurredAtUtc }) => occurredAtUtc),
        meals: withChanges(rest.meals, meals, ({ occurredAt }) => occurredAt),
        ...(supplementLogs.size > 0 && {
          supplementLogs: withChanges(
            rest.supplementLogs ?? [],
            supplementLogs,
            ({ takenAtUtc }) => takenAtUtc,
          ),
        }),
        ...(corrections.length > 0 && {
          setCorrections: withCorrections(rest.setCorrections, corrections, rest.id),
        }),
      };
      return hasForeign || rest.id !== state.id ? withOwnRecords(next) : next;
    },
  };
}

/**
 * What is changed keeps its place, and what is new goes among the others: the account tells of it in whatever order. A
 * log holds years, so one look at each of its items has to do.
 */
function withChanges<Item extends { readonly id: string }>(
  log: readonly Item[],
  changes: Changes<Item>,
  timeOf: (item: Item) => string,
): readonly Item[] {
  if (changes.size === 0) return log;
  const next = log.concat();
  const held = new Set<string>();
  let hasGaps = false;
  for (let place = 0; place < log.length; place++) {
    const id = log[place]?.id ?? '';
    const change = changes.get(id);
    if (change === undefined) continue;
    held.add(id);
    if (change) next[place] = change;
    else hasGaps = true;
  }
  const kept = hasGaps ? next.filter(({ id }) => changes.get(id) !== null) : next;
  const present = [...changes.values()].filter((item) => item !== null);
  return amongOthers(
    kept,
    present.filter(({ id }) => !held.has(id)),
    timeOf,
  );
}
