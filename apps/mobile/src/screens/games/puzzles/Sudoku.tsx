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
const BOX_GAP = 9;
const CELL_GAP = 3;

export function Sudoku({ save, isPaused, act, startOver }: PuzzleProps) {
  const { text } = useDisplay();
  const { board, fixed, size, solution } = save;
  const [selected, select] = useState(0);
  const [verdict, setVerdict] = useState<'right' | 'wrong'>();
  const boxRows = size / 3;
  const enter = (value: number) => {
    setVerdict(undefined);
    act({ type: 'cell', index: selected, value });
  };
  const keys = Array.from({ length: size }, (_, digit) => digit + 1);
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ gap: 8 }}>
        {SIDES.map((side) => (
          <Chip
            key={side}
            title={`${side} × ${side}`}
            selected={side === size}
            disabled={isPaused}
            onPress={() => {
              select(0);
              setVerdict(undefined);
              startOver(side);
            }}
          />
        ))}
      </Row>
      <GameTable isDim={isPaused}>
        <TapGrid
          columns={size}
          disabled={isPaused}
          gapAt={(column, row) => ({
            left: column === 0 ? 0 : column % 3 === 0 ? BOX_GAP : CELL_GAP,
            top: row === 0 ? 0 : row % boxRows === 0 ? BOX_GAP : CELL_GAP,
          })}
          onPress={select}
          tiles={board.map((digit, cell) => {
            const isGiven = fixed[cell] !== 0;
            return {
              spoken: digit ? String(digit) : '',
              selected: cell === selected && !isGiven,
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
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
        <PadKey
          title={text('امسح', 'Erase')}
          label={text('امسح', 'Erase')}
          size={14}
          disabled={isPaused}
          style={KEY}
          onPress={() => enter(0)}
        />
        {keys.map((digit) => (
          <PadKey
            key={digit}
            title={String(digit)}
            label={String(digit)}
            size={20}
            disabled={isPaused}
            style={KEY}
            onPress={() => enter(digit)}
          />
        ))}
      </View>
      <Row>
        <Chip
          title={text('راجع الحل', 'Check entries')}
          onPress={() =>
            setVerdict(board.some((digit, cell) => digit > 0 && digit !== solution[cell]) ? 'wrong' : 'right')
          }
        />
        <Label aria-live="polite" style={{ flex: 1 }}>
          {verdict === 'wrong'
            ? text('فيه رقم محتاج مراجعة', 'Some entries need another look')
            : verdict === 'right'
              ? text('لحد دلوقتي صح', 'Correct so far')
              : undefined}
        </Label>
      </Row>
    </View>
  );
}

const KEY = { flexGrow: 1, minWidth: 40, minHeight: 48, borderRadius: 14 } as const;
