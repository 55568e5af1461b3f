import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { useKivoOn } from '../../ui/guide/persona';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { SEVERE } from './soreness';
import type { CheckIn } from './use-check-in';

const MANY_MUSCLES = 3;

/** Offers a rest day to somebody who is sore all over. */
export function SevereSoreness({ answers, answer }: Pick<CheckIn, 'answers' | 'answer'>) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const isKivoOn = useKivoOn();
  const severe = Object.values(answers.soreness ?? {}).filter((level) => level === SEVERE);
  if (severe.length < MANY_MUSCLES || answers.restRequested) return null;
  return (
    <Section>
      <Row>
        <View aria-hidden>
          {isKivoOn ? (
            <LitMascot mood="concern" size={64} interactive={false} animated={false} />
          ) : (
            <Icon name="alert-circle" size={28} color={error} />
          )}
        </View>
        <Label style={{ flex: 1 }}>
          {text(
            'تكسير شديد في ٣ عضلات أو أكتر. يوم راحة النهارده ممكن يفيد أكتر من التمرين.',
            'Severe soreness in 3 or more muscles. A rest day today may help more than training.',
          )}
        </Label>
      </Row>
      <Button
        secondary
        icon="bed"
        title={text('خلّيه يوم راحة', 'Make it a rest day')}
        onPress={() => answer({ restRequested: true })}
      />
    </Section>
  );
}
