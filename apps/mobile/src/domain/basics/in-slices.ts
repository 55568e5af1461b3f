/** A screen is drawn anew every 16 ms, and notices when it can't be for three times as long. */
const SLICE_MS = 10;

/** Works through a long list, and lets everything else of the app have its turn in between. */
export async function inSlices<Item, Result>(
  items: Iterable<Item>,
  work: (item: Item) => Result,
): Promise<Result[]> {
  const results: Result[] = [];
  let endMs = Date.now() + SLICE_MS;
  for (const item of items) {
    if (Date.now() >= endMs) {
      await pause();
      endMs = Date.now() + SLICE_MS;
    }
    results.push(work(item));
  }
  return results;
}

export const pause = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));
