/*
 * Tells the user how the scan stands: MessageRow shows what the scan has to say, and Working shows
 * that the AI is busy. Both are live regions, so a screen reader speaks them when they appear.
 * Neither starts or stops anything in the scan.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { useKivoOn } from '../../../ui/guide/persona';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Mascot } from '../../../ui/mascot/Mascot';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { ScanPartProps } from './ConsentCard';

/** What went otherwise than hoped, and the way that always works. */
export function MessageRow({ scan: { message, estimate, busy }, target: { onward } }: ScanPartProps) {
  const { text } = useDisplay();
  const { ink, muted } = useTheme();
  const isKivoOn = useKivoOn();
  // This must stay below the hooks, which have to run in the same order at every render.
  if (message === '') return null;
  // With an estimate on screen the message is a side note: muted, without mascot or button.
  // Without one it is the main news, so the search is offered as another way to log, but not while
  // the scan is still busy.
  return (
    <>
      <Row role="alert" aria-live="polite">
        {isKivoOn && !estimate && <Mascot mood="concern" size={64} interactive={false} animated={false} />}
        <Label color={estimate ? muted : ink} style={{ flex: 1 }}>
          {message}
        </Label>
      </Row>
      {!estimate && !busy && (
        <Row>
          <Button
            compact
            secondary
            icon="search"
            title={text('دوّر وسجّل', 'Search and log')}
            onPress={() => openPath('/food-add', onward)}
          />
        </Row>
      )}
    </>
  );
}

/**
 * Uses the role of a status rather than an alert, since waiting is no cause for alarm.
 */
export function Working() {
  const { text } = useDisplay();
  const { primary } = useTheme();
  return (
    <Section role="status" aria-live="polite">
      <Row>
        <Icon name="sparkles" size={24} color={primary} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label weight="semibold">{text('بنقدّر السعرات…', 'Analysing your food…')}</Label>
          <Label subtle size={14}>
            {text(
              'بنشوف أكلك فيه إيه وقد إيه، وبعدين ندوّر على كل أكلة في قايمتنا.',
              "We work out what you're eating and how much, then look up each food in our list.",
            )}
          </Label>
        </View>
      </Row>
    </Section>
  );
}
