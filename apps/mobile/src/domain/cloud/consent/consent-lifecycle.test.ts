import { beforeEach, expect, it } from 'vitest';
import { ConsentLifecycle, type ConsentSnapshot } from './consent-lifecycle';

/** Writes that the server has yet to answer, in the order in which they came. */
let waiting: { readonly granted: boolean; readonly answer: (isSaved: boolean) => Promise<void> }[];
let shown: ConsentSnapshot[];
beforeEach(() => {
  waiting = [];
  shown = [];
});

function consent(granted: boolean): ConsentLifecycle {
  const lifecycle = new ConsentLifecycle(
    'owner',
    'openai',
    'coach',
    '1',
    granted,
    (record) =>
      new Promise<void>((resolve, reject) => {
        waiting.push({
          granted: record.granted,
          answer: async (isSaved) => {
            if (isSaved) resolve();
            else reject(new Error('offline'));
            await settled();
          },
        });
      }),
  );
  lifecycle.subscribe((snapshot) => shown.push(snapshot));
  return lifecycle;
}

const settled = () => new Promise((resolve) => setTimeout(resolve));

/** Switches as a screen does, which reads failures from the snapshot. */
async function wish(lifecycle: ConsentLifecycle, ...wishes: boolean[]): Promise<void> {
  for (const desired of wishes) lifecycle.setDesired(desired).catch(() => undefined);
  await settled();
}

it('sends every withdrawal in order, and a grant only while it is still wanted', async () => {
  const lifecycle = consent(true);
  await wish(lifecycle, false, true, false, true);
  expect(lifecycle.snapshot()).toEqual({ granted: false, desired: true, pending: true, error: null });
  const sent: boolean[] = [];
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    sent.push(next.granted);
    await next.answer(true);
  }
  expect(sent).toEqual([false, false, true]);
  expect(lifecycle.snapshot()).toEqual({ granted: true, desired: true, pending: false, error: null });
  expect(shown.every(({ granted, pending }) => !(granted && pending))).toBe(true);
});

it.each([
  [true, 'grant'],
  [false, 'withdrawal'],
])('blocks sending when the wish %s could not be saved, until a retry', async (desired, error) => {
  const lifecycle = consent(!desired);
  await wish(lifecycle, desired);
  await waiting.shift()?.answer(false);
  expect(lifecycle.snapshot()).toEqual({ granted: false, desired, pending: false, error });
  expect(() => lifecycle.begin()).toThrow('CONSENT_REQUIRED');
  const retry = lifecycle.retry();
  await settled();
  await waiting.shift()?.answer(true);
  await retry;
  expect(lifecycle.snapshot()).toEqual({ granted: desired, desired, pending: false, error: null });
});

it('forgets the failure of a grant that was taken back meanwhile', async () => {
  const lifecycle = consent(false);
  await wish(lifecycle, true);
  await wish(lifecycle, false);
  await waiting.shift()?.answer(false);
  await waiting.shift()?.answer(true);
  expect(lifecycle.snapshot()).toEqual({ granted: false, desired: false, pending: false, error: null });
});

it('ends requests under way with any change, and with the screen', async () => {
  const lifecycle = consent(true);
  const [ticket, finished] = [lifecycle.begin(), lifecycle.begin()];
  finished.finish();
  expect([ticket.isCurrent(), finished.isCurrent()]).toEqual([true, true]);
  await wish(lifecycle, false, true);
  expect([ticket.signal.aborted, ticket.isCurrent(), finished.isCurrent()]).toEqual([true, false, false]);
  await waiting.shift()?.answer(true);
  await waiting.shift()?.answer(true);

  const later = lifecycle.begin();
  await wish(lifecycle, false);
  const changes = shown.length;
  lifecycle.dispose();
  await waiting.shift()?.answer(true);
  expect([later.isCurrent(), shown.length]).toEqual([false, changes]);
  await expect(lifecycle.setDesired(true)).rejects.toThrow('CONSENT_DISPOSED');
  expect(() => lifecycle.begin()).toThrow('CONSENT_REQUIRED');
});
