import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';

/** The app's own native module. */
type VelmoExactAlarms = {
  readonly allowed: () => Promise<boolean>;
  readonly openSettings: () => Promise<void>;
};

/** Browsers have none. */
const exactAlarms = () => requireOptionalNativeModule<VelmoExactAlarms>('VelmoExactAlarms');

/** Whether alerts come on the second. Else Android may hold back the end of a 90 s rest for another minute. */
export const exactAlarmsAllowed = async (): Promise<boolean> => (await exactAlarms()?.allowed()) ?? true;

/** Opens the system's "Alarms & reminders", or all settings of the app on a phone without that page. */
export async function openAlarmSettings(): Promise<void> {
  try {
    await exactAlarms()?.openSettings();
  } catch {
    await Linking.openSettings();
  }
}
