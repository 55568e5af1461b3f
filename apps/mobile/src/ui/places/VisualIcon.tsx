/*
 * Draws simple equipment pictures out of SVG shapes. Each drawing is laid out on a 64 by 64 grid
 * that the Svg scales to the wanted size, so at the default 32 one unit is half a point. The
 * drawings are built once, when the module loads, and every icon of the same family shares them.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import type { EquipmentFamily } from '../../domain/training/media/equipment-icons';

export type VisualIconProps = {
  /**
   * Must be a key of DRAWINGS, whose type demands a drawing for each family.
   */
  readonly name: EquipmentFamily;
  readonly size?: number | undefined;
  /** Otherwise it is faint. */
  readonly active?: boolean | undefined;
};

/** A small drawing of a kind of equipment, for what has no picture. */
export const VisualIcon = ({ name, size = 32, active = true }: VisualIconProps) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 64 64" opacity={active ? 1 : 0.62}>
    {DRAWINGS[name]}
  </Svg>
);

/**
 * These colours are fixed and do not follow the theme, so a drawing looks the same on light and
 * dark grounds.
 */
const DARK = '#15503C';
const GREEN = '#267B5C';
const LIGHT = '#79C5A2';
const MINT = '#A2D7C2';
const FRAME = '#6C9D89';
/**
 * Also fills the screen of the cardio drawing, so a change here shows there too.
 */
const CABLE = '#234C40';
const SKIN = '#C9AB86';

/**
 * Stroke settings for an open path. Without fill set to none, SVG would fill the path's inside
 * with black. It has to stand above DRAWINGS, which calls it while the module loads; VisualIcon
 * can stand above both because it reads them when it renders.
 */
const line = (stroke: string, strokeWidth: number) =>
  ({ stroke, strokeWidth, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;

/**
 * Later shapes cover earlier ones, so the order matters: the dumbbell's handle runs from 18 to 46
 * and its weights, drawn afterwards, hide 4 units at either end. That drawing is also turned about
 * the centre, which works without clipping because its furthest corner is about 30 units out,
 * within the 32 to the edge.
 */
const DRAWINGS: Readonly<Record<EquipmentFamily, ReactNode>> = {
  dumbbell: (
    <G transform="rotate(-35 32 32)">
      <Rect x={18} y={27} width={28} height={10} rx={3} fill={MINT} />
      <Rect x={4} y={21} width={7} height={22} rx={3} fill={DARK} />
      <Rect x={53} y={21} width={7} height={22} rx={3} fill={DARK} />
      <Rect x={10} y={14} width={12} height={36} rx={4} fill={GREEN} />
      <Rect x={42} y={14} width={12} height={36} rx={4} fill={GREEN} />
      <Path d="M14 19V45M46 19V45" {...line('#65BC96', 3)} />
    </G>
  ),
  barbell: (
    <>
      <Rect x={3} y={28} width={58} height={8} rx={4} fill="#89B39F" />
      <Rect x={7} y={19} width={5} height={26} rx={2} fill={DARK} />
      <Rect x={52} y={19} width={5} height={26} rx={2} fill={DARK} />
      <Rect x={12} y={12} width={10} height={40} rx={4} fill={GREEN} />
      <Rect x={42} y={12} width={10} height={40} rx={4} fill={GREEN} />
      <Path d="M16 17V47M46 17V47" {...line(LIGHT, 2)} />
    </>
  ),
  kettlebell: (
    <>
      <Path d="M20 30C16 6 48 6 44 30" {...line('#486E61', 7)} />
      <Path
        d="M22 24H42C52 30 56 38 54 46C53 54 46 58 32 58C18 58 11 54 10 46C8 38 12 30 22 24Z"
        fill={GREEN}
      />
      <Path d="M20 33C16 38 15 43 17 48" {...line(LIGHT, 3)} />
    </>
  ),
  bodyweight: (
    <>
      <Path d="M27 40L23 59M37 40L41 59" {...line('#486E61', 8)} />
      <Path d="M24 24L11 27L13 14M40 24L53 27L51 14" {...line(SKIN, 7)} />
      <Path d="M21 20Q32 17 43 20L39 43H25Z" fill={GREEN} />
      <Circle cx={32} cy={10} r={7} fill={SKIN} />
    </>
  ),
  cardio: (
    <>
      <Path d="M49 50L53 22L38 27" {...line(FRAME, 6)} />
      <Rect x={5} y={47} width={54} height={10} rx={5} fill={GREEN} />
      <Path d="M11 51H47" {...line(MINT, 3)} />
      <Rect x={39} y={6} width={22} height={15} rx={4} fill={CABLE} />
      <Path d="M43 14H47L49 10L52 17L54 14H57" {...line(MINT, 2)} />
    </>
  ),
  bands: (
    <>
      <Path
        d="M17 13C29 5 49 8 53 23C57 38 49 55 32 56C15 57 8 45 10 32C11 24 11 17 17 13Z"
        {...line('#48976A', 8)}
      />
      <Path d="M15 30C15 22 18 17 25 14" {...line(MINT, 2)} />
    </>
  ),
  equipment: (
    <>
      <Path d="M12 57V9H52V57" {...line(FRAME, 6)} />
      <Path d="M5 58H59" {...line(FRAME, 4)} />
      <Rect x={22} y={36} width={20} height={19} rx={3} fill={GREEN} />
      <Path d="M26 41H38M26 46H38M26 51H38" {...line(LIGHT, 2)} />
      <Path d="M25 11V26M39 11V26" {...line(CABLE, 2)} />
      <Path d="M21 27H43" {...line(CABLE, 4)} />
    </>
  ),
};
