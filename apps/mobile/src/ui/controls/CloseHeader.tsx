import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import type { IconName } from '../icon/mirrored-icon';
import { HeaderRow, type HeaderRowProps } from '../layout/HeaderRow';
import { BackButton } from './BackButton';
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
  const { text } = useDisplay();
  return (
    <HeaderRow
      {...titles}
      start={
        icon === 'close' ? (
          <IconButton name="close" label={text('اقفل', 'Close')} onPress={onClose} />
        ) : (
          <BackButton onPress={onClose} />
        )
      }
      end={right}
    />
  );
}
