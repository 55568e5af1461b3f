import { createContext, useContext, useEffect } from 'react';

/** Whether a part of the app is in view. */
export type Visibility = {
  readonly isShown: () => boolean;
  /** Calls the listener whenever that changes; gives what ends it. */
  readonly subscribe: (listener: () => void) => () => void;
};

export const VisibilityContext = createContext<Visibility>({
  isShown: () => true,
  subscribe: () => () => {},
});

export function createVisibility(shown: boolean) {
  let isShown = shown;
  const listeners = new Set<() => void>();
  return {
    isShown: () => isShown,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    set: (next: boolean) => {
      if (next === isShown) return;
      isShown = next;
      for (const listener of listeners) listener();
    },
  };
}

/** An effect for timers and listeners: it ends when its screen is hidden, and runs again when that is shown. */
export function useWhileShown(run: () => () => void): void {
  const { isShown, subscribe } = useContext(VisibilityContext);
  useEffect(() => {
    let end: (() => void) | undefined;
    const follow = () => {
      end?.();
      end = isShown() ? run() : undefined;
    };
    follow();
    const stop = subscribe(follow);
    return () => {
      stop();
      end?.();
    };
  }, [isShown, subscribe, run]);
}
