import { onceEach } from '@velmo/contracts';
import type { Weighed } from './pieces';
import type { Trained } from './train';

/** What was learned from the examples. It stays in the strings that it comes in: a phone would take long to copy them. */
export type Learned = {
  readonly names: readonly string[];
  readonly rarityOf: (place: number) => number;
  /** Adds what a place says, as strongly as it counts. */
  readonly vote: (place: number, weight: number, scores: Float64Array) => void;
  /** Opens a part at each step; otherwise the first text waits for all of them. */
  readonly opening: () => Generator<void>;
};

/** Of all votes, as most places speak for few wishes: the weaker ones decide next to nothing. */
const KEPT_SHARE = 0.048;
const HIGHEST_VOTE = 127;
const HIGHEST_RARITY = 255;
const FARTHEST = 255;
const MOST_VOTES = 250;
const PLACES_A_PART = 2 ** 13;

export type Packed = {
  readonly wishes: readonly string[];
  /** With the one behind the others that every text has. */
  readonly places: number;
  readonly voteStep: number;
  /**
   * Each holds, for some places, their rarity, how many votes each has, how far each one's wish is from the last one's,
   * and the votes. Each in a function: a phone takes long to fetch a text, and holds the screen for as long.
   */
  readonly parts: readonly (() => string)[];
};

export function pack({ wishes, rarity, votes }: Trained, keptShare = KEPT_SHARE): Packed {
  const strengths = votes.map(Math.abs).sort();
  const weakest = strengths[Math.floor((1 - keptShare) * strengths.length)] ?? 0;
  const voteStep = (strengths.at(-1) ?? 0) / HIGHEST_VOTE;
  const rarityStep = Math.max(...rarity) / HIGHEST_RARITY;
  const places = rarity.length + 1;
  const parts: (() => string)[] = [];
  for (let first = 0; first < places; first += PLACES_A_PART) {
    const end = first + placesFrom(first, places);
    const rarities = Array.from(rarity.subarray(first, end), (each) => Math.round(each / rarityStep));
    if (end === places) rarities.push(0);
    const counts: number[] = [];
    const votedFor: number[] = [];
    const steps: number[] = [];
    for (let place = first; place < end; place += 1) {
      const before = steps.length;
      let last = 0;
      const said = votes.subarray(place * wishes.length, (place + 1) * wishes.length);
      const least = place === places - 1 ? weakest : Math.max(weakest, weakestOf(said));
      said.forEach((vote, wish) => {
        // A byte holds no more: on the way there stands a vote that says nothing.
        const isFar = wish - last === FARTHEST;
        if (Math.abs(vote) < least && !isFar) return;
        votedFor.push(wish - last);
        last = wish;
        steps.push(Math.round(vote / voteStep) + HIGHEST_VOTE);
      });
      counts.push(steps.length - before);
    }
    // The very last place speaks for every wish, and a byte can't count so many: a part's last one has what remains.
    counts.splice(-1, 1, 0);
    const bytes = [rarities, counts, votedFor, steps].flat().map((byte) => String.fromCharCode(byte));
    const text = btoa(bytes.join(''));
    parts.push(() => text);
  }
  return { wishes, places, voteStep, parts };
}

/** What the last of the strongest votes says that a byte can count, beside one on the way. */
const weakestOf = (votes: Trained['votes']): number =>
  votes.length > MOST_VOTES ? (votes.map(Math.abs).sort().at(-MOST_VOTES) ?? 0) : 0;

const placesFrom = (first: number, places: number) => Math.min(PLACES_A_PART, places - first);

export function unpack({ wishes, places, voteStep, parts }: Packed): Learned {
  const open = onceEach((part: () => string) => {
    const text = atob(part());
    const size = placesFrom(parts.indexOf(part) * PLACES_A_PART, places);
    /** Where the votes of a place begin; those of the next follow. */
    const starts = new Uint32Array(size + 1);
    for (let row = 0; row < size; row += 1)
      starts[row + 1] = (starts[row] ?? 0) + text.charCodeAt(size + row);
    starts[size] = text.length / 2 - size;
    return { text, starts, votedFor: 2 * size, votes: size + text.length / 2 };
  });
  const partOf = (place: number) => {
    const part = parts[Math.floor(place / PLACES_A_PART)];
    if (!part) throw new RangeError(`No place ${place}`);
    return open(part);
  };
  return {
    names: wishes,
    rarityOf: (place) => partOf(place).text.charCodeAt(place % PLACES_A_PART),
    vote(place, weight, scores) {
      const { text, starts, votedFor, votes } = partOf(place);
      const row = place % PLACES_A_PART;
      const end = starts[row + 1] ?? 0;
      let wish = 0;
      for (let each = starts[row] ?? 0; each < end; each += 1) {
        wish += text.charCodeAt(votedFor + each);
        const vote = text.charCodeAt(votes + each) - HIGHEST_VOTE;
        scores[wish] = (scores[wish] ?? 0) + weight * vote * voteStep;
      }
    },
    *opening() {
      for (const part of parts) {
        open(part);
        yield;
      }
    },
  };
}

/** How much a text speaks for each wish: above 0 as the examples of that wish do. */
export function scoresOf({ places, weights }: Weighed, { names, vote }: Learned): Float64Array {
  const scores = new Float64Array(names.length);
  places.forEach((place, piece) => {
    vote(place, weights[piece] ?? 0, scores);
  });
  return scores;
}
