/*
 * Shows the kit of a place in one of three ways. A search comes first, then a status filter, and
 * without either the kit stands in areas that open and close. The three share the same row actions
 * and availability, which travel on to the rows as rest props. Each view is a component of its
 * own, so changing from one to another unmounts the old one: areas opened by hand are back to
 * their defaults after a search or a filter.
 */
import type { EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type KitGroup, kitStatus, searchKit } from '../../domain/person/places/kit-view';
import { Chip } from '../../ui/controls/Chip';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { AreaCard, KitRows } from './AreaCard';
import type { KitActions } from './KitRow';
import { STATUS_TEXTS } from './kit-texts';

type ListProps = KitActions & {
  readonly groups: readonly KitGroup[];
  readonly availability: EquipmentProfile['availability'];
};

export type KitListProps = ListProps & {
  readonly search: string;
  /** Only items like that are listed. */
  readonly filter: EquipmentStatus | undefined;
  readonly onShowAll: () => void;
};

/** The kit of the place: what was searched for, what has one status, or all of it by its areas. */
export const KitList = memo(function KitList({ search, filter, onShowAll, ...list }: KitListProps) {
  // Tested after normalising, so text with nothing left to search for falls through to the next
  // view instead of giving an empty result.
  if (normalizeSearch(search) !== '') return <FoundKit {...list} search={search} />;
  if (filter) return <FilteredKit {...list} filter={filter} onShowAll={onShowAll} />;
  return <KitByArea {...list} />;
});

/**
 * The groups are taken out only so that they don't reach the rows with the rest. The search itself
 * gets nothing but the text, and since results can come from different areas, each row names its
 * own.
 */
function FoundKit({ groups: _groups, search, ...rows }: ListProps & { readonly search: string }) {
  const { locale, text } = useDisplay();
  const found = searchKit(search);
  return (
    <Section style={{ padding: 14 }}>
      <Label subtle size={14} role="status" aria-live="polite">
        {countMessage('results', found.length, locale)}
      </Label>
      {found.length > 0 ? (
        <KitRows {...rows} showsArea items={found} />
      ) : (
        <Label>{text('مفيش جهاز بالاسم ده.', 'No equipment by that name.')}</Label>
      )}
    </Section>
  );
}

function FilteredKit({
  groups,
  filter,
  onShowAll,
  ...rows
}: ListProps & { readonly filter: EquipmentStatus; readonly onShowAll: () => void }) {
  const { locale, text } = useDisplay();
  // Areas without a match are dropped, so no empty card is drawn. If three areas hold 2, 0 and 1
  // matching items, two cards remain and the count is 3.
  const shown = groups
    .map((group) => ({
      group,
      items: group.all.filter(({ id }) => kitStatus(rows.availability, id) === filter),
    }))
    .filter(({ items }) => items.length > 0);
  // Summed from the same lists that are drawn, so the number in the heading agrees with the rows.
  // It falls as soon as an item gets another status, because that item then leaves the list.
  const count = shown.reduce((sum, { items }) => sum + items.length, 0);
  const { ar, en } = STATUS_TEXTS[filter];
  return (
    <View style={{ gap: 12 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <Label weight="medium" style={{ flexShrink: 1 }}>
          {interpolateMessage(
            text('المعروض: {label} • {count}', 'Showing: {label} • {count}'),
            { label: text(ar, en), count: number(count, locale) },
            locale,
          )}
        </Label>
        <Chip icon="close" title={text('اعرض الكل', 'Show all')} onPress={onShowAll} />
      </Row>
      {shown.map(({ group, items }) => (
        <AreaCard key={group.area} isOpen group={group} availability={rows.availability}>
          <KitRows {...rows} items={items} />
        </AreaCard>
      ))}
      {count === 0 && <Label subtle>{text('مفيش حاجة هنا.', 'Nothing here.')}</Label>}
    </View>
  );
}

function KitByArea({ groups, ...rows }: ListProps) {
  const { locale, text } = useDisplay();
  // Holds only the areas that were tapped. An area without an entry follows the default below.
  const [opened, setOpened] = useState<Partial<Record<string, boolean>>>({});
  const [more, setMore] = useState<Partial<Record<string, boolean>>>({});
  if (groups.length === 0) {
    return (
      <Section>
        <Label>
          {text(
            'مفيش أجهزة هنا، فهتتمرن بوزن جسمك بس. لو عندك أجهزة، شغّل قسمها من فوق.',
            'No equipment here, so you train with your bodyweight only. If you have some, turn on its area above.',
          )}
        </Label>
      </Section>
    );
  }
  return (
    <View style={{ gap: 12 }}>
      {groups.map((group, place) => {
        const { area, popular, rest } = group;
        // The first area is open until it is tapped. Its entry is undefined at first, so the place
        // decides and gives true; the tap stores false, and from then on false wins. This needs ??
        // and not ||, which would open the area again.
        const isOpen = opened[area] ?? place === 0;
        // The rest stays hidden until asked for, and the choice outlasts closing and opening the
        // card, as it is kept here and not in the card.
        const showsRest = more[area] === true;
        return (
          <AreaCard
            key={area}
            group={group}
            availability={rows.availability}
            isOpen={isOpen}
            onToggle={() => setOpened({ ...opened, [area]: !isOpen })}
          >
            <KitRows {...rows} items={showsRest ? [...popular, ...rest] : popular} />
            {rest.length > 0 && (
              <TextLink
                role="button"
                title={
                  showsRest
                    ? text('اعرض أقل', 'Show less')
                    : interpolateMessage(text('اعرض {n} كمان', 'Show {n} more'), { n: rest.length }, locale)
                }
                onPress={() => setMore({ ...more, [area]: !showsRest })}
              />
            )}
          </AreaCard>
        );
      })}
    </View>
  );
}
