import type { SetEvent } from '@velmo/contracts';
import { EQUIPMENT } from '@velmo/exercise-catalog';
import { startTestServer, type TestServer } from '@velmo/server/testing';
import { withWodScore } from '@velmo/training-engine';
import fc from 'fast-check';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { PROFILE_KEYS } from '../domain/cloud/snapshots';
import { gymsForState } from '../domain/places/gyms';
import { correctHistoricalSet } from '../domain/workout/set-corrections';
import { ACCOUNT_ITEMS, ACCOUNT_SETTINGS, TRAINING_SETTINGS } from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { type Phone, startPhone } from './phone.testing';

let server: TestServer;
let phones: readonly [Phone, Phone];

beforeAll(async () => {
  server = await startTestServer();
  phones = [await startPhone(server), await startPhone(server)];
});
afterAll(async () => {
  for (const phone of phones) await phone.stop();
  server.stop();
  server.remove();
});

/** What happens to the requests to come, one each: then the network is well again. */
type Fate = 'arrives' | 'is lost' | 'loses its answer';
let fates: Fate[] = [];
const send = globalThis.fetch;
vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
  const fate = fates.shift();
  if (fate === 'is lost') throw new TypeError('No way to the server');
  const answer = await send(...request);
  if (fate !== 'loses its answer') return answer;
  await answer.text();
  throw new TypeError('The connection broke');
});

/** What the user logged and never took back. */
let logged: Set<string>;
let count = 0;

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
const CHANGES: Readonly<Record<string, (state: AppState, pick: number) => AppState>> = {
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
    if (gyms.length >= 10) return state;
    const id = sampleId(8, ++count);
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

type ListKey = keyof typeof ACCOUNT_ITEMS;
type Item = { readonly id: string };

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
  { id, sessionId }: SetEvent,
): boolean {
  const isFinished = sessions.some((session) => session.id === sessionId && session.status === 'completed');
  return isFinished && !syncConflicts.some(({ entityId }) => entityId === id || entityId === sessionId);
}

const USES = ['eats', 'corrects a set', 'adds to a list'].flatMap((name) => CHANGES[name] ?? []);

async function decide(phone: Phone, pick: number): Promise<void> {
  const { syncConflicts = [] } = phone.state();
  const conflict = syncConflicts[pick % syncConflicts.length];
  if (!conflict) return;
  const isKept = pick % 2 === 0 && !conflict.deleted;
  if (conflict.deleted) {
    for (const { id, sessionId } of phone.state().sets)
      if (sessionId === conflict.entityId) logged.delete(id);
  }
  await (isKept ? phone.keep(conflict) : phone.accept(conflict));
}

const byId = <Item extends { readonly id: string }>(items: readonly Item[]) =>
  [...items].sort((one, other) => (one.id < other.id ? -1 : 1));

/** All that both phones must agree on. */
const shared = (state: AppState) => {
  const { timezone: _own, preferenceVersion: _counted, ...profile } = state.profile;
  const { sessions, sets, meals, equipment } = state;
  const lists = Object.keys(ACCOUNT_ITEMS).map((key) => [key, byId<Item>(state[key as ListKey] ?? [])]);
  return {
    ...Object.fromEntries(PROFILE_KEYS.map((key) => [key, state[key]])),
    ...Object.fromEntries(lists),
    // Each phone stays in the country that it finds itself in.
    region: state.region && { ...state.region, country: '' },
    allergies: [...state.allergies].sort(),
    sessions: byId(sessions),
    sets: byId(sets),
    meals: byId(meals),
    profile,
    equipment,
    gyms: gymsForState(state),
  };
};

const idsOf = (state: AppState) => {
  const lists = Object.keys(ACCOUNT_ITEMS).map((key) => state[key as ListKey] ?? []);
  const { scores = [] } = state.profile.crossfit ?? {};
  return new Set([state.sets, state.meals, scores, ...lists].flat().map(({ id }) => id));
};

const step = fc.record({
  phone: fc.constantFrom(0, 1),
  what: fc.oneof(
    { weight: 3, arbitrary: fc.constantFrom(...Object.keys(CHANGES)) },
    { weight: 2, arbitrary: fc.constant('syncs') },
    { weight: 1, arbitrary: fc.constantFrom('decides', 'restores', 'both sync while one is used') },
  ),
  pick: fc.nat(1000),
  fates: fc.array(fc.constantFrom<Fate>('arrives', 'arrives', 'is lost', 'loses its answer'), {
    maxLength: 6,
  }),
});

const stepOf = (phone: 0 | 1, what: string, pick = 0) => ({ phone, what, pick, fates: [] });

/** What two phones once lost. */
const ONCE_LOST: [ReturnType<typeof stepOf>[]][] = [
  [[stepOf(0, 'scores a benchmark'), stepOf(1, 'travels')]],
];

it('two phones end with the same, and with all that was logged, whatever happens on the way', async () => {
  await fc.assert(
    fc.asyncProperty(fc.array(step, { maxLength: 40, size: 'max' }), async (steps) => {
      logged = new Set();
      fates = [];
      const { email } = (await server.newAccount()).user;
      for (const phone of phones) await phone.join(email);
      await phones[0].sync();
      await phones[1].restore();

      for (const { phone: index, what, pick, fates: ahead } of steps) {
        const phone = phones[index] as Phone;
        const change = CHANGES[what];
        if (change) await phone.change((state) => change(state, pick));
        fates = [...ahead];
        if (what === 'syncs') await phone.sync().catch(requireNetworkFault);
        if (what === 'restores') await phone.restore().catch(requireNetworkFault);
        if (what === 'both sync while one is used') {
          const syncs = phones.map((each) => each.sync().catch(requireNetworkFault));
          for (const used of USES) await phone.change((state) => used(state, pick));
          await Promise.all(syncs);
        }
        if (what === 'decides') await decide(phone, pick).catch(requireNetworkFault);
        fates = [];
      }

      await rest();
      expect(shared(phones[1].state())).toEqual(shared(phones[0].state()));
      for (const phone of phones) expect(phone.state().syncWarnings ?? []).toEqual([]);
      const held = idsOf(phones[0].state());
      expect([...logged].filter((id) => !held.has(id))).toEqual([]);
    }),
    { numRuns: Number(process.env.RUNS ?? 15), examples: ONCE_LOST },
  );
}, 600_000);

/** Syncs, and settles what is open, until nobody has anything to say. */
async function rest(): Promise<void> {
  for (const phone of phones) {
    if (phone.state().sessions.some(({ status }) => status === 'active')) {
      await phone.change((state) => CHANGES['starts or ends a workout']?.(state, 0) ?? state);
    }
  }
  for (let round = 0; round < 12; round++) {
    let news = 0;
    for (const phone of phones) {
      const { acknowledged, conflicts, received } = await phone.sync();
      news += acknowledged + conflicts + received;
      while (phone.state().syncConflicts?.length) {
        news += 1;
        await decide(phone, round);
      }
    }
    if (news === 0) return;
  }
  throw new Error('The phones never come to rest');
}

function requireNetworkFault(error: unknown): void {
  const { code = String(error) } = error as { readonly code?: string };
  if (!['NETWORK_UNAVAILABLE', 'AUTH_REQUIRED', 'INTERNAL'].includes(code)) throw error;
}
