import { useEffect, useState } from 'react';
import { useAppState } from './app-context';
import { outbox } from './storage';

/** Whether something on this phone waits for its account; false while nobody knows. Each sync has it asked anew. */
export function useHasUnsent(): boolean {
  const { ownerId, syncedAt } = useAppState(({ cloudOwnerId, lastCloudSyncAtUtc }) => ({
    ownerId: cloudOwnerId,
    syncedAt: lastCloudSyncAtUtc,
  }));
  const [unsent, setUnsent] = useState<{ readonly syncedAt: string | undefined }>();
  useEffect(() => {
    let isCurrent = true;
    const show = (count: number) => isCurrent && setUnsent(count > 0 ? { syncedAt } : undefined);
    if (ownerId) outbox.pending(ownerId).then(({ length }) => show(length), console.warn);
    return () => {
      isCurrent = false;
    };
  }, [ownerId, syncedAt]);
  return unsent !== undefined && unsent.syncedAt === syncedAt;
}
