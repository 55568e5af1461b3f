/** What the user lets an AI provider see: typed requests, or photos and clips. */
export type ConsentPurpose = 'coach' | 'food_photo';

/** One consent as screens see it. */
export type ConsentSnapshot = {
  /** The server has confirmed it and nothing has changed since: only this allows sending. */
  readonly granted: boolean;
  /** What the user wants. */
  readonly desired: boolean;
  /** The server has yet to hear of it. */
  readonly pending: boolean;
  /** What couldn't be saved. */
  readonly error: null | 'grant' | 'withdrawal';
};

export type ConsentRecord = {
  readonly purpose: ConsentPurpose;
  readonly provider: string;
  readonly policyVersion: string;
  readonly granted: boolean;
};

/** Lets one AI request go out, as long as the consent stands. */
export type ConsentTicket = {
  /** Ends the request when the consent changes. */
  readonly signal: AbortSignal;
  /** Asked after every wait; an answer that comes too late is dropped. */
  readonly isCurrent: () => boolean;
  readonly finish: () => void;
};

export const NO_CONSENT: ConsentSnapshot = Object.freeze({
  granted: false,
  desired: false,
  pending: false,
  error: null,
});

/**
 * One consent of an account. The server hears of every withdrawal, in order, and of a grant only while that is still
 * what the user wants.
 */
export class ConsentLifecycle {
  #generation = 0;
  #isDisposed = false;
  #outstanding = 0;
  #lastWrite: Promise<unknown> = Promise.resolve();
  #snapshot: ConsentSnapshot;
  readonly #tickets = new Set<AbortController>();
  readonly #listeners = new Set<(snapshot: ConsentSnapshot) => void>();

  constructor(
    readonly ownerId: string,
    readonly provider: string,
    readonly purpose: ConsentPurpose,
    readonly policyVersion: string,
    granted: boolean,
    readonly write: (record: ConsentRecord, isLatest: () => boolean) => Promise<unknown>,
  ) {
    this.#snapshot = { ...NO_CONSENT, granted, desired: granted };
  }

  snapshot(): ConsentSnapshot {
    return { ...this.#snapshot };
  }

  subscribe(listener: (snapshot: ConsentSnapshot) => void): () => void {
    this.#listeners.add(listener);
    return () => {
      this.#listeners.delete(listener);
    };
  }

  /** Ends with the write that it asks for, and fails with it. */
  async setDesired(desired: boolean): Promise<void> {
    if (this.#isDisposed) throw new Error('CONSENT_DISPOSED');
    this.#generation += 1;
    this.#abortTickets();
    this.#outstanding += 1;
    this.#show({ granted: false, desired, pending: true, error: null });
    const isLatest = this.#generationCheck();
    const write = this.#lastWrite.then(() => this.#send(desired, isLatest));
    this.#lastWrite = write.catch(() => undefined);
    await write;
  }

  retry(): Promise<void> {
    return this.setDesired(this.#snapshot.desired);
  }

  begin(): ConsentTicket {
    const { granted, desired, pending, error } = this.#snapshot;
    if (this.#isDisposed || !granted || !desired || pending || error) throw new Error('CONSENT_REQUIRED');
    const ticket = new AbortController();
    const isLatest = this.#generationCheck();
    this.#tickets.add(ticket);
    return {
      signal: ticket.signal,
      isCurrent: () => isLatest() && !this.#isDisposed && !ticket.signal.aborted,
      finish: () => {
        this.#tickets.delete(ticket);
      },
    };
  }

  /** Nobody looks any more. Withdrawals that wait are sent all the same. */
  dispose(): void {
    this.#isDisposed = true;
    this.#abortTickets();
    this.#listeners.clear();
  }

  async #send(granted: boolean, isLatest: () => boolean): Promise<void> {
    const { purpose, provider, policyVersion } = this;
    let outcome: Partial<ConsentSnapshot> = {};
    try {
      if (granted && (this.#isDisposed || !isLatest())) return;
      await this.write({ purpose, provider, policyVersion, granted }, isLatest);
      outcome = { granted, error: null };
    } catch (error) {
      outcome = { granted: false, error: granted ? 'grant' : 'withdrawal' };
      throw error;
    } finally {
      this.#outstanding -= 1;
      this.#show({ ...this.#snapshot, ...(isLatest() && outcome), pending: this.#outstanding > 0 });
    }
  }

  /** Tells whether the user has changed nothing since now. */
  #generationCheck(): () => boolean {
    const generation = this.#generation;
    return () => generation === this.#generation;
  }

  #show(snapshot: ConsentSnapshot): void {
    if (this.#isDisposed) return;
    this.#snapshot = snapshot;
    for (const listener of [...this.#listeners]) listener(this.snapshot());
  }

  #abortTickets(): void {
    for (const ticket of this.#tickets) ticket.abort();
    this.#tickets.clear();
  }
}
