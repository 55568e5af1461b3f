/** The same numbers for the same seed: a plan made again is the same plan. */
export class SeededDraws {
  #state: number;

  constructor(seed: string) {
    let state = 1779033703 ^ seed.length;
    for (let index = 0; index < seed.length; index++) {
      state = Math.imul(state ^ seed.charCodeAt(index), 3432918353);
      state = (state << 13) | (state >>> 19);
    }
    this.#state = state;
  }

  /** From 0 up to but without 1. */
  next(): number {
    let state = this.#state;
    state = Math.imul(state ^ (state >>> 16), 2246822507);
    state = Math.imul(state ^ (state >>> 13), 3266489909);
    state ^= state >>> 16;
    this.#state = state;
    return (state >>> 0) / 2 ** 32;
  }

  /** One of a list; an empty one costs a number too. */
  pick<Item>(items: readonly Item[]): Item | undefined {
    return items[Math.floor(this.next() * items.length)];
  }
}
