import type { GameId, SwipeGame } from '../../../state/records/game-save';
import type { ThemePalette } from '../../../ui/theme/palettes';

/** Something that moves over the board. All lengths are parts of a board that is 100 wide. */
export type Piece = {
  readonly cell: number;
  readonly shape: 'disc' | 'square' | 'ship';
  /** Half its width. */
  readonly radius: number;
  readonly color: keyof Pick<ThemePalette, 'primary' | 'success'>;
  readonly edge: number;
};

/** What moves in a game, those on top last. */
export function piecesOf(id: GameId, { size, pieces, player }: SwipeGame): readonly Piece[] {
  const width = 100 / size;
  const moving = pieces.flatMap((cell, place): Piece[] => {
    switch (id) {
      case 'snake':
        return [
          place === 0
            ? { cell, shape: 'disc', radius: 0.34 * width, color: 'primary', edge: 0.5 }
            : { cell, shape: 'disc', radius: 0.27 * width, color: 'success', edge: 0.5 },
        ];
      case 'gravity':
        return [{ cell, shape: 'disc', radius: 0.27 * width, color: 'primary', edge: 0.5 }];
      case 'crates':
      case 'tower':
        return [{ cell, shape: 'square', radius: width / 2 - 3, color: 'primary', edge: 0.4 }];
      default:
        return [];
    }
  });
  // The head lies over its own body.
  if (id === 'snake') moving.reverse();
  if (player === -1 || id === 'snake' || id === 'shield') return moving;
  return [
    ...moving,
    id === 'lanes'
      ? { cell: player, shape: 'ship', radius: 7, color: 'primary', edge: 0.5 }
      : { cell: player, shape: 'disc', radius: 0.23 * width, color: 'primary', edge: 1 },
  ];
}

/** The middle of a cell. */
export const centreOf = (cell: number, size: number) => ({
  x: ((cell % size) + 0.5) * (100 / size),
  y: (Math.floor(cell / size) + 0.5) * (100 / size),
});

/** An arrowhead that points up, around its middle. */
export const SHIP = 'M0 -7L6 5L0 2L-6 5Z';
