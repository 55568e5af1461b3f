import { memo, useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import Svg from 'react-native-svg';
import type { GameSave } from '../../state/records/game-save';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import { Cell } from './art/GridArt';
import { centreOf } from './art/pieces';

const SIDE = 4;
/** Half a tile, of a board that is 100 wide. */
const HALF = 50 / SIDE - 1;
const GROWN_FROM = 0.9;
const GROW_MS = 80;

export type MergeTilesProps = {
  readonly board: GameSave['board'];
  /** How wide the board is drawn. */
  readonly width: number;
};

/** The numbers of a merge game. Each that has come to its cell just now grows into it, so that a swipe can be followed. */
export const MergeTiles = memo(function MergeTiles({ board, width }: MergeTilesProps) {
  return board.map(
    (value, cell) =>
      value > 0 && (
        // biome-ignore lint/suspicious/noArrayIndexKey: another number in a cell is another tile
        <MergeTile key={`${cell}: ${value}`} value={value} cell={cell} width={width} />
      ),
  );
});

type MergeTileProps = { readonly value: number; readonly cell: number; readonly width: number };

function MergeTile({ value, cell, width }: MergeTileProps) {
  const isStill = useReducedMotion();
  const [scale] = useState(() => new Animated.Value(isStill ? 1 : GROWN_FROM));
  useEffect(() => {
    const growth = Animated.timing(scale, {
      toValue: 1,
      duration: isStill ? 0 : GROW_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    growth.start();
    return () => growth.stop();
  }, [scale, isStill]);
  const { x, y } = centreOf(cell, SIDE);
  const [left, top, side] = [x - HALF, y - HALF, 2 * HALF];
  const unit = width / 100;
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: left * unit,
        top: top * unit,
        width: side * unit,
        height: side * unit,
        transform: [{ scale }],
      }}
    >
      <Svg width="100%" height="100%" viewBox={`${left} ${top} ${side} ${side}`}>
        <Cell id="merge" cell={cell} value={value} size={SIDE} isGoal={false} />
      </Svg>
    </Animated.View>
  );
}
