import { createWatchers } from '../../basics/watchers';

export type DownloadProgress = {
  readonly state: 'idle' | 'running' | 'waiting' | 'failed' | 'done' | 'cancelled';
  readonly total: number;
  readonly done: number;
  /** Those that were never tried, since so many before them failed, count too. */
  readonly failed: number;
  readonly bytesTotal: number;
  /** The expected sizes of the files that have arrived. */
  readonly bytesDone: number;
};

type QueueOptions<Job> = {
  /** Tells whether the job succeeded. It may run for an old job and a new one at the same time. */
  readonly fetch: (job: Job) => Promise<boolean>;
  /** Whether the next batch may start now. */
  readonly canRun: () => Promise<boolean>;
  /** Jobs in a batch. */
  readonly concurrency?: number;
  readonly maxConsecutiveFailures?: number;
};

export type DownloadQueue<Job> = {
  /** Begins afresh with these jobs. */
  readonly start: (jobs: readonly Job[]) => Promise<DownloadProgress>;
  /** Goes on after a wait. */
  readonly resume: () => Promise<DownloadProgress>;
  /** Tries again what failed. */
  readonly retry: () => Promise<DownloadProgress>;
  readonly cancel: () => void;
  readonly progress: () => DownloadProgress;
  /** Calls back after every change; gives what ends that. */
  readonly subscribe: (watcher: () => void) => () => void;
};

const IDLE: DownloadProgress = Object.freeze({
  state: 'idle',
  total: 0,
  done: 0,
  failed: 0,
  bytesTotal: 0,
  bytesDone: 0,
});

/** Works through jobs a few at a time. It waits while it may not run, and gives up when too many in a row fail. */
export function createDownloadQueue<Job extends { readonly bytes: number }>({
  fetch,
  canRun,
  concurrency = 2,
  maxConsecutiveFailures = 6,
}: QueueOptions<Job>): DownloadQueue<Job> {
  const batchSize = Math.max(1, concurrency);
  const watchers = createWatchers();
  let progress = IDLE;
  let pending: readonly Job[] = [];
  let failed: readonly Job[] = [];
  /** Moved on by whatever ends a run from outside: that run then changes nothing more. */
  let generation = 0;
  let isRunning = false;

  function publish(change: Partial<DownloadProgress>): void {
    progress = { ...progress, ...change };
    watchers.tell();
  }

  async function run(own: number): Promise<DownloadProgress> {
    let failuresInRow = 0;
    publish({ state: 'running' });
    while (own === generation && pending.length > 0) {
      const isAllowed = await canRun();
      if (own !== generation) return progress;
      if (!isAllowed) return end('waiting');
      const batch = pending.slice(0, batchSize);
      const results = await Promise.all(batch.map(succeeds));
      if (own !== generation) return progress;
      pending = pending.slice(batch.length);
      failuresInRow = results.reduce((count, hasSucceeded) => (hasSucceeded ? 0 : count + 1), failuresInRow);
      tally(batch, results, failuresInRow >= maxConsecutiveFailures);
    }
    return own === generation ? end(failed.length > 0 ? 'failed' : 'done') : progress;
  }

  function end(state: DownloadProgress['state']): DownloadProgress {
    isRunning = false;
    publish({ state });
    return progress;
  }

  /** Whatever goes wrong with a job is its failure, and the next one's turn. */
  const succeeds = (job: Job): Promise<boolean> => fetch(job).catch(() => false);

  function tally(batch: readonly Job[], results: readonly boolean[], givesUp: boolean): void {
    const arrived = batch.filter((_job, index) => results[index]);
    failed = [...failed, ...batch.filter((_job, index) => !results[index]), ...(givesUp ? pending : [])];
    if (givesUp) pending = [];
    publish({
      done: progress.done + arrived.length,
      bytesDone: progress.bytesDone + bytesOf(arrived),
      failed: failed.length,
    });
  }

  function begin(): Promise<DownloadProgress> {
    const own = generation;
    isRunning = true;
    return run(own).catch((error: unknown) => {
      if (own === generation) isRunning = false;
      throw error;
    });
  }

  return {
    start(jobs) {
      generation += 1;
      pending = [...jobs];
      failed = [];
      progress = { ...IDLE, total: jobs.length, bytesTotal: bytesOf(jobs) };
      return begin();
    },
    resume() {
      // A run whose check failed has left the state at "running".
      const isStopped = !isRunning && (progress.state === 'waiting' || progress.state === 'running');
      return isStopped ? begin() : Promise.resolve(progress);
    },
    retry() {
      if (progress.state !== 'failed') return Promise.resolve(progress);
      pending = failed;
      failed = [];
      publish({ failed: 0 });
      return begin();
    },
    cancel() {
      if (progress.state !== 'running' && progress.state !== 'waiting') return;
      generation += 1;
      pending = [];
      end('cancelled');
    },
    progress: () => progress,
    subscribe: watchers.subscribe,
  };
}

const bytesOf = (jobs: readonly { readonly bytes: number }[]): number =>
  jobs.reduce((sum, { bytes }) => sum + bytes, 0);
