import { type ReactNode, useMemo } from 'react';
import { DisplayContext, useDisplay } from '../../display/display-context';

/** What lies on a dark card takes the dark palette, whatever the theme is. */
export function OnHero({ children }: { readonly children: ReactNode }) {
  const display = useDisplay();
  const onDark = useMemo(() => ({ ...display, theme: 'dark' as const }), [display]);
  return <DisplayContext value={onDark}>{children}</DisplayContext>;
}
