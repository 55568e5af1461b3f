import { memo } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import type { GameId, GameSave } from '../../../state/records/game-save';
import { velmoThemes } from '../../../ui/theme/palettes';
import { GridArt } from './GridArt';
import { centreOf, type Piece, piecesOf, SHIP } from './pieces';
import { ShieldArt } from './ShieldArt';

/** A lime mark is lost on a light ground, so that boards are dark in every theme. */
const palette = velmoThemes.dark;

export type ArcadeArtProps = {
  readonly id: GameId;
  readonly save: GameSave;
  /** What moves is drawn by somebody else. */
  readonly still?: boolean | undefined;
};

/** A game as it stands, as wide as its parent. */
export const ArcadeArt = memo(function ArcadeArt({ id, save, still = false }: ArcadeArtProps) {
  const { swipe } = save;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100">
      {id === 'shield' && swipe ? <ShieldArt game={swipe} /> : <GridArt still={still} id={id} save={save} />}
      {!still &&
        swipe &&
        piecesOf(id, swipe).map((piece, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no names of their own
          <PieceArt key={place} piece={piece} size={swipe.size} />
        ))}
    </Svg>
  );
});

function PieceArt({ piece, size }: { readonly piece: Piece; readonly size: number }) {
  const { x, y } = centreOf(piece.cell, size);
  return (
    <G transform={`translate(${x} ${y})`}>
      <PieceShape piece={piece} />
    </G>
  );
}

/** Around its own middle. */
export function PieceShape({ piece: { shape, radius, color, edge } }: { readonly piece: Piece }) {
  const look = { fill: palette[color], stroke: palette.onPrimary, strokeWidth: edge };
  if (shape === 'disc') return <Circle r={radius} {...look} />;
  if (shape === 'ship') return <Path d={SHIP} {...look} />;
  return <Rect x={-radius} y={-radius} width={2 * radius} height={2 * radius} rx={1} {...look} />;
}
