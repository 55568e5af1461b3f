/** Waits for a task, but no longer than this; undefined where it takes longer, and goes on by itself. */
export async function withinTime<Result>(
  task: Promise<Result>,
  limitMs: number,
): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, limitMs, undefined);
  });
  return await Promise.race([task, limit]).finally(() => clearTimeout(timer));
}
