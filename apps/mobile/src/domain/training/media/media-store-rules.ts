import type { RemoteTable } from './download-policy';

export type StoredFile = {
  readonly path: string;
  readonly bytes: number;
  /** In epoch milliseconds. */
  readonly lastUsed: number;
  readonly pinUntil?: number;
};

/** All files of some demonstrations, both sizes of a clip included, since the network may change. */
export function pinnedPaths(specs: readonly string[], remote: RemoteTable): ReadonlySet<string> {
  const paths = specs.flatMap((spec) => {
    const { motion, still, motionSmall } = remote[spec] ?? {};
    return [motion, still, motionSmall];
  });
  return new Set(paths.filter((path) => path !== undefined));
}

/** The files to delete: those that no table names any more, then the least used until the others fit under the cap. */
export function evictions({
  files,
  live,
  pinned,
  capBytes,
}: {
  readonly files: readonly StoredFile[];
  readonly live: ReadonlySet<string>;
  readonly pinned: ReadonlySet<string>;
  readonly capBytes: number;
}): readonly string[] {
  const dead = files.filter(({ path }) => !live.has(path));
  const cached = files.filter(({ path }) => live.has(path) && !pinned.has(path)).sort(leastUsedFirst);
  let total = cached.reduce((sum, { bytes }) => sum + bytes, 0);
  const evicted = dead.map(({ path }) => path);
  for (const { path, bytes } of cached) {
    if (total <= capBytes) break;
    evicted.push(path);
    total -= bytes;
  }
  return evicted;
}

const leastUsedFirst = (a: StoredFile, b: StoredFile): number =>
  a.lastUsed - b.lastUsed || (a.path < b.path ? -1 : 1);
