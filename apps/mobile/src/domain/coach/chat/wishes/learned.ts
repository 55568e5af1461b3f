import type { Weighed } from './pieces';
import type { Trained } from './train';

/** What was learned from the examples. It stays in the string that it comes in: a phone would take long to copy it. */
export type Learned = {
  readonly names: readonly string[];
  readonly rarityOf: (place: number) => number;
  /** Adds what a place says, as strongly as it counts. */
  readonly vote: (place: number, weight: number, scores: Float64Array) => void;
};

/** Of all votes, as most places speak for few wishes: the weaker ones decide next to nothing. */
const KEPT_SHARE = 0.048;
const HIGHEST_VOTE = 127;
const HIGHEST_RARITY = 255;
const FARTHEST = 255;

export type Packed = {
  readonly wishes: readonly string[];
  readonly places: number;
  readonly voteStep: number;
  /** The rarity of each place, how many votes each has, how far each one's wish is from the last one's, and the votes. */
  readonly bytes: string;
};

export function pack({ wishes, rarity, votes }: Trained, keptShare = KEPT_SHARE): Packed {
  const strengths = votes.map(Math.abs).sort();
  const weakest = strengths[Math.floor((1 - keptShare) * strengths.length)] ?? 0;
  const voteStep = (strengths.at(-1) ?? 0) / HIGHEST_VOTE;
  const rarityStep = Math.max(...rarity) / HIGHEST_RARITY;
  const counts: number[] = [];
  const votedFor: number[] = [];
  const steps: number[] = [];
  for (let first = 0; first < votes.length; first += wishes.length) {
    const before = steps.length;
    let last = 0;
    votes.subarray(first, first + wishes.length).forEach((vote, wish) => {
      // A byte holds no more: on the way there stands a vote that says nothing.
      const isFar = wish - last === FARTHEST;
      if (Math.abs(vote) < weakest && !isFar) return;
      votedFor.push(wish - last);
      last = wish;
      steps.push(Math.round(vote / voteStep) + HIGHEST_VOTE);
    });
    counts.push(steps.length - before);
  }
  // The last place speaks for every wish, and a byte can't count so many: its votes are those that remain.
  counts.pop();
  const rarities = Array.from(rarity, (each) => Math.round(each / rarityStep));
  const bytes = [rarities, counts, votedFor, steps].flat().map((byte) => String.fromCharCode(byte));
  return { wishes, places: rarity.length, voteStep, bytes: btoa(bytes.join('')) };
}

export function unpack({ wishes, places, voteStep, bytes }: Packed): Learned {
  const text = atob(bytes);
  /** Where the votes of a place begin; those of the next follow. */
  const starts = new Uint32Array(places + 2);
  for (let place = 0; place < places; place += 1)
    starts[place + 1] = (starts[place] ?? 0) + text.charCodeAt(places + place);
  const votedFor = 2 * places;
  const all = (text.length - votedFor) / 2;
  starts[places + 1] = all;
  const votes = votedFor + all;
  return {
    names: wishes,
    rarityOf: (place) => text.charCodeAt(place),
    vote(place, weight, scores) {
      const end = starts[place + 1] ?? 0;
      let wish = 0;
      for (let each = starts[place] ?? 0; each < end; each += 1) {
        wish += text.charCodeAt(votedFor + each);
        const vote = text.charCodeAt(votes + each) - HIGHEST_VOTE;
        scores[wish] = (scores[wish] ?? 0) + weight * vote * voteStep;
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
