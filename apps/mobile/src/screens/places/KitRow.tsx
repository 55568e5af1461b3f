/*
 * Draws one item of a place with its name, a status control and, if it is there, a clock button
 * that marks it as busy. A tap starts the save through the callbacks from above and shows the new
 * status without waiting for the store. Once the save settles, the row goes back to what the store
 * says. The long press, the clock and the busy line all run the same toggle, so they can't
 * disagree.
 */
import type { EquipmentStatus } from '@velmo/contracts';
import { EQUIPMENT_AREA_INFO, type EquipmentItem, equipmentArea } from '@velmo/exercise-catalog';
import { interpolateMessage, spokenLabel } from '@velmo/localisation';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isThere } from '../../domain/person/places/kit-view';
import { IconButton } from '../../ui/controls/IconButton';
import { Pressable } from '../../ui/controls/Pressable';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { EquipmentIconTile } from '../../ui/places/EquipmentIconTile';
import { Label } from '../../ui/text/Label';
import { accentInk } from '../../ui/theme/edges';
import { useTheme } from '../../ui/theme/use-theme';
import { StatusSegment } from './StatusSegment';

const LONG_PRESS_MS = 450;

/** What can be done with an item. They stay the same functions, so that only a changed row is drawn anew. */
export type KitActions = {
  /**
   * The promise tells the row when to stop showing the tapped status, so it should settle only
   * when the store has its final answer.
   */
  readonly onStatus: (equipmentId: string, status: EquipmentStatus) => Promise<unknown>;
  /** Marks what is taken right now, or frees it again. */
  readonly onBusy: (equipmentId: string) => Promise<unknown>;
};

export type KitRowProps = KitActions & {
  readonly item: EquipmentItem;
  readonly status: EquipmentStatus;
  /** Where the rows of several areas stand together. */
  readonly showsArea?: boolean | undefined;
};

/** One item of a place: whether it is there, and whether somebody is on it. */
export const KitRow = memo(function KitRow({
  item,
  status: stored,
  showsArea = false,
  onStatus,
  onBusy,
}: KitRowProps) {
  const { largeMode, locale, name, text } = useDisplay();
  const theme = useTheme();
  const { id } = item;
  // From here on the row uses the shown status, not the stored one, so the icon, the clock and the
  // control change together on a tap.
  const [status, show] = useShownAtOnce(stored);
  const title = name(item.name);
  const isBusy = status === 'temporarilyBusy';
  // The direction comes from the shown status, so a second tap during a save turns the mark back.
  // onBusy gets only the id and no target status.
  const toggle = () => show(isBusy ? 'present' : 'temporarilyBusy', onBusy(id));
  const spoken = (ar: string, en: string) => interpolateMessage(text(ar, en), { name: title }, locale);
  // Two lines at most, except in large mode, where the name may take as many as it needs.
  const heading = (
    <Label weight="medium" numberOfLines={largeMode ? undefined : 2}>
      {title}
    </Label>
  );
  // Built once and placed in one of two spots below, beside the icon or under it. The save starts
  // first, as its promise is an argument of show.
  const control = (
    <StatusSegment label={title} value={status} onChange={(next) => show(next, onStatus(id, next))} />
  );
  return (
    <View testID={`item-${id}`} style={{ gap: 4 }}>
      <Row style={{ alignItems: 'flex-start' }}>
        <EquipmentIconTile id={id} size={48} active={status !== 'absent'} />
        <View style={{ flex: 1, gap: 4 }}>
          <Row style={{ gap: 4, minHeight: 44 }}>
            <View style={{ flex: 1 }}>
              {isThere(status) ? (
                <Pressable
                  accessibilityHint={text('دوس مطوّل: مشغول دلوقتي', 'Long-press: busy now')}
                  tabIndex={-1}
                  delayLongPress={LONG_PRESS_MS}
                  onLongPress={toggle}
                >
                  {heading}
                </Pressable>
              ) : (
                heading
              )}
              {showsArea && (
                <Label subtle size={13}>
                  {name(EQUIPMENT_AREA_INFO[equipmentArea(id)].name)}
                </Label>
              )}
              {isBusy && (
                <BusyLine
                  label={spoken(
                    '{name}: مشغول دلوقتي، للتمرين ده بس. دوس عشان تشيل العلامة',
                    '{name}: marked busy for this workout only. Tap to remove the mark',
                  )}
                  onPress={toggle}
                />
              )}
            </View>
            {isThere(status) && (
              <IconButton
                name={isBusy ? 'time' : 'time-outline'}
                color={isBusy ? accentInk(theme) : theme.muted}
                label={
                  isBusy
                    ? spoken('{name}: شيل «مشغول دلوقتي»', '{name}: mark as free again')
                    : spoken('{name}: مشغول دلوقتي؟', '{name}: busy right now?')
                }
                onPress={toggle}
              />
            )}
          </Row>
          {!largeMode && control}
        </View>
      </Row>
      {/* Large words need the whole line. */}
      {largeMode && control}
    </View>
  );
});

/** A tapped status shows while it is being saved; the last tap wins. */
function useShownAtOnce(stored: EquipmentStatus) {
  const [tapped, setTapped] = useState<{ readonly status: EquipmentStatus }>();
  const show = (status: EquipmentStatus, saving: Promise<unknown>) => {
    // A new object for each tap, so that two taps on the same status can still be told apart.
    const tap = { status };
    setTapped(tap);
    // Clears only its own tap. If "present" is tapped and then "absent" before the first save
    // ends, the end of the first finds the second tap and leaves it; the end of the second clears
    // it.
    saving.then(() => setTapped((last) => (last === tap ? undefined : last)));
  };
  // With no tap pending the stored status shows, so a change that wasn't kept disappears from the
  // row by itself.
  return [tapped?.status ?? stored, show] as const;
}

/**
 * The text on screen leaves out the item's name, so the spoken label has to carry it. The touch
 * area reaches beyond the small line, further below than above.
 */
function BusyLine({ label, onPress }: { readonly label: string; readonly onPress: () => void }) {
  const { text } = useDisplay();
  const color = accentInk(useTheme());
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      hitSlop={{ top: 4, bottom: 10 }}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <Row style={{ gap: 4 }}>
        <Icon name="time" size={14} color={color} />
        <Label size={13} weight="medium" color={color} style={{ flex: 1 }}>
          {text('مشغول دلوقتي • للتمرين ده بس', 'Busy now • this workout only')}
        </Label>
      </Row>
    </Pressable>
  );
}
