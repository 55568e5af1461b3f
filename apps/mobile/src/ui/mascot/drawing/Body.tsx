/*
 * Draws the parts of the figure that stay the same in all moods, from the feet up to the neck. The
 * pieces are laid over one another like paper: each one reaches a little under the next, and the
 * later one hides the seam. The upper part can also be drawn alone, for a picture that shows only
 * head and shoulders. All coordinates are those of the common canvas, with the middle of the body
 * at x 160.
 */
import { Path } from 'react-native-svg';
import { COLORS } from './colors';
import { Line } from './Layer';

/** Legs, clothes and neck: all that neither turns nor changes with his mood. */
export const Body = () => (
  <>
    <Legs />
    <Trainers />
    <Shorts />
    <Bust />
  </>
);

/** All that a picture of his face shows of it. */
export const Bust = () => (
  <>
    <Neck />
    <Shirt />
  </>
);

/**
 * The socks come after the skin and run down to y 368, past the legs' end at 362, so no skin shows
 * at the ankle. The trainers, drawn next, cover the socks' lower edge.
 */
const Legs = () => (
  <>
    <Path d={LEFT_LEG} fill={COLORS.skin} />
    <Path d={RIGHT_LEG} fill={COLORS.skin} />
    <Line d="M126 322 C130 326 137 326 141 323" color={COLORS.skinShade} width={2.6} />
    <Line d="M180 323 C184 326 191 326 195 322" color={COLORS.skinShade} width={2.6} />
    <Path d="M121 350 H147.5 V368 H121 Z M173.5 350 H200 V368 H173.5 Z" fill={COLORS.offWhite} />
    <Line d="M122 355 H146.5 M174.5 355 H199" color={COLORS.laces} width={1.6} />
  </>
);

/**
 * These outlines stand below the component that uses them. That works because it reads them only
 * when it renders, after the module has been loaded. The top edge at y 286 is hidden by the
 * shorts, which reach down to about 303.
 */
const LEFT_LEG =
  'M116 286 H151 C152 304 149 318 147 330 C146 342 146 352 146 362 H123 C122 350 117 340 117 326 C117 312 114 300 116 286 Z';
/**
 * Nearly the left leg mirrored at x 160: 116 on the outside there is 204 here. A change to one
 * usually needs the same change in the other.
 */
const RIGHT_LEG =
  'M204 286 H170 C169 304 172 318 174 330 C175 342 175 352 175 362 H198 C199 350 204 340 204 326 C204 312 207 300 204 286 Z';

/**
 * Uppers first, then the soles over their lower edge, then the laces on top.
 */
const Trainers = () => (
  <>
    <Path
      d="M122 359 C130 364 140 364 147 359 C152 362 155 370 155 380 L98 380 C97 371 107 368 113 365 C117 363 120 361 122 359 Z"
      fill={COLORS.offWhite}
    />
    <Path
      d="M198 359 C190 364 180 364 173 359 C168 362 165.5 370 165.5 380 L225 380 C226 371 216 368 208 365 C203 363 200 361 198 359 Z"
      fill={COLORS.offWhite}
    />
    <Path
      d="M98 377 H155 V384 C155 387 153 389 150 389 H104 C99 389 96.5 383 98 377 Z"
      fill={COLORS.accent}
    />
    <Path
      d="M225 377 H166 V384 C166 387 168 389 171 389 H219 C224 389 226.5 383 225 377 Z"
      fill={COLORS.accent}
    />
    <Line
      d="M117 366 L124 370 M110 369.5 L116 373 M204 366 L197 370 M211 369.5 L205 373"
      color={COLORS.laces}
      width={2.6}
    />
  </>
);

/**
 * One outline serves both legs: it rises to a point at y 274 in the middle, which parts them.
 */
const Shorts = () => (
  <>
    <Path
      d="M119 236 H201 C206 258 210 282 209 303 C196 308 179 308 166 305 C164 294 162 284 160 274 C158 284 156 294 154 305 C141 308 124 308 111 303 C110 282 114 258 119 236 Z"
      fill={COLORS.shorts}
    />
    <Line
      d="M118.5 264 C116.5 276 115.5 288 116 299 M201.5 264 C203.5 276 204.5 288 204 299"
      color={COLORS.seam}
      width={2.2}
    />
    <Line d="M160 258 V272" color={COLORS.ink} width={2.4} opacity={0.35} />
  </>
);

/**
 * The second shape is the shadow below the chin, so it must lie over the skin.
 */
const Neck = () => (
  <>
    <Path d="M143 128 H177 V152 C177 160 168 165 160 165 C152 165 143 160 143 152 Z" fill={COLORS.skin} />
    <Path d="M143 134 H177 V144 C170 153 150 153 143 144 Z" fill={COLORS.skinShade} />
  </>
);

/**
 * Stripe, hem and folds lie on the shirt's ground colour. The neckline is not cut out: a patch of
 * skin is painted over the shirt, and the collar's line then covers the patch's edge.
 */
const Shirt = () => (
  <>
    <Path d={SHIRT} fill={COLORS.shirt} />
    <Path
      d="M201.7 156 L181 189 L165 183 L184.2 152.4 C190 153.9 196 154.5 201.7 156 Z"
      fill={COLORS.stripe}
    />
    <Path
      d="M113.4 245 C137.9 250.3 182 250.3 206.5 245 C207 246.8 207.5 248.4 208 250 C192 256.5 128 256.5 112 250 C112.4 248.4 112.9 246.8 113.4 245 Z"
      fill={COLORS.shirtShade}
    />
    <Line
      d="M199 208 C196 216 189 221 181 223 M200.5 225 C199 230 196 234 192 236"
      color={COLORS.shirtShade}
      width={3}
    />
    <Path d="M143 150 C146 162 174 162 177 150 L177 147 H143 Z" fill={COLORS.skin} />
    <Line d="M142.5 150.5 C146 163.5 174 163.5 177.5 150.5" color={COLORS.shirtShade} width={4} />
  </>
);

/**
 * The hem reaches y 250 and lower, well over the top of the shorts at 236. The lower band in
 * `Shirt` repeats this hem's curve, so both must change together.
 */
const SHIRT =
  'M143 150 C134 154 124 154 115 157 C108 160 106 167 107 177 C108 194 117 205 117 222 C117 234 114 243 112 250 C128 256.5 192 256.5 208 250 C206 243 203 234 203 222 C203 205 212 194 213 177 C214 167 212 160 205 157 C196 154 186 154 177 150 Z';
