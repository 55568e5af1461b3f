import { useEffect, useState } from 'react';
import type { AccountSession } from '../domain/cloud/account/account-session';
import { useAppState } from './app-context';
import { account } from './cloud';

const AGAIN_MS = 5000;

/** Whoever is signed in on this phone, with or without a network; undefined for the moment that it takes to read. */
export function useSession(): AccountSession | null | undefined {
  const [session, setSession] = useState(account.storedSession);
  useEffect(() => {
    let isCurrent = true;
    const show = () => isCurrent && setSession(account.storedSession());
    const end = account.subscribeToAuth(show);
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Where the phone's secure store fails, nobody knows that the user is signed out.
    const read = () => {
      account.readSession().then(show, () => {
        if (isCurrent) timer = setTimeout(read, AGAIN_MS);
      });
    };
    read();
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      end();
    };
  }, []);
  return session;
}

/** The account that is signed in; null when nobody is, also when the phone's data still has an account. */
export function useAccountId(): string | null {
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const session = useSession();
  // A page that changes its mind a moment after it opened would flicker.
  return session === undefined ? ownerId : (session?.user.id ?? null);
}
