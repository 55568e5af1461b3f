import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let latest = 0;

/** Keeps the screen on until what it gives is called. Where that can't be had, the phone's own time holds. */
export function keepAwake(): () => void {
  latest += 1;
  const tag = `velmo-${latest}`;
  const isHeld = activateKeepAwakeAsync(tag).then(
    () => true,
    () => false,
  );
  return () => {
    isHeld.then((held) => (held ? deactivateKeepAwake(tag) : undefined)).catch(() => undefined);
  };
}
