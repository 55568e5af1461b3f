import Svg, { G, Path } from 'react-native-svg';
import { velmoLetterLines, velmoLetterV, velmoRibbon, velmoSquare } from './brand';

export type VelmoWordmarkProps = {
  readonly height?: number | undefined;
  /** Of the letters. */
  readonly ink?: string | undefined;
  readonly mark?: string | undefined;
};

const CANVAS = { width: 589, height: 170 };

/** Width by height. */
export const WORDMARK_ASPECT = CANVAS.width / CANVAS.height;

/** The app's name with its mark. What stands around it tells a screen reader whose it is. */
export function VelmoWordmark({ height = 40, ink = '#F7F3EA', mark = '#F2542D' }: VelmoWordmarkProps) {
  return (
    <Svg
      aria-hidden
      width={Math.round(height * WORDMARK_ASPECT)}
      height={height}
      viewBox={`0 0 ${CANVAS.width} ${CANVAS.height}`}
    >
      <G transform="translate(0 16) scale(0.88)">
        <Path d={velmoLetterV} fill={ink} />
        <Path d={velmoLetterLines} fill="none" stroke={ink} strokeWidth={24} />
      </G>
      <G transform="translate(436 62) scale(0.245)">
        <Path d={velmoRibbon} fill={mark} />
        <Path d={velmoSquare} fill={mark} />
      </G>
    </Svg>
  );
}
