/** Whoever wants to hear of changes; told in the order in which they came. */
export function createWatchers() {
  const watchers = new Set<() => void>();
  return {
    tell(): void {
      for (const watcher of [...watchers]) watcher();
    },
    /** Gives what ends it. */
    subscribe(watcher: () => void): () => void {
      watchers.add(watcher);
      return () => {
        watchers.delete(watcher);
      };
    },
  };
}
