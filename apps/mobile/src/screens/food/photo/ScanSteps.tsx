import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

/** How far the meal has come on its way into the log. */
export function ScanSteps({ current }: { readonly current: 1 | 2 | 3 }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { primary, surface2 } = useTheme();
  const steps = [text('صوّر', 'Snap'), text('راجع', 'Review'), text('سجّل', 'Log')];
  return (
    <Row accessible aria-label={filled('خطوة {n} من ٣', 'Step {n} of 3', { n: current })} style={{ gap: 8 }}>
      {steps.map((title, place) => {
        const isCurrent = place + 1 === current;
        const label = `${number(place + 1, locale)}. ${title}`;
        return (
          <View key={title} style={{ flex: 1, gap: 6 }}>
            <View
              style={{
                height: 4,
                borderRadius: 2,
                backgroundColor: place < current ? primary : surface2,
              }}
            />
            <Label size={13} bold={isCurrent} subtle={!isCurrent}>
              {label}
            </Label>
          </View>
        );
      })}
    </Row>
  );
}
