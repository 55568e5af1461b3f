/*
 * A single day is drawn with its number, name and muscles, beside buttons to move, edit or remove
 * it. The row changes nothing itself: each button calls a callback, and the parent decides what
 * happens to the list. Place and isLast are passed in because the row doesn't know the rest of the
 * list, and they switch off the arrow that would lead past either end.
 */
import { MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import type { SplitSlot } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { IconButton } from '../../../ui/controls/IconButton';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type SlotRowProps = {
  /**
   * The slot's id is also the name the user sees, so there is no separate label to keep in step.
   */
  readonly slot: SplitSlot;
  /** From 1 on. */
  readonly place: number;
  /**
   * Turns off the down arrow. In a list of one day both arrows are off, since place is 1 as well.
   */
  readonly isLast: boolean;
  /**
   * Minus 1 moves the day one place earlier, 1 moves it one later.
   */
  readonly onMove: (step: 1 | -1) => void;
  readonly onEdit: () => void;
  readonly onRemove: () => void;
};

/** A day of the user's own split, with all that can be done to it. */
export function SlotRow({ slot, place, isLast, onMove, onEdit, onRemove }: SlotRowProps) {
  const { locale, name, text } = useDisplay();
  const { error, line, muted } = useTheme();
  // An id that isn't in the catalogue yields an empty array, which flatMap drops. The day then
  // shows its other muscles without a gap or a stray comma.
  const muscles = slot.muscles.flatMap((id) => MUSCLES.find((muscle) => muscle.id === id)?.name ?? []);
  // A Latin name would turn an Arabic line round.
  const direction = locale === 'en' ? '' : '\u200F';
  // In English, the second day with id Push reads "2. Push". In other locales the invisible
  // right-to-left mark comes first and sets the direction of the line.
  const title = `${direction}${number(place, locale)}. ${slot.id}`;
  return (
    <View style={{ gap: 4, paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: line }}>
      <Row style={{ flexWrap: 'wrap', gap: 4 }}>
        <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 140 }}>
          <Label bold literal>
            {title}
          </Label>
          <Label subtle size={13}>
            {muscles.map(name).join(text('، ', ', '))}
          </Label>
        </View>
        <Row style={{ gap: 0 }}>
          <IconButton
            name="arrow-up"
            label={text('انقله لفوق', 'Move up')}
            color={muted}
            disabled={place === 1}
            onPress={() => onMove(-1)}
          />
          <IconButton
            name="arrow-down"
            label={text('انقله لتحت', 'Move down')}
            color={muted}
            disabled={isLast}
            onPress={() => onMove(1)}
          />
          <IconButton name="pencil" label={text('عدّل اليوم', 'Edit day')} color={muted} onPress={onEdit} />
          <IconButton
            name="trash"
            label={text('امسح اليوم', 'Remove day')}
            color={error}
            onPress={onRemove}
          />
        </Row>
      </Row>
    </View>
  );
}
