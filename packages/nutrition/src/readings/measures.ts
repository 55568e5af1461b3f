/** What food comes in, by the meanings of `MEASURE_WORDS`. */

export const CUP = 'كوبايه';
export const SPOON = 'معلقه';
export const HANDFUL = 'حفنه';
export const SERVED = 'حصه';
export const PIECE = 'قطعه';
/** One as it grows, and no slice of it. */
export const ONE = 'حبه';
export const SLICE = 'شريحه';
export const FINGER = 'صباع';
/** Of ice cream, which is served in two */
export const BALL = 'بوله';
export const A_LITTLE = 'شويه';
export const PIECES: ReadonlySet<string | undefined> = new Set([undefined, ONE, PIECE]);

/** What says nothing of which food is meant. */
export const ANYTHING_COMES_IN: ReadonlySet<string> = new Set([
  CUP,
  SPOON,
  ONE,
  PIECE,
  SLICE,
  'شويه',
  'طبق',
  'سلطانيه',
]);

/** What else may stand for a measure that a food doesn't come in. */
export const ALIKE: ReadonlyMap<string | undefined, readonly (string | undefined)[]> = new Map([
  [undefined, [ONE, PIECE]],
  [ONE, [undefined, PIECE, 'قرص', 'صباع', 'لفه', SLICE, 'بوله', 'مربع', 'مثلث']],
  [PIECE, [SLICE, 'شقه', 'ورقه', 'زهره', ONE, undefined, 'قرص', 'صباع', 'مثلث', 'مربع', 'مكعب']],
  [SLICE, [PIECE, 'شقه']],
  ['شقه', [SLICE, PIECE]],
  ['حلقه', [SLICE, PIECE]],
  ['صباع', [PIECE, ONE, undefined]],
  ['قرص', [PIECE, ONE, undefined, 'صباع']],
  ['مج', [CUP]],
  ['سلطانيه', ['طبق']],
  ['طبق', ['سلطانيه']],
  ['كانز', ['علبه']],
  ['مثلث', [SLICE, PIECE]],
  ['مكعب', ['مربع']],
  ['مربع', ['مكعب']],
  ['علبه', ['كانز', 'كيس']],
]);
/** What a food comes in as a whole, so that two of them are twice what one eats of it. */
export const CONTAINERS: ReadonlySet<string | undefined> = new Set([
  'طبق',
  'سلطانيه',
  'علبه',
  'كانز',
  'كيس',
  'ازازه',
  'مج',
  'فنجان',
]);

export const PLATES: ReadonlySet<string | undefined> = new Set(['طبق', 'سلطانيه']);
