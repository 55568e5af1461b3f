/*
 * Exports the account's server data as a file after the user has entered the password again. The
 * button hands the export to the page's shared task runner under the name "cloud export", and the
 * notice with the same name shows up above the button.
 */
import { useDisplay } from '../../display/display-context';
import { cloudExport } from '../../domain/cloud/personal-data/personal-data';
import { shareExport } from '../../domain/cloud/personal-data/share-export';
import { api } from '../../store/cloud';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { confirmSession } from './confirm-session';
import { PasswordField } from './PasswordField';
import { SectionHead } from './SectionHead';
import type { AccountPage } from './use-account-page';

/** Everything that the server has of the account, as a file. */
export function CloudExport({ page }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const { busy, run, typed, type } = page;
  // The steps depend on each other: confirming the session gives the token and user id for the
  // request, and its file is then shared. If a step throws, the later ones don't run, so the
  // success text is returned only after sharing has finished.
  const exportCloud = async () => {
    const { access_token, user } = await confirmSession(page);
    const now = new Date().toISOString();
    const file = await cloudExport(api.requestApi, access_token, user.id, now);
    await shareExport(file, text('بياناتك من فيلمو', 'Your data from Velmo'));
    return text('ملفك جاهز. احفظه في مكان آمن.', 'Your file is ready. Save it somewhere safe.');
  };
  return (
    <Section>
      <SectionHead
        icon="download-outline"
        title={text('صدّر بيانات حسابك', 'Export account data')}
        detail={text(
          'اكتب كلمة السر عشان نتأكد إنك صاحب الحساب. الملف فيه بيانات شخصية، فاحفظه في مكان آمن.',
          "Enter your password so that we know it's you. The file holds personal data: keep it somewhere safe.",
        )}
      />
      <PasswordField
        label={text('كلمة السر الحالية', 'Current password')}
        value={typed.currentPassword}
        onChangeText={(currentPassword) => type({ currentPassword })}
      />
      <TaskNotice task={page} place="cloud export" />
      <Button
        secondary
        title={text('صدّر بيانات حسابك', 'Export my account data')}
        busy={busy}
        disabled={typed.currentPassword === ''}
        onPress={() => run(exportCloud, 'cloud export')}
      />
    </Section>
  );
}
