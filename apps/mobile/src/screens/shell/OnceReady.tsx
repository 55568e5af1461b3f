import type { ReactNode } from 'react';
import { useAppStatus } from '../../store/app-context';

/** Screens know the user's data from their first draw on; Home as much of it as it asks for. */
export function OnceReady({
  isHome = false,
  children,
}: {
  readonly isHome?: boolean;
  readonly children: ReactNode;
}) {
  return useAppStatus(({ ready, isOpen }) => ready || (isHome && isOpen)) && children;
}
