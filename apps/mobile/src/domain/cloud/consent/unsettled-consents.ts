export type ConsentStorage = {
  readonly load: () => Promise<unknown>;
  readonly save: (keys: readonly string[]) => Promise<void>;
};

/**
 * The consents whose latest change the server may not have heard of. They outlast the app, and count as withdrawn until
 * it has: else a withdrawal that got lost would be forgotten, and photos and messages would go out again.
 */
export function createUnsettledConsents({ load, save }: ConsentStorage) {
  let known: Promise<ReadonlySet<string>> | undefined;

  function keys(): Promise<ReadonlySet<string>> {
    known ??= load()
      .then((stored) => new Set(Array.isArray(stored) ? stored.map(String) : []))
      .catch((error) => {
        known = undefined;
        throw error;
      });
    return known;
  }

  async function change(edit: (keys: Set<string>) => unknown): Promise<void> {
    const changed = keys().then((before) => {
      const after = new Set(before);
      edit(after);
      return after;
    });
    known = changed;
    await save([...(await changed)]);
  }

  return {
    has: async (key: string): Promise<boolean> => (await keys()).has(key),
    add: (key: string): Promise<void> => change((all) => all.add(key)),
    remove: (key: string): Promise<void> => change((all) => all.delete(key)),
  };
}
