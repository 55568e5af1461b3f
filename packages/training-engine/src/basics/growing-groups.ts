import { groupBy, remembered } from '@velmo/contracts';
import { sameStart } from './same-start';

type Groups<Item> = Map<string, readonly Item[]>;

/**
 * As `groupBy`, for a list that grows for years, and remembered as long as it lasts. When its end changes, only the groups
 * of what changed are new lists: what was made of the others still holds.
 */
export function growingGroups<Item>(
  keyOf: (item: Item) => string,
): (items: readonly Item[]) => ReadonlyMap<string, readonly Item[]> {
  let last: { readonly items: readonly Item[]; readonly count: number; readonly groups: Groups<Item> } = {
    items: [],
    count: 0,
    groups: new Map(),
  };
  const grouped = remembered((items: readonly Item[], count: number): Groups<Item> => {
    // A list that has grown in place can't tell any more what it was.
    const start = last.items.length === last.count ? sameStart(last.items, items) : 0;
    const groups: Groups<Item> =
      2 * start < last.count
        ? groupBy(items, keyOf)
        : regrouped(last.groups, last.items, items, start, keyOf);
    if (2 * count >= last.count) last = { items, count, groups };
    return groups;
  });
  return (items) => grouped(items, items.length);
}

function regrouped<Item>(
  known: Groups<Item>,
  before: readonly Item[],
  after: readonly Item[],
  start: number,
  keyOf: (item: Item) => string,
): Groups<Item> {
  const groups = new Map(known);
  for (const [key, gone] of groupBy(before.slice(start), keyOf)) {
    const left = groups.get(key)?.slice(0, -gone.length) ?? [];
    if (left.length > 0) groups.set(key, left);
    else groups.delete(key);
  }
  for (const [key, added] of groupBy(after.slice(start), keyOf)) {
    groups.set(key, (groups.get(key) ?? []).concat(added));
  }
  return groups;
}
