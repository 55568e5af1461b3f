/** Where two versions of a list differ: both are the same before `start`, and after their ends. */
export type ListChange = {
  readonly start: number;
  readonly beforeEnd: number;
  readonly afterEnd: number;
  /** The places of new versions of items, where it is known that nothing else changed. */
  readonly replaced?: readonly number[];
};

type Items = readonly unknown[];
type Compared = { readonly before: Items; readonly after: Items; readonly change: ListChange };

/** The last answers: whoever saves, sends or checks a change asks for it anew, and the lists are long. */
let recent: readonly Compared[] = [];
const REMEMBERED = 4;

/**
 * Compares by identity from both ends inwards. Lists that grow for years change in a place or two, so this costs
 * far less than looking every item up.
 */
export function listChange(before: Items, after: Items): ListChange {
  const known = recent.find((each) => each.after === after && each.before === before);
  return known?.change ?? remember(before, after, compare(before, after));
}

/** Spares the comparison where a list was made by replacing items in some places, and nothing else. */
export function noteReplaced(before: Items, after: Items, places: readonly number[]): void {
  const replaced = [...places].sort((one, other) => one - other);
  const end = (replaced.at(-1) ?? -1) + 1;
  remember(before, after, { start: replaced[0] ?? 0, beforeEnd: end, afterEnd: end, replaced });
}

function remember(before: Items, after: Items, change: ListChange): ListChange {
  recent = [{ before, after, change }, ...recent.slice(0, REMEMBERED - 1)];
  return change;
}

function compare(before: Items, after: Items): ListChange {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let same = 0;
  while (same < shorter - start && before[before.length - 1 - same] === after[after.length - 1 - same])
    same++;
  return { start, beforeEnd: before.length - same, afterEnd: after.length - same };
}

/** The items of the second list that the first one doesn't hold. */
export function newItems<Item>(before: readonly Item[], after: readonly Item[]): Item[] {
  if (before === after) return [];
  const { start, beforeEnd, afterEnd } = listChange(before, after);
  const old = new Set(othersBetween(before, after, start, beforeEnd));
  return othersBetween(after, before, start, afterEnd).filter((item) => !old.has(item));
}

/**
 * The items between two places that don't stand in the same place of the other list. Between the first change and the last
 * one, most items of a long list still do.
 */
export function othersBetween<Item>(
  items: readonly Item[],
  compared: readonly Item[],
  start: number,
  end: number,
): Item[] {
  const others: Item[] = [];
  for (let place = start; place < end; place++) {
    const item = items[place];
    if (item !== undefined && item !== compared[place]) others.push(item);
  }
  return others;
}

/** The ids of the first list that the second one doesn't hold. */
export function goneIds<Item extends { readonly id: string }>(
  before: readonly Item[],
  after: readonly Item[],
): string[] {
  if (before === after) return [];
  const { start, beforeEnd, afterEnd } = listChange(before, after);
  const replacing = new Set(after.slice(start, afterEnd).map(({ id }) => id));
  const gone = before.slice(start, beforeEnd).flatMap(({ id }) => (replacing.has(id) ? [] : [id]));
  if (gone.length === 0) return gone;
  const kept = new Set(after.map(({ id }) => id));
  return gone.filter((id) => !kept.has(id));
}
