/*
 * Drives one plan refresh from changes of the store, returns to the foreground, network changes
 * and sign-ins. The refresh asks for the state through current, which gives undefined until
 * loading is done, and it is stopped along with its subscriptions.
 */
import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { onNetworkChange } from '../../device/network';
import { createPlanRefresh } from '../../domain/cloud/plan-fetch/plan-refresh';
import { useViewSource } from '../app-context';
import { account, planFetcher } from '../cloud';

/** The week's plan comes by itself, also after a time without a network or a session. */
export function usePlanBundleSync(): void {
  const source = useViewSource();
  useEffect(() => {
    const refresh = createPlanRefresh({
      current: () => (source.view().ready ? source.view().state : undefined),
      fetcher: planFetcher,
    });
    refresh.follow();
    const ends = [
      source.subscribe(refresh.follow),
      onForeground(() => refresh.schedule('foreground')),
      onNetworkChange((kind) => {
        if (kind !== 'none') refresh.online();
      }),
      account.subscribeToAuth((_session, event) => {
        // Other auth events, such as a renewed token, schedule nothing here.
        if (event === 'SIGNED_IN') refresh.schedule('startup');
      }),
      refresh.stop,
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [source]);
}
