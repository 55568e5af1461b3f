import type { SetEvent } from '@velmo/contracts';
import { EQUIPMENT } from '@velmo/exercise-catalog';
import { withWodScore } from '@velmo/training-engine';
import { gymsForState } from '../domain/places/gyms';
import { correctHistoricalSet } from '../domain/workout/history/set-corrections';
import { ACCOUNT_ITEMS, ACCOUNT_SETTINGS, TRAINING_SETTINGS } from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';

/** What the user logged and never took back. */
export const logged = new Set<string>();
let count = 0;

/** Begins with a user who has nothing yet. */
export function beginAnew(): void {
  logged.clear();
  // Each number is a day later, and nobody trains in the future.
  count = 0;
}

const load = { value: 20, unit: 'lb', bodyweightKg: 80, bandId: null, equipmentCalibrationId: null } as const;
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
  trains: (state) => {
    const number = ++count;
    const sets = [0, 1, 2].map((place) => sampleSet(number * 10 + place, number, { userId: state.id }));
    for (const { id } of sets) logged.add(id);
    return { ...state, sessions: [...state.sessions, sampleSession(number)], sets: [...state.sets, ...sets] };
  },
  'starts or ends a workout': (state) => {
    const running = state.sessions.find(({ status }) => status === 'active');
    if (!running) {
      const session = sampleSession(++count, { status: 'active', finishedAt: null });
      return { ...state, sessions: [...state.sessions, session] };
    }
    const ended = { ...running, status: 'completed' as const, finishedAt: running.startedAt };
    return { ...state, sessions: state.sessions.map((each) => (each === running ? ended : each)) };
  },
  'adds a set': (state, pick) => {
    const session = state.sessions[pick % state.sessions.length];
    if (!session) return state;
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
    const corrected = (set: SetEvent) => ({ ...set, revision: set.revision + 1, reps: pick % 30 });
    return { ...state, sets: state.sets.map((set) => (set === chosen ? corrected(set) : set)) };
  },
  'corrects a finished set': (state, pick) => {
    const set = state.sets[pick % state.sets.length];
    if (!set || !isOpenToCorrections(state, set)) return state;
    return correctHistoricalSet(state, {
      sessionId: set.sessionId,
      eventId: set.id,
      ownerId: state.id,
      expectedRevision: set.revision,
      correctionId: sampleId(6, ++count),
      now: new Date().toISOString(),
      draft: { repsOrSeconds: String(1 + (pick % 30)), load: '50', rir: '' },
    });
  },
  'removes a set': (state, pick) => {
    const set = state.sets[pick % state.sets.length];
    if (set) logged.delete(set.id);
    return { ...state, sets: state.sets.filter((each) => each !== set) };
  },
  'deletes a workout': (state, pick) => {
    const session = state.sessions[pick % state.sessions.length];
    for (const { id, sessionId } of state.sets) if (sessionId === session?.id) logged.delete(id);
    return {
      ...state,
      sessions: state.sessions.filter((each) => each !== session),
      sets: state.sets.filter(({ sessionId }) => sessionId !== session?.id),
    };
  },
  eats: (state) => {
    const meal = sampleMeal(++count);
    logged.add(meal.id);
    return { ...state, meals: [...state.meals, { ...meal, ownerId: state.id }] };
  },
  'deletes a meal': (state, pick) => {
    const meal = state.meals[pick % state.meals.length];
    if (meal) logged.delete(meal.id);
    return { ...state, meals: state.meals.filter((each) => each !== meal) };
  },
  'adds to a list': (state, pick) => addTo(state, keyOf(ACCOUNT_ITEMS, pick)),
  'changes an item': (state, pick) =>
    changeList(state, keyOf(ACCOUNT_ITEMS, pick), (items, made) =>
      items.map((item, place) => (place === pick % items.length ? { ...made(), id: item.id } : item)),
    ),
  'removes an item': (state, pick) =>
    changeList(state, keyOf(ACCOUNT_ITEMS, pick), (items) => {
      const removed = items[pick % items.length];
      if (removed) logged.delete(removed.id);
      return items.filter((item) => item !== removed);
    }),
  'changes a setting': (state, pick) => {
    const key = keyOf(ACCOUNT_SETTINGS, pick);
    return { ...state, [key]: ACCOUNT_SETTINGS[key](++count) };
  },
  'changes the training': (state, pick) => {
    const key = keyOf(TRAINING_SETTINGS, pick);
    if (key === 'crossfit') return state;
    return { ...state, profile: { ...state.profile, [key]: TRAINING_SETTINGS[key](++count) } };
  },
  'scores a benchmark': (state) => {
    const [score] = TRAINING_SETTINGS.crossfit(++count).scores;
    if (!score) return state;
    logged.add(score.id);
    const crossfit = withWodScore(state.profile.crossfit, score);
    return { ...state, profile: { ...state.profile, crossfit } };
  },
  'adds a place': (state) => {
    const gyms = gymsForState(state);
    // Both phones' together still have room in the account.
    if (gyms.length >= 5) return state;
    const id = sampleId(8, ++count);
    logged.add(id);
    return { ...state, gymProfiles: [...gyms, { id, name: 'Home', equipment: { ...state.equipment, id } }] };
  },
  'finds equipment': (state, pick) => {
    const { id = '' } = EQUIPMENT[pick % EQUIPMENT.length] ?? {};
    const availability = {
      ...state.equipment.availability,
      [id]: pick % 2 ? 'present' : 'absent',
    } as const;
    return { ...state, equipment: { ...state.equipment, availability } };
  },
  travels: (state, pick) => ({ ...state, timezone: pick % 2 ? 'Asia/Riyadh' : 'Africa/Cairo' }),
};

export type ListKey = keyof typeof ACCOUNT_ITEMS;
export type Item = { readonly id: string };

const keyOf = <Samples extends object>(samples: Samples, pick: number) =>
  Object.keys(samples)[pick % Object.keys(samples).length] as keyof Samples;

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

function isOpenToCorrections(
  { sessions, syncConflicts = [] }: AppState,
  { id, sessionId, completion }: SetEvent,
): boolean {
  const isFinished = sessions.some((session) => session.id === sessionId && session.status === 'completed');
  const isDone = isFinished && completion !== 'planned';
  return isDone && !syncConflicts.some(({ entityId }) => entityId === id || entityId === sessionId);
}
