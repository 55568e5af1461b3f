import { useDisplay } from '../../display/display-context';
import { account } from '../../store/cloud';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { PasswordField } from './PasswordField';
import type { AccountPage } from './use-account-page';

/** Follows a link for who forgot the old one. */
export function NewPassword({ page }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const { busy, run, typed, type, endRecovery } = page;
  const save = async () => {
    await account.updatePassword(typed.password);
    type({ password: '' });
    endRecovery();
    return text(
      'كلمة السر اتغيّرت. سجّل دخولك بالكلمة الجديدة.',
      'Password changed. Sign in with your new password.',
    );
  };
  return (
    <Section style={{ borderWidth: 1.5, borderColor: primary }}>
      <Label bold size={18} role="heading">
        {text('كلمة سر جديدة', 'New password')}
      </Label>
      <PasswordField
        isNew
        label={text('١٢ حرف على الأقل', 'At least 12 characters')}
        value={typed.password}
        onChangeText={(password) => type({ password })}
        onSubmitEditing={() => run(save)}
      />
      <Button title={text('احفظ كلمة السر', 'Save password')} busy={busy} onPress={() => run(save)} />
    </Section>
  );
}
