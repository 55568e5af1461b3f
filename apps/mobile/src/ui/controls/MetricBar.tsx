import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fraction } from '../fraction';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';

export type MetricBarProps = {
  readonly title: string;
  readonly value: number;
  readonly target: number;
  readonly valueLabel: string;
  readonly color?: string | undefined;
};

/** How much of a target is reached. */
export function MetricBar({ title, value, target, valueLabel, color }: MetricBarProps) {
  const { largeMode, rtl } = useDisplay();
  const { primary, success, surface2 } = useTheme();
  const reached = target > 0 ? fraction(value / target) : 0;
  const filled = useFilling(reached);
  return (
    <View accessible role="group" aria-label={spokenLabel(title, valueLabel)} style={{ gap: 6 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={15} weight="medium" numberOfLines={largeMode ? undefined : 2} style={{ flex: 1 }}>
          {title}
        </Label>
        <Label subtle size={13}>
          {valueLabel}
        </Label>
      </Row>
      <View
        style={{
          flexDirection: rtl ? 'row-reverse' : 'row',
          overflow: 'hidden',
          height: 8,
          borderRadius: 4,
          backgroundColor: surface2,
        }}
      >
        <View
          style={{
            width: `${filled * 100}%`,
            borderRadius: 4,
            backgroundColor: color ?? (reached === 1 ? success : primary),
          }}
        />
      </View>
    </View>
  );
}
