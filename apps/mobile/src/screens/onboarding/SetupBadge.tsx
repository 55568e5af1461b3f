/*
 * A plain card that marks the end of setup with a medal. It takes no props and reads no state
 * beyond the language, so whoever renders it decides when it has been earned.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { IconDisc } from '../../ui/icon/IconDisc';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';

/** The first keepsake. */
export function SetupBadge() {
  const { text } = useDisplay();
  return (
    <Section style={{ paddingVertical: 14 }}>
      <Row>
        <IconDisc name="medal" size={44} iconSize={24} color={INK} tone={GOLD} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label weight="semibold">{text('وسام «أول خطوة» ✓', '“First step” badge ✓')}</Label>
          <Label subtle size={13}>
            {text('خلّصت الإعداد، والوسام ده للذكرى.', 'You finished setup. This badge is yours to keep.')}
          </Label>
        </View>
      </Row>
    </Section>
  );
}

/**
 * Fixed colours, not the theme's. They are used as a pair on the medal's disc, so check the
 * contrast when changing either.
 */
const GOLD = '#E9B84A';
const INK = '#2A1E05';
