/*
 * Lets the user find a food by walking through shelves instead of searching. The first page leads
 * to a region or straight to a group of basic foods, and a region leads on to its kinds of dishes.
 * The components keep no place of their own: each press hands the next place to onOpen, and the
 * caller decides what to draw. Foods come from the caller too, so that the groups and shelves
 * follow the list it passes.
 */
import { number, spokenLabel } from '@velmo/localisation';
import {
  CATEGORY_NAMES,
  CUISINE_NAMES,
  type FoodRecord,
  type FoodRegion,
  GROUP_NAMES,
  GROUP_ORDER,
  orderedRegions,
  type RegionShelf,
  regionShelves,
} from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { ListRow } from '../../../ui/controls/ListRow';
import { Pressable } from '../../../ui/controls/Pressable';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { REGION_ICONS, SHELF_ICONS } from './browse-icons';

/** Where one is while browsing: at the top, in a region, or before a shelf of a region or of basic foods. */
export type BrowsePlace = { readonly region?: string; readonly shelf?: string };

/**
 * What the two pages of shelves share; each adds the country or region it needs.
 */
export type PlaceProps = {
  readonly foods: readonly FoodRecord[];
  /**
   * Gets the whole new place and not a change to the old one. A region alone opens its shelves, a
   * region with a shelf opens dishes, and a shelf alone means basic foods.
   */
  readonly onOpen: (place: BrowsePlace) => void;
};

/** The first page: dishes by region, and basic foods by group. */
export function Regions({ foods, country, onOpen }: PlaceProps & { readonly country: string }) {
  const { name, text } = useDisplay();
  // Going through all foods is kept from happening on each draw; it is done again when the list
  // changes.
  const groups = useMemo(() => {
    // Foods that aren't ingredients add undefined to the set. That does no harm, as the set is
    // only asked about groups from GROUP_ORDER.
    const known = new Set(foods.map(({ meta }) => (meta?.kind === 'ingredient' ? meta.group : undefined)));
    // Filtering the fixed order, and not the set, keeps the chips in the same sequence however the
    // foods are sorted. A group without foods gets no chip, and "other" is left out even when it
    // has some.
    return GROUP_ORDER.filter((group) => group !== 'other' && known.has(group));
  }, [foods]);
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={text('أطباق حسب المنطقة', 'Dishes by region')} />
      <View>
        {orderedRegions(country).map((region) => (
          <ListRow
            key={region.id}
            chevron
            leading={<FoodBadge icon={REGION_ICONS[region.id] ?? 'plate'} />}
            title={name(region.names)}
            subtitle={cuisinesOf(region, name)}
            onPress={() => onOpen({ region: region.id })}
          />
        ))}
      </View>
      <SectionTitle size={19} title={text('أكل أساسي', 'Basic foods')} />
      <Row wrap>
        {groups.map((group) => (
          <Chip
            key={group}
            title={name(GROUP_NAMES[group] ?? { ar: group, en: group })}
            onPress={() => onOpen({ shelf: group })}
          />
        ))}
      </Row>
    </View>
  );
}

/**
 * A subtitle has room for a few names: a region with six cuisines shows the first four, joined by
 * three dots. A cuisine without a name shows its id.
 */
const cuisinesOf = ({ cuisines }: FoodRegion, name: ReturnType<typeof useDisplay>['name']): string =>
  cuisines
    .slice(0, 4)
    .map((id) => name(CUISINE_NAMES[id] ?? { ar: id, en: id }))
    .join(' · ');

/** The kinds of dishes of a region. */
export function Shelves({ foods, region, onOpen }: PlaceProps & { readonly region: string }) {
  // Counting dishes per kind goes through the foods, so the result is kept until the list or the
  // region changes.
  const shelves = useMemo(() => regionShelves(foods, region), [foods, region]);
  return (
    <Row style={{ alignItems: 'stretch', flexWrap: 'wrap', gap: 10 }}>
      {shelves.map((shelf) => (
        <ShelfTile
          key={shelf.category}
          shelf={shelf}
          onPress={() => onOpen({ region, shelf: shelf.category })}
        />
      ))}
    </Row>
  );
}

/**
 * A tile with the name of a kind of dish and how many there are. Its spoken label joins both, so a
 * screen reader says them in one go. In large mode a tile takes the full width.
 */
function ShelfTile({
  shelf: { category, count },
  onPress,
}: {
  readonly shelf: RegionShelf;
  readonly onPress: () => void;
}) {
  const { largeMode, locale, name } = useDisplay();
  const { surface } = useTheme();
  // A category that has no name yet shows its id in both languages, and its icon falls back to a
  // plate, so a new category can still be opened.
  const title = name(CATEGORY_NAMES[category] ?? { ar: category, en: category });
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, number(count, locale))}
      onPress={onPress}
      style={({ pressed }) => ({
        flexGrow: 1,
        // Two fit beside each other while "Sandwiches" fits its half.
        flexBasis: largeMode ? '100%' : '45%',
        justifyContent: 'center',
        minHeight: 68,
        padding: 10,
        borderRadius: radius.md,
        backgroundColor: surface,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ gap: 8 }}>
        <FoodBadge icon={SHELF_ICONS[category] ?? 'plate'} size={38} />
        <View style={{ flex: 1 }}>
          <Label weight="medium" size={15}>
            {title}
          </Label>
          <Count value={count} />
        </View>
      </Row>
    </Pressable>
  );
}

/** Leads one page up. */
export function BackUp({ title, onPress }: { readonly title: string; readonly onPress: () => void }) {
  // The icon is mirrored for right-to-left layouts, where back points the other way.
  return (
    <Row>
      <Button compact variant="ghost" icon="chevron-back" mirrorIcon title={title} onPress={onPress} />
    </Row>
  );
}

/**
 * Formatted by locale, so that the digits match the language of the tile.
 */
function Count({ value }: { readonly value: number }) {
  const { locale } = useDisplay();
  return (
    <Label subtle size={13}>
      {number(value, locale)}
    </Label>
  );
}
