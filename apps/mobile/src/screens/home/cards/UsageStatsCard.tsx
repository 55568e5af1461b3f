import { useDisplay } from '../../../display/display-context';
import { useAppActions } from '../../../store/app-context';
import { services } from '../../../store/services';
import { useAnalyticsQuestion } from '../../../store/use-analytics-question';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

/** Asks once whether the app may collect usage stats, where this build could. It waits there, in nobody's way. */
export function UsageStatsCard() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const isAsked = useAnalyticsQuestion();
  if (!isAsked) return null;
  const answer = async (analyticsConsent: 'granted' | 'denied') => {
    await update((before) => ({ ...before, analyticsConsent }));
    if (analyticsConsent === 'granted') services.track('analytics_consent_changed', { granted: true });
  };
  // The page tells of an answer that couldn't be saved, and the card stays.
  const decline = () => answer('denied').catch(() => undefined);
  const allow = () => answer('granted').catch(() => undefined);

  return (
    <Section>
      <Label weight="semibold" size={17} role="heading">
        {text('ساعدنا نحسّن فيلمو', 'Help improve Velmo')}
      </Label>
      <Label size={15}>
        {text(
          'ممكن نجمع إحصائيات استخدامك على سيرفر فيلمو برقم عشوائي؟ يعني الصفحات اللي بتفتحها، والتمارين اللي بتبدّلها، والألعاب والتقييمات.',
          "May we collect usage stats under a random ID on Velmo's server? That means the pages you open, the exercises you swap, and your games and ratings.",
        )}
      </Label>
      <Label subtle size={14}>
        {text(
          'الإحصائيات دي عمرها ما هيكون فيها ملاحظاتك ولا صورك ولا كلامك مع كيفو ولا مكانك. تقدر تغيّر رأيك في أي وقت من الإعدادات.',
          'These stats never include your notes, photos, location or chats with Kivo. You can change your mind at any time in Settings.',
        )}
      </Label>
      <Row style={{ gap: 10 }}>
        <Button compact secondary title={text('لا شكراً', 'No thanks')} onPress={decline} style={HALF} />
        <Button compact secondary title={text('موافق', 'Allow')} onPress={allow} style={HALF} />
      </Row>
    </Section>
  );
}

/** Neither answer is urged upon the user. */
const HALF = { flex: 1 } as const;
