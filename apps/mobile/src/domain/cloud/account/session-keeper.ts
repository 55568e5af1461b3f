import { type AccountSession, storedSession } from './account-session';
import { AuthRequestError, otherAccount } from './auth-errors';
import type { SessionStorage } from './session-storage';

export type AuthEvent = 'SIGNED_IN' | 'SIGNED_OUT' | 'TOKEN_REFRESHED' | 'PASSWORD_RECOVERY';
export type AuthListener = (session: AccountSession | null, event: AuthEvent) => void;

const KEY = 'self-hosted-session-v1';

/**
 * Holds the one session, stored before it counts. Each sign-in and sign-out begins a generation: what an older one
 * brings afterwards is refused, so that the user's last word always holds.
 */
export function createSessionKeeper(storage: SessionStorage) {
  let current: AccountSession | null = null;
  let ownerId: string | null = null;
  let generation = 0;
  let isRead = false;
  let reading: Promise<void> | undefined;
  let lastWrite: Promise<void> = Promise.resolve();
  const listeners = new Set<AuthListener>();

  const tell = (session: AccountSession | null, event: AuthEvent) => {
    for (const listener of [...listeners]) listener(session, event);
  };
  const isForeign = (session: AccountSession | null): boolean =>
    session !== null && ownerId !== null && session.user.id !== ownerId;

  async function readStored(): Promise<void> {
    const begun = generation;
    const text = await storage.getItem(KEY);
    if (text !== null && generation === begun) current = storedSession(text);
    isRead = true;
  }

  function requireNewest(begun: number): void {
    if (generation !== begun) {
      throw new AuthRequestError('AUTH_REQUIRED', 'Account changed during authentication.');
    }
  }

  return {
    current: () => current,
    /** Who is signed in, which takes no network to tell; undefined until the store was read. */
    stored: () => (isRead ? (isForeign(current) ? null : current) : undefined),
    ownerId: () => ownerId,
    generation: () => generation,
    nextGeneration: () => ++generation,
    isForeign,
    tell,

    subscribe: (listener: AuthListener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    /** Reads what an earlier run of the app stored, once. A failure is tried again with the next call. */
    read: (): Promise<void> => {
      if (isRead) return Promise.resolve();
      reading ??= readStored().finally(() => {
        reading = undefined;
      });
      return reading;
    },

    /** The phone holds this account's data, so that no other account's session is accepted. */
    setOwner: (id: string | null) => {
      ownerId = id;
      if (isForeign(current)) tell(null, 'SIGNED_OUT');
    },

    /** Stores a session, or that there is none, and then tells everybody. */
    publish: (session: AccountSession | null, event: AuthEvent, begun: number): Promise<void> => {
      const write = lastWrite.then(async () => {
        requireNewest(begun);
        if (isForeign(session)) throw otherAccount();
        await (session ? storage.setItem(KEY, JSON.stringify(session)) : storage.removeItem(KEY));
        if (isForeign(session)) throw otherAccount();
        if (generation !== begun) return;
        current = session;
        isRead = true;
        tell(session, event);
      });
      lastWrite = write.catch(() => undefined);
      return write;
    },
  };
}
