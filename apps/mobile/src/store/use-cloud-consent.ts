/*
 * Opens one consent for an account and mirrors its state into React for as long as the hook is
 * mounted. An effect asks `consents` for a lifecycle, passes its snapshots on as state, and
 * disposes of it when the account or purpose changes, `reload` is called or the screen goes.
 */
import { useCallback, useEffect, useState } from 'react';
import { ApiClientError } from '../domain/cloud/api/api-client-error';
import {
  type ConsentLifecycle,
  type ConsentPurpose,
  type ConsentSnapshot,
  NO_CONSENT,
} from '../domain/cloud/consent/consent-lifecycle';
import type { AiProvider } from '../domain/cloud/consent/consents';
import { consents } from './cloud';

export type CloudConsent = {
  readonly owner: string | null;
  /** Null when there is nothing to switch: not loaded, no AI, nobody signed in, or no answer. */
  readonly controller: ConsentLifecycle | null;
  readonly provider: AiProvider | null;
  readonly snapshot: ConsentSnapshot;
  /** The server couldn't be asked. */
  readonly failed: boolean;
  readonly loaded: boolean;
  readonly reload: () => void;
};

type Status = Omit<CloudConsent, 'reload'>;

/** One consent of the signed-in account, for as long as the screen that asks is open. */
export function useCloudConsent(purpose: ConsentPurpose, ownerId: string | null | undefined): CloudConsent {
  const owner = ownerId || null;
  const [reloads, setReloads] = useState(0);
  // Names the request that an answer belongs to. An answer held under another key is passed over
  // below, so the first draw after a change of account shows the unloaded status, not the last
  // account's consent. Each reload makes a new key, which runs the effect again.
  const key = `${owner ?? ''}:${purpose}:${reloads}`;
  const [held, setHeld] = useState<{ readonly key: string; readonly status: Status }>();
  const reload = useCallback(() => setReloads((count) => count + 1), []);

  useEffect(() => {
    const reading = new AbortController();
    let controller: ConsentLifecycle | null = null;
    const show = (status: Partial<Status>) =>
      setHeld({ key, status: { ...unloaded(owner), loaded: true, ...status } });

    consents.open(purpose, owner, reading.signal).then(
      (opened) => {
        controller = opened.controller;
        // The cleanup ran while this was still opening and found no controller, so it has to be
        // disposed of here.
        if (reading.signal.aborted) return controller?.dispose();
        const showSnapshot = (snapshot: ConsentSnapshot) => show({ ...opened, snapshot });
        controller?.subscribe(showSnapshot);
        showSnapshot(controller?.snapshot() ?? NO_CONSENT);
      },
      (error) => {
        // CONFIGURATION_REQUIRED ends as loaded without a controller, not as a failure.
        const isOffered = !(error instanceof ApiClientError && error.code === 'CONFIGURATION_REQUIRED');
        if (!reading.signal.aborted) show({ failed: isOffered });
      },
    );
    return () => {
      reading.abort();
      controller?.dispose();
    };
  }, [key, purpose, owner]);

  return { ...(held?.key === key ? held.status : unloaded(owner)), reload };
}

const unloaded = (owner: string | null): Status => ({
  owner,
  controller: null,
  provider: null,
  snapshot: NO_CONSENT,
  failed: false,
  loaded: false,
});
