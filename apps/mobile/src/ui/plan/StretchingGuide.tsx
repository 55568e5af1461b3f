import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type StretchingGuideProps = { readonly initiallyOpen?: boolean | undefined };

/** When to stretch, for who wants to know. */
export function StretchingGuide({ initiallyOpen = false }: StretchingGuideProps) {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  const [isOpen, setOpen] = useState(initiallyOpen);
  const toggle = () => {
    if (!isOpen) track('stretching_guide_opened', {});
    setOpen(!isOpen);
  };
  return (
    <View style={{ gap: 8 }}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={6}
        onPress={toggle}
        style={({ pressed }) => pressed && { opacity: 0.7 }}
      >
        <Row style={{ gap: 6 }}>
          <Icon name="help-circle" size={16} />
          <Label size={13} weight="semibold" color={primary} style={{ flexShrink: 1 }}>
            {text('الإطالة قبل التمرين ولا بعده؟', 'Stretch before or after training?')}
          </Label>
        </Row>
      </Pressable>
      {isOpen &&
        GUIDE.map((line) => (
          <Row key={line.en} style={{ alignItems: 'flex-start', gap: 8 }}>
            <Label size={13} color={primary}>
              {BULLET}
            </Label>
            <Label size={13} style={{ flex: 1 }}>
              {name(line)}
            </Label>
          </Row>
        ))}
    </View>
  );
}

const BULLET = '•';

const GUIDE = [
  {
    ar: 'قبل التمرين: ٥–١٠ دقايق تسخين متحرك (مرجحة رجل، لف دراع، حركات شبه التمرين). وبعد التسخين مجموعات إحماء خفيفة.',
    en: 'Before lifting, keep moving for 5–10 minutes (leg swings, arm circles, moves like those in your first exercise), then do light warm-up sets.',
  },
  {
    ar: 'إطالة العضلة أكتر من دقيقة قبل التمرين مباشرة ممكن تقلّل قوتها شوية. لو فيه حتة شادّة عليك، كفاية ٢٠–٣٠ ثانية.',
    en: 'Stretching a muscle for over a minute right before lifting can make it a little weaker. If a muscle feels tight, 20–30 seconds is fine.',
  },
  {
    ar: 'بعد التمرين أو في يوم تاني: إطالة ثابتة ٢٠–٣٠ ثانية، مرتين تلاتة لكل عضلة. وللمرونة، يومين في الأسبوع على الأقل.',
    en: 'After training or on another day: hold each stretch still for 20–30 seconds, 2–3 times per muscle. For flexibility, do this at least 2 days a week.',
  },
  {
    ar: 'الإطالة مش بتمنع تكسير تاني يوم، بس بتزوّد مرونتك وبتهدّيك.',
    en: "Stretching doesn't stop your muscles from being sore the next day, but it makes you more flexible and helps you relax.",
  },
] as const;
