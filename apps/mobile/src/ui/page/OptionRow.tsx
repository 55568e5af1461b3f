import { StyleSheet, View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
import { useTheme } from '../theme/use-theme';

export type OptionRowProps = {
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly selected: boolean;
  readonly onPress: () => void;
};

/** One of a sheet's choices, of which one holds. */
export function OptionRow({ title, subtitle, selected, onPress }: OptionRowProps) {
  const theme = useTheme();
  const { ink, surface, surface2 } = theme;
  return (
    <Pressable
      role="radio"
      aria-label={title}
      aria-checked={selected}
      aria-selected={selected}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => [
        styles.option,
        selected && { backgroundColor: surface2 },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Row style={{ justifyContent: 'space-between' }}>
        <View style={{ flex: 1 }}>
          <Label size={17}>{title}</Label>
          {subtitle && (
            <Label subtle size={13}>
              {subtitle}
            </Label>
          )}
        </View>
        <View
          style={[
            styles.mark,
            { borderColor: controlEdge(theme) },
            selected && { borderColor: ink, backgroundColor: ink },
          ]}
        >
          {selected && <Icon name="checkmark" size={16} color={surface} />}
        </View>
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  option: { padding: 12, borderRadius: 14 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
  },
});
