import type { ReactNode } from 'react';
import { useAppStatus } from '../../store/app-context';

/** Screens know the user's data from their first draw on. */
export function OnceReady({ children }: { readonly children: ReactNode }) {
  return useAppStatus(({ ready }) => ready) && children;
}
