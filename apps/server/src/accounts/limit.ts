import { Refusal } from '../refusal';

/** Lets something be tried so many times for an address within some time, and then refuses it with a code. */
export function createLimit(most: number, withinMs: number, code: string) {
  let tries: readonly { readonly email: string; readonly atMs: number }[] = [];
  return {
    count(email: string): void {
      const now = Date.now();
      tries = tries.filter(({ atMs }) => atMs > now - withinMs);
      if (tries.filter((one) => one.email === email).length >= most) throw new Refusal(429, code);
      tries = [...tries, { email, atMs: now }];
    },
    forget(email: string): void {
      tries = tries.filter((one) => one.email !== email);
    },
  };
}
