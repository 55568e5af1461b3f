import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { QuietPill } from '../controls/QuietPill';
import { SectionTitle } from '../controls/SectionTitle';
import { WhyLink } from '../guide/WhyLink';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

/** Heads the user's photos, and says at once who sees them. */
export function PrivatePhotosTitle() {
  const { text } = useDisplay();
  return (
    <Row wrap style={{ justifyContent: 'space-between' }}>
      <SectionTitle size={18} title={text('صورك الخاصة', 'Your progress photos')} />
      <QuietPill small icon="lock-closed" title={text('على موبايلك بس', 'On your phone only')} />
    </Row>
  );
}

/** "Where do my photos go?", and the answer. */
export function PhotoPrivacyLink() {
  const { text } = useDisplay();
  const title = text('صورك بتروح فين؟', 'Where do my photos go?');
  return (
    <Row>
      <WhyLink id="aiConsent" label={title} sheet={{ title, extra: <PhotoPrivacyLines /> }} />
    </Row>
  );
}

export function PhotoPrivacyLines() {
  const { text } = useDisplay();
  const { success } = useTheme();
  const lines = [
    text(
      'صورك الخاصة على الموبايل ده بس: مش بتتزامن، وصحابك عمرهم ما هيشوفوها.',
      "Your progress photos stay on this phone only: they aren't synced, and friends never see them.",
    ),
    text(
      'مقارنة الـAI اختيارية: الصور مش بتتبعت للتحليل إلا بعد ما توافق وتدوس «حلّل» بنفسك.',
      'The AI comparison is optional: photos are sent for analysis only after you agree and tap “Analyse”.',
    ),
    text(
      'النتيجة تقدير من الصور، مش قياس. ممكن نقترح عضلات تركّز عليها، وبرنامجك بيتغيّر بموافقتك بس.',
      'The result is an estimate from photos, not a measurement. We may suggest muscles to focus on; your program changes only if you agree.',
    ),
    text('تقدر تمسح أي صورة أو نتيجة في أي وقت.', 'You can delete any photo or result at any time.'),
  ];
  return (
    <View style={{ gap: 10 }}>
      {lines.map((line) => (
        <Row key={line} style={{ alignItems: 'flex-start', gap: 10 }}>
          <Icon name="lock-closed" size={18} color={success} />
          <Label size={15} style={{ flex: 1 }}>
            {line}
          </Label>
        </Row>
      ))}
    </View>
  );
}
