/*
 * Plays the things a user can do as functions from one app state to the next, for tests that chain
 * many of them. A number chooses the target of a change, so the same numbers after `beginAnew`
 * walk the same path. Beside the returned state, the changes keep books in module-wide sets of
 * ids, against which a test can check what must still be there and what must stay away. These
 * books and the counter are shared by all states in play, so `beginAnew` has to run before another
 * user begins.
 */
import type { SetEvent } from '@velmo/contracts';
import { EQUIPMENT } from '@velmo/exercise-catalog';
import { withWodScore } from '@velmo/training-engine';
import { activeWorkout } from '../domain/basics/log/active-workout';
import type { CommunitySnapshot } from '../domain/cloud/community/snapshot';
import { withCommunity } from '../domain/cloud/community/social-state';
import { withLoggedFood } from '../domain/nutrition/meals/log-food';
import { addGym, deleteGym, gymsForState, renameGym, switchGym } from '../domain/person/places/gyms';
import { withFinishedWorkout } from '../domain/workout/finish-workout';
import { correctHistoricalSet, correctionTime } from '../domain/workout/history/set-corrections';
import { stampedSet, withLoggedSet } from '../domain/workout/log-set';
import { withStartedWorkout } from '../domain/workout/start-workout';
import {
  ACCOUNT_ITEMS,
  ACCOUNT_SETTINGS,
  PHONE_RECORDS,
  TRAINING_SETTINGS,
} from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { sampleFood, sampleId, sampleSession, sampleSet } from '../state/samples';

/** What the user logged and never took back. */
export const logged = new Set<string>();
/** What the user deleted and no phone changed, so that it may never come back. */
export const deleted = new Set<string>();
/**
 * Ids that were changed at some time. They stay here after a delete, since a change and a delete
 * of the same thing may come from two states, and then neither outcome is certain.
 */
const changed = new Set<string>();
/**
 * Raised before it is used, so samples start at 1 and no two changes share a number.
 */
let count = 0;

/**
 * Takes back the claim that the id must be there. It claims that the id must stay away only if
 * nothing ever changed it: after `noteChange('a')`, `forget('a')` leaves `deleted` without it.
 */
function forget(id: string): void {
  logged.delete(id);
  if (!changed.has(id)) deleted.add(id);
}

/**
 * The other order of the same rule: a change that follows a delete, made in a state that still had
 * the item, withdraws the claim that it stays away.
 */
function noteChange(id: string): void {
  changed.add(id);
  deleted.delete(id);
}

/** Begins with a user who has nothing yet. */
export function beginAnew(): void {
  // Emptied in place, because importers hold these very sets.
  for (const ids of [logged, deleted, changed]) ids.clear();
  // Each number is a day later, and nobody trains in the future.
  count = 0;
}

/**
 * Lacks its `semantics`; each entry that spreads it adds its own.
 */
const load = { value: 20, unit: 'lb', bodyweightKg: 80, bandId: null, equipmentCalibrationId: null } as const;
/**
 * Laid over a plain sample set, so an entry names only what differs. The entries cover shapes that
 * the sample may not have: no repetitions, a link to another set, text beyond ASCII with a line
 * break, a load with decimals, and a set that is only planned.
 */
const OTHER_SETS: readonly Partial<SetEvent>[] = [
  {
    exerciseId: 'treadmill_run',
    variantId: 'treadmill_run',
    kind: 'cardio',
    reps: null,
    durationSeconds: 1200,
    distanceMeters: 3000,
    rir: null,
    rpe: 6,
    effortSource: 'reportedRpe',
  },
  { kind: 'dropSegment', parentClusterId: sampleId(9, 1), load: { ...load, semantics: 'perDumbbell' } },
  {
    kind: 'warmup',
    side: 'left',
    pairedSetId: sampleId(9, 2),
    load: { ...load, semantics: 'band', bandId: 'red' },
  },
  {
    source: 'imported',
    note: 'عالي\nثقيل 💪',
    load: { ...load, value: 62.35, semantics: 'addedToBodyweight' },
  },
  {
    source: 'wearable',
    completion: 'partial',
    painReported: true,
    load: { ...load, semantics: 'assistance' },
  },
  { completion: 'planned', reps: 8, rir: null, effortSource: 'unknown' },
];

/** Each way in which a user changes something; a number picks what it is done to. */
export const CHANGES: Readonly<Record<string, (state: AppState, pick: number) => AppState>> = {
  trains: withWorkout,
  // More than fits into one request.
  'imports old workouts': (state) => Array.from({ length: 40 }).reduce(withWorkout, state),
  'starts or ends a workout': (state) => {
    // One change serves both ways: a running workout is ended, and only without one is a new one
    // started.
    const running = activeWorkout(state);
    if (running) return withFinishedWorkout(state, running.id, Date.now());
    const { id, plan } = sampleSession(++count);
    // These numbers end in 5, as 45 for a count of 4, while the sample sets below use numbers that
    // end in 0, 1 or 2.
    const newId = () => sampleId(1, ++count * 10 + 5);
    return withStartedWorkout(state, plan, { sessionId: id, now: new Date().toISOString(), newId });
  },
  'does the next set': (state, pick) => {
    const running = activeWorkout(state);
    // Without a running workout `running?.id` is undefined and matches no set, so the state comes
    // back as it was.
    const next = state.sets.find(
      ({ sessionId, completion }) => sessionId === running?.id && completion === 'planned',
    );
    if (!next) return state;
    const now = new Date().toISOString();
    // A planned set enters the books only now: starting the workout logged nothing.
    logged.add(next.id);
    // Keeps the id and raises the revision, so it is a newer version of the planned set and not a
    // second one. The repetitions run from 1 to 20: a pick of 39 gives 20.
    const done = {
      ...next,
      revision: next.revision + 1,
      completion: 'completed',
      reps: 1 + (pick % 20),
      load: { ...next.load, value: 40 },
      occurredAtUtc: now,
      recordedAtUtc: now,
    } as const;
    return withLoggedSet(state, stampedSet(state, done), 90, Date.now());
  },
  'adds a set': (state, pick) => {
    // With no sessions the remainder is NaN, the lookup gives undefined, and nothing happens. The
    // other picks from a list that may be empty rely on this too.
    const session = state.sessions[pick % state.sessions.length];
    if (!session) return state;
    // The chosen session's id goes in last, in place of the one that the sample came with.
    const set = { ...sampleSet(++count * 10, 0, { userId: state.id }), sessionId: session.id };
    logged.add(set.id);
    return { ...state, sets: [...state.sets, set] };
  },
  'logs a set of another kind': (state, pick) => {
    const session = state.sessions[pick % state.sessions.length];
    if (!session) return state;
    const other = OTHER_SETS[pick % OTHER_SETS.length];
    const set = { ...sampleSet(++count * 10, 0, { userId: state.id, ...other }), sessionId: session.id };
    logged.add(set.id);
    return { ...state, sets: [...state.sets, set] };
  },
  'corrects a set': (state, pick) => {
    const chosen = state.sets[pick % state.sets.length];
    // Edits the set directly, whether its workout is over or not. Zero repetitions can come out: a
    // pick of 30 gives 0.
    const corrected = (set: SetEvent) => ({ ...set, revision: set.revision + 1, reps: pick % 30 });
    return { ...state, sets: state.sets.map((set) => (set === chosen ? corrected(set) : set)) };
  },
  'corrects a finished set': (state, pick) => {
    const set = state.sets[pick % state.sets.length];
    if (!set || !isOpenToCorrections(state, set)) return state;
    // Takes the way of a correction by hand: the draft holds text, as a form would, and the
    // expected revision is the one that the set has now.
    return correctHistoricalSet(state, {
      sessionId: set.sessionId,
      eventId: set.id,
      ownerId: state.id,
      expectedRevision: set.revision,
      correctionId: sampleId(6, ++count),
      now: correctionTime(state, set.sessionId, new Date().toISOString()),
      draft: { repsOrSeconds: String(1 + (pick % 30)), load: '50', rir: '' },
    });
  },
  'removes a set': (state, pick) => {
    const set = state.sets[pick % state.sets.length];
    // Only the claim that it must be there is dropped. `deleted` isn't told, so nothing is claimed
    // about its staying away; workouts and meals are handled alike.
    if (set) logged.delete(set.id);
    return { ...state, sets: state.sets.filter((each) => each !== set) };
  },
  'deletes a workout': (state, pick) => {
    const session = state.sessions[pick % state.sessions.length];
    // The sets go with their workout, so they have to leave the books too, before the state
    // without them is built.
    for (const { id, sessionId } of state.sets) if (sessionId === session?.id) logged.delete(id);
    return {
      ...state,
      sessions: state.sessions.filter((each) => each !== session),
      sets: state.sets.filter(({ sessionId }) => sessionId !== session?.id),
    };
  },
  eats: (state, pick) => {
    const id = sampleId(3, ++count);
    logged.add(id);
    const eaten = { food: sampleFood, grams: 1 + pick, slot: undefined, day: undefined };
    let used = 0;
    // The first id asked for is the one already in `logged`; later calls get another, so that the
    // two can't be mixed up.
    const newId = () => (used++ === 0 ? id : sampleId(4, count));
    return withLoggedFood(state, eaten, new Date().toISOString(), newId);
  },
  'deletes a meal': (state, pick) => {
    const meal = state.meals[pick % state.meals.length];
    if (meal) logged.delete(meal.id);
    return { ...state, meals: state.meals.filter((each) => each !== meal) };
  },
  'adds to a list': (state, pick) => addTo(state, keyOf(ACCOUNT_ITEMS, pick)),
  'changes an item': (state, pick) =>
    changeList(state, keyOf(ACCOUNT_ITEMS, pick), (items, made) =>
      items.map((item, place) => {
        // The pick chooses both the list and the place in it. With an empty list the callback
        // never runs, and no change is noted.
        if (place !== pick % items.length) return item;
        noteChange(item.id);
        // New contents under the old id: a changed item, not a new one.
        return { ...made(), id: item.id };
      }),
    ),
  'removes an item': (state, pick) =>
    changeList(state, keyOf(ACCOUNT_ITEMS, pick), (items) => {
      const removed = items[pick % items.length];
      if (removed) forget(removed.id);
      return items.filter((item) => item !== removed);
    }),
  'changes a setting': (state, pick) => {
    const key = keyOf(ACCOUNT_SETTINGS, pick);
    return { ...state, [key]: ACCOUNT_SETTINGS[key](++count) };
  },
  'changes the training': (state, pick) => {
    const key = keyOf(TRAINING_SETTINGS, pick);
    // Its results are logged one by one.
    if (key === 'crossfit') return state;
    return { ...state, profile: { ...state.profile, [key]: TRAINING_SETTINGS[key](++count) } };
  },
  'scores a benchmark': (state) => {
    // Only the first score of the sample is used, and only its id is entered as logged.
    const [score] = TRAINING_SETTINGS.crossfit(++count).scores;
    if (!score) return state;
    logged.add(score.id);
    const crossfit = withWodScore(state.profile.crossfit, score);
    return { ...state, profile: { ...state.profile, crossfit } };
  },
  'adds a place': (state) => {
    // Both phones' together still have room in the account.
    if (activeWorkout(state) || gymsForState(state).length >= 5) return state;
    const id = sampleId(8, ++count);
    logged.add(id);
    return addGym(state, id, `Place ${count}`);
  },
  'moves to a place': (state, pick) => withPlace(state, pick, switchGym),
  'renames a place': (state, pick) =>
    withPlace(state, pick, (before, id) => {
      // Noted inside the callback, which `withPlace` skips during a workout; noted outside, the
      // books would tell of a change that never happened.
      noteChange(id);
      return renameGym(before, id, `Place ${++count}`);
    }),
  'deletes a place': (state, pick) => {
    // The last place is never deleted, so `withPlace` still finds one afterwards.
    if (gymsForState(state).length < 2) return state;
    return withPlace(state, pick, (before, id) => {
      forget(id);
      return deleteGym(before, id);
    });
  },
  'finds equipment': (state, pick) => {
    const { id = '' } = EQUIPMENT[pick % EQUIPMENT.length] ?? {};
    // The change counts for the equipment record as a whole, not for the single piece.
    noteChange(state.equipment.id);
    // The other pieces keep their entries. An odd pick marks its piece as present, an even one as
    // absent.
    const availability = {
      ...state.equipment.availability,
      [id]: pick % 2 ? 'present' : 'absent',
    } as const;
    return { ...state, equipment: { ...state.equipment, availability } };
  },
  travels: (state, pick) => ({ ...state, timezone: pick % 2 ? 'Asia/Riyadh' : 'Africa/Cairo' }),
  'keeps something on the phone': (state, pick) => {
    const key = keyOf(PHONE_RECORDS, pick);
    return { ...state, [key]: PHONE_RECORDS[key](++count) };
  },
  'hears of friends': (state, pick) =>
    withCommunity(state, state.cloudOwnerId ?? '', friendsOf(pick), new Date().toISOString()),
};

/** What only the phone itself changes. */
export const PHONE_KEYS = [
  ...(Object.keys(PHONE_RECORDS) as (keyof typeof PHONE_RECORDS)[]),
  'progressPhotos',
  'togetherSessionId',
  'togetherEndsAt',
  'friendAvailabilityCache',
  'careHelpersLinked',
] as const satisfies readonly (keyof AppState)[];

/**
 * The same pick gives the same friend, who is also the host of the shared workout. A pick of 7
 * gives day 0 and one shared workout; a pick of 6 gives day 6 and none, as 6 divides by 3.
 */
function friendsOf(pick: number): CommunitySnapshot {
  const userId = sampleId(9, pick);
  const friend = {
    userId,
    username: 'mona',
    displayName: 'منى',
    timezone: 'Africa/Cairo',
    availability: [{ day: pick % 7, start: '18:00', end: '20:00' }],
    sharingAvailability: true,
    availableNow: false,
    muted: false,
    recentWorkouts: [],
    trainingDays: null,
  };
  const together = { id: userId, hostId: userId, endsAt: '2026-01-01T08:00:00.000Z', participants: [] };
  return {
    friends: [friend],
    requests: [],
    pings: [],
    groups: [],
    blocked: [],
    together: pick % 3 ? [{ ...together, status: 'joined', shareProgress: true }] : [],
  };
}

/** Places stay as they are during a workout. */
function withPlace(
  state: AppState,
  pick: number,
  change: (state: AppState, id: string) => AppState,
): AppState {
  // Needs at least one place: the id is read before the workout is looked at, and would throw on
  // an empty list.
  const places = gymsForState(state);
  const { id } = places[pick % places.length] as (typeof places)[number];
  return activeWorkout(state) ? state : change(state, id);
}

/**
 * Adds one session with three sets: number 5 gives the sets 50, 51 and 52. It takes the state
 * alone, so it can be handed to `reduce` as it is, which ignores the element and index; 40 rounds
 * add 120 sets.
 */
function withWorkout(state: AppState): AppState {
  const number = ++count;
  const sets = [0, 1, 2].map((place) => sampleSet(number * 10 + place, number, { userId: state.id }));
  for (const { id } of sets) logged.add(id);
  return { ...state, sessions: [...state.sessions, sampleSession(number)], sets: [...state.sets, ...sets] };
}

export type ListKey = keyof typeof ACCOUNT_ITEMS;
export type Item = { readonly id: string };

/**
 * Wraps around, so every pick from 0 up finds a key: with three keys, a pick of 7 takes the
 * second. The samples must not be empty.
 */
const keyOf = <Samples extends object>(samples: Samples, pick: number) =>
  Object.keys(samples)[pick % Object.keys(samples).length] as keyof Samples;

/**
 * A list that the state lacks counts as empty. `made` builds its sample only when called, so a
 * change that adds nothing leaves the counter alone.
 */
const changeList = (
  state: AppState,
  key: ListKey,
  change: (items: readonly Item[], made: () => Item) => readonly Item[],
): AppState => ({ ...state, [key]: change(state[key] ?? [], () => ACCOUNT_ITEMS[key](++count)) });

const addTo = (state: AppState, key: ListKey): AppState =>
  changeList(state, key, (items, made) => {
    const item = made();
    logged.add(item.id);
    return [...items, item];
  });

/**
 * Whether a correction may be tried: the workout is known and completed, the set was more than
 * planned, and no open conflict names the set or its workout.
 */
function isOpenToCorrections(
  { sessions, syncConflicts = [] }: AppState,
  { id, sessionId, completion }: SetEvent,
): boolean {
  const isFinished = sessions.some((session) => session.id === sessionId && session.status === 'completed');
  const isDone = isFinished && completion !== 'planned';
  return isDone && !syncConflicts.some(({ entityId }) => entityId === id || entityId === sessionId);
}
