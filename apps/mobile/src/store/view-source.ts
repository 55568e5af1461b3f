import type { Store } from './store';

/** Where the screens read the store. */
export type ViewSource = Pick<Store, 'view' | 'subscribe'>;

export type HeldView = ViewSource & {
  /** Holds what is to be seen now, or lets go of it. */
  readonly setShown: (isShown: boolean) => void;
};

/** Shows the live view, but for the time in which it is hidden: then it stays as it was, and tells of nothing. */
export function heldView(live: ViewSource, isShown: boolean): HeldView {
  let held = isShown ? undefined : live.view();
  const listeners = new Set<() => void>();
  return {
    view: () => held ?? live.view(),
    subscribe: (listener) => {
      listeners.add(listener);
      const stop = live.subscribe(() => {
        if (held === undefined) listener();
      });
      return () => {
        listeners.delete(listener);
        stop();
      };
    },
    setShown: (shown) => {
      if (shown === (held === undefined)) return;
      held = shown ? undefined : live.view();
      if (shown) for (const listener of listeners) listener();
    },
  };
}
