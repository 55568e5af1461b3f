import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** The canvas on which every part of the coach is drawn, so that all lie in their places over one another. */
export const CANVAS = Object.freeze({ width: 320, height: 400 });

/** One sheet with a part of him, as large as the whole figure. */
export function Layer({ size, children }: { readonly size: number; readonly children: ReactNode }) {
  return (
    <Svg
      width={size}
      height={(size * CANVAS.height) / CANVAS.width}
      viewBox={`0 0 ${CANVAS.width} ${CANVAS.height}`}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </Svg>
  );
}

type LineProps = {
  readonly d: string;
  readonly color: string;
  readonly width: number;
  readonly opacity?: number;
};

/** A stroke of the pen. */
export const Line = ({ d, color, width, opacity = 1 }: LineProps) => (
  <Path
    d={d}
    fill="none"
    stroke={color}
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
    opacity={opacity}
  />
);
