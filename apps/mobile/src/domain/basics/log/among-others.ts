import { plainOrder } from '@velmo/contracts';

/**
 * Puts new items among the others by their time, and leaves those in their order: whatever reads the log is quick as
 * long as it is in order, and takes what stands last for the latest.
 */
export function amongOthers<Item>(
  held: readonly Item[],
  items: readonly Item[],
  timeOf: (item: Item) => string,
): readonly Item[] {
  if (items.length === 0) return held;
  // Most of what is new is later than all of it, so that years of others needn't be looked at.
  const fromEnd: Item[] = [];
  let place = held.length;
  for (const item of inOrder(items, timeOf).concat().reverse()) {
    for (let other = held[place - 1]; other && timeOf(other) > timeOf(item); other = held[place - 1]) {
      fromEnd.push(other);
      place -= 1;
    }
    fromEnd.push(item);
  }
  return held.slice(0, place).concat(fromEnd.reverse());
}

/** Looks first: sorting what is in order takes a phone many times longer. */
function inOrder<Item>(items: readonly Item[], timeOf: (item: Item) => string): readonly Item[] {
  let last = '';
  const isInOrder = items.every((item) => {
    const isLater = timeOf(item) >= last;
    last = timeOf(item);
    return isLater;
  });
  return isInOrder ? items : items.concat().sort((one, other) => plainOrder(timeOf(one), timeOf(other)));
}
