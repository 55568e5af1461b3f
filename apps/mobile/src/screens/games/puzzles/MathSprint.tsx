/*
 * Shows a sum with its possible answers in two rows, and sends the number on the pressed key as an
 * answer action. It keeps no state and doesn't judge the answer.
 */
import { View } from 'react-native';
import { Label } from '../../../ui/text/Label';
import { PadKey } from '../../../ui/workout/PadKey';
import { GameTable } from '../GameTable';
import type { PuzzleProps } from './puzzle';

export function MathSprint({ save: { target, choices }, isPaused, isOver, act }: PuzzleProps) {
  const disabled = isPaused || isOver;
  // The two marks isolate the sum as left-to-right text, so that an Arabic layout can't reorder
  // its numbers and signs.
  const question = `\u2066${target} = ?\u2069`;
  // Four choices [3, 5, 8, 9] become [3, 5] and [8, 9]. The values also serve as React keys, so
  // they must differ within a row.
  const rows = [choices.slice(0, 2), choices.slice(2)];
  return (
    <View style={{ gap: 8 }}>
      <GameTable isDim={disabled} content={{ justifyContent: 'center', minHeight: 180 }}>
        <Label bold center keepDigits size={44} aria-live="polite">
          {question}
        </Label>
      </GameTable>
      {rows.map((row) => (
        <View key={row.join(' ')} style={{ flexDirection: 'row', gap: 8 }}>
          {row.map((value) => (
            <PadKey
              waitsForRelease
              key={value}
              title={String(value)}
              label={String(value)}
              size={26}
              disabled={disabled}
              style={{ flex: 1, minHeight: 72, borderRadius: 18 }}
              onPress={() => act({ type: 'answer', value })}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
