/** The first item of each key, in the order in which the keys come. */
export function firstBy<Item>(items: Iterable<Item>, keyOf: (item: Item) => string): Map<string, Item> {
  const firsts = new Map<string, Item>();
  for (const item of items) {
    const key = keyOf(item);
    if (!firsts.has(key)) firsts.set(key, item);
  }
  return firsts;
}
