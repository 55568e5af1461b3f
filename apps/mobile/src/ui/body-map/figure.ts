import { BACK_MUSCLES } from './back-muscles';
import { FRONT_MUSCLES } from './front-muscles';
import { withMirrored } from './mirrored-path';
import type { MuscleShape } from './muscle-shape';
import { BACK_HAIR, FRONT_HAIR, LEFT_FINGERS, LEFT_LIMBS, MIDDLE } from './outline';

/** One view of the body. Every path is in the coordinates of `BODY_VIEWBOX`. */
export type BodyFigure = {
  /** Their union is the body's outline. */
  readonly body: readonly string[];
  readonly hair: readonly string[];
  readonly face: readonly { readonly kind: 'fill' | 'line'; readonly d: string }[];
  readonly fingers: readonly string[];
  /** Later shapes lie over earlier ones. */
  readonly muscles: readonly MuscleShape[];
};

export const BODY_VIEWBOX = '-18 0 236 454';

/** Width by height. */
export const BODY_ASPECT = 0.5198;

const body = [...MIDDLE, ...LEFT_LIMBS.flatMap(withMirrored)];
const fingers = LEFT_FINGERS.flatMap(withMirrored);

export const FRONT_FIGURE: BodyFigure = {
  body,
  hair: [FRONT_HAIR],
  face: [],
  fingers,
  muscles: FRONT_MUSCLES.flatMap(onBothSides),
};

export const BACK_FIGURE: BodyFigure = {
  body,
  hair: [BACK_HAIR],
  face: [],
  fingers,
  muscles: BACK_MUSCLES.flatMap(onBothSides),
};

function onBothSides({ m, d }: MuscleShape): MuscleShape[] {
  return withMirrored(d).map((side) => ({ m, d: side }));
}
