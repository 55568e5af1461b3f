import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { Row } from './Row';

export type HeaderRowProps = {
  /** At the start: the way out. */
  readonly start?: ReactNode;
  /** A text is the screen's heading. */
  readonly title?: ReactNode;
  readonly end?: ReactNode;
};

/** The head of a pushed screen. An empty slot keeps its room, so that the title stays in the middle. */
export function HeaderRow({ start, title, end }: HeaderRowProps) {
  const { largeMode } = useDisplay();
  const slot = { alignItems: 'center', minWidth: largeMode ? 54 : 44 } as const;
  return (
    <Row style={{ gap: 8, minHeight: 56, paddingHorizontal: 8, paddingVertical: 4 }}>
      <View style={slot}>{start}</View>
      <View style={{ flex: 1 }}>
        {typeof title === 'string' ? (
          <Label center size={17} weight="semibold" role="heading" numberOfLines={largeMode ? undefined : 1}>
            {title}
          </Label>
        ) : (
          title
        )}
      </View>
      <View style={slot}>{end}</View>
    </Row>
  );
}
