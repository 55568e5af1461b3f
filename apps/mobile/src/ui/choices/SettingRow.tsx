/*
 * Draws a setting as a head with its value and, while open, the controls that change it. It keeps
 * no state: the parent has to change isOpen when onPress is called.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconTile } from '../controls/IconTile';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';
import { FoldHead } from './FoldHead';

export type SettingRowProps = {
  readonly icon: IconName;
  readonly title: string;
  /** What is set. */
  readonly value: string;
  readonly isOpen: boolean;
  readonly onPress: () => void;
  /**
   * Mounted only while the row is open, so what these keep in their own state is lost on closing.
   */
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
