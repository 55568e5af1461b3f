import type { TypedAmount } from '../search/typed-amount';

/** How far a reading can be trusted, and what of it the user should look at. */
export type Sureness = {
  readonly confidence: 'high' | 'medium' | 'low';
  /** Another food may have been meant, not just another amount of it. */
  readonly isFoodInDoubt?: boolean;
};

/** Why what was read may be wrong. Everything that doubts a food does it by one of these. */
const DOUBTS = {
  /** Another food is called nearly so, or no food is called so at all. */
  likeness: 'food',
  /** Something is in it, or left out of it, that its values don't know. */
  changed: 'food',
  /** The food doesn't come in what was said. */
  portion: 'amount',
  /** "Some", "a lot of", "leftovers" */
  vague: 'amount',
  /** Others had some of it too. */
  shared: 'amount',
  /** A word that tells of an amount, or of who ate it, was left over. */
  unread: 'amount',
} as const;

export type Doubt = keyof typeof DOUBTS;

export const doubted = <Item extends Sureness>(item: Item, why: Doubt): Item => ({
  ...item,
  confidence: 'low',
  ...(DOUBTS[why] === 'food' && { isFoodInDoubt: true }),
});

const SURE = 0.2;
const LIKELY = 0.5;

/** What the words of a food tell by themselves: how near its name is to them, and whether it comes in that amount. */
export function surenessOf({ amount }: TypedAmount, nameOff: number, isPortionKnown: boolean): Sureness {
  const isSure = amount === 'grams' || (nameOff <= SURE && amount !== 'serving');
  const read: Sureness = { confidence: isSure ? 'high' : 'medium' };
  const named = nameOff > LIKELY ? doubted(read, 'likeness') : read;
  return isPortionKnown ? named : doubted(named, 'portion');
}
