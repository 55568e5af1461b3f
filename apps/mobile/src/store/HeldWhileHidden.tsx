import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { DisplayContext } from '../display/display-context';
import { useViewSource, ViewSourceContext } from './app-context';
import { PageStatusContext } from './page-status';
import { heldView } from './view-source';
import { createVisibility, VisibilityContext } from './visibility';

/** While it isn't shown, its children keep what they saw of the store last, and aren't drawn anew. */
export function HeldWhileHidden({
  shown,
  children,
}: {
  readonly shown: boolean;
  readonly children: ReactNode;
}) {
  const live = useViewSource();
  const [visibility] = useState(() => createVisibility(shown));
  const [source] = useState(() => heldView(live, visibility));
  // Before anything is painted: what comes into view is up to date.
  useLayoutEffect(() => visibility.set(shown), [visibility, shown]);
  const display = useHeld(useContext(DisplayContext), shown);
  const pageStatus = useHeld(useContext(PageStatusContext), shown);
  return (
    <VisibilityContext value={visibility}>
      <ViewSourceContext value={source}>
        <DisplayContext value={display}>
          <PageStatusContext value={pageStatus}>{children}</PageStatusContext>
        </DisplayContext>
      </ViewSourceContext>
    </VisibilityContext>
  );
}

function useHeld<Value>(live: Value, shown: boolean): Value {
  const [held, setHeld] = useState(live);
  if (shown && held !== live) setHeld(live);
  return shown ? live : held;
}
