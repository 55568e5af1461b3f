/*
 * Shows three tiles side by side, or stacked in large mode, and reports each press to the caller,
 * who decides what opens. NewWorkout picks the container and NewTile picks the matching inner
 * layout. Both read largeMode from the display context, so the two must keep agreeing on what it
 * means.
 */
import { number, spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { LitMascot } from '../../../ui/coach/LitMascot';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type NewWorkoutProps = {
  readonly onEmpty: () => void;
  readonly onCoach: () => void;
  readonly onRoutines: () => void;
};

/** Three ways to a workout that the plan doesn't hold. */
export function NewWorkout({ onEmpty, onCoach, onRoutines }: NewWorkoutProps) {
  const { largeMode, locale, text } = useDisplay();
  const { muted } = useTheme();
  // Missing routines count as none. Selecting just the number keeps the tile independent of what
  // the routines contain.
  const routineCount = useAppState(({ routines }) => routines?.length ?? 0);
  // Written in the digits of the locale, for the subtitle alone. The choice between the two
  // subtitles is made on routineCount, since this is formatted for reading.
  const saved = number(routineCount, locale);
  // A component held in a variable: the same children go into a column (View) or a line (Row).
  // Large letters wouldn't fit in a third of the width.
  const Tiles = largeMode ? View : Row;
  return (
    <View style={{ gap: 12 }}>
      <GroupHeading title={text('تمرين جديد', 'New workout')} />
      <Tiles style={{ alignItems: 'stretch', gap: 10 }}>
        <NewTile
          picture={<Icon name="add" size={28} color={muted} />}
          title={text('تمرين فاضي', 'Empty workout')}
          subtitle={text('ضيف التمارين وانت بتتمرن', 'Add exercises while you train')}
          onPress={onEmpty}
        />
        <NewTile
          picture={<LitMascot mood="curl" size={46} interactive={false} animated={false} />}
          title={text('كيفو يجهّزلك تمرين', 'Kivo builds a workout')}
          subtitle={text('للعضلات المرتاحة', 'For your rested muscles')}
          onPress={onCoach}
        />
        <NewTile
          picture={<Icon name="albums-outline" size={28} color={muted} />}
          title={text('من روتين', 'From a routine')}
          subtitle={
            routineCount > 0
              ? text(`عندك ${saved}`, `${saved} saved`)
              : text('اعمل أول روتين', 'Make your first routine')
          }
          onPress={onRoutines}
        />
      </Tiles>
    </View>
  );
}

/**
 * The picture is a ready element, so one tile can hold an icon and another the mascot.
 */
type NewTileProps = {
  readonly picture: ReactNode;
  readonly title: string;
  readonly subtitle: string;
  readonly onPress: () => void;
};

/**
 * In a line, each tile takes an equal share through flex: 1 and centres its content. Stacked, it
 * leaves flex out, so its height follows its content, and puts the picture beside the words.
 */
function NewTile({ picture, title, subtitle, onPress }: NewTileProps) {
  const { largeMode } = useDisplay();
  const { surface } = useTheme();
  // Made once and placed in either layout below. Next to a picture the words need flex: 1 to take
  // the rest of the row; under a picture they are centred instead.
  const words = (
    <View style={largeMode ? { flex: 1, gap: 2 } : { gap: 4 }}>
      <Label bold center={!largeMode} size={15}>
        {title}
      </Label>
      <Label subtle center={!largeMode} size={12}>
        {subtitle}
      </Label>
    </View>
  );
  // The label joins title and subtitle for screen readers, and the pictures are hidden from them
  // as decoration. The fixed picture boxes keep the words aligned: 60 high across a line of tiles,
  // 46 wide down a column, although the icons are 28 and the mascot is 46.
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, subtitle)}
      onPress={onPress}
      style={({ pressed }) => ({
        ...(!largeMode && { flex: 1, alignItems: 'center', gap: 4 }),
        paddingHorizontal: largeMode ? 18 : 8,
        paddingVertical: 14,
        borderRadius: radius.lg,
        backgroundColor: surface,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      {largeMode ? (
        <Row>
          <View aria-hidden style={{ alignItems: 'center', width: 46 }}>
            {picture}
          </View>
          {words}
        </Row>
      ) : (
        <>
          <View aria-hidden style={{ justifyContent: 'center', height: 60 }}>
            {picture}
          </View>
          {words}
        </>
      )}
    </Pressable>
  );
}
