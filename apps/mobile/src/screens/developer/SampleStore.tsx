/*
 * Gives its children a private in-memory store through the same two contexts that the app's hooks
 * read. `update` replaces the current view and then tells the subscribers.
 */
import { type ReactNode, useState } from 'react';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { storeActions } from '../../store/actions';
import { type AppActions, AppActionsContext, ViewSourceContext } from '../../store/app-context';
import type { Store, StoreView } from '../../store/store';
import type { ViewSource } from '../../store/view-source';

/** Shows views over a state of their own, which lasts as long as they do and leaves the app's alone. */
export function SampleStore({
  changes,
  children,
}: {
  readonly changes?: Partial<AppState>;
  readonly children: ReactNode;
}) {
  // The initialiser runs once per mount, so later `changes` are ignored; give the component a new
  // key to start afresh. The merge is shallow: a changed `profile` replaces the whole one.
  const [{ source, actions }] = useState(() => sampleStore({ ...initialState(), ...changes }));
  return (
    <ViewSourceContext value={source}>
      <AppActionsContext value={actions}>{children}</AppActionsContext>
    </ViewSourceContext>
  );
}

function sampleStore(state: AppState): { readonly source: ViewSource; readonly actions: AppActions } {
  let current: StoreView = { state, ready: true, error: null };
  const listeners = new Set<() => void>();
  const view = () => current;
  // The view is replaced before anyone is told, so listeners that read it get the new state. It is
  // a new object each time, which lets them compare by identity.
  const update: Store['update'] = async (mutator) => {
    current = { ...current, state: mutator(current.state) };
    for (const listener of listeners) listener();
  };
  const reset = async () => {};
  return {
    source: {
      view,
      subscribe: (listener) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    },
    actions: {
      ...storeActions({ view, update, reset }),
      update,
      // A function rather than a value, so a caller that has awaited an update reads the latest
      // state.
      current: () => current.state,
      clearError: () => {},
      retryLoad: reset,
    },
  };
}
