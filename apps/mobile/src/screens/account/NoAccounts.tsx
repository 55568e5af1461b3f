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
          'السيرفر متاح. تسجيل الحساب محتاج إعداد إيميل التأكيد على السيرفر.',
          "We reached the server, but it can't send emails yet, so you can't create an account.",
        )
      : text('السيرفر مش متاح حاليًا.', "The server isn't working right now.");
  };
  return (
    <Section>
      <Label>
        {text(
          'تقدر تستخدم كل الأدوات المحلية. التسجيل محتاج سيرفر، والنسخة دي ملهاش سيرفر.',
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
