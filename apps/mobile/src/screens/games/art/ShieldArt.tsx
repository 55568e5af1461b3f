/*
 * Draws the shield game from three values of its state: `cue` picks the bright arrow, `lives`
 * fills the dots and `streak` is written as a count.
 */
import { entryDigits } from '@velmo/localisation';
import { Circle, Path, Text } from 'react-native-svg';
import { DIRECTIONS, type SwipeGame } from '../../../state/records/game-save';
import { fonts } from '../../../ui/theme/fonts';
import { velmoThemes } from '../../../ui/theme/palettes';

const { accent, ink, line, primary, soft } = velmoThemes.dark;

/** Points up, from near the upper edge of the board. */
const ARROW = 'M46 16L50 10L54 16M50 10V23';
/**
 * A dot is lit while its place is below `lives`: with 2 left, those at 80 and 87 are lit and 94 is
 * dim.
 */
const LIVES = [80, 87, 94];

/** A shield in the middle, and the arrow that flies at it. */
export function ShieldArt({ game: { cue, lives, streak } }: { readonly game: SwipeGame }) {
  // One arrow is turned by 90 degrees per place, so DIRECTIONS must run clockwise from up, or the
  // bright arrow would point to the wrong side.
  return (
    <>
      <Circle cx={50} cy={50} r={31} fill="none" stroke={line} strokeWidth={0.5} />
      <Circle cx={50} cy={50} r={18} fill={soft} stroke={primary} strokeWidth={1} />
      <Path d="M41 43L50 39L59 43V51C59 57 55 60 50 62C45 60 41 57 41 51Z" fill={primary} />
      {DIRECTIONS.map((direction, turns) => (
        <Path
          key={direction}
          d={ARROW}
          transform={`rotate(${90 * turns} 50 50)`}
          fill="none"
          stroke={direction === cue ? accent : line}
          strokeWidth={direction === cue ? 2 : 1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
      {LIVES.map((x, place) => (
        <Circle key={x} cx={x} cy={93} r={2} fill={place < lives ? accent : line} />
      ))}
      <Text x={6} y={95} fontFamily={fonts.bold} fontSize={6} fill={ink}>
        {`${entryDigits(`${streak}`)} ×`}
      </Text>
    </>
  );
}
