/*
 * Shows a fixed medical warning as an alert row, with its language taken from the display context
 * and its colours from the theme. It takes no props and keeps no state, so whoever renders it
 * decides when it is seen.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { LitMascot } from '../../ui/coach/LitMascot';
import { useKivoOn } from '../../ui/guide/persona';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

/** The signs of muscle that breaks down, which hard workouts can bring. */
export function SafetyCard() {
  const { text } = useDisplay();
  const { error, surface } = useTheme();
  // This chooses the picture only; the warning reads the same either way. The mascot is hidden
  // from screen readers and passed as neither interactive nor animated, so nothing competes with
  // the words of the alert.
  const isKivoOn = useKivoOn();
  return (
    <Row
      role="alert"
      style={{
        alignItems: 'flex-start',
        padding: 16,
        borderWidth: 1,
        borderColor: error,
        borderRadius: radius.md,
        backgroundColor: surface,
      }}
    >
      {isKivoOn ? (
        <View aria-hidden>
          <LitMascot mood="concern" size={64} interactive={false} animated={false} />
        </View>
      ) : (
        <Icon name="medkit" size={24} color={error} />
      )}
      <Label size={15} style={{ flex: 1 }}>
        {text(
          'بول غامق بلون الشاي، أو ألم وتورّم أكتر بكتير من التكسير العادي بعد التمرين بيوم أو يومين، أو ضعف واضح: وقّف التمرين وروح لدكتور فوراً.',
          "Stop training and see a doctor right away if you have dark, tea-coloured urine, obvious weakness, or pain and swelling far beyond the soreness that's normal a day or two after training.",
        )}
      </Label>
    </Row>
  );
}
