import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { syncFailureText } from '../../../domain/cloud/failure-texts';
import { useAppState } from '../../../store/app-context';
import { useAccountId } from '../../../store/use-account-id';
import { useNeedsRestore } from '../../../ui/cloud/RestoreFirst';
import { useLastBackup } from '../../../ui/cloud/use-last-backup';
import { useRestore } from '../../../ui/cloud/use-restore';
import { useSyncNow } from '../../../ui/cloud/use-sync-now';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { LinkSetting } from './LinkSetting';
import { SwitchSetting } from './SwitchSetting';

/** The account and its backup. */
export const ACCOUNT_ROWS: SettingRows = { account: Account, autoSync: AutoSync, syncNow: SyncNow };

function Account({ entry }: SettingProps) {
  const { text } = useDisplay();
  const isSignedIn = useAccountId() !== null;
  const hasAccount = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const value = isSignedIn
    ? text('مسجّل دخول بحسابك', 'Signed in')
    : hasAccount
      ? text('سجّل دخولك تاني', 'Sign in again')
      : text('على موبايلك بس', 'On this phone only');
  return <LinkSetting entry={entry} icon="person" value={value} />;
}

function AutoSync({ entry }: SettingProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const change = useChange();
  const { autoSync, lastCloudSyncError } = useAppState(({ autoSync, lastCloudSyncError }) => ({
    autoSync,
    lastCloudSyncError,
  }));
  const lastBackup = useLastBackup();
  const failure = lastCloudSyncError && syncFailureText(lastCloudSyncError);
  return (
    <View style={{ gap: 4, paddingBottom: 10 }}>
      <SwitchSetting
        entry={entry}
        icon="sync"
        subtitle={text(
          'بنحفظ نسخة بعد كل تعديل بشوية ولما تفتح التطبيق، بس مش وسط التمرين. اللي بتسجّله بيتحفظ الأول على موبايلك دايماً.',
          'We back up your data soon after you change something and when you open the app, never during a workout. What you log is always saved on your phone first.',
        )}
        value={autoSync !== false}
        onValueChange={(isOn) => change({ autoSync: isOn })}
      />
      <Label subtle size={13}>
        {lastBackup}
      </Label>
      {failure && (
        <Label size={13} color={error}>
          {text(
            'هنحاول تاني تلقائي. آخر محاولة ما نجحتش: ',
            "We'll try again automatically. The last try failed: ",
          )}
          {text(failure.ar, failure.en)}
        </Label>
      )}
    </View>
  );
}

function SyncNow({ entry, task }: SettingProps) {
  const { name, text } = useDisplay();
  const { muted } = useTheme();
  const isSignedIn = useAccountId() !== null;
  const syncNow = useSyncNow();
  const needsRestore = useNeedsRestore();
  const restore = useRestore();
  return (
    <View style={{ gap: 8, paddingBottom: 10 }}>
      <MenuRow
        icon="cloud-upload"
        color={muted}
        title={name(entry.title)}
        subtitle={
          isSignedIn
            ? name(entry.subtitle)
            : text('سجّل دخولك من «حسابك» عشان المزامنة تشتغل.', 'Sign in under “Your account” to sync.')
        }
      />
      <Row wrap>
        <Button
          compact
          secondary
          title={text('زامن دلوقتي', 'Sync now')}
          busy={task.busy}
          disabled={!isSignedIn}
          onPress={() => task.run(syncNow, entry.id)}
          style={SHARE}
        />
        <Button
          compact
          secondary={!needsRestore}
          title={text('رجّع النسخة واحتفظ بسجلي', 'Restore the backup and keep my log')}
          disabled={!isSignedIn || task.busy}
          onPress={() => task.run(restore, entry.id)}
          style={SHARE}
        />
      </Row>
    </View>
  );
}

const SHARE = { flexGrow: 1 };
