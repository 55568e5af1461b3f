/*
 * Lays out the account page and decides which sections appear. One page object holds the session,
 * the typed input and the running task, and it's handed down to the sections, so they share one
 * state. The screen itself keeps only the deletion receipt and the scroll position. A visitor who
 * came to sign in for something else sees less: the AI and device sections wait until there is a
 * session.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { Linking, type ScrollView } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { legalUrl } from '../../domain/guide/settings/legal-pages';
import { account } from '../../store/cloud';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { TOP } from '../../ui/cloud/use-task';
import { InlineAction } from '../../ui/controls/InlineAction';
import { DockedPage } from '../../ui/page/DockedPage';
import { Label } from '../../ui/text/Label';
import { AccountHeader } from './AccountHeader';
import { AiSharing } from './AiSharing';
import { DeleteAccount } from './DeleteAccount';
import { DeviceData } from './DeviceData';
import { NewPassword } from './NewPassword';
import { NoAccounts } from './NoAccounts';
import { SignedIn } from './SignedIn';
import { SignInForm } from './SignInForm';
import { type AccountPage, useAccountPage } from './use-account-page';

/** The user's account: to sign up and in, to keep a backup, and to take all data along or have it deleted. */
export function AccountScreen() {
  // A `delete` parameter of exactly "1" means that the page was opened to delete the account; any
  // other value is ignored.
  const { delete: asksForDeletion } = useLocalSearchParams();
  const page = useAccountPage();
  // Kept here and not in the deletion section, which is only mounted while there is a session. The
  // receipt can thus still be shown once the session has ended.
  const [receiptId, setReceiptId] = useState<string>();
  const scroller = useRef<ScrollView>(null);
  const { told, session } = page;
  // Something else waits for the account, and for nothing more of this page.
  const isOnTheWay = page.cameForMore && !session;
  // A notice for the top could appear out of sight when the page is scrolled down. Notices for
  // other places leave the scroll position alone.
  useEffect(() => {
    if (told?.place === TOP) scroller.current?.scrollTo({ y: 0 });
  }, [told]);

  // Notices about export and deletion are also placed here for when there is no session, as the
  // sections they belong to are gone by then.
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={18}>
      {!page.loading && <AccountHeader page={page} />}
      <TaskNotice task={page} />
      {page.recovery && <NewPassword page={page} />}
      <Main page={page} />
      {!isOnTheWay && <AiSharing />}
      {!isOnTheWay && <DeviceData page={page} />}
      {session && (
        <DeleteAccount
          page={page}
          isAskedFor={asksForDeletion === '1'}
          onShown={(y) => scroller.current?.scrollTo({ y, animated: false })}
          onDeleted={setReceiptId}
        />
      )}
      {!session && <TaskNotice task={page} place="cloud export" />}
      {!session && <TaskNotice task={page} place="deletion" />}
      {receiptId && <Receipt id={receiptId} />}
      {!session && !page.loading && <WebDeletion />}
    </DockedPage>
  );
}

/**
 * Configuration is checked before loading, so a build without accounts never shows the loading
 * line.
 */
function Main({ page }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  if (!account.getAuthConfiguration().configured) return <NoAccounts page={page} />;
  if (page.loading) return <Label subtle>{text('بنفتح حسابك…', 'Loading your account…')}</Label>;
  return page.session ? <SignedIn page={page} /> : <SignInForm page={page} />;
}

/**
 * Selectable so that the id can be copied, with its digits kept as they are, since it has to match
 * exactly.
 */
function Receipt({ id }: { readonly id: string }) {
  const { text } = useDisplay();
  return (
    <Label subtle selectable keepDigits size={14}>
      {[text('إيصال الحذف:', 'Deletion receipt:'), id].join(' ')}
    </Label>
  );
}

function WebDeletion() {
  const { text, locale } = useDisplay();
  const address = legalUrl('delete-account', locale);
  if (!address) return null;
  return (
    <InlineAction
      icon="open-outline"
      title={text(
        'تحب تحذف حساب من غير ما تسجّل دخول؟ افتح صفحة حذف الحساب.',
        'Want to delete an account without signing in here? Open the account deletion page.',
      )}
      onPress={() => {
        // If the page can't be opened, nothing is shown; the catch only avoids an unhandled
        // rejection.
        Linking.openURL(address).catch(() => undefined);
      }}
    />
  );
}
