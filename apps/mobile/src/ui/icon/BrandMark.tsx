import Svg, { G, Path, Rect } from 'react-native-svg';
import { velmoRibbon, velmoSquare } from '../theme/brand';

/** The app's mark. It says nothing to a screen reader. */
export const BrandMark = ({ size = 48 }: { readonly size?: number | undefined }) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 1024 1024">
    <Rect width={1024} height={1024} rx={224} fill="#F2542D" />
    <G transform="translate(152 302) scale(1.125)">
      <Path d={velmoRibbon} fill="#F7F3EA" />
      <Path d={velmoSquare} fill="#D9EF78" />
    </G>
  </Svg>
);
