import { MS_PER_DAY } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { SessionStorage } from './session-storage';

const KEY = 'waiting-sign-up-v1';
/** As long as the mail's link lasts. */
const LASTS_MS = MS_PER_DAY;

const credentials = { email: z.string(), password: z.string(), cameForMore: z.boolean() };
const schema = z.object({ ...credentials, untilMs: z.number() });

export type WaitingSignUp = {
  readonly email: string;
  readonly password: string;
  /** Something that needs an account led to it. */
  readonly cameForMore: boolean;
};

/**
 * The account that was begun on this phone and waits for the link in its mail. A phone often closes the app while the
 * user reads that mail, and the link alone signs nobody in: it may be opened anywhere. So the phone keeps what was typed,
 * encrypted like the session itself, until somebody signs in.
 */
export function createWaitingSignUp(storage: SessionStorage) {
  /** Without it the user types their password again, which is no reason to fail. */
  const forget = (): Promise<void> => storage.removeItem(KEY).catch(() => undefined);

  return {
    forget,

    keep: (signUp: WaitingSignUp): Promise<void> =>
      storage
        .setItem(KEY, JSON.stringify({ ...signUp, untilMs: Date.now() + LASTS_MS }))
        .catch(() => undefined),

    async read(): Promise<WaitingSignUp | null> {
      const text = await storage.getItem(KEY).catch(() => null);
      if (text === null) return null;
      const { data } = schema.safeParse(JSON.parse(text));
      if (data && data.untilMs > Date.now()) {
        const { untilMs: _, ...signUp } = data;
        return signUp;
      }
      await forget();
      return null;
    },
  };
}
