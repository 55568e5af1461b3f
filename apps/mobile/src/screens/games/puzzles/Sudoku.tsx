/*
 * Lets the player fill a sudoku of six or nine columns by choosing a cell and then a digit. The
 * grid only moves the local selection; a key then sends the digit for that cell through act, and
 * the board is drawn from the save. The check compares the filled cells with the solution and
 * keeps its verdict locally. Both local states last as long as the component is mounted, so
 * another puzzle needs a fresh mount to start without them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { velmoThemes } from '../../../ui/theme/palettes';
import { PadKey } from '../../../ui/workout/PadKey';
import { GameTable } from '../GameTable';
import type { PuzzleProps } from './puzzle';
import { TapGrid } from './TapGrid';

const { ink, line, primary } = velmoThemes.dark;
const SIDES = [6, 9];
/**
 * The wider space stands between boxes and the narrower one within them, so the boxes show without
 * any lines being drawn.
 */
const BOX_GAP = 9;
const CELL_GAP = 3;

/** One puzzle: another begins anew. */
export function Sudoku({ save, isPaused, isOver, act, startOver }: PuzzleProps) {
  const { text } = useDisplay();
  const { board, fixed, size, solution } = save;
  // A given cell takes no digit.
  const [selected, select] = useState(() => fixed.indexOf(0));
  // Undefined until the player asks. Empty cells don't count against the board, so a half-filled
  // one can be right.
  const [verdict, setVerdict] = useState<'right' | 'wrong'>();
  // Boxes are three columns wide in both sizes, so only their height varies: 6 / 3 gives two rows,
  // 9 / 3 gives three.
  const boxRows = size / 3;
  // The verdict was on the board as it stood before this digit, so it is dropped first. Erasing
  // comes this way too, as the value 0.
  const enter = (value: number) => {
    setVerdict(undefined);
    act({ type: 'cell', index: selected, value });
  };
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ gap: 8 }}>
        {SIDES.map((side) => (
          <Chip
            key={side}
            title={`${side} × ${side}`}
            selected={side === size}
            disabled={isPaused}
            onPress={() => startOver(side)}
          />
        ))}
      </Row>
      <GameTable isDim={isPaused}>
        <TapGrid
          columns={size}
          disabled={isPaused || isOver}
          gapAt={(column, row) => ({
            left: column === 0 ? 0 : column % 3 === 0 ? BOX_GAP : CELL_GAP,
            top: row === 0 ? 0 : row % boxRows === 0 ? BOX_GAP : CELL_GAP,
          })}
          onPress={select}
          tiles={board.map((digit, cell) => {
            // A cell of fixed that isn't 0 was given with the puzzle. It is locked, so the
            // selection can't move to it and its digit can't be overwritten.
            const isGiven = fixed[cell] !== 0;
            return {
              spoken: digit ? String(digit) : '',
              selected: cell === selected && !isOver,
              locked: isGiven,
              color: isGiven ? line : undefined,
              content: digit > 0 && (
                <Label keepDigits bold={isGiven} size={size === 9 ? 17 : 22} color={isGiven ? ink : primary}>
                  {String(digit)}
                </Label>
              ),
            };
          })}
        />
      </GameTable>
      {KEYS[size === 9 ? 9 : 6].map((row) => (
        <View key={row[0]} style={{ flexDirection: 'row', gap: 6 }}>
          {row.map((digit) => {
            const title = digit === ERASE ? text('امسح', 'Erase') : String(digit);
            return (
              <PadKey
                waitsForRelease
                key={digit}
                title={title}
                label={title}
                size={digit === ERASE ? 14 : 20}
                disabled={isPaused || isOver}
                style={[KEY, digit === ERASE && { flex: 1.5 }]}
                onPress={() => enter(digit)}
              />
            );
          })}
        </View>
      ))}
      <Row>
        <Chip
          title={text('راجع أرقامي', 'Check my numbers')}
          onPress={() =>
            setVerdict(board.some((digit, cell) => digit > 0 && digit !== solution[cell]) ? 'wrong' : 'right')
          }
        />
        <Label aria-live="polite" style={{ flex: 1 }}>
          {verdict === 'wrong'
            ? text('فيه أرقام غلط', 'Some numbers are wrong')
            : verdict === 'right'
              ? text('كله صح لحد دلوقتي', 'Correct so far')
              : undefined}
        </Label>
      </Row>
    </View>
  );
}

/**
 * Also the value of an empty cell, so erasing is the same action as entering a digit. The
 * constants down here are read only while rendering, by which time the module has been evaluated.
 */
const ERASE = 0;
/**
 * Seven keys fit in one row for the small board; the large one needs ten, in two rows of five. The
 * first key of a row serves as its React key, so it must differ between rows.
 */
const KEYS = {
  6: [[ERASE, 1, 2, 3, 4, 5, 6]],
  9: [
    [ERASE, 1, 2, 3, 4],
    [5, 6, 7, 8, 9],
  ],
} as const;
/**
 * Without minWidth 0 the title of a key could keep it from shrinking to its share of the row.
 * Erase overrides flex with 1.5 to make room for its word.
 */
const KEY = { flex: 1, minWidth: 0, minHeight: 48, borderRadius: 14 } as const;
