import { useAppState } from './app-context';

/** Whether something was changed on two phones, and the user has yet to choose a version. */
export const useHasConflicts = (): boolean =>
  useAppState(({ syncConflicts = [] }) => syncConflicts.length > 0);
