import { Refusal } from '../refusal';

/** Lets something be tried so many times for an address within some time, and then refuses it with a code. */
export function createLimit(most: number, withinMs: number, code: string) {
  /** When each address was tried, the one that has rested longest first: whoever invents thousands slows down nobody. */
  const tries = new Map<string, readonly number[]>();
  return {
    count(email: string): void {
      const now = Date.now();
      const isRecent = (atMs = 0) => atMs > now - withinMs;
      for (const [resting, times] of tries) {
        if (isRecent(times.at(-1))) break;
        tries.delete(resting);
      }
      const recent = (tries.get(email) ?? []).filter(isRecent);
      if (recent.length >= most) throw new Refusal(429, code);
      tries.delete(email);
      tries.set(email, [...recent, now]);
    },
    forget(email: string): void {
      tries.delete(email);
    },
  };
}
