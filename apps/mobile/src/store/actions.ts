import type { MealSlot, SetEvent } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { createMealEntry, type FoodRecord, logTime } from '@velmo/nutrition';
import type { SessionPlan, WorkoutSession } from '@velmo/training-engine';
import { deleteFolder } from '../device/files';
import { savedSetFeedback } from '../device/haptics';
import { applyRamadanPlan } from '../domain/health/ramadan';
import { bindBusyToWorkout, finishEquipmentSession } from '../domain/places/equipment-status';
import { discardEmptySession, latestBodyweightKg } from '../domain/session-plan/plan-edits';
import { activeWorkout } from '../domain/workout/active-workout';
import { withBodyweight } from '../domain/workout/bodyweight-stamp';
import { plannedSessionEvents } from '../domain/workout/planned-sets';
import { autoregulatePlannedSets } from '../domain/workout/regulate-sets';
import { startRestDeadline, withRestBefore } from '../domain/workout/rest';
import { completeSession } from '../domain/workout/session-clock';
import { publishWatchSnapshot } from '../domain/workout/watch-publisher';
import { isDone, replaceSetEvent } from '../domain/workout/workout-sets';
import type { AppState } from '../state/app-state';
import { uuid } from '../state/uuid';
import { services } from './services';
import type { Store } from './store';

/** The changes that many screens make. Each is saved before it is shown, and fails as a whole. */
export type StoreActions = {
  /** Gives the id of the new workout, or of the one that is going on already. */
  readonly startWorkout: (plan: SessionPlan) => Promise<string>;
  /** Logs a set, or another revision of one, and starts the rest after it. */
  readonly logSet: (set: SetEvent, restSeconds: number) => Promise<void>;
  readonly finishWorkout: (sessionId: string) => Promise<void>;
  /** Rejects with "SESSION_HAS_SETS" when something was done in it. */
  readonly discardWorkout: (sessionId: string) => Promise<void>;
  readonly addFood: (food: FoodRecord, grams: number, slot?: MealSlot, day?: string) => Promise<void>;
  /** Forgets everything that the user ever logged on this phone. */
  readonly reset: () => Promise<void>;
};

/** Kept on this phone alone. */
const PHOTO_FOLDER = 'progress-photos';

export function storeActions({
  view,
  update,
  reset,
}: Pick<Store, 'view' | 'update' | 'reset'>): StoreActions {
  const current = () => view().state;
  return {
    async startWorkout(plan) {
      const running = { before: '', after: '' };
      await update((state) => {
        running.before = activeWorkout(state)?.id ?? '';
        if (running.before) return state;
        running.after = uuid();
        return withWorkout(state, plan, running.after);
      });
      if (running.before) return running.before;
      tellOfStart(current(), plan, running.after);
      return running.after;
    },

    async logSet(logged, restSeconds) {
      const before = current();
      const wasDone = before.sets.some(
        ({ id, completion }) => id === logged.id && completion === 'completed',
      );
      const stamped = withBodyweight(before.sets, logged, latestBodyweightKg(before));
      const set = withRestBefore(before.sets, stamped);
      await update((state) => withLoggedSet(state, set, restSeconds));
      if (isDone(set) && !wasDone) savedSetFeedback(current().workoutHaptics === true);
    },

    finishWorkout: (sessionId) =>
      update((state) => ({
        ...state,
        equipment: finishEquipmentSession(state.equipment, sessionId),
        sessions: withSession(state, sessionId, (session) => completeSession(session, Date.now())),
      })),

    discardWorkout: (sessionId) =>
      update((state) => {
        const discarded = discardEmptySession(state, sessionId);
        if (!discarded) throw new Error('SESSION_HAS_SETS');
        return discarded;
      }),

    async addFood(food, grams, slot, day) {
      const now = new Date().toISOString();
      await update((state) => withMeal(state, food, grams, slot, day, now));
      const kind = food.meta?.kind ?? (food.reviewStatus === 'user_owned' ? 'custom' : 'legacy');
      services.track?.('food_logged', { kind, source: 'search', slot: slot ?? 'auto' });
    },

    reset: () =>
      reset(async (state) => {
        await services.cancelNotifications?.();
        // Without a watch nearby there is nothing to clear on it.
        await publishWatchSnapshot(state, undefined, true).catch(() => undefined);
        await deleteFolder(PHOTO_FOLDER);
      }),
  };
}

/** The plan becomes a workout, with all its sets ready to be done. */
function withWorkout(state: AppState, plan: SessionPlan, id: string): AppState {
  const now = new Date().toISOString();
  const { nextSessionOverride: _used, ...rest } = state;
  const sessionPlan = { ...applyRamadanPlan(plan, state.ramadan, now, state.timezone), id };
  const sets = plannedSessionEvents(sessionPlan, {
    userId: state.id,
    sessionId: id,
    now,
    unit: state.unit,
    id: uuid,
  });
  const session: WorkoutSession = {
    id,
    plan: sessionPlan,
    startedAt: now,
    finishedAt: null,
    status: 'active',
    restEndsAt: null,
    pausedAt: null,
    note: '',
  };
  return {
    ...rest,
    equipment: bindBusyToWorkout(state.equipment, id, now, state.timezone),
    sessions: [...state.sessions, session],
    sets: [...state.sets, ...sets],
  };
}

function tellOfStart({ cloudOwnerId }: AppState, plan: SessionPlan, sessionId: string): void {
  services.track?.('workout_started', {
    source: plan.focus,
    exercises: plan.blocks.length,
    planned_minutes: plan.durationMinutes,
  });
  // Friends may learn of it later, or never.
  if (cloudOwnerId) {
    services.communityAction?.(cloudOwnerId, { action: 'started', sessionId }).catch(() => undefined);
  }
}

/** The set takes its place in the log, the sets after it follow how it went, and the rest begins. */
function withLoggedSet(state: AppState, set: SetEvent, restSeconds: number): AppState {
  const { profile, equipment } = state;
  const session = state.sessions.find(({ id }) => id === set.sessionId);
  const sets = autoregulatePlannedSets({
    sets: replaceSetEvent(state.sets, set),
    completed: set,
    block: session?.plan.blocks.find(({ exerciseId }) => exerciseId === set.exerciseId),
    profile,
    incrementsKg: equipment.incrementsKg,
    availability: equipment.availability,
    implementWeightsKg: equipment.implementWeightsKg,
    now: set.recordedAtUtc,
  });
  if (session?.status !== 'active') return { ...state, sets };
  const restEndsAt = set.deletedAtUtc ? null : startRestDeadline(session.pausedAt, Date.now(), restSeconds);
  return { ...state, sets, sessions: withSession(state, session.id, (each) => ({ ...each, restEndsAt })) };
}

const withSession = (
  { sessions }: AppState,
  sessionId: string,
  change: (session: WorkoutSession) => WorkoutSession,
): readonly WorkoutSession[] =>
  sessions.map((session) => (session.id === sessionId ? change(session) : session));

function withMeal(
  state: AppState,
  food: FoodRecord,
  grams: number,
  slot: MealSlot | undefined,
  day: string | undefined,
  now: string,
): AppState {
  const today = localDay(now, state.timezone);
  const eatenOn = day ?? today;
  const meal = createMealEntry({
    id: uuid(),
    ownerId: state.id,
    clientMutationId: uuid(),
    occurredAt: logTime(eatenOn, today, now, state.timezone),
    localDay: eatenOn,
    localTimeZone: state.timezone,
    items: [{ food, grams }],
    userConfirmed: true,
  });
  return { ...state, meals: [...state.meals, slot ? { ...meal, slot } : meal] };
}
