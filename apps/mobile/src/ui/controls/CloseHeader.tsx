import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import type { IconName } from '../icon/mirrored-icon';
import { mirroredIcon } from '../icon/mirrored-icon';
import { HeaderRow, type HeaderRowProps } from '../layout/HeaderRow';
import { IconButton } from './IconButton';

export type CloseHeaderProps = Pick<HeaderRowProps, 'title' | 'subtitle' | 'titleAtStart'> & {
  readonly onClose: () => void;
  /** Stands at the end of the row. */
  readonly right?: ReactNode;
  /** Any other than "close" gives an arrow back. */
  readonly icon?: IconName | undefined;
};

/** The head of a screen that is closed or left by its first button. */
export function CloseHeader({ onClose, right, icon = 'close', ...titles }: CloseHeaderProps) {
  const { rtl, text } = useDisplay();
  const closes = icon === 'close';
  return (
    <HeaderRow
      {...titles}
      start={
        <IconButton
          name={closes ? 'close' : rtl ? mirroredIcon('arrow-back') : 'arrow-back'}
          label={closes ? text('اقفل', 'Close') : text('رجوع', 'Back')}
          onPress={onClose}
        />
      }
      end={right}
    />
  );
}
