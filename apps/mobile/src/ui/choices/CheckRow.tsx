/*
 * Makes a whole row act as one checkbox, with the mark on one side and up to three lines of text
 * beside it. It keeps no state: a press calls `onPress`, and the mark changes when the parent
 * passes a new `checked`. Topic, title and subtitle are joined into one spoken label in the order
 * they are seen.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { CheckMark } from './CheckMark';

export type CheckRowProps = {
  readonly checked: boolean;
  readonly onPress: () => void;
  readonly title: string;
  readonly subtitle?: string | undefined;
  /** A word for it, small above the title. */
  readonly topic?: string | undefined;
  /**
   * Fades the whole row, mark included, so `CheckMark` isn't given `dim` here: the two opacities
   * would multiply to about 0.2.
   */
  readonly disabled?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** A sentence that one ticks. */
export function CheckRow({
  checked,
  onPress,
  title,
  subtitle,
  topic,
  disabled = false,
  testID,
}: CheckRowProps) {
  // Being disabled wins over being pressed for the opacity. With a topic or subtitle the mark
  // aligns to the top of the text; a title alone is centred on it.
  return (
    <Pressable
      role="checkbox"
      aria-label={spokenLabel(topic, title, subtitle)}
      aria-checked={checked}
      disabled={disabled}
      testID={testID}
      {...pressedBySpaceBar}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: 48,
        paddingVertical: 8,
        opacity: disabled ? 0.45 : pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ alignItems: subtitle || topic ? 'flex-start' : 'center' }}>
        <CheckMark checked={checked} />
        <View style={{ flex: 1, gap: 2 }}>
          {topic && (
            <Label subtle size={13}>
              {topic}
            </Label>
          )}
          <Label weight="medium">{title}</Label>
          {subtitle && (
            <Label subtle size={13}>
              {subtitle}
            </Label>
          )}
        </View>
      </Row>
    </Pressable>
  );
}
