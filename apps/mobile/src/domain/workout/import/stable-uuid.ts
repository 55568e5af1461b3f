/** Four FNV-1a hashes, which are taken together. */
type Hashes = readonly [number, number, number, number];

const FNV_PRIME = 16_777_619;
const START: Hashes = [0, 1, 2, 3].map((place) => 2_166_136_261 ^ (place * FNV_PRIME)) as [0, 0, 0, 0];

/** An id that depends on the text alone: what is imported twice has the same one. */
export const stableUuid = (text: string): string => uuidOf(hashed(text, START));

/** The same for many texts that begin alike: gives the id of what is written behind the beginning. */
export function stableUuidsBehind(beginning: string): (rest: string) => string {
  const start = hashed(beginning, START);
  return (rest) => uuidOf(hashed(rest, start));
}

function hashed(text: string, start: Hashes): Hashes {
  let [a, b, c, d] = start;
  for (let at = 0; at < text.length; at++) {
    const code = text.charCodeAt(at);
    a = Math.imul(a ^ code, FNV_PRIME);
    b = Math.imul(b ^ code, FNV_PRIME);
    c = Math.imul(c ^ code, FNV_PRIME);
    d = Math.imul(d ^ code, FNV_PRIME);
  }
  return [a, b, c, d];
}

function uuidOf([a, b, c, d]: Hashes): string {
  const second = hex(b);
  const third = hex(c);
  const variant = '89ab'.charAt(Number.parseInt(third.charAt(0), 16) % 4);
  return `${hex(a)}-${second.slice(0, 4)}-4${second.slice(5)}-${variant}${third.slice(1, 4)}-${third.slice(4)}${hex(d)}`;
}

const hex = (hash: number): string => (hash >>> 0).toString(16).padStart(8, '0');
