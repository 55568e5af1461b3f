import { services } from './services';

/** Does what the app can go on without. A failure is reported, and stops nothing else. */
export async function attempt(place: string, task: () => unknown): Promise<void> {
  try {
    await task();
  } catch (error) {
    services.reportError(error, place);
  }
}

/** The same for what may never answer: it isn't waited for any longer than this. */
export async function attemptWithin(limitMs: number, place: string, task: () => unknown): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${limitMs} ms`)), limitMs);
  });
  await attempt(place, () => Promise.race([task(), late]));
  clearTimeout(timer);
}
