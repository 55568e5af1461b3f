/*
 * Draws a row of shapes to choose from and, below it, a board eight columns wide to put them on.
 * Which shape is chosen is local state and is not part of the save. A tap on the board sends a
 * cell action with the index of the cell and the place of the shape in choices, not the number of
 * the shape itself. The board and the shapes are drawn from the save alone, so a move shows only
 * once a new save is passed in.
 */
import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { shapeCells } from '../../../domain/workout/games/blocks';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { velmoThemes } from '../../../ui/theme/palettes';
import { GameTable } from '../GameTable';
import type { PuzzleProps } from './puzzle';
import { TapGrid } from './TapGrid';

const { accent, muted, primary, success, surface, surface2 } = velmoThemes.dark;
/**
 * Stands in choices where a shape has been spent. The entry stays, so the other shapes keep their
 * places and their keys.
 */
const USED = -1;
/**
 * Both the width of the board and the step from one row to the next in the indices of shapeCells;
 * the two must agree.
 */
const SIDE = 8;

export function Blocks({ save: { board, choices }, isPaused, isOver, act }: PuzzleProps) {
  const disabled = isPaused || isOver;
  const { locale, text } = useDisplay();
  const [chosen, choose] = useState(0);
  // Moves on to the first shape left once the chosen one is spent: with choices [-1, 5, 7] and
  // chosen 0, slot is 1. With all of them spent it is -1, which marks no shape as selected.
  const slot = choices[chosen] === USED ? choices.findIndex((shape) => shape !== USED) : chosen;
  return (
    <View style={{ gap: 12 }}>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {choices.map((shape, place) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
            key={place}
            role="button"
            aria-label={shape === USED ? '✓' : `${text('شكل', 'Shape')} ${number(place + 1, locale)}`}
            aria-selected={place === slot}
            disabled={disabled || shape === USED}
            onPress={() => choose(place)}
            style={{
              flex: 1,
              alignItems: 'center',
              justifyContent: 'center',
              minHeight: 76,
              borderWidth: 2,
              borderColor: place === slot ? accent : 'transparent',
              borderRadius: 18,
              backgroundColor: surface,
              opacity: disabled ? 0.4 : 1,
            }}
          >
            {shape === USED ? <Icon name="checkmark" size={20} color={muted} /> : <Shape shape={shape} />}
          </Pressable>
        ))}
      </View>
      <GameTable isDim={disabled}>
        <TapGrid
          columns={SIDE}
          disabled={disabled}
          onPress={(index) => act({ type: 'cell', index, value: slot })}
          tiles={board.map((value) => ({
            spoken: value ? text('مليان', 'filled') : '',
            color: value ? success : undefined,
          }))}
        />
      </GameTable>
    </View>
  );
}

const LINES = [0, 1, 2];

/** Three by three dots, of which those of the shape are filled. */
function Shape({ shape }: { readonly shape: number }) {
  // The cells are indices on the eight-wide board, not on the small one drawn here, so row 2,
  // column 1 is looked up as 2 * 8 + 1 = 17.
  const cells = shapeCells(shape);
  return (
    <View style={{ gap: 3 }}>
      {LINES.map((row) => (
        <View key={row} style={{ flexDirection: 'row', gap: 3 }}>
          {LINES.map((column) => (
            <View
              key={column}
              style={{
                width: 14,
                height: 14,
                borderRadius: 4,
                backgroundColor: cells.includes(row * SIDE + column) ? primary : surface2,
              }}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
