/*
 * Checks a resolver built over small fixed tables and a store of two functions, whose contents and
 * configuration each test chooses. The helper returns the resolver with the list of paths for
 * which an address was given out, so a test can compare what is shown with what counted as a use.
 * The cases go from an empty store, through stored files and a built-in still, to a missing host
 * and missing rows.
 */
import { expect, test } from 'vitest';
import { createV3Resolver } from './create-v3-resolver';

const full = { path: 'v3/clips/squat.mp4', bytes: 400 };
const small = { path: 'v3/clips/squat.small.mp4', bytes: 90 };
const remoteStill = { path: 'v3/stills/squat.webp', bytes: 30 };
const files = { still: remoteStill.path, stillBytes: 30, motion: full.path, motionBytes: 400 };
const tables = {
  rows: {
    squat: { spec: 'squat' },
    jump: { spec: 'squat', similar: true },
    plank: { spec: 'plank' },
    lost: { spec: 'lost' },
  },
  thumbs: { squat: { builtIn: 'squat' }, plank: { builtIn: 'plank' } },
  bundled: { plank: { still: { builtIn: 'plank still' } } },
  remote: { squat: { ...files, motionSmall: small.path, motionSmallBytes: small.bytes }, plank: files },
} as const;

function resolver({ stored = [] as string[], isConfigured = true } = {}) {
  const used: string[] = [];
  const mediaLocalUri = (path: string) => {
    if (!stored.includes(path)) return null;
    used.push(path);
    return `file:///${path}`;
  };
  return { used, resolve: createV3Resolver(tables, { mediaConfigured: () => isConfigured, mediaLocalUri }) };
}

test('with nothing downloaded, the connection decides which clip could be fetched', () => {
  const { resolve } = resolver();
  // Without a connection argument the resolver takes "unknown", which isn't unmetered, so the clip
  // of 90 bytes is offered and not the one of 400.
  expect(resolve('squat')).toEqual({
    spec: 'squat',
    similar: false,
    thumb: tables.thumbs.squat,
    still: undefined,
    stillRemote: remoteStill,
    motion: undefined,
    motionRemote: small,
    offline: false,
  });
  expect(resolve('jump', { kind: 'wifi' })).toMatchObject({ similar: true, motionRemote: full });
  expect(resolve('squat', { kind: 'wifi', metered: true })?.motionRemote).toEqual(small);
});

test('what is on the phone is shown, and only that counts as used', () => {
  const both = resolver({ stored: [full.path, small.path, remoteStill.path] });
  expect(both.resolve('squat', 'wifi')).toMatchObject({
    still: `file:///${remoteStill.path}`,
    stillRemote: undefined,
    motion: `file:///${full.path}`,
    motionRemote: undefined,
    offline: true,
  });
  // The small clip is stored too, but its lookup is skipped once the full one has an address;
  // asking for both would mark both as used.
  expect(both.used).toEqual([remoteStill.path, full.path]);
  // A stored small clip is enough: even on Wi-Fi the full one isn't offered in its place.
  const smaller = resolver({ stored: [small.path] }).resolve('squat', 'wifi');
  expect(smaller).toMatchObject({ motion: `file:///${small.path}`, motionRemote: undefined, offline: true });
});

test('a built-in still is taken before a downloaded one', () => {
  const { resolve, used } = resolver({ stored: [remoteStill.path] });
  expect(resolve('plank')).toMatchObject({ still: tables.bundled.plank.still, stillRemote: undefined });
  // The built-in still ends the lookup before the store is asked for the downloaded one.
  expect(used).toEqual([]);
});

test('without a host nothing is offered, but what was downloaded stays', () => {
  const { resolve } = resolver({ stored: [full.path], isConfigured: false });
  expect(resolve('squat')).toMatchObject({ stillRemote: undefined, motion: `file:///${full.path}` });
  expect(resolver({ isConfigured: false }).resolve('squat')?.motionRemote).toBeUndefined();
});

test('exercises without a row or a thumbnail have none of this', () => {
  const { resolve } = resolver();
  // The first has no row; the second has one, but its spec has no thumbnail.
  expect([resolve('unknown'), resolve('lost')]).toEqual([undefined, undefined]);
});
