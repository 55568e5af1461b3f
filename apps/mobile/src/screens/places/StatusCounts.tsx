/*
 * Draws one tile per equipment status with its count, and lets a tile act as a filter that can be
 * switched on and off. It keeps no state: the counts and the filter come from the parent, and a
 * tap only reports which filter should hold next.
 */
import type { EquipmentStatus } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { KIT_STATUSES } from '../../domain/person/places/kit-view';
import { Pressable } from '../../ui/controls/Pressable';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { STATUS_TEXTS, statusColor } from './kit-texts';

export type StatusCountsProps = {
  /**
   * Needs an entry for each status, also when it is 0, because every tile reads its own count.
   */
  readonly counts: Readonly<Record<EquipmentStatus, number>>;
  /**
   * Undefined means no filter, so no tile looks selected.
   */
  readonly filter: EquipmentStatus | undefined;
  readonly onFilter: (filter: EquipmentStatus | undefined) => void;
};

/** How many items have each status. A tap lists only these. */
export function StatusCounts({ counts, filter, onFilter }: StatusCountsProps) {
  const { largeMode, locale, text } = useDisplay();
  const theme = useTheme();
  return (
    <Row style={{ alignItems: 'stretch', flexWrap: largeMode ? 'wrap' : 'nowrap', gap: 8 }}>
      {KIT_STATUSES.map((status) => {
        const selected = status === filter;
        const label = text(STATUS_TEXTS[status].ar, STATUS_TEXTS[status].en);
        // Formatted for the locale once, so the tile and its spoken label give the same number.
        const count = number(counts[status], locale);
        // Says what the next tap does, which depends on whether this tile is the filter already.
        // It is only spoken, as part of the label, and never drawn.
        const hint = selected
          ? text('دوس عشان تشوف الكل', 'Tap to show all')
          : text('دوس عشان تشوف دول بس', 'Tap to show only these');
        // A tap on the selected tile passes undefined and so clears the filter. In large mode a
        // basis of 40% fits two tiles on a row, since a third would need 120%, and flexGrow fills
        // the rest. Otherwise a basis of 0 shares one row evenly. The border is there in both
        // states and merely turns transparent, so selecting a tile doesn't shift the layout.
        return (
          <Pressable
            key={status}
            role="button"
            aria-pressed={selected}
            aria-label={spokenLabel(`${label}: ${count}. ${hint}`)}
            onPress={() => onFilter(selected ? undefined : status)}
            style={({ pressed }) => ({
              flexGrow: 1,
              flexBasis: largeMode ? '40%' : 0,
              alignItems: 'center',
              gap: 2,
              paddingHorizontal: 4,
              paddingVertical: 12,
              borderWidth: 1.5,
              borderColor: selected ? theme.primary : 'transparent',
              borderRadius: radius.md,
              backgroundColor: selected ? theme.soft : theme.surface,
              opacity: pressed ? 0.8 : 1,
            })}
          >
            <Label bold size={24} color={statusColor(status, theme)}>
              {count}
            </Label>
            <Label subtle center size={12}>
              {label}
            </Label>
          </Pressable>
        );
      })}
    </Row>
  );
}
