/*
 * Draws a card's heading row: a picture, a bold title and, if one is given, a quieter line beneath
 * it. The persona setting decides the picture, so a caller passes an icon even when the mascot
 * ends up being shown.
 */
import { View } from 'react-native';
import { LitMascot } from '../../ui/coach/LitMascot';
import { useKivoOn } from '../../ui/guide/persona';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';

type ThinkingHeadProps = {
  readonly title: string;
  /**
   * Left out, the heading is the title alone.
   */
  readonly sub?: string | undefined;
  /** Stands in for the coach where his persona is off. */
  readonly icon: IconName;
};

/** Heads a card in which the coach reckons something. */
export function ThinkingHead({ title, sub, icon }: ThinkingHeadProps) {
  // The mascot is shown still and takes no touches, and at 56 against 26 it is the wider of the
  // two, so the title has less room beside it.
  const isKivoOn = useKivoOn();
  return (
    <Row>
      {isKivoOn ? (
        <LitMascot mood="think" size={56} interactive={false} animated={false} />
      ) : (
        <Icon name={icon} size={26} />
      )}
      <View style={{ flex: 1, gap: 2 }}>
        <Label bold size={18} role="heading">
          {title}
        </Label>
        {sub && (
          <Label subtle size={14}>
            {sub}
          </Label>
        )}
      </View>
    </Row>
  );
}
