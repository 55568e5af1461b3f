/*
 * Checks both ways of reading a pantry text: on the phone, with real parsing and a fixed time, and
 * through the server, with a fake requestApi in place of the network. The local reading also
 * supplies a valid answer for the fake server to give.
 */
import { expect, it, vi } from 'vitest';
import type { RequestApi } from './api-client';
import { interpretPantryLocally, interpretPantryRemote } from './interpret-pantry';

const NOW = '2026-12-23T08:00:00Z';

it('reads a text on the phone in the form of an answer', async () => {
  // The Arabic-Indic digit is read as 2 and the unit as kg, so the resolved pantry holds 2 × 1000
  // = 2000 grams.
  expect(await interpretPantryLocally('عندي ٢ كيلو رز وحساسية من اللبن', NOW)).toMatchObject({
    schemaVersion: 1,
    source: 'local',
    status: 'unconfirmed',
    textIntent: { ingredients: [{ name: 'رز', quantity: 2, unit: 'kg' }], allergies: ['milk'] },
    resolution: {
      intent: { pantry: [{ foodId: 'rice-cooked', grams: 2000 }], allergies: ['milk'], now: NOW },
    },
  });
  await expect(interpretPantryLocally('20000 g rice', NOW)).rejects.toThrow();
});

it('gives the server the time that an AI takes, and takes no answer of another form', async () => {
  const { textIntent, resolution } = await interpretPantryLocally('eggs', NOW);
  const requestApi = vi.fn<RequestApi>(async () => ({ source: 'ai', textIntent, resolution }));
  const { signal } = new AbortController();
  const request = { requestId: 'a', prompt: 'eggs', signal, expectedOwnerId: 'me' };
  expect(await interpretPantryRemote(requestApi, request)).toMatchObject({
    source: 'ai',
    resolution: { resolved: [{ foodId: 'egg-boiled', grams: null }] },
  });
  // Signal and owner must arrive as request options, not in the body.
  expect(requestApi).toHaveBeenCalledWith('/v1/pantry/interpret', {
    method: 'POST',
    body: { requestId: 'a', prompt: 'eggs' },
    timeoutMs: 55_000,
    signal,
    expectedOwnerId: 'me',
  });
  // Without the intent and its resolution the same request has to reject.
  requestApi.mockResolvedValue({ source: 'ai' });
  await expect(interpretPantryRemote(requestApi, request)).rejects.toThrow();
});
