import { Children, type ReactNode, useEffect, useState } from 'react';

/** Between two parts: long enough for a frame to be drawn, and a touch to be heard. */
const PAUSE_MS = 30;

/** Parts of a page that each read the whole log. One is drawn after the other, so that none keeps the user waiting. */
export function OneByOne({ children }: { readonly children: ReactNode }) {
  const parts = Children.toArray(children);
  const [drawn, setDrawn] = useState(0);
  useEffect(() => {
    if (drawn >= parts.length) return;
    const timer = setTimeout(setDrawn, PAUSE_MS, drawn + 1);
    return () => clearTimeout(timer);
  }, [drawn, parts.length]);
  return parts.slice(0, drawn);
}
