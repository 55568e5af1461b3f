/*
 * Draws the pressable head of a foldable part: title, optional subtitle and a chevron that points
 * up while open. It holds no state, so its parent must flip `isOpen` on a press and show or hide
 * the content itself.
 */
import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type FoldHeadProps = {
  readonly title: string;
  /** Stands before the title: a glyph. */
  readonly leading?: ReactNode;
  /**
   * Read out after the title as well as shown, so leaving it out while open, as `Fold` does,
   * shortens the spoken label too.
   */
  readonly subtitle?: string | undefined;
  /**
   * Sets both the chevron and `aria-expanded`, which keeps what is seen and what is announced the
   * same.
   */
  readonly isOpen: boolean;
  readonly onPress: () => void;
  readonly testID?: string | undefined;
};

/** The row that opens and closes what is below it. */
export function FoldHead({ title, leading, subtitle, isOpen, onPress, testID }: FoldHeadProps) {
  const { muted } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, subtitle)}
      aria-expanded={isOpen}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
    >
      <Row>
        {leading}
        <View style={{ flex: 1 }}>
          <Label weight="semibold">{title}</Label>
          {subtitle && (
            <Label subtle size={14}>
              {subtitle}
            </Label>
          )}
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={muted} />
      </Row>
    </Pressable>
  );
}
