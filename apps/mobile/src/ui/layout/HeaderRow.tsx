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
  /** A quiet line below a title that is a text. */
  readonly subtitle?: ReactNode;
  /** The title follows what is at the start, instead of standing in the middle. */
  readonly titleAtStart?: boolean | undefined;
  readonly end?: ReactNode;
};

/** The head of a pushed screen. An empty slot keeps its room, so that a title in the middle stays there. */
export function HeaderRow({ start, title, subtitle, titleAtStart = false, end }: HeaderRowProps) {
  const { largeMode } = useDisplay();
  const slot = { alignItems: 'center', minWidth: largeMode ? 54 : 44 } as const;
  const center = !titleAtStart;
  const lines = largeMode ? undefined : 1;
  return (
    <Row style={{ gap: 8, minHeight: 56, paddingHorizontal: 8, paddingVertical: 4 }}>
      {(start || center) && <View style={slot}>{start}</View>}
      <View style={{ flex: 1 }}>
        {typeof title === 'string' ? (
          <Label
            center={center}
            size={titleAtStart && !subtitle ? 20 : 17}
            weight={titleAtStart ? 'bold' : 'semibold'}
            role="heading"
            numberOfLines={lines}
          >
            {title}
          </Label>
        ) : (
          title
        )}
        {typeof subtitle === 'string' ? (
          <Label subtle center={center} size={13} numberOfLines={lines}>
            {subtitle}
          </Label>
        ) : (
          subtitle
        )}
      </View>
      {(end || center) && <View style={slot}>{end}</View>}
    </Row>
  );
}
