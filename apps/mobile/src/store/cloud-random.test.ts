import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import fc from 'fast-check';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { PROFILE_KEYS } from '../domain/cloud/snapshots';
import { gymsForState } from '../domain/person/places/gyms';
import { PHOTO_FOLDER } from '../domain/progress/physique/progress-photos';
import { ACCOUNT_ITEMS } from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { type Phone, restarted, startPhone } from './phone.testing';
import { betweenRequests, type Fate, inApp, makeWorldRough, untilRequest } from './rough-world.testing';
import {
  beginAnew,
  CHANGES,
  deleted,
  type Item,
  type ListKey,
  logged,
  PHONE_KEYS,
} from './user-changes.testing';

/** Plays on for so long instead of the usual few runs: `MINUTES=30 npx vitest run …`. */
const MINUTES = Number(process.env.MINUTES ?? 0);

let server: TestServer;
let phones: [Phone, Phone];

makeWorldRough();
beforeAll(async () => {
  server = await startTestServer();
  phones = [await startPhone(server), await startPhone(server)];
});
afterAll(async () => {
  for (const phone of phones) await phone.stop();
  server.stop();
  server.remove();
});

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
/** How far a phone's clock is off. At the last one every session of the server seems to be over. */
const CLOCKS_MS = [0, 0, -7 * MINUTE_MS, 9 * MINUTE_MS, 70 * MINUTE_MS, -1 * DAY_MS, 21 * DAY_MS];

/** The one account that both phones are signed in to. */
let email = '';

const USES = ['eats', 'corrects a set', 'adds to a list'].flatMap((name) => CHANGES[name] ?? []);
/** Changes of the records that both phones put together. */
const SHARED = [
  'adds to a list',
  'changes an item',
  'removes an item',
  'changes a setting',
  'changes the training',
];
const IN_A_ROW = 'merges while the other one sends two changes in a row';

async function decide(phone: Phone, pick: number): Promise<void> {
  const { syncConflicts = [] } = phone.state();
  const conflict = syncConflicts[pick % syncConflicts.length];
  if (!conflict) return;
  const isKept = pick % 2 === 0 && !conflict.deleted;
  const lost = phone
    .state()
    .sets.filter(({ sessionId }) => conflict.deleted && sessionId === conflict.entityId);
  await (isKept ? phone.keep(conflict) : phone.accept(conflict));
  for (const { id } of lost) logged.delete(id);
}

const byId = <Item extends { readonly id: string }>(items: readonly Item[]) =>
  [...items].sort((one, other) => (one.id < other.id ? -1 : 1));

/** All that both phones must agree on. */
const shared = (state: AppState) => {
  // Each phone stays in the country that it finds itself in, and its weeks begin as they do there.
  const { timezone: _own, weekStarts: _there, preferenceVersion: _counted, ...profile } = state.profile;
  const { sessions, sets, meals, equipment } = state;
  const lists = Object.keys(ACCOUNT_ITEMS).map((key) => [key, byId<Item>(state[key as ListKey] ?? [])]);
  return {
    ...Object.fromEntries(PROFILE_KEYS.map((key) => [key, state[key]])),
    ...Object.fromEntries(lists),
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

/** What the user does with a phone, beside changing their data. */
const ACTS: Readonly<Record<string, (phone: Phone, pick: number) => Promise<unknown>>> = {
  syncs: (phone) => phone.sync(),
  restores: (phone) => phone.restore(),
  decides: decide,
  'both sync while one is used': async (phone, pick) => {
    const syncs = phones.map((each) => each.sync());
    for (const used of USES) await phone.change((state) => used(state, pick));
    for (const result of await Promise.allSettled(syncs)) {
      if (result.status === 'rejected') throw result.reason;
    }
  },
  [IN_A_ROW]: async (phone, pick) => {
    const [other] = phones.filter((each) => each !== phone) as [Phone];
    const use = (each: Phone, what: string) => each.change((state) => CHANGES[what]?.(state, pick) ?? state);
    await use(phone, 'adds to a list');
    const between = ['changes a setting', SHARED[pick % SHARED.length] ?? ''].map((what) => async () => {
      await use(other, what);
      await other.sync();
    });
    await betweenRequests(Math.floor(pick / SHARED.length) % 3, phone.sync, between);
  },
  'ends the app during a sync': async (phone, pick) => {
    await untilRequest(pick % 8, phone.sync);
    await restart(phone);
  },
  'signs out': async (phone) => {
    signedOut.add(phone.device.folder);
    await phone.account.signOut();
  },
  'signs in': signIn,
  'takes a photo': async (phone, pick) => {
    const picture = `data:image/jpeg;base64,${btoa(`photo ${pick}`)}`;
    await phone.addProgressPhotos([{ uri: picture, view: 'front' }]);
    const id = phone.state().progressPhotos?.at(-1)?.id ?? '';
    pictures.set(id, `photo ${pick}`);
  },
  'deletes a photo': async (phone, pick) => {
    const { progressPhotos = [] } = phone.state();
    const photo = progressPhotos[pick % progressPhotos.length];
    if (photo) await phone.removeProgressPhoto(photo.id);
  },
};

/** What each photo shows. */
const pictures = new Map<string, string>();

async function restart(phone: Phone): Promise<void> {
  const again = await restarted(phone);
  phones = phones.map((each) => (each === phone ? again : each)) as [Phone, Phone];
  await again.clearStrayPhotos();
}

/** The folders of the phones whose user has signed out. */
const signedOut = new Set<string>();

async function signIn({ account, device }: Phone): Promise<void> {
  if (!signedOut.has(device.folder)) return;
  await account.signIn(email, PASSWORD);
  signedOut.delete(device.folder);
}

/** What only this phone has: no sync, restore or start of the app may touch it. */
function ownOf({ state, device }: Phone): unknown {
  const { progressPhotos = [] } = state();
  const folder = join(device.folder, 'documents', PHOTO_FOLDER);
  const files = existsSync(folder) ? readdirSync(folder) : [];
  expect(files.sort()).toEqual(progressPhotos.map(({ id }) => `${id}.jpg`).sort());
  for (const { id } of progressPhotos) {
    expect(readFileSync(join(folder, `${id}.jpg`), 'utf8')).toBe(pictures.get(id));
  }
  return Object.fromEntries(PHONE_KEYS.map((key) => [key, state()[key]]));
}

const CHANGES_OWN = ['takes a photo', 'deletes a photo'];

const step = fc.record({
  phone: fc.constantFrom(0, 1),
  what: fc.oneof(
    { weight: 5, arbitrary: fc.constantFrom(...Object.keys(CHANGES)) },
    { weight: 3, arbitrary: fc.constant('syncs') },
    { weight: 2, arbitrary: fc.constantFrom(...Object.keys(ACTS), IN_A_ROW, IN_A_ROW) },
  ),
  pick: fc.nat(1000),
  clockMs: fc.constantFrom(...CLOCKS_MS),
  fates: fc.array(
    fc.oneof(
      { weight: 3, arbitrary: fc.constant<Fate>('arrives') },
      {
        weight: 2,
        arbitrary: fc.constantFrom<Fate>(
          'is lost',
          'loses its answer',
          'breaks the server',
          'is answered with a page',
          'is answered with half',
        ),
      },
    ),
    { maxLength: 6 },
  ),
});

const stepOf = (phone: 0 | 1, what: string, pick = 0) => ({ phone, what, pick, clockMs: 0, fates: [] });

/** What two phones once lost. */
const ONCE_LOST: [ReturnType<typeof stepOf>[]][] = [
  [[stepOf(0, 'scores a benchmark'), stepOf(1, 'travels')]],
  [[stepOf(1, 'travels'), stepOf(0, 'changes a setting', 643)]],
  [[stepOf(0, 'adds a place'), stepOf(1, 'adds a place')]],
  [[stepOf(0, IN_A_ROW, 535)]],
  [[stepOf(0, IN_A_ROW, 873)]],
];

it(
  'two phones end with the same, and with all that was logged, whatever happens on the way',
  async () => {
    await fc.assert(
      fc.asyncProperty(fc.array(step, { maxLength: 40, size: 'max' }), async (steps) => {
        beginAnew();
        signedOut.clear();
        email = (await server.newAccount()).user.email;
        for (const phone of phones) await phone.join(email);
        await phones[0].sync();
        await phones[1].restore();
        const own = phones.map(ownOf);

        for (const { phone: index, what, pick, clockMs, fates } of steps) {
          await inApp(clockMs, fates, async () => {
            const change = CHANGES[what];
            if (change) await phones[index].change((state) => change(state, pick));
            await ACTS[what]?.(phones[index], pick).catch(requireNetworkFault);
          });
          if (CHANGES[what] || CHANGES_OWN.includes(what)) own[index] = ownOf(phones[index]);
          expect(phones.map(ownOf)).toEqual(own);
        }

        await rest();
        expect(shared(phones[1].state())).toEqual(shared(phones[0].state()));
        for (const phone of phones) expect(phone.state().syncWarnings ?? []).toEqual([]);
        const [place, ...others] = gymsForState(phones[0].state());
        // Each phone deleted another one, and the last one can't go.
        if (place && others.length === 0) deleted.delete(place.id);
        const held = idsOf(phones[0].state());
        expect([...logged].filter((id) => !held.has(id))).toEqual([]);
        expect([...deleted].filter((id) => held.has(id))).toEqual([]);

        const [{ state }, lost] = phones;
        await lost.join(email);
        await lost.restore();
        expect(shared(lost.state())).toEqual(shared(state()));
      }),
      {
        examples: ONCE_LOST,
        ...(MINUTES > 0 ? { numRuns: 1e6, interruptAfterTimeLimit: MINUTES * MINUTE_MS } : { numRuns: 15 }),
      },
    );
  },
  (MINUTES + 10) * MINUTE_MS,
);

/** Syncs, and settles what is open, until nobody has anything to say. */
async function rest(): Promise<void> {
  for (const phone of phones) {
    await signIn(phone);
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

/** Whatever else ends a sync is a fault of the app. */
function requireNetworkFault(error: unknown): void {
  const { code = String(error) } = error as { readonly code?: string };
  const isExpected =
    ['NETWORK_UNAVAILABLE', 'HTTP_500', 'INVALID_RESPONSE'].includes(code) ||
    (signedOut.size > 0 && ['NOT_SIGNED_IN', 'SIGN_IN_TO_RESOLVE'].includes(code));
  if (!isExpected) throw error;
}
