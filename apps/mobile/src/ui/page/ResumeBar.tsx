import { spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type ResumeBarProps = {
  /** What the workout waits for. */
  readonly status?: string | undefined;
  readonly onPress: () => void;
};

/** The way back to a running workout. An outline alone: the filled button of the page below it stays the only one. */
export function ResumeBar({ status, onPress }: ResumeBarProps) {
  const { largeMode, text } = useDisplay();
  const { ink, primary, surface } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(text('ارجع للتمرين', 'Return to workout'), status)}
      testID="resume-banner"
      onPress={onPress}
      style={({ pressed }) => [
        styles.bar,
        { borderColor: primary, backgroundColor: surface, paddingVertical: status ? 8 : 12 },
        pressed && { opacity: 0.85 },
      ]}
    >
      <Row style={{ justifyContent: 'space-between' }}>
        <Row style={styles.main}>
          <Icon name="play-circle" size={26} />
          <View style={styles.texts}>
            <Label bold color={ink}>
              {text('تمرينك شغّال • ارجعله', 'Workout in progress • Return')}
            </Label>
            {status && (
              <Label subtle size={13} numberOfLines={largeMode ? undefined : 1} style={styles.status}>
                {status}
              </Label>
            )}
          </View>
        </Row>
        <Icon mirror name="chevron-forward" size={20} />
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, borderRadius: 24, borderWidth: 1.5 },
  main: { flexShrink: 1, gap: 10 },
  texts: { flexShrink: 1 },
  // The countdown doesn't shake.
  status: { fontVariant: ['tabular-nums'] },
});
