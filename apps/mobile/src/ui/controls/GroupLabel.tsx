import type { ReactNode } from 'react';
import { Label } from '../text/Label';

/** The name of a group of settings. */
export function GroupLabel({ children }: { readonly children: ReactNode }) {
  return (
    <Label subtle size={13} weight="semibold" role="heading" style={{ marginTop: 4, letterSpacing: 0.4 }}>
      {children}
    </Label>
  );
}
