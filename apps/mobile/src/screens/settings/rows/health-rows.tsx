import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { useNotificationsOn } from '../../../ui/use-notifications-allowed';
import type { SettingProps, SettingRows } from '../setting';
import { LinkSetting } from './LinkSetting';
import { FieldSwitch } from './SwitchSetting';

/** What the app shares with the phone and the watch. */
export const HEALTH_ROWS: SettingRows = {
  health: HealthData,
  watch: Watch,
  notifications: Notifications,
};

function HealthData({ entry }: SettingProps) {
  const { text } = useDisplay();
  const isConnected = useAppState(({ healthImportEnabled }) => healthImportEnabled === true);
  return (
    <LinkSetting
      entry={entry}
      icon="heart"
      value={isConnected ? text('متوصّل', 'Connected') : text('مش متوصّل', 'Not connected')}
    />
  );
}

function Watch({ entry }: SettingProps) {
  const { text } = useDisplay();
  return (
    <FieldSwitch
      entry={entry}
      icon="watch"
      field="watchCompanionEnabled"
      subtitle={text(
        'ساعة Wear OS. بنشارك اسم التمرين والحركة الجاية ومؤقت الراحة مع ساعتك بس.',
        "For Wear OS watches. We share the workout's name, the next exercise and the rest timer, and only with your watch.",
      )}
    />
  );
}

function Notifications({ entry }: SettingProps) {
  const { text } = useDisplay();
  const isOn = useNotificationsOn();
  return (
    <LinkSetting
      entry={entry}
      icon="notifications"
      value={isOn ? text('شغّالة', 'On') : text('مقفولة', 'Off')}
    />
  );
}
