import { useEffect, useState } from 'react';
import { account } from './cloud';

/** The account that is signed in on this phone. */
export function useAccountId(): string | undefined {
  const [id, setId] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const end = account.subscribeToAuth((session) => setId(session?.user.id));
    // Without an answer from the server nobody counts as signed in; the next sign-in or refresh tells.
    account.getSession().then(
      (session) => isCurrent && setId(session?.user.id),
      () => undefined,
    );
    return () => {
      isCurrent = false;
      end();
    };
  }, []);
  return id;
}
