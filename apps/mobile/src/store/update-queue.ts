import type { SyncOperation } from '@velmo/contracts';
import type { OutboxEffects } from '../domain/cloud/outbox';
import type { AppState } from '../state/app-state';
import { applyJob, type Mutator } from './apply-job';

export type Update = (mutator: Mutator, syncChange?: boolean, effects?: OutboxEffects) => Promise<void>;

/** What the queue changes, and where it saves. */
export type Target = {
  /** Ends once the state is all that is saved, and fails when that can't be read. */
  readonly loaded: () => Promise<void>;
  readonly state: () => AppState;
  readonly save: (
    state: AppState,
    operations: readonly SyncOperation[],
    effects: OutboxEffects | undefined,
  ) => Promise<void>;
  /** Shows a state that is saved. */
  readonly publish: (state: AppState) => void;
  /** A change was refused or couldn't be saved. */
  readonly onFailure: (error: unknown) => void;
};

type UpdateJob = {
  readonly mutator: Mutator;
  readonly syncChange: boolean | undefined;
  readonly effects: OutboxEffects | undefined;
  readonly resolve: () => void;
  readonly reject: (error: unknown) => void;
};

type Replacement = Pick<UpdateJob, 'resolve' | 'reject'> & { readonly task: () => Promise<AppState> };

/**
 * Applies changes one after another, in the order in which they came. Those that wait together are saved together,
 * and only what is saved is shown.
 */
export function createUpdateQueue(target: Target) {
  const waiting: UpdateJob[] = [];
  const replacements: Replacement[] = [];
  let isDraining = false;

  const update: Update = (mutator, syncChange, effects) =>
    new Promise((resolve, reject) => {
      const job = { mutator, syncChange, effects, resolve, reject };
      if (replacements.length > 0) return refuse(job);
      waiting.push(job);
      drain();
    });

  /**
   * Puts another state in the place of the current one. What was asked for until then was meant for the old one, and
   * is refused.
   */
  const replaceState = (task: () => Promise<AppState>): Promise<void> =>
    new Promise((resolve, reject) => {
      for (const job of waiting.splice(0)) refuse(job);
      replacements.push({ task, resolve, reject });
      drain();
    });

  async function drain(): Promise<void> {
    if (isDraining) return;
    isDraining = true;
    try {
      // What is asked for in one go is saved together. Whoever taps before all is read changes the whole state too.
      await target.loaded().catch((error) => {
        for (const { reject } of waiting.splice(0)) reject(error);
      });
      while (replacements.length + waiting.length > 0) {
        const [replacement] = replacements;
        await (replacement ? replace(replacement) : runBatch(nextBatch(waiting)));
      }
    } finally {
      isDraining = false;
    }
  }

  async function replace({ task, resolve, reject }: Replacement): Promise<void> {
    const outcome = await task().then(
      (state) => ({ state }),
      (error) => ({ error }),
    );
    // Whoever sees the new state may change it.
    replacements.shift();
    if ('error' in outcome) return reject(outcome.error);
    target.publish(outcome.state);
    resolve();
  }

  async function runBatch(batch: UpdateJob[]): Promise<void> {
    const base = target.state();
    let state = base;
    const operations: SyncOperation[] = [];
    const accepted: UpdateJob[] = [];
    for (const [index, job] of batch.entries()) {
      const applied = attempt(() => applyJob(state, job));
      if ('error' in applied) {
        target.onFailure(applied.error);
        job.reject(applied.error);
        continue;
      }
      const result = applied.value;
      // Another account's data is never saved together with that of the account before.
      if (accepted.length > 0 && result.state.cloudOwnerId !== state.cloudOwnerId) {
        waiting.unshift(...batch.slice(index));
        break;
      }
      state = result.state;
      operations.push(...result.operations);
      accepted.push(job);
    }

    const effects = batch[0]?.effects;
    if (accepted.length > 0 && (state !== base || operations.length > 0 || effects)) {
      try {
        await target.save(state, operations, effects);
      } catch (error) {
        target.onFailure(error);
        for (const { reject } of accepted) reject(error);
        return;
      }
      target.publish(state);
    }
    for (const { resolve } of accepted) resolve();
  }

  return { update, replaceState };
}

const refuse = ({ reject }: UpdateJob) =>
  reject(new Error('Everything was reset before this change was saved'));

/** Takes what is saved together out of the queue. A change with effects on the outbox is saved alone. */
function nextBatch(waiting: UpdateJob[]): UpdateJob[] {
  const withEffects = waiting.findIndex(({ effects }) => effects);
  if (withEffects < 0) return waiting.splice(0);
  return waiting.splice(0, Math.max(1, withEffects));
}

function attempt<Value>(task: () => Value): { readonly value: Value } | { readonly error: unknown } {
  try {
    return { value: task() };
  } catch (error) {
    return { error };
  }
}
