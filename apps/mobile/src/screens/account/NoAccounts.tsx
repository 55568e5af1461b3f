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
          "We reached the server, but it can't send emails yet, so you can't create an account.",
        )
      : text('السيرفر مش متاح دلوقتي.', "The server isn't working right now.");
  };
  return (
    <Section>
      <Label>
        {text(
          'تقدر تستخدم كل حاجة مش محتاجة حساب. لسه مش ممكن تعمل حساب.',
          "You can use everything that needs no account. Creating one isn't possible yet.",
        )}
      </Label>
      <Button
        secondary
        title={text('اختبر اتصال السيرفر', 'Check server connection')}
        busy={busy}
        onPress={() => run(check)}
      />
    </Section>
  );
}
