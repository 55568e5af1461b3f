/** Runs steps one after another, in the order in which they were asked for. One that fails doesn't hold up the next. */
export class StepChain {
  #last: Promise<unknown> = Promise.resolve();

  /** Ends as the step does. */
  add<Result>(step: () => Promise<Result>): Promise<Result> {
    const result = this.#last.then(step);
    this.#last = result.catch(() => undefined);
    return result;
  }

  /** Ends with all steps asked for so far, however they ended. */
  async settled(): Promise<void> {
    await this.#last;
  }
}
