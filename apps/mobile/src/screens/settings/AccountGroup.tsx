/*
 * Draws the account part of the settings: the way to the account page, the switch for automatic
 * backup, and the buttons to sync or restore by hand. Whether someone is signed in is read from
 * `cloudOwnerId` in the app state and decides what is shown or enabled. Sync and restore both run
 * through the `task` passed in, so while one runs the other can't be started; the switch writes to
 * the state directly.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { syncFailureText } from '../../domain/cloud/failure-texts';
import { useAppActions, useAppState } from '../../store/app-context';
import { restoreAccount } from '../../store/cloud';
import { useNeedsRestore } from '../../ui/cloud/RestoreFirst';
import { useLastBackup } from '../../ui/cloud/use-last-backup';
import { useSyncNow } from '../../ui/cloud/use-sync-now';
import { Button } from '../../ui/controls/Button';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { Row } from '../../ui/layout/Row';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { SyncProblems } from './SyncProblems';
import type { SettingsGroupProps } from './settings-group';

/** The account and its backup. */
export function AccountGroup({ task }: SettingsGroupProps) {
  const { text } = useDisplay();
  // A missing or empty owner id counts as signed out. The automatic switch is then left out, while
  // the manual buttons stay visible but disabled.
  const isSignedIn = useAppState(({ cloudOwnerId }) => Boolean(cloudOwnerId));
  return (
    <>
      <GroupHeading icon="cloud-done" title={text('الحساب والنسخة الاحتياطية', 'Account & backup')} />
      <MenuCard>
        <MenuRow
          icon="person"
          title={text('حسابك', 'Your account')}
          subtitle={text('الدخول والنسخة السحابية', 'Sign-in and cloud backup')}
          value={isSignedIn ? text('داخل', 'Signed in') : text('على الجهاز بس', 'This device only')}
          onPress={() => openPath('/account')}
        />
        {isSignedIn && <AutoSync />}
        <SyncNow task={task} isSignedIn={isSignedIn} />
      </MenuCard>
      <SyncProblems task={task} />
    </>
  );
}

/**
 * Shown only to someone signed in. It puts together the switch, the time of the last backup and,
 * if the last automatic try failed, the reason.
 */
function AutoSync() {
  const { text } = useDisplay();
  const { error } = useTheme();
  const { update } = useAppActions();
  const { autoSync, lastCloudSyncError } = useAppState(({ autoSync, lastCloudSyncError }) => ({
    autoSync,
    lastCloudSyncError,
  }));
  const lastBackup = useLastBackup();
  // Stays falsy when there was no error, which hides the red line. Otherwise it holds the reason
  // in both languages, and the choice between them is made while drawing.
  const failure = lastCloudSyncError && syncFailureText(lastCloudSyncError);
  // `autoSync !== false` treats a setting that was never stored as on. The failed promise is
  // caught in the handler because nothing awaits it there, and it would otherwise surface as an
  // unhandled rejection.
  return (
    <View style={{ gap: 4, paddingBottom: 10 }}>
      <ToggleRow
        icon="sync"
        title={text('نسخة احتياطية تلقائي', 'Back up automatically')}
        subtitle={text(
          'بعد كل تعديل بشوية ولما تفتح التطبيق، ومش وسط التمرين. التسجيل بيتحفظ على الجهاز الأول دايمًا.',
          'Shortly after changes and when you open the app, never mid-workout. Logging always saves on the device first.',
        )}
        value={autoSync !== false}
        onValueChange={(isOn) => {
          // The page tells when a change couldn't be saved.
          update((state) => ({ ...state, autoSync: isOn }), false).catch(() => undefined);
        }}
      />
      <Label subtle size={13}>
        {lastBackup}
      </Label>
      {failure && (
        <Label size={13} color={error}>
          {text(
            'آخر محاولة تلقائية ما نجحتش، هنحاول تاني لوحدنا: ',
            "The last automatic try failed; we'll retry on our own: ",
          )}
          {text(failure.ar, failure.en)}
        </Label>
      )}
    </View>
  );
}

/**
 * Offers sync and restore side by side. `needsRestore` changes only which of the two stands out as
 * the main button; it disables neither.
 */
function SyncNow({ task, isSignedIn }: SettingsGroupProps & { readonly isSignedIn: boolean }) {
  const { text } = useDisplay();
  // `current` is called when restore runs, so it works from the state of that moment and not from
  // the one last drawn.
  const { current, update } = useAppActions();
  const syncNow = useSyncNow();
  const needsRestore = useNeedsRestore();
  const restore = async () => {
    // Must succeed first. If it throws, the stored sync error below is kept and no success text is
    // returned.
    await restoreAccount(current(), update);
    // An earlier sync may have failed for want of this.
    await update(({ lastCloudSyncError: _settled, ...state }) => state, false);
    // The returned text is what the task tells the user once the restore is done.
    return text(
      'النسخة السحابية اتحملت. راجع برنامجك وابدأ المزامنة. الوجبات المحفوظة بتفضل على الموبايل اللي اتحفظت عليه.',
      'Cloud data restored. Review your program and sync. Saved meals stay on the phone they were saved on.',
    );
  };
  // The menu row serves as a heading and has no press handler; the two buttons below do the work.
  // Sync shows the busy state for the shared task, even when it is the restore that is running.
  return (
    <View style={{ gap: 8, paddingBottom: 10 }}>
      <MenuRow
        icon="cloud-upload"
        title={text('زامن دلوقتي', 'Sync now')}
        subtitle={
          isSignedIn
            ? text('أو استرجع برنامج الحساب واحتفظ بسجلك', 'Or restore the account program and keep your log')
            : text('سجّل دخولك من الحساب عشان تزامن.', 'Sign in from Account to sync.')
        }
      />
      <Row style={{ flexWrap: 'wrap', gap: 8 }}>
        <Button
          secondary={needsRestore}
          title={text('زامن دلوقتي', 'Sync now')}
          busy={task.busy}
          disabled={!isSignedIn}
          onPress={() => task.run(syncNow)}
          style={SHARE}
        />
        <Button
          secondary={!needsRestore}
          title={text('استرجع واحتفظ بسجلي', 'Restore, keep my log')}
          disabled={!isSignedIn || task.busy}
          onPress={() => task.run(restore)}
          style={SHARE}
        />
      </Row>
    </View>
  );
}

/**
 * In a wrapping row this lets the buttons fill the width together, or take a full line each when
 * they don't fit side by side.
 */
const SHARE = { flexGrow: 1 };
