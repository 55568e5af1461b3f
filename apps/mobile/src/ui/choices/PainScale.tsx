/*
 * Lets the user pick a whole number from 0 to 10 in two rows of circles. The choice lives with the
 * caller: it comes down as value, each circle is told whether it matches, and a press sends its
 * number up through onPick. The second row has a cell for 11 that draws no circle but keeps its
 * width, so that both rows have equal columns.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { type ThemePalette, velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';
import { PAIN_AMBER, painColor } from './pain-color';

export type PainScaleProps = {
  /** From 0 to 10; nothing is chosen beforehand. */
  readonly value: number | null;
  /**
   * Called for the chosen circle too. No press leads back to null.
   */
  readonly onPick: (pain: number) => void;
};

/** How much it hurts: six circles, then five. */
export function PainScale({ value, onPick }: PainScaleProps) {
  const { locale, text } = useDisplay();
  // Written by number(), as in the circles, so that the captions show the same digits.
  const [none, worst] = [number(0, locale), number(10, locale)];
  return (
    <View style={{ gap: 8 }}>
      <View role="radiogroup" aria-label={text('الألم من ٠ لـ١٠', 'Pain from 0 to 10')} style={{ gap: 8 }}>
        {LINES.map((line) => (
          <Row key={line[0]} style={{ gap: 8 }}>
            {line.map((pain) => (
              <View key={pain} style={{ flex: 1 }}>
                {pain <= 10 && <Circle pain={pain} selected={pain === value} onPick={onPick} />}
              </View>
            ))}
          </Row>
        ))}
      </View>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label subtle size={13}>
          {text(`${none}: مفيش ألم`, `${none} = no pain`)}
        </Label>
        <Label subtle size={13}>
          {text(`${worst}: أسوأ ألم`, `${worst} = worst pain`)}
        </Label>
      </Row>
    </View>
  );
}

/** The last cell stays empty. */
const LINES = [
  [0, 1, 2, 3, 4, 5],
  [6, 7, 8, 9, 10, 11],
];

/**
 * The ring always has the colour of its pain; the fill has it only when selected. A hitSlop of 4
 * on each side just fills the gap of 8 between cells, so neighbours don't overlap.
 */
function Circle({
  pain,
  selected,
  onPick,
}: {
  readonly pain: number;
  readonly selected: boolean;
  readonly onPick: PainScaleProps['onPick'];
}) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const color = painColor(pain, theme);
  const figure = number(pain, locale);
  return (
    <Pressable
      role="radio"
      aria-label={text(`${figure} من ${number(10, locale)}`, `${figure} out of 10`)}
      aria-checked={selected}
      hitSlop={4}
      {...pressedBySpaceBar}
      onPress={() => onPick(pain)}
      style={({ pressed }) => ({
        alignSelf: 'center',
        justifyContent: 'center',
        width: '100%',
        maxWidth: 50,
        aspectRatio: 1,
        borderWidth: 2,
        borderColor: color,
        borderRadius: 25,
        backgroundColor: selected ? color : 'transparent',
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Label bold center size={17} color={selected ? onPainColor(pain, theme) : undefined}>
        {figure}
      </Label>
    </Pressable>
  );
}

/** Amber is light in both themes, green and red only in the dark one. */
function onPainColor(pain: number, theme: ThemePalette): string {
  // Asks for the colour, not the pain, so that the limits stay in painColor alone.
  if (painColor(pain, theme) === PAIN_AMBER) return velmoThemes.dark.bg;
  // The dark theme is known by identity: a copy of its palette would be taken for the light one.
  return theme === velmoThemes.dark ? theme.bg : theme.onPrimary;
}
