import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { AuthRequestError } from '../../domain/cloud/account/auth-errors';
import { runAccountDeletion } from '../../domain/cloud/personal-data/account-deletion';
import { canConfirmDeletion } from '../../domain/cloud/personal-data/delete-phrase';
import { requestDeletion } from '../../domain/cloud/personal-data/personal-data';
import { useAppActions } from '../../store/app-context';
import { account, api, detachCloudAccount, telemetry } from '../../store/cloud';
import { services } from '../../store/services';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { Button } from '../../ui/controls/Button';
import { Divider } from '../../ui/controls/Divider';
import { Section } from '../../ui/controls/Section';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { MascotAvatar } from '../../ui/mascot/MascotAvatar';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { Field } from '../../ui/page/Field';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { confirmSession } from './confirm-session';
import { PasswordField } from './PasswordField';
import { SectionHead } from './SectionHead';
import type { AccountPage } from './use-account-page';

const PLACE = 'deletion';

type DeleteAccountProps = {
  readonly page: AccountPage;
  /** The page was opened for this: the review is open, and comes into sight. */
  readonly isAskedFor: boolean;
  readonly onShown: (y: number) => void;
  readonly onDeleted: (receiptId: string) => void;
};

/** Deletes the account, after a word and the password. */
export function DeleteAccount({ page, isAskedFor, onShown, onDeleted }: DeleteAccountProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const [isOpen, setIsOpen] = useState(isAskedFor);
  const [wasShown, setWasShown] = useState(!isAskedFor);
  return (
    <View
      style={{ gap: 12 }}
      onLayout={({ nativeEvent }) => {
        if (!wasShown) onShown(nativeEvent.layout.y);
        setWasShown(true);
      }}
    >
      <GroupHeading
        icon="warning"
        color={error}
        title={text('خد بالك • مفيش رجوع بعد الحذف', "Careful • can't be undone")}
      />
      <Section style={{ borderWidth: 1.5, borderColor: error }}>
        <SectionHead
          icon="trash-outline"
          color={error}
          title={text('حذف الحساب', 'Delete account')}
          detail={text(
            'ده بيمسح نهائياً كل بياناتك اللي على السحابة.',
            'This permanently deletes all your data in the cloud.',
          )}
        />
        {isOpen ? (
          <Review page={page} onClose={() => setIsOpen(false)} onDeleted={onDeleted} />
        ) : (
          <Button
            variant="danger"
            title={text('شوف إيه اللي هيتمسح', 'See what gets deleted')}
            disabled={page.busy}
            onPress={() => setIsOpen(true)}
          />
        )}
      </Section>
    </View>
  );
}

function Review({
  page,
  onClose,
  onDeleted,
}: Pick<DeleteAccountProps, 'page' | 'onDeleted'> & { readonly onClose: () => void }) {
  const { text } = useDisplay();
  const { busy, run, typed, type } = page;
  const [phrase, setPhrase] = useState('');
  const [clearDevice, setClearDevice] = useState(false);
  const deleteAccount = useDeletion(page);
  const confirmation = { phrase, password: typed.currentPassword };

  const confirm = async () => {
    if (!canConfirmDeletion({ ...confirmation, busy: false })) {
      throw new AuthRequestError('DELETION_UNCONFIRMED', 'Type the word and your password.');
    }
    onDeleted(await deleteAccount(clearDevice));
    return text('حسابك على السحابة اتحذف.', 'Cloud account deleted.');
  };
  return (
    <>
      <Divider />
      <Warning />
      <Label>
        {text(
          'اكتب «احذف» وكلمة السر الحالية. الحساب بيتمسح من السيرفر فوراً، ومش هنقدر نرجّعه.',
          "Type DELETE (or احذف) and enter your current password. The server deletes everything immediately; this can't be undone.",
        )}
      </Label>
      <Field
        label={text('اكتب «احذف»', 'Type DELETE')}
        value={phrase}
        onChangeText={setPhrase}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <PasswordField
        label={text('كلمة السر الحالية', 'Current password')}
        value={typed.currentPassword}
        onChangeText={(currentPassword) => type({ currentPassword })}
      />
      <ToggleRow
        title={text('امسح بياناتي من الموبايل ده كمان', 'Also delete my data from this phone')}
        subtitle={
          clearDevice
            ? text('هتتمسح مع الحساب', 'Will be deleted with the account')
            : text('هتفضل على الموبايل', 'Will stay on this phone')
        }
        value={clearDevice}
        onValueChange={setClearDevice}
        disabled={busy}
      />
      <TaskNotice task={page} place={PLACE} />
      <Button
        variant="danger"
        title={text('احذف حسابي نهائياً', 'Permanently delete my account')}
        busy={busy}
        disabled={!canConfirmDeletion({ ...confirmation, busy })}
        onPress={() => run(confirm, PLACE)}
      />
      <Button secondary title={text('رجوع', 'Cancel')} disabled={busy} onPress={onClose} />
    </>
  );
}

/** The coach warns, where the user keeps him. */
function Warning() {
  const { text } = useDisplay();
  if (!useKivoOn()) return null;
  return (
    <Row>
      <MascotAvatar size={48} mood="concern" />
      <Label style={{ flex: 1 }}>
        {text(
          'خد بالك: مش هنقدر نرجّع الحساب بعد كده. هيتمسح من السحابة سجل تمرينك وأكلك والنسخة الاحتياطية.',
          "Careful: we can't bring the account back after this. Your workouts, food log and backup in the cloud will be deleted.",
        )}
      </Label>
    </Row>
  );
}

/** Gives what deletes the account, and then the id of the server's receipt. */
function useDeletion(page: AccountPage): (clearDevice: boolean) => Promise<string> {
  const { reset, update } = useAppActions();
  return async (clearDevice) => {
    const { receiptId } = await runAccountDeletion(
      {
        reauthenticate: async () => {
          const { access_token, user } = await confirmSession(page);
          return { accessToken: access_token, userId: user.id };
        },
        requestDeletion: (accessToken, userId) => requestDeletion(api.requestApi, accessToken, userId),
        signOut: account.signOut,
        eraseAnalytics: telemetry.eraseTelemetryIdentity,
        clearFormChecks: services.clearFormCheckMemory,
        clearCoachThread: services.clearCoachThread,
        wipeDevice: reset,
        detachCloud: () => detachCloudAccount(update),
      },
      { clearDevice },
    );
    return receiptId;
  };
}
