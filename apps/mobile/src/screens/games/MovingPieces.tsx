/*
 * Draws the moving pieces of a swipe game as separate views above the board and animates each to
 * its cell. piecesOf turns the game into a list, and each piece keeps its own animated position
 * between renders, so a new cell starts a glide from wherever the piece is now.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import Svg from 'react-native-svg';
import type { GameId, SwipeGame } from '../../state/records/game-save';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import { PieceShape } from './art/ArcadeArt';
import { centreOf, type Piece, piecesOf } from './art/pieces';

const STEP_MS = 120;
const SLIDE_MS = 160;

export type MovingPiecesProps = {
  readonly id: GameId;
  readonly game: SwipeGame;
  /** How wide the board is drawn. */
  readonly width: number;
};

/** What moves over a board glides from cell to cell. The next swipe takes over where it is. */
export const MovingPieces = memo(function MovingPieces({ id, game, width }: MovingPiecesProps) {
  // The place in the list is a piece's identity: if the order changed between two moves, pieces
  // would glide to each other's cells.
  return piecesOf(id, game).map((piece, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no names of their own
    <MovingPiece key={place} piece={piece} size={game.size} width={width} />
  ));
});

type MovingPieceProps = { readonly piece: Piece; readonly size: number; readonly width: number };

function MovingPiece({ piece, size, width }: MovingPieceProps) {
  const isStill = useReducedMotion();
  const { x, y } = centreOf(piece.cell, size);
  // Pieces are measured on a board 100 wide; at a width of 300 each unit is 3 pixels.
  const scale = width / 100;
  // Room for the edge too.
  const half = piece.radius + 1;
  // From the centre to the corner of the view: centre 50, radius 8 and width 300 give (50 - 9) × 3
  // = 123.
  const left = (x - half) * scale;
  const top = (y - half) * scale;
  // Made once at the first position, so a new piece appears in place and doesn't fly in.
  const [at] = useState(() => new Animated.ValueXY({ x: left, y: top }));
  const [last, setLast] = useState({ cell: piece.cell, far: false });
  // Set during render, so React renders again at once and the effect below already has the right
  // duration. Rows and columns are added up: with size 4, cell 5 to 9 is 1 step, but 5 to 7 is 2
  // and counts as far.
  if (last.cell !== piece.cell) {
    const steps = Math.abs(Math.floor(last.cell / size) - Math.floor(piece.cell / size));
    setLast({ cell: piece.cell, far: steps + Math.abs((last.cell % size) - (piece.cell % size)) > 1 });
  }
  const duration = isStill ? 0 : last.far ? SLIDE_MS : STEP_MS;
  useEffect(() => {
    const glide = Animated.timing(at, {
      toValue: { x: left, y: top },
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    glide.start();
    // Stopping leaves the value where it is, and the next glide sets out from there.
    return () => glide.stop();
  }, [at, left, top, duration]);
  return (
    <Animated.View
      style={[
        styles.piece,
        { width: 2 * half * scale, height: 2 * half * scale, transform: at.getTranslateTransform() },
      ]}
    >
      <Svg width="100%" height="100%" viewBox={`${-half} ${-half} ${2 * half} ${2 * half}`}>
        <PieceShape piece={piece} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ piece: { position: 'absolute', top: 0, left: 0 } });
