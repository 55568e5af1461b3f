/** Whether a change of the store was saved. If it wasn't, the store has told the user. */
export const isSaved = (change: Promise<unknown>): Promise<boolean> =>
  change.then(
    () => true,
    () => false,
  );
