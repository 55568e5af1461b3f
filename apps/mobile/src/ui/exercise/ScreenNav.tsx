import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../controls/IconButton';
import { mirroredIcon } from '../icon/mirrored-icon';
import { HeaderRow } from '../layout/HeaderRow';
import { Label } from '../text/Label';

export type ScreenNavProps = {
  readonly title?: string | undefined;
  readonly onBack: () => void;
  /** Stands at the end of the row. */
  readonly right?: ReactNode;
};

/** The head of a screen about exercises: a round way back, and the title in the middle. */
export function ScreenNav({ title, onBack, right }: ScreenNavProps) {
  const { largeMode, rtl, text } = useDisplay();
  return (
    <HeaderRow
      start={
        <IconButton
          filled
          name={rtl ? mirroredIcon('chevron-back') : 'chevron-back'}
          label={text('رجوع', 'Back')}
          onPress={onBack}
        />
      }
      title={
        title !== undefined && (
          <Label bold center size={20} role="heading" numberOfLines={largeMode ? undefined : 1}>
            {title}
          </Label>
        )
      }
      end={right}
    />
  );
}
