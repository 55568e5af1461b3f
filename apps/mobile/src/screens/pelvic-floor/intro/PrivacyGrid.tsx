import type { LocalizedText } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

/** What the practice promises. */
export function PrivacyGrid() {
  const { name, text } = useDisplay();
  const { success, surface } = useTheme();
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={20} title={text('خصوصيتك', 'Your privacy')} />
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        {PROMISES.map(({ icon, promise }) => (
          <View
            key={icon}
            style={{
              flexGrow: 1,
              flexBasis: '45%',
              gap: 8,
              padding: 14,
              borderRadius: radius.md,
              backgroundColor: surface,
            }}
          >
            <Icon name={icon} size={22} color={success} />
            <Label size={14}>{name(promise)}</Label>
          </View>
        ))}
      </Row>
      <Label subtle size={13}>
        {text(
          'مفيش جواهر ولا أسابيع التزام ولا ترتيب. وكيفو مش هيجيب سيرة التمارين دي غير لو سألته.',
          'No gems, streaks or rankings here. Kivo only mentions these exercises if you ask.',
        )}
      </Label>
    </View>
  );
}

const PROMISES: readonly { readonly icon: IconName; readonly promise: LocalizedText }[] = [
  {
    icon: 'phone-portrait-outline',
    promise: {
      ar: 'السجل على موبايلك ومش بيتزامن',
      en: "The log stays on your phone and isn't synced",
    },
  },
  {
    icon: 'eye-off-outline',
    promise: {
      ar: 'محدش بيشوف سجلك: لا صحابك ولا مدربك ولا كيفو',
      en: 'Nobody sees it: not your friends, not your trainer, not Kivo',
    },
  },
  {
    icon: 'barbell-outline',
    promise: {
      ar: 'مش بيأثر على تمرينك ولا على جاهزيتك',
      en: "Doesn't affect your training or readiness",
    },
  },
  {
    icon: 'notifications-off-outline',
    promise: { ar: 'التذكير بيقول «تمرينك الهادي» وبس', en: 'Reminders only say “Your quiet practice”' },
  },
];
