import { memo, useState } from 'react';
import { PixelRatio, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { durationClock } from '../dates';
import { Label, type LabelProps } from '../text/Label';
import { textSize } from '../theme/sizes';

export type ClockFaceProps = Pick<LabelProps, 'size' | 'weight' | 'bold' | 'color'> & {
  readonly seconds: number;
  /** How the time is written; an hour is "1:00:00" else. */
  readonly write?: typeof durationClock | undefined;
  /** As wide as its parent, instead of having a size. */
  readonly fill?: boolean | undefined;
};

/** Minutes and seconds, each digit in a cell of its own: none moves when another one changes. */
export const ClockFace = memo(function ClockFace({
  seconds,
  write = durationClock,
  size = 16,
  fill = false,
  ...letters
}: ClockFaceProps) {
  const { enlarged, locale } = useDisplay();
  const [room, setRoom] = useState(0);
  const signs = [...write(seconds, locale)];
  const widths = signs.map(widthOf);
  // The phone draws letters larger by itself, but not the cells that they stand in.
  const scale = PixelRatio.getFontScale();
  const fontSize = fill ? largestSize(room, widths) / scale : textSize(size, enlarged).fontSize;
  const lineHeight = Math.round(fontSize * LINE_HEIGHT);

  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      onLayout={fill ? ({ nativeEvent }) => setRoom(Math.floor(nativeEvent.layout.width)) : undefined}
      // Minutes stand before seconds in every language.
      style={{
        flexDirection: 'row',
        direction: 'ltr',
        justifyContent: 'center',
        minHeight: lineHeight * scale,
      }}
    >
      {fontSize > 0 &&
        signs.map((sign, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place
            key={place}
            style={{ width: (widths[place] ?? 0) * fontSize * scale }}
          >
            <Label
              {...letters}
              center
              style={{ marginHorizontal: -OVERHANG * fontSize * scale, fontSize, lineHeight }}
            >
              {sign}
            </Label>
          </View>
        ))}
    </View>
  );
});

/** Shares of the font size. A digit may reach over both edges of its cell. */
const ARABIC = { digit: 0.64, colon: 0.26 };
const LATIN = { digit: 0.64, colon: 0.3 };
const OVERHANG = 0.1;
const LINE_HEIGHT = 1.2;

/** A clock that fills a wide card would else grow past what the eye takes in at once. */
const LARGEST = 168;

function widthOf(sign: string, _place: number, signs: readonly string[]): number {
  const widths = signs.some((one) => one >= '٠' && one <= '٩') ? ARABIC : LATIN;
  return sign === ':' ? widths.colon : widths.digit;
}

const largestSize = (room: number, widths: readonly number[]) =>
  Math.min(LARGEST, Math.floor(room / widths.reduce((sum, width) => sum + width, 2 * OVERHANG)));
