import type { ViewStyle } from 'react-native';

/** A column of sets: as wide as its number says, or a share of what the others leave. */
export type SetColumn = { readonly width: number } | { readonly share: number };

export type SetColumnsOptions = {
  /** What was lifted the last time stands in a column of its own. */
  readonly hasGhost: boolean;
  readonly hasLoad: boolean;
};

/** Marker, last time, load, reps, check: the columns of a table of sets, in reading order. */
export function setColumns({ hasGhost, hasLoad }: SetColumnsOptions): readonly SetColumn[] {
  return [
    { width: 48 },
    ...(hasGhost ? [{ width: 64 }] : []),
    // A load has more digits than a count of reps.
    ...(hasLoad ? [{ share: 1.25 }] : []),
    { share: 1 },
    { width: 48 },
  ];
}

export const columnStyle = (column: SetColumn): ViewStyle =>
  'width' in column ? { width: column.width } : { flex: column.share, minWidth: 0 };
