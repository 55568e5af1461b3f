/*
 * Plays a phone's saves one after another and checks which operations each of them queues for the
 * cloud. `change` lays a part over the current state, derives the operations, and keeps the
 * returned state with its bookkeeping, so each call builds on the one before and their order
 * matters. `beforeEach` renews only `state`: the module under test also remembers the last state
 * that it looked at, and this memory lasts from one test to the next. Long histories leave a
 * backlog, which tests drain by calling `change({})` until `hasCloudBacklog` is false.
 */
import type { SyncOperation } from '@velmo/contracts';
import { beforeEach, expect, it } from 'vitest';
import { ACCOUNT_ITEMS, ACCOUNT_SETTINGS } from '../../state/account-samples.testing';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleFood, sampleId, sampleMeal, sampleSession, sampleSet } from '../../state/samples';
import { FORCE_LOCAL, withCloudRecords } from './cloud-records';
import { deriveOperations, hasCloudBacklog, makeBacklogAhead, withWorkoutsOfZone } from './derive-operations';
import { profileSnapshot } from './entities';
import { PROFILE_KEYS } from './snapshots';

/**
 * Repeats the prefix that the module keeps to itself; a change there must be made here too.
 */
const WARNING = 'CLOUD_SNAPSHOT_UNSUPPORTED_OR_TOO_LARGE:';
const AT = '2026-03-01T10:00:00.000Z';
const OWNER = sampleId(7, 1);

/** What the cloud knows, and the state that it was derived from. */
let state: AppState;
let sent: SyncOperation[];
/**
 * Goes on counting across tests, so no two operations get the same id.
 */
let count = 0;

/**
 * When deriving throws, neither `state` nor `sent` is touched.
 */
function change(part: Partial<AppState>): SyncOperation[] {
  const derived = deriveOperations(state, { ...state, ...part }, () => sampleId(8, count++), AT);
  state = derived.state;
  sent = derived.operations;
  return sent;
}

/**
 * The last word is the revision that the operation builds on, not the number of a set or meal:
 * "create set null" has none yet, "update set 1" follows the creation.
 */
const brief = (operations: readonly SyncOperation[]) =>
  operations.map(({ action, entityType, baseRevision }) => `${action} ${entityType} ${baseRevision}`);

beforeEach(() => {
  state = {
    ...initialState(),
    sessions: [sampleSession(1)],
    sets: [sampleSet(1, 1), sampleSet(2, 1)],
    meals: [sampleMeal(1)],
  };
});

it('says nothing without an account, and everything once there is one', () => {
  expect(change({ unit: 'lb' })).toEqual([]);
  // Without an owner the state comes back as it went in, with no bookkeeping begun.
  expect(state.cloudRecords).toBeUndefined();
  const types = ['profile', 'preferences', 'workout', 'set', 'set', 'food_log'];
  expect(brief(change({ cloudOwnerId: OWNER }))).toEqual(types.map((type) => `create ${type} null`));
  expect(state.syncWarnings).toEqual([]);
  expect(change({ seenTips: ['home'] })).toEqual([]);
});

it('sends what changed, on the revision that it changed', () => {
  change({ cloudOwnerId: OWNER });
  const [first, second] = state.sets as [AppState['sets'][number], AppState['sets'][number]];
  const correct = { ...second, reps: 5, load: { ...second.load, value: 20, unit: 'lb' as const } };
  expect(brief(change({ sets: [first, correct] }))).toEqual(['update set 1']);
  expect(sent[0]?.payload).toMatchObject({ reps: 5, loadKg: 20 * 0.45359237, loadMode: 'total' });
  // The copy is a new object with the same content. Its hash equals the recorded one, so nothing
  // is queued.
  expect(brief(change({ sets: [first, { ...correct }] }))).toEqual([]);
  // Deletions come last, since gone records are handled after the changed ones. The first set was
  // only created and is deleted on revision 1; the second was also updated and is deleted on
  // revision 2.
  expect(brief(change({ sets: [], sessions: [], meals: [sampleMeal(1), sampleMeal(2, 0.4)] }))).toEqual([
    'create food_log null',
    'delete workout 1',
    'delete set 1',
    'delete set 2',
  ]);
  expect(sent[0]?.payload).toMatchObject({ grams: 1, proteinG: 0.024 });
  // A deleted record keeps its bookkeeping. Creation gave revision 1 and deletion 2, so the set
  // that returns is an update on 2 and not a second creation.
  expect(brief(change({ sets: [first] }))).toEqual(['update set 2']);
});

it('sends each supplement by itself, and leaves the profile as it is', () => {
  change({ cloudOwnerId: OWNER });
  const [first, second] = [makeLog(1), makeLog(2)];
  expect(brief(change({ supplementLogs: [first, second] }))).toEqual(
    Array(2).fill('create supplement_log null'),
  );
  expect(brief(change({ supplementLogs: [second] }))).toEqual(['delete supplement_log 1']);
});

it('sends a change again whose save failed', () => {
  change({ cloudOwnerId: OWNER });
  const before = state;
  const sets = [...state.sets, sampleSet(3, 1)];
  expect(change({ sets })).toHaveLength(1);
  // Going back plays the failed save. The module still remembers the later state, and must not
  // take the new set for one that is already queued.
  state = before;
  expect(change({ sets })).toHaveLength(1);
});

it('sends an allergy though a weight beside it is one that no body has', () => {
  const weight = { id: sampleId(9, 1), date: '2026-03-01T10:00:00.000Z', kg: 80 };
  const odd = { ...weight, id: sampleId(9, 2), kg: 900 };
  change({ cloudOwnerId: OWNER, bodyweights: [odd, weight] });
  const [profile] = change({ allergies: ['peanut'] });
  // `toMatchObject` wants arrays of equal length, so this also proves that the odd weight was left
  // out.
  expect(profile?.payload).toMatchObject({
    sourceSnapshot: { allergies: ['peanut'], bodyweights: [weight] },
  });
});

it('leaves out only what the cloud cannot take, and says so until it can', () => {
  const unsendable = sampleSession(1, { note: 'x'.repeat(2001) });
  const empty = sampleSet(3, 2, { reps: null });
  const unreadable = sampleSet(4, 2, { exerciseId: 'of-another-catalog' });
  const oddFood = { ...sampleFood, id: 'odd', aliases: Array(101).fill('') };
  const sessions = [unsendable, sampleSession(2)];
  const sets = [...state.sets, empty, unreadable];
  change({ cloudOwnerId: OWNER, sessions, sets, customFoods: [sampleFood, oddFood] });
  // The first workout is refused, and its two sets are held back with it. They get no warning of
  // their own, as nothing is wrong with them.
  expect(brief(sent)).toEqual(
    ['profile', 'preferences', 'workout', 'food_log'].map((type) => `create ${type} null`),
  );
  // An odd food doesn't hold back the profile that contains it. Its warning has `food:` before the
  // id, so that `refusedBefore` doesn't count it among the refused records.
  expect(sent[0]?.payload).toMatchObject({ sourceSnapshot: { customFoods: [{ id: 'koshari' }] } });
  expect(state.syncWarnings).toEqual(
    [unsendable.id, empty.id, unreadable.id, 'food:odd'].map((id) => WARNING + id),
  );

  change({
    sessions: [sampleSession(1), sampleSession(2)],
    sets: sets.slice(0, -1),
    customFoods: [sampleFood],
  });
  // The workout has to be checked before its sets: they are skipped for as long as its id is among
  // the refused. Only the last three operations are compared, which leaves room for others before
  // them.
  expect(brief(sent).slice(-3)).toEqual(['create workout null', 'create set null', 'create set null']);
  // The unreadable set is gone from the list, and its warning goes with it.
  expect(state.syncWarnings).toEqual([WARNING + empty.id]);
  expect(brief(change({ sets: [...state.sets.slice(0, 2), { ...empty, reps: 3 }] }))).toEqual([
    'create set null',
  ]);
  expect(state.syncWarnings).toEqual([]);
});

it('fits long plans, many restrictions and years of weights into the limits', () => {
  const { plan } = sampleSession(1);
  const bodyweights = Array.from({ length: 9000 }, (_, day) => ({ id: sampleId(5, day), date: AT, kg: 80 }));
  change({
    cloudOwnerId: OWNER,
    sessions: [
      sampleSession(1, { plan: { ...plan, durationMinutes: 150, title: { ar: '', en: 'x'.repeat(150) } } }),
    ],
    profile: {
      ...state.profile,
      excludedExerciseIds: Array.from({ length: 70 }, (_, id) => `exercise_${id}`),
    },
    bodyweights,
  });
  expect(state.syncWarnings).toEqual([]);
  const [profile, preferences, workout] = sent.map(({ payload }) => payload as Record<string, never>);
  const kept = (profile as unknown as { sourceSnapshot: AppState }).sourceSnapshot.bodyweights;
  expect(kept.length).toBeGreaterThan(4000);
  // Weights are dropped from the old end of the list; the last one must stay.
  expect(kept.at(-1)).toBe(bodyweights.at(-1));
  expect(preferences?.restrictions).toHaveLength(50);
  expect(workout).toMatchObject({
    title: 'x'.repeat(120),
    sourceSnapshot: { plan: { durationMinutes: 120 } },
  });
});

/**
 * Supplement logs are records of their own, so they are taken out of the samples that belong in
 * the profile. Tests further up may use `makeLog` because their bodies run only after the whole
 * module has been evaluated.
 */
const { supplementLogs: makeLog, ...PROFILE_ITEMS } = ACCOUNT_ITEMS;

it.each(Object.entries(PROFILE_ITEMS))(
  'sends the newest of %s when two phones made too many together',
  (key, item) => {
    const items = Array.from({ length: 3001 }, (_, number) => item(number));
    change({ cloudOwnerId: OWNER, [key]: items });
    expect(state.syncWarnings).toEqual([]);
    // Reads the snapshot directly, which shows what is kept of the 3001 items whatever else the
    // change queued.
    const kept = (profileSnapshot(state) as Record<string, readonly unknown[]>)[key];
    expect(kept?.at(-1)).toEqual(items.at(-1));
  },
);

it('sends what else is new though the recipes are too long for one record', () => {
  const recipe = ACCOUNT_ITEMS.userRecipes(1);
  const ingredients = Array.from({ length: 30 }, () => recipe.ingredients).flat();
  const userRecipes = Array.from({ length: 50 }, (_, number) => ({
    ...recipe,
    id: `${number}`,
    ingredients,
  }));
  change({ cloudOwnerId: OWNER, userRecipes, allergies: ['peanut'] });
  expect(sent[0]?.payload).toMatchObject({ sourceSnapshot: { allergies: ['peanut'] } });
});

it('keeps its hands off what is in conflict, and sends what the user kept', () => {
  change({ cloudOwnerId: OWNER });
  const [first, second] = state.sets as [AppState['sets'][number], AppState['sets'][number]];
  const conflict = {
    entityId: first.id,
    entityType: 'set' as const,
    revision: 4,
    updatedAt: AT,
    deleted: false,
    payload: {},
  };
  expect(change({ syncConflicts: [conflict], sets: [{ ...first, reps: 1 }, second] })).toEqual([]);
  // The conflict is still in `state`, so a deletion has to wait just as the edit did.
  expect(change({ sets: [second] })).toEqual([]);
  // `FORCE_LOCAL` in place of a content hash makes the record differ from what the phone has, so
  // it is sent although the set is as before. Revision 4 is the one that the conflict reported,
  // and the operation builds on it.
  const record = { entityId: first.id, revision: 4, hash: FORCE_LOCAL, entityType: 'set' as const };
  change({
    syncConflicts: [],
    sets: [first, second],
    cloudRecords: withCloudRecords(state.cloudRecords ?? [], [record]),
  });
  expect(brief(sent)).toEqual(['update set 4']);
  // The set is found twice here, as gone from its list and as a deletion that the user kept. The
  // first find marks the record as deleted, so the second queues nothing.
  change({ sets: [second], cloudRecords: withCloudRecords(state.cloudRecords ?? [], [record]) });
  expect(brief(sent)).toEqual(['delete set 4']);
});

it('sends the workouts of another time zone again, also when the app has started anew since', () => {
  const sessions = Array.from({ length: 40 }, (_, number) => sampleSession(number));
  change({ cloudOwnerId: OWNER, sessions });
  // All workouts need a record before the journey, because `withWorkoutsOfZone` marks only those
  // that have one.
  while (hasCloudBacklog(state)) change({});
  state = withWorkoutsOfZone(state, { ...state, timezone: 'Asia/Tokyo' });
  // Another state was looked at last, as none was after a start.
  deriveOperations(
    initialState(),
    { ...initialState(), cloudOwnerId: sampleId(7, 2) },
    () => sampleId(8, count++),
    AT,
  );
  // The state remembered last has another owner, so this one counts as not looked at yet.
  expect(hasCloudBacklog(state)).toBe(true);
  change({});
  const first = sent;
  expect(first.find(({ entityId }) => entityId === sampleId(2, 1))?.payload).toMatchObject({
    timezone: 'Asia/Tokyo',
    localDate: '2021-01-03',
  });
  const all = [...first];
  while (hasCloudBacklog(state)) all.push(...change({}));
  const workouts = all.filter(({ entityType }) => entityType === 'workout');
  // Counts ids and not operations: each of the 40 workouts must have come at least once.
  expect(new Set(workouts.map(({ entityId }) => entityId)).size).toBe(40);
  expect(change({})).toEqual([]);
});

it('puts into the account’s own record what all phones know', () => {
  // The first versions refuse the whole record for any other key, so the server must leave that out for them.
  const keys = [
    ['allergies', 'bodyFacts', 'bodyMeasurements', 'bodyweights', 'customFoods', 'customSupplements'],
    ['groceryItems', 'lengthUnit', 'liftGoals', 'muscleGoals', 'nutritionBody', 'nutritionEnabled'],
    ['nutritionFormula', 'nutritionPlan', 'nutritionPrefs', 'nutritionReview', 'priceOverrides'],
    ['ramadan', 'region', 'routines', 'supplementSchedules', 'targets', 'unit', 'userRecipes'],
  ].flat();
  // Both sides are in alphabetical order, so a new key belongs in its alphabetical place above.
  expect([...PROFILE_KEYS].sort()).toEqual(keys);
  // What has no sample is left out of the tests with two phones.
  expect(Object.keys({ ...PROFILE_ITEMS, ...ACCOUNT_SETTINGS }).sort()).toEqual(keys);
  // An empty list is not the same as none: `liftGoals: []` is sent, `routines` is left out while
  // unset, and setting it to an empty list is a change by itself.
  change({ cloudOwnerId: OWNER, lengthUnit: 'metric', liftGoals: [] });
  const sourceSnapshot = { lengthUnit: 'metric', liftGoals: [], targets: state.targets };
  expect(sent[0]?.payload).toMatchObject({ sourceSnapshot });
  expect(sent[0]?.payload).not.toHaveProperty('sourceSnapshot.routines');
  expect(brief(change({ routines: [] }))).toEqual(['update profile 1']);
});

it('queues at once what was made ahead, as it is by then', async () => {
  const meals = Array.from({ length: 300 }, (_, number) => sampleMeal(number));
  state = { ...state, meals };
  change({ cloudOwnerId: OWNER });
  await makeBacklogAhead(state);
  const [first, ...others] = meals.slice(20) as [AppState['meals'][number]];
  const eaten = { ...first, userConfirmed: false };
  // A change takes 15 waiting records along by itself. What was made ahead raises that to 250.
  expect(change({ meals: [...meals.slice(0, 20), eaten, ...others] })).toHaveLength(250);
  const payload = sent.find(({ entityId }) => entityId === first.id)?.payload;
  // The meal was edited after the work ahead, so a draft made from its old content must not be
  // sent.
  expect(payload).toMatchObject({ sourceSnapshot: { userConfirmed: false } });
});

it('keeps one account from another', () => {
  // An owner must be there first: going from no account to one is allowed, only a change between
  // two throws.
  change({ cloudOwnerId: OWNER });
  expect(() => change({ cloudOwnerId: sampleId(7, 2) })).toThrow(
    'Cloud owner cannot change without separating local data',
  );
});

it('queues a long history a slice at a time, and changes at once', () => {
  const sets = Array.from({ length: 36 }, (_, number) => sampleSet(number, 1));
  state = { ...state, sets };
  const counts = [change({ cloudOwnerId: OWNER }).length];
  expect(brief(sent).slice(0, 3)).toEqual(
    ['profile', 'preferences', 'workout'].map((type) => `create ${type} null`),
  );
  // This set went out with the first part, so its edit is an update. It doesn't wait behind the
  // backlog.
  const [first] = change({ sets: sets.map((set, index) => (index === 0 ? { ...set, reps: 5 } : set)) });
  expect(first).toMatchObject({ action: 'update', payload: { reps: 5 } });
  counts.push(sent.length);
  while (hasCloudBacklog(state)) counts.push(change({}).length);
  // There are 40 records: profile, preferences, a workout, 36 sets and a meal. The first change
  // takes the profile, the preferences and 15 more, which makes 17. The second takes the edited
  // set and 15 more, 16 in all. That leaves 40 - 17 - 15 = 8.
  expect(counts).toEqual([17, 16, 8]);
  expect(new Set(state.cloudRecords?.map(({ entityId }) => entityId)).size).toBe(40);
  expect(change({})).toEqual([]);
});
