/** Where the pieces of texts are counted. Pieces that share a place are told apart by the others around them. */
export const PLACES = 1 << 16;

const SHORTEST_PIECE = 3;
const LONGEST_PIECE = 4;
const FIRST_HASH = 0x811c9dc5;
const HASH_PRIME = 0x01000193;

/**
 * How often a text has what falls on a place: words, pairs of words and pieces of words. A misspelled or unknown word
 * shares most of its pieces with others that are known, whatever its endings. What begins with {@link WHOLE} counts by
 * itself: it has no pieces, and nothing stands beside it.
 */
export function piecesOf(folded: string): ReadonlyMap<number, number> {
  const counts = new Map<number, number>();
  const count = (hash: number) => {
    const place = (hash >>> 0) % PLACES;
    counts.set(place, (counts.get(place) ?? 0) + 1);
  };
  let before: string | undefined;
  for (const word of folded.match(WORDS) ?? []) {
    count(hashOf(` ${word} `));
    if (word.startsWith(WHOLE)) continue;
    if (before !== undefined) count(hashOf(`${before} ${word}`));
    countPieces(`<${word}>`, count);
    before = word;
  }
  return counts;
}

export const WHOLE = '=';
const WORDS = /=?[\p{L}\p{N}_']+/gu;

function countPieces(word: string, count: (hash: number) => void): void {
  for (let start = 0; start <= word.length - SHORTEST_PIECE; start += 1) {
    const end = Math.min(word.length, start + LONGEST_PIECE);
    let hash = FIRST_HASH;
    for (let at = start; at < end; at += 1) {
      hash = hashed(hash, word.charCodeAt(at));
      if (at - start + 1 >= SHORTEST_PIECE) count(hash);
    }
  }
}

function hashOf(text: string): number {
  let hash = FIRST_HASH;
  for (let at = 0; at < text.length; at += 1) hash = hashed(hash, text.charCodeAt(at));
  return hash;
}

/** Without the shift the low bits would hardly depend on the first letters. */
function hashed(hash: number, code: number): number {
  const mixed = Math.imul(hash ^ code, HASH_PRIME);
  return mixed ^ (mixed >>> 15);
}

export type Weighed = { readonly places: Int32Array; readonly weights: Float32Array };

/** The weights of a text's pieces, as a vector of length 1, and the place that every text has. */
export function weighed(counts: ReadonlyMap<number, number>, rarityOf: (place: number) => number): Weighed {
  const places = Int32Array.from([...counts.keys(), PLACES]);
  const strengths = new Float32Array(places.length);
  let piece = 0;
  for (const [place, times] of counts) {
    strengths[piece] = (1 + Math.log(times)) * rarityOf(place);
    piece += 1;
  }
  const length = Math.sqrt(strengths.reduce((sum, strength) => sum + strength * strength, 0)) || 1;
  const weights = strengths.map((strength) => strength / length);
  weights[piece] = 1;
  return { places, weights };
}
