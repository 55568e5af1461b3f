import type { EquipmentArea } from '@velmo/contracts';
import { EQUIPMENT_AREA_INFO, EQUIPMENT_AREAS } from '@velmo/exercise-catalog';
import { interpolateMessage, spokenLabel } from '@velmo/localisation';
import { memo } from 'react';
import { useDisplay } from '../../display/display-context';
import { AREA_KIT_ICON } from '../../domain/person/places/place-icons';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { CornerMark } from './CornerMark';
import { EquipmentIconTile } from './EquipmentIconTile';
import { TileGrid } from './TileGrid';
import { usePendingAreas } from './use-pending-areas';

/** How much of an area's kit is there. */
export type KitCount = { readonly have: number; readonly total: number };

export type EquipmentAreaGridProps = {
  /** Those that are switched on. */
  readonly areas: readonly EquipmentArea[];
  /** A change that takes a while is shown at once. */
  readonly onToggle: (area: EquipmentArea) => unknown;
  readonly counts?: Readonly<Partial<Record<EquipmentArea, KitCount>>> | undefined;
  /** The areas to show; all of them if none are named. */
  readonly only?: readonly EquipmentArea[] | undefined;
};

/** Switches the areas of a place on and off. */
export function EquipmentAreaGrid({
  areas,
  onToggle,
  counts,
  only = EQUIPMENT_AREAS,
}: EquipmentAreaGridProps) {
  const { isOn, toggle } = usePendingAreas(areas, onToggle);
  return (
    <TileGrid>
      {only.map((area) => (
        <AreaTile
          key={area}
          area={area}
          active={isOn(area)}
          have={counts?.[area]?.have}
          total={counts?.[area]?.total}
          onToggle={toggle}
        />
      ))}
    </TileGrid>
  );
}

/** Drawn anew only for what changed in its own area. */
const AreaTile = memo(function AreaTile({
  area,
  active,
  have,
  total,
  onToggle,
}: {
  readonly area: EquipmentArea;
  readonly active: boolean;
  readonly have: number | undefined;
  readonly total: number | undefined;
  readonly onToggle: (area: EquipmentArea) => void;
}) {
  const { largeMode, locale, name, text } = useDisplay();
  const { ink, line, muted, primary, soft, surface2 } = useTheme();
  const info = EQUIPMENT_AREA_INFO[area];
  const title = name(info.name);
  const state = active ? text('موجود', 'Available') : text('مش موجود', 'Not available');
  const counted =
    have !== undefined &&
    total !== undefined &&
    // The items are listed further down: an area alone brings none of them.
    (have === 0
      ? text('علّم تحت على اللي عندك', 'Tick yours below')
      : interpolateMessage(text('{have} من {total}', '{have} of {total}'), { have, total }, locale));
  const spoken = spokenLabel(title, state, active && counted);
  return (
    <Pressable
      role="switch"
      aria-checked={active}
      aria-label={spoken}
      accessibilityHint={text(info.note.ar, info.note.en)}
      testID={`area-${area}`}
      {...pressedBySpaceBar}
      onPress={() => onToggle(area)}
      style={({ pressed }) => ({
        flexGrow: 1,
        gap: 8,
        paddingVertical: 10,
        // "Powerlifting" takes the rest of a third of a small phone.
        paddingHorizontal: 7,
        borderWidth: 1.5,
        borderColor: active ? primary : line,
        borderRadius: radius.lg,
        backgroundColor: active ? soft : surface2,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <Row>
        <EquipmentIconTile id={AREA_KIT_ICON[area]} size={52} active={active} />
      </Row>
      <Label
        size={14}
        weight="semibold"
        color={active ? ink : muted}
        // "CrossFit / functional zone" takes three.
        numberOfLines={largeMode ? undefined : 3}
        style={{ flexGrow: 1 }}
      >
        {title}
      </Label>
      <Label subtle size={13}>
        {(active && counted) || state}
      </Label>
      <CornerMark on={active} off="ellipse-outline" />
    </Pressable>
  );
});
