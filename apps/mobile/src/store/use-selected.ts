import { useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import type { StoreView } from './store';
import type { ViewSource } from './view-source';

/** Reads a part of the view, and draws the caller anew only when that part is another. */
export function useSelected<Value>(source: ViewSource, select: (view: StoreView) => Value): Value {
  const shown = useRef<{ readonly value: Value }>(undefined);
  const read = useMemo(() => {
    let last: { readonly view: StoreView; readonly value: Value } | undefined;
    return () => {
      const view = source.view();
      if (last?.view === view) return last.value;
      const value = select(view);
      const before = last ?? shown.current;
      last = { view, value: before && isSame(before.value, value) ? before.value : value };
      return last.value;
    };
  }, [source, select]);
  const value = useSyncExternalStore(source.subscribe, read, read);
  useEffect(() => {
    shown.current = { value };
  }, [value]);
  return value;
}

/** The same value, or plain records that hold the same values. Long lists would cost too much to look through. */
function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isPlainRecord(one) || !isPlainRecord(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.hasOwn(other, key) && Object.is(one[key], other[key]))
  );
}

const isPlainRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
