/*
 * Draws brows, eyes and mouth for a given mood, as separate pieces that the caller can lay on the
 * head. Brows come from a table, mouths from a choice between single lines, an open oval and three
 * smiles. The eyes know nothing of moods: the caller picks open dots or closed arcs. All shapes
 * use canvas coordinates and fit the head only in their given places.
 */
import { Ellipse, Path } from 'react-native-svg';
import type { MascotMood } from '../../../domain/basics/mascot-moods';
import { COLORS } from './colors';
import { Line } from './Layer';

/** They do the talking: where he is still, they and his mouth alone tell his moods apart. */
export const Brows = ({ mood }: { readonly mood: MascotMood }) => (
  <Line d={BROWS[mood]} color={COLORS.hair} width={6} />
);

/**
 * Each of these paths holds both brows: the part after the second M is the one on the right.
 */
const RELAXED = 'M136 80 C140 75 147 74 153 77 M173 77 C179 74 186 75 190 80';
const HIGH = 'M135 78 C139 70.5 148 70 154 75 M172 75 C178 70 187 70.5 191 78';
/**
 * The type asks for an entry per mood, so a new mood does not compile until it has brows.
 */
const BROWS: Readonly<Record<MascotMood, string>> = {
  idle: RELAXED,
  nod: RELAXED,
  // Nearly flat: a little steeper he looks angry.
  curl: 'M136 77.5 L153.5 80.8 M172.5 80.8 L190 77.5',
  wave: HIGH,
  cheer: HIGH,
  think: 'M136 82 L154 81.5 M172 76 C177 69.5 186 69.5 191 76',
  concern: 'M136 83 C141 81 148 78 153 74 M173 74 C178 78 185 81 190 83',
  sleep: 'M136 82 C141 80 148 80 153 82 M173 82 C178 80 185 80 190 82',
};

/**
 * The pair is centred on x 163, a little right of the canvas middle, and the right eye is slightly
 * smaller, so the face seems turned a little. The lights come last to lie on the dark.
 */
export const EyeDots = () => (
  <>
    <Ellipse cx={145} cy={95} rx={6.5} ry={9} fill={COLORS.ink} />
    <Ellipse cx={181} cy={95} rx={6} ry={8.5} fill={COLORS.ink} />
    <Ellipse cx={147} cy={92} rx={2.3} ry={3} fill={COLORS.offWhite} />
    <Ellipse cx={183} cy={92} rx={2.1} ry={2.8} fill={COLORS.offWhite} />
  </>
);

/** Closed eyes: they bulge upwards when he is happy, downwards when he sleeps. */
export const ArcEyes = ({ happy }: { readonly happy: boolean }) => (
  <Line
    d={
      happy
        ? 'M138 98 C141 90 149 90 152 98 M174 98 C177 90 185 90 188 98'
        : 'M138 95 C141 101 149 101 152 95 M174 95 C177 101 185 101 188 95'
    }
    color={COLORS.ink}
    width={4}
  />
);

/**
 * Moods without a case of their own, now nod, wave and cheer, get the wide smile. Unlike the
 * brows, a new mood would fall in here without a word from the compiler.
 */
export function Mouth({ mood }: { readonly mood: MascotMood }) {
  switch (mood) {
    case 'think':
      return <Line d="M151 130 C158 131 168 129 175 124.5" color={COLORS.lip} width={3.5} />;
    case 'concern':
      return <Line d="M150 131.5 C155 125 169 125 174 131.5" color={COLORS.lip} width={3.5} />;
    case 'sleep':
      return <Ellipse cx={163} cy={127} rx={4} ry={4.5} fill={COLORS.mouth} />;
    case 'idle':
      return <Smile {...MEDIUM_SMILE} />;
    case 'curl':
      return <Smile {...GRIN} />;
    default:
      return <Smile {...WIDE_SMILE} />;
  }
}

/**
 * Only the wide smile is open far enough to have a tongue.
 */
type SmileShapes = { readonly mouth: string; readonly teeth: string; readonly tongue?: string };

/**
 * Mouth, then tongue, then teeth: the dark ground must come first, or it would cover the rest.
 */
const Smile = ({ mouth, teeth, tongue }: SmileShapes) => (
  <>
    <Path d={mouth} fill={COLORS.mouth} />
    {tongue && <Path d={tongue} fill={COLORS.tongue} />}
    <Path d={teeth} fill={COLORS.offWhite} />
  </>
);

/**
 * The teeth repeat the mouth's upper edge point for point and so fill it without a clip. Whoever
 * moves that edge must move it in both paths.
 */
const MEDIUM_SMILE: SmileShapes = {
  mouth:
    'M144 120 C144 117.5 146 118 148 118.4 C156 120.4 168 120.4 176 118.4 C178 118 180 117.5 180 120 C179 131 171 136 162 136 C153 136 145 131 144 120 Z',
  teeth:
    'M179.4 123.5 C169.6 125.5 154.4 125.5 144.6 123.5 C144.3 122.4 144.1 121.2 144 120 C144 117.5 146 118 148 118.4 C156 120.4 168 120.4 176 118.4 C178 118 180 117.5 180 120 C179.9 121.3 179.7 122.4 179.4 123.5 Z',
};
/**
 * The tongue's lower edge follows the bottom of the mouth at y 138.5, so it does not stick out
 * over the lip.
 */
const WIDE_SMILE: SmileShapes = {
  mouth:
    'M142.5 118.5 C142.5 116 144.5 116.5 146.5 116.9 C156 118.9 168 118.9 177.5 116.9 C179.5 116.5 181.5 116 181.5 118.5 C180.5 132.3 171.8 138.5 162 138.5 C152.3 138.5 143.5 132.3 142.5 118.5 Z',
  teeth:
    'M180.8 123.3 C169.6 125.7 154.4 125.7 143.2 123.3 C142.9 121.8 142.6 120.2 142.5 118.5 C142.5 116 144.5 116.5 146.5 116.9 C156 118.9 168 118.9 177.5 116.9 C179.5 116.5 181.5 116 181.5 118.5 C181.4 120.2 181.1 121.8 180.8 123.3 Z',
  tongue:
    'M152.4 136.2 C154.1 133.5 157.7 131.6 162 131.6 C166.2 131.6 169.9 133.5 171.6 136.2 C168.7 137.8 165.4 138.5 162 138.5 C158.6 138.5 155.3 137.7 152.4 136.2 Z',
};
/**
 * The narrowest of the three: 32 units from corner to corner, against 36 for the medium and 39 for
 * the wide one.
 */
const GRIN: SmileShapes = {
  mouth:
    'M146 122 C146 119.5 148 120 150 120.4 C156 122.4 168 122.4 174 120.4 C176 120 178 119.5 178 122 C177 129.4 170 133 162 133 C154 133 147 129.4 146 122 Z',
  teeth:
    'M177.6 124 C169.6 125.4 154.5 125.4 146.5 124 C146.3 123.4 146.1 122.7 146 122 C146 119.5 148 120 150 120.4 C156 122.4 168 122.4 174 120.4 C176 120 178 119.5 178 122 C177.9 122.7 177.8 123.4 177.6 124 Z',
};
