/** Of all that a phone reports of its network, only what makes another kind of connection of it. */
export const changesOfKind =
  <Kind>(readKind: () => Promise<Kind>, onReport: (listener: (kind: Kind) => void) => () => void) =>
  (listener: (kind: Kind) => void): (() => void) => {
    // Android also reports how things stand when the listening starts; that is no change.
    let known: Kind | undefined;
    readKind().then((kind) => {
      known ??= kind;
    });
    return onReport((kind) => {
      const isChange = known !== undefined && kind !== known;
      known = kind;
      if (isChange) listener(kind);
    });
  };
