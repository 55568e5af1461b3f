import Svg, { G, Path, Rect } from 'react-native-svg';
import { velmoRibbon, velmoSquare } from '../theme/brand';

export type BrandMarkProps = {
  /** Its width. */
  readonly size?: number | undefined;
  /** On a ground of its own colour the mark stands in this one, without its tile. */
  readonly ink?: string | undefined;
};

/** The app's mark. It says nothing to a screen reader. */
export function BrandMark({ size = 48, ink }: BrandMarkProps) {
  if (ink) {
    return (
      <Svg aria-hidden width={size} height={Math.round((size * 360) / 644)} viewBox="0 0 644 360">
        <Path d={velmoRibbon} fill={ink} />
        <Path d={velmoSquare} fill={ink} />
      </Svg>
    );
  }
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 1024 1024">
      <Rect width={1024} height={1024} rx={224} fill="#F2542D" />
      <G transform="translate(152 302) scale(1.125)">
        <Path d={velmoRibbon} fill="#F7F3EA" />
        <Path d={velmoSquare} fill="#D9EF78" />
      </G>
    </Svg>
  );
}
