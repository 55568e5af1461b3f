import type { Store } from './store';
import type { Visibility } from './visibility';

/** Where the screens read the store. */
export type ViewSource = Pick<Store, 'view' | 'subscribe'>;

/** The live view, but for the time in which it is hidden: then it stays as it was, and tells of nothing. */
export function heldView(live: ViewSource, { isShown, subscribe: onVisibility }: Visibility): ViewSource {
  let held = isShown() ? undefined : live.view();
  const listeners = new Set<() => void>();
  onVisibility(() => {
    held = isShown() ? undefined : live.view();
    if (isShown()) for (const listener of listeners) listener();
  });
  return {
    view: () => held ?? live.view(),
    subscribe: (listener) => {
      listeners.add(listener);
      const stop = live.subscribe(() => {
        if (isShown()) listener();
      });
      return () => {
        listeners.delete(listener);
        stop();
      };
    },
  };
}
