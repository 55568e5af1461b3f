import { type ReactNode, useContext, useState } from 'react';
import { AppContext } from './app-context';

/** While it isn't shown, its children keep what they saw of the store last, and aren't drawn anew. */
export function HeldWhileHidden({
  shown,
  children,
}: {
  readonly shown: boolean;
  readonly children: ReactNode;
}) {
  const live = useContext(AppContext);
  const [held, setHeld] = useState(live);
  if (shown && held !== live) setHeld(live);
  return <AppContext value={shown ? live : held}>{children}</AppContext>;
}
