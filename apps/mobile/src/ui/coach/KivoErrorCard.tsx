import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { useKivoOn } from '../guide/persona';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { LitMascot } from './LitMascot';

export type KivoErrorCardProps = {
  readonly error: string;
  readonly onPress: () => void;
};

/** An answer couldn't be saved. A tap takes the card away. */
export function KivoErrorCard({ error: reason, onPress }: KivoErrorCardProps) {
  const { text } = useDisplay();
  const { error, surface } = useTheme();
  const isKivoOn = useKivoOn();
  return (
    <Pressable
      role="alert"
      aria-live="assertive"
      onPress={onPress}
      style={({ pressed }) => ({
        padding: 14,
        borderWidth: 1,
        borderColor: error,
        borderRadius: radius.lg,
        backgroundColor: surface,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row>
        {isKivoOn ? (
          <LitMascot mood="concern" size={48} interactive={false} animated={false} />
        ) : (
          <Icon name="alert-circle" color={error} />
        )}
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold color={error}>
            {text('ما اتحفظش. جرّب تاني.', "That didn't save. Try again.")}
          </Label>
          <Label subtle size={14}>
            {reason}
          </Label>
        </View>
      </Row>
    </Pressable>
  );
}
