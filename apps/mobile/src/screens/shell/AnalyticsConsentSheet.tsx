/*
 * Asks for consent to usage stats in a sheet and keeps the answer in the state. The sheet is
 * visible while useTurn grants the question its turn. Both buttons and closing end in answer,
 * which saves first and tracks afterwards.
 */
import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { services } from '../../store/services';
import { useAnalyticsQuestion } from '../../store/use-analytics-question';
import { Button } from '../../ui/controls/Button';
import { useTurn } from '../../ui/guide/use-turn';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';

/** Asks once whether the app may collect usage stats, where this build could. Closing it is a no. */
export function AnalyticsConsentSheet() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const isAsked = useTurn('usageStats', useAnalyticsQuestion());
  const answer = async (analyticsConsent: 'granted' | 'denied') => {
    // Awaited before the event goes out: if the save rejects, the line below is skipped, and no
    // consent is reported that wasn't stored. A no is saved as well but sends no event.
    await update((before) => ({ ...before, analyticsConsent }));
    if (analyticsConsent === 'granted') services.track('analytics_consent_changed', { granted: true });
  };
  // The page under the sheet tells of an answer that couldn't be saved, and the sheet stays.
  const decline = () => answer('denied').catch(() => undefined);
  // Nothing awaits a press handler, so a rejection that got through here would go unhandled.
  // Catching it leaves the question open for another try.
  const allow = () => answer('granted').catch(() => undefined);

  return (
    <Sheet visible={isAsked} title={text('ساعدنا نحسّن فيلمو', 'Help improve Velmo')} onClose={decline}>
      <Label>
        {text(
          'نقدر نجمع إحصائيات استخدام برقم عشوائي على سيرفر فيلمو؟ يعني الصفحات اللي بتفتحها، والتمارين اللي بتبدّلها، والألعاب والتقييمات.',
          "May we collect usage stats under a random ID on Velmo's server? That means the pages you open, the exercises you swap, and your games and ratings.",
        )}
      </Label>
      <Label subtle size={14}>
        {text(
          'عمرنا ما بنبعت ملاحظاتك ولا صورك ولا كلامك مع كيفو ولا مكانك. تقدر تغيّر ده من الإعدادات.',
          'We never send your notes, photos, chat with Kivo or location. You can change this in Settings.',
        )}
      </Label>
      <Button title={text('موافق', 'Allow')} icon="checkmark" onPress={allow} />
      <Button secondary title={text('لا شكراً', 'No thanks')} onPress={decline} />
    </Sheet>
  );
}
