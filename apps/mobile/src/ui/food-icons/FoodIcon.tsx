import { memo } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { foodDrawing } from './food-icons';
import type { IconShape } from './icon-shape';

export type FoodIconProps = {
  /** An id without an icon shows an empty plate. */
  readonly id?: string | undefined;
  readonly size?: number | undefined;
};

/**
 * The picture of a food. It says nothing to a screen reader: what it stands beside does. A list of foods holds
 * hundreds of shapes, so an icon is drawn again only for another id or size.
 */
export const FoodIcon = memo(function FoodIcon({ id, size = 32 }: FoodIconProps) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 64 64"
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      {foodDrawing(id).map(draw)}
    </Svg>
  );
});

/** Shapes never change places, so their place is their key. */
function draw(shape: IconShape, key: number) {
  switch (shape.t) {
    case 'path': {
      const { d, fill, round, opacity } = shape;
      const softened = round ? { stroke: fill, strokeWidth: round, strokeLinejoin: 'round' as const } : {};
      return <Path key={key} d={d} fill={fill} {...softened} {...seeThrough(opacity)} />;
    }
    case 'stroke': {
      const { d, stroke, w, opacity } = shape;
      return (
        <Path key={key} d={d} {...ROUND_LINE} stroke={stroke} strokeWidth={w} {...seeThrough(opacity)} />
      );
    }
    case 'circle': {
      const { cx, cy, r, fill, opacity } = shape;
      return <Circle key={key} cx={cx} cy={cy} r={r} fill={fill} {...seeThrough(opacity)} />;
    }
    case 'ellipse': {
      const { cx, cy, rx, ry, fill, rotate, opacity } = shape;
      const tilt = tilted(rotate, cx, cy);
      return (
        <Ellipse key={key} cx={cx} cy={cy} rx={rx} ry={ry} fill={fill} {...tilt} {...seeThrough(opacity)} />
      );
    }
    case 'rect': {
      const { x, y, w, h, rx, fill, rotate, opacity } = shape;
      const place = { x, y, width: w, height: h, rx, ry: rx };
      return (
        <Rect
          key={key}
          {...place}
          fill={fill}
          {...tilted(rotate, x + w / 2, y + h / 2)}
          {...seeThrough(opacity)}
        />
      );
    }
    case 'g':
      return (
        <G key={key} transform={shape.tf} {...seeThrough(shape.opacity)}>
          {shape.s.map(draw)}
        </G>
      );
    default:
      return null;
  }
}

const ROUND_LINE = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

function tilted(angle: number | undefined, x: number, y: number) {
  return angle ? { transform: `rotate(${angle} ${x} ${y})` } : {};
}

function seeThrough(opacity?: number): { readonly opacity?: number } {
  return opacity === undefined ? {} : { opacity };
}
