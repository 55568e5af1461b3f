import { useCallback, useEffect, useState } from 'react';
import { onForeground } from '../device/foreground';
import { notificationsAllowed } from '../device/notifications';
import { useAppState } from '../store/app-context';
import { useScreenFocus } from './use-screen-focus';

/** Whether the phone shows this app's notifications. It may be changed in the phone's own settings at any time. */
export function useNotificationsAllowed() {
  const [isAllowed, setIsAllowed] = useState(true);
  const isFocused = useScreenFocus();
  const look = useCallback(async () => setIsAllowed(await notificationsAllowed()), []);
  useEffect(() => {
    if (!isFocused) return;
    look();
    return onForeground(look);
  }, [isFocused, look]);
  return { isAllowed, setIsAllowed };
}

/** Whether the user gets notices: wanted here, and allowed by the phone. */
export function useNotificationsOn(): boolean {
  const { isAllowed } = useNotificationsAllowed();
  return useAppState(({ notifications }) => notifications) && isAllowed;
}
