import { useDisplay } from '../../display/display-context';
import { api } from '../../store/cloud';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Label } from '../../ui/text/Label';
import type { AccountPage } from './use-account-page';

/** This build knows no server for accounts. */
export function NoAccounts({ page: { busy, run } }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const check = async () => {
    const { available } = await api.getApiStatus();
    return available
      ? text(
          'السيرفر شغّال، بس لسه مش بيبعت إيميلات، فمش هينفع تعمل حساب دلوقتي.',
          "You can't create an account yet: our server works, but it can't send emails.",
        )
      : text('السيرفر مش متاح دلوقتي.', "The server isn't working right now.");
  };
  return (
    <Section>
      <Label>
        {text(
          'مش هينفع تعمل حساب دلوقتي، بس تقدر تستخدم كل حاجة مش محتاجة حساب.',
          "You can't create an account yet, but you can use everything that doesn't need one.",
        )}
      </Label>
      <Button
        secondary
        title={text('اختبر الاتصال بالسيرفر', 'Check server connection')}
        busy={busy}
        onPress={() => run(check)}
      />
    </Section>
  );
}
