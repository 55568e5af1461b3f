import { PLACES, type Weighed } from './pieces';
import type { Trained } from './train';

/** What was learned from the examples, as small as it may be: most places speak for few wishes. */
export type Learned = {
  readonly wishes: readonly string[];
  readonly rarity: Float32Array;
  /** Where the votes of a place begin; those of the next follow. */
  readonly starts: Uint32Array;
  readonly votedFor: Uint8Array;
  readonly votes: Float32Array;
};

/** Of all votes: the weaker ones decide next to nothing. */
const KEPT_SHARE = 0.1;
const HIGHEST_VOTE = 127;
const HIGHEST_RARITY = 255;

export type Packed = {
  readonly wishes: readonly string[];
  /** What a whole step of a byte stands for. */
  readonly voteStep: number;
  readonly rarityStep: number;
  /** The rarity of each place, then how many votes it has, then each vote with its wish. */
  readonly bytes: string;
};

export function pack({ wishes, rarity, votes }: Trained): Packed {
  const strengths = votes.map(Math.abs).sort();
  const weakest = strengths[Math.floor((1 - KEPT_SHARE) * strengths.length)] ?? 0;
  const voteStep = (strengths.at(-1) ?? 0) / HIGHEST_VOTE;
  const rarityStep = Math.max(...rarity) / HIGHEST_RARITY;
  const counts: number[] = [];
  const entries: number[] = [];
  for (let first = 0; first < votes.length; first += wishes.length) {
    const before = entries.length;
    votes.subarray(first, first + wishes.length).forEach((vote, wish) => {
      if (Math.abs(vote) >= weakest) entries.push(wish, Math.round(vote / voteStep) + HIGHEST_VOTE);
    });
    counts.push((entries.length - before) / 2);
  }
  const rarities = Array.from(rarity, (each) => Math.round(each / rarityStep));
  const bytes = [...rarities, ...counts, ...entries].map((byte) => String.fromCharCode(byte));
  return { wishes, voteStep, rarityStep, bytes: btoa(bytes.join('')) };
}

export function unpack({ wishes, voteStep, rarityStep, bytes }: Packed): Learned {
  const text = atob(bytes);
  const byte = (at: number) => text.charCodeAt(at);
  const starts = new Uint32Array(PLACES + 2);
  for (let place = 0; place <= PLACES; place += 1)
    starts[place + 1] = (starts[place] ?? 0) + byte(PLACES + place);
  const first = 2 * PLACES + 1;
  const total = starts[PLACES + 1] ?? 0;
  return {
    wishes,
    rarity: new Float32Array(PLACES).map((_, place) => byte(place) * rarityStep),
    starts,
    votedFor: new Uint8Array(total).map((_, vote) => byte(first + 2 * vote)),
    votes: new Float32Array(total).map((_, vote) => (byte(first + 2 * vote + 1) - HIGHEST_VOTE) * voteStep),
  };
}

/** How much a text speaks for each wish: above 0 as the examples of that wish do. */
export function scoresOf({ places, weights }: Weighed, learned: Learned): Float64Array {
  const scores = new Float64Array(learned.wishes.length);
  places.forEach((place, piece) => {
    const end = learned.starts[place + 1] ?? 0;
    for (let vote = learned.starts[place] ?? 0; vote < end; vote += 1) {
      const wish = learned.votedFor[vote] ?? 0;
      scores[wish] = (scores[wish] ?? 0) + (weights[piece] ?? 0) * (learned.votes[vote] ?? 0);
    }
  });
  return scores;
}
