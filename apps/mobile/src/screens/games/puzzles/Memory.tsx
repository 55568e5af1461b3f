/*
 * Draws a board of cards four to a row, each either face down or showing its sign. The save
 * decides which: fixed marks the matched cards and choices lists those turned up now. A tap only
 * sends the place of the card, and the card turns once a new save says so.
 */
import type { LocalizedText } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Label } from '../../../ui/text/Label';
import { velmoThemes } from '../../../ui/theme/palettes';
import { GameTable } from '../GameTable';
import type { PuzzleProps } from './puzzle';
import { TapGrid } from './TapGrid';

const { muted, primary, soft, success, surface } = velmoThemes.dark;

/**
 * Both drawn and spoken, so a screen reader gives away no more of a hidden card than the screen
 * does.
 */
const HIDDEN = '?';

/** Drawn, since phones would turn the signs themselves into emoji. */
const SIGNS: readonly (readonly [IconName, LocalizedText])[] = [
  ['sunny', { ar: 'شمس', en: 'sun' }],
  ['star', { ar: 'نجمة', en: 'star' }],
  ['ellipse', { ar: 'دايرة', en: 'circle' }],
  ['diamond', { ar: 'جوهرة', en: 'diamond' }],
  ['flower', { ar: 'وردة', en: 'flower' }],
  ['heart', { ar: 'قلب', en: 'heart' }],
  ['triangle', { ar: 'مثلث', en: 'triangle' }],
  ['umbrella', { ar: 'شمسية', en: 'umbrella' }],
];

export function Memory({ save: { board, fixed, choices }, isPaused, act }: PuzzleProps) {
  const { name } = useDisplay();
  return (
    <View style={{ gap: 12 }}>
      <GameTable isDim={isPaused}>
        <TapGrid
          columns={4}
          disabled={isPaused}
          onPress={(index) => act({ type: 'cell', index })}
          tiles={board.map((value, card) => {
            const isMatched = fixed[card] === 1;
            // Here choices holds places on the board, not signs, so the two cards of a pair are
            // told apart.
            const isUp = choices.includes(card);
            // Values on the board count from 1: value 1 is the sun at index 0, and value 8 the
            // umbrella at index 7. A value outside that range finds no sign, and its card stays
            // face down.
            const sign = SIGNS[value - 1];
            if (!sign || !(isMatched || isUp)) {
              return {
                spoken: HIDDEN,
                content: (
                  <Label bold size={20} color={muted}>
                    {HIDDEN}
                  </Label>
                ),
              };
            }
            // A matched card is locked and takes no more taps. One that is merely turned up still
            // does, and what such a tap means is left to act.
            return {
              spoken: name(sign[1]),
              selected: isUp,
              locked: isMatched,
              color: isMatched ? surface : soft,
              content: <Icon name={sign[0]} size={32} color={isMatched ? success : primary} />,
            };
          })}
        />
      </GameTable>
    </View>
  );
}
