import { createContext } from 'react';

/** What every page shows of the store. It has its own context, so that pages redraw for nothing else. */
export type PageStatus = {
  readonly error: string | null;
  readonly clearError: () => void;
  readonly hasActiveWorkout: boolean;
};

/** For what tells of it in another way than a page does. */
export const NOTHING_TO_SHOW: PageStatus = Object.freeze({
  error: null,
  clearError: () => {},
  hasActiveWorkout: false,
});

export const PageStatusContext = createContext(NOTHING_TO_SHOW);
