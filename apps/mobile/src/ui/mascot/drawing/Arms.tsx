/*
 * Draws an arm in two pieces, upper arm and forearm, each hanging straight down on the shared
 * canvas. Both pieces take a side and move their lines by the same shift, and the forearm also
 * picks what the hand does and whether a watch is worn. Later shapes cover earlier ones, so the
 * order inside each piece matters.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';
import { COLORS } from './colors';
import { Dumbbell } from './Dumbbell';
import { Line } from './Layer';

/** As the viewer sees him: his arm with the watch is on the right. */
export type Side = 'L' | 'R';

/** Both arms are drawn in the same lines. The right one hangs this much further. */
const SHIFT = { L: 0, R: 88 };

/**
 * The skin ends in a round cap of 12.5 around y 208 and so reaches past the forearm's top near y
 * 201. Without that overlap a gap would show between the pieces. The sleeve comes after the skin
 * to cover the shoulder end.
 */
export const UpperArm = ({ side }: { readonly side: Side }) => (
  <G x={SHIFT[side]}>
    <Line d="M116 176 C113 186 113 198 116 208" color={COLORS.skin} width={25} />
    <Line d="M107 190 C108 195 111 198 115 199" color={COLORS.skinShade} width={2.6} />
    <Path
      d="M101 170 C101 158 108 154 116 154 C124 154 131 158 131 170 L131.5 185 C124 189.5 108 189.5 100.5 185 Z"
      fill={COLORS.shirt}
    />
    <Line d="M102 184 C109 188 123 188 130 184" color={COLORS.shirtShade} width={3} />
  </G>
);

export type Hand = 'closed' | 'open' | 'dumbbell';

type ForearmProps = { readonly side: Side; readonly hand: Hand; readonly hasWatch: boolean };

/**
 * The dumbbell is drawn before the hand, so that the fist lies over its bar; 'dumbbell' and
 * 'closed' share that fist. On the right the hand's centre moves from x 116 to 204, as far from
 * the middle at 160 as on the left.
 */
export const Forearm = ({ side, hand, hasWatch }: ForearmProps) => (
  <G x={SHIFT[side]}>
    <Path
      d="M105 206 C105 199 127 199 127 206 C127.5 222 125 236 124 249 H108 C107 236 104.5 222 105 206 Z"
      fill={COLORS.skin}
    />
    {hand === 'dumbbell' && <Dumbbell x={116} y={252} />}
    {hand === 'open' ? <OpenHand /> : <Fist />}
    {hasWatch && <Watch />}
  </G>
);

const Fist = () => (
  <>
    <Ellipse cx={116} cy={253} rx={10} ry={11} fill={COLORS.skin} />
    <Line d="M111 257 C114 259.5 118 259.5 121 257" color={COLORS.skinShade} width={2.4} />
  </>
);

/**
 * The fingers come first, so that the palm hides where they begin.
 */
const OpenHand = () => (
  <>
    <Line
      d="M109 252 L106 268 M113.5 254 L112.5 272 M118.5 254 L119.5 271.5 M123 252 L126 267 M124 248 L132 256"
      color={COLORS.skin}
      width={6.4}
    />
    <Ellipse cx={116} cy={252} rx={10.5} ry={10} fill={COLORS.skin} />
    <Line d="M111 255 C115 251 120 251 122 254" color={COLORS.skinShade} width={2.2} />
  </>
);

const Watch = () => (
  <>
    <Rect x={106} y={232} width={20} height={9} rx={3} fill={COLORS.accent} />
    <Rect x={119} y={230} width={7} height={13} rx={3} fill={COLORS.ink} />
  </>
);
