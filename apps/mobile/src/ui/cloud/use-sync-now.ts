import { interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { markCloudSynced } from '../../domain/cloud/sync/auto-sync';
import { useAppActions } from '../../store/app-context';
import { syncAccount } from '../../store/cloud';

/** Gives what syncs at once, and then tells how much came of it. */
export function useSyncNow(): () => Promise<string> {
  const { text, locale } = useDisplay();
  const { current, update } = useAppActions();
  return async () => {
    const { acknowledged, conflicts } = await syncAccount(current(), update);
    await markCloudSynced(update, current().cloudOwnerId);
    return interpolateMessage(
      text(
        'تعديلات اتزامنت: {acknowledged} • تعديلات محتاجة مراجعتك: {conflicts}',
        'Changes saved to your account: {acknowledged} • changes for you to check: {conflicts}',
      ),
      { acknowledged, conflicts },
      locale,
    );
  };
}
