import { PLACES, piecesOf, weighed } from './pieces';

export type Example = { readonly wish: string; readonly text: string };

export type Trained = {
  readonly wishes: readonly string[];
  /** How much a place tells: what stands in every text tells nothing. */
  readonly rarity: Float32Array;
  /** For each place, and one more that every text has, how much it speaks for each wish. */
  readonly votes: Float32Array;
};

/** Examples as they are learned from, in memory that threads can share. */
export type Lesson = Omit<Trained, 'votes'> & {
  /** For each text the place of its wish. */
  readonly answers: readonly number[];
  /** A number that stays a text's own, whatever else is learned. */
  readonly marks: readonly number[];
  /** The pieces of all texts, one text after the other, and where each text begins. */
  readonly places: Int32Array;
  readonly weights: Float32Array;
  readonly starts: readonly number[];
};

/** Prepares folded examples. Their pieces are counted twice: to keep those of all texts takes far longer. */
export function lessonOf(examples: readonly Example[]): Lesson {
  const found = new Float32Array(PLACES);
  const starts = [0];
  for (const { text } of examples) {
    const counts = piecesOf(text);
    for (const place of counts.keys()) found[place] = (found[place] ?? 0) + 1;
    starts.push((starts.at(-1) ?? 0) + counts.size + 1);
  }
  const rarity = found.map((times) => (times > 0 ? Math.log((1 + examples.length) / (1 + times)) + 1 : 0));
  const bytes = 4 * (starts.at(-1) ?? 0);
  const places = new Int32Array(new SharedArrayBuffer(bytes));
  const weights = new Float32Array(new SharedArrayBuffer(bytes));
  examples.forEach(({ text }, index) => {
    const pieces = weighed(piecesOf(text), (place) => rarity[place] ?? 0);
    places.set(pieces.places, starts[index]);
    weights.set(pieces.weights, starts[index]);
  });
  const wishes = [...new Set(examples.map(({ wish }) => wish))].sort();
  const answers = examples.map(({ wish }) => wishes.indexOf(wish));
  return { wishes, rarity, answers, marks: marksOf(examples), places, weights, starts };
}

/** A text that stands among the examples several times has another one each time. */
function marksOf(examples: readonly Example[]): number[] {
  const times = new Map<string, number>();
  return examples.map(({ text }) => {
    const time = times.get(text) ?? 0;
    times.set(text, time + 1);
    let mark = time;
    for (let at = 0; at < text.length; at += 1) mark = Math.imul(mark ^ text.charCodeAt(at), 0x01000193);
    return mark;
  });
}

const ROUNDS = 8;
/** Higher learns the examples by heart. */
const COST = 1;

/**
 * Learns which wish a text speaks of: for each wish a line that parts its examples from all others as widely as possible
 * (a linear support vector machine, by dual coordinate descent). The same examples give the same. No wish's line depends
 * on another's, so several may learn some wishes each, from the place `first` to the one before `end`; gives the votes
 * for these.
 */
export function train(
  { wishes, rarity, answers, marks, places, weights, starts }: Lesson,
  { first = 0, end = wishes.length, rounds = ROUNDS, cost = COST } = {},
): Float32Array {
  const width = end - first;
  const votes = new Float32Array((rarity.length + 1) * width);
  const pulls = new Float32Array(answers.length * width);
  const slack = 1 / (2 * cost);
  const scores = new Float64Array(width);
  for (let round = 0; round < rounds; round += 1) {
    for (const index of inTurn(marks, round)) {
      const start = starts[index] ?? 0;
      const stop = starts[index + 1] ?? 0;
      scores.fill(0);
      for (let piece = start; piece < stop; piece += 1) {
        const row = (places[piece] ?? 0) * width;
        const weight = weights[piece] ?? 0;
        for (let wish = 0; wish < width; wish += 1)
          scores[wish] = (scores[wish] ?? 0) + weight * (votes[row + wish] ?? 0);
      }
      for (let wish = 0; wish < width; wish += 1) {
        const side = answers[index] === first + wish ? 1 : -1;
        const at = index * width + wish;
        const pull = pulls[at] ?? 0;
        const gradient = side * (scores[wish] ?? 0) - 1 + slack * pull;
        const next = Math.max(0, pull - gradient / (2 + slack));
        if (next === pull) continue;
        pulls[at] = next;
        const change = (next - pull) * side;
        for (let piece = start; piece < stop; piece += 1) {
          const place = (places[piece] ?? 0) * width + wish;
          votes[place] = (votes[place] ?? 0) + change * (weights[piece] ?? 0);
        }
      }
    }
  }
  return votes;
}

/** Puts the votes together of those who learned some wishes each, in the order of the wishes. */
export function joined(parts: readonly Float32Array[], rows: number): Float32Array {
  const widths = parts.map((part) => part.length / rows);
  const width = widths.reduce((sum, each) => sum + each, 0);
  const votes = new Float32Array(rows * width);
  let first = 0;
  parts.forEach((part, place) => {
    const own = widths[place] ?? 0;
    for (let row = 0; row < rows; row += 1)
      votes.set(part.subarray(row * own, (row + 1) * own), row * width + first);
    first += own;
  });
  return votes;
}

/** By chance, in another order each round. A new example comes in between, and moves no other's turn. */
function inTurn(marks: readonly number[], round: number): Uint32Array {
  const turns = marks.map((mark) => mixed(mark + Math.imul(round + 1, 0x6d2b79f5)));
  return Uint32Array.from(marks.keys()).sort((one, other) => (turns[one] ?? 0) - (turns[other] ?? 0));
}

function mixed(mark: number): number {
  const once = Math.imul(mark ^ (mark >>> 15), 0x2c1b3c6d);
  const twice = Math.imul(once ^ (once >>> 12), 0x297a2d39);
  return (twice ^ (twice >>> 15)) >>> 0;
}
