import { ball, C, E, hundredths, sh, tube } from './builders';
import {
  type FoodDrawing,
  group,
  type IconShape,
  type Parts,
  path,
  rect,
  softPath,
  stroke,
  turned,
} from './icon-shape';
import { roundRect } from './outlines';
import { PALETTE, type ThreeTone, WHITE } from './palettes';
import { pairs, triples } from './points';

/** Pieces that several icons share. */

const { berry, dgreen, green, tomato, yellow } = PALETTE;

/** A seed about the origin, its point upwards. */
export const SEED_PATH =
  'M0 -10C3 -6 5.5 -2.5 5.5 1.5C5.5 5 3.2 7 0 7C-3.2 7 -5.5 5 -5.5 1.5C-5.5 -2.5 -3 -6 0 -10Z';

export type Bowl = { readonly back: FoodDrawing; readonly front: FoodDrawing };

export function bowl([base, shade, light]: ThreeTone): Bowl {
  return {
    back: [E(32, 34, 25, 7, shade)],
    front: [
      rect(24, 52, 16, 5, 2.5, shade),
      path('M7 34A25 7 0 0 0 57 34C57 47 46 55 32 55C18 55 7 47 7 34Z', base),
      path('M57 34C57 47 46 55 32 55C43 52.5 51 46 52.4 38.1C55.3 37 57 35.6 57 34Z', shade),
      stroke('M12.5 43C14 46.5 16.5 49 20 50.8', light, 3),
    ],
  };
}

export const clayBowl = bowl(PALETTE.clay);
export const blueBowl = bowl(PALETTE.blue);
export const tealBowl = bowl(PALETTE.teal);
export const metalBowl = bowl(PALETTE.metal);
export const nutBowl = bowl(PALETTE.nut);
export const redBowl = bowl(PALETTE.red);
export const orangeBowl = bowl(PALETTE.orange);

/** Contents stand between the bowl's back and its front, which hides their lower part. */
export function inBowl({ back, front }: Bowl, contents: Parts): IconShape[] {
  return [...back, ...contents.flat(), ...front];
}

type Faces = { readonly left: string; readonly right: string; readonly top: string };

/** A cube of sugar; x and y are the centre of its top face. */
export function cube(x: number, y: number, edge: number): IconShape[] {
  return isometric(x, y, edge, edge, { left: '#EDE2CD', right: '#CDB892', top: WHITE }, 1.6);
}

/** A softer, lower cube, for tofu. */
export function block(x: number, y: number, edge: number): IconShape[] {
  return isometric(x, y, edge, 0.8 * edge, { left: '#EFE4C6', right: '#D6C69E', top: '#FFFBEF' }, 3);
}

/** A pat of butter; x and y are the centre of its top face. */
export function butterPat(x: number, y: number, edge: number): IconShape[] {
  return isometric(x, y, edge, 0.35 * edge, { left: '#FFD95E', right: '#E8BC3A', top: '#FFF0A6' }, 1.2);
}

function isometric(
  x: number,
  y: number,
  edge: number,
  height: number,
  faces: Faces,
  round: number,
): IconShape[] {
  const left = hundredths(x - 0.87 * edge);
  const right = hundredths(x + 0.87 * edge);
  const half = edge / 2;
  const low = hundredths(y + height);
  const front = hundredths(y + half + height);
  return [
    softPath(`M${left} ${y}L${x} ${y + half}V${front}L${left} ${low}Z`, faces.left, round),
    softPath(`M${x} ${y + half}L${right} ${y}V${low}L${x} ${front}Z`, faces.right, round),
    softPath(`M${x} ${y - half}L${right} ${y}L${x} ${y + half}L${left} ${y}Z`, faces.top, round),
  ];
}

export const WRAP: ThreeTone = ['#F2D59B', '#D6B26C', '#FBEBC6'];

/** A filled wrap, seen from its open end. */
export function wrapHalf(x: number, y: number, angle: number): IconShape {
  const [, shade, light] = WRAP;
  const parts = [
    sh(roundRect(x - 11, y, 22, 32, 10), WRAP),
    E(x, y + 2, 11, 6.6, shade),
    E(x, y + 2, 9.8, 5.6, light),
    E(x, y + 2.2, 8.2, 4.4, green[0]),
    C(x - 3.6, y + 1.6, 2.6, tomato[0]),
    C(x + 3, y + 1.2, 2.8, '#EDB86E'),
    C(x - 0.2, y + 3.6, 2.2, yellow[0]),
    C(x + 5, y + 4, 1.6, green[1]),
    dots([x - 5, y + 14, x + 3, y + 20, x - 2, y + 26, x + 6, y + 12], 1.1, shade),
  ];
  return turned(angle, parts, x, y + 14);
}

/** A tuft of herbs. */
export function sprig(x: number, y: number, s = 1): IconShape[] {
  const [base, shade, light] = dgreen;
  return [
    C(x - 3.2 * s, y + s, 4 * s, shade),
    C(x + 3.2 * s, y + s, 4 * s, shade),
    C(x, y - 2.8 * s, 4.2 * s, shade),
    C(x - 3.6 * s, y + 0.4 * s, 3.4 * s, base),
    C(x + 2.8 * s, y + 0.4 * s, 3.4 * s, base),
    C(x - 0.4 * s, y - 3.4 * s, 3.6 * s, base),
    C(x - 1.6 * s, y - 4.4 * s, 1.3 * s, light),
  ];
}

/** A stalk of asparagus from its tip at (x, y) down to its foot at (baseX, 56). */
export function spear(x: number, y: number, baseX: number): IconShape[] {
  const at = (right: number, down: number) => `${hundredths(x + right)} ${hundredths(y + down)}`;
  const scale = (share: number) => {
    const stemX = x + share * (baseX - x);
    const stemY = y + 6 + share * (50 - y);
    const top = hundredths(stemY);
    return `M${hundredths(stemX - 1.6)} ${top}L${hundredths(stemX)} ${hundredths(stemY + 1.8)}L${hundredths(stemX + 1.6)} ${top}`;
  };
  return [
    ...tube(`M${baseX} 56L${x} ${y + 6}`, green, 5.2),
    path(
      `M${at(-3.3, 9)}C${at(-3.6, 5)} ${at(-1.6, 2)} ${at(0, 0)}C${at(1.6, 2)} ${at(3.6, 5)} ${at(3.3, 9)}Z`,
      '#6E8F3A',
    ),
    stroke(`M${at(-1.6, 4)}L${at(0, 6.5)}L${at(1.6, 4)}`, '#9C7FB0', 1.2),
    stroke(scale(0.35) + scale(0.6), green[1], 1.1),
  ];
}

/** The crown's points for a berry of radius 9. */
const CROWN = pairs([
  0, -2.6, 0.8, -0.8, 2.6, -0.6, 1.2, 0.6, 1.6, 2.4, 0, 1.4, -1.6, 2.4, -1.2, 0.6, -2.6, -0.6, -0.8, -0.8,
]);

export function blueberryBall([cx, cy, r]: readonly [cx: number, cy: number, r: number]): IconShape[] {
  const unit = r / 9;
  const points = CROWN.map(
    ([x, y]) => `${hundredths(cx + 0.15 * r + x * unit)} ${hundredths(cy - 0.05 * r + y * unit)}`,
  );
  return [...ball(cx, cy, r, berry), path(`M${points.join('L')}Z`, berry[1])];
}

/** A pod of okra about the origin. */
export const okraPod: FoodDrawing = [
  ...sh(
    'M-6.5 -12C-6.5 -17 6.5 -17 6.5 -12C6.5 -3 5.5 6 4.5 13C3.4 17 1.8 20.5 0 23C-1.8 20.5 -3.4 17 -4.5 13C-5.5 6 -6.5 -3 -6.5 -12Z',
    green,
  ),
  stroke('M-1.2 -10C-1.4 0 -1 9 -0.4 17', green[1], 1.3, 0.8),
  stroke('M3 -10C2.9 0 2.2 8 1.2 15', green[1], 1.3, 0.8),
  stroke('M-4 -8C-4 -1 -3.4 6 -2.6 11', green[2], 1.6),
  stroke('M0 -19V-25', dgreen[1], 3),
  ...sh('M-7.5 -14C-4 -20 4 -20 7.5 -14C4 -10.5 -4 -10.5 -7.5 -14Z', dgreen),
];

/** The waisted outline of a peanut about the origin, two rooms of a shell. */
export function peanutShell(fill: string): IconShape[] {
  return [E(0, -10, 10, 11, fill), E(0, 10.5, 11, 12, fill), rect(-7.5, -9, 15, 18, 4, fill)];
}

/** A slice of citrus between its rind and its centre: `count` lines through it. */
export function segmentLines(cx: number, cy: number, r: number, count: number): string {
  return Array.from({ length: count }, (_, index) => {
    const angle = (Math.PI * (index + 0.25)) / count;
    const x = r * Math.cos(angle);
    const y = r * Math.sin(angle);
    return `M${hundredths(cx - x)} ${hundredths(cy - y)}L${hundredths(cx + x)} ${hundredths(cy + y)}`;
  }).join('');
}

/** Like dots at several places. */
export function dots(places: readonly number[], r: number, fill: string, opacity?: number): IconShape[] {
  return pairs(places).map(([x, y]) => C(x, y, r, fill, opacity));
}

/** Like ellipses, each with its place and its angle. */
export function grains(places: readonly number[], rx: number, ry: number, fill: string): IconShape[] {
  return triples(places).map(([x, y, angle]) => E(x, y, rx, ry, fill, angle));
}

/** Parts drawn about the origin, moved to their place and turned there. */
export function placed(x: number, y: number, angle: number, parts: Parts, scale = 1): IconShape {
  const size = scale === 1 ? '' : ` scale(${scale})`;
  return group(`translate(${x} ${y}) rotate(${angle})${size}`, parts);
}
