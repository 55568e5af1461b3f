import { View } from 'react-native';
import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { useKivoOn } from '../guide/persona';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { MascotAvatar } from '../mascot/MascotAvatar';
import { Label } from '../text/Label';
import { BubbleButton } from './BubbleButton';
import { BubbleHeader } from './BubbleHeader';
import { useBubbleTheme, useLime } from './bubble-theme';
import type { InlineTourStop } from './tour-anchors';

export type InlineTourCardProps = {
  readonly stop: InlineTourStop;
  /** Where the control stands that it tells of. */
  readonly pointer?: 'down' | 'up' | undefined;
};

/** A stop of the tour in the flow of the screen, for who reads large text. */
export function InlineTourCard({ stop, pointer = 'down' }: InlineTourCardProps) {
  const { bg, ink } = useBubbleTheme();
  const shown = useLocaleText();
  const isKivoOn = useKivoOn();
  const arrow = <Pointer name={pointer === 'down' ? 'arrow-down' : 'arrow-up'} />;
  return (
    <View
      testID="coach-mark.inline"
      style={{ gap: 6, ...(pointer === 'down' ? { marginBottom: 6 } : { marginTop: 6 }) }}
    >
      {pointer === 'up' && arrow}
      <View accessibilityViewIsModal style={{ gap: 12, padding: 16, borderRadius: 22, backgroundColor: bg }}>
        <Row style={{ gap: 10 }}>
          {isKivoOn && <MascotAvatar size={48} />}
          <View style={{ flex: 1 }}>
            <BubbleHeader step={stop.step} total={stop.total} />
          </View>
        </Row>
        <Label size={17} color={ink}>
          {stop.body}
        </Label>
        <View style={{ gap: 12 }}>
          <BubbleButton title={stop.nextLabel} testID="coach-mark.next" onPress={stop.onNext} />
          {stop.step < stop.total && (
            <BubbleButton
              kind="text"
              title={shown(TOUR_COPY.skip)}
              testID="coach-mark.skip"
              onPress={stop.onSkip}
            />
          )}
        </View>
      </View>
      {pointer === 'down' && arrow}
    </View>
  );
}

function Pointer({ name }: { readonly name: 'arrow-down' | 'arrow-up' }) {
  const lime = useLime();
  return (
    <View style={{ alignItems: 'center' }}>
      <Icon name={name} size={24} color={lime} />
    </View>
  );
}
