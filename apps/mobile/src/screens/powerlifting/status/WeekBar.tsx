import { View } from 'react-native';
import { Row } from '../../../ui/layout/Row';
import { useTheme } from '../../../ui/theme/use-theme';

export type WeekBarProps = {
  readonly weeks: number;
  /** Counted from 0. */
  readonly week: number;
};

const MOST_SEGMENTS = 8;

/** The weeks of a block, up to the present one. The line above says the same in words. */
export function WeekBar({ weeks, week }: WeekBarProps) {
  const { primary, surface2 } = useTheme();
  const segments = Array.from({ length: Math.max(1, Math.min(MOST_SEGMENTS, weeks)) }, (_, place) => place);
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants">
      <Row style={{ gap: 4 }}>
        {segments.map((place) => (
          <View
            key={place}
            style={{
              flex: 1,
              height: 7,
              borderRadius: 4,
              backgroundColor: place <= week ? primary : surface2,
            }}
          />
        ))}
      </Row>
    </View>
  );
}
