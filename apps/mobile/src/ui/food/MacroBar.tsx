/*
 * Draws one macro of a day as a row of name, hint and grams, with a progress bar below it where
 * there is a target. The whole block is a single image to a screen reader, so everything seen is
 * also put together as one spoken sentence. Missing data stays apart from zero in the words, but
 * fills the bar no more than zero does.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { ProgressBar } from '../controls/ProgressBar';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { partOf, useFilledText } from '../text/use-filled-text';
import { MACRO_COLORS, MACRO_EATEN, MACRO_GLOSS, MACRO_NAMES, type Macro } from './macros';

export type MacroBarProps = {
  readonly macro: Macro;
  /** In grams, as `target`; null where nothing is known of it. */
  readonly value: number | null;
  /** Absent while the user has none. */
  readonly target: number | undefined;
  /** Every food told its share. */
  readonly complete: boolean;
};

/** How far a day has come with one macro. */
export function MacroBar({ macro, value, target, complete }: MacroBarProps) {
  const { largeMode, locale, text } = useDisplay();
  const filled = useFilledText();
  const { ar, en } = MACRO_NAMES[macro];
  const name = text(ar, en);
  const eaten = value === null ? null : Math.round(value);
  // The unrounded value decides here, while `isEaten` compares rounded grams. With a target of
  // 100, 99.6 g counts as eaten but not over, and 100.3 g is both although it shows as 100. A
  // target of 0 is neither, whatever was eaten.
  const isOver = target !== undefined && target > 0 && (value ?? 0) > target;
  const isEaten = target !== undefined && target > 0 && (eaten ?? 0) >= Math.round(target);
  const gloss = (isEaten ? MACRO_EATEN : MACRO_GLOSS)[macro];
  const color = MACRO_COLORS[macro];
  // The sign ≈ marks a sum in which some food did not tell its share. With no value at all there
  // is nothing to call approximate, so it is left off.
  const shown = `${complete || eaten === null ? '' : '≈'}${number(eaten, locale)}`;
  const part = target === undefined ? shown : partOf(filled, shown, number(Math.round(target), locale));
  const share = `${part} ${text('جم', 'g')}`;
  const told = { name, eaten: number(eaten, locale) };
  const measured =
    target === undefined
      ? filled('{name} {eaten} جرام', '{name} in grams: {eaten}', told)
      : filled('{name} {eaten} من {goal} جرام', '{name}: {eaten} of {goal} grams', {
          ...told,
          goal: number(Math.round(target), locale),
        });
  // A null value is told in words, and the target is then left out of the sentence.
  const spoken = eaten === null ? `${name}: ${text('مفيش بيانات كفاية', 'Not enough data')}` : measured;
  return (
    <View
      accessible
      role="img"
      aria-label={isOver ? `${spoken}${text('، أكتر من هدفك', ', over target')}` : spoken}
      style={{ gap: 5 }}
    >
      <Row style={{ gap: 6 }}>
        <Dot color={color} />
        <Label bold size={14}>
          {name}
        </Label>
        <Label subtle size={13} numberOfLines={largeMode ? undefined : 1} style={{ flex: 1 }}>
          {text(gloss.ar, gloss.en)}
        </Label>
        <Label size={14} weight="semibold">
          {share}
        </Label>
      </Row>
      {target !== undefined && <ProgressBar value={target > 0 ? (value ?? 0) / target : 0} color={color} />}
    </View>
  );
}

export const Dot = ({ color }: { readonly color: string }) => (
  <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: color }} />
);
