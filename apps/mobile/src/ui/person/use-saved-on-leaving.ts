import { useEffect, useEffectEvent } from 'react';

/** Saves what a field holds when its screen goes: neither the way back nor a button takes the focus away first. */
export function useSavedOnLeaving(save: () => void): void {
  const saveNow = useEffectEvent(save);
  useEffect(() => () => saveNow(), []);
}
