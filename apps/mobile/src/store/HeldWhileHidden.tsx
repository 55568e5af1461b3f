import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { DisplayContext } from '../display/display-context';
import { useViewSource, ViewSourceContext } from './app-context';
import { PageStatusContext } from './page-status';
import { heldView } from './view-source';

/** While it isn't shown, its children keep what they saw of the store last, and aren't drawn anew. */
export function HeldWhileHidden({
  shown,
  children,
}: {
  readonly shown: boolean;
  readonly children: ReactNode;
}) {
  const live = useViewSource();
  const [source] = useState(() => heldView(live, shown));
  // Before anything is painted: what comes into view is up to date.
  useLayoutEffect(() => source.setShown(shown), [source, shown]);
  const display = useHeld(useContext(DisplayContext), shown);
  const pageStatus = useHeld(useContext(PageStatusContext), shown);
  return (
    <ViewSourceContext value={source}>
      <DisplayContext value={display}>
        <PageStatusContext value={pageStatus}>{children}</PageStatusContext>
      </DisplayContext>
    </ViewSourceContext>
  );
}

function useHeld<Value>(live: Value, shown: boolean): Value {
  const [held, setHeld] = useState(live);
  if (shown && held !== live) setHeld(live);
  return shown ? live : held;
}
