/*
 * Draws one equipment area as a card: a header with icon, name and count, and below it the rows
 * handed in as children while the card is open. The card holds no state of its own. Its parent
 * owns isOpen and the toggle, and a card without a toggle gets a plain header instead of a button.
 * The row list at the end looks up each item's status and hands the row actions through untouched.
 */
import type { EquipmentProfile } from '@velmo/contracts';
import { EQUIPMENT_AREA_INFO, type EquipmentItem } from '@velmo/exercise-catalog';
import { interpolateMessage, spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type KitGroup, kitStatus, presentCount } from '../../domain/person/places/kit-view';
import { AREA_KIT_ICON } from '../../domain/person/places/place-icons';
import { Divider } from '../../ui/controls/Divider';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { EquipmentIconTile } from '../../ui/places/EquipmentIconTile';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { type KitActions, KitRow } from './KitRow';

type Availability = EquipmentProfile['availability'];

export type AreaCardProps = {
  readonly group: KitGroup;
  readonly availability: Availability;
  readonly isOpen: boolean;
  /** Without it the card stays as it is. */
  readonly onToggle?: (() => void) | undefined;
  /**
   * The parent builds these even for a closed card, but they are mounted only while it is open, so
   * closing drops whatever state the rows hold.
   */
  readonly children?: ReactNode;
};

/** An area of the place with its kit. A closed one has no rows. */
export function AreaCard({ group, availability, isOpen, onToggle, children }: AreaCardProps) {
  return (
    <Section style={{ gap: 10, padding: 14 }}>
      <AreaHeader group={group} availability={availability} isOpen={isOpen} onToggle={onToggle} />
      {isOpen && (
        <>
          <Divider />
          {children}
        </>
      )}
    </Section>
  );
}

function AreaHeader({
  group: { area, all },
  availability,
  isOpen,
  onToggle,
}: Omit<AreaCardProps, 'children'>) {
  const { locale, name, text } = useDisplay();
  const { muted } = useTheme();
  const title = name(EQUIPMENT_AREA_INFO[area].name);
  // Counted over the whole area, not over the rows handed in, so a card with filtered rows still
  // tells how much of the area is there.
  const counts = { have: presentCount(availability, all), total: all.length };
  const first = all
    .slice(0, 3)
    .map((item) => name(item.name))
    .join(text('، ', ', '));
  // With 5 of 8 items there, an open card reads "5 of 8 available". A closed one reads "5 of 8"
  // and then the first three names of the area, there or not, since no rows show what is inside.
  const subtitle = isOpen
    ? interpolateMessage(text('الموجود: {have} من {total}', '{have} of {total} available'), counts, locale)
    : `${interpolateMessage(text('{have} من {total}', '{have} of {total}'), counts, locale)} • ${first}…`;
  const head = (
    <Row>
      <EquipmentIconTile id={AREA_KIT_ICON[area]} size={48} />
      <View style={{ flex: 1 }}>
        <Label bold size={17} role="heading">
          {title}
        </Label>
        <Label subtle size={13}>
          {subtitle}
        </Label>
      </View>
      {onToggle && <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={22} color={muted} />}
    </Row>
  );
  // Without a toggle there is nothing to press, so the head gets neither the button role nor the
  // expanded state.
  if (!onToggle) return head;
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      aria-label={spokenLabel(title, subtitle)}
      testID={`kit-${area}`}
      onPress={onToggle}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      {head}
    </Pressable>
  );
}

export type KitRowsProps = KitActions & {
  readonly items: readonly EquipmentItem[];
  readonly availability: Availability;
  readonly showsArea?: boolean | undefined;
};

/**
 * The status is looked up here and passed down as a plain value, so a memoised row whose status
 * didn't change can skip drawing when the availability map is replaced.
 */
export const KitRows = ({ items, availability, ...row }: KitRowsProps) => (
  <View style={{ gap: 14 }}>
    {items.map((item) => (
      <KitRow key={item.id} {...row} item={item} status={kitStatus(availability, item.id)} />
    ))}
  </View>
);
