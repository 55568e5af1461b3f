import { startTestServer, type TestServer } from '@velmo/server/testing';
import fc from 'fast-check';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { PROFILE_KEYS } from '../domain/cloud/snapshots';
import { gymsForState } from '../domain/places/gyms';
import { ACCOUNT_ITEMS } from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { type Phone, startPhone } from './phone.testing';
import { beginAnew, CHANGES, type Item, type ListKey, logged } from './user-changes.testing';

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
  return new Set([state.sets, state.meals, gymsForState(state), scores, ...lists].flat().map(({ id }) => id));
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
  [[stepOf(1, 'travels'), stepOf(0, 'changes a setting', 643)]],
  [[stepOf(0, 'adds a place'), stepOf(1, 'adds a place')]],
];

it('two phones end with the same, and with all that was logged, whatever happens on the way', async () => {
  await fc.assert(
    fc.asyncProperty(fc.array(step, { maxLength: 40, size: 'max' }), async (steps) => {
      beginAnew();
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
