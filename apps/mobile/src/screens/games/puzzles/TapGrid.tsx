/*
 * Lays out a flat list of tiles as a grid of squares that fills the width it is given. The first
 * layout only measures that width; the tiles appear in the next render, sized from what is left
 * after the gaps. Places follow from the index and the number of columns, and the same index is
 * what onPress receives. The grid keeps nothing of the game, so colour, selection and locks come
 * in with each tile.
 */
import { number } from '@velmo/localisation';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { velmoThemes } from '../../../ui/theme/palettes';

const { primary, soft, surface2 } = velmoThemes.dark;

export type Tile = {
  /** What a screen reader says of it; nothing for an empty one. */
  readonly spoken: string;
  readonly content?: ReactNode;
  /**
   * The background when not pressed; surface2 if left out.
   */
  readonly color?: string | undefined;
  readonly selected?: boolean | undefined;
  /**
   * Takes no press, even while the rest of the grid does.
   */
  readonly locked?: boolean | undefined;
};

export type TapGridProps = {
  /**
   * Row by row, so the order decides where a tile stands.
   */
  readonly tiles: readonly Tile[];
  readonly columns: number;
  readonly disabled: boolean;
  /**
   * Counts from 0, whereas the number spoken for a tile counts from 1.
   */
  readonly onPress: (index: number) => void;
  /** The space before a column or a row, where boxes begin. */
  readonly gapAt?: ((column: number, row: number) => { left: number; top: number }) | undefined;
};

const GAP = 3;

/** Square tiles in rows, from left to right in every language. */
export function TapGrid({ tiles, columns, disabled, onPress, gapAt }: TapGridProps) {
  const { locale, text } = useDisplay();
  // 0 means not measured yet, and no tile is drawn until then. A later change of width is measured
  // again and resizes the tiles.
  const [width, setWidth] = useState(0);
  // With eight columns, index 10 is column 2 of row 1.
  const places = tiles.map((_, index) => ({ column: index % columns, row: Math.floor(index / columns) }));
  const gapOf = (column: number, row: number) =>
    gapAt?.(column, row) ?? { left: column > 0 ? GAP : 0, top: row > 0 ? GAP : 0 };
  // Only the first row is added up, so the left gaps must be the same in every row. Nine sudoku
  // columns give six gaps of 3 and two of 9, 36 in all.
  const gaps = Array.from({ length: columns }, (_, column) => gapOf(column, 0).left).reduce(
    (a, b) => a + b,
    0,
  );
  // Rounded down, since a row even slightly wider than the container would wrap its last tile. At
  // a width of 360 with eight columns and 21 of gaps, 339 / 8 gives 42, and a row takes 357.
  const side = Math.floor((width - gaps) / columns);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ flexDirection: 'row', flexWrap: 'wrap' }}
    >
      {width > 0 &&
        tiles.map(({ spoken, content, color = surface2, selected = false, locked = false }, index) => {
          // Each tile has its entry in places, so the fallback only satisfies the type of an
          // indexed read.
          const { column, row } = places[index] ?? { column: 0, row: 0 };
          const { left, top } = gapOf(column, row);
          return (
            <Pressable
              everyTap
              // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place
              key={index}
              role="button"
              aria-label={`${number(index + 1, locale)}: ${spoken || text('فاضي', 'empty')}`}
              aria-selected={selected}
              disabled={disabled || locked}
              onPress={() => onPress(index)}
              style={({ pressed }) => ({
                alignItems: 'center',
                justifyContent: 'center',
                width: side,
                height: side,
                marginLeft: left,
                marginTop: top,
                borderWidth: 2,
                borderColor: selected ? primary : 'transparent',
                borderRadius: 8,
                backgroundColor: pressed ? soft : color,
              })}
            >
              {content}
            </Pressable>
          );
        })}
    </View>
  );
}
