import { spokenLabel } from '@velmo/localisation';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { IconTile } from './IconTile';
import { Pressable } from './Pressable';

export type ChoiceCardProps = {
  readonly icon?: IconName | undefined;
  readonly iconColor?: string | undefined;
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly selected: boolean;
  readonly onPress: () => void;
  readonly compact?: boolean | undefined;
  /** The text stands under the icon. */
  readonly stacked?: boolean | undefined;
  /** Several of the choices may hold. */
  readonly several?: boolean | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string | undefined;
};

/** One of several choices, of which one holds, or more. */
export function ChoiceCard({
  icon,
  iconColor,
  title,
  subtitle,
  selected,
  onPress,
  compact = false,
  stacked = false,
  several = false,
  style,
  testID,
}: ChoiceCardProps) {
  const { muted, primary, soft, surface, surface2 } = useTheme();
  const tile = icon && (
    <IconTile
      icon={icon}
      size={compact ? 40 : 48}
      color={iconColor ?? (selected ? primary : muted)}
      tone={selected ? surface : surface2}
    />
  );
  const words = (
    <View style={[{ gap: 2 }, !stacked && { flex: 1 }]}>
      <Label size={compact ? 16 : 18} weight="semibold">
        {title}
      </Label>
      {subtitle && (
        <Label subtle size={14}>
          {subtitle}
        </Label>
      )}
    </View>
  );
  return (
    <Pressable
      role={several ? 'checkbox' : 'radio'}
      aria-label={spokenLabel(title, subtitle)}
      aria-checked={selected}
      aria-selected={selected}
      testID={testID}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => [
        {
          padding: stacked || compact ? 14 : 18,
          borderWidth: 2,
          borderColor: selected ? primary : 'transparent',
          borderRadius: radius.lg,
          backgroundColor: selected ? soft : surface,
        },
        pressed && { opacity: 0.85 },
        style,
      ]}
    >
      {stacked ? (
        <View style={{ gap: 10 }}>
          <Row style={{ alignItems: 'flex-start', justifyContent: 'space-between' }}>
            {tile ?? <View />}
            <Mark selected={selected} />
          </Row>
          {words}
        </View>
      ) : (
        <Row style={{ gap: 14 }}>
          {tile}
          {words}
          <Mark selected={selected} />
        </Row>
      )}
    </Pressable>
  );
}

function Mark({ selected }: { readonly selected: boolean }) {
  const theme = useTheme();
  const { onPrimary, primary } = theme;
  return (
    <View
      style={[
        styles.mark,
        { borderColor: controlEdge(theme) },
        selected && { borderColor: primary, backgroundColor: primary },
      ]}
    >
      {selected && <Icon name="checkmark" size={16} color={onPrimary} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderWidth: 2,
    borderRadius: 13,
  },
});
