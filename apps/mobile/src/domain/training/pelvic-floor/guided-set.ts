import { type PelvicFloorPlan, type PelvicFloorSession, pelvicPhase } from '@velmo/training-engine';

export type SetStatus = 'idle' | 'running' | 'paused' | 'complete' | 'saved';

/** What a set shows at a moment. */
export type SetMoment = {
  readonly status: SetStatus;
  readonly elapsedMs: number;
};

const IDLE: SetMoment = { status: 'idle', elapsedMs: 0 };

/**
 * One guided set as it runs. It counts only the time in which it runs, by the wall clock, so that a late tick moves
 * nothing. Whoever draws it subscribes to what they show.
 */
export class GuidedSet {
  moment = IDLE;
  /** What is saved of the set; level and length are those of its start. */
  record: PelvicFloorSession | undefined;
  readonly #listeners = new Set<() => void>();
  #countedMs = 0;
  #runsSince = 0;
  #totalMs = 0;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  /** Begins, or goes on. */
  start({ level, focus, totalSeconds }: PelvicFloorPlan, id: string, nowMs: number): void {
    const { status } = this.moment;
    if (status !== 'idle' && status !== 'paused') return;
    this.record ??= { id, completedAtUtc: '', durationSeconds: totalSeconds, level: level.level, focus };
    this.#totalMs = this.record.durationSeconds * 1000;
    this.#runsSince = nowMs;
    this.#show('running');
  }

  tick(nowMs: number): void {
    if (this.moment.status !== 'running') return;
    const elapsedMs = Math.min(this.#totalMs, this.#countedMs + Math.max(0, nowMs - this.#runsSince));
    if (elapsedMs < this.#totalMs) {
      this.#show('running', elapsedMs);
      return;
    }
    this.#countedMs = this.#totalMs;
    // A set that ends before midnight counts for that day, whenever it is saved.
    if (this.record) this.record = { ...this.record, completedAtUtc: new Date(nowMs).toISOString() };
    this.#show('complete', elapsedMs);
  }

  pause(nowMs: number): void {
    // What was reached in time is complete.
    this.tick(nowMs);
    if (this.moment.status !== 'running') return;
    this.#countedMs = this.moment.elapsedMs;
    this.#show('paused');
  }

  markSaved(): void {
    if (this.moment.status === 'complete') this.#show('saved');
  }

  reset(): void {
    this.record = undefined;
    this.#countedMs = 0;
    this.#show('idle', 0);
  }

  #show(status: SetStatus, elapsedMs = this.moment.elapsedMs): void {
    this.moment = { status, elapsedMs };
    for (const listener of this.#listeners) listener();
  }
}

/** Which row of the list of drills a set has come to, from 0: one row each time the drill changes. */
export function rowOfMoment(plan: PelvicFloorPlan, elapsedMs: number): number {
  const { index } = pelvicPhase(plan, elapsedMs);
  return plan.steps.slice(1, index + 1).filter(({ drill }, place) => drill !== plan.steps[place]?.drill)
    .length;
}
