import { createContext } from 'react';

/** What every page shows of the store. It has its own context, so that pages redraw for nothing else. */
export type PageStatus = {
  readonly error: string | null;
  readonly clearError: () => void;
  readonly hasActiveWorkout: boolean;
};

export const PageStatusContext = createContext<PageStatus>({
  error: null,
  clearError: () => {},
  hasActiveWorkout: false,
});
