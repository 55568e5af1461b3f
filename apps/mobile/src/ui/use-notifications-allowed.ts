import { useCallback, useEffect, useState } from 'react';
import { exactAlarmsAllowed } from '../device/exact-alarms';
import { onForeground } from '../device/foreground';
import { notificationsAllowed } from '../device/notifications';
import { useAppState } from '../store/app-context';
import { useScreenFocus } from './use-screen-focus';

/** Whether the phone shows this app's notifications. */
export const useNotificationsAllowed = () => usePhoneAllows(notificationsAllowed);

/** Whether the user gets notices: wanted here, and allowed by the phone. */
export function useNotificationsOn(): boolean {
  const { isAllowed } = useNotificationsAllowed();
  return useAppState(({ notifications }) => notifications) && isAllowed;
}

/** Whether the user gets notices, but Android takes its time with them. */
export function useAlertsMayBeLate(): boolean {
  const { isAllowed } = usePhoneAllows(exactAlarmsAllowed);
  return useNotificationsOn() && !isAllowed;
}

/** It may be changed in the phone's own settings at any time. */
function usePhoneAllows(ask: () => Promise<boolean>) {
  const [isAllowed, setIsAllowed] = useState(true);
  const isFocused = useScreenFocus();
  const look = useCallback(async () => setIsAllowed(await ask()), [ask]);
  useEffect(() => {
    if (!isFocused) return;
    look();
    return onForeground(look);
  }, [isFocused, look]);
  return { isAllowed, setIsAllowed };
}
