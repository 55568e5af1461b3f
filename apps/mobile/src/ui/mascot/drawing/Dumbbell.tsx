/*
 * Draws a dumbbell around the origin and then puts it in its place, with the plates drawn over the
 * ends of the bar.
 */
import { G, Rect } from 'react-native-svg';
import { COLORS } from './colors';
import { Line } from './Layer';

type DumbbellProps = {
  /** Its centre. */
  readonly x: number;
  readonly y: number;
  readonly degrees?: number;
};

/**
 * The turn is applied to the shape before the shift, so it spins about its own centre and not the
 * canvas corner.
 */
export const Dumbbell = ({ x, y, degrees = 0 }: DumbbellProps) => (
  <G transform={`translate(${x} ${y}) rotate(${degrees})`}>
    <Line d="M-23 0 H23" color={COLORS.bar} width={6} />
    <Rect x={-31} y={-17} width={15} height={34} rx={5} fill={COLORS.plate} />
    <Rect x={16} y={-17} width={15} height={34} rx={5} fill={COLORS.plate} />
    <Rect x={-31} y={-12} width={5} height={24} rx={2.5} fill={COLORS.ink} opacity={0.3} />
    <Rect x={26} y={-12} width={5} height={24} rx={2.5} fill={COLORS.ink} opacity={0.3} />
  </G>
);
