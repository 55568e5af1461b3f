import { View } from 'react-native';
import type { MascotMood } from '../../domain/guide/mascot-moods';
import { Bubble } from '../coach/Bubble';
import { LitMascot } from '../coach/LitMascot';
import { IconDisc } from '../icon/IconDisc';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useKivoOn } from './persona';

export type KivoLineProps = { readonly text: string; readonly mood?: MascotMood | undefined };

/** What the coach says about the choices below him. */
export function KivoLine({ text, mood = 'think' }: KivoLineProps) {
  const { line } = useTheme();
  const isKivoOn = useKivoOn();
  return (
    <Row>
      <View aria-hidden>
        {isKivoOn ? (
          <LitMascot mood={mood} size={52} interactive={false} animated={false} />
        ) : (
          <IconDisc name="bulb" size={44} iconSize={22} />
        )}
      </View>
      <Bubble style={{ flex: 1, borderWidth: 1, borderColor: line }}>
        <Label size={15}>{text}</Label>
      </Bubble>
    </Row>
  );
}
