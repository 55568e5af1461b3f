import { AsyncLocalStorage } from 'node:async_hooks';
import { vi } from 'vitest';

// A world in which requests get lost, clocks are off, and apps end in the middle of what they do.

/** What happens to a request. */
export type Fate = 'arrives' | 'is lost' | 'loses its answer' | keyof typeof STRANGE_ANSWERS;

/** What may come back although the server did what was asked. */
const STRANGE_ANSWERS = {
  'breaks the server': () => new Response('<h1>Internal error</h1>', { status: 500 }),
  'is answered with a page': () => new Response('<h1>Welcome to our café</h1>'),
  'is answered with half': (text: string) => new Response(text.slice(0, text.length / 2)),
};

/** The app that runs at the moment. The server runs beside it, and its clock is right. */
const running = new AsyncLocalStorage<{ readonly clockMs: number; hasEnded: boolean }>();
let fates: Fate[] = [];
let onRequest: () => unknown = () => {};

/** Runs a task of an app whose clock is off. Its requests meet these fates, one each; then the network is well again. */
export async function inApp(
  clockMs: number,
  ahead: readonly Fate[],
  task: () => Promise<void>,
): Promise<void> {
  fates = [...ahead];
  try {
    await running.run({ clockMs, hasEnded: false }, task);
  } finally {
    fates = [];
  }
}

/** Runs a task of the app until it is done, or until the app ends with one of its requests. */
export async function untilRequest(number: number, task: () => Promise<unknown>): Promise<void> {
  let left = number;
  const request = new Promise<void>((resolve) => {
    onRequest = () => left-- === 0 && resolve();
  });
  const app = { clockMs: 0, ...running.getStore(), hasEnded: false };
  await Promise.race([running.run(app, task), request]);
  app.hasEnded = true;
  onRequest = () => {};
}

/** Runs a task of the app, and others before its requests from a number on, one before each. */
export async function betweenRequests(
  first: number,
  task: () => Promise<unknown>,
  others: readonly (() => Promise<unknown>)[],
): Promise<void> {
  let number = 0;
  const done: Promise<unknown>[] = [];
  const next = () => {
    const other = others[number++ - first];
    if (!other) return undefined;
    // Its own requests don't count.
    onRequest = () => {};
    const running = other().finally(() => {
      onRequest = next;
    });
    done.push(running);
    return running.catch(() => undefined);
  };
  onRequest = next;
  try {
    await task();
  } finally {
    onRequest = () => {};
    await Promise.all(done);
  }
}

/** Puts the tests of a file into this world. */
export function makeWorldRough(): void {
  const send = globalThis.fetch;
  vi.stubGlobal('fetch', async (url: string, { signal: _patience, ...request }: RequestInit = {}) => {
    // A picture on the phone.
    if (url.startsWith('data:')) return send(url);
    if (running.getStore()?.hasEnded) throw new TypeError('An app that has ended asks for nothing more');
    await onRequest();
    const fate = fates.shift();
    if (fate === 'is lost') throw new TypeError('No way to the server');
    // The app's patience is for its server, not for a busy computer.
    const answer = await send(url, request);
    if (fate === undefined || fate === 'arrives') return answer;
    const text = await answer.text();
    if (fate !== 'loses its answer') return STRANGE_ANSWERS[fate](text);
    throw new TypeError('The connection broke');
  });

  const rightNow = Date.now;
  const now = () => rightNow() + (running.getStore()?.clockMs ?? 0);
  vi.stubGlobal(
    'Date',
    class extends Date {
      static override now = now;
      constructor(...values: unknown[]) {
        super(...((values.length > 0 ? values : [now()]) as []));
      }
    },
  );
}
