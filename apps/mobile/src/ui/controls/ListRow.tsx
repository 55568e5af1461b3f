import { spokenLabel } from '@velmo/localisation';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type ListRowProps = {
  readonly leading?: ReactNode;
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly trailing?: ReactNode;
  readonly onPress?: (() => void) | undefined;
  /** Shows that the row leads somewhere. */
  readonly chevron?: boolean | undefined;
};

export const ListRow = memo(function ListRow({
  leading,
  title,
  subtitle,
  trailing,
  onPress,
  chevron = false,
}: ListRowProps) {
  const { largeMode } = useDisplay();
  const { muted } = useTheme();
  // Who needs large text needs all of it.
  const lines = largeMode ? undefined : 2;
  const row = (
    <Row style={{ minHeight: largeMode ? 66 : 56, paddingVertical: 6 }}>
      {leading}
      <View style={{ flex: 1, gap: 2 }}>
        <Label weight="medium" numberOfLines={lines}>
          {title}
        </Label>
        {subtitle && (
          <Label subtle size={14} numberOfLines={lines}>
            {subtitle}
          </Label>
        )}
      </View>
      {trailing}
      {chevron && <Icon mirror name="chevron-forward" color={muted} size={18} />}
    </Row>
  );
  if (!onPress) return row;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, subtitle)}
      onPress={() => {
        trackControl('list_row');
        return onPress();
      }}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      {row}
    </Pressable>
  );
});
