import { useDisplay } from '../../display/display-context';
import { syncFailureText } from '../../domain/cloud/failure-texts';
import { useAppState } from '../../store/app-context';
import { Notice } from '../controls/Notice';

const RESTORE_FIRST = 'RESTORE_FIRST';

/** The account has data of another phone, which this one takes over before anything is synced. */
export const useNeedsRestore = (): boolean =>
  useAppState(({ lastCloudSyncError }) => lastCloudSyncError === RESTORE_FIRST);

export function RestoreFirst() {
  const { text } = useDisplay();
  const { ar, en } = syncFailureText(RESTORE_FIRST);
  return <Notice text={text(ar, en)} />;
}
