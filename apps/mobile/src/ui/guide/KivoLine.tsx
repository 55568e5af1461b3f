import { View } from 'react-native';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { Bubble } from '../coach/Bubble';
import { LitMascot } from '../coach/LitMascot';
import { IconDisc } from '../icon/IconDisc';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useKivoOn } from './persona';

export type KivoLineProps = {
  readonly text: string;
  readonly mood?: MascotMood | undefined;
  /** Stands in his place where the user doesn't want him. */
  readonly icon?: IconName | undefined;
};

/** What the coach says about the choices below him. */
export function KivoLine({ text, mood = 'think', icon = 'bulb' }: KivoLineProps) {
  const { line } = useTheme();
  const isKivoOn = useKivoOn();
  return (
    <Row>
      <View aria-hidden>
        {isKivoOn ? (
          <LitMascot mood={mood} size={52} interactive={false} animated={false} />
        ) : (
          <IconDisc name={icon} size={44} iconSize={22} />
        )}
      </View>
      <Bubble style={{ flex: 1, borderWidth: 1, borderColor: line }}>
        <Label size={15}>{text}</Label>
      </Bubble>
    </Row>
  );
}
