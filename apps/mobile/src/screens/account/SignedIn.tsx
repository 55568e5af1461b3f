import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { account } from '../../store/cloud';
import { useHasConflicts } from '../../store/use-has-conflicts';
import { RestoreFirst, useNeedsRestore } from '../../ui/cloud/RestoreFirst';
import { useRestore } from '../../ui/cloud/use-restore';
import { useSyncNow } from '../../ui/cloud/use-sync-now';
import { Button } from '../../ui/controls/Button';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { goBack, openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { CloudExport } from './CloudExport';
import { PlanArrival } from './PlanArrival';
import type { AccountPage } from './use-account-page';

/** What the account does for its user. */
export function SignedIn({ page }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 16 }}>
      {page.isFirstSignIn && <PlanArrival leadsBack={page.cameForMore} />}
      <Label subtle size={14}>
        {text(
          'بياناتك اللي على الموبايل هتفضل زي ما هي. وتقدر توقّف النسخة الاحتياطية التلقائية من الإعدادات.',
          'Your data on this phone stays as it is. You can turn off automatic backup in Settings.',
        )}
      </Label>
      <Backup page={page} />
      <Linked page={page} />
      <MenuCard>
        <SignOut page={page} />
      </MenuCard>
      <GroupHeading title={text('الخصوصية', 'Privacy')} />
      <CloudExport page={page} />
    </View>
  );
}

function Backup({ page: { busy, run, ownerId } }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const syncNow = useSyncNow();
  const restore = useRestore();
  const needsRestore = useNeedsRestore();
  const isSetUp = useAppState(({ onboardingDone }) => onboardingDone);
  const hasConflicts = useHasConflicts();
  const restoreFirst = async () => {
    const told = await restore();
    // The set-up waits behind this page, and ends by itself for who has their data back.
    if (!isSetUp) goBack('/');
    return told;
  };
  return (
    <>
      <GroupHeading title={text('النسخة الاحتياطية', 'Backup')} />
      {needsRestore ? (
        // Until then a sync would only ask for it.
        <>
          <RestoreFirst />
          <Button
            icon="cloud-download"
            title={text('رجّع النسخة واحتفظ بسجلي', 'Restore the backup and keep my log')}
            busy={busy}
            disabled={!ownerId}
            onPress={() => run(restoreFirst)}
          />
        </>
      ) : (
        <>
          <Button
            icon="cloud-upload"
            title={text('زامن بياناتي دلوقتي', 'Sync my data now')}
            busy={busy}
            disabled={!ownerId}
            onPress={() => run(syncNow)}
          />
          <Button
            secondary
            title={
              hasConflicts
                ? text('راجع الاختلافات', 'Check the differences')
                : text('رجّع النسخة وراجع الاختلافات', 'Restore the backup and check the differences')
            }
            disabled={busy}
            onPress={() => openPath('/settings', { section: 'account' })}
          />
        </>
      )}
    </>
  );
}

function Linked({ page: { ownerId } }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  return (
    <>
      <GroupHeading title={text('مربوط بحسابك', 'Linked to your account')} />
      <MenuCard>
        <MenuRow
          icon="clipboard"
          title={text('مدربك الشخصي', 'Your trainer')}
          subtitle={
            ownerId
              ? text('شارك ملخصك مع مدرب حقيقي', 'Share your summary with a real trainer')
              : text('بعد ما الحساب يتربط', 'Once the account is linked')
          }
          onPress={ownerId ? () => openPath('/coach-access') : undefined}
        />
        <MenuRow
          icon="people"
          title={text('صحابي', 'Friends')}
          subtitle={text('اسم المستخدم والدعوات ومجموعات الصحاب', 'Username, invites and groups')}
          onPress={() => openPath('/friends')}
        />
      </MenuCard>
    </>
  );
}

function SignOut({ page: { run } }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const signOut = async () => {
    await account.signOut();
    return text(
      'خرجت من الحساب. بياناتك لسه محفوظة على الموبايل.',
      "You're signed out. Your data is still on this phone.",
    );
  };
  return (
    <MenuRow
      icon="log-out"
      title={text('سجّل خروج', 'Sign out')}
      subtitle={text('بياناتك على الموبايل بتفضل محفوظة', 'The data on this phone stays')}
      onPress={() => run(signOut)}
    />
  );
}
