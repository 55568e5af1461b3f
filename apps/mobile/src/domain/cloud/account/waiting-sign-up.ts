import { MS_PER_DAY } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { SessionStorage } from './session-storage';

const KEY = 'waiting-sign-up-v1';
/** As long as the mail's link lasts. */
const LASTS_MS = MS_PER_DAY;

/** Earlier versions kept the password itself: what they stored fits no more, and so is removed when it is read. */
const schema = z.object({
  email: z.string(),
  secret: z.string(),
  cameForMore: z.boolean(),
  untilMs: z.number(),
});

export type WaitingSignUp = {
  readonly email: string;
  /** As typed. Once the phone has closed the app, the secret that the server takes in its place, once. */
  readonly password: string;
  /** Something that needs an account led to it. */
  readonly cameForMore: boolean;
};

/**
 * The account that was begun on this phone and waits for the link in its mail. A phone often closes the app while the
 * user reads that mail, and the link alone signs nobody in: it may be opened anywhere. So the phone keeps a secret of
 * which the server knows the hash, until somebody signs in. The password is never stored.
 */
export function createWaitingSignUp(storage: SessionStorage) {
  /** Without it the user types their password again, which is no reason to fail. */
  const forget = (): Promise<void> => storage.removeItem(KEY).catch(() => undefined);

  return {
    forget,

    keep: (email: string, secret: string, cameForMore: boolean): Promise<void> =>
      storage
        .setItem(KEY, JSON.stringify({ email, secret, cameForMore, untilMs: Date.now() + LASTS_MS }))
        .catch(() => undefined),

    async read(): Promise<WaitingSignUp | null> {
      const stored: unknown = await storage
        .getItem(KEY)
        .then((text) => text && JSON.parse(text))
        .catch(() => null);
      if (stored === null) return null;
      const { data } = schema.safeParse(stored);
      if (data && data.untilMs > Date.now()) {
        const { email, secret, cameForMore } = data;
        return { email, password: secret, cameForMore };
      }
      await forget();
      return null;
    },
  };
}
