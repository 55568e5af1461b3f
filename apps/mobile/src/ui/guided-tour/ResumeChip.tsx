/*
 * Floats a chip above the tab bar that names the current stop and takes the user back to it. It
 * holds no state: the parent mounts it while a stop is paused, and the press goes straight to
 * onPress.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useStepText } from '../tour/use-step-text';

export type ResumeChipProps = {
  /**
   * Counted from 1, as the tour counts its stops.
   */
  readonly step: number;
  readonly total: number;
  /** Leaves room for the way back to a running workout. */
  readonly raised: boolean;
  readonly onPress: () => void;
};

/** The way back to the tour, while the user tries what it showed. */
export function ResumeChip({ step, total, raised, onPress }: ResumeChipProps) {
  const { text } = useDisplay();
  const { accent, onAccent } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // The hook gives a function, which is called at once; its result goes into both languages'
  // labels.
  const place = useStepText()(step, total);
  const label = text(`كمّل الجولة • ${place}`, `Continue the tour • ${place}`);
  return (
    <View style={[styles.screen, { bottom: TAB_BAR + bottom + (raised ? 80 : 14) }]}>
      <Pressable
        role="button"
        aria-label={label}
        testID="tour.resume-chip"
        onPress={onPress}
        style={({ pressed }) => [styles.chip, { backgroundColor: accent, opacity: pressed ? 0.85 : 1 }]}
      >
        <Row style={{ gap: 8 }}>
          <Icon name="compass" size={18} color={onAccent} />
          <Label bold size={14} color={onAccent}>
            {label}
          </Label>
        </Row>
      </Pressable>
    </View>
  );
}

/**
 * The height kept free for the tabs, to which the safe area and a gap are added. With a bottom
 * inset of 34 the chip sits at 72 + 34 + 14 = 120, or at 186 when raised.
 */
const TAB_BAR = 72;

/**
 * The strip spans the whole width to centre the chip, and box-none lets touches beside the chip
 * reach the screen beneath.
 */
const styles = StyleSheet.create({
  screen: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  chip: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 18, borderRadius: radius.pill },
});
