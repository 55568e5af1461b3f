import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { IconName } from '../icon/mirrored-icon';
import { mirroredIcon } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { IconButton } from './IconButton';

export type CloseHeaderProps = {
  readonly title?: string | undefined;
  readonly onClose: () => void;
  /** Stands at the end of the row. */
  readonly right?: ReactNode;
  /** Any other than "close" gives an arrow back. */
  readonly icon?: IconName | undefined;
};

/** The head of a screen that is closed or left by its first button. */
export function CloseHeader({ title, onClose, right, icon = 'close' }: CloseHeaderProps) {
  const { largeMode, rtl, text } = useDisplay();
  const closes = icon === 'close';
  return (
    <Row style={{ justifyContent: 'space-between', paddingHorizontal: 8, paddingVertical: 4 }}>
      <IconButton
        name={closes ? 'close' : rtl ? mirroredIcon('arrow-back') : 'arrow-back'}
        label={closes ? text('اقفل', 'Close') : text('رجوع', 'Back')}
        onPress={onClose}
      />
      {title ? (
        <Label
          center
          size={17}
          weight="semibold"
          role="heading"
          numberOfLines={largeMode ? undefined : 1}
          style={{ flex: 1 }}
        >
          {title}
        </Label>
      ) : (
        <View style={{ flex: 1 }} />
      )}
      <View style={{ alignItems: 'center', minWidth: 44 }}>{right}</View>
    </Row>
  );
}
