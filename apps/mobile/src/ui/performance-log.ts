import type { ReactNode } from 'react';

// Measuring is switched off: what would time its work asks `perfEnabled`, and the rest costs nothing.

export const perfEnabled: boolean = false;

export function perfLog(_label: string, _data?: unknown): void {}

export function watchJsStalls(): void {}

/** Names a part of the app for measuring, and draws it as it is. */
export function PerfProfiler({
  children,
}: {
  readonly id: string;
  readonly children?: ReactNode;
}): ReactNode {
  return children;
}

/** The largest entries of a record, by the length of their JSON. */
export function sliceSizes(record: Readonly<Record<string, unknown>>, count = 8): [string, number][] {
  return Object.entries(record)
    .map(([key, value]): [string, number] => [key, JSON.stringify(value)?.length ?? 0])
    .sort(([, a], [, b]) => b - a)
    .slice(0, count);
}
