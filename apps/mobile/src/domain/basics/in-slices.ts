/** A screen is drawn anew every 16 ms, and notices when it can't be for three times as long. */
const SLICE_MS = 10;
/** For items of which one alone may take the rest of that time. */
export const SLICE_OF_LONG_STEPS_MS = 3;

/** Works through a long list, and lets everything else of the app have its turn in between. */
export async function inSlices<Item, Result>(
  items: Iterable<Item>,
  work: (item: Item) => Result,
  sliceMs = SLICE_MS,
): Promise<Result[]> {
  const results: Result[] = [];
  let endMs = Date.now() + sliceMs;
  for (const item of items) {
    if (Date.now() >= endMs) {
      await pause();
      endMs = Date.now() + sliceMs;
    }
    results.push(work(item));
  }
  return results;
}

export const pause = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));
