/*
 * Draws the resting part of a board in a space 100 wide: a square for each cell with its marks,
 * then lane lines or the trail's path on top. Swipe games bring their own cells, goals and size,
 * while a save without them falls back to the plain 4 by 4 board. What a value means depends on
 * the game, so each colour and sign checks the id as well.
 */
import { entryDigits } from '@velmo/localisation';
import { G, Line, Path, Polyline, Rect, Circle as Rock, Text } from 'react-native-svg';
import type { GameId, GameSave } from '../../../state/records/game-save';
import { fonts } from '../../../ui/theme/fonts';
import { velmoThemes } from '../../../ui/theme/palettes';
import { WALLED_GAMES } from '../game-info';
import { centreOf } from './pieces';

const { accent, ink, line, muted, primary, soft, success, surface2 } = velmoThemes.dark;

/**
 * Means a gem in lanes and snake only; on a trail checkpoint, a 2 is the number to show.
 */
const GEM = 2;
/**
 * Borders between the columns of a board five wide, as 100 / 5 = 20. They don't follow `size`, so
 * another width needs other values.
 */
const LANES = [20, 40, 60, 80];

export type GridArtProps = {
  readonly id: GameId;
  readonly save: GameSave;
  /** The numbers of a merge game are drawn by somebody else. */
  readonly still?: boolean | undefined;
};

/** The board with all that lies still on it. */
export function GridArt({ id, save: { board, swipe }, still = false }: GridArtProps) {
  const size = swipe?.size ?? 4;
  // With `still`, a merge board becomes all zeros: the empty squares remain, and MergeTiles lays
  // the numbers over them. Swipe cells are drawn either way.
  const cells = swipe?.cells ?? (still ? board.map(() => 0) : board);
  const goals = swipe?.goals ?? [];
  return (
    <>
      {cells.map((value, cell) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
        <Cell key={cell} id={id} cell={cell} value={value} size={size} isGoal={goals.includes(cell)} />
      ))}
      {id === 'lanes' &&
        LANES.map((x) => (
          <Line key={x} x1={x} x2={x} y1={0} y2={100} stroke={line} strokeWidth={0.5} strokeDasharray="3 4" />
        ))}
      {id === 'trail' && swipe && (
        <Polyline
          points={swipe.pieces
            .map((cell) => centreOf(cell, size))
            .map(({ x, y }) => `${x},${y}`)
            .join(' ')}
          fill="none"
          stroke={primary}
          strokeWidth={3}
          strokeLinejoin="round"
          strokeLinecap="round"
        />
      )}
    </>
  );
}

type CellProps = {
  readonly id: GameId;
  readonly cell: number;
  readonly value: number;
  readonly size: number;
  readonly isGoal: boolean;
};

export function Cell({ id, cell, value, size, isGoal }: CellProps) {
  const { x, y } = centreOf(cell, size);
  // Half a cell less 1, which leaves a gap of 2 between neighbours: at size 4 it is 11.5, so a
  // square of 23 in a cell of 25.
  const half = 50 / size - 1;
  const isWall = value === 1 && WALLED_GAMES.includes(id);
  // The goal's outline lies 2 inside the square: 9.5 at size 4.
  const inner = half - 2;
  // The group moves the origin to the middle of the cell, so everything inside is drawn around 0.
  // Tower goals get no outline because fillOf already colours them.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect
        x={-half}
        y={-half}
        width={2 * half}
        height={2 * half}
        rx={id === 'lanes' ? 0 : 2}
        fill={fillOf(id, value, isGoal)}
      />
      {isWall && (
        <Path
          d={`M${5 - half} ${5 - half}L${half - 5} ${half - 5}M${half - 5} ${5 - half}L${5 - half} ${half - 5}`}
          stroke={muted}
          strokeWidth={0.6}
        />
      )}
      {id === 'merge' && value > 0 && (
        <Digits value={value} size={value > 999 ? 6 : 8} color={value >= 128 ? primary : ink} />
      )}
      {id === 'lanes' && value === 1 && <Rock r={26 / size} fill={muted} />}
      {isGoal && id !== 'tower' && (
        <Rect
          x={-inner}
          y={-inner}
          width={2 * inner}
          height={2 * inner}
          rx={3}
          fill="none"
          stroke={accent}
          strokeWidth={1}
        />
      )}
      {value === GEM && (id === 'lanes' || id === 'snake') && <Path d="M0 -4L3 0L0 4L-3 0Z" fill={accent} />}
      {id === 'trail' && isGoal && <Digits value={value} size={8} color={accent} />}
    </G>
  );
}

/** Lime is what one wants, green what one has, grey what stays. */
function fillOf(id: GameId, value: number, isGoal: boolean): string {
  if (value === 1 && WALLED_GAMES.includes(id)) return line;
  if (id === 'lights' && value === 1) return accent;
  // Only filled tower cells differ by goal; an empty goal cell keeps the ground colour.
  if (id === 'tower' && value === 1) return isGoal ? accent : success;
  if (id === 'merge' && value > 0) return soft;
  return surface2;
}

type DigitsProps = { readonly value: number; readonly size: number; readonly color: string };

/**
 * SVG places text by its baseline, so it is moved down to look centred: 2.88 for size 8.
 */
const Digits = ({ value, size, color }: DigitsProps) => (
  <Text y={size * 0.36} textAnchor="middle" fontFamily={fonts.bold} fontSize={size} fill={color}>
    {entryDigits(`${value}`)}
  </Text>
);
