import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { makeBacklogAhead } from '../../domain/cloud/derive-operations';
import { createAutoSync } from '../../domain/cloud/sync/auto-sync';
import { useAppActions, useViewSource } from '../app-context';
import { attempt } from '../attempt';
import { syncAccount } from '../cloud';
import { services } from '../services';

/** The account follows the phone without being asked. */
export function useAutoSync(): void {
  const source = useViewSource();
  const { update } = useAppActions();
  useEffect(() => {
    const autoSync = createAutoSync({
      current: () => (source.view().ready ? source.view().state : undefined),
      commit: update,
      syncAccount,
      track: (...event) => services.track(...event),
    });
    autoSync.follow();
    const { ready, state } = source.view();
    // The user's first change would else wait for it.
    if (ready && state.cloudOwnerId) attempt('backlog', () => makeBacklogAhead(state));
    const ends = [
      source.subscribe(autoSync.follow),
      onForeground(() => autoSync.schedule('foreground')),
      autoSync.stop,
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [source, update]);
}
