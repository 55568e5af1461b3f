import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { rememberedRowStyle } from './row-style';

export type RowProps = ViewProps & {
  /** In as many lines as they need, closer together: for chips and short keys. */
  readonly wrap?: boolean;
};

/** Children side by side in reading order: the first one stands at the right in a right-to-left language. */
export function Row({ wrap = false, style, children, ...rest }: RowProps) {
  const { rtl } = useDisplay();
  if (!rtl) {
    return (
      <View {...rest} style={[LEFT_TO_RIGHT, styles.row, wrap && styles.wrapped, style]}>
        {children}
      </View>
    );
  }

  const { outer, inner } = rememberedRowStyle(
    StyleSheet.flatten([styles.reversed, wrap && styles.wrapped, style]),
  );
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
  wrapped: { flexWrap: 'wrap', gap: 8 },
});
