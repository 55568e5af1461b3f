import { spokenLabel } from '@velmo/localisation';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type ResumeBarProps = {
  /** On the Home tab it is a card, on the others a pill. */
  readonly onHome: boolean;
  /** What the workout waits for. */
  readonly status?: string | undefined;
  readonly onPress: () => void;
};

/** The way back to a running workout. */
export function ResumeBar({ onHome, status, onPress }: ResumeBarProps) {
  const { largeMode, text } = useDisplay();
  const { ink, muted, onPrimary, primary, primaryDeep, surface } = useTheme();
  const label = text('ارجع للتمرين', 'Return to workout');
  const card = { borderRadius: 24, borderWidth: 1.5, borderColor: primary, backgroundColor: surface };
  const pill = { borderRadius: radius.pill, borderBottomColor: primaryDeep, backgroundColor: primary };
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label, status)}
      testID="resume-banner"
      onPress={onPress}
      style={({ pressed }) => [
        { paddingHorizontal: 18, paddingVertical: status ? 10 : 14 },
        onHome ? [card, pressed && { opacity: 0.85 }] : [pill, { borderBottomWidth: pressed ? 1 : 4 }],
      ]}
    >
      <Row style={{ justifyContent: onHome ? 'space-between' : 'center' }}>
        <Row style={styles.main}>
          <Icon name="play-circle" color={onHome ? primary : onPrimary} />
          <View style={styles.texts}>
            <Label bold color={onHome ? ink : onPrimary}>
              {text('تمرينك شغال • ارجع له', 'Workout in progress • Return')}
            </Label>
            {status && (
              <Label
                size={13}
                color={onHome ? muted : onPrimary}
                numberOfLines={largeMode ? undefined : 1}
                style={styles.status}
              >
                {status}
              </Label>
            )}
          </View>
        </Row>
        {onHome && <Icon mirror name="chevron-forward" size={20} />}
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  main: { flexShrink: 1, gap: 10 },
  texts: { flexShrink: 1 },
  // The countdown doesn't shake.
  status: { fontVariant: ['tabular-nums'] },
});
