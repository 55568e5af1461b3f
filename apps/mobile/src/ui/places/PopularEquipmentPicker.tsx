/*
 * Lists the common equipment of the switched-on areas, a section for each, as tiles to tick. The
 * parent owns both the areas and the availability; a tap reports the new status through onSet, and
 * the tile changes when the availability comes back. The sections depend on the areas alone, so
 * ticking an item updates the counts and ticks without building the lists again.
 */
import type { EquipmentArea, EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import { EQUIPMENT_AREA_INFO, EQUIPMENT_AREAS, type EquipmentItem } from '@velmo/exercise-catalog';
import { interpolateMessage, spokenLabel } from '@velmo/localisation';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isThere } from '../../domain/person/places/kit-view';
import { quickKit } from '../../domain/person/places/listed-kit';
import { AREA_ICON } from '../../domain/person/places/place-icons';
import { equipmentPreviewExercise } from '../../domain/training/media/preview-exercise';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { ExerciseMedia } from '../media/ExerciseMedia';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { CornerMark } from './CornerMark';
import { EquipmentIcon } from './EquipmentIcon';
import { TileGrid } from './TileGrid';

export type PopularEquipmentPickerProps = {
  readonly availability: EquipmentProfile['availability'];
  /** Those that are switched on. */
  readonly areas: readonly EquipmentArea[];
  /**
   * Should keep its identity between renders, as a new function makes each memoised tile draw
   * again.
   */
  readonly onSet: (equipmentId: string, status: EquipmentStatus) => void;
};

/** The usual kit of each area, to tick what is there. */
export function PopularEquipmentPicker({ availability, areas, onSet }: PopularEquipmentPickerProps) {
  const { locale, name, text } = useDisplay();
  const { primary, success } = useTheme();
  // Compared by reference: a new areas array rebuilds the sections even if it holds the same
  // areas.
  const sections = useMemo(() => {
    // Goes to quickKit for every area, so switching on the home can change what the other areas
    // list.
    const isHome = areas.includes('home');
    // Filtering the catalogue's list keeps its order, whatever order the areas were switched on
    // in.
    return EQUIPMENT_AREAS.filter((area) => areas.includes(area))
      .map((area) => ({ area, items: quickKit(area, isHome) }))
      .filter(({ items }) => items.length > 0);
  }, [areas]);
  const isOn = ({ id }: EquipmentItem) => isThere(availability[id]);

  // Reached with no area on, and also when none of those that are on has any quick kit.
  if (sections.length === 0) {
    return (
      <Label subtle size={15}>
        {text(
          'مفيش أجهزة هنا، فهتتمرن بوزن جسمك بس. لو عندك أجهزة، شغّل قسمها من فوق.',
          'No equipment here, so you train with your bodyweight only. If you have some, turn on its area above.',
        )}
      </Label>
    );
  }
  return (
    <View style={{ gap: 20 }}>
      {sections.map(({ area, items }) => {
        // Counts the listed items alone, so "3 of 8" says nothing of other equipment that is
        // available. A single item is enough to turn the icon to the success colour.
        const have = items.filter(isOn).length;
        return (
          <View key={area} style={{ gap: 10 }}>
            <SectionHeader
              icon={AREA_ICON[area]}
              title={name(EQUIPMENT_AREA_INFO[area].name)}
              note={interpolateMessage(
                text('{have} من {total} · دوس عشان تشيل أو تضيف', '{have} of {total} · tap to remove or add'),
                { have, total: items.length },
                locale,
              )}
              color={have > 0 ? success : primary}
            />
            <TileGrid>
              {items.map((item) => (
                <EquipmentTile key={item.id} item={item} on={isOn(item)} onSet={onSet} />
              ))}
            </TileGrid>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Takes its texts ready-made, with the name and the count already in the user's language.
 */
function SectionHeader({
  icon,
  title,
  note,
  color,
}: {
  readonly icon: IconName;
  readonly title: string;
  readonly note: string;
  /** Of the glyph. */
  readonly color: string;
}) {
  return (
    <Row style={{ gap: 10 }}>
      <Icon name={icon} size={20} color={color} />
      <View style={{ flex: 1 }}>
        <Label bold role="heading">
          {title}
        </Label>
        <Label subtle size={13}>
          {note}
        </Label>
      </View>
    </Row>
  );
}

/**
 * Redrawn when its item, its tick or onSet changes, so one tap need not redraw the whole grid.
 * Display and theme come through hooks and get past the memo.
 */
const EquipmentTile = memo(function EquipmentTile({
  item: { id, name: itemName },
  on,
  onSet,
}: {
  readonly item: EquipmentItem;
  readonly on: boolean;
  readonly onSet: PopularEquipmentPickerProps['onSet'];
}) {
  const { largeMode, name } = useDisplay();
  const { primary, soft, surface, surface2 } = useTheme();
  // An exercise thumbnail is preferred, with the equipment's icon as the fallback. The thumbnail
  // is not told of the tick, while the icon fades by itself on top of the tile: 0.75 times 0.62
  // leaves it at about 0.47 when absent.
  const exerciseId = equipmentPreviewExercise(id);
  const title = name(itemName);
  // Each tap sends the opposite of what is shown, and switching off is reported as 'absent' rather
  // than by dropping the entry.
  return (
    <Pressable
      role="checkbox"
      aria-checked={on}
      aria-label={spokenLabel(title)}
      testID={`kit-${id}`}
      {...pressedBySpaceBar}
      onPress={() => onSet(id, on ? 'absent' : 'present')}
      style={({ pressed }) => ({
        flexGrow: 1,
        alignItems: 'center',
        gap: 8,
        padding: 10,
        borderWidth: 2,
        borderColor: on ? primary : 'transparent',
        borderRadius: radius.lg,
        backgroundColor: on ? soft : surface,
        opacity: pressed ? 0.85 : on ? 1 : 0.75,
      })}
    >
      <View aria-hidden style={[styles.picture, { backgroundColor: surface2 }]}>
        {exerciseId ? (
          <ExerciseMedia dimmed variant="thumb" exerciseId={exerciseId} size={56} />
        ) : (
          <EquipmentIcon id={id} size={38} active={on} />
        )}
      </View>
      <Label center size={13} weight={on ? 'semibold' : 'regular'} numberOfLines={largeMode ? undefined : 2}>
        {title}
      </Label>
      <CornerMark on={on} off="add-circle-outline" />
    </Pressable>
  );
});

/**
 * The box is as large as the 56 thumbnail; the icon, at most 38 plus 6, sits centred with room
 * around it.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', width: 56, height: 56, borderRadius: 14 },
});
