/** Whether at most `bound` letters must be put in, left out or changed to make one word the other. */
export function editDistanceWithin(first: string, second: string, bound: number): boolean {
  if (Math.abs(first.length - second.length) > bound) return false;
  let above = Array.from({ length: second.length + 1 }, (_, place) => place);
  for (let row = 1; row <= first.length; row += 1) {
    const letter = first.charCodeAt(row - 1);
    const current = [row];
    let least = row;
    for (let column = 1; column <= second.length; column += 1) {
      const change = letter === second.charCodeAt(column - 1) ? 0 : 1;
      const edits = Math.min(
        (above[column - 1] ?? 0) + change,
        (above[column] ?? 0) + 1,
        (current[column - 1] ?? 0) + 1,
      );
      current.push(edits);
      least = Math.min(least, edits);
    }
    if (least > bound) return false;
    above = current;
  }
  return (above[second.length] ?? 0) <= bound;
}

/**
 * The letters of a word as bits. Words whose letters differ more than their distance may be are told apart by it at
 * a fraction of the cost.
 */
export function letterBits(word: string): number {
  let bits = 0;
  for (let place = 0; place < word.length; place += 1) bits |= 1 << (word.charCodeAt(place) & 31);
  return bits;
}

export function mayBeWithin(first: number, second: number, bound: number): boolean {
  return hasAtMost(first & ~second, bound) && hasAtMost(second & ~first, bound);
}

/** Each step takes the lowest bit away. */
function hasAtMost(bits: number, bound: number): boolean {
  let rest = bits;
  for (let taken = 0; taken < bound; taken += 1) rest &= rest - 1;
  return rest === 0;
}

const SHORT_WORD = 5;
const VOWELS = /[اويهةaeiouy]/g;

/**
 * Whether somebody who typed the first word may have meant the second: most begin a word rightly, and in a short one only
 * a vowel is left out or wrong. "كتاب" is no kebab.
 */
export function isSlip(typed: string, meant: string, bound = 1): boolean {
  const plain = (word: string) => word.replace(/^ال(?=...)/, '').replace(/^p/, 'b');
  const [first, second] = [plain(typed), plain(meant)];
  const isBegun = first[0] === second[0] || first[1] === second[0] || first[0] === second[1];
  if (!isBegun || !editDistanceWithin(first, second, bound)) return false;
  const isLong = Math.min(first.length, second.length) >= SHORT_WORD;
  return isLong || first.replace(VOWELS, '') === second.replace(VOWELS, '');
}
