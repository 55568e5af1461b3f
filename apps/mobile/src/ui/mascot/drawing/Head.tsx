/*
 * Paints the head from back to front: ears, face, shade and blush, beard, nose, moustache and
 * hair. The order carries the picture, since each layer hides the raw edges of those below it. No
 * props come in, so the result is the same each time; what a mood changes has to be laid over it
 * separately.
 */
import { Ellipse, Path } from 'react-native-svg';
import { COLORS } from './colors';
import { Line } from './Layer';

/** All of the head that no mood changes. */
export const Head = () => (
  <>
    <Path d="M127 82 C119 76 112 83 113 94 C114 106 121 114 127 111 Z" fill={COLORS.skin} />
    <Path d="M195 82 C203 76 210 83 209 94 C208 106 201 114 195 111 Z" fill={COLORS.skin} />
    <Line
      d="M123 90 C118 90 118 98 122 103 M199 90 C204 90 204 98 200 103"
      color={COLORS.skinShade}
      width={2.6}
    />
    <Path d={FACE} fill={COLORS.skin} />
    <Path d={FACE_SHADE} fill={COLORS.skinShade} opacity={0.45} />
    <Ellipse cx={136} cy={108} rx={7} ry={4} fill={COLORS.blush} opacity={0.3} />
    <Ellipse cx={187} cy={108} rx={6} ry={4} fill={COLORS.blush} opacity={0.3} />
    <Path d={BEARD} fill={COLORS.hair} />
    <Line
      d="M165 95 C167 101 171 105 170 108 C169 111 164 111.5 160 110.5"
      color={COLORS.skinShade}
      width={3.6}
    />
    <Path d={MOUSTACHE} fill={COLORS.hair} />
    <Path d={CURLS} fill={COLORS.hair} />
    <Path d={QUIFF} fill={COLORS.hair} />
    <Line d="M154 40 C153 29 163 23.5 174 25.5" color={COLORS.hairHighlight} width={4.5} />
  </>
);

/**
 * Its sides at x 122 and 198 cover the inner edges of the ears, which are therefore drawn before
 * it.
 */
const FACE =
  'M160 47 C186 47 198 66 198 92 C198 122 184 145 161 145 C138 145 122 122 122 92 C122 66 134 47 160 47 Z';
/**
 * Runs along the left edge of the face from y 57.2 down to 92 and beyond, so it must be adjusted
 * when that outline changes.
 */
const FACE_SHADE =
  'M133.5 57.2 C128 78.9 129.7 107.3 142 132 L137.5 135.1 C127.8 125.6 122 110.1 122 92 C122 77.5 125.7 65.3 133.5 57.2 Z';
/**
 * A single band from ear to ear. It goes down to y 152, below the chin at 145, and its inner edge
 * comes back up around the mouth.
 */
const BEARD =
  'M122 94 C121 112 124 126 132 137 C139 147 150 152 161 152 C172 152 183 147 190 137 C198 126 201 112 199 94 C196 96 194 102 192 108 C190 115 187 118 185 123 C182 132 175 138 162 138 C149 138 142 132 138.5 123 C136 118 132 115 129.5 108 C127.5 102 125 96 122 94 Z';
const MOUSTACHE =
  'M162 114.5 C157 110 148 111 142.5 115.5 C140 117.5 139 121 140 123.5 C146 119.5 155 121 162 118.5 C169 121 178 119.5 184 123.5 C185 121 184 117.5 181.5 115.5 C176 111 167 110 162 114.5 Z';
/**
 * A chain of small arcs: over the top from left to right, then back along the hairline to its
 * start. All turn the same way, so each one bulges outwards as a curl. The one wide arc, of radius
 * 60, lies at the crown, where the quiff covers it.
 */
const CURLS =
  'M121 95 A8 8 0 0 1 114 82 A8.5 8.5 0 0 1 115 67 A9 9 0 0 1 121 52 A9.5 9.5 0 0 1 132 39 A9.5 9.5 0 0 1 146 33 A9 9 0 0 1 150 31 A60 60 0 0 1 184 34 A9 9 0 0 1 196 43 A9 9 0 0 1 206 54 A8.5 8.5 0 0 1 211 68 A8 8 0 0 1 210 82 A8 8 0 0 1 204 95 A7 7 0 0 1 197 86 A7 7 0 0 1 196 74 A7 7 0 0 1 188 66 A7.5 7.5 0 0 1 176 62 A8 8 0 0 1 162 64 A8 8 0 0 1 148 62 A7.5 7.5 0 0 1 136 67 A7 7 0 0 1 128 76 A7 7 0 0 1 126 87 A6 6 0 0 1 121 95 Z';
/** The one lock that always stands up. */
const QUIFF =
  'M146 50 C140 36 148 21 164 18 C174 16 183 19 186 25 C188 29 184 31 181 30 C188 35 190 44 184 50 Z';
