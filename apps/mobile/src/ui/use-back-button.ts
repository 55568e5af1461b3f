import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '../device/back-button';
import { useScreenFocus } from './use-screen-focus';

/** The phone's own way back does this instead of leaving the screen, as long as `leadsBack` holds. */
export function useBackButton(leadsBack: boolean, back: () => void): void {
  const isShown = useScreenFocus();
  const goBack = useEffectEvent(() => {
    if (leadsBack) back();
    return leadsBack;
  });
  useEffect(() => (isShown ? onBackButton(() => goBack()) : undefined), [isShown]);
}
