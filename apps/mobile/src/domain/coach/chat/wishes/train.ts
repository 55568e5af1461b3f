import { PLACES, piecesOf, type Weighed, weighed } from './pieces';

export type Example = { readonly wish: string; readonly text: string };

export type Trained = {
  readonly wishes: readonly string[];
  /** How much a place tells: what stands in every text tells nothing. */
  readonly rarity: Float32Array;
  /** For each place, and one more that every text has, how much it speaks for each wish. */
  readonly votes: Float32Array;
};

const ROUNDS = 8;
/** Higher learns the examples by heart. */
const COST = 1;

/**
 * Learns from folded examples which wish a text speaks of: for each wish a line that parts its examples from all others
 * as widely as possible (a linear support vector machine, by dual coordinate descent). The same examples give the same.
 */
export function train(
  examples: readonly Example[],
  { rounds = ROUNDS, cost = COST, places = PLACES } = {},
): Trained {
  const wishes = [...new Set(examples.map(({ wish }) => wish))].sort();
  const width = wishes.length;
  const pieces = examples.map(({ text }) => piecesOf(text, places));
  const rarity = rarityOf(pieces, places);
  const texts = pieces.map((counts) => weighed(counts, (place) => rarity[place] ?? 0, places));
  const answers = examples.map(({ wish }) => wishes.indexOf(wish));
  const votes = new Float32Array((places + 1) * width);
  const pulls = new Float32Array(examples.length * width);
  const order = examples.map((_, index) => index);
  const slack = 1 / (2 * cost);
  const scores = new Float64Array(width);
  const random = randomNumbers(1);
  for (let round = 0; round < rounds; round += 1) {
    shuffle(order, random);
    for (const index of order) {
      const text = texts[index];
      if (!text) continue;
      score(text, votes, scores);
      for (let wish = 0; wish < width; wish += 1) {
        const side = answers[index] === wish ? 1 : -1;
        const at = index * width + wish;
        const pull = pulls[at] ?? 0;
        const gradient = side * (scores[wish] ?? 0) - 1 + slack * pull;
        const next = Math.max(0, pull - gradient / (2 + slack));
        if (next === pull) continue;
        pulls[at] = next;
        const change = (next - pull) * side;
        for (let piece = 0; piece < text.places.length; piece += 1) {
          const place = (text.places[piece] ?? 0) * width + wish;
          votes[place] = (votes[place] ?? 0) + change * (text.weights[piece] ?? 0);
        }
      }
    }
  }
  return { wishes, rarity, votes };
}

function score({ places, weights }: Weighed, votes: Float32Array, scores: Float64Array): void {
  const width = scores.length;
  scores.fill(0);
  for (let piece = 0; piece < places.length; piece += 1) {
    const first = (places[piece] ?? 0) * width;
    const weight = weights[piece] ?? 0;
    for (let wish = 0; wish < width; wish += 1)
      scores[wish] = (scores[wish] ?? 0) + weight * (votes[first + wish] ?? 0);
  }
}

function rarityOf(texts: readonly ReadonlyMap<number, number>[], places: number): Float32Array {
  const found = new Float32Array(places);
  for (const counts of texts) for (const place of counts.keys()) found[place] = (found[place] ?? 0) + 1;
  return found.map((times) => (times > 0 ? Math.log((1 + texts.length) / (1 + times)) + 1 : 0));
}

function shuffle(values: number[], random: () => number): void {
  for (let last = values.length - 1; last > 0; last -= 1) {
    const other = Math.floor(random() * (last + 1));
    [values[last], values[other]] = [values[other] ?? 0, values[last] ?? 0];
  }
}

/** Numbers from 0 to 1 that are the same each time. */
function randomNumbers(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
