/*
 * Drives the queue through whole runs over a network that the test controls while they are under
 * way. Settings are read at the moment of each call, so a test can change them between runs, or
 * hold fetches open and then cancel or replace the run around them. The names of the jobs are
 * their positions, and the list of tried names shows what was really started, as opposed to what
 * the progress counts.
 */
import { describe, expect, it } from 'vitest';
import { createDownloadQueue } from './download-queue';

type Job = { readonly name: string; readonly bytes: number };

const jobs = (count: number): Job[] => Array.from({ length: count }, (_, i) => ({ name: `${i}`, bytes: 10 }));

/** A queue over a network whose answers the test decides. */
function setUp(options: { concurrency?: number; maxConsecutiveFailures?: number } = {}) {
  const tried: string[] = [];
  const network = { isAllowed: true, fails: (_job: Job): boolean => false, held: Promise.resolve() };
  const queue = createDownloadQueue<Job>({
    fetch: async (job) => {
      tried.push(job.name);
      // Decided before the wait, so a later change to the settings doesn't alter a fetch that is
      // already held.
      const fails = network.fails(job);
      await network.held;
      // Odd jobs fail by throwing and even ones by returning false, so that both ways have to
      // count as failures.
      if (fails && Number(job.name) % 2) throw new Error('lost');
      return !fails;
    },
    canRun: async () => network.isAllowed,
    ...options,
  });
  return { queue, network, tried };
}

/** Holds all fetches until the answer is called. */
function hold(network: { held: Promise<void> }): () => void {
  // The promise runs its callback at once, so this is already replaced when the function returns.
  let release = () => {};
  network.held = new Promise((resolve) => {
    release = resolve;
  });
  return release;
}

describe('createDownloadQueue', () => {
  it('runs the jobs a few at a time and tells of each step', async () => {
    const { queue, network, tried } = setUp();
    const release = hold(network);
    const seen: string[] = [];
    const stop = queue.subscribe(() => seen.push(`${queue.progress().state} ${queue.progress().bytesDone}`));
    const run = queue.start(jobs(3));
    // A timer lets the pending promise steps finish first; the first batch of two has then begun,
    // and the third job must wait for it.
    await new Promise((resolve) => setTimeout(resolve));
    expect(tried).toEqual(['0', '1']);
    release();
    expect(await run).toEqual({ state: 'done', total: 3, done: 3, failed: 0, bytesTotal: 30, bytesDone: 30 });
    // One call when the run begins, one after each batch, and one at its end.
    expect(seen).toEqual(['running 0', 'running 20', 'running 30', 'done 30']);
    stop();
    expect(await queue.start([])).toMatchObject({ state: 'done', total: 0, bytesTotal: 0 });
    expect(seen).toHaveLength(4);
  });

  it('gives up after six failures in a row, and retries them all in their order', async () => {
    const { queue, network, tried } = setUp();
    network.fails = () => true;
    // After three batches of two, six failures in a row end the run; the last two jobs count as
    // failed without having been tried.
    expect(await queue.start(jobs(8))).toMatchObject({ state: 'failed', done: 0, failed: 8 });
    expect(tried).toHaveLength(6);

    network.fails = ({ name }) => name === '4';
    expect(await queue.retry()).toMatchObject({
      state: 'failed',
      total: 8,
      done: 7,
      failed: 1,
      bytesDone: 70,
    });
    expect(tried.slice(6)).toEqual(['0', '1', '2', '3', '4', '5', '6', '7']);
    network.fails = () => false;
    expect(await queue.retry()).toMatchObject({ state: 'done', done: 8, failed: 0 });
    expect(await queue.retry()).toMatchObject({ state: 'done', done: 8 });
    // 6 + 8 + 1 tries: the second retry takes just job 4, and the third finds nothing failed and
    // starts nothing.
    expect(tried).toHaveLength(15);
  });

  // The count runs through a batch in job order, but is compared with the limit after the batch.
  // In the last case, job 1 makes it 1, and jobs 2 and 3 raise it to 3, so the run ends after four
  // tries.
  it.each([
    ['a success and then a failure leaves one', ['1', '3', '5'], 6],
    ['a failure and then a success leaves none', ['0', '2', '4'], 6],
    ['too many at the end of a batch end the run', ['1', '2', '3'], 4],
  ])('counts failures in the order of the jobs: %s', async (_case, failing, tries) => {
    const { queue, network, tried } = setUp({ maxConsecutiveFailures: 2 });
    network.fails = ({ name }) => failing.includes(name);
    expect((await queue.start(jobs(6))).state).toBe('failed');
    expect(tried).toHaveLength(tries);
  });

  it('waits while it may not run, and goes on with the first job', async () => {
    // A concurrency of 0 is raised to 1; empty batches would never shorten the list of pending
    // jobs.
    const { queue, network, tried } = setUp({ concurrency: 0 });
    network.isAllowed = false;
    expect(await queue.start(jobs(2))).toMatchObject({ state: 'waiting', done: 0 });
    expect((await queue.resume()).state).toBe('waiting');
    expect(tried).toEqual([]);
    network.isAllowed = true;
    expect(await queue.resume()).toMatchObject({ state: 'done', done: 2 });
    expect(tried).toEqual(['0', '1']);
  });

  it('goes on after its check itself has failed', async () => {
    let fails = true;
    const queue = createDownloadQueue<Job>({
      fetch: async () => true,
      canRun: () => (fails ? Promise.reject(new Error('no answer')) : Promise.resolve(true)),
    });
    await expect(queue.start(jobs(2))).rejects.toThrow('no answer');
    // The rejection skips the step that ends a run, so the state stays as it was, and resuming has
    // to accept it.
    expect(queue.progress().state).toBe('running');
    fails = false;
    expect(await queue.resume()).toMatchObject({ state: 'done', done: 2 });
  });

  it('counts nothing of a run that was cancelled or replaced', async () => {
    const { queue, network, tried } = setUp();
    queue.cancel();
    expect(queue.progress().state).toBe('idle');

    const release = hold(network);
    const cancelled = queue.start(jobs(4));
    // One turn is enough for the permission check to pass and both fetches to start, so the
    // cancellation meets them in flight.
    await Promise.resolve();
    queue.cancel();
    release();
    expect(await cancelled).toMatchObject({ state: 'cancelled', total: 4, done: 0 });
    expect(tried).toEqual(['0', '1']);

    const releaseOld = hold(network);
    const old = queue.start(jobs(4));
    await Promise.resolve();
    // The old fetches already wait on the earlier promise; this frees those of the new run alone.
    network.held = Promise.resolve();
    expect(await queue.start(jobs(1))).toMatchObject({ state: 'done', total: 1, done: 1 });
    releaseOld();
    await old;
    // The two late arrivals of the old run would have made this 3 jobs and 30 bytes.
    expect(queue.progress()).toMatchObject({ state: 'done', total: 1, done: 1, bytesDone: 10 });
  });

  it('stays cancelled when a watcher cancels it at its last step', async () => {
    const { queue } = setUp();
    // Cancelling here happens inside the update after the last batch, before the run ends itself.
    // The run must then notice that it was ended, and not overwrite the state with "done".
    queue.subscribe(() => {
      if (queue.progress().done === 2) queue.cancel();
    });
    expect((await queue.start(jobs(2))).state).toBe('cancelled');
  });
});
