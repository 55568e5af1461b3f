import { View } from 'react-native';
import { Row } from '../layout/Row';
import type { TourPlace } from './BubbleHeader';
import { useBubbleTheme } from './bubble-theme';

/** The stops as dots, the current one drawn out. */
export function TourDots({ step, total }: TourPlace) {
  const { ink, line } = useBubbleTheme();
  return (
    <Row aria-hidden style={{ justifyContent: 'center', gap: 6 }}>
      {Array.from({ length: total }, (_, index) => {
        const isCurrent = index + 1 === step;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            key={index}
            style={{
              width: isCurrent ? 22 : 8,
              height: 8,
              borderRadius: 4,
              backgroundColor: isCurrent ? ink : line,
            }}
          />
        );
      })}
    </Row>
  );
}
