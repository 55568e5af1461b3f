import type { SetEvent, SupplementLog } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SetCorrection } from '../../../state/records/set-correction';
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
      putLast(sessions, session);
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
      putLast(meals, meal);
    },
    removeMeal: (id: string) => meals.set(id, null),
    putSupplementLog: (log: SupplementLog) => putLast(supplementLogs, log),
    removeSupplementLog: (id: string) => supplementLogs.set(id, null),

    closed: (): AppState => {
      const next = {
        ...rest,
        sessions: withLast(rest.sessions, sessions),
        sets: withSets(rest.sets, sets, removedWorkouts),
        meals: withLast(rest.meals, meals),
        ...(supplementLogs.size > 0 && {
          supplementLogs: withLast(rest.supplementLogs ?? [], supplementLogs),
        }),
        ...(corrections.length > 0 && {
          setCorrections: withCorrections(rest.setCorrections, corrections, rest.id),
        }),
      };
      return hasForeign || rest.id !== state.id ? withOwnRecords(next) : next;
    },
  };
}

function putLast<Item extends { readonly id: string }>(changes: Changes<Item>, item: Item): void {
  changes.delete(item.id);
  changes.set(item.id, item);
}

const present = <Item>(changes: Changes<Item>): Item[] =>
  [...changes.values()].filter((item) => item !== null);

function withLast<Item extends { readonly id: string }>(
  items: readonly Item[],
  changes: Changes<Item>,
): readonly Item[] {
  if (changes.size === 0) return items;
  return items.filter(({ id }) => !changes.has(id)).concat(present(changes));
}

/** A set keeps its place in the log. That holds years, so one look at each of them has to do. */
function withSets(
  log: readonly SetEvent[],
  changes: Changes<SetEvent>,
  removedWorkouts: ReadonlySet<string>,
): readonly SetEvent[] {
  if (changes.size + removedWorkouts.size === 0) return log;
  const places = new Map<string, number>();
  for (let place = 0; place < log.length; place++) {
    const id = log[place]?.id;
    if (id !== undefined && changes.has(id)) places.set(id, place);
  }
  const next = log.concat();
  let hasGaps = removedWorkouts.size > 0;
  for (const [id, set] of changes) {
    const place = places.get(id) ?? next.length;
    if (set) next[place] = set;
    else if (place < log.length) hasGaps = true;
  }
  if (!hasGaps) return next;
  return next.filter(({ id, sessionId }) => {
    const change = changes.get(id);
    return change === undefined ? !removedWorkouts.has(sessionId) : change !== null;
  });
}
