import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { formatDateTime } from '../dates';

/** When the account last got everything. */
export function useLastBackup(): string {
  const { text, locale } = useDisplay();
  const { lastCloudSyncAtUtc, timezone } = useAppState(({ lastCloudSyncAtUtc, timezone }) => ({
    lastCloudSyncAtUtc,
    timezone,
  }));
  return lastCloudSyncAtUtc
    ? `${text('آخر نسخة احتياطية', 'Last backup')}: ${formatDateTime(lastCloudSyncAtUtc, locale, timezone)}`
    : text('لسه مفيش نسخة سحابية من الموبايل ده.', 'No cloud backup from this phone yet.');
}
