import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FoldHead } from '../../ui/choices/FoldHead';
import { IconTile } from '../../ui/controls/IconTile';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { useTheme } from '../../ui/theme/use-theme';
import type { Powerlifter } from './use-powerlifting';

/** What each of the rows gets that open, one at a time. */
export type OpeningRowProps = {
  readonly lifter: Powerlifter;
  readonly isOpen: boolean;
  readonly onPress: () => void;
};

export type SettingRowProps = Omit<OpeningRowProps, 'lifter'> & {
  readonly icon: IconName;
  readonly title: string;
  /** What is set. */
  readonly value: string;
  readonly children: ReactNode;
};

/** A setting with its value, which opens to be changed. */
export function SettingRow({ icon, title, value, isOpen, onPress, children }: SettingRowProps) {
  const { muted } = useTheme();
  return (
    <View style={{ paddingVertical: 8 }}>
      <FoldHead
        title={title}
        subtitle={value}
        leading={<IconTile icon={icon} color={muted} />}
        isOpen={isOpen}
        onPress={onPress}
      />
      {isOpen && <View style={{ gap: 14, paddingVertical: 12 }}>{children}</View>}
    </View>
  );
}
