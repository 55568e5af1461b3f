import { useRef } from 'react';

/** The list as it was before, where nothing in it has changed: what goes by it needn't be drawn anew. */
export function useSame<Item>(list: readonly Item[]): readonly Item[] {
  const last = useRef(list);
  if (!isSameList(last.current, list)) last.current = list;
  return last.current;
}

export const isSameList = (one: readonly unknown[], other: readonly unknown[]): boolean =>
  one.length === other.length && one.every((item, place) => item === other[place]);
