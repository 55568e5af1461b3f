import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { rememberedRowStyle } from './row-style';

/** Children side by side in reading order: the first one stands at the right in a right-to-left language. */
export function Row({ style, children, ...rest }: ViewProps) {
  const { rtl } = useDisplay();
  if (!rtl) {
    return (
      <View {...rest} style={[LEFT_TO_RIGHT, styles.row, style]}>
        {children}
      </View>
    );
  }

  const { outer, inner } = rememberedRowStyle(StyleSheet.flatten([styles.reversed, style]));
  return (
    <View {...rest} collapsable={false} style={outer}>
      <View style={[LEFT_TO_RIGHT, inner]}>{children}</View>
    </View>
  );
}

const LEFT_TO_RIGHT = { direction: 'ltr' } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  reversed: { flexDirection: 'row-reverse', alignItems: 'center', gap: 12 },
});
