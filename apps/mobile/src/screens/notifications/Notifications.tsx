/*
 * Shows the notification settings and holds the state its sections share. Changes from the
 * category and timing sections go through one function that merges them into the saved
 * preferences, while the master switch asks the phone first and saves after. Whether notifications
 * count as on depends on both the saved choice and the phone's permission, and that result decides
 * what the sections show and whether friends' hours are fetched.
 */
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { withNoticePrefs } from '../../domain/coach/notices/notice-prefs';
import { requestNotifications } from '../../domain/coach/notices/scheduled-notices';
import type { NotificationPrefs, TrainingNotice } from '../../state/records/notices';
import { useAppActions, useAppState } from '../../store/app-context';
import { LateAlerts } from '../../ui/guide/LateAlerts';
import { Page } from '../../ui/page/Page';
import { isSaved } from '../../ui/plan/is-saved';
import { useAlertsMayBeLate, useNotificationsAllowed } from '../../ui/use-notifications-allowed';
import { Categories } from './Categories';
import { ComingUp } from './ComingUp';
import { MasterSwitch } from './MasterSwitch';
import { Paused } from './Paused';
import { Timing } from './Timing';
import { useFriendTimes } from './use-friend-times';

/** What the phone may tell the user, when, and why. */
export function Notifications() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const { isAllowed, setIsAllowed } = useNotificationsAllowed();
  // The saved choice can stay true after the phone withdraws its permission, so both must hold:
  // saved true with permission false shows as off.
  const isOn = useAppState((state) => state.notifications) && isAllowed;
  const mayBeLate = useAlertsMayBeLate();
  const [isRefused, setIsRefused] = useState(false);
  const [longPreview, setLongPreview] = useState<readonly TrainingNotice[]>();
  useFriendTimes(isOn);

  const enable = async (wanted: boolean) => {
    // Turning off skips the phone's question and counts as granted, so it also clears an earlier
    // refusal. A refused turn-on returns before anything is saved.
    const isGranted = !wanted || (await requestNotifications());
    setIsRefused(!isGranted);
    if (!isGranted) return;
    if (wanted) setIsAllowed(true);
    await isSaved(update((state) => ({ ...state, notifications: wanted })));
  };
  const change = (changes: Partial<NotificationPrefs>) => {
    // A preview made under the old preferences is dropped before the new ones are saved.
    setLongPreview(undefined);
    isSaved(update((state) => withNoticePrefs(state, changes)));
  };
  return (
    <Page gap={16} edges={['bottom', 'left', 'right']}>
      <Paused onResume={() => setLongPreview(undefined)} />
      <MasterSwitch
        isOn={isOn}
        onChange={enable}
        error={
          isRefused
            ? text(
                'موبايلك مانع تنبيهات فيلمو. شغّلها من إعدادات الموبايل.',
                'Your phone is blocking our notifications. Allow them in its settings.',
              )
            : undefined
        }
      />
      {isOn && mayBeLate && <LateAlerts />}
      {isOn && <ComingUp longPreview={longPreview} onLongPreview={setLongPreview} />}
      <Categories isOn={isOn} onChange={change} />
      <Timing onChange={change} />
    </Page>
  );
}
